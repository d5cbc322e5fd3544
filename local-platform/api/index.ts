import { type Answer, fieldsOf, findRoute, type Request, type Table } from '../http';
import type { Platform } from '../platform';
import type { Account, ScriptedAnswer } from '../world';
import { type Handler, refuse } from './answers';
import { appointmentRoutes } from './appointments';
import { homeRoutes } from './home';
import { linkRoutes } from './links';
import { queueRoutes } from './queue';
import { secondFactorRoutes } from './secondFactor';
import { signInRoutes } from './signIn';
import { videoRoutes } from './video';

/** In the tables "R/" stands for the API root, "P/" for the part of it that belongs to the patient's app. */
const roots = { 'R/': '/api/', 'P/': '/api/integration/app-paciente/' };

const routes = withRoots({
  ...signInRoutes,
  ...secondFactorRoutes,
  ...linkRoutes,
  ...homeRoutes,
  ...appointmentRoutes,
  ...queueRoutes,
  ...videoRoutes,
});

function withRoots(table: Table<Handler>): Table<Handler> {
  const writeOut = (pattern: string) =>
    pattern.replace(/(?<= )[RP]\//, (root) => roots[root as keyof typeof roots]);
  return Object.fromEntries(Object.entries(table).map(([pattern, handle]) => [writeOut(pattern), handle]));
}

/** Answers null when the connection is to be closed without an answer. */
export async function answerApi(request: Request, platform: Platform): Promise<Answer | null> {
  const account = senderOf(request, platform);
  const script = account && takeScripted(account, request);
  if (script?.delayMs) await new Promise((done) => setTimeout(done, script.delayMs));
  const answer = script?.drop ? null : (scriptedAnswer(script) ?? (await ownAnswer(request, platform)));
  if (account) {
    const { method, path, headers, body } = request;
    account.requests.push({ method, path, headers, body, status: answer?.status ?? 0 });
  }
  return answer;
}

async function ownAnswer(request: Request, platform: Platform): Promise<Answer> {
  const route = findRoute(routes, request.method, request.path);
  if (!route) return refuse(501, `${request.method} ${request.path} is not served here.`);
  return route.handler({ ...request, params: route.params }, platform);
}

/** Whose app is asking: known by the session or the link, else by the login that the request carries. */
function senderOf({ path, headers, body }: Request, platform: Platform): Account | null {
  const { email, refreshToken } = fieldsOf(body);
  return (
    platform.sessions.ownerOf(headers.token) ??
    platform.sessions.ownerOf(refreshToken) ??
    platform.links.find(headers.token)?.account ??
    platform.links.find(path.split('/').at(-1))?.account ??
    platform.accountOf(email)
  );
}

function takeScripted(account: Account, { method, path }: Request): ScriptedAnswer | null {
  const isMeant = (script: ScriptedAnswer) =>
    script.times > 0 &&
    (script.method === '*' || script.method === method) &&
    (script.path === '*' || withoutLastSlash(path).endsWith(withoutLastSlash(script.path)));
  const script = account.scripted.find(isMeant);
  if (script) script.times -= 1;
  return script ?? null;
}

const withoutLastSlash = (path: string) => path.replace(/\/$/, '');

function scriptedAnswer(script: ScriptedAnswer | null): Answer | null {
  if (script?.status === undefined && script?.body === undefined) return null;
  const status = script.status ?? 200;
  return { status, body: script.body ?? { status, msg: '', object: null } };
}
