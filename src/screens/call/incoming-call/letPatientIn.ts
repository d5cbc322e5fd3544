import { isPatient } from '@/core/api/isPatient';
import { navigationRef } from '@/core/navigation';
import { leadOn } from '@/flows/gate/leadOn';
import { decideSecondFactor } from '@/flows/gate/secondFactor';
import { passGate } from '@/flows/gate/sessionGate';
import type { PushData } from '@/platform/push/types';
import { store } from '@/store';
import { selectIsSignedIn } from '@/store/slices/auth';
import { selectPatientId } from '@/store/slices/chosenClinic';
import { selectMfa } from '@/store/slices/mfa';
import { leaveIncomingCall } from './leaveIncomingCall';
import { calledPatient } from './ringingCall';

const isAppOpen = () => navigationRef.getRootState()?.routes.some(({ name }) => name === 'Home');

/** "elsewhere": led to what is still to be done, and from there the queue takes her to her professional. */
type Entrance = 'in' | 'elsewhere' | 'unreachable';

/** Makes sure that the one who is called is the one in use, and that her clinic lets her in. */
export async function letPatientIn(data: PushData): Promise<Entrance> {
  const state = store.getState();
  const entry = calledPatient(data, state);
  if (!entry || !selectIsSignedIn(state)) {
    leaveIncomingCall();
    return 'elsewhere';
  }

  const isInUse = isPatient(entry.usuario?.paciente?.id, selectPatientId(state));
  const wayIn = isInUse ? 'startUp' : 'profileChoice';
  const isOpen = isAppOpen();
  const isKnown = isInUse && selectMfa(state).mfaActive !== undefined;
  const result = isOpen && isKnown ? decideSecondFactor() : await passGate({ entry }, wayIn);
  if (result.kind === 'home') return 'in';
  // This screen is the only way to a call for somebody else than the patient in use.
  if (result.kind === 'unreachable') return 'unreachable';
  // The launch below this screen goes through the same checks and can say what is wrong.
  leaveIncomingCall();
  if (isOpen) leadOn(result, wayIn);
  return 'elsewhere';
}
