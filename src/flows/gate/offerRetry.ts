import { t } from '@/core/i18n';
import { showAlert } from '@/platform/alert';

/** Shows a failure, with a button to retry. The title defaults to a lost connection. */
export const offerRetry = (
  onRetry: () => void,
  { title, message }: { title?: string; message?: string } = {},
) =>
  showAlert({
    title: title || t('auth:login.connectionProblem'),
    message,
    buttons: [
      { text: t('auth:login.cancel'), style: 'cancel' },
      { text: t('controls:tryAgain'), onPress: onRetry },
    ],
  });
