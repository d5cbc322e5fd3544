import { configureStore, type Middleware, Tuple } from '@reduxjs/toolkit';
import { useDispatch, useSelector } from 'react-redux';
import { effects, startEffects } from './effects';
import { type RootState, rootReducer } from './rootReducer';

export type { RootState } from './rootReducer';

export function createAppStore(middleware: Middleware[] = [effects.middleware]) {
  const store = configureStore({ reducer: rootReducer, middleware: () => new Tuple(...middleware) });
  return { store, persistor: { restored: Promise.resolve(), flush: async () => {} } };
}

export type AppDispatch = ReturnType<typeof createAppStore>['store']['dispatch'];

export const { store, persistor } = createAppStore();
startEffects();

export const useAppSelector = useSelector.withTypes<RootState>();
export const useAppDispatch = useDispatch.withTypes<AppDispatch>();
