import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { profileChoice, resetToFreshHome, useScreen } from '@/core/navigation';
import { openNext } from '@/flows/gate/openNext';
import { cancelProfileChange } from '@/flows/gate/sessionGate';
import { type EntryResult, signInAndEnter } from '@/flows/gate/signInAndEnter';
import { useCancelOnLeave } from '@/flows/gate/useCancelOnLeave';
import { fullSignOut } from '@/flows/sign-out/fullSignOut';
import { store } from '@/store';
import { selectSignInMessage } from '@/store/slices/auth';
import { modalOut } from '@/store/slices/modal';
import { forgetActivation, useActivation } from '../shell/activation';
import { useBanner } from '../shell/useBanner';

/** Signs the patient in with the new password and opens the next screen. */
export function useEntry() {
  const { t } = useTranslation();
  const { navigation } = useScreen<'ActivationSuccess'>();
  const { holder, password } = useActivation();
  const messages = useBanner();
  const [step, setStep] = useState<'ready' | 'entering' | 'failed'>('ready');
  useCancelOnLeave(step === 'entering', cancelProfileChange);
  // Nothing of the activation is needed after this screen, so forget it on unmount, above all the password.
  useEffect(() => forgetActivation, []);

  async function enter() {
    setStep('entering');
    const result = await signInAndEnter(holder.cpf ?? '', password, 'termsAccepted');
    if (navigation.isFocused() && open(result)) return;
    setStep('failed');
    // The failure is shown here. Without this, the login would show it again.
    store.dispatch(modalOut());
    messages.showFailure(messageOf(result) || t('auth:accountActivation.activationSuccess.notPossible'));
  }

  /** Opens the next screen. Returns false if the sign-in leads to none. */
  function open(result: EntryResult): boolean {
    switch (result.kind) {
      case 'home':
        resetToFreshHome(undefined, 'splash');
        return true;
      case 'secondFactor':
        openNext(result, 'termsAccepted');
        return true;
      case 'profileChoice':
        navigation.replace('Auth', profileChoice(true));
        return true;
      default:
        return false;
    }
  }

  return {
    messages,
    step,
    enter,
    openLogin: () => fullSignOut(['Splash']),
  };
}

function messageOf(result: EntryResult): string | undefined {
  if (result.kind === 'refused' || result.kind === 'unreachable') return result.msg;
  return result.kind === 'notSignedIn' ? selectSignInMessage(store.getState()) : undefined;
}
