import { Platform } from 'react-native';
import { patientApi } from './client';

/** The platform knows two systems; every other one counts as the second. */
export const deviceSystem = Platform.OS === 'android' ? 'ANDROID' : 'IOS';

/** From now on calls and notices for the patient reach this device. */
export const registerDevice = (pushToken: string, token?: string) =>
  patientApi.post(
    '/usuario/update-token-dispositivo',
    { token: pushToken, dispositivo: deviceSystem },
    { token },
  );

export const removeDevice = (token?: string) =>
  patientApi.put('usuario/remover-token-dispositivo', { dispositivo: deviceSystem }, { token });
