import { useEffect, useSyncExternalStore } from 'react';
import { navigationRef, watchRoutes } from '@/core/navigation';
import { useAppSelector } from '@/store';
import { selectPatientId } from '@/store/slices/chosenClinic';
import { DrawingBoundary } from '../failures/DrawingBoundary';
import { RealtimeListeners } from '../queue/listeners';
import { QueueWatcher } from '../queue/QueueWatcher';
import { requestForScreens } from './requestForScreens';
import { routeInFront } from './routeInFront';
import { useSessionEnd } from './useSessionEnd';

const nameInFront = () =>
  navigationRef.isReady() ? routeInFront(navigationRef.getRootState()).name : 'Splash';

/**
 * Goes with the patient from screen to screen. It knows by itself where she is: told by the container, it would have all
 * navigators drawn anew at each step.
 */
export function Companion() {
  const route = useSyncExternalStore(watchRoutes, nameInFront);
  const hasPatient = useAppSelector((state) => selectPatientId(state) !== undefined);

  useSessionEnd();
  useEffect(() => {
    if (route && route !== 'Splash') requestForScreens();
  }, [route]);

  return (
    <DrawingBoundary context="Queue" retryOn={route}>
      <RealtimeListeners />
      {hasPatient && <QueueWatcher route={route} />}
    </DrawingBoundary>
  );
}
