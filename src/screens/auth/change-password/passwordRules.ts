import type { TextKey } from '@/core/i18n';

const shortest = 8;

/** The error message for a new password. Undefined if the password can be sent. */
export function passwordMistake(password: string, confirmation: string): TextKey | undefined {
  if (password.length < shortest || confirmation.length < shortest) return 'auth:changePassword.minPassword';
  if (password !== confirmation) return 'auth:changePassword.equalPassword';
}
