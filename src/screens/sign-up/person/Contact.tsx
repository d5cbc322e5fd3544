import { useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Keyboard } from 'react-native';
import { Button } from '@/components/button/Button';
import { Inputfield, type InputHandle } from '@/components/inputfield/Inputfield';
import { FormPage } from '@/components/page/FormPage';
import { useStepFrame } from '@/components/page/stepFrame';
import { Consent } from '@/components/selection/Consent';
import { accented } from '@/components/text/Accent';
import { isEmail } from '@/core/format/isEmail';
import { useForm } from '@/flows/forms/useForm';
import { isMobileNumber } from '@/flows/registration/missingData';
import { useAppDispatch } from '@/store';
import { setContacts } from '@/store/slices/signup';
import { goTo } from '../shell/steps';
import { PrivacyPolicyModal } from './PrivacyPolicyModal';

const texts = 'auth:newSignup.contact';

/** Asks for the patient's contacts and for consent to the privacy policy. */
export function Contact() {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const emailField = useRef<InputHandle>(null);
  const [hasAccepted, setHasAccepted] = useState(false);
  const [isPolicyOpen, setIsPolicyOpen] = useState(false);
  const { form, fieldOf, check } = useForm(
    { phone: '', email: '' },
    {
      mistakeIn(field, { phone, email }) {
        if (field === 'phone') return isMobileNumber(phone) ? undefined : t(`${texts}.invalidPhone`);
        return isEmail(email.trim()) ? undefined : t(`${texts}.invalidEamil`);
      },
      isSilentInFocus: true,
    },
  );
  // Some keyboards add a space after a suggested address. The patient can't see it.
  const [phone, email] = [form.phone, form.email.trim()];
  const isComplete = isMobileNumber(phone) && isEmail(email);

  /** The patient can only consent once the contacts are valid. Until then, a tap shows what is wrong. */
  function accept() {
    if (check()) setHasAccepted(!hasAccepted);
    Keyboard.dismiss();
  }

  function handleContinue() {
    dispatch(setContacts({ phone, email }));
    goTo('code');
  }

  return (
    <>
      <FormPage
        {...useStepFrame()}
        heading={accented([`${t(`${texts}.whatAreYour`)} `, t(`${texts}.contactData`), '?'])}
        text={t(`${texts}.weNeed`)}
        footer={
          <Button
            title={t(`${texts}.continue`)}
            disabled={!isComplete || !hasAccepted}
            onPress={handleContinue}
            fullWidth
          />
        }
      >
        <Inputfield
          {...fieldOf('phone')}
          label={t(`${texts}.requiredCellphone`)}
          placeholder={t(`${texts}.phonePlaceholder`)}
          maskType="phone"
          autoComplete="tel-national"
          textContentType="telephoneNumber"
          next={emailField}
        />
        <Inputfield
          {...fieldOf('email')}
          ref={emailField}
          label={t(`${texts}.requiredEmail`)}
          placeholder={t(`${texts}.yourEmail`)}
          maskType="email"
          autoComplete="email"
          textContentType="emailAddress"
          autoCorrect={false}
          returnKeyType="done"
        />
        <Consent
          sentence={[
            `${t(`${texts}.reedAndAccept`)} `,
            t(`${texts}.privacyPolicy`),
            ` ${t(`${texts}.fromVelmora`)}`,
          ]}
          onLink={() => setIsPolicyOpen(true)}
          value={hasAccepted}
          setValue={accept}
        />
      </FormPage>
      <PrivacyPolicyModal isVisible={isPolicyOpen} setInvisible={() => setIsPolicyOpen(false)} />
    </>
  );
}
