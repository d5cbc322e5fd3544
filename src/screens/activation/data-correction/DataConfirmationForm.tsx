import { useTranslation } from 'react-i18next';
import { Button } from '@/components/button/Button';
import { Inputfield } from '@/components/inputfield/Inputfield';
import { Checkbox } from '@/components/selection/Checkbox';
import { Text } from '@/components/text/Text';
import { ActivationPage } from '../shell/ActivationPage';
import { dependentProgress, progress } from '../shell/progress';
import type { Typed } from './correctionRules';
import { useCorrection } from './useCorrection';

const section = 'auth:accountActivation.dataConfirmationForm';

/** Lets the patient correct what the clinic has on file, and add what is missing. */
export default function DataConfirmationForm() {
  const { t } = useTranslation();
  const form = useCorrection();
  const { fieldOf, isSaving, unfinished } = form;
  const { clinic, dependent, person } = form.subject;
  // For a dependant who is registered with data of the holder, this form replaces the review. Therefore it shows the
  // progress of the review.
  const isFromAccountQuestion =
    dependent?.cpfDependenteIgualTitular || dependent?.emailDependenteIgualTitular;

  // The name of a field, without the colon and the asterisk of its label.
  const nameOf = (field: keyof Typed) => String(t(`${section}.${field}`)).replace(/[:*]/g, '');

  return (
    <ActivationPage
      section="dataConfirmationForm"
      step={
        isFromAccountQuestion
          ? dependentProgress.dataReview
          : (dependent ? dependentProgress : progress).dataCorrection
      }
      isForm
      messages={form.messages}
      isSending={isSaving}
      heading={t(`${section}.whatDataUpdate`)}
      text={t(`${section}.typeTheNewInfo`)}
      footer={
        <>
          {unfinished.length > 0 && (
            <Text quiet size="small">
              {t('controls:stillMissing', { fields: unfinished.map(nameOf).join(', ') })}
            </Text>
          )}
          <Button
            title={t(`${section}.${isSaving ? 'checking' : 'continue'}`)}
            disabled={isSaving || !form.mayContinue}
            aria-busy={isSaving}
            onPress={form.save}
            fullWidth
          />
        </>
      }
    >
      <Inputfield label={t(`${section}.name`)} value={person.nome ?? ''} editable={false} />
      <Checkbox
        text={t(`${section}.motherUndefined`)}
        value={form.isMotherUnknown}
        setValue={form.setIsMotherUnknown}
        containerStyle={{ paddingBottom: 12 }}
      />
      {!form.isMotherUnknown && (
        <Inputfield
          {...fieldOf('motherName')}
          label={`${t(`${section}.motherName`)}*`}
          placeholder={t(`${section}.typeHere`)}
          autoCapitalize="words"
        />
      )}
      <Inputfield
        {...fieldOf('cpf')}
        label={t(`${section}.cpf`)}
        maskType={dependent ? 'number' : 'cpf'}
        editable={!form.hasOwnCpf}
      />
      <Inputfield label={t(`${section}.birthDate`)} value={person.dataNascimento ?? ''} editable={false} />
      {clinic.flagPermiteSms && (
        <Inputfield
          {...fieldOf('phone')}
          label={t(`${section}.phone`)}
          placeholder={t('auth:newSignup.contact.phonePlaceholder')}
          maskType="phone"
        />
      )}
      <Inputfield
        {...fieldOf('email')}
        label={t(`${section}.email`)}
        placeholder={t('auth:newSignup.contact.yourEmail')}
        maskType="email"
        autoCorrect={false}
      />
      <Inputfield
        {...fieldOf('cns')}
        label={t(`${section}.cns`)}
        placeholder={t(`${section}.typeHere`)}
        maskType="cns"
      />
    </ActivationPage>
  );
}
