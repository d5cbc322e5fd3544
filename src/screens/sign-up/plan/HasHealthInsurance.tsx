import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { HealthPlan } from '@/assets/drawings/signUp';
import { Button } from '@/components/button/Button';
import { Link } from '@/components/link/Link';
import { IllustratedQuestion } from '@/components/page/IllustratedQuestion';
import { accented } from '@/components/text/Accent';
import { openSupport } from '@/core/navigation';
import { useAppDispatch } from '@/store';
import { setHasHealthInsurance } from '@/store/slices/signup';
import { DataReview } from '../review/DataReview';
import { goTo } from '../shell/steps';
import { clearPlan } from './clearPlan';

const texts = 'auth:newSignup.hasHealthInsurance';

/**
 * Asks whether the patient has a health plan. If not, shows the data for review and then skips the
 * steps for the plan.
 */
export function HasHealthInsurance() {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const [hasNoPlan, setHasNoPlan] = useState(false);

  function continueWithPlan() {
    dispatch(setHasHealthInsurance({ hasHealthInsurance: true }));
    goTo('plan');
  }

  function continueWithoutPlan() {
    clearPlan();
    setHasNoPlan(true);
  }

  if (hasNoPlan) {
    return <DataReview texts={texts} text={t(`${texts}.confirmInfo`)} onConfirm={() => goTo('terms')} />;
  }
  return <PlanQuestion onPlan={continueWithPlan} onNone={continueWithoutPlan} />;
}

function PlanQuestion({ onPlan, onNone }: { onPlan: () => void; onNone: () => void }) {
  const { t } = useTranslation();
  return (
    <IllustratedQuestion
      question={accented([`${t(`${texts}.youHaveOne`)} `, t(`${texts}.healthPlan`), '?'])}
      text={`${t(`${texts}.toContinue`)}\n\n${t(`${texts}.attention`)}`}
      drawing={<HealthPlan />}
      isLong
    >
      <Button title={t(`${texts}.noPlan`)} onPress={onNone} fullWidth />
      <Button title={t(`${texts}.havePlan`)} onPress={onPlan} outline fullWidth />
      <Link label={t(`${texts}.needHelp`)} onPress={() => openSupport()} />
    </IllustratedQuestion>
  );
}
