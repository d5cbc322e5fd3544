import { pickDocument, pickPhoto, takePhoto } from './pick';
import type { Pickers } from './types';

export const pickers: Pickers = {
  pickDocument,
  pickPhoto,
  takePhoto,
  // Takes the address as the picker gave it, whatever the file's name holds.
  readFile: async (uri) => new (await import('expo-file-system')).File(uri).base64(),
};
