import { useEffect } from 'react';
import { selectIsWaiting } from '@/flows/queue/isWaiting';
import { leaveIfSessionOver } from '@/flows/sign-out/leaveOverSession';
import { useAppSelector } from '@/store';
import { selectIsSessionOver } from '@/store/slices/auth';

/**
 * Nothing works any more once the platform refuses to renew the session, as after a change of the password elsewhere.
 * A consultation takes place all the same: whoever waits for one or is in its call is led to the login afterwards.
 */
export function useSessionEnd(route: string | undefined) {
  const isOver = useAppSelector(selectIsSessionOver);
  const isWaiting = useAppSelector(selectIsWaiting);

  // biome-ignore lint/correctness/useExhaustiveDependencies: another route may be the end of the call.
  useEffect(() => {
    if (isOver && !isWaiting) leaveIfSessionOver();
  }, [isOver, isWaiting, route]);
}
