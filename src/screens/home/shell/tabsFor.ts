import type { ChosenProfile, ClinicData } from '@/core/api/types';
import { ThemeAssets } from '@/core/brand';

export type Tab = 'start' | 'appointments' | 'plus' | 'support';

/** The patient's tabs, from left to right. */
export function tabsFor(clinic: ClinicData | null, { acessoSMB }: ChosenProfile): Tab[] {
  const { flagVlmPlus, flagPossuiAlgumServicoHabilitado, flagHabilitarAgendamentoOperadora } = clinic ?? {};
  const hasPlus = Boolean(acessoSMB || flagVlmPlus);
  // A clinic may offer only the well-being programme, and no appointments.
  const hasAppointments =
    ThemeAssets.appType !== 'velmora' ||
    !hasPlus ||
    Boolean(flagPossuiAlgumServicoHabilitado || flagHabilitarAgendamentoOperadora);
  return [
    'start',
    ...(hasAppointments ? ['appointments' as const] : []),
    ...(hasPlus ? ['plus' as const] : []),
    'support',
  ];
}
