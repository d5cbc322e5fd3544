import type { ImagePickerAsset } from 'expo-image-picker';
import { Image, Platform } from 'react-native';

type Photo = Pick<ImagePickerAsset, 'uri' | 'width' | 'height'>;

/**
 * Resolves to the size of a picked photo. Rejects if the file is not an image that the device can show. The pickers of
 * phones reject most of these files themselves. But Android's picker returns a file of unknown type without a size, and
 * browsers return every file that they cannot show without a size.
 */
export async function photoSize({ uri, width, height }: Photo) {
  if (width > 0 && height > 0) return { width, height };
  const size = Platform.OS === 'web' ? undefined : await Image.getSize(uri);
  if (!size?.width) throw new Error('The photo can not be drawn.');
  return size;
}
