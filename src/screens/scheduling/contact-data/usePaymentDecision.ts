import { useState } from 'react';
import { resultOf } from '@/core/api/answer';
import { readCoverage } from '@/core/api/intake';
import { readIsInCareTeam } from '@/core/api/primaryCare';
import { reasonOf } from '@/core/api/reasonOf';
import { t } from '@/core/i18n';
import { useScreen } from '@/core/navigation';
import { paymentDecision } from '@/flows/booking/paymentDecision';
import { forPatient } from '@/flows/loading/forPatient';
import { ensurePatientDetails } from '@/flows/registration/ensurePatientDetails';
import { store } from '@/store';
import { logCustomEvent } from '@/store/analytics';
import { selectClinicData } from '@/store/slices/clinicConfig';
import { selectScheduled, storeAttendanceData } from '@/store/slices/scheduled';

const currentBooking = () => selectScheduled(store.getState());
const currentClinic = () => selectClinicData(store.getState()) ?? {};

/**
 * Finds out who pays for the appointment, and opens the next screen. In the step `offer`, the health plan pays for no
 * more consultations, and the patient is asked whether they want to pay.
 */
export function usePaymentDecision() {
  const { navigation } = useScreen<'ContactData'>();
  const [step, setStep] = useState<'ready' | 'checking' | 'offer' | 'failed'>('ready');
  const [reason, setReason] = useState<string>();

  const storeDecision = (hasPayment: boolean, isInCareTeam: boolean) =>
    store.dispatch(
      storeAttendanceData({ ...currentBooking().attendanceData, hasPayment, aps: isInCareTeam }),
    );

  function continueFree(isInCareTeam = false) {
    storeDecision(false, isInCareTeam);
    logCustomEvent('Pac_DadosContato_Confirmar');
    navigation.navigate(currentClinic().flagHabilitarMultiplosCartoesConvenio ? 'Cnu' : 'Confirmation');
  }

  function goToCheckout() {
    setStep('ready');
    storeDecision(true, false);
    navigation.navigate('SchedulePayment');
  }

  function showFailure(message: string) {
    setReason(message);
    setStep('failed');
  }

  async function checkPaymentMethod() {
    if (step !== 'ready') return;
    setStep('checking');
    // The booking contains the patient's address and phone number.
    await ensurePatientDetails(() => {});
    const { professionalData, attendanceData, scheduleData, rescheduleAppointmentToken } = currentBooking();
    const { id } = professionalData;
    const team = id === undefined ? undefined : await forPatient((token) => readIsInCareTeam(id, token));
    if (team?.kind === 'overtaken') return setStep('ready');
    if (team?.kind === 'accepted' && team.object === true) {
      setStep('ready');
      if (navigation.isFocused()) continueFree(true);
      return;
    }
    const coverage = await forPatient((token) =>
      readCoverage(
        {
          professionalType: attendanceData.professionalTypeId ?? '',
          date: (scheduleData.date ?? '').replaceAll('/', '-'),
          isWithPreference: attendanceData.hasPreference,
          specialtyId: professionalData.idEspecialidade,
          rescheduleToken: rescheduleAppointmentToken,
        },
        token,
      ),
    );
    setStep('ready');
    // Ignores the answer if another patient is in use, or if the patient has left the screen.
    if (coverage.kind === 'overtaken' || !navigation.isFocused()) return;
    if (coverage.kind === 'refused' || coverage.kind === 'unreachable')
      return showFailure(reasonOf(coverage));
    const decision = paymentDecision(coverage.kind, currentClinic(), rescheduleAppointmentToken !== '');
    // The patient's own care team is free of charge. Nobody is asked to pay until the platform has said whether this
    // professional belongs to it.
    if (decision !== 'free' && team && resultOf(team) === undefined) {
      return showFailure(t('auth:login.connectionProblem'));
    }
    switch (decision) {
      case 'free':
        return continueFree();
      case 'offer':
        return setStep('offer');
      case 'checkout':
        return goToCheckout();
    }
  }

  return { step, reason, checkPaymentMethod, goToCheckout, close: () => setStep('ready') };
}
