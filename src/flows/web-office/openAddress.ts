import { Linking, Platform } from 'react-native';
import { ThemePalette } from '@/core/brand';
import { isSafeAddress } from '@/core/environment/isSafeAddress';
import { navigate } from '@/core/navigation';
import { openInSheet } from '@/platform/browserSheet';

/** Leaves the app for the system's browser. */
export async function openOutside(address: string) {
  if (!isSafeAddress(address)) return;
  const canOpen = await Linking.canOpenURL(address).catch(() => false);
  if (canOpen) await Linking.openURL(address).catch(() => {});
}

/** Shows a page over the app, on Android in a screen of ours. False: it can't be shown. */
export async function openInApp(address: string, { isVelmora = false } = {}): Promise<boolean> {
  if (!isSafeAddress(address)) return false;
  if (Platform.OS !== 'android') {
    return openInSheet(address, { controls: '#fff', bar: ThemePalette.primary500 });
  }
  const url = `${address}?isFromWebview=true`;
  navigate('Home', { screen: 'OQWebview', params: { url, isVelmora } });
  return true;
}
