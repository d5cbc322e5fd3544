import { useTranslation } from 'react-i18next';
import { Button } from '@/components/button/Button';
import type { useCheckedText } from './useCheckedText';

type Props<T> = {
  checked: ReturnType<typeof useCheckedText<T>>;
  title: string;
  /** Whether another request is running. */
  isBusy?: boolean;
  onContinue: (value: T) => void;
};

/** Continues with the value that the platform has confirmed. If the check got no answer, retries it. */
export function ContinueOnceChecked<T>({ checked, title, isBusy, onContinue }: Props<T>) {
  const { t } = useTranslation();
  const { state, checkAgain } = checked;
  if (state.kind === 'unanswered') {
    return <Button title={t('controls:tryAgain')} onPress={checkAgain} fullWidth />;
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
