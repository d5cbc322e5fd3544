import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Button } from '@/components/button/Button';
import { Checkbox } from '@/components/selection/Checkbox';
import { useIsVersionInBody } from '@/components/version-footer/VersionFooter';
import { ActivationPage } from '../shell/ActivationPage';
import { progress } from '../shell/progress';
import { TermsDocument } from './TermsDocument';
import { useTermsConfirmation } from './useTermsConfirmation';

const section = 'auth:accountActivation.termsConfirmation';

/** Asks the patient to accept the terms of the clinic, which completes the activation. */
export default function TermsConfirmation() {
  const { t } = useTranslation();
  const { clinic, messages, isAccepting, accept } = useTermsConfirmation();
  const [hasRead, setHasRead] = useState(false);
  // On a small phone, the version is left out, because the document needs the space.
  const isVersionInBody = useIsVersionInBody();

  return (
    <ActivationPage
      section="termsConfirmation"
      // Almost full, because this is the last step.
      step={progress.terms}
      messages={messages}
      hasVersion={!isVersionInBody}
      heading={t(`${section}.terms`)}
      footer={
        <>
          <Checkbox text={t(`${section}.agree`)} value={hasRead} setValue={setHasRead} />
          <Button
            title={t(`${section}.${isAccepting ? 'wait' : 'readAccept'}`)}
            disabled={isAccepting || !hasRead}
            aria-busy={isAccepting}
            onPress={accept}
            fullWidth
          />
        </>
      }
    >
      <TermsDocument address={clinic.urlTermo} />
    </ActivationPage>
  );
}
