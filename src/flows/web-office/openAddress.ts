import { Linking, Platform } from 'react-native';
import { ThemePalette } from '@/core/brand';
import { isSafeAddress } from '@/core/environment/isSafeAddress';
import { navigate } from '@/core/navigation';
import { openInSheet } from '@/platform/browserSheet';

/** Whether an app has taken the link. Asked beforehand, a phone may say no although one would. */
export const openInOtherApp = (link: string): Promise<boolean> =>
  Linking.openURL(link).then(
    () => true,
    () => false,
  );

/** Leaves the app for the system's browser. False: it can't be opened. */
export async function openOutside(address: string): Promise<boolean> {
  if (!isSafeAddress(address)) return false;
  try {
    if (!(await Linking.canOpenURL(address))) return false;
    await Linking.openURL(address);
    return true;
  } catch {
    return false;
  }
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
