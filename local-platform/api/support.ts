import { forPatients, ok } from './answers';

/** Where a patient finds somebody to talk to. */
export const routes = forPatients({
  'GET R/profissional-saude/dashboard/perfis-atendimento/legacy': () =>
    ok({ saas: false, redeVelmora: true, whiteLabel: false }),

  // However the clinic has typed it.
  'GET R/primary-health-care/obtain-concierge-cellphone': () => ok('+55 (11) 90000-0002'),
});
