import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { isSupportBotHealthy } from '@/core/api/support';
import { device } from '@/platform/device';
import type { Partner } from '@/platform/webPage/types';
import { store } from '@/store';
import { selectChosenProfile } from '@/store/slices/chosenClinic';
import { selectUserDetails } from '@/store/slices/userDetails';
import { supportAddress } from './supportAddress';
import { supportContext } from './supportContext';

/** Timeout (ms) for the status of the chat bot. Without an answer, the chat opens without the bot. */
const statusTimeout = 3000;
/** How long (ms) the page waits after the status of the chat bot is known. */
const pageDelay = 1000;

type Step = 'preparing' | 'loading' | 'open' | 'failed';

/**
 * Loads the chat when the patient first sees this screen. The screen may also be mounted below others without ever
 * being seen, and loads nothing then.
 */
export function useSupportPage() {
  const isInFront = useIsFocused();
  const [wasSeen, setWasSeen] = useState(isInFront);
  if (isInFront && !wasSeen) setWasSeen(true);
  const [partner, setPartner] = useState<Partner>();
  const [step, setStep] = useState<Step>('preparing');

  useEffect(() => {
    if (!wasSeen) return;
    let timer: ReturnType<typeof setTimeout> | undefined;
    let isMounted = true;
    const state = store.getState();
    const facts = { profile: selectChosenProfile(state), details: selectUserDetails(state), device };
    isSupportBotHealthy(statusTimeout).then((isHealthy) => {
      if (!isMounted) return;
      timer = setTimeout(() => {
        setPartner({
          origin: new URL(supportAddress()).origin,
          variables: supportContext(facts, !isHealthy),
        });
        setStep('loading');
      }, pageDelay);
    });
    return () => {
      isMounted = false;
      clearTimeout(timer);
    };
  }, [wasSeen]);

  return {
    partner,
    step,
    /** Only counts while the page is loading, because a failed page calls this, too. */
    onLoadEnd: () => setStep((before) => (before === 'loading' ? 'open' : before)),
    onFailed: () => setStep('failed'),
    tryAgain: () => setStep('loading'),
  };
}
