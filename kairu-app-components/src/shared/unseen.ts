import { Platform, type ViewStyle } from 'react-native';

const isBrowser = Platform.OS === 'web';

/**
 * Keeps the keyboard's focus out of what is closed or off the screen. Browsers would also focus transparent
 * controls; on phones `aria-hidden` is enough.
 */
export const unseen = (isUnseen: boolean): ViewStyle | undefined =>
  isBrowser && isUnseen ? ({ visibility: 'hidden' } as ViewStyle) : undefined;
