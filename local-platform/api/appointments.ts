import { fieldsOf } from '../http';
import type { Attendance, Patient } from '../world';
import { forPatients, ok, refuse } from './answers';
import { appointmentRecord } from './records';

const listed: Record<string, (attendance: Attendance) => boolean> = {
  proximos: ({ kind, stage }) => kind === 'scheduled' && stage === 'open',
  realizados: ({ stage }) => stage === 'finished',
  cancelados: ({ stage }) => stage === 'cancelled',
};

function listAppointments({ patient, params }: { patient: Patient; params: Record<string, string> }) {
  const isListed = listed[params.list ?? ''];
  return isListed
    ? ok(patient.attendances.filter(isListed).map(appointmentRecord))
    : refuse(404, 'Lista desconhecida.');
}

export const findAttendance = ({ attendances }: Patient, id: unknown) =>
  attendances.find((attendance) => String(attendance.id) === String(id));

const unknownAttendance = refuse(404, 'Não encontramos esta consulta.');

const symptoms = ['Dor de cabeça', 'Febre', 'Tosse', 'Dor de garganta', 'Dor nas costas', 'Enjoo'];

export const appointmentRoutes = forPatients({
  'GET P/util/sintoma/listar/:type': () =>
    ok(symptoms.map((descricao, index) => ({ id: index + 1, descricao }))),

  'GET P/atendimento/listar/:list': listAppointments,
  'GET P/atendimento/oq/listar/:list': listAppointments,

  'GET P/possui-atendimento-realizado': ({ patient }) =>
    ok(patient.attendances.some(({ stage }) => stage === 'finished')),

  'POST P/atendimento/cancelar': ({ patient, body }, platform) => {
    const attendance = findAttendance(patient, fieldsOf(body).idAtendimento);
    if (attendance?.stage !== 'open') return unknownAttendance;
    platform.attendances.cancelByPatient(attendance);
    return ok(null);
  },

  'POST P/avaliacao-atendimento/salvar': ({ patient, body }) => {
    const { idAtendimento, medico } = fieldsOf(body);
    const attendance = findAttendance(patient, idAtendimento);
    if (!attendance) return unknownAttendance;
    if (attendance.rating !== null) return refuse(400, 'Esta consulta já foi avaliada.');
    attendance.rating = Number(fieldsOf(medico).avaliacao ?? 0);
    return ok(null);
  },
});
