import { ThemeAssets } from '@/core/brand';
import { type Answer, toAnswer } from './answer';
import { apiBaseURL } from './client';
import { path } from './path';
import { sendRenewing } from './renewal';

/** The partners know "orquilo" under addresses of its own. */
const ofBrand = () => (ThemeAssets.appType === 'orquilo' ? '/oq' : '');

/** Whether the patient has accepted the digital academy's terms; no answer is no acceptance. */
export async function hasAcademyTerms(token?: string): Promise<boolean> {
  const answer = await apiBaseURL.get<{ userAgreement?: boolean }>(
    `vlm-plus/fitness-center${ofBrand()}/termo-kobrin-aceito`,
    { token },
  );
  return answer.kind === 'accepted' && answer.object?.userAgreement === true;
}

/** What an answer brings counts, whatever its status says. */
const broughtBy = <T>(answer: Answer<T>) => ('object' in answer ? (answer.object as T | null) : null);

type Person = { fullName?: string; employerIdentity: string; socialSecurityNumber?: string };

// The page of a partner at which the patient goes on, signed in. Nothing: it can't be had.

export const requestFinancialPage = async (person: Person, token?: string) =>
  broughtBy(await apiBaseURL.post<string>(`vlm-plus/financial${ofBrand()}/redirect-link`, person, { token }));

export const readClassesPage = async (token?: string) =>
  broughtBy(
    await apiBaseURL.get<{ authenticatedUrl?: string }>(`vlm-plus/meditation${ofBrand()}/link-logged`, {
      token,
    }),
  )?.authenticatedUrl;

export const requestAcademyPage = async (token?: string) =>
  broughtBy(await apiBaseURL.post<{ url?: string }>(`vlm-plus/fitness-center${ofBrand()}`, {}, { token }))
    ?.url;

/** The same for every brand. */
export const readMeditationPage = async (token?: string) =>
  broughtBy(await apiBaseURL.get<string>('vlm-plus-psy/meditation/oq/link-logged', { token }));

/** Makes the patient known to a partner that knows companies by their registry numbers. */
export async function introduceTo(company: string, token?: string): Promise<boolean> {
  const last = ThemeAssets.appType === 'orquilo' ? 'integrate-patient-oq' : 'integrate-patient';
  const answer = await apiBaseURL.post(
    path`associate-company/${company}/${last}`,
    {},
    { token, judge: 'http' },
  );
  return answer.kind === 'accepted';
}

/**
 * The code that opens the sleep programme, and where it is used. Only the HTTP status counts here: the envelope may
 * have another status or none, and still hold the code.
 */
export async function readSleepCode(token?: string) {
  const reply = await sendRenewing({
    root: 'platform',
    method: 'get',
    path: `vlm-plus/noctali${ofBrand()}/free-code`,
    token,
  });
  const isFound = reply.kind === 'reply' && reply.httpStatus === 200;
  return toAnswer<{ coupon?: string; redirect_link?: string }>(
    isFound ? { ...reply, body: { ...(reply.body as object), status: 200 } } : reply,
    'http',
  );
}
