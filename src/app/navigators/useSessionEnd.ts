import { useEffect } from 'react';
import { leaveOverSession } from '@/flows/sign-out/leaveOverSession';
import { store, useAppSelector } from '@/store';
import { selectIsSessionOver, selectSignInMessage } from '@/store/slices/auth';

/**
 * Nothing works any more once the platform refuses to renew the session, as after a change of the password elsewhere.
 * A call goes on all the same: whoever is in one is led to the login when she leaves it.
 */
export function useSessionEnd(route: string | undefined) {
  const isOver = useAppSelector(selectIsSessionOver);

  // biome-ignore lint/correctness/useExhaustiveDependencies: another route may be the end of the call.
  useEffect(() => {
    if (isOver) leaveOverSession(selectSignInMessage(store.getState()));
  }, [isOver, route]);
}
