import system from 'expo-pip';
import { useWindowDimensions } from 'react-native';
import type { PictureInPicture } from './types';

/** A narrower window must be the small one, because no phone screen is this narrow. */
const narrowestScreen = 280;

/** The largest ratio of width to height. Android ends the app if the window is wider. */
const maxRatio = 2.39;

export const pictureInPicture: PictureInPicture = {
  isSupported: true,
  enter: ({ width, height }) =>
    system.enterPipMode({ width: Math.floor(Math.min(width, maxRatio * height)), height: Math.ceil(height) }),
  useIsSmall() {
    const { isInPipMode } = system.useIsInPip();
    // If a call has started the app, `isInPipMode` does not work until the app is started again.
    const { width } = useWindowDimensions();
    return isInPipMode || width < narrowestScreen;
  },
};
