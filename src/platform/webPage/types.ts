import type { ReactElement } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

/**
 * A page that the app talks with, and nobody else who might take its place in the frame. On a phone it begins without
 * what it has kept there before, for that may belong to another member of the family.
 */
export type Partner = {
  origin: string;
  /** What it finds in its window once it has loaded. In a browser they come to it as a message. */
  variables: Record<string, string | boolean>;
};

export type WebPageProps = {
  /** An address, or a page of our own with the address that it takes as its own. */
  source: { uri: string } | { html: string; baseUrl: string };
  /** What a screen reader calls the page. */
  title: string;
  /** Each text that the page posts through `window.ReactNativeWebView.postMessage`. */
  onMessage?: (message: string) => void;
  /** The page has loaded, or failed to. */
  onLoadEnd?: () => void;
  /** The page can't be had now. Browsers tell that of a partner only, and otherwise say so in the frame. */
  onFailed?: () => void;
  /** Then messages count only from there. */
  partner?: Partner;
  /** Whether the page may go to an address. What it loads into its own frames is not asked about. */
  mayOpen?: (url: string) => boolean;
  /** False fetches everything anew. */
  isCached?: boolean;
  /** On a phone it finds nothing that was kept before, and leaves nothing behind. */
  isPrivate?: boolean;
  /** Runs before the page's own scripts. Browsers keep it out of other people's pages. */
  script?: string;
  /** The page gets camera and microphone without a question of its own; pages from elsewhere in it don't. */
  usesCamera?: boolean;
  style?: StyleProp<ViewStyle>;
};

export type WebPageComponent = (props: WebPageProps) => ReactElement;
