import system from 'expo-pip';
import { useWindowDimensions } from 'react-native';
import type { PictureInPicture } from './types';

/** No phone is as narrow. */
const narrow = 280;

export const pictureInPicture: PictureInPicture = {
  isSupported: true,
  enter: ({ width, height }) => system.enterPipMode({ width: Math.round(width), height: Math.round(height) }),
  useIsSmall() {
    const { isInPipMode } = system.useIsInPip();
    // Where a call had the system start the app, that tells nothing until the app is started anew.
    const { width } = useWindowDimensions();
    return isInPipMode || width < narrow;
  },
};
