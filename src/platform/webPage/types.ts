import type { ReactElement } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export type WebPageProps = {
  /** An address, or a page of our own with the address that it takes as its own. */
  source: { uri: string } | { html: string; baseUrl: string };
  /** What a screen reader calls the page. */
  title: string;
  /** Each text that the page posts through `window.ReactNativeWebView.postMessage`. */
  onMessage?: (message: string) => void;
  /** The page has loaded, or failed to. */
  onLoadEnd?: () => void;
  /** The page can't be had now. Browsers tell nobody, and say so in the frame. */
  onFailed?: () => void;
  /** Whether the page may go to an address. What it loads into its own frames is not asked about. */
  mayOpen?: (url: string) => boolean;
  /** False fetches everything anew. */
  isCached?: boolean;
  /** Runs before the page's own scripts. Browsers keep it out of other people's pages. */
  script?: string;
  /** The page gets camera and microphone without a question of its own; pages from elsewhere in it don't. */
  usesCamera?: boolean;
  style?: StyleProp<ViewStyle>;
};

export type WebPageComponent = (props: WebPageProps) => ReactElement;
