import { fieldsOf } from '../http';
import { newToken } from '../sessions';
import type { Patient } from '../world';
import { forPatients, ok, refuse } from './answers';
import { refusalOf } from './cards';
import { paymentRecord, paymentRefusal } from './checkout';
import { patientFilesOf } from './consultationFiles';
import { closedNow } from './intake';
import { triagesOf } from './triage';

const offers = ({ clinic }: Patient, typeId: string) =>
  Object.values(clinic.settings)
    .map(fieldsOf)
    .some(({ id, habilitado, atendimentoImediato }) => id === typeId && habilitado && atendimentoImediato);

/** Why the chosen card is refused. A patient who returns to the queue after a missed call sends no card. */
const cardRefusal = (patient: Patient, payment: unknown) => {
  const { idCartao } = fieldsOf(payment);
  return idCartao === undefined || idCartao === null ? undefined : refusalOf(patient, idCartao);
};

export const routes = forPatients({
  'POST P/financeiro/reservar/pagamento/imediato': ({ patient, body }) => {
    const reason = cardRefusal(patient, fieldsOf(body).pagamento);
    return reason ? refuse(400, reason) : ok(newToken());
  },

  'POST P/atendimento/novo/imediato': (request, platform) => {
    const { account, patient, origin } = request;
    const { tipoProfissional, pagamento, cupomDesconto, idTriagem } = fieldsOf(request.body);
    // A patient who returns to the queue after a missed call sends no professional type.
    const typeId = String(tipoProfissional || 'MEDICO');
    if (!patient.hasAcceptedTerms) return refuse(403, 'Aceite os termos de uso para continuar.');
    if (!offers(patient, typeId)) return refuse(400, 'Sua clínica não oferece este atendimento.');
    if (!patient.clinic.isOpen) return refuse(400, closedNow);
    const sent = { typeId, pagamento, cupomDesconto };
    const reason = paymentRefusal(patient, sent) ?? cardRefusal(patient, pagamento);
    if (reason) return refuse(400, reason);
    const payment = paymentRecord(patient, { ...sent, hasChosenProfessional: false, origin });
    const attendance = platform.attendances.enterQueue({ account, patient }, typeId, payment);
    if (!attendance) return refuse(400, 'Você já está na fila de atendimento.');
    const triage = triagesOf(patient).get(String(idTriagem));
    const { sintomas, sintomasEvidentes, medicamentos } = fieldsOf(request.body);
    // Without a triage, the request itself may contain the symptoms.
    const reported = { sintomas, sintomasEvidentes, medicamentos };
    const hasReported = Object.values(reported).some((list) => Array.isArray(list) && list.length > 0);
    attendance.triage = triage?.sections ?? (hasReported ? { reported } : undefined);
    for (const file of triage?.files.values() ?? []) {
      patientFilesOf(attendance).set(String(file.idAnexo), file);
      platform.attendances.attach(attendance.id, file);
    }
    return ok(attendance.id);
  },

  'POST P/atendimento/chamada/:id/metrica': () => ok(null),
});
