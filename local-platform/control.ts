import { type Answer, fieldsOf, findRoute, type Request, type Table } from './http';
import type { Platform } from './platform';
import type { Account, World } from './world';

type Control = (request: Request, platform: Platform) => Answer;
type AccountControl = (account: Account, fields: Record<string, unknown>, platform: Platform) => unknown;

const done = (body: unknown = {}): Answer => ({ status: 200, body });

/** Requests about one patient's app, named by its login in the query or the body. */
const about =
  (act: AccountControl): Control =>
  ({ body, query }, platform) => {
    const fields = { ...Object.fromEntries(query), ...fieldsOf(body) };
    const account = platform.accountOf(fields.login);
    if (!account) return { status: 404, body: { error: `Nobody here signs in as "${fields.login}".` } };
    return done(act(account, fields, platform));
  };

const routes: Table<Control> = {
  'POST /control/world': (_, platform) => done(describe(platform.addWorld())),

  'GET /control/requests': about((account, _, platform) => platform.log.of(account)),

  'POST /control/answers': about((account, fields, platform) => {
    const { method = '*', path = '*', times = 1, ...rest } = fields;
    platform.log.script(account, {
      ...rest,
      method: String(method),
      path: String(path),
      times: Number(times),
    });
  }),

  'POST /control/expire': about((account, { refresh }, platform) =>
    platform.sessions.expire(account, refresh === true),
  ),

  'GET /control/realtime/*': ({ params }, platform) => done(platform.realtime.get(params.rest ?? '')),
  'PUT /control/realtime/*': ({ params, body }, platform) => {
    platform.realtime.set(params.rest ?? '', body);
    return done();
  },
  'DELETE /control/realtime/*': ({ params }, platform) => {
    platform.realtime.set(params.rest ?? '', null);
    return done();
  },
};

function describe({ id, accounts }: World) {
  const logins = accounts.map(({ name, login, password, patients }) => {
    const profiles = patients.map((patient) => ({
      patientId: patient.id,
      clinicId: patient.clinic.id,
      name: patient.name,
    }));
    return [name, { login, password, profiles }];
  });
  return { id, logins: Object.fromEntries(logins) };
}

export function answerControl(request: Request, platform: Platform): Answer {
  const route = findRoute(routes, request.method, request.path);
  if (!route)
    return { status: 404, body: { error: `${request.method} ${request.path} is no control request.` } };
  return route.handler({ ...request, params: route.params }, platform);
}
