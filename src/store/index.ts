import { configureStore } from '@reduxjs/toolkit';
import { AppState } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { keyValue } from '@/platform/keyValue';
import { sealedStore } from '@/platform/secureStore/sealed';
import { effectsMiddleware, startEffects } from './effects';
import { createPersistence } from './persistence';
import { type RootState, restored, rootReducer } from './rootReducer';
import type { StateStorage } from './savedState';
import { signInRequest } from './slices/auth';
import { setRouteDetails } from './slices/idAttendanceConfirmation';

export type { RootState } from './rootReducer';

/** The app has one store. A test creates its own, and a second store with the same storage simulates a restart. */
export function createAppStore(storage: StateStorage) {
  const { middleware, persistor } = createPersistence(storage);
  const store = configureStore({
    reducer: rootReducer,
    middleware: (getDefaultMiddleware) =>
      getDefaultMiddleware({
        thunk: false,
        serializableCheck: {
          // A screen's navigation and the callback of a notice pass through the store, but are never saved.
          ignoredActions: [signInRequest.type, setRouteDetails.type, restored.type],
          ignoredPaths: ['idAttendanceConfirmation.onPress'],
        },
      }).concat(middleware, effectsMiddleware),
    devTools: __DEV__,
  });
  return { store, persistor };
}

type AppDispatch = ReturnType<typeof createAppStore>['store']['dispatch'];

/** `persistor.restored` resolves when the state of the last run has been loaded. Nothing is rendered before. */
export const { store, persistor } = createAppStore({ sealed: sealedStore, plain: keyValue });
startEffects();

AppState.addEventListener('change', (state) => {
  if (state !== 'active') persistor.flush();
});

export const useAppSelector = useSelector.withTypes<RootState>();
export const useAppDispatch = useDispatch.withTypes<AppDispatch>();
