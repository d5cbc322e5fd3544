import { Platform } from 'react-native';
import { decided } from './answer';
import { patientApi } from './client';
import { plainPatientApi } from './plainClients';
import { refresh } from './renewal';
import type { Renewable } from './session';

/** The platform knows two systems; every other one counts as the second. */
export const deviceSystem = Platform.OS === 'android' ? 'ANDROID' : 'IOS';

/** From now on calls and notices for the patient reach this device. */
export const registerDevice = (pushToken: string, token?: string) =>
  patientApi.post(
    '/usuario/update-token-dispositivo',
    { token: pushToken, dispositivo: deviceSystem },
    { token },
  );

/**
 * Calls and notices for the patient of a session no longer reach this device. False: the platform has not heard of it.
 * With a session that can't be renewed it never will, and another attempt would change nothing.
 */
export async function removeDevice(session: Renewable): Promise<boolean> {
  const answer = await remove(session.token);
  if (answer.kind !== 'unauthorized') return decided(answer).kind !== 'unanswered';
  const renewed = await refresh(session, 'patient');
  if (renewed.kind !== 'token') return renewed.kind === 'refused';
  return decided(await remove(renewed.token)).kind !== 'unanswered';
}

const remove = (token: string) =>
  plainPatientApi.put(
    'usuario/remover-token-dispositivo',
    { dispositivo: deviceSystem },
    { token, judge: 'http' },
  );
