import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { openScheduledBooking, useScreen } from '@/core/navigation';
import { sendFirebaseTokenToBackend } from '@/flows/device/deviceRegistration';
import { useAppDispatch } from '@/store';
import { logCustomEvent } from '@/store/analytics';
import { resetScheduled, storeAttendanceData } from '@/store/slices/scheduled';
import { storeTriageAttendanceData } from '@/store/slices/triage';
import { checkAvailability } from './checkAvailability';

type Step = 'choosing' | 'checking' | 'waitingTime' | 'callTest' | 'notPossible';

/** Leads to the call test for an immediate consultation, or to the booking of an appointment. */
export function useChoice() {
  const { navigation, params } = useScreen<'ChooseAttendance'>();
  const dispatch = useAppDispatch();
  const [step, setStep] = useState<Step>('choosing');
  const [wait, setWait] = useState({ minTime: 0, maxTime: 0 });
  const [message, setMessage] = useState('');
  const { professionalTypeId, professionalTypeLabel, manual, automatic } = params;

  useFocusEffect(
    useCallback(() => {
      // Removes the data of an abandoned booking, which must not get into the next one.
      dispatch(resetScheduled());
      sendFirebaseTokenToBackend();
    }, [dispatch]),
  );

  async function handleClickImmediate() {
    if (step !== 'choosing') return;
    logCustomEvent('Pac_Medico_Imediato');
    setStep('checking');
    const answer = await checkAvailability(params);
    // Ignores the answer if the patient has left the screen or another patient is in use.
    if (answer.kind === 'overtaken' || !navigation.isFocused()) return setStep('choosing');
    if (answer.kind === 'notPossible') {
      setMessage(answer.message);
      return setStep('notPossible');
    }
    dispatch(storeTriageAttendanceData({ professionalTypeId, professionalTypeLabel }));
    if (answer.kind === 'shortWait') return setStep('callTest');
    setWait(answer);
    setStep('waitingTime');
  }

  function handleClickScheduled() {
    logCustomEvent('Pac_Medico_Agendado');
    dispatch(storeAttendanceData({ hasPreference: manual, professionalTypeId, professionalTypeLabel }));
    if (manual && automatic) {
      return navigation.navigate('Home', { screen: 'HasPreference', params: { chooseRedirect: true } });
    }
    openScheduledBooking(manual, automatic, { professionalTypeId }, navigation);
  }

  return {
    params,
    step,
    wait,
    message,
    handleClickImmediate,
    handleClickScheduled,
    backToChoice: () => setStep('choosing'),
    offerCallTest: () => setStep('callTest'),
    goTestCall: () => navigation.navigate('Home', { screen: 'CallTest', params }),
    goBack: navigation.goBack,
  };
}
