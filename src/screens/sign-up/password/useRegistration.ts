import { useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Keyboard } from 'react-native';
import { register } from '@/core/api/signUp';
import { useScreen } from '@/core/navigation';
import { store } from '@/store';
import { selectSignup } from '@/store/slices/signup';

/**
 * Creates the account with all data of the sign-up, and opens the screen with the result. The password is not stored.
 */
export function useRegistration() {
  const { t } = useTranslation();
  const { navigation } = useScreen<'NewSignupFlow'>();
  const [isBusy, setIsBusy] = useState(false);
  /**
   * Whether a request may have created the account although it seemed to fail: its answer was lost, or the server
   * reported an error. Only a clear refusal rules that out. The platform may refuse the next request because the
   * account exists.
   */
  const mayExist = useRef(false);

  async function createAccount(typed: { password: string; confirmation: string }) {
    Keyboard.dismiss();
    setIsBusy(true);
    const answer = await register(selectSignup(store.getState()), typed);
    setIsBusy(false);
    if (answer.kind !== 'refused') mayExist.current = true;
    // A link may have opened another screen meanwhile.
    if (!navigation.isFocused()) return;
    if (answer.kind === 'yes') return navigation.replace('SignupSuccess');
    const reason = answer.kind === 'refused' || answer.kind === 'outage' ? answer.msg : undefined;
    navigation.navigate('SignupFailure', {
      motive: reason || (mayExist.current ? t('controls:accountMayExist') : undefined),
      mayExist: mayExist.current,
    });
  }

  return { isBusy, createAccount };
}
