import type { ClinicData } from '@/core/api/types';
import { ThemeAssets } from '@/core/brand';
import { isConfigured } from '@/store/slices/clinicConfig';
import { hasOffers } from '../professional-types/offers';

type Known = {
  clinic: ClinicData | null;
  isLoading: boolean;
  /** The first answers are still on their way. */
  isOpening?: boolean;
  /** Undefined until the platform has said it. */
  hasFinishedAttendance?: boolean;
  /** The patient wants to book with somebody whom the operator has not chosen. */
  scheduleNewProfessional: boolean;
};

type HomeView = {
  hasGreeting: boolean;
  hasHelpTitle: boolean;
  /** What concerns the patient now. */
  hasNews: boolean;
  types: 'loading' | 'unreachable' | 'shown';
};

/** What the home shows of its blocks, from what is known of the clinic and the patient. */
export function homeView(known: Known): HomeView {
  const { isLoading, isOpening = false, hasFinishedAttendance, scheduleNewProfessional } = known;
  const clinic = known.clinic ?? {};
  const { appType } = ThemeAssets;
  // Only "orquilo" lives without a configuration. Elsewhere none is a load that failed, not an empty clinic.
  if (appType !== 'orquilo' && !isConfigured(clinic)) {
    const types = isLoading || isOpening ? 'loading' : 'unreachable';
    return { hasGreeting: true, hasHelpTitle: false, hasNews: !isOpening, types };
  }

  const isByOperator = Boolean(clinic.flagHabilitarAgendamentoOperadora);
  const hasServices = Boolean(clinic.flagPossuiAlgumServicoHabilitado);
  const isOperatorHome = appType === 'velmora' && (isByOperator || !hasOffers(clinic));
  const isRegular = Boolean(hasFinishedAttendance) && !scheduleNewProfessional;
  return {
    hasGreeting: !isOperatorHome || ((isByOperator || hasServices) && isRegular),
    hasHelpTitle: !isOperatorHome && hasServices && !isOpening,
    hasNews: !isOpening,
    // Regular patients see something else than new ones, so this waits until it is known.
    types: isOpening || (isByOperator && hasFinishedAttendance === undefined) ? 'loading' : 'shown',
  };
}
