import { useIsLate } from 'kairu-app-components/shared';
import { useEffect, useEffectEvent } from 'react';
import { AttendanceStatus } from '@/core/codes/attendance';
import { resetToHome } from '@/core/navigation';
import { statusOf } from '@/flows/queue/queueEntry';
import type { useWaitedEntry } from '@/flows/queue/useWaitedEntry';
import { openRating } from '@/flows/rating/openRating';
import { useAppDispatch, useAppSelector } from '@/store';
import { setAcceptedEntry } from '@/store/slices/acceptedEntry';
import { selectIsCancelling } from '@/store/slices/rescheduleModal';
import { resetTriage } from '@/store/slices/triage';
import { waitEnd } from './waitEnd';

/** The platform may remove an attendance only to write it anew. */
const settlingTime = 3000;

type Options = {
  /** Of a booked consultation. */
  idAttendance?: string;
  /** A call that has ended may still be the former one of somebody who has just come back into the queue. */
  isArriving?: boolean;
};

/**
 * Leaves for the rating or the home once the consultation has been held. Answers whether others have refused it, and
 * whether it is not waited for any more.
 */
export function useWaitEnd(
  { entry, isGone }: ReturnType<typeof useWaitedEntry>,
  { idAttendance, isArriving = false }: Options,
) {
  const dispatch = useAppDispatch();
  const isScheduled = idAttendance !== undefined;
  const status = statusOf(entry);
  const isFormerCall = isArriving && !isScheduled && status === AttendanceStatus.CHAMADA_ENC;
  const end = (isFormerCall ? undefined : waitEnd(entry, isScheduled)) ?? (isGone ? 'cancelled' : undefined);

  const { chamada, filaAtendimento } = entry;
  const rate = () =>
    openRating({
      idAtendimento: idAttendance ?? chamada?.idAtendimento ?? filaAtendimento?.idAtendimento,
      nomeProfissional: filaAtendimento?.nomeProfissional ?? chamada?.nomeProfissional,
      professionalTypeLabel: filaAtendimento?.tipoProfissional,
    });

  // Her own cancellation has a sheet that tells her.
  const isCancelling = useAppSelector(selectIsCancelling);
  const isCancelled = useIsLate(end === 'cancelled' && !isCancelling, settlingTime);
  const isToldAtOnce = status === AttendanceStatus.ATEND_CANC_MEDICO && !isScheduled && !isArriving;
  const isRefused = useIsLate(end === 'refused', isToldAtOnce ? 0 : settlingTime);

  const isOver = isCancelled || end === 'rate' || end === 'home';
  const leave = useEffectEvent(() => {
    dispatch(resetTriage());
    if (!isScheduled) dispatch(setAcceptedEntry(null));
    if (end === 'home') resetToHome();
    if (end === 'rate') rate();
  });
  useEffect(() => {
    if (isOver) leave();
  }, [isOver]);

  return { isRefused, isCancelled, rate };
}
