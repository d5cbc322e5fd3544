import type { KeyValue } from './types';

// Every access to `localStorage` throws if the browser blocks it.
export const keyValue: KeyValue = {
  read(name) {
    try {
      return localStorage.getItem(name);
    } catch {
      return null;
    }
  },
  write(name, text) {
    try {
      localStorage.setItem(name, text);
      return true;
    } catch {
      return false;
    }
  },
  remove(name) {
    try {
      localStorage.removeItem(name);
    } catch {
      // The browser blocks the storage, so there is nothing to remove.
    }
  },
};
