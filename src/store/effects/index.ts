import { createListenerMiddleware } from '@reduxjs/toolkit';
import type { RootState } from '../rootReducer';

export const effects = createListenerMiddleware<RootState>();

export function startEffects() {}
