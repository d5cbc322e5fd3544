import type { ReactElement } from 'react';

type Props = {
  uri: string;
  title: string;
  onLoaded?: () => void;
  /** Called if the document cannot be loaded. Browsers notice that only if the host does not answer. */
  onFailed?: () => void;
};

/** Shows a PDF document page by page. */
export type PdfPageComponent = (props: Props) => ReactElement;
