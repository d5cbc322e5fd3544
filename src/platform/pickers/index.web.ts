import { pickDocument, pickPhoto, takePhoto } from './pick';
import type { Pickers } from './types';

export const pickers: Pickers = {
  pickDocument,
  pickPhoto,
  takePhoto,
  async readFile(uri) {
    const content = await (await fetch(uri)).blob();
    return new Promise((resolve, reject) => {
      const reader = new FileReader();
      reader.onload = () => resolve(String(reader.result).split(',')[1] ?? '');
      reader.onerror = () => reject(reader.error);
      reader.readAsDataURL(content);
    });
  },
};
