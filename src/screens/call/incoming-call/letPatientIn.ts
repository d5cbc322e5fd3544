import { isPatient } from '@/core/api/isPatient';
import { navigationRef } from '@/core/navigation';
import { leadOn } from '@/flows/gate/leadOn';
import { decideSecondFactor } from '@/flows/gate/secondFactor';
import { passGate } from '@/flows/gate/sessionGate';
import type { PushData } from '@/platform/push/types';
import { store } from '@/store';
import { selectIsSignedIn } from '@/store/slices/auth';
import { selectPatientId } from '@/store/slices/chosenClinic';
import { leaveIncomingCall } from './leaveIncomingCall';
import { calledPatient } from './ringingCall';

const isAppOpen = () => navigationRef.getRootState()?.routes.some(({ name }) => name === 'Home');

/**
 * Makes sure that the one who is called is the one in use, and that her clinic lets her in. False: she has been led
 * to what is still to be done, and from there the queue takes her to her professional.
 */
export async function letPatientIn(data: PushData): Promise<boolean> {
  const state = store.getState();
  const entry = calledPatient(data, state);
  if (!entry || !selectIsSignedIn(state)) {
    leaveIncomingCall();
    return false;
  }

  const isInUse = isPatient(entry.usuario?.paciente?.id, selectPatientId(state));
  const wayIn = isInUse ? 'startUp' : 'profileChoice';
  const isOpen = isAppOpen();
  const result = isOpen && isInUse ? decideSecondFactor() : await passGate({ entry }, wayIn);
  if (result.kind === 'home') return true;
  // The launch below this screen goes through the same checks and can say what is wrong.
  leaveIncomingCall();
  if (isOpen) leadOn(result, wayIn);
  return false;
}
