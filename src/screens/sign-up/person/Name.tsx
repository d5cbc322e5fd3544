import { useTranslation } from 'react-i18next';
import { Button } from '@/components/button/Button';
import { Inputfield } from '@/components/inputfield/Inputfield';
import { FormPage } from '@/components/page/FormPage';
import { useStepFrame } from '@/components/page/stepFrame';
import { accented } from '@/components/text/Accent';
import { isFullName } from '@/core/format/isFullName';
import { useForm } from '@/flows/forms/useForm';
import { useAppDispatch } from '@/store';
import { setName, setStep } from '@/store/slices/signup';

const texts = 'auth:newSignup.name';

export function Name() {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const { form, fieldOf } = useForm(
    { name: '' },
    {
      mistakeIn: (_, { name }) => (isFullName(name) ? undefined : t(`${texts}.nameError`)),
      isSilentInFocus: true,
    },
  );
  const isValid = isFullName(form.name);

  function handleContinue() {
    if (!isValid) return;
    dispatch(setName(form));
    dispatch(setStep({ step: 3 }));
  }

  return (
    <FormPage
      {...useStepFrame()}
      heading={accented([`${t(`${texts}.whatIs`)} `, t(`${texts}.yourFullName`), '?'])}
      text={t(`${texts}.withIt`)}
      foot={<Button title={t(`${texts}.continue`)} disabled={!isValid} onPress={handleContinue} fullWidth />}
    >
      <Inputfield
        {...fieldOf('name')}
        label={t(`${texts}.fullName`)}
        placeholder={t(`${texts}.typeFullName`)}
        autoCapitalize="words"
        autoComplete="name"
        textContentType="name"
        autoCorrect={false}
        returnKeyType="next"
        onSubmitEditing={handleContinue}
      />
    </FormPage>
  );
}
