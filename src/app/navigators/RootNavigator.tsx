import { DefaultTheme, NavigationContainer } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { ModalReschedule } from '@/components/cancellation/ModalReschedule';
import { ThemeAssets } from '@/core/brand';
import { navigationRef, tabNames } from '@/core/navigation';
import { watchBrowserBack } from '@/platform/browserBack';
import { crashes, tours } from '@/platform/telemetry';
import { useAppSelector } from '@/store';
import { selectPatientId } from '@/store/slices/chosenClinic';
import { DrawingBoundary } from '../failures/DrawingBoundary';
import { RealtimeListeners } from '../queue/listeners';
import { QueueWatcher } from '../queue/QueueWatcher';
import { ConnectionModal } from './ConnectionModal';
import { RootStack } from './RootStack';
import { requestForScreens } from './requestForScreens';
import { routeInFront } from './routeInFront';
import { SecondTapShield, screenInFront } from './SecondTapShield';
import { useSessionEnd } from './useSessionEnd';
import { useTourIdentity } from './useTourIdentity';

const theme = { ...DefaultTheme, colors: { ...DefaultTheme.colors, background: '#fff' } };

function goBack() {
  if (!navigationRef.isReady() || !navigationRef.canGoBack()) return false;
  if (navigationRef.getCurrentRoute()?.name === tabNames.start()) return false;
  navigationRef.goBack();
  return true;
}

export function RootNavigator() {
  const [routeName, setRouteName] = useState<string | undefined>('Splash');
  const [screen, setScreen] = useState<string>();
  const hasPatient = useAppSelector((state) => selectPatientId(state) !== undefined);

  useTourIdentity();
  useSessionEnd(routeName);
  useEffect(() => watchBrowserBack(goBack), []);
  useEffect(() => {
    if (routeName && routeName !== 'Splash') requestForScreens();
  }, [routeName]);

  return (
    <NavigationContainer
      ref={navigationRef}
      theme={theme}
      documentTitle={{ formatter: () => ThemeAssets.appName }}
      onStateChange={(state) => {
        const { reported, name } = routeInFront(state);
        if (reported) {
          tours.showScreen(reported);
          crashes.setAttribute('ScreenName', reported);
        }
        setRouteName(name);
        setScreen(screenInFront(state));
      }}
    >
      <DrawingBoundary context="Queue" retryOn={routeName}>
        <RealtimeListeners />
        {hasPatient && <QueueWatcher route={routeName} />}
      </DrawingBoundary>
      <ConnectionModal />
      <RootStack />
      {screen && <SecondTapShield key={screen} />}
      <ModalReschedule />
    </NavigationContainer>
  );
}
