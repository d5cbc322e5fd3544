import { changePassword, changePasswordByLink } from '@/core/api/password';
import { t } from '@/core/i18n';
import { isCalled } from '@/core/navigation';
import type { ChangePasswordParams } from '@/core/navigation/routes/auth';
import { endSession } from '@/flows/sign-out/endSession';
import { store } from '@/store';
import { sessionEnded } from '@/store/slices/auth';
import { selectChosenProfile, selectClinicToken, selectPatientId } from '@/store/slices/chosenClinic';

type Typed = { password: string; confirmation: string };
type SaveResult = { kind: 'changed' | 'refused'; message: string } | { kind: 'unanswered' };

/** Sends the new password. Once it is accepted, the session that was opened with the old one ends. */
export async function savePassword(
  typed: Typed,
  { URLType, URLToken, email }: ChangePasswordParams,
): Promise<SaveResult> {
  const state = store.getState();
  const answer = URLType
    ? await changePasswordByLink({ ...typed, login: email }, URLToken)
    : await changePassword({ ...typed, login: selectChosenProfile(state).login }, selectClinicToken(state));

  if (answer.kind === 'accepted') {
    endOldSession(selectPatientId(state));
    // Only links for changing a password contain the e-mail address. They have a success message of their own.
    if (email) return { kind: 'changed', message: t('auth:changePassword.passwordChanged') };
    const message = typeof answer.object === 'string' ? answer.object : '';
    return { kind: 'changed', message: message || t('auth:changePassword.success') };
  }
  if (answer.kind !== 'refused') return { kind: 'unanswered' };
  return { kind: 'refused', message: answer.msg || t('auth:changePassword.notPossibleUpdate') };
}

function endOldSession(patientId: ReturnType<typeof selectPatientId>) {
  // If another patient has signed in meanwhile, they stay signed in.
  if (patientId === undefined || patientId !== selectPatientId(store.getState())) return;
  // The call continues, and so does its ringing. The login opens when the patient leaves the call.
  if (isCalled()) store.dispatch(sessionEnded({}));
  else endSession();
}
