import { Linking, Platform } from 'react-native';
import { ThemePalette } from '@/core/brand';
import { isSafeAddress } from '@/core/environment/isSafeAddress';
import { navigate } from '@/core/navigation';
import { openInSheet } from '@/platform/browserSheet';

/**
 * Opens a link in another app. Resolves to whether one has opened. `canOpenURL` is not used, because some phones
 * answer no although an app would open the link.
 */
export const openInOtherApp = (link: string): Promise<boolean> =>
  Linking.openURL(link).then(
    () => true,
    () => false,
  );

/** Opens an address in the system's browser. Resolves to false if it can't be opened. */
export async function openInBrowser(address: string): Promise<boolean> {
  if (!isSafeAddress(address)) return false;
  try {
    if (!(await Linking.canOpenURL(address))) return false;
    await Linking.openURL(address);
    return true;
  } catch {
    return false;
  }
}

/**
 * Shows a web page without leaving the app: on Android in a screen of our own, elsewhere in a browser sheet. Resolves
 * to false if it can't be shown.
 */
export async function openInApp(address: string, { isVelmora = false } = {}): Promise<boolean> {
  if (!isSafeAddress(address)) return false;
  if (Platform.OS !== 'android') {
    return openInSheet(address, { controls: '#fff', bar: ThemePalette.primary500 });
  }
  // Always appended with "?", even if the address already has a query.
  const url = `${address}?isFromWebview=true`;
  navigate('Home', { screen: 'OQWebview', params: { url, isVelmora } });
  return true;
}
