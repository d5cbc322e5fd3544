import { useTranslation } from 'react-i18next';
import { AccountNotCreated } from '@/assets/drawings/signUp';
import { Button } from '@/components/button/Button';
import { accented } from '@/components/text/Accent';
import { useScreen } from '@/core/navigation';
import { leaveSignUp } from '../shell/leaveSignUp';
import { ResultPage } from './ResultPage';

const texts = 'auth:newSignup.signupFailure';

/** Shown if the account was not created. The last step stays mounted below, with all data of the sign-up. */
export default function SignupFailure() {
  const { t } = useTranslation();
  const { navigation, params } = useScreen<'SignupFailure'>();
  const { motive = '', mayExist = false } = params;

  return (
    <ResultPage
      drawing={<AccountNotCreated height={160} />}
      title={accented([`${t(`${texts}.weHaveOne`)} `, t(`${texts}.problem`), ` ${t(`${texts}.toCreate`)}`])}
      text={`${t(`${texts}.unfortunately`)} ${motive}`.trim()}
      footer={
        <>
          <Button title={t(`${texts}.tryAgain`)} onPress={navigation.goBack} fullWidth />
          {mayExist && (
            <Button title={t('auth:newSignup.signupSuccess.goIn')} onPress={leaveSignUp} outline fullWidth />
          )}
        </>
      }
    />
  );
}
