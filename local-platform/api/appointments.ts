/*
 * Lists a patient's appointments by state, reports changes to them and announces today's open ones
 * when a world is created. The two list routes share one handler, which picks its filter from a
 * table by the name in the path. Lists are worked out from the attendances on each request, so an
 * attendance changes lists as soon as its stage does.
 */
import { type Attendance, attendancesOf, changesOf } from '../attendances';
import type { Platform } from '../platform';
import type { Patient } from '../world';
import { isToday } from '../world/moment';
import { type Area, forPatients, ok, refuse } from './answers';
import { appointmentRecord } from './records';

/**
 * The keys are the values accepted for `:list`. An open attendance that was not scheduled appears
 * in none of these lists.
 */
const listed: Record<string, (attendance: Attendance) => boolean> = {
  proximos: ({ kind, stage }) => kind === 'scheduled' && stage === 'open',
  realizados: ({ stage }) => stage === 'finished',
  cancelados: ({ stage }) => stage === 'cancelled',
};

/**
 * Both moments are read as UTC just to get comparable numbers. A later `b` gives a positive result
 * and comes first.
 */
const newestFirst = (a: Attendance, b: Attendance) => Date.UTC(...b.startsAt) - Date.UTC(...a.startsAt);

type PatientRequest = { patient: Patient; params: Record<string, string>; origin: string };

/**
 * `filter` returns a new array, so sorting does not reorder the patient's own attendances.
 */
function listAppointments({ patient, params, origin }: PatientRequest, platform: Platform) {
  const isListed = listed[params.list ?? ''];
  return isListed
    ? ok(
        attendancesOf(patient)
          .filter(isListed)
          .sort(newestFirst)
          .map((attendance) => appointmentRecord(attendance, platform, origin)),
      )
    : refuse(404, 'Lista desconhecida.');
}

export const routes = forPatients({
  'GET P/atendimento/listar/:list': listAppointments,
  'GET P/atendimento/oq/listar/:list': listAppointments,

  'GET P/possui-atendimento-realizado': ({ patient }) =>
    ok(attendancesOf(patient).some(({ stage }) => stage === 'finished')),

  'GET P/notificacao-consulta': ({ patient }) => ok(changesOf(patient)),
  'DELETE P/notificacao-consulta': ({ patient }) => {
    // Resets the flags on the object that the GET route returns, so the next request reports no
    // change.
    Object.assign(changesOf(patient), { consultaCancelada: false, consultaReagendada: false });
    return ok(null);
  },
});

/** Publishes today's open appointments in the realtime database. */
export const openWorld: Area['openWorld'] = ({ accounts }, { attendances }) => {
  for (const account of accounts) {
    for (const patient of account.patients) {
      const today = attendancesOf(patient).filter(
        ({ stage, startsAt }) => stage === 'open' && isToday(startsAt),
      );
      for (const attendance of today) attendances.announce({ account, patient }, attendance);
    }
  }
};
