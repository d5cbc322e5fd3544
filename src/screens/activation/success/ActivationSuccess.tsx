import { useTranslation } from 'react-i18next';
import { AccountCreated } from '@/assets/drawings/signUp';
import { Button } from '@/components/button/Button';
import { Link } from '@/components/link/Link';
import { Notice } from '@/components/page/Notice';
import { Page } from '@/components/page/Page';
import { Messages } from '../shell/Messages';
import { useEntry } from './useEntry';

const section = 'auth:accountActivation.activationSuccess';

/** Tells the patient that the account is active, and offers to sign in with one tap. */
export default function ActivationSuccess() {
  const { t } = useTranslation();
  const { messages, step, enter, openLogin } = useEntry();
  const isEntering = step === 'entering';
  return (
    <>
      <Page
        hasPatient={false}
        footer={
          <>
            <Button
              title={t(`${section}.${isEntering ? 'wait' : 'ok'}`)}
              disabled={isEntering}
              aria-busy={isEntering}
              onPress={enter}
              fullWidth
            />
            {step === 'failed' && <Link label={t('auth:login.accessAccount2')} onPress={openLogin} />}
          </>
        }
      >
        <Notice
          drawing={<AccountCreated />}
          title={t(`${section}.welcomeTo`)}
          text={t(`${section}.activationFinished`)}
        />
      </Page>
      <Messages {...messages} />
    </>
  );
}
