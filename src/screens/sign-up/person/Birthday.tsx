import { useTranslation } from 'react-i18next';
import { Button } from '@/components/button/Button';
import { Inputfield } from '@/components/inputfield/Inputfield';
import { FormPage } from '@/components/page/FormPage';
import { useStepFrame } from '@/components/page/stepFrame';
import { accented } from '@/components/text/Accent';
import { isBirthDate } from '@/core/format/isBirthDate';
import { useForm } from '@/flows/forms/useForm';
import { useAppDispatch } from '@/store';
import { setBirthday, setStep } from '@/store/slices/signup';

const texts = 'auth:newSignup.birthday';

export function Birthday() {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const { form, fieldOf } = useForm(
    { birthday: '' },
    {
      mistakeIn: (_, { birthday }) =>
        isBirthDate(birthday, { orToday: true }) ? undefined : t(`${texts}.invalidBirthDate`),
      isSilentInFocus: true,
    },
  );
  const isValid = isBirthDate(form.birthday, { orToday: true });

  function handleContinue() {
    if (!isValid) return;
    dispatch(setBirthday(form));
    dispatch(setStep({ step: 4 }));
  }

  return (
    <FormPage
      {...useStepFrame()}
      heading={accented([`${t(`${texts}.whatIsYour`)} `, t(`${texts}.birthDate`), '?'])}
      text={t(`${texts}.typeBirthDate`)}
      foot={<Button title={t(`${texts}.continue`)} disabled={!isValid} onPress={handleContinue} fullWidth />}
    >
      <Inputfield
        {...fieldOf('birthday')}
        success={isValid}
        label={t(`${texts}.birthDate2`)}
        placeholder="Ex.: dd/mm/aaaa"
        maskType="date"
        returnKeyType="next"
        onSubmitEditing={handleContinue}
      />
    </FormPage>
  );
}
