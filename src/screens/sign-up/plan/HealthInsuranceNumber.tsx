import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Keyboard } from 'react-native';
import { Button } from '@/components/button/Button';
import { Inputfield } from '@/components/inputfield/Inputfield';
import { FormPage } from '@/components/page/FormPage';
import { useStepFrame } from '@/components/page/stepFrame';
import { checkPlanCard } from '@/core/api/signUp';
import { useNewestRun } from '@/flows/loading/newestRun';
import { tellFailure } from '@/flows/loading/tellFailure';
import { store } from '@/store';
import { selectSignup, setHealthInsuranceNumber } from '@/store/slices/signup';
import { goTo } from '../shell/steps';
import { ModalEligibility } from './ModalEligibility';

const texts = 'auth:newSignup.healthInsuranceNumber';

/** Asks for the number on the health plan's card. It is sent as typed, because each plan has its own format. */
export function HealthInsuranceNumber() {
  const { t } = useTranslation();
  const runs = useNewestRun();
  const [number, setNumber] = useState('');
  const [isInFocus, setIsInFocus] = useState(false);
  const [isChecking, setIsChecking] = useState(false);
  const [refusal, setRefusal] = useState<string>();

  async function submit() {
    if (number === '' || isChecking) return;
    const isNewest = runs.start();
    Keyboard.dismiss();
    setIsChecking(true);
    const signup = selectSignup(store.getState());
    const answer = await checkPlanCard(signup, number, signup.clinicId);
    if (!isNewest()) return;
    setIsChecking(false);
    if (answer.kind === 'yes') {
      store.dispatch(setHealthInsuranceNumber({ healthInsuranceNumber: number }));
      goTo('beneficiary');
    } else if (answer.kind === 'refused') {
      setNumber('');
      setRefusal(answer.msg || t('controls:cardNotKnown'));
    } else tellFailure(answer);
  }

  return (
    <>
      <FormPage
        {...useStepFrame()}
        heading={t(`${texts}.wallet`)}
        text={t(`${texts}.nowType`)}
        isSending={isChecking}
        footer={
          <Button
            title={t(`${texts}.continue`)}
            busy={isChecking}
            disabled={number === ''}
            onPress={submit}
            fullWidth
          />
        }
      >
        <Inputfield
          label={t(`${texts}.walletPlan`)}
          placeholder={t(`${texts}.typeWalletPlan`)}
          value={number}
          onChangeText={setNumber}
          onInputFocus={() => setIsInFocus(true)}
          onInputBlur={() => setIsInFocus(false)}
          success={number !== '' && !isInFocus}
          autoCorrect={false}
          returnKeyType="done"
          onSubmitEditing={submit}
        />
      </FormPage>
      <ModalEligibility
        isVisible={refusal !== undefined}
        message={refusal}
        setInvisible={() => setRefusal(undefined)}
      />
    </>
  );
}
