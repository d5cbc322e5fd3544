import { useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { navigationRef, preventGoBack, useScreen } from '@/core/navigation';
import { callOf } from '@/flows/admission/callOf';
import { goToCall } from '@/flows/admission/goToCall';
import { type AdmissionStep, useAdmission } from '@/flows/admission/useAdmission';
import { isCallStatus, statusOf } from '@/flows/queue/queueEntry';
import { useWaitedEntry } from '@/flows/queue/useWaitedEntry';
import { useWaitEnd } from '../../end/useWaitEnd';
import type { RoomNotice } from './roomNotice';

/**
 * Screens that can be open above the waiting room and do not show that a professional calls. The support chat shows
 * it, so it can stay open.
 */
const screensAboveRoom = ['SatisfactionSurvey', 'AttachedItems'];

/**
 * At the step `done` there is no notice, because nothing may cover the call or the sheet for the token, which
 * opens next.
 */
function callNoticeAt(step: AdmissionStep): RoomNotice | undefined {
  if (step === 'done') return undefined;
  return step === 'token' ? 'token' : 'ready';
}

/**
 * The common part of both waiting rooms: subscribes to the attendance, opens its call, and closes the room when the
 * attendance ends. `idAttendance` is the id of a booked consultation.
 */
export function useRoom(idAttendance?: string) {
  const { navigation, params } = useScreen<'WaitingRoom'>();
  const screen = useRoute().name as 'WaitingRoom';
  useEffect(() => preventGoBack(navigation), [navigation]);

  const isScheduled = idAttendance !== undefined;
  const waited = useWaitedEntry(idAttendance);
  const { isCancelledByClinic, isCancelled, rate } = useWaitEnd(waited, { idAttendance });
  const { entry, isGone, isOffline } = waited;
  const status = statusOf(entry);
  const call = callOf(entry, isScheduled);

  const enter = () =>
    goToCall(
      call,
      isScheduled
        ? { event: 'clique_iniciar_consulta_agendado_t' }
        : {
            event: 'clique_iniciar_consulta_imediato_t',
            ringing: call.idChamada ? { ringCount: 0, status } : undefined,
          },
    );
  const admission = useAdmission(call.idAtendimento, enter);
  const isCalled = isCallStatus(status) && !isGone;
  const resetAdmission = useEffectEvent(() => admission.returnToNotice());
  const returnToRoom = useEffectEvent(() => {
    const inFront = navigationRef.getCurrentRoute()?.name ?? '';
    if (screensAboveRoom.includes(inFront)) navigation.navigate('Home', { screen, params });
  });
  useEffect(() => {
    if (isCalled) returnToRoom();
    // Resets the admission, so that the next call starts with its first notice.
    else resetAdmission();
  }, [isCalled]);

  return {
    queue: entry.filaAtendimento ?? {},
    status,
    call,
    /** The notice with priority over all other notices of the room. */
    urgentNotice: isCancelledByClinic
      ? 'cancelledByClinic'
      : isCalled
        ? callNoticeAt(admission.step)
        : undefined,
    rate,
    /** Props of the `RoomPage`. */
    page: { isCancelled, isOffline, status },
    admission: { ...admission, enter },
  };
}
