import { type ComponentType, useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { Icon } from '@/assets/kit/Icon';
import { Header } from '@/components/header/Header';
import { StepFrameContext } from '@/components/page/stepFrame';
import { ProgressStatus } from '@/components/progress-status/ProgressStatus';
import { Steps } from '@/components/text/ScreenHeading';
import { preventGoBack, useScreen } from '@/core/navigation';
import { store, useAppSelector } from '@/store';
import { selectSignup, setHasHealthInsurance, setStep } from '@/store/slices/signup';
import { Validate } from '../code/Validate';
import { CPF } from '../document/CPF';
import { CreatePassword } from '../password/CreatePassword';
import { Birthday } from '../person/Birthday';
import { Contact } from '../person/Contact';
import { Name } from '../person/Name';
import { Beneficiary } from '../plan/Beneficiary';
import { HasHealthInsurance } from '../plan/HasHealthInsurance';
import { HealthInsurance } from '../plan/HealthInsurance';
import { HealthInsuranceNumber } from '../plan/HealthInsuranceNumber';
import { SignupConfirmation } from '../review/SignupConfirmation';
import { SignupTermsOfUse } from '../terms/SignupTermsOfUse';
import { backFrom } from './backFrom';
import { leaveSignUp } from './leaveSignUp';
import { ModalExitConfirmation } from './ModalExitConfirmation';
import { type SignUpStep, signUpSteps } from './steps';

type Title =
  'createAccount' | 'validateAccount' | 'healthPlan' | 'dataConference' | 'confirmData' | 'termsOfUse';

const screens: Record<SignUpStep, [Step: ComponentType, title: Title]> = {
  document: [CPF, 'createAccount'],
  name: [Name, 'createAccount'],
  birthday: [Birthday, 'createAccount'],
  contact: [Contact, 'createAccount'],
  code: [Validate, 'validateAccount'],
  planQuestion: [HasHealthInsurance, 'healthPlan'],
  plan: [HealthInsurance, 'healthPlan'],
  planNumber: [HealthInsuranceNumber, 'healthPlan'],
  beneficiary: [Beneficiary, 'healthPlan'],
  review: [SignupConfirmation, 'confirmData'],
  terms: [SignupTermsOfUse, 'termsOfUse'],
  password: [CreatePassword, 'createAccount'],
};

/** The steps to a new account, one question after the other. The store keeps the answers. */
export default function NewSignupFlow() {
  const { t } = useTranslation();
  const { navigation } = useScreen<'NewSignupFlow'>();
  const step = useAppSelector((state) => selectSignup(state).step);
  const hasHealthInsurance = useAppSelector((state) => selectSignup(state).hasHealthInsurance);
  const [isLeaving, setIsLeaving] = useState(false);
  const [Step, usualTitle] = screens[signUpSteps[step - 1] ?? 'document'];
  // If the patient has no health plan, the step with the question about it also shows the review of the data.
  const title = Step === HasHealthInsurance && !hasHealthInsurance ? 'dataConference' : usualTitle;

  useEffect(() => {
    if (step > 1) return preventGoBack(navigation, goBackOneStep);
  }, [navigation, step]);

  return (
    <View style={{ flex: 1 }}>
      <StepFrameContext
        value={{
          hasPatient: false,
          bar: (
            <Header
              label={t(`auth:newSignup.newSignupFlow.${title}`)}
              titleOnLeft
              icon="back"
              handlePress={navigation.goBack}
              img={<Icon name="close" />}
              imgLabel={t('auth:newSignup.modalExitConfirmation.cancel')}
              handlePressImg={() => setIsLeaving(true)}
            />
          ),
          progress: (
            <ProgressStatus
              step={step}
              totalSteps={signUpSteps.length}
              label=" "
              progress={`${(step * 100) / signUpSteps.length}%`}
            />
          ),
        }}
      >
        <Steps>
          <Step />
        </Steps>
      </StepFrameContext>
      <ModalExitConfirmation
        isVisible={isLeaving}
        setInvisible={() => setIsLeaving(false)}
        cancelSignup={leaveSignUp}
      />
    </View>
  );
}

function goBackOneStep() {
  const { step, hasHealthInsurance } = backFrom(selectSignup(store.getState()));
  store.dispatch(setHasHealthInsurance({ hasHealthInsurance }));
  store.dispatch(setStep({ step }));
}
