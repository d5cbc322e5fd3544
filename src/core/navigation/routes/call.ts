import type { TorvixParams, VonageParams } from '@/flows/admission/types';
import type { AnyParams } from './anyParams';

/** The two screens for video calls, and the screen of an incoming call. */
export type CallRoutes = {
  Vonage: VonageParams;
  Torvix: TorvixParams;
  CallManager: AnyParams;
};
