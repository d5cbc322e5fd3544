import { isSamePatient } from '@/core/api/isSamePatient';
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

/**
 * How the patient gets to a partner. "page": within the app. "link": in any app that can open it. "conversation":
 * in the messenger.
 */
export type Destination =
  | { kind: 'page'; address: string }
  | { kind: 'link'; address: string }
  | { kind: 'conversation'; digits: string };

type Patient = { profile: ChosenProfile; details: PatientDetails };

/**
 * For each partner, the function that finds out how to get there. It returns undefined if the partner
 * can't be reached. Only the sleep partner uses `link`, which the platform sends together with the patient's code.
 */
const finders: Record<
  number,
  (
    token: string,
    patient: Patient,
    link?: string,
  ) => Promise<Destination | undefined> | Destination | undefined
> = {
  [partners.finances]: async (token, patient) =>
    safeDestination('page', await requestFinancialPage(personOf(patient), token)),
  [partners.yoga]: async (token) => safeDestination('page', await readClassesPage(token)),
  [partners.academyWithTerms]: async (token) => safeDestination('page', await requestAcademyPage(token)),
  [partners.lifeInsurance]: () => safeDestination('page', environment.plus.lifeInsuranceUrl),
  [partners.meditation]: async (token) => safeDestination('link', await readMeditationPage(token)),
  [partners.sleep]: (_token, _patient, link = '') =>
    isSafeLink(link) ? { kind: 'link', address: link } : undefined,
  [partners.lawyer]: async (token) => {
    const { legalPartnerNumber, legalPartnerMessenger } = environment.plus;
    const isRegistered = await registerWithPartner(legalPartnerNumber, token);
    return isRegistered ? { kind: 'conversation', digits: legalPartnerMessenger } : undefined;
  },
};

/** The function for one partner. Undefined if there is nothing to open for this id. */
export const finderFor = (partner: number) => finders[partner];

const safeDestination = (kind: 'page' | 'link', address: unknown): Destination | undefined =>
  typeof address === 'string' && isSafeAddress(address) ? { kind, address } : undefined;

/**
 * Links that are never opened. They can read files on the phone, run code in the page, start any part of any app, or
 * be changed in transit.
 */
const unsafe = ['javascript:', 'data:', 'file:', 'content:', 'intent:', 'http:'];

/**
 * The link of the sleep partner may also open the partner's own app, so it may begin with a protocol
 * that we don't know.
 */
export function isSafeLink(link: string): boolean {
  if (isSafeAddress(link)) return true;
  try {
    return !unsafe.includes(new URL(link).protocol);
  } catch {
    return false;
  }
}

/**
 * The patient's data for the financial partner. The store may still hold the details of another member of the family.
 * Those are ignored.
 */
export function personOf({ profile, details }: Patient) {
  const { paciente, idDoPaciente, nome } = profile;
  const own = isSamePatient(details.id, paciente?.id ?? idDoPaciente) ? details : undefined;
  return {
    fullName: own?.nome || nome,
    employerIdentity: environment.plus.employerNumber,
    socialSecurityNumber: own?.cpf || (paciente?.cpf && digitsOf(paciente.cpf)),
  };
}
