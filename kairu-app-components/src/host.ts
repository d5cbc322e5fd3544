import type { ComponentType } from 'react';

export type PickedFile = {
  uri: string;
  name: string;
  /** In bytes; 0 where nobody has measured it. */
  size: number;
};

/** Each answers null when nothing was picked. */
type Pickers = Record<'takePhoto' | 'pickPhoto' | 'pickDocument', () => Promise<PickedFile | null>> & {
  /** The content of a picked file, in Base64. Rejects when it can't be read. */
  readFile: (uri: string) => Promise<string>;
};

export type WebPageProps = {
  source: { uri: string } | { html: string; baseUrl: string };
  title: string;
  isCached?: boolean;
  /** Where the page may go. Only from there its messages count. */
  mayOpen?: (url: string) => boolean;
  onLoadEnd?: () => void;
  onMessage?: (message: string) => void;
};

/** What the package needs of the phone. */
type Host = {
  isConnected: () => Promise<boolean>;
  pickers: () => Promise<Pickers>;
  WebPage: ComponentType<WebPageProps>;
  recaptcha: RecaptchaService;
};

export type RecaptchaService = {
  /** Address of the service, without a path. */
  serviceUrl: string;
  /** In browsers the page has an address of its own. */
  pageUrl?: string;
};

const missing = (): never => {
  throw new Error('The app has to call setHost() first.');
};

export const host: Host = {
  isConnected: missing,
  pickers: missing,
  WebPage: missing,
  recaptcha: { serviceUrl: '' },
};

/** The app hands it in when it starts, for the package imports only its own files. */
export function setHost(given: Host) {
  Object.assign(host, given);
}
