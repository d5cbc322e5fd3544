import { isSamePatient } from '@/core/api/isSamePatient';
import type { Id } from '@/core/api/types';
import { keyValue } from '@/platform/keyValue';

/** When a code was last mailed to a patient. The list belongs to the device and outlives every sign-in. */
export type CodeRequest = { userId: Id; dateTime: string; authenticated: boolean };

const storageKey = '@rudovevivuve:mfaLastRequest';

/** How long (ms) a code is valid. */
const lifetime = 300_000;
/** How far (ms) the phone's clock may have been ahead when the request was saved. */
const tolerance = 60_000;

function readAll(): CodeRequest[] {
  try {
    const list: unknown = JSON.parse(keyValue.read(storageKey) ?? '[]');
    return Array.isArray(list) ? list.filter(Boolean) : [];
  } catch {
    // A damaged list counts as empty. The patient can request a new code.
    return [];
  }
}

const readOthers = (patientId: Id) => readAll().filter(({ userId }) => !isSamePatient(userId, patientId));

const write = (list: CodeRequest[]) => void keyValue.write(storageKey, JSON.stringify(list));

export const readCodeRequest = (patientId?: Id) =>
  readAll().find(({ userId }) => isSamePatient(userId, patientId));

export function addItemStorage(request: CodeRequest) {
  write([...readOthers(request.userId), request]);
}

/** Saves whether the patient's last code has been used. */
export function updateItemStorage(patientId: Id, authenticated: boolean) {
  const request = readCodeRequest(patientId);
  if (request) addItemStorage({ userId: patientId, dateTime: request.dateTime, authenticated });
}

export const deleteItemStorage = (patientId: Id) => write(readOthers(patientId));

/** How long a mailed code can still be typed, in whole seconds. 0 if there is no valid code. */
export function secondsLeft(request: CodeRequest | undefined, now: number): number {
  if (!request || request.authenticated) return 0;
  const elapsed = now - Date.parse(request.dateTime);
  // Written as a negation, so that an unreadable time counts as expired.
  if (!(elapsed >= -tolerance && elapsed <= lifetime)) return 0;
  return Math.floor((lifetime - Math.max(0, elapsed)) / 1000);
}

/** Minutes and seconds, for example "4:09". */
export const formatSeconds = (seconds: number) =>
  `${Math.floor(seconds / 60)}:${String(seconds % 60).padStart(2, '0')}`;
