import { forPatients, ok } from './answers';

export const routes = forPatients({
  'GET R/profissional-saude/dashboard/perfis-atendimento/legacy': () =>
    ok({ saas: false, redeVelmora: true, whiteLabel: false }),

  // The clinic types this number by hand, so it may hold blanks and punctuation.
  'GET R/primary-health-care/obtain-concierge-cellphone': () => ok('+55 (11) 90000-0002'),
});
