import { Platform, type ViewStyle } from 'react-native';

const isBrowser = Platform.OS === 'web';

/**
 * Takes what is closed or off the screen out of the keyboard's way. Browsers let it into anything that is
 * merely transparent; on phones `aria-hidden` is enough.
 */
export const unseen = (isUnseen: boolean): ViewStyle | undefined =>
  isBrowser && isUnseen ? ({ visibility: 'hidden' } as ViewStyle) : undefined;
