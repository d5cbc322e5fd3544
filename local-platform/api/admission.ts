import { randomInt } from 'node:crypto';
import { fieldsOf } from '../http';
import { ownState } from '../ownState';
import type { Patient } from '../world';
import { forPatients, ok } from './answers';

/** Codes without which the clinic lets nobody into a call, by attendance id. */
const admissionsOf = ownState((_: Patient) => new Map<string, { code: string; isGranted: boolean }>());

export const routes = forPatients({
  // Some clinics let a patient into the call only with a code that they have sent her.
  'GET R/integration/app-empresa-externa/elegibilidade/atendimento/:id/token': (request) => {
    const { account, patient, params } = request;
    const id = String(params.id);
    const known = admissionsOf(patient).get(id);
    if (known) return ok(known.isGranted);
    const code = String(randomInt(100_000, 1_000_000));
    admissionsOf(patient).set(id, { code, isGranted: false });
    account.mail.push({ kind: 'admission', to: patient.phone, code });
    return ok(false);
  },

  'POST R/integration/app-empresa-externa/elegibilidade/chamada/validar-token': ({ patient, body }) => {
    const { idAtendimento, tokenAutorizacaoExterno } = fieldsOf(body);
    const admission = admissionsOf(patient).get(String(idAtendimento));
    const isRight = admission?.code === String(tokenAutorizacaoExterno);
    if (admission && isRight) admission.isGranted = true;
    return ok({ dadosAutorizacao: { authorized: isRight }, elegivel: isRight });
  },
});
