import { type Answer, fieldsOf, findRoute, type Request, type Table } from '../http';
import type { ScriptedAnswer } from '../log';
import type { Platform } from '../platform';
import type { Account } from '../world';
import { type Handler, refuse } from './answers';
import { signInRoutes } from './signIn';

/** In the tables "R/" stands for the API root, "P/" for the part of it that belongs to the patient's app. */
const roots = { 'R/': '/api/', 'P/': '/api/integration/app-paciente/' };

const routes = withRoots({ ...signInRoutes });

function withRoots(table: Table<Handler>): Table<Handler> {
  const entries = Object.entries(table).map(([pattern, handle]) => [
    pattern.replace(/ ([RP]\/)/, (_, root: keyof typeof roots) => ` ${roots[root]}`),
    handle,
  ]);
  return Object.fromEntries(entries);
}

/** Answers null when the connection is to be closed without an answer. */
export async function answerApi(request: Request, platform: Platform): Promise<Answer | null> {
  const account = senderOf(request, platform);
  const script = account && platform.log.takeScripted(account, request.method, request.path);
  if (script?.delayMs) await new Promise((done) => setTimeout(done, script.delayMs));
  const answer = script?.drop ? null : (scriptedAnswer(script) ?? (await ownAnswer(request, platform)));
  if (account) {
    const { method, path, headers, body } = request;
    platform.log.add(account, { method, path, headers, body, status: answer?.status ?? 0 });
  }
  return answer;
}

function scriptedAnswer(script: ScriptedAnswer | null): Answer | null {
  if (script?.status === undefined && script?.body === undefined) return null;
  const status = script.status ?? 200;
  return { status, body: script.body ?? { status, msg: '', object: null } };
}

async function ownAnswer(request: Request, platform: Platform): Promise<Answer> {
  const route = findRoute(routes, request.method, request.path);
  if (!route) return refuse(404, `${request.method} ${request.path} is not served here.`);
  return route.handler({ ...request, params: route.params }, platform);
}

/** Whose app is asking: known by the session, else by the login that the request carries. */
function senderOf({ headers, body }: Request, platform: Platform): Account | null {
  const { email, refreshToken } = fieldsOf(body);
  return (
    platform.sessions.ownerOf(headers.token) ??
    platform.sessions.ownerOf(String(refreshToken)) ??
    platform.accountOf(email)
  );
}
