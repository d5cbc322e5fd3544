import { recordStep, removeNotice, showNotice } from '../browserDevice/state';
import type { Notices, OpenedNotice } from './types';

const listeners = new Set<(notice: OpenedNotice) => void>();

export const notices: Notices = {
  createChannel: async (id) => recordStep(`channel "${id}"`),
  async post({ id, title, message, data }) {
    showNotice({
      id: id === undefined ? undefined : String(id),
      title,
      body: message,
      onPress: () => {
        for (const listener of listeners) listener({ title, data, isAppInFront: true });
      },
    });
  },
  remove: async (id) => removeNotice(id),
  removeAll: async () => removeNotice(),
  watchOpened(listener) {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  },
};
