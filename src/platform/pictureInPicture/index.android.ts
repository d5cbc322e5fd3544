import system from 'expo-pip';
import { useWindowDimensions } from 'react-native';
import type { PictureInPicture } from './types';

/** No phone is as narrow. */
const narrow = 280;

/** For its height. Android ends the app over a wider window. */
const widest = 2.39;

export const pictureInPicture: PictureInPicture = {
  isSupported: true,
  enter: ({ width, height }) =>
    system.enterPipMode({ width: Math.floor(Math.min(width, widest * height)), height: Math.ceil(height) }),
  useIsSmall() {
    const { isInPipMode } = system.useIsInPip();
    // Where a call had the system start the app, that tells nothing until the app is started anew.
    const { width } = useWindowDimensions();
    return isInPipMode || width < narrow;
  },
};
