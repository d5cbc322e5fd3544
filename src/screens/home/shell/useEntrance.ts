import { type NavigationProp, useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { ThemeAssets } from '@/core/brand';
import type { RootRoutes } from '@/core/navigation';
import { decideSecondFactor, prepareDecision } from '@/flows/gate/secondFactor';
import { type RootState, useAppSelector } from '@/store';
import { selectIsSignedIn } from '@/store/slices/auth';
import { selectClinicToken, selectPatientId } from '@/store/slices/chosenClinic';
import { selectMfa, selectNeedsCode } from '@/store/slices/mfa';

/** What is to be done before the home is hers. "decision": nobody knows yet whether her clinic wants a code. */
function pendingStep(state: RootState): 'Multiprofile' | 'MFA' | 'decision' | undefined {
  const hasPatient = selectClinicToken(state) !== '';
  if (selectIsSignedIn(state) && !hasPatient) return 'Multiprofile';
  if (selectNeedsCode(state)) return 'MFA';
  const isUndecided = hasPatient && selectMfa(state).mfaActive === undefined;
  // The clinics of "orquilo" have no say in this.
  return isUndecided && ThemeAssets.appType !== 'orquilo' ? 'decision' : undefined;
}

/**
 * Help, a message or an ended call may lead home from anywhere, but nobody past a step that is still to be taken.
 * Undefined once the home is hers.
 */
export function useEntrance() {
  const navigation = useNavigation<NavigationProp<RootRoutes>>();
  const isInFront = useIsFocused();
  const pending = useAppSelector(pendingStep);
  const patientId = useAppSelector(selectPatientId);
  const [step, setStep] = useState<'asking' | 'unreachable'>('asking');

  async function ask() {
    setStep('asking');
    const outcome = await prepareDecision();
    if (outcome === 'ready') decideSecondFactor();
    else setStep('unreachable');
  }

  const lead = useEffectEvent(() => {
    if (pending === 'decision') ask();
    else if (pending) navigation.navigate('Auth', { screen: pending });
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: each step leads elsewhere, for each patient anew.
  useEffect(() => {
    if (isInFront) lead();
  }, [isInFront, pending, patientId]);

  return pending && { step, ask };
}
