import { fieldsOf } from '../http';
import { newId, ownState } from '../ownState';
import { digitsOf } from '../typed';
import type { Patient } from '../world';
import { forPatients, ok, refuse } from './answers';

export const closedNow = 'A clínica está fechada agora. Atendemos todos os dias, das 7h às 22h.';

/** Whether patients can pay for what their health plan does not cover. */
export const takesPayment = ({ clinic }: Patient) => clinic.settings.flagPermiteConsultaParticular === true;

/** The patient's health-plan cards. Empty unless the clinic supports several cards. */
const plansOf = ownState(({ name, clinic }: Patient) => {
  const holder = { name: name.toLowerCase() };
  const plans = clinic.settings.flagHabilitarMultiplosCartoesConvenio ? ['Essencial', 'Família'] : [];
  return plans.map((plano, index) => ({
    id: newId(),
    numeroCartao: `0042 8810 000${index + 1}`,
    paciente: holder,
    convenio: { id: index + 1, name: `Saúde ${plano}` },
    plano,
  }));
});

/** Endpoints for the steps between the home screen and the queue. */
export const routes = forPatients({
  'GET P/clinica/:id/expediente': ({ patient: { clinic }, params }) => {
    if (params.id !== String(clinic.id)) return refuse(403, 'Acesso negado.');
    return clinic.isOpen ? ok([{ horaInicio: '07:00', horaFim: '22:00' }]) : ok([], closedNow);
  },

  'GET R/fila/atendimento/tamanho-fila/:type': ({ patient: { clinic }, params }) => {
    const [from, to] = clinic.waits[params.type ?? ''] ?? [1, 5];
    return ok({ tempoEspera: (from + to) / 2, tempoMinimoEspera: from, tempoMaximoEspera: to });
  },

  'GET P/convenios': ({ patient }) => ok(plansOf(patient)),

  'GET P/atendimento/possui-limite': ({ patient, query }) => {
    if (!/^\d\d-\d\d-\d{4}$/.test(query.get('dataAgendamento') ?? '')) return refuse(400, 'Data inválida.');
    const uncovered = patient.clinic.uncovered[query.get('tipoProfissional') ?? ''];
    return uncovered === 'toBePaid' ? { status: 204 } : ok(!uncovered);
  },

  // No clinic here offers free consultations. Journeys script the answer of one that does.
  'POST R/campanha/verificar': ({ body }) =>
    fieldsOf(body).modoAtendimento === 'IMEDIATO'
      ? ok({ consultaGratis: false })
      : refuse(400, 'Informe o modo de atendimento.'),

  'POST R/paciente/alterar/contatos': ({ patient, body }) => {
    const phone = String(fieldsOf(body).celular ?? '');
    if (!/^\d{11}$/.test(phone)) return refuse(400, 'Informe um celular com DDD.');
    patient.phone = phone;
    return ok(null);
  },

  'POST P/dados-pessoais/alterar-dados': ({ patient, body }) => {
    const { dataNascimento, telefoneCelular, sexo, email } = fieldsOf(body);
    const phone = digitsOf(telefoneCelular);
    if (phone.length !== 11) return refuse(400, 'Informe um celular com DDD.');
    if (!String(email ?? '').includes('@')) return refuse(400, 'Informe um e-mail válido.');
    if (sexo !== 'F' && sexo !== 'M') return refuse(400, 'Informe o sexo do paciente.');
    Object.assign(patient, { phone, email, sex: sexo, birthDate: dataNascimento });
    return ok(null);
  },
});
