import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Button } from '@/components/button/Button';
import { Loaded } from '@/components/page/Loaded';
import { Reveal } from '@/components/page/Reveal';
import { useAfterSheet } from '@/components/page/useAfterSheet';
import { Text } from '@/components/text/Text';
import { checkPlan, type HealthPlan } from '@/core/api/signUp';
import { useNewestRun } from '@/flows/loading/newestRun';
import { tellFailure } from '@/flows/loading/tellFailure';
import { store } from '@/store';
import { selectSignup, setClinicId, setHealthInsurance } from '@/store/slices/signup';
import { leaveSignUp } from '../shell/leaveSignUp';
import { goTo } from '../shell/steps';
import { HealthInsuranceNotPermitSignupModal } from './HealthInsuranceNotPermitSignupModal';
import { PlanPage } from './PlanPage';
import { planChips } from './planChips';
import { usePlans } from './usePlans';

const texts = 'auth:newSignup.healthInsurance';

/** Asks for one of the health plans that the platform works with. */
export function PlanChoice({ onNotFound }: { onNotFound: () => void }) {
  const { t } = useTranslation();
  const afterSheet = useAfterSheet();
  const runs = useNewestRun();
  const plans = usePlans();
  const [searchText, setSearchText] = useState('');
  const [chosen, setChosen] = useState<HealthPlan>();
  const [step, setStep] = useState<'choosing' | 'checking' | 'notPermitted'>('choosing');
  const isChecking = step === 'checking';
  const chips = planChips(plans.value?.list ?? [], searchText, chosen);

  async function submit() {
    if (!chosen) return;
    const { idClinica: clinicId, nome: healthInsurance = '' } = chosen;
    const isNewest = runs.start();
    setStep('checking');
    const signup = selectSignup(store.getState());
    const answer = await checkPlan(signup.id, signup, { idClinica: clinicId });
    if (!isNewest()) return;
    setStep(answer.kind === 'refused' ? 'notPermitted' : 'choosing');
    if (answer.kind === 'refused') return;
    if (answer.kind !== 'yes') return tellFailure(answer);
    store.dispatch(setClinicId({ clinicId }));
    store.dispatch(setHealthInsurance({ healthInsurance }));
    goTo('planNumber');
  }

  return (
    <>
      <PlanPage
        heading={t(`${texts}.healthPlan`)}
        text={t(`${texts}.selectYourPlan`)}
        searchText={searchText}
        onSearch={setSearchText}
        chips={chips}
        chosen={chosen}
        onChoose={setChosen}
        isSending={isChecking}
        footer={
          <>
            <Button
              title={t(`${texts}.continue`)}
              busy={isChecking}
              disabled={!chosen}
              onPress={submit}
              fullWidth
            />
            <Button
              title={t(`${texts}.notFountPlan`)}
              disabled={chosen !== undefined}
              onPress={onNotFound}
              outline
              fullWidth
            />
          </>
        }
      >
        <Reveal of={plans.step}>
          <Loaded from={plans}>
            {() => searchText !== '' && chips.length === 0 && <Text quiet>{t('controls:noPlanFound')}</Text>}
          </Loaded>
        </Reveal>
      </PlanPage>
      <HealthInsuranceNotPermitSignupModal
        isVisible={step === 'notPermitted'}
        close={() => {
          setStep('choosing');
          afterSheet(leaveSignUp);
        }}
      />
    </>
  );
}
