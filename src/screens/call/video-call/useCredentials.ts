import { useEffect, useRef, useState } from 'react';
import { getCredentials, type VideoCredentials } from '@/core/api/videoCalls';
import { watchReturns } from '@/platform/returns';
import { store } from '@/store';
import { selectChosenProfile } from '@/store/slices/chosenClinic';

/** Delay (ms) before the first request. The server needs time to open the session. */
const firstPause = 3000;
const pause = 3000;
const pauseAfterLoss = 1000;

/**
 * The credentials for the video session, requested until the server sends them. After a lost session,
 * `dropCredentials` removes them, and new ones are requested.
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
