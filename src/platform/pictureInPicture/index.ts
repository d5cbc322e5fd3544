import type { PictureInPicture } from './types';

export const pictureInPicture: PictureInPicture = {
  isSupported: false,
  enter: () => {},
  useIsSmall: () => false,
};
