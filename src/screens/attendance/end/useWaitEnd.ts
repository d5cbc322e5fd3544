import { useIsLate } from 'kairu-app-components/shared';
import { useEffect, useEffectEvent } from 'react';
import { AttendanceStatus } from '@/core/codes/attendance';
import { isCallRinging, resetToHome } from '@/core/navigation';
import { statusOf } from '@/flows/queue/queueEntry';
import type { useWaitedEntry } from '@/flows/queue/useWaitedEntry';
import { openRating } from '@/flows/rating/openRating';
import { useAppDispatch, useAppSelector } from '@/store';
import { setAcceptedEntry } from '@/store/slices/acceptedEntry';
import { selectIsCancelling } from '@/store/slices/rescheduleModal';
import { resetTriage } from '@/store/slices/triage';
import { waitEnd } from './waitEnd';

/** Delay (ms) before a consultation counts as cancelled. The platform may remove its record and write it again. */
const endDelay = 3000;

type Options = {
  /** Id of a booked consultation. Undefined for the immediate queue. */
  idAttendance?: string;
  /** Whether the patient may have just returned to the queue. An ended call may then be their previous one. */
  isArriving?: boolean;
};

/**
 * Opens the rating or the home screen when the consultation is over. `isCancelledByClinic`: the professional or the
 * platform has cancelled it. `isCancelled`: the patient has cancelled it, or no longer waits for it.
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

  // If the patient cancels the consultation here, a sheet confirms it. The page must not change behind that sheet.
  const isCancelling = useAppSelector(selectIsCancelling);
  const isCancelled = useIsLate(end === 'cancelled' && !isCancelling, endDelay);
  const isShownAtOnce = status === AttendanceStatus.ATEND_CANC_MEDICO && !isScheduled && !isArriving;
  const isCancelledByClinic = useIsLate(end === 'cancelledByClinic', isShownAtOnce ? 0 : endDelay);

  const isOver = isCancelled || end === 'rate' || end === 'home';
  const leave = useEffectEvent(() => {
    dispatch(resetTriage());
    if (!isScheduled) dispatch(setAcceptedEntry(null));
    // If the next call rings above this screen, the screen of that call decides where the patient goes.
    if (isCallRinging()) return;
    if (end === 'home') resetToHome();
    if (end === 'rate') rate();
  });
  useEffect(() => {
    if (isOver) leave();
  }, [isOver]);

  return { isCancelledByClinic, isCancelled, rate };
}
