import { Storage } from 'expo-sqlite/kv-store';
import type { KeyValue } from './types';

export const keyValue: KeyValue = {
  read(name) {
    try {
      return Storage.getItemSync(name);
    } catch {
      return null;
    }
  },
  write(name, text) {
    try {
      Storage.setItemSync(name, text);
      return true;
    } catch {
      return false;
    }
  },
  remove(name) {
    try {
      Storage.removeItemSync(name);
    } catch {
      // An entry that cannot be deleted cannot be read either.
    }
  },
};
