import type { Answer, Request, Table } from '../http';
import type { Platform } from '../platform';
import type { Session } from '../sessions';
import type { World } from '../world';

export type Handler = (request: Request, platform: Platform) => Answer | Promise<Answer>;
type PatientHandler = (
  request: Request & Session & { world: World },
  platform: Platform,
) => Answer | Promise<Answer>;

export type Area = {
  /** Endpoints by "METHOD R/path/:name". "R/" is the API root, "P/" the patient's part of it. */
  routes: Table<Handler>;
  /** Fills the realtime database when a world is created. */
  openWorld?: (world: World, platform: Platform) => void;
};

/** An accepted request, in the envelope of the platform's answers. Its `status` repeats the HTTP status. */
export const ok = (object: unknown, msg = ''): Answer => ({
  status: 200,
  body: withNulls({ status: 200, msg, object }),
});

/** Replaces empty texts and missing values by null, as the real platform sends them. */
const withNulls = (body: object): unknown =>
  JSON.parse(JSON.stringify(body, (_, value) => (value === '' ? null : (value ?? null))));

export const refuse = (status: number, msg: string, object: unknown = null): Answer => ({
  status,
  body: { status, msg, object },
});

/** Endpoints that need no session. */
export const forEveryone = (table: Table<Handler>): Table<Handler> => table;

/** Endpoints for signed-in patients. They answer 401 when the token is unknown or has expired. */
export function forPatients(table: Table<PatientHandler>): Table<Handler> {
  const guarded: Table<Handler> = {};
  for (const [pattern, handle] of Object.entries(table)) {
    guarded[pattern] = (request, platform) => {
      const session = platform.sessions.find(request.headers.token);
      if (!session) return refuse(401, 'Sua sessão expirou. Entre novamente.');
      return handle({ ...request, ...session, world: platform.worldOf(session.account) }, platform);
    };
  }
  return guarded;
}
