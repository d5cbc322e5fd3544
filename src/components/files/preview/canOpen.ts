import { isSafeAddress } from '@/core/environment/isSafeAddress';
import type { PreviewItem } from './types';

/** Addresses of files on the device, as its pickers return them. */
const deviceAddress = /^(?:file|content|blob):/;

export const canOpen = ({ uri = '', isLocal }: PreviewItem) =>
  isSafeAddress(uri) || (Boolean(isLocal) && deviceAddress.test(uri));
