import { navigationRef } from './navigationRef';

/** Closes all screens above the home screen. `tab` opens one of the home tabs by its name. */
export function goHome(tab?: string) {
  if (!navigationRef.isReady()) return;
  navigationRef.navigate('Home', { screen: 'BottomTabs', params: tab ? { screen: tab } : undefined });
}
