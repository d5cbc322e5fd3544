import type { ImagePickerAsset } from 'expo-image-picker';
import { Image, Platform } from 'react-native';

type Photo = Pick<ImagePickerAsset, 'uri' | 'width' | 'height'>;

/**
 * The size of a picked photo. Rejects if the file can't be drawn. The pickers of phones reject most of these files, but
 * Android's returns a file of unknown type without a size. Browsers do so with every file that they can't draw.
 */
export async function photoSize({ uri, width, height }: Photo) {
  if (width > 0 && height > 0) return { width, height };
  const size = Platform.OS === 'web' ? undefined : await Image.getSize(uri);
  if (!size?.width) throw new Error('The photo can not be drawn.');
  return size;
}
