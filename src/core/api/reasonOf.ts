import { type TextKey, t } from '@/core/i18n';

/** The message for a patient whose request has failed. Uses the platform's reason, if there is one. */
export const reasonOf = (
  answer: { kind: string; msg?: string },
  otherwise: TextKey = 'auth:login.connectionProblem',
): string => ((answer.kind === 'refused' || answer.kind === 'outage') && answer.msg) || t(otherwise);
