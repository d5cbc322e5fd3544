import type { ReactElement } from 'react';

/** A PDF document that can be read page by page. */
export type PdfPageComponent = (props: { uri: string; title: string }) => ReactElement;
