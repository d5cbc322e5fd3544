import type { ScheduledQueueEntry } from '@/core/api/types';
import type { Call } from './types';

/** The call of an attendance, as the platform's realtime database tells of it. */
export const callOf = (
  { chamada = {}, filaAtendimento = {} }: ScheduledQueueEntry,
  isSchedule: boolean,
): Call => ({
  isSchedule,
  idAtendimento: chamada.idAtendimento,
  status: chamada.statusFila,
  tipoMeeting: chamada.tipoMeeting,
  tokenChamada: chamada.tokenChamada,
  zoomMeetingUrl: chamada.zoomMeetingUrl,
  idProfissional: isSchedule ? filaAtendimento.idProfissional : chamada.idProfissional,
  nomeProfissional: chamada.nomeProfissional,
  fotoProfissional: chamada.urlFoto,
  sexoProfissional: chamada.sexo,
  registroProfissional: chamada.registroProfissional,
  professionalTypeLabel: filaAtendimento.tipoProfissional,
});
