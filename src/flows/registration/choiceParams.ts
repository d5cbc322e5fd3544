import type { ServiceRecord } from '@/core/api/types';
import { nameOfType } from '@/core/codes/specialistTexts';
import type { ChooseAttendanceParams } from '@/core/navigation/routes/attendance';

/** The route parameters for the choice between a consultation now and an appointment. */
export const choiceParams = (
  service: ServiceRecord,
  owner: Pick<ChooseAttendanceParams, 'userId' | 'clinicId'>,
): ChooseAttendanceParams => ({
  id: service.id,
  professionalTypeId: service.id,
  professionalTypeLabel: nameOfType(service.id, service.descricao),
  manual: service.servicoAgendamentoManual,
  automatic: service.servicAgendamentoAutomatico,
  atendimentoImediato: service.atendimentoImediato,
  atendimentoAgendado: service.atendimentoAgendado,
  ...owner,
});
