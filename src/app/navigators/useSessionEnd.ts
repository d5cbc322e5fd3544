import { useEffect } from 'react';
import { selectIsWaiting } from '@/flows/queue/isWaiting';
import { leaveIfSessionOver } from '@/flows/sign-out/leaveOverSession';
import { useAppSelector } from '@/store';
import { selectIsSessionOver } from '@/store/slices/auth';
import { useIsCalled } from '../queue/inFront';

/**
 * Leads the patient to the login once the platform refuses to renew the session, as after a change of the password on
 * another device. A consultation needs no session: a patient who waits for one, whose phone rings for it or who is in
 * the call is led there afterwards.
 */
export function useSessionEnd() {
  const isOver = useAppSelector(selectIsSessionOver);
  const isWaiting = useAppSelector(selectIsWaiting);
  const isCalled = useIsCalled();

  useEffect(() => {
    if (isOver && !isWaiting && !isCalled) leaveIfSessionOver();
  }, [isOver, isWaiting, isCalled]);
}
