/** Props for a field in which the patient creates a password. A password manager can suggest one and save it. */
export const newPassword = {
  password: true,
  autoComplete: 'new-password',
  textContentType: 'newPassword',
  passwordRules: 'minlength: 8;',
} as const;
