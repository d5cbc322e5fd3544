import { isPatient } from '@/core/api/isPatient';
import type { ChosenProfile, PatientDetails } from '@/core/api/types';
import {
  readClassesPage,
  readMeditationPage,
  registerWithPartner,
  requestAcademyPage,
  requestFinancialPage,
} from '@/core/api/wellBeing';
import { environment } from '@/core/environment';
import { isSafeAddress } from '@/core/environment/isSafeAddress';
import { digitsOf } from '@/core/format/digitsOf';
import { partners } from '../parts/partners';

/** How a partner is reached: on a page within the app, by whatever takes its link, or in the messenger. */
export type Way =
  | { kind: 'page'; address: string }
  | { kind: 'link'; address: string }
  | { kind: 'conversation'; digits: string };

type Patient = { profile: ChosenProfile; details: PatientDetails };

/** Asks for the way to a partner. Undefined: the partner can't be reached. */
const ways: Record<
  number,
  (token: string, patient: Patient, link?: string) => Promise<Way | undefined> | Way | undefined
> = {
  [partners.finances]: async (token, patient) =>
    at('page', await requestFinancialPage(personOf(patient), token)),
  [partners.yoga]: async (token) => at('page', await readClassesPage(token)),
  [partners.academyWithTerms]: async (token) => at('page', await requestAcademyPage(token)),
  [partners.lifeInsurance]: () => at('page', environment.plus.lifeInsuranceUrl),
  [partners.meditation]: async (token) => at('link', await readMeditationPage(token)),
  [partners.sleep]: (_token, _patient, link = '') =>
    isSafeLink(link) ? { kind: 'link', address: link } : undefined,
  [partners.lawyer]: async (token) => {
    const { legalPartnerNumber, legalPartnerMessenger } = environment.plus;
    const isKnown = await registerWithPartner(legalPartnerNumber, token);
    return isKnown ? { kind: 'conversation', digits: legalPartnerMessenger } : undefined;
  },
};

/** Nobody is behind any other number: then there is nothing to ask. */
export const wayTo = (partner: number) => ways[partner];

const at = (kind: 'page' | 'link', address: unknown): Way | undefined =>
  typeof address === 'string' && isSafeAddress(address) ? { kind, address } : undefined;

/** They read the phone, run in the page, start any part of any app, or can be changed on their way. */
const unsafe = ['javascript:', 'data:', 'file:', 'content:', 'intent:', 'http:'];

/** The sleep partner's link may lead into its own app as well. */
export function isSafeLink(link: string): boolean {
  if (isSafeAddress(link)) return true;
  try {
    return !unsafe.includes(new URL(link).protocol);
  } catch {
    return false;
  }
}

/** The details on file may still be those of another member of the family. */
export function personOf({ profile, details }: Patient) {
  const { paciente, idDoPaciente, nome } = profile;
  const own = isPatient(details.id, paciente?.id ?? idDoPaciente) ? details : undefined;
  return {
    fullName: own?.nome || nome,
    employerIdentity: environment.plus.employerNumber,
    socialSecurityNumber: own?.cpf || (paciente?.cpf && digitsOf(paciente.cpf)),
  };
}
