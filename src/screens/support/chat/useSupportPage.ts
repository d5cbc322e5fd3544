import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { isSupportBotWell } from '@/core/api/support';
import { device } from '@/platform/device';
import type { Partner } from '@/platform/webPage/types';
import { store } from '@/store';
import { selectChosenProfile } from '@/store/slices/chosenClinic';
import { selectUserDetails } from '@/store/slices/userDetails';
import { supportAddress } from './supportAddress';
import { supportContext } from './supportContext';

/** A bot that nobody answers for is left out. */
const longestWait = 3000;
const pauseBeforePage = 1000;

type Step = 'preparing' | 'loading' | 'open' | 'failed';

/**
 * The page of the chat, from the first time that the patient looks at it. The screen also lies below others that she
 * may never leave for it, and costs nothing there.
 */
export function useSupportPage() {
  const isInFront = useIsFocused();
  const [hasBegun, setHasBegun] = useState(isInFront);
  if (isInFront && !hasBegun) setHasBegun(true);
  const [partner, setPartner] = useState<Partner>();
  const [step, setStep] = useState<Step>('preparing');

  useEffect(() => {
    if (!hasBegun) return;
    let timer: ReturnType<typeof setTimeout> | undefined;
    let isHere = true;
    const state = store.getState();
    const facts = { profile: selectChosenProfile(state), details: selectUserDetails(state), device };
    isSupportBotWell(longestWait).then((isWell) => {
      if (!isHere) return;
      timer = setTimeout(() => {
        setPartner({ origin: new URL(supportAddress()).origin, variables: supportContext(facts, !isWell) });
        setStep('loading');
      }, pauseBeforePage);
    });
    return () => {
      isHere = false;
      clearTimeout(timer);
    };
  }, [hasBegun]);

  return {
    partner,
    step,
    /** The page has loaded, unless it is known to have failed. */
    onLoadEnd: () => setStep((before) => (before === 'loading' ? 'open' : before)),
    onFailed: () => setStep('failed'),
    tryAgain: () => setStep('loading'),
  };
}
