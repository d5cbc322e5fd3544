import type { ComponentType } from 'react';

export type PickedFile = {
  uri: string;
  name: string;
  /** In bytes. 0 if unknown. */
  size: number;
};

/** Each picker resolves to null if nothing was picked. */
type Pickers = Record<'takePhoto' | 'pickPhoto' | 'pickDocument', () => Promise<PickedFile | null>> & {
  /** Resolves to the content of a picked file in Base64. Rejects if the file cannot be read. */
  readFile: (uri: string) => Promise<string>;
};

export type WebPageProps = {
  source: { uri: string } | { html: string; baseUrl: string };
  title: string;
  isCached?: boolean;
  /** Whether the page may open an address. Messages from other addresses are ignored. */
  mayOpen?: (url: string) => boolean;
  onLoadEnd?: () => void;
  onMessage?: (message: string) => void;
};

/** The phone's functions that the package needs. */
type Host = {
  isConnected: () => Promise<boolean>;
  pickers: () => Promise<Pickers>;
  WebPage: ComponentType<WebPageProps>;
  recaptcha: RecaptchaService;
};

export type RecaptchaService = {
  /** Address of the service, without a path. */
  serviceUrl: string;
  /** Address of the page that browsers load. Phones build the page themselves. */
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

/** The app calls this when it starts, because the package imports only its own files. */
export function setHost(given: Host) {
  Object.assign(host, given);
}
