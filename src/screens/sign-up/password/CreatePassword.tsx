import { useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { Button } from '@/components/button/Button';
import { Inputfield, type InputHandle } from '@/components/inputfield/Inputfield';
import { newPassword } from '@/components/inputfield/newPassword';
import { OverlayLoader } from '@/components/loader/OverlayLoader';
import { FormPage } from '@/components/page/FormPage';
import { useStepFrame } from '@/components/page/stepFrame';
import { StrengthMeter } from '@/components/strength-meter/StrengthMeter';
import { accented } from '@/components/text/Accent';
import { useForm } from '@/flows/forms/useForm';
import { isAcceptable, isLongEnough, strengthOf } from './passwordRules';
import { Tips } from './Tips';
import { useRegistration } from './useRegistration';

const texts = 'auth:newSignup.createPassword';

/** The last step: asks for the password and creates the account. */
export function CreatePassword() {
  const { t } = useTranslation();
  const confirmationField = useRef<InputHandle>(null);
  const { isBusy, createAccount } = useRegistration();
  const { form, fieldOf } = useForm(
    { password: '', confirmation: '' },
    {
      mistakeIn(field, { password, confirmation }) {
        if (field === 'password') return isLongEnough(password) ? undefined : t(`${texts}.weakPassword`);
        return password === confirmation ? undefined : t(`${texts}.differentPasswords`);
      },
      isSilentInFocus: true,
    },
  );
  const { password, confirmation } = form;
  const isReady = isAcceptable(password, confirmation);
  const field = { ...newPassword, success: isLongEnough(password) && password === confirmation };

  function submit() {
    if (isReady && !isBusy) createAccount(form);
  }

  return (
    <>
      <FormPage
        {...useStepFrame()}
        heading={accented([`${t(`${texts}.weWillCreate`)} `, t(`${texts}.password`)])}
        text={t(`${texts}.followInstructions`)}
        before={<Tips password={password} />}
        isSending={isBusy}
        footer={
          <Button
            title={t(isBusy ? `${texts}.wait` : `${texts}.createPassword`)}
            busy={isBusy}
            disabled={!isReady}
            onPress={submit}
            fullWidth
          />
        }
      >
        <View style={{ paddingBottom: 12 }}>
          <Inputfield
            {...fieldOf('password')}
            {...field}
            label={t(`${texts}.password`)}
            // The text is in lower case, because the heading uses it in the middle of a sentence.
            labelStyles={{ textTransform: 'capitalize' }}
            placeholder={t(`${texts}.typePassword`)}
            next={confirmationField}
          />
          <StrengthMeter
            password={password}
            score={strengthOf}
            labels={[`${texts}.weakPassword`, `${texts}.goodPassword`, `${texts}.greatPassword`]}
            barHeight={4}
          />
        </View>
        <Inputfield
          {...fieldOf('confirmation')}
          {...field}
          ref={confirmationField}
          label={t(`${texts}.confirmPassword`)}
          placeholder={t(`${texts}.confirmPassword2`)}
          returnKeyType="done"
          onSubmitEditing={submit}
        />
      </FormPage>
      <OverlayLoader loading={isBusy} />
    </>
  );
}
