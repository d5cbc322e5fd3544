import { useTranslation } from 'react-i18next';
import { Button } from '@/components/button/Button';
import type { useCheckedText } from './useCheckedText';

type Props<T> = {
  checked: ReturnType<typeof useCheckedText<T>>;
  title: string;
  /** Something else runs. */
  isBusy?: boolean;
  onContinue: (value: T) => void;
};

/** Leads on with what the platform has confirmed. While it can't be reached, asks it again. */
export function ContinueOnceChecked<T>({ checked, title, isBusy, onContinue }: Props<T>) {
  const { t } = useTranslation();
  const { state, checkAgain } = checked;
  if (state.kind === 'unanswered') {
    return <Button title={t('auth:newSignup.signupFailure.tryAgain')} onPress={checkAgain} fullWidth />;
  }
  return (
    <Button
      title={title}
      busy={isBusy}
      disabled={state.kind !== 'passed'}
      onPress={() => state.kind === 'passed' && onContinue(state.value)}
      fullWidth
    />
  );
}
