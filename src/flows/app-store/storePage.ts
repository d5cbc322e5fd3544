import { Linking, Platform } from 'react-native';
import { environment } from '@/core/environment';

const { storeIdAndroid, storeIdIos, storeUrlAndroid, storeUrlIos } = environment;

const pages: Partial<Record<typeof Platform.OS, string>> = {
  // All brands share the name in this address, because the store only looks at the id.
  ios: `${storeUrlIos}/br/app/velmora-sa%C3%BAde/id${storeIdIos}`,
  android: `market://details?id=${storeIdAndroid}`,
};

/** The page of the app in the system's store. Only Android phones can open `market://` links. */
export const storePage = (system: typeof Platform.OS) =>
  pages[system] ?? `${storeUrlAndroid}?id=${storeIdAndroid}`;

export const openStore = () => void Linking.openURL(storePage(Platform.OS)).catch(() => {});
