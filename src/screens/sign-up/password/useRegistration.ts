import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Keyboard } from 'react-native';
import { register } from '@/core/api/signUp';
import { useScreen } from '@/core/navigation';
import { store } from '@/store';
import { selectSignup } from '@/store/slices/signup';

/** Sends all that she has told, and leads to what came of it. Her password is kept nowhere else. */
export function useRegistration() {
  const { t } = useTranslation();
  const { navigation } = useScreen<'NewSignupFlow'>();
  const [isBusy, setIsBusy] = useState(false);

  async function createAccount(typed: { password: string; confirmation: string }) {
    Keyboard.dismiss();
    setIsBusy(true);
    const answer = await register(selectSignup(store.getState()), typed);
    setIsBusy(false);
    // A link may have led her elsewhere meanwhile.
    if (!navigation.isFocused()) return;
    if (answer.kind === 'yes') return navigation.replace('SignupSuccess');
    if (answer.kind === 'no') return navigation.navigate('SignupFailure', { motive: answer.msg });
    // Whatever has gone wrong on the way back, she may have it.
    const motive = (answer.kind === 'refused' && answer.msg) || t('controls:accountMayExist');
    navigation.navigate('SignupFailure', { motive, mayExist: true });
  }

  return { isBusy, createAccount };
}
