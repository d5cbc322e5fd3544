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

/** What a patient may do above the room, without a word there of a professional who calls. The support chat has one. */
const besidesWaiting = ['SatisfactionSurvey', 'AttachedItems'];

/** Between the two nothing may lie over the way into the call. */
function callNoticeAt(step: AdmissionStep): RoomNotice | undefined {
  if (step === 'through') return undefined;
  return step === 'token' ? 'token' : 'ready';
}

/**
 * What both rooms do: they follow the attendance, lead into its call and leave with its end. `idAttendance`: of a
 * booked consultation.
 */
export function useRoom(idAttendance?: string) {
  const { navigation, params } = useScreen<'WaitingRoom'>();
  const screen = useRoute().name as 'WaitingRoom';
  useEffect(() => preventGoBack(navigation), [navigation]);

  const isScheduled = idAttendance !== undefined;
  const waited = useWaitedEntry(idAttendance);
  const { isRefused, isCancelled, rate } = useWaitEnd(waited, { idAttendance });
  const { entry, isGone, isLost } = waited;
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
  const forget = useEffectEvent(() => admission.askAgain());
  const comeBack = useEffectEvent(() => {
    const inFront = navigationRef.getCurrentRoute()?.name ?? '';
    if (besidesWaiting.includes(inFront)) navigation.navigate('Home', { screen, params });
  });
  useEffect(() => {
    if (isCalled) comeBack();
    // The next call is a new question.
    else forget();
  }, [isCalled]);

  return {
    queue: entry.filaAtendimento ?? {},
    status,
    call,
    /** What goes before all that the room itself has to tell. */
    urgent: isRefused ? 'refused' : isCalled ? callNoticeAt(admission.step) : undefined,
    rate,
    /** The frame of the room. */
    page: { isCancelled, isLost, status },
    admission: { ...admission, enter },
  };
}
