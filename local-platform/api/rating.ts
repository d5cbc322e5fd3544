import { type Attendance, findAttendance } from '../attendances';
import { fieldsOf } from '../http';
import { ownState } from '../ownState';
import { forPatients, ok, refuse } from './answers';

/** The patient's star rating of an attendance. Null until it is rated. */
export const ratingOf = ownState((_: Attendance) => ({ stars: null as number | null }));

export const routes = forPatients({
  'POST P/avaliacao-atendimento/salvar': ({ patient, body }) => {
    const { idAtendimento, medico } = fieldsOf(body);
    const attendance = findAttendance(patient, idAtendimento);
    if (!attendance) return refuse(404, 'Não encontramos esta consulta.');
    const rating = ratingOf(attendance);
    if (rating.stars !== null) return refuse(400, 'Esta consulta já foi avaliada.');
    rating.stars = Number(fieldsOf(medico).avaliacao ?? 0);
    return ok(null);
  },

  // No clinic here has a referral campaign. Journeys script the answer of one that does.
  'GET R/campanha/clinica/:id': ({ patient, params }) =>
    String(patient.clinic.id) === params.id
      ? ok({ ativo: false, link: '' })
      : refuse(404, 'Clínica não encontrada.'),
});
