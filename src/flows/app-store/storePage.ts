import { Linking, Platform } from 'react-native';
import { environment } from '@/core/environment';

const { storeIdAndroid, storeIdIos, storeUrlAndroid, storeUrlIos } = environment;

const pages: Partial<Record<typeof Platform.OS, string>> = {
  // All brands share the name in this address: the store goes by the id.
  ios: `${storeUrlIos}/br/app/velmora-sa%C3%BAde/id${storeIdIos}`,
  android: `market://details?id=${storeIdAndroid}`,
};

/** Only Android knows its store's own links. */
export const storePage = (system: typeof Platform.OS) =>
  pages[system] ?? `${storeUrlAndroid}?id=${storeIdAndroid}`;

export const openStore = () => void Linking.openURL(storePage(Platform.OS)).catch(() => {});
