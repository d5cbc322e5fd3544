import { Platform, type ViewStyle } from 'react-native';

const isBrowser = Platform.OS === 'web';

/**
 * For an animated style: takes what is closed or off the screen out of the keyboard's way. Browsers let it
 * into anything that is merely transparent; on phones `aria-hidden` is enough.
 */
export function unseen(isUnseen: boolean): ViewStyle {
  'worklet';
  return isBrowser ? ({ visibility: isUnseen ? 'hidden' : 'visible' } as ViewStyle) : {};
}
