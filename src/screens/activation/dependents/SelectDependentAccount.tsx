import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Button } from '@/components/button/Button';
import { AuthConfirmationModal } from '@/components/modal/AuthConfirmationModal';
import { accented } from '@/components/text/Accent';
import { ActivationPage } from '../shell/ActivationPage';
import { firstNameOf } from '../shell/firstNameOf';
import { dependentProgress } from '../shell/progress';
import { useAccountQuestion } from './useAccountQuestion';

const section = 'auth:accountActivation.selectDependentAccount';

/** Asks whether a dependant gets an own account or uses the holder's. */
export default function SelectDependentAccount() {
  const { t } = useTranslation();
  const { dependent, isLinking, link, openOwnAccount } = useAccountQuestion();
  const [isConfirming, setIsConfirming] = useState(false);

  return (
    <>
      <ActivationPage
        section="selectDependentAccount"
        step={dependentProgress.accountQuestion}
        hasVersion={false}
        heading={accented([
          '',
          firstNameOf(dependent) || t(`${section}.dependent`),
          ` ${t(`${section}.ownAccount`)}`,
        ])}
        text={t(`${section}.minorsDependents`)}
        footer={
          <>
            <Button
              title={t(`${section}.willHaveOwnAccount`)}
              disabled={isLinking}
              onPress={openOwnAccount}
              outline
              fullWidth
            />
            <Button
              title={t(`${section}.willUseMineAccount`)}
              busy={isLinking}
              onPress={() => setIsConfirming(true)}
              outline
              fullWidth
            />
          </>
        }
      />
      <AuthConfirmationModal
        visible={isConfirming}
        onChangeVisible={setIsConfirming}
        title={t('controls:linkDependent')}
        description={t('controls:linkDependentText')}
        textPrimaryButton={t('components:videoControl.modalShareUrl.confirm')}
        onPressPrimaryButton={() => {
          setIsConfirming(false);
          link();
        }}
        textSecondaryButton={t('auth:accountActivation.codeConfirmation.cancel')}
        onPressSecondaryButton={() => setIsConfirming(false)}
      />
    </>
  );
}
