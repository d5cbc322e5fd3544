import type { TorvixParams, VonageParams } from '@/flows/admission/types';
import type { Open } from './open';

/** The two rooms of a call, and the page on which it rings. */
export type CallRoutes = {
  Vonage: VonageParams;
  Torvix: TorvixParams;
  CallManager: Open;
};
