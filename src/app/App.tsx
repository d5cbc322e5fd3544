import '@/core/i18n';
import '@/platform/designSystem';
import { useEffect, useState } from 'react';
import { Dimensions, StyleSheet } from 'react-native';
import { initialWindowMetrics, SafeAreaProvider, SafeAreaView } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { loadFonts } from '@/assets/fonts/loadFonts';
import { AlertHost } from '@/components/alert-host/AlertHost';
import { requestColours } from '@/core/api/clinic';
import { ThemeProviderLocal } from '@/core/theme';
import { forgetLabPassword } from '@/flows/labs/connectedLabs';
import { BrowserDevice } from '@/platform/browserDevice';
import { lockPortrait } from '@/platform/orientation';
import { persistor, store, useAppSelector } from '@/store';
import { selectChosenProfile } from '@/store/slices/chosenClinic';
import { ErrorBoundary } from './failures/ErrorBoundary';
import { FailurePage } from './failures/FailurePage';
import { MagicLinks } from './links/MagicLinks';
import { RootNavigator } from './navigators/RootNavigator';
import { startPush } from './push/startPush';
import { StatusBarAdaptable } from './StatusBarAdaptable';
import { AppAlerts } from './startup/AppAlerts';
import { useProductTours } from './startup/useProductTours';

// Browsers report the safe-area insets only after a first render, which would stay empty without these values.
const metrics = initialWindowMetrics ?? {
  frame: { x: 0, y: 0, ...Dimensions.get('window') },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
};

const startedUp = Promise.all([persistor.restored, loadFonts()]);

/** Delay (ms) after the start. */
const cleanupDelay = 10_000;

export function App() {
  const [isReady, setIsReady] = useState(false);

  useProductTours();
  useEffect(startPush, []);
  useEffect(() => {
    lockPortrait();
    startedUp.then(() => setIsReady(true));
    // Deletes a password that earlier versions have stored. It can wait, so it must not slow down the start.
    const later = setTimeout(forgetLabPassword, cleanupDelay);
    return () => clearTimeout(later);
  }, []);

  // The saved state decides which screen comes first, so nothing is rendered before it is restored.
  if (!isReady) return null;
  return (
    <Provider store={store}>
      <SafeAreaProvider initialMetrics={metrics}>
        <StatusBarAdaptable />
        <BrandedApp />
      </SafeAreaProvider>
    </Provider>
  );
}

function BrandedApp() {
  const profile = useAppSelector(selectChosenProfile);
  return (
    <ThemeProviderLocal profile={profile} requestColours={requestColours}>
      <SafeAreaView style={styles.page}>
        <ErrorBoundary context="App" fallback={(tryAgain) => <FailurePage onRetry={tryAgain} />}>
          <RootNavigator />
          <MagicLinks />
          <AppAlerts />
          <AlertHost />
          <BrowserDevice />
        </ErrorBoundary>
      </SafeAreaView>
    </ThemeProviderLocal>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: '#fff' } });
