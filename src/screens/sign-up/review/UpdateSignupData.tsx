import { useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { Icon } from '@/assets/kit/Icon';
import { Button } from '@/components/button/Button';
import { Header } from '@/components/header/Header';
import { Inputfield, type InputHandle } from '@/components/inputfield/Inputfield';
import { FormPage } from '@/components/page/FormPage';
import { isBirthDate } from '@/core/format/isBirthDate';
import { isEmail } from '@/core/format/isEmail';
import { isFullName } from '@/core/format/isFullName';
import type { TextKey } from '@/core/i18n';
import { useScreen } from '@/core/navigation';
import { useForm } from '@/flows/forms/useForm';
import { isMobileNumber } from '@/flows/registration/missingData';
import { store } from '@/store';
import { selectSignup, setBirthday, setContacts, setName } from '@/store/slices/signup';
import { clearPlan } from '../plan/clearPlan';
import { leaveSignUp } from '../shell/leaveSignUp';
import { goTo } from '../shell/steps';

const texts = 'auth:newSignup.updateSignupData';

const rules = {
  name: [isFullName, `${texts}.invalidName`],
  birthday: [(text: string) => isBirthDate(text, { orToday: true }), `${texts}.invalidBirthDate`],
  phone: [isMobileNumber, `${texts}.invalidPhone`],
  email: [(text: string) => isEmail(text.trim()), `${texts}.invalidEmail`],
} satisfies Record<string, [isValid: (text: string) => boolean, mistake: TextKey]>;

type Field = keyof typeof rules;
const fields = Object.keys(rules) as Field[];

const savedData = () => {
  const { name, birthday, contacts } = selectSignup(store.getState());
  return { name, birthday, ...contacts };
};

/** Lets the patient correct the personal data, and returns to the review. */
export default function UpdateSignupData() {
  const { t } = useTranslation();
  const { navigation } = useScreen<'UpdateSignupData'>();
  const birthday = useRef<InputHandle>(null);
  const phone = useRef<InputHandle>(null);
  const email = useRef<InputHandle>(null);
  const { form, fieldOf } = useForm<Record<Field, string>>(savedData, {
    mistakeIn(field, typed) {
      const [isValid, mistake] = rules[field];
      return isValid(typed[field]) ? undefined : t(mistake);
    },
    checked: fields,
  });
  const isComplete = fields.every((field) => rules[field][0](form[field]));

  function save() {
    if (!isComplete) return;
    store.dispatch(setName({ name: form.name }));
    store.dispatch(setBirthday({ birthday: form.birthday }));
    store.dispatch(setContacts({ email: form.email.trim(), phone: form.phone }));
    // A patient with a health plan stays at the clinic of the plan.
    if (!selectSignup(store.getState()).hasHealthInsurance) clearPlan();
    goTo('review');
    navigation.goBack();
  }

  return (
    <FormPage
      hasPatient={false}
      bar={
        <Header
          label={t(`${texts}.updateData`)}
          titleOnLeft
          icon="back"
          handlePress={navigation.goBack}
          img={<Icon name="close" />}
          imgLabel={t('auth:newSignup.modalExitConfirmation.cancel')}
          handlePressImg={leaveSignUp}
        />
      }
      heading={t(`${texts}.witchDataUpdate`)}
      text={t(`${texts}.typeNewInfo`)}
      footer={<Button title={t(`${texts}.saveUpdate`)} disabled={!isComplete} onPress={save} fullWidth />}
    >
      <Inputfield
        {...fieldOf('name')}
        next={birthday}
        label={t(`${texts}.fullName`)}
        placeholder={t(`${texts}.typeFullName`)}
        autoCapitalize="words"
        autoCorrect={false}
      />
      <Inputfield
        {...fieldOf('birthday')}
        next={phone}
        ref={birthday}
        label={t(`${texts}.birthDate`)}
        placeholder={t(`${texts}.birthDateEx`)}
        maskType="date"
      />
      <Inputfield
        {...fieldOf('phone')}
        next={email}
        ref={phone}
        label={t(`${texts}.mandatoryPhone`)}
        placeholder={t(`${texts}.phoneExemple`)}
        maskType="phone"
      />
      <Inputfield
        {...fieldOf('email')}
        ref={email}
        label={t(`${texts}.mandatoryEmail`)}
        placeholder={t(`${texts}.emailExample`)}
        maskType="email"
        autoCorrect={false}
        returnKeyType="done"
      />
    </FormPage>
  );
}
