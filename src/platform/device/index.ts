import { applicationId, applicationName } from 'expo-application';
import { brand, modelName, osVersion } from 'expo-device';
import { Platform } from 'react-native';
import { appVersion } from '../appVersion';
import type { Device } from './types';

export const device: Device = {
  systemName: Platform.OS,
  systemVersion: osVersion,
  model: modelName,
  maker: brand,
  appName: applicationName ?? '',
  appVersion,
  appId: applicationId,
};
