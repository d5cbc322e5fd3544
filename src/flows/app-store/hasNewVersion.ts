import { Platform } from 'react-native';
import { ThemeAssets } from '@/core/brand';
import { environment } from '@/core/environment';
import { appVersion } from '@/platform/appVersion';
import { readStoreVersion } from '@/platform/storeVersion';
import { storePage } from './storePage';

/** "1.10.0" is newer than "1.9". */
export function isNewer(version: string, other: string): boolean {
  const [parts, others] = [version, other].map((text) => text.split('.').map(Number)) as [number[], number[]];
  const length = Math.max(parts.length, others.length);
  for (let place = 0; place < length; place += 1) {
    const difference = (parts[place] ?? 0) - (others[place] ?? 0);
    if (difference !== 0) return difference > 0;
  }
  return false;
}

/** The web page of the app in the store. The links that phones use for their own store can't be fetched. */
const readablePage = () =>
  Platform.OS === 'ios'
    ? storePage('ios')
    : `${environment.storeUrlAndroid}?id=${environment.storeIdAndroid}`;

/**
 * Whether the store has a newer version of the app. The service of "orquilo" has ended, so it gets no new versions.
 */
export async function hasNewVersion(): Promise<boolean> {
  if (ThemeAssets.appType === 'orquilo') return false;
  const offered = await readStoreVersion(readablePage());
  return offered !== undefined && isNewer(offered, appVersion);
}
