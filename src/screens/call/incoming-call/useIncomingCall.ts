import { useEffect, useEffectEvent, useState } from 'react';
import { BackHandler } from 'react-native';
import { AttendanceStatus } from '@/core/codes/attendance';
import { delay } from '@/core/time/delay';
import { goToCall, reportRinging } from '@/flows/admission/goToCall';
import { tellsEndOf } from '@/flows/admission/tellsEndOf';
import { useAdmission } from '@/flows/admission/useAdmission';
import { watchAttendance } from '@/flows/admission/watchAttendance';
import { isOver } from '@/flows/queue/queueEntry';
import { push } from '@/platform/push';
import type { PushData } from '@/platform/push/types';
import { store } from '@/store';
import { leaveIncomingCall } from './leaveIncomingCall';
import { letPatientIn } from './letPatientIn';
import { calledPatient, calledSession, ringingCall } from './ringingCall';
import { mostRings, useRinging } from './useRinging';

const { ATEND_CANC_MEDICO, ATEND_CANC_PACIENTE, CHAMADA_INI } = AttendanceStatus;

/** A report that does not get through must not keep the phone busy. */
const longestReport = 5000;

/** What becomes of a ringing call: the patient takes it or not, or it ends before she has decided. */
export function useIncomingCall(data: PushData) {
  const { idAtendimento } = data;
  const { silence } = useRinging();
  const [isDecided, setIsDecided] = useState(false);
  const [isUnreachable, setIsUnreachable] = useState(false);
  const { step, accept, askAgain } = useAdmission(idAtendimento, enter);
  const call = () => ringingCall(data, store.getState());

  function enter() {
    const ringing = { ringCount: silence(), status: CHAMADA_INI };
    // Without a room to go to, the queue knows the way.
    if (!goToCall(call(), { ringing })) leaveIncomingCall();
    return true;
  }

  async function take() {
    silence();
    setIsDecided(true);
    const entrance = await letPatientIn(data);
    setIsUnreachable(entrance === 'unreachable');
    if (entrance === 'in') await accept();
    setIsDecided(false);
  }

  /** Closes the app again, which was opened for this call only. */
  async function exitCall(...statuses: string[]) {
    const ringCount = silence();
    setIsDecided(true);
    const session = calledSession(data, store.getState());
    const report = async () => {
      for (const status of statuses) {
        if (idAtendimento) await reportRinging(idAtendimento, { ringCount, status }, session);
      }
    };
    await Promise.race([report(), delay(longestReport)]);
    leaveIncomingCall();
    // Who finds a call that has long been given up has opened the app herself.
    if (ringCount < mostRings) BackHandler.exitApp();
  }

  const endUnanswered = useEffectEvent(() => {
    if (isDecided) return;
    if (call().isSchedule) exitCall(ATEND_CANC_PACIENTE);
    else exitCall(ATEND_CANC_MEDICO, ATEND_CANC_PACIENTE);
  });
  useEffect(() => {
    const end = () => endUnanswered();
    const stopRecord = watchAttendance(
      idAtendimento,
      { onChange: (entry) => isOver(entry) && end(), onGone: end },
      calledPatient(data, store.getState())?.usuario,
    );
    // While the app is in front, the end of the call comes as a message like any other.
    const stopMessages = push.watchMessages((message) => tellsEndOf(idAtendimento, message.data) && end());
    return () => {
      stopRecord();
      stopMessages();
    };
  }, [idAtendimento, data]);

  return {
    step: isUnreachable ? 'unreachable' : step,
    isDecided,
    take,
    decline: () => exitCall(ATEND_CANC_PACIENTE),
    enter,
    askAgain,
  };
}
