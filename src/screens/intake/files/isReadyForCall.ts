import type { PermissionAnswer } from '@/platform/permissions/types';

/**
 * Whether nothing is left to ask for before a call. What a device does not have is not missing; one that has none of
 * it, as a browser, asks only in the call, and the patient should know that it will.
 */
export const isReadyForCall = (answers: PermissionAnswer[]) =>
  answers.includes('granted') && answers.every((answer) => answer === 'granted' || answer === 'unavailable');
