import { useTranslation } from 'react-i18next';
import { AccountCreated } from '@/assets/drawings/signUp';
import { Button } from '@/components/button/Button';
import { accented } from '@/components/text/Accent';
import { useAppSelector } from '@/store';
import { selectSignup } from '@/store/slices/signup';
import { leaveSignUp } from '../shell/leaveSignUp';
import { ResultPage } from './ResultPage';

const texts = 'auth:newSignup.signupSuccess';

export default function SignupSuccess() {
  const { t } = useTranslation();
  const name = useAppSelector((state) => selectSignup(state).name);

  return (
    <ResultPage
      drawing={<AccountCreated height={160} />}
      title={accented([`${t(`${texts}.accountCreated`)} `, name, '!'])}
      text={t(`${texts}.youCan`)}
      footer={<Button title={t(`${texts}.goIn`)} onPress={leaveSignUp} fullWidth />}
    />
  );
}
