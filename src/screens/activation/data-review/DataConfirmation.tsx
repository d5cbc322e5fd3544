import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Button } from '@/components/button/Button';
import { Card } from '@/components/page/Card';
import { Fact } from '@/components/page/Fact';
import { accented } from '@/components/text/Accent';
import { setEmailDependent } from '@/core/api/activation';
import { reasonOf } from '@/core/api/reasonOf';
import { useNavigationEffect, useScreen } from '@/core/navigation';
import { inOrder } from '@/flows/loading/inOrder';
import { ActivationPage } from '../shell/ActivationPage';
import { usePerson } from '../shell/activation';
import { firstNameOf } from '../shell/firstNameOf';
import { dependentProgress, progress } from '../shell/progress';
import { useBanner } from '../shell/useBanner';
import { adviceOf, factsOf } from './reviewRules';

const section = 'auth:accountActivation.dataConfirmation';

/** Shows what the clinic has on file about the holder, or about a dependant who gets an own account. */
export default function DataConfirmation() {
  const { t } = useTranslation();
  const { navigation, params } = useScreen<'DataConfirmation'>();
  const { clinic, person, dependent } = usePerson(params);
  const messages = useBanner();
  const [isSaving, setIsSaving] = useState(false);
  const hasCodes = Boolean(clinic.flagPermiteSms || clinic.flagPermiteEmail);

  const openForm = () => navigation.navigate('DataConfirmationForm', params);

  // Opens the form at once if a contact or the CPF of a dependant is missing. This happens only once, because a
  // patient who comes back from the form wants to see the other data.
  useNavigationEffect(() => {
    if (dependent && [dependent.celular, dependent.email, dependent.cpf].includes(null)) openForm();
  }, []);

  async function confirm() {
    if (!dependent) return navigation.navigate(hasCodes ? 'CodeConfirmation' : 'RegisterPassword');
    setIsSaving(true);
    const answer = await inOrder(dependent.token, () => setEmailDependent(dependent.token, true));
    setIsSaving(false);
    if (!navigation.isFocused()) return;
    if (answer.kind === 'accepted') navigation.navigate('CodeConfirmation', params);
    else messages.showFailure(reasonOf(answer, `${section}.error`));
  }

  return (
    <ActivationPage
      section="dataConfirmation"
      step={(dependent ? dependentProgress : progress).dataReview}
      messages={messages}
      background="light"
      heading={
        dependent
          ? accented([
              `${t(`${section}.dataFrom`)} `,
              firstNameOf(dependent),
              ` ${t(`${section}.areCorrect`)}`,
            ])
          : t(`${section}.correctData`)
      }
      text={t(adviceOf(clinic, Boolean(dependent)))}
      footer={
        <>
          <Button
            title={t(`${section}.${isSaving ? 'checking' : 'continue'}`)}
            disabled={isSaving}
            aria-busy={isSaving}
            onPress={confirm}
            fullWidth
          />
          {hasCodes && (
            <Button
              title={t(`${section}.changeTheData`)}
              disabled={isSaving}
              onPress={openForm}
              outline
              fullWidth
            />
          )}
        </>
      }
    >
      <Card>
        {factsOf(person).map(({ name, value }) => (
          <Fact key={name} name={t(name)} value={value} />
        ))}
      </Card>
    </ActivationPage>
  );
}
