import { ThemeAssets } from '@/core/brand';
import type { Reply, Unanswered } from './answer';
import { rememberedCredentials } from './credentials';
import { entryOf, isPatient } from './isPatient';
import { linkTarget } from './linkTarget';
import { type Session, session } from './session';
import { checkNewToken, signInAgain, signInByLink } from './signIn';
import { type ApiRequest, send } from './transport';
import type { TokenRefreshAnswer } from './types';

/** `token` is empty when the login no longer holds the patient. */
type Outcome = { kind: 'token'; token: string } | { kind: 'refused' } | Unanswered;

/**
 * Sends a request. When its session has run out, a new one is opened for the same patient and the
 * request is repeated with it, once; whoever asked does not notice.
 */
export async function sendRenewing(request: ApiRequest): Promise<Reply | Unanswered> {
  const before = session.read();
  const refusal = await send(request);
  if (refusal.kind === 'unanswered' || refusal.httpStatus !== 401) return refusal;

  const present = session.read();
  if (!isRenewable(request, before, present)) return refusal;
  const outcome = await renew(request, present);
  if (outcome.kind === 'unanswered') return outcome;
  if (outcome.kind === 'refused') return refusal;

  const { token } = outcome;
  const repeated = await send({ ...request, token });
  if (repeated.kind === 'unanswered') return repeated;
  if (repeated.httpStatus >= 300) return refusal;
  if (token) session.renewed({ by: 'refresh', patientId: present.patientId, token });
  return repeated;
}

/** A request that speaks for somebody else must not be repeated in the name of the patient in use. */
const isRenewable = ({ token }: ApiRequest, before: Session, present: Session) =>
  ThemeAssets.appType !== 'orquilo' &&
  Boolean(token && present.token) &&
  !present.otherTokens.includes(token) &&
  String(before.patientId) === String(present.patientId);

async function renew(request: ApiRequest, present: Session): Promise<Outcome> {
  const token = await refresh(request, present);
  if (token) return { kind: 'token', token };
  return present.isByLink ? reopenByLink(present) : reopenByPassword(present);
}

/** Undefined after any failure: then the session has to be opened anew. */
async function refresh({ root }: ApiRequest, present: Session): Promise<string | undefined> {
  const { token, patientId, refreshToken } = present;
  const reply = await send({
    root: 'platform',
    method: 'post',
    path: '/token/refresh',
    token,
    body: {
      // The platform takes it as a text from the one client and as a number from the other.
      usuario_id: root === 'patient' ? String(patientId) : Number(patientId),
      refreshToken,
      audience: 'APP',
    },
  });
  if (reply.kind === 'unanswered' || reply.httpStatus < 200 || reply.httpStatus >= 300) return;
  const { accessToken } = (reply.body ?? {}) as TokenRefreshAnswer;
  if (accessToken && (await profileOf(accessToken, patientId)).kind === 'found') return accessToken;
}

/** The profile behind a new token, provided that it is the patient's. */
async function profileOf(token: string, patientId: Session['patientId']) {
  const check = await checkNewToken(token);
  if (check.kind === 'unanswered') return check;
  const profile = check.kind === 'accepted' ? check.object : null;
  if (!profile || !isPatient(profile.idDoPaciente, patientId)) return { kind: 'refused' } as const;
  return { kind: 'found', profile } as const;
}

async function reopenByPassword({ patientId }: Session): Promise<Outcome> {
  const credentials = await rememberedCredentials.read();
  if (!credentials.login || !credentials.password) return { kind: 'refused' };
  const answer = await signInAgain(credentials);
  if (answer.kind === 'unanswered') return answer;
  if (answer.kind === 'unauthorized' || answer.httpStatus >= 300) return { kind: 'refused' };

  const profiles = answer.kind === 'accepted' ? (answer.object ?? []) : [];
  const entry = entryOf(profiles, patientId);
  if (!entry?.token) return { kind: 'token', token: '' };
  const { token, refreshToken, usuario } = entry;
  const check = await profileOf(token, patientId);
  if (check.kind !== 'found') return check;
  const user = { ...usuario, refreshToken };
  session.renewed({ by: 'password', patientId, token, user, profiles, profile: check.profile });
  return { kind: 'token', token };
}

async function reopenByLink({ patientId, link }: Session): Promise<Outcome> {
  const tokenId = tokenIdOf(link);
  if (!tokenId) return { kind: 'refused' };
  const answer = await signInByLink(tokenId);
  if (answer.kind === 'unanswered') return answer;
  if (answer.kind !== 'accepted' || !isPatient(answer.user.paciente?.id, patientId))
    return { kind: 'refused' };
  const { token, user, profiles } = answer;
  session.renewed({ by: 'link', patientId, token, user, profiles });
  return { kind: 'token', token };
}

/** The token of a link that can open its session again; other links have none. */
function tokenIdOf(link: string): string | undefined {
  const target = linkTarget(link);
  if (target?.kind === 'password' || (target?.kind === 'session' && !target.isDirect)) return target.token;
}
