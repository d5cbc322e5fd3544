import { useEffect, useRef, useState } from 'react';
import { getCredentials, type VideoCredentials } from '@/core/api/videoCalls';
import { watchReturns } from '@/platform/returns';
import { store } from '@/store';
import { selectChosenProfile } from '@/store/slices/chosenClinic';

/** The server opens the session while the patient is on her way. */
const firstPause = 3000;
const pause = 3000;
const pauseAfterLoss = 1000;

/**
 * What lets the patient into the session, asked for until it comes. Who has lost the session drops it, and gets
 * what leads back in.
 */
export function useCredentials(callId = '', isAllowed: boolean) {
  const [credentials, setCredentials] = useState<VideoCredentials>();
  const nextPause = useRef(firstPause);

  useEffect(() => {
    if (!isAllowed || credentials) return;
    let isWanted = true;
    let timer: ReturnType<typeof setTimeout>;

    async function ask() {
      clearTimeout(timer);
      const answer = await getCredentials(callId, selectChosenProfile(store.getState()).id);
      if (!isWanted) return;
      if (answer) setCredentials(answer);
      else timer = setTimeout(ask, pause);
    }
    timer = setTimeout(ask, nextPause.current);
    const stop = watchReturns(ask);
    return () => {
      isWanted = false;
      clearTimeout(timer);
      stop();
    };
  }, [callId, isAllowed, credentials]);

  function dropCredentials() {
    nextPause.current = pauseAfterLoss;
    setCredentials(undefined);
  }

  return { credentials, dropCredentials };
}
