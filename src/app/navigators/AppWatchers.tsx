import { useEffect, useSyncExternalStore } from 'react';
import { navigationRef, watchRoutes } from '@/core/navigation';
import { useAppSelector } from '@/store';
import { selectPatientId } from '@/store/slices/chosenClinic';
import { ErrorBoundary } from '../failures/ErrorBoundary';
import { RealtimeListeners } from '../queue/listeners';
import { QueueWatcher } from '../queue/QueueWatcher';
import { requestScreenPermissions } from './requestScreenPermissions';
import { routeInFront } from './routeInFront';
import { useSessionEnd } from './useSessionEnd';

const currentRouteName = () =>
  navigationRef.isReady() ? routeInFront(navigationRef.getRootState()).name : 'Splash';

/**
 * Runs what goes on behind every screen: session end, permission requests, realtime listeners, queue
 * watcher. It subscribes to the route itself: passed down as a prop, the route would re-render all
 * navigators on every navigation.
 */
export function AppWatchers() {
  const route = useSyncExternalStore(watchRoutes, currentRouteName);
  const hasPatient = useAppSelector((state) => selectPatientId(state) !== undefined);

  useSessionEnd();
  useEffect(() => {
    if (route && route !== 'Splash') requestScreenPermissions();
  }, [route]);

  return (
    <ErrorBoundary context="Queue" retryOn={route}>
      <RealtimeListeners />
      {hasPatient && <QueueWatcher route={route} />}
    </ErrorBoundary>
  );
}
