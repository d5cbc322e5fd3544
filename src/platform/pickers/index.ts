import { pickDocument, pickPhoto, takePhoto } from './pick';
import type { Pickers } from './types';

export const pickers: Pickers = {
  pickDocument,
  pickPhoto,
  takePhoto,
  // Uses the picker's address unchanged, whatever characters the file name contains.
  readFile: async (uri) => new (await import('expo-file-system')).File(uri).base64(),
};
