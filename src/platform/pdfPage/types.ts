import type { ReactElement } from 'react';

type Props = {
  uri: string;
  title: string;
  onLoaded?: () => void;
  /** The document can't be had. Browsers tell that only of a host that does not answer. */
  onFailed?: () => void;
};

/** A PDF document that can be read page by page. */
export type PdfPageComponent = (props: Props) => ReactElement;
