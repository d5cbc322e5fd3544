import { Platform } from 'react-native';
import { outageAsNoAnswer } from './answer';
import { patientApi } from './client';
import { plainPatientApi } from './plainClients';
import { refresh } from './renewal';
import type { Renewable } from './session';

/** The platform knows only Android and iOS. Every other system counts as iOS. */
export const deviceSystem = Platform.OS === 'android' ? 'ANDROID' : 'IOS';

/** Makes calls and notices for the patient reach this device. */
export const registerDevice = (pushToken: string, token?: string) =>
  patientApi.post(
    '/usuario/update-token-dispositivo',
    { token: pushToken, dispositivo: deviceSystem },
    { token },
  );

/**
 * Stops calls and notices for the session's patient on this device. Resolves to false if the platform has
 * not answered and a retry makes sense. A session that cannot be renewed counts as done, because a retry
 * would fail again.
 */
export async function removeDevice(session: Renewable): Promise<boolean> {
  const answer = await remove(session.token);
  if (answer.kind !== 'unauthorized') return outageAsNoAnswer(answer).kind !== 'unanswered';
  const renewed = await refresh(session, 'patient');
  if (renewed.kind !== 'token') return renewed.kind === 'refused';
  return outageAsNoAnswer(await remove(renewed.token)).kind !== 'unanswered';
}

const remove = (token: string) =>
  plainPatientApi.put(
    'usuario/remover-token-dispositivo',
    { dispositivo: deviceSystem },
    { token, judge: 'http' },
  );
