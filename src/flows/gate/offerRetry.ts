import { t } from '@/core/i18n';
import { showAlert } from '@/platform/alert';

/** Tells the patient that the connection failed, or shows another failure. A button lets them retry. */
export const offerRetry = (
  onRetry: () => void,
  failure: { title: string; message?: string } = { title: t('auth:login.connectionProblem') },
) =>
  showAlert({
    ...failure,
    buttons: [
      { text: t('auth:login.cancel'), style: 'cancel' },
      { text: t('auth:newSignup.signupFailure.tryAgain'), onPress: onRetry },
    ],
  });
