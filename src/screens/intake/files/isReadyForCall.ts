import type { PermissionAnswer } from '@/platform/permissions/types';

/**
 * Whether the patient has given all permissions for a call. A permission that the device does not have counts as
 * given. A browser reports none at all and asks only during the call, so it is never ready: the patient should read
 * about the permissions first.
 */
export const isReadyForCall = (answers: PermissionAnswer[]) =>
  answers.includes('granted') && answers.every((answer) => answer === 'granted' || answer === 'unavailable');
