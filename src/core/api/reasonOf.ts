import { type TextKey, t } from '@/core/i18n';

/** What to tell a patient whose request came to nothing. A refusal may come without a word. */
export const reasonOf = (
  answer: { kind: string; msg?: string },
  otherwise: TextKey = 'auth:login.connectionProblem',
): string => (answer.kind === 'refused' && answer.msg) || t(otherwise);
