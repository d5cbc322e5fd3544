/*
 * Answers the partner endpoints of the well-being programme, mostly with addresses under the
 * caller's own origin. State is kept per patient: the fitness-center POST sets the flag that the
 * GET beside it reports. One table is written by hand, copied under a second set of paths, and
 * merged with a few extra routes into the exported one.
 */
import { fieldsOf } from '../http';
import { ownState } from '../ownState';
import type { Patient } from '../world';
import { forPatients, ok, refuse } from './answers';

/** Whether the patient has accepted the academy's terms. Opening the academy accepts them. */
const academyOf = ownState((_: Patient) => ({ userAgreement: false }));

/**
 * Derived from the id alone, so a patient gets the same code on every request: id 7 gives "sono7".
 */
const codeOf = (patient: Patient) => `sono${patient.id}`;

/** Partners of the well-being programme. */
const partners = forPatients({
  'GET R/vlm-plus/fitness-center/termo-kobrin-aceito': ({ patient }) => ok(academyOf(patient)),
  'POST R/vlm-plus/fitness-center': ({ patient, origin }) => {
    academyOf(patient).userAgreement = true;
    return ok({ url: `${origin}/partner/academia` });
  },

  'POST R/vlm-plus/financial/redirect-link': ({ patient, body, origin }) => {
    const { fullName, employerIdentity, socialSecurityNumber } = fieldsOf(body);
    // Both comparisons are exact, so a difference in case, spacing or punctuation counts as
    // unknown. The employer only has to be present.
    const isKnown = socialSecurityNumber === patient.cpf && fullName === patient.name;
    if (!isKnown || !employerIdentity) return refuse(400, 'Beneficiário não encontrado.');
    return ok(`${origin}/partner/financas`);
  },

  'GET R/vlm-plus/meditation/link-logged': ({ origin }) => ok({ authenticatedUrl: `${origin}/partner/yoga` }),

  'GET R/vlm-plus/noctali/free-code': ({ patient, origin }) =>
    ok({ coupon: codeOf(patient), redirect_link: `${origin}/partner/sono` }),
});

/** The same endpoints for the brand "orquilo", under its own addresses. */
const ofOrquilo = Object.fromEntries(
  Object.entries(partners).map(([route, handle]) => [route.replace(/(R\/vlm-plus\/[^/]+)/, '$1/oq'), handle]),
);

/**
 * The copies insert "/oq" after the first segment behind "R/vlm-plus/": "meditation/link-logged"
 * is also served as "meditation/oq/link-logged".
 */
export const routes = {
  ...partners,
  ...ofOrquilo,
  ...forPatients({
    'GET R/vlm-plus-psy/meditation/oq/link-logged': ({ origin }) => ok(`${origin}/partner/meditacao`),
    'POST R/associate-company/:company/integrate-patient': () => ok(null),
    'POST R/associate-company/:company/integrate-patient-oq': () => ok(null),
  }),
};
