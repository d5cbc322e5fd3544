import { useRef, useState } from 'react';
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
  /** An answer was lost, and with it the news of her account: from then on the platform may refuse a second one. */
  const mayExist = useRef(false);

  async function createAccount(typed: { password: string; confirmation: string }) {
    Keyboard.dismiss();
    setIsBusy(true);
    const answer = await register(selectSignup(store.getState()), typed);
    setIsBusy(false);
    if (answer.kind !== 'no') mayExist.current = true;
    // A link may have led her elsewhere meanwhile.
    if (!navigation.isFocused()) return;
    if (answer.kind === 'yes') return navigation.replace('SignupSuccess');
    const reason = answer.kind === 'no' || answer.kind === 'refused' ? answer.msg : undefined;
    navigation.navigate('SignupFailure', {
      motive: reason || (mayExist.current ? t('controls:accountMayExist') : undefined),
      mayExist: mayExist.current,
    });
  }

  return { isBusy, createAccount };
}
