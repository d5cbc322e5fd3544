/** For the fields in which she makes up a password: lets a password manager propose one, and save it. */
export const newPassword = {
  password: true,
  autoComplete: 'new-password',
  textContentType: 'newPassword',
  passwordRules: 'minlength: 8;',
} as const;
