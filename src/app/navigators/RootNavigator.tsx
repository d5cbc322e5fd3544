import { DefaultTheme, NavigationContainer } from '@react-navigation/native';
import { useEffect } from 'react';
import { ModalReschedule } from '@/components/cancellation/ModalReschedule';
import { ThemeAssets } from '@/core/brand';
import { navigationRef, tabNames } from '@/core/navigation';
import { watchBrowserBack } from '@/platform/browserBack';
import { crashes, tours } from '@/platform/telemetry';
import { AppWatchers } from './AppWatchers';
import { ConnectionModal } from './ConnectionModal';
import { RootStack } from './RootStack';
import { routeInFront } from './routeInFront';
import { SecondTapShield } from './SecondTapShield';
import { useTourIdentity } from './useTourIdentity';

const theme = { ...DefaultTheme, colors: { ...DefaultTheme.colors, background: '#fff' } };

function goBack() {
  if (!navigationRef.isReady() || !navigationRef.canGoBack()) return false;
  if (navigationRef.getCurrentRoute()?.name === tabNames.start()) return false;
  navigationRef.goBack();
  return true;
}

export function RootNavigator() {
  useTourIdentity();
  useEffect(() => watchBrowserBack(goBack), []);

  return (
    <NavigationContainer
      ref={navigationRef}
      theme={theme}
      documentTitle={{ formatter: () => ThemeAssets.appName }}
      onStateChange={(state) => {
        const { reported } = routeInFront(state);
        if (!reported) return;
        tours.showScreen(reported);
        crashes.setAttribute('ScreenName', reported);
      }}
    >
      <AppWatchers />
      <ConnectionModal />
      <RootStack />
      <SecondTapShield />
      <ModalReschedule />
    </NavigationContainer>
  );
}
