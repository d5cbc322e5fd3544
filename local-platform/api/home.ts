import { forEveryone, forPatients, type Handler, ok, refuse } from './answers';
import { patientDetails } from './records';

const partnerAddress: Handler = ({ origin }) => ok(`${origin}/web-office`);
const partnerLink: Handler = ({ origin }) => ok({ linkMagico: `${origin}/partner` });

export const routes = {
  ...forEveryone({ 'GET R/whitelabel/config/cores/:clinic': () => ok(null) }),

  ...forPatients({
    'GET P/clinica/configuracoes': ({ patient: { clinic }, origin }) => {
      const logo = `${origin}/logos/${encodeURIComponent(clinic.name)}.svg`;
      return ok({ urlsLogotipo: { URL_LOGO_MOBILE: logo }, ...clinic.settings });
    },

    'GET R/paciente/detalhar/:id': ({ patient, params }) =>
      params.id === String(patient.id) ? ok(patientDetails(patient)) : refuse(403, 'Acesso negado.'),

    'POST R/integration/enterprise/patients/oq-virtual-office': partnerAddress,
    'POST R/integration/enterprise/patients/register-to-partner': partnerAddress,
    'POST R/oq/velmora': partnerLink,
    'POST R/oq/velmora/register': partnerLink,
  }),
};
