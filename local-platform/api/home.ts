import { fieldsOf } from '../http';
import { forEveryone, forPatients, type Handler, ok, refuse } from './answers';
import { patientDetails } from './records';

const partnerAddress: Handler = ({ origin }) => ok(`${origin}/web-office`);
const partnerLink: Handler = ({ origin }) => ok({ linkMagico: `${origin}/partner` });

export const homeRoutes = {
  ...forEveryone({ 'GET R/whitelabel/config/cores/:clinic': () => ok(null) }),

  ...forPatients({
    'GET P/clinica/configuracoes': ({ patient: { clinic }, origin }) => {
      const logo = `${origin}/logos/${encodeURIComponent(clinic.name)}.svg`;
      return ok({ urlsLogotipo: { URL_LOGO_MOBILE: logo }, ...clinic.settings });
    },

    'GET R/paciente/detalhar/:id': ({ patient, params }) =>
      params.id === String(patient.id) ? ok(patientDetails(patient)) : refuse(403, 'Acesso negado.'),

    'GET P/financeiro/cartoes/listar': ({ patient }) => ok([cardOf(patient.id)]),

    'GET R/primary-health-care/patient-form-answered': () => ok(false),
    'GET R/primary-health-care/list-patient-team': () => ok(null),

    'GET P/notificacao-consulta': ({ patient }) => ok(patient.notice),
    'DELETE P/notificacao-consulta': ({ patient }) => {
      patient.notice = { consultaCancelada: false, consultaReagendada: false };
      return ok(null);
    },

    'POST P/usuario/update-token-dispositivo': ({ account, body }, platform) => {
      platform.push.register(String(fieldsOf(body).token), account);
      return ok(null);
    },
    'PUT P/usuario/remover-token-dispositivo': ({ account }, platform) => {
      platform.push.unregister(account);
      return ok(null);
    },

    'POST R/integration/enterprise/patients/oq-virtual-office': partnerAddress,
    'POST R/integration/enterprise/patients/register-to-partner': partnerAddress,
    'POST R/oq/velmora': partnerLink,
    'POST R/oq/velmora/register': partnerLink,
  }),
};

/** Each patient has saved one card. */
export const cardOf = (patientId: number) => ({
  id: patientId,
  tipo: 'CREDIT',
  bandeira: 'VISA',
  finalCartao: '4242',
  flagDefault: true,
});
