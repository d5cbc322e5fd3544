import { useTranslation } from 'react-i18next';

import { goTo } from '../shell/steps';
import { DataReview } from './DataReview';

/** Shows the data for review before the terms. */
export function SignupConfirmation() {
  const { t } = useTranslation();
  return (
    <DataReview
      texts="auth:newSignup.confirmation"
      text={t('auth:newSignup.confirmation.confirmCorrectData')}
      onConfirm={() => goTo('terms')}
    />
  );
}
