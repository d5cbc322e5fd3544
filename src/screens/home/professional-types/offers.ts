import type { ClinicData, ServiceRecord } from '@/core/api/types';
import { ThemeAssets } from '@/core/brand';
import { serviceKeys } from '@/core/codes/services';

/** The services that a patient can use: enabled, and available at once or by appointment. */
export const offeredServices = (clinic: ClinicData): ServiceRecord[] =>
  serviceKeys.flatMap((key) => {
    const service = clinic[key];
    const isOffered = service?.habilitado && (service.atendimentoImediato || service.atendimentoAgendado);
    return isOffered ? [service] : [];
  });

/** Whether the patient can start anything in the app: a consultation or the well-being programme. */
export const hasOffers = (clinic: ClinicData) =>
  Boolean(clinic.flagVlmPlus || clinic.flagPossuiAlgumServicoHabilitado);

type PatientSituation = { hasFinishedAttendance: boolean; scheduleNewProfessional: boolean };

type Layout = 'brand' | 'cards' | 'operatorChoice' | 'operatorNotice';

/**
 * Decides how the home screen offers the services. `brand`: the cards of "orquilo". `cards`: the services, if the
 * patient books them in the app. `operatorChoice` and `operatorNotice`: the operator of the health plan books the
 * appointments, but regular patients can book professionals they know.
 */
export function layoutOf(clinic: ClinicData, situation: PatientSituation): Layout {
  if (ThemeAssets.appType === 'orquilo') return 'brand';
  const { hasFinishedAttendance, scheduleNewProfessional } = situation;
  if (scheduleNewProfessional) return 'operatorNotice';
  if (clinic.flagHabilitarAgendamentoOperadora) {
    return hasFinishedAttendance ? 'operatorChoice' : 'operatorNotice';
  }
  return hasOffers(clinic) ? 'cards' : 'operatorNotice';
}
