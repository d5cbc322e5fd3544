import { randomInt } from 'node:crypto';
import { fieldsOf } from '../http';
import { ownState } from '../ownState';
import type { Patient } from '../world';
import { forPatients, ok } from './answers';

/** Admission codes by attendance id. Some clinics let a patient into a call only with such a code. */
const admissionsOf = ownState((_: Patient) => new Map<string, { code: string; isGranted: boolean }>());

export const routes = forPatients({
  // Whether the patient may enter the call. The first request sends the code.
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
