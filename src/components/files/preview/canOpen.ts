import { isSafeAddress } from '@/core/environment/isSafeAddress';
import type { PreviewItem } from './types';

/** Addresses of files on the device, as its pickers return them. */
const ownAddress = /^(?:file|content|blob):/;

export const canOpen = ({ uri = '', isLocal }: PreviewItem) =>
  isSafeAddress(uri) || (Boolean(isLocal) && ownAddress.test(uri));
