import { useEffect, useRef, useState } from 'react';
import { getCredentials, type VideoCredentials } from '@/core/api/videoCalls';
import { watchReturns } from '@/platform/returns';
import { store } from '@/store';
import { selectChosenProfile } from '@/store/slices/chosenClinic';

/** Delay (ms) before the first request. The server needs time to open the session. */
const firstDelay = 3000;
/** Delay (ms) before a failed request is retried. */
const retryDelay = 3000;
/** Delay (ms) before the request for new credentials after a lost session. */
const rejoinDelay = 1000;

/**
 * The credentials for the video session, requested until the server sends them. After a lost session,
 * `dropCredentials` removes them, and new ones are requested.
 */
export function useCredentials(callId = '', isAllowed: boolean) {
  const [credentials, setCredentials] = useState<VideoCredentials>();
  const nextDelay = useRef(firstDelay);

  useEffect(() => {
    if (!isAllowed || credentials) return;
    let isActive = true;
    let timer: ReturnType<typeof setTimeout>;

    async function request() {
      clearTimeout(timer);
      const answer = await getCredentials(callId, selectChosenProfile(store.getState()).id);
      if (!isActive) return;
      if (answer) setCredentials(answer);
      else timer = setTimeout(request, retryDelay);
    }
    timer = setTimeout(request, nextDelay.current);
    const stop = watchReturns(request);
    return () => {
      isActive = false;
      clearTimeout(timer);
      stop();
    };
  }, [callId, isAllowed, credentials]);

  function dropCredentials() {
    nextDelay.current = rejoinDelay;
    setCredentials(undefined);
  }

  return { credentials, dropCredentials };
}
