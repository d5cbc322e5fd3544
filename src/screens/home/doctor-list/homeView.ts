import type { ClinicData } from '@/core/api/types';
import { ThemeAssets } from '@/core/brand';
import { isConfigured } from '@/store/slices/clinicConfig';
import { hasOffers } from '../professional-types/offers';

type Known = {
  clinic: ClinicData | null;
  /** Whether the clinic's configuration is loading. */
  isLoading: boolean;
  /** Whether the screen still waits for its first answers. See `useIsOpening`. */
  isOpening?: boolean;
  /** Undefined until the platform has answered. */
  hasFinishedAttendance?: boolean;
  /** Whether the patient wants a professional with whom they have not had a consultation yet. */
  scheduleNewProfessional: boolean;
};

type HomeView = {
  hasGreeting: boolean;
  hasHelpTitle: boolean;
  /** Whether to show the blocks that concern this patient, such as today's appointments. */
  hasPatientBlocks: boolean;
  /** Whether to show the clinic's services, or the notice about who books the appointments. */
  offers: 'loading' | 'unreachable' | 'shown';
};

/** Decides which blocks the home screen shows. */
export function homeView(known: Known): HomeView {
  const { isLoading, isOpening = false, hasFinishedAttendance, scheduleNewProfessional } = known;
  const clinic = known.clinic ?? {};
  const { appType } = ThemeAssets;
  // Only "orquilo" works without a configuration. For the other brands, a missing one means that the request failed,
  // not that the clinic offers nothing.
  if (appType !== 'orquilo' && !isConfigured(clinic)) {
    const offers = isLoading || isOpening ? 'loading' : 'unreachable';
    return { hasGreeting: true, hasHelpTitle: false, hasPatientBlocks: !isOpening, offers };
  }

  const isByOperator = Boolean(clinic.flagHabilitarAgendamentoOperadora);
  const hasServices = Boolean(clinic.flagPossuiAlgumServicoHabilitado);
  // The patient can't choose a service here. The home screen says who books the appointments instead.
  const isOperatorHome = appType === 'velmora' && (isByOperator || !hasOffers(clinic));
  const isRegular = Boolean(hasFinishedAttendance) && !scheduleNewProfessional;
  return {
    hasGreeting: !isOperatorHome || ((isByOperator || hasServices) && isRegular),
    hasHelpTitle: !isOperatorHome && hasServices && !isOpening,
    hasPatientBlocks: !isOpening,
    // New and regular patients see different content, so it loads until the platform has said which they are.
    offers: isOpening || (isByOperator && hasFinishedAttendance === undefined) ? 'loading' : 'shown',
  };
}
