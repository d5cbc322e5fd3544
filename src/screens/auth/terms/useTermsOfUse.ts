import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useEffect, useState } from 'react';
import { acceptTerms } from '@/core/api/terms';
import { type AuthRoutes, preventGoBack, type RootRoutes } from '@/core/navigation';
import type { TermsOfUseParams } from '@/core/navigation/routes/auth';
import { openNext } from '@/flows/gate/openNext';
import { cancelProfileChange, type GateResult, passGate } from '@/flows/gate/sessionGate';
import { useCancelOnLeave } from '@/flows/gate/useCancelOnLeave';
import { fullSignOut } from '@/flows/sign-out/fullSignOut';
import { leaveEndedSession } from '@/flows/sign-out/leaveEndedSession';
import { store } from '@/store';
import { selectAccountToken } from '@/store/slices/auth';
import { selectProfiles } from '@/store/slices/user';

type Navigation = NativeStackNavigationProp<AuthRoutes & RootRoutes, 'TermsOfUse'>;

/** Accepts the clinic's terms, or goes back. */
export function useTermsOfUse() {
  const navigation = useNavigation<Navigation>();
  const { params = {} } = useRoute<RouteProp<AuthRoutes, 'TermsOfUse'>>();
  const { backToLogin } = params;
  const [step, setStep] = useState<'reading' | 'accepting' | 'failed'>('reading');
  useCancelOnLeave(step === 'accepting', cancelProfileChange);

  useEffect(() => {
    if (backToLogin) return preventGoBack(navigation, signOut);
  }, [navigation, backToLogin]);

  async function handleTermsOfUse() {
    setStep('accepting');
    const result = await accept(params, navigation.isFocused);
    const isFailed = result.kind === 'unreachable' || (result.kind === 'refused' && !result.isSessionOver);
    setStep(isFailed ? 'failed' : 'reading');
    if (!navigation.isFocused()) return;
    if (result.kind !== 'refused' || !result.isSessionOver) return openNext(result, 'termsAccepted');
    // The profile list opens a new session for the patient who is chosen there. Without that list, only the login can.
    if (backToLogin) leaveEndedSession(result.msg);
    else navigation.goBack();
  }

  return {
    clinicName: params.clinic?.clinica?.nome,
    step,
    handleTermsOfUse,
    closeMessage: () => setStep('reading'),
    goBack: () => (backToLogin ? signOut() : navigation.goBack()),
  };
}

const signOut = () => fullSignOut(['Splash']);

async function accept(
  { clinic, clinicToken }: TermsOfUseParams,
  isFocused: () => boolean,
): Promise<GateResult> {
  const state = store.getState();
  const token = clinicToken ?? selectAccountToken(state);
  const [entry, ...others] = selectProfiles(state);
  const onlyEntry = others.length === 0 ? entry : undefined;

  const answer = await acceptTerms(token);
  // The patient may have gone back and chosen another profile by now.
  if (!isFocused()) return { kind: 'overtaken' };
  // For patients of the origin "OQ", a refusal is ignored here and in `passGate`.
  const isExempt = answer.kind === 'refused' && onlyEntry?.usuario?.origin === 'OQ';
  if (answer.kind === 'unanswered') return { kind: 'unreachable' };
  if (answer.kind !== 'accepted' && !isExempt) {
    return { kind: 'refused', msg: answer.msg, isSessionOver: answer.kind === 'unauthorized' };
  }
  return passGate(onlyEntry ? { entry: onlyEntry, clinic } : { token, clinic }, 'termsAccepted');
}
