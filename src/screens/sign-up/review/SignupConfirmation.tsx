import { useTranslation } from 'react-i18next';
import { useAppDispatch } from '@/store';
import { setStep } from '@/store/slices/signup';
import { DataReview } from './DataReview';

/** A last look before the terms. */
export function SignupConfirmation() {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  return (
    <DataReview
      texts="auth:newSignup.confirmation"
      text={t('auth:newSignup.confirmation.confirmCorrectData')}
      onConfirm={() => dispatch(setStep({ step: 11 }))}
    />
  );
}
