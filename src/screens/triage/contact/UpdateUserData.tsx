import { useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { Button } from '@/components/button/Button';
import { Inputfield, type InputHandle } from '@/components/inputfield/Inputfield';
import { SimpleModal } from '@/components/modal/SimpleModal';
import { FormPage } from '@/components/page/FormPage';
import { useStepFrame } from '@/components/page/stepFrame';
import { Picker } from '@/components/selection/Picker';
import { Text } from '@/components/text/Text';
import { states } from '@/core/codes/states';
import { useOnceInFront, useScreen } from '@/core/navigation';
import { useContactForm } from './useContactForm';

const texts = 'home:triage.updateUserData';
const options = states.map((state) => ({ label: state, value: state }));

/** The form for the patient's contact data: a part of the triage, or a screen of its own. */
export function UpdateUserData({ finishUpdate }: { finishUpdate?: () => void }) {
  const { t } = useTranslation();
  const { navigation, params } = useScreen<'UpdateUserData'>();
  const frame = useStepFrame();
  // A call may have covered the form, and the patient may have declined it.
  const closeForm = useOnceInFront<void>(navigation.goBack);
  const { fieldOf, ...form } = useContactForm(finishUpdate ?? closeForm);
  const email = useRef<InputHandle>(null);
  const address = useRef<InputHandle>(null);
  const number = useRef<InputHandle>(null);
  const district = useRef<InputHandle>(null);
  const { value, onChangeText, isValid, errorMessage } = fieldOf('uf');

  return (
    <>
      <FormPage
        {...(finishUpdate ? frame : { title: params.professionalTypeLabel, onBack: navigation.goBack })}
        isSending={form.isSaving}
        footer={
          <Button
            title={t(`${texts}.update`)}
            busy={form.isSaving}
            disabled={form.isIncomplete}
            onPress={form.handleUpdate}
            fullWidth
          />
        }
      >
        <SectionTitle text={t(`${texts}.personalInfo`)} />
        <Inputfield
          {...fieldOf('celular')}
          next={email}
          autoCorrect={false}
          label={t(`${texts}.labelPhone`)}
          placeholder={t(`${texts}.placeholderPhone`)}
          maskType="phone"
          autoComplete="tel"
        />
        <Inputfield
          {...fieldOf('email')}
          next={address}
          autoCorrect={false}
          ref={email}
          label={t(`${texts}.labelEmail`)}
          placeholder={t(`${texts}.placeholderEmail`)}
          maskType="email"
          autoComplete="email"
        />
        <SectionTitle text={t(`${texts}.adicionalInfo`)} />
        <Inputfield
          {...fieldOf('endereco')}
          next={number}
          autoCorrect={false}
          ref={address}
          label={t(`${texts}.labelAddress`)}
          placeholder={t(`${texts}.placeholderAddress`)}
          autoComplete="address-line1"
        />
        <Inputfield
          {...fieldOf('numeroLogradouro')}
          next={district}
          autoCorrect={false}
          ref={number}
          label={t(`${texts}.labelNumber`)}
          placeholder={t(`${texts}.placeholderNumber`)}
          inputMode="numeric"
        />
        <Inputfield
          {...fieldOf('bairro')}
          ref={district}
          autoCorrect={false}
          label={t(`${texts}.labelNeighborhood`)}
          placeholder={t(`${texts}.placeholderNeighborhood`)}
        />
        <Picker
          fromTriage
          label={t(`${texts}.uf`)}
          options={options}
          value={value}
          onValueSelected={(state) => onChangeText(state ?? '')}
          isValid={isValid}
          errorMessage={errorMessage}
        />
      </FormPage>
      <SimpleModal
        modalVisible={form.failure !== ''}
        modalMessage={t('auth:personalInformation.ops')}
        subtitle={form.failure}
        onPress={form.closeFailure}
      />
    </>
  );
}

const SectionTitle = ({ text }: { text: string }) => (
  <Text role="heading" face="bold" size="subtitle" style={{ paddingBottom: 4 }}>
    {text}
  </Text>
);

export default UpdateUserData;
