import { navigationRef } from './navigationRef';

/** Leaves whatever lies above the home, which stays as it was; `tab` opens one of its tabs by its name. */
export function goHome(tab?: string) {
  if (!navigationRef.isReady()) return;
  navigationRef.navigate('Home', { screen: 'BottomTabs', params: tab ? { screen: tab } : undefined });
}
