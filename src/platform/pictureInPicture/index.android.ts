import system from 'expo-pip';
import type { PictureInPicture } from './types';

export const pictureInPicture: PictureInPicture = {
  isSupported: true,
  enter: ({ width, height }) => system.enterPipMode({ width: Math.round(width), height: Math.round(height) }),
  useIsSmall: () => system.useIsInPip().isInPipMode,
};
