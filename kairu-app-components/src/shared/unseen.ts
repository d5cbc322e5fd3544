import { Platform, type ViewStyle } from 'react-native';

const isBrowser = Platform.OS === 'web';

/**
 * Keeps the keyboard focus out of closed or off-screen content. Browsers would also focus transparent
 * controls; on phones `aria-hidden` is enough.
 */
export const unseen = (isUnseen: boolean): ViewStyle | undefined =>
  isBrowser && isUnseen ? ({ visibility: 'hidden' } as ViewStyle) : undefined;
