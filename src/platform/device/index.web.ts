import { appVersion } from '../appVersion';
import type { Device } from './types';

export const device: Device = {
  systemName: 'web',
  systemVersion: null,
  model: null,
  maker: null,
  appName: document.title,
  appVersion,
  appId: null,
};
