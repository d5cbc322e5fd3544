import { isSafeAddress } from '@/core/environment/isSafeAddress';
import type { PreviewItem } from './types';

/** Of the device itself, as its pickers give them. */
const ownAddress = /^(?:file|content|blob):/;

export const canOpen = ({ uri = '', isLocal }: PreviewItem) =>
  isSafeAddress(uri) || (Boolean(isLocal) && ownAddress.test(uri));
