import { useSyncExternalStore } from 'react';
import { isCalled, watchRoutes } from './navigationRef';

/** Whether the patient is in a call, or a call is ringing. Nothing may cover it then. */
export const useIsCalled = () => useSyncExternalStore(watchRoutes, isCalled);
