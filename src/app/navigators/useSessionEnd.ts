import { useEffect } from 'react';
import { useIsCalled } from '@/core/navigation';
import { selectIsWaiting } from '@/flows/queue/isWaiting';
import { leaveIfSessionEnded } from '@/flows/sign-out/leaveEndedSession';
import { useAppSelector } from '@/store';
import { selectIsSessionOver } from '@/store/slices/auth';

/**
 * Opens the login once the platform refuses to renew the session, for example because the password was changed on
 * another device. A consultation needs no session: if the patient is waiting for one, is being called or is in the
 * call, the login opens afterwards.
 */
export function useSessionEnd() {
  const isOver = useAppSelector(selectIsSessionOver);
  const isWaiting = useAppSelector(selectIsWaiting);
  const isCalled = useIsCalled();

  useEffect(() => {
    if (isOver && !isWaiting && !isCalled) leaveIfSessionEnded();
  }, [isOver, isWaiting, isCalled]);
}
