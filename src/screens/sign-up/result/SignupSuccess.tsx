import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { AccountCreated } from '@/assets/drawings/signUp';
import { Button } from '@/components/button/Button';
import { accented } from '@/components/text/Accent';
import { preventGoBack, useScreen } from '@/core/navigation';
import { store } from '@/store';
import { selectSignup } from '@/store/slices/signup';
import { leaveSignUp } from '../shell/leaveSignUp';
import { ResultPage } from './ResultPage';

const texts = 'auth:newSignup.signupSuccess';

export default function SignupSuccess() {
  const { t } = useTranslation();
  const { navigation } = useScreen<'SignupSuccess'>();
  // It stays in sight while the screen leaves, and the store forgets it.
  const [name] = useState(() => selectSignup(store.getState()).name);
  // What she has told must not wait for the next one who creates an account on this phone.
  useEffect(() => preventGoBack(navigation, leaveSignUp), [navigation]);

  return (
    <ResultPage
      drawing={<AccountCreated height={160} />}
      title={accented([`${t(`${texts}.accountCreated`)} `, name, '!'])}
      text={t(`${texts}.youCan`)}
      foot={<Button title={t(`${texts}.goIn`)} onPress={leaveSignUp} fullWidth />}
    />
  );
}
