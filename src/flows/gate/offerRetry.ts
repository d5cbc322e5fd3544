import { t } from '@/core/i18n';
import { showAlert } from '@/platform/alert';

/** Says that the connection failed; another attempt is one tap away. */
export const offerRetry = (onRetry: () => void) =>
  showAlert({
    title: t('auth:login.connectionProblem'),
    buttons: [
      { text: t('auth:login.cancel'), style: 'cancel' },
      { text: t('auth:newSignup.signupFailure.tryAgain'), onPress: onRetry },
    ],
  });
