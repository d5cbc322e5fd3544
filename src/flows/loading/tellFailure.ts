import type { Failure } from '@/core/api/answer';
import { t } from '@/core/i18n';
import { showAlert } from '@/platform/alert';
import type { Overtaken } from './forPatient';

/** Tells the patient why nothing came of her tap: the platform's reason, or else the connection. */
export function tellFailure(answer: Failure | Overtaken) {
  if (answer.kind === 'overtaken') return;
  const reason = answer.kind === 'refused' ? answer.msg : undefined;
  showAlert({ title: reason || t('auth:login.connectionProblem') });
}
