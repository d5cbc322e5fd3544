import { ThemeAssets } from '@/core/brand';
import { appVersion } from '../appVersion';
import type { Device } from './types';

export const device: Device = {
  systemName: 'web',
  systemVersion: null,
  model: null,
  maker: null,
  appName: ThemeAssets.appName,
  appVersion,
  appId: null,
};
