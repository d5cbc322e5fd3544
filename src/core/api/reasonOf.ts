import { type TextKey, t } from '@/core/i18n';

/** The message for a patient whose request has failed. Uses the platform's reason, which a refusal may lack. */
export const reasonOf = (
  answer: { kind: string; msg?: string },
  otherwise: TextKey = 'auth:login.connectionProblem',
): string => (answer.kind === 'refused' && answer.msg) || t(otherwise);
