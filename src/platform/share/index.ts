import { Share as SystemShare } from 'react-native';
import type { Share } from './types';

export const { shareText }: Share = {
  async shareText(text) {
    await SystemShare.share(text);
    return 'shared';
  },
};
