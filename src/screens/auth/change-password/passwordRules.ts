import type { TextKey } from '@/core/i18n';

const requiredLength = 8;

/** The error message for a new password. Undefined if the password can be sent. */
export function passwordMistake(password: string, confirmation: string): TextKey | undefined {
  if (password.length < requiredLength || confirmation.length < requiredLength)
    return 'auth:changePassword.minPassword';
  if (password !== confirmation) return 'auth:changePassword.equalPassword';
}
