/*
 * Cancels a patient's open appointments and lists the reasons a patient can give. Three routes
 * read the id and the reason from different places, then meet in `cancel`, which does the checks
 * and leaves the cancellation itself to the platform.
 */
import { findAttendance } from '../attendances';
import { fieldsOf } from '../http';
import type { Platform } from '../platform';
import type { Patient } from '../world';
import { forPatients, ok, refuse } from './answers';

/**
 * Ids follow the order, from 1 to 5. Inserting a reason in the middle renumbers those after it.
 */
const reasons = [
  'Já estou me sentindo melhor',
  'Tenho outro compromisso',
  'O tempo de espera é muito longo',
  'Agendei por engano',
  'Prefiro uma consulta presencial',
].map((descricao, place) => ({ id: place + 1, descricao }));

/**
 * Compared as text, because the id is a string in a path and may be a number in a body.
 */
const isReason = (id: unknown) => reasons.some((reason) => String(reason.id) === String(id));

/**
 * The reason is checked before the appointment is looked up. An unknown appointment and one that
 * is no longer open get the same 404.
 */
function cancel(patient: Patient, platform: Platform, id: unknown, isExplained: boolean) {
  if (!isExplained) return refuse(400, 'Informe o motivo do cancelamento.');
  const attendance = findAttendance(patient, id);
  if (attendance?.stage !== 'open') return refuse(404, 'Não encontramos esta consulta.');
  platform.attendances.cancelByPatient(attendance);
  return ok(null);
}

export const routes = forPatients({
  'GET P/atendimento/listar/motivos-cancelamento': () => ok(reasons),

  'POST P/atendimento/cancelar': ({ patient, body }, platform) => {
    const { idAtendimento, motivoCancelamento } = fieldsOf(body);
    return cancel(patient, platform, idAtendimento, isReason(motivoCancelamento));
  },
  'GET P/atendimento/cancelar/imediato/:protocol/:reason': ({ patient, params }, platform) =>
    cancel(patient, platform, params.protocol, isReason(params.reason)),
  // An appointment that has no professional yet is cancelled without a reason.
  'GET P/atendimento/cancelar/token/:preQueue': ({ patient, params }, platform) =>
    cancel(patient, platform, params.preQueue, true),
});
