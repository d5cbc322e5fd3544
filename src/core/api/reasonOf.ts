import { t } from '@/core/i18n';

/** What to tell a patient whose request came to nothing. A refusal may come without a word. */
export const reasonOf = (answer: { kind: string; msg?: string }): string =>
  (answer.kind === 'refused' && answer.msg) || t('auth:login.connectionProblem');
