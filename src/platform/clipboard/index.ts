import { setStringAsync } from 'expo-clipboard';
import type { Clipboard } from './types';

export const { copyText }: Clipboard = { copyText: (text) => setStringAsync(text).catch(() => false) };
