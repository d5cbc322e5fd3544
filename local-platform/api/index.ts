/**
 * To add an area, add a file or folder beside this one, and a line in `areas.ts`.
 *
 * - An area exports `routes`, made with `forPatients` or `forEveryone`. In a route such as "GET P/clinica", "P/" is the
 *   part of the API for the patient's app, and "R/" is the root of the API. The type `Area` (`answers.ts`) lists what
 *   else an area may export.
 * - It keeps its data with `ownState`, for each world, clinic, patient or attendance. A world is a separate copy of all
 *   accounts, so that tests don't disturb each other. Other areas import the accessor, as `queue.ts` does with
 *   `patientFilesOf`.
 * - `attendancesOf` (`attendances.ts`) holds every consultation, and `platform.attendances` plays the professional.
 */

import { type Answer, fieldsOf, findRoute, type Request, type Table } from '../http';
import type { Platform } from '../platform';
import type { Account, ScriptedAnswer, World } from '../world';
import { findActivating } from './activation';
import { type Area, type Handler, refuse } from './answers';
import * as areas from './areas';
import { findNewcomer } from './signUp';

const areaList: Area[] = Object.values(areas);

const roots = { 'R/': '/api/', 'P/': '/api/integration/app-paciente/' };

const handlers: Table<Handler> = {};
for (const area of areaList) {
  for (const [pattern, handle] of Object.entries(area.routes)) {
    const address = pattern.replace(/(?<= )[RP]\//, (root) => roots[root as keyof typeof roots]);
    if (handlers[address]) throw new Error(`Two areas serve ${pattern}.`);
    handlers[address] = handle;
  }
}

/** Routes with fewer parameters go first, so that "/list/next" is matched before "/list/:name". */
const parameterCount = (pattern: string) => pattern.split(':').length;
const routes = Object.fromEntries(
  Object.entries(handlers).sort(([a], [b]) => parameterCount(a) - parameterCount(b)),
);

export function openWorld(world: World, platform: Platform): void {
  for (const area of areaList) area.openWorld?.(world, platform);
}

/** Resolves to null when the connection has to break off without an answer. */
export async function answerApi(request: Request, platform: Platform): Promise<Answer | null> {
  const account = senderOf(request, platform);
  const script = account && takeScriptedAnswer(account, request);
  if (script?.delayMs) await new Promise((done) => setTimeout(done, script.delayMs));
  const answer = script?.drop ? null : (scriptedAnswer(script) ?? (await endpointAnswer(request, platform)));
  if (account) {
    const { method, path, headers, body } = request;
    account.requests.push({ method, path, headers, body, status: answer?.status ?? 0 });
  }
  return answer;
}

async function endpointAnswer(request: Request, platform: Platform): Promise<Answer> {
  const route = findRoute(routes, request.method, request.path);
  if (!route) return refuse(501, `${request.method} ${request.path} is not served here.`);
  return route.handler({ ...request, params: route.params }, platform);
}

/** The account that sends a request, found by its session or link, else by the CPF, the login or the cookie. */
function senderOf(request: Request, platform: Platform): Account | null {
  const { path, headers, body } = request;
  const { cpf, email, refreshToken } = fieldsOf(body);
  return (
    platform.sessions.ownerOf(headers.token) ??
    platform.sessions.ownerOf(refreshToken) ??
    platform.links.find(headers.token)?.account ??
    platform.links.find(path.split('/').at(-1))?.account ??
    findActivating(request, platform) ??
    platform.personOf(cpf) ??
    platform.accountOf(email) ??
    findNewcomer(headers.cookie, platform)
  );
}

/** Finds the answer that a test has scripted for a request, and counts it as used. */
function takeScriptedAnswer(account: Account, { method, path }: Request): ScriptedAnswer | null {
  const matches = (script: ScriptedAnswer) =>
    script.times > 0 && (script.method === '*' || script.method === method) && endsWith(path, script.path);
  const script = account.scripted.find(matches);
  if (!script) return null;
  if (script.skip) {
    script.skip -= 1;
    return null;
  }
  script.times -= 1;
  return script;
}

function endsWith(path: string, pattern: string): boolean {
  const parts = pattern
    .replace(/\/$/, '')
    .split('*')
    .map((part) => part.replace(/[.+?^${}()|[\]\\]/g, '\\$&'));
  return new RegExp(`${parts.join('[^/]+')}/?$`).test(path);
}

function scriptedAnswer(script: ScriptedAnswer | null): Answer | null {
  if (script?.status === undefined && script?.body === undefined) return null;
  const status = script.status ?? 200;
  return { status, body: script.body ?? { status, msg: '', object: null } };
}
