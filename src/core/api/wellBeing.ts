import { ThemeAssets } from '@/core/brand';
import { type Answer, toAnswer } from './answer';
import { apiBaseURL } from './client';
import { path } from './path';
import { sendRenewing } from './renewal';

/** The partners have other addresses for "orquilo". */
const brandPath = () => (ThemeAssets.appType === 'orquilo' ? '/oq' : '');

/**
 * Whether the patient has accepted the terms of the digital academy. Without an answer, the terms count
 * as not accepted.
 */
export async function hasAcceptedAcademyTerms(token?: string): Promise<boolean> {
  const answer = await apiBaseURL.get<{ userAgreement?: boolean }>(
    `vlm-plus/fitness-center${brandPath()}/termo-kobrin-aceito`,
    { token },
  );
  return answer.kind === 'accepted' && answer.object?.userAgreement === true;
}

/** The `object` of an answer, whatever its status is. */
const objectOf = <T>(answer: Answer<T>) => ('object' in answer ? (answer.object as T | null) : null);

type Person = { fullName?: string; employerIdentity: string; socialSecurityNumber?: string };

// These functions return the address of a partner's page, with the patient signed in. Empty if there is none.

export const requestFinancialPage = async (person: Person, token?: string) =>
  objectOf(
    await apiBaseURL.post<string>(`vlm-plus/financial${brandPath()}/redirect-link`, person, { token }),
  );

export const readClassesPage = async (token?: string) =>
  objectOf(
    await apiBaseURL.get<{ authenticatedUrl?: string }>(`vlm-plus/meditation${brandPath()}/link-logged`, {
      token,
    }),
  )?.authenticatedUrl;

export const requestAcademyPage = async (token?: string) =>
  objectOf(await apiBaseURL.post<{ url?: string }>(`vlm-plus/fitness-center${brandPath()}`, {}, { token }))
    ?.url;

/** The address is the same for every brand. */
export const readMeditationPage = async (token?: string) =>
  objectOf(await apiBaseURL.get<string>('vlm-plus-psy/meditation/oq/link-logged', { token }));

/** Registers the patient with a partner. `company` is the partner's registry number. */
export async function registerWithPartner(company: string, token?: string): Promise<boolean> {
  const last = ThemeAssets.appType === 'orquilo' ? 'integrate-patient-oq' : 'integrate-patient';
  const answer = await apiBaseURL.post(
    path`associate-company/${company}/${last}`,
    {},
    { token, judge: 'http' },
  );
  return answer.kind === 'accepted';
}

/**
 * The code that unlocks the sleep programme, and the address where the patient uses it. Only the HTTP status decides
 * about success: the envelope can contain the code even if its own status is missing or reports an error.
 */
export async function readSleepCode(token?: string) {
  const reply = await sendRenewing({
    root: 'platform',
    method: 'get',
    path: `vlm-plus/noctali${brandPath()}/free-code`,
    token,
  });
  const isFound = reply.kind === 'reply' && reply.httpStatus === 200;
  return toAnswer<{ coupon?: string; redirect_link?: string }>(
    isFound ? { ...reply, body: { ...(reply.body as object), status: 200 } } : reply,
    'http',
  );
}
