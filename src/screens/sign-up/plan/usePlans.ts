import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { resultOf } from '@/core/api/answer';
import { type HealthPlan, listPlans } from '@/core/api/signUp';
import { usePatientAnswer } from '@/flows/loading/usePatientAnswer';
import { showAlert } from '@/platform/alert';

async function readPlans(): Promise<{ list: HealthPlan[]; refusal?: string } | undefined> {
  const answer = await listPlans();
  const list = resultOf(answer);
  if (list === undefined) return undefined;
  if (Array.isArray(list)) return { list };
  // A refusal without a message can't be shown, so it counts as no answer and the patient can retry.
  return 'msg' in answer && answer.msg ? { list: [], refusal: answer.msg } : undefined;
}

/**
 * The health plans to choose from. If the platform refuses to list them, shows its message. The patient can still
 * name the insurer.
 */
export function usePlans() {
  const { t } = useTranslation();
  const plans = usePatientAnswer({ name: 'healthPlans', request: readPlans, isRemembered: false });
  const refusal = plans.value?.refusal;
  useEffect(() => {
    if (refusal !== undefined)
      showAlert({ title: t('auth:newSignup.healthInsurance.error'), message: refusal });
  }, [refusal, t]);
  return plans;
}
