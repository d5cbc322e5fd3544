import { t } from '@/core/i18n';
import { showAlert } from '@/platform/alert';

/** Shows a failure, with a button to retry. The failure defaults to a lost connection. */
export const offerRetry = (
  onRetry: () => void,
  failure: { title: string; message?: string } = { title: t('auth:login.connectionProblem') },
) =>
  showAlert({
    ...failure,
    buttons: [
      { text: t('auth:login.cancel'), style: 'cancel' },
      { text: t('controls:tryAgain'), onPress: onRetry },
    ],
  });
