/*
 * Lets a test or a person steer the local platform over HTTP: create worlds, script answers,
 * expire sessions, edit patients, play the professional and write to the realtime database
 * directly. A request is matched against one route table, and its handler acts on the shared
 * platform object, so effects show up in the app's next requests. Handlers that concern one
 * account go through a common wrapper, which finds the account by its login and turns the result
 * into an answer.
 */
import { addressOf } from './api/contact';
import { moreDetailsOf } from './api/personalData';
import { type Step, steps } from './attendances';
import { type Answer, fieldsOf, findRoute, type Request, type Table } from './http';
import type { Platform } from './platform';
import type { PushMessage } from './push';
import type { ChallengeMode } from './recaptcha';
import { newToken } from './sessions';
import { settingsFor } from './settings';
import type { Account, Clinic, ScriptedAnswer, World } from './world';

/**
 * Synchronous: the answer is returned without awaiting anything, so a handler has to finish its
 * changes before it returns.
 */
type Control = (request: Request, platform: Platform) => Answer;
type Fields = Record<string, unknown>;

const done = (body: unknown = {}): Answer => ({ status: 200, body });

/** Requests about one account, named by `login` in the query or the body. */
const forAccount =
  (act: (account: Account, fields: Fields, platform: Platform, request: Request) => unknown): Control =>
  (request, platform) => {
    // On equal names the body wins over the query. The login is split off so that it does not end
    // up among the fields, which some handlers store or pass on whole.
    const { login, ...fields } = { ...Object.fromEntries(request.query), ...fieldsOf(request.body) };
    const account = platform.personOf(login);
    if (!account) return { status: 404, body: { error: `Nobody here signs in as "${login}".` } };
    // Handlers that return nothing are answered with an empty object.
    return done(act(account, fields, platform, request) ?? {});
  };

const routes: Table<Control> = {
  'GET /control/settings': ({ origin }) => done(settingsFor(origin)),
  'POST /control/world': (_, platform) => done(describe(platform.addWorld())),

  'GET /control/requests': forAccount(({ requests }) => requests),
  'GET /control/mail': (request, platform) =>
    request.query.has('login')
      ? forAccount(({ mail }) => mail)(request, platform)
      : done(platform.worlds.flatMap(({ accounts }) => accounts.flatMap(({ mail }) => mail))),

  'POST /control/answers': forAccount(({ scripted }, fields) => {
    // The defaults come first so that the request can override them: sending only times 3 matches
    // any method and path, three times instead of once.
    scripted.push({ method: '*', path: '*', times: 1, ...fields } satisfies ScriptedAnswer);
  }),

  'POST /control/expire': forAccount((account, { refresh }, platform) => {
    // Only the JSON value true counts. The text "true", as a query would give it, is treated as
    // false.
    platform.sessions.expire(account, refresh === true);
  }),

  // Changes settings of the clinics of an account's patients.
  'POST /control/clinic': forAccount(({ patients }, { settings }) => {
    // Merges into the existing settings, so those not named keep their values.
    for (const { clinic } of patients) Object.assign(clinic.settings, settings);
  }),

  // Changes the record of the account's first patient. Empty texts in all address fields mean "no address".
  'POST /control/record': forAccount(({ patients: [patient] }, { details }) => {
    const address = addressOf(patient);
    for (const [name, value] of Object.entries(fieldsOf(details))) {
      // A name that the address already has goes there, and any other goes to the further details,
      // so one request can change both.
      Object.assign(name in address ? address : moreDetailsOf(patient), { [name]: value });
    }
  }),

  'POST /control/links': forAccount((account, { path }, platform, { origin }) => ({
    link: platform.links.create(account, `${origin}/${String(path).replace(/^\//, '')}`),
  })),

  'GET /control/push': forAccount((account, _, platform) => ({ isOpen: platform.push.isOpen(account) })),
  'POST /control/push': forAccount((account, fields, platform) => {
    platform.push.send(account, fields as PushMessage);
  }),

  'POST /control/autoplay': forAccount((account, { on }) => {
    // Switching this off does not drop a waiting step. Its timer starts again every 2000 ms until
    // autoplay is back on, and then the queue moves on from where it was.
    account.hasAutoplay = on === true;
  }),

  // Puts the patient into the queue and lets the professional call at once.
  'POST /control/calls': forAccount((account, { meeting }, platform) => {
    const [patient] = account.patients;
    // Has to come before the call, which copies the clinic's meeting type into its record. The
    // change stays in place for later calls.
    if (meeting) patient.clinic.meeting = meeting as Clinic['meeting'];
    const attendance = platform.attendances.enterQueue({ account, patient }, 'MEDICO');
    // The patient is in the queue already, and that attendance is left as it is.
    if (!attendance) return { id: null };
    // Taking a step clears the timer that entering the queue has set, so the automatic moves up
    // the queue do not run as well.
    platform.attendances.take(attendance.id, 'start');
    platform.attendances.take(attendance.id, 'call');
    return { id: attendance.id };
  }),

  'POST /control/recaptcha': ({ body }, platform) => {
    const { mode, times = 1 } = fieldsOf(body);
    platform.recaptcha.plan(mode as ChallengeMode, Number(times));
    return done();
  },

  'GET /control/attendances': (_, platform) => done(platform.attendances.list()),
  // A person takes over from the automatic professional.
  'POST /control/attendances/:id/seat': ({ params }, platform) => {
    const seat = platform.attendances.takeOver(Number(params.id));
    // The token admits its holder to the call as the professional. By now the automatic
    // professional's pending step has been cancelled.
    return seat
      ? done({ ...seat, token: platform.video.admit(seat.call, 'professional') })
      : { status: 404, body: { error: 'There is no such attendance.' } };
  },
  'POST /control/attendances/:id/files': ({ params, body }, platform) => {
    const { name, content } = fieldsOf(body);
    // Splits at the last dot: "scan.v2.pdf" gives "scan.v2" and "pdf".
    const [, legenda, nomeExtensao] = /^(.*?)\.?([^.]*)$/.exec(String(name)) ?? [];
    platform.attendances.attach(Number(params.id), {
      idAnexo: newToken().slice(0, 8),
      legenda,
      nomeExtensao,
      urlDownload: platform.files.keep(content, nomeExtensao),
    });
    return done();
  },
  'POST /control/attendances/:id/:step': ({ params }, platform) => {
    // This route also fits ".../files", so it has to stay below that one: the first match in table
    // order wins. An unknown step is undefined here and ends in the 404.
    const step = steps.find((each) => each === params.step) as Step;
    const isTaken = step && platform.attendances.take(Number(params.id), step);
    return isTaken
      ? done()
      : { status: 404, body: { error: 'There is no such attendance, or no such step.' } };
  },

  'GET /control/realtime/*': ({ params }, platform) => done(platform.realtime.get(params.rest ?? '')),
  'PUT /control/realtime/*': ({ params, body }, platform) => write(platform, params.rest, body),
  'DELETE /control/realtime/*': ({ params }, platform) => write(platform, params.rest, null),
};

function write({ attendances, realtime }: Platform, path = '', value: unknown): Answer {
  // Has to happen before the write. A timer still pending for an attendance at, above or below
  // this path would otherwise overwrite the new value later.
  attendances.release(path);
  realtime.set(path, value);
  return done();
}

function describe({ id, accounts }: World) {
  const logins = accounts.map(({ name, login, password, patients }) => {
    const profiles = patients.map((patient) => ({
      patientId: patient.id,
      clinicId: patient.clinic.id,
      name: patient.name,
      cpf: patient.cpf,
    }));
    // The account's name becomes the key in the answer, so a caller can look up a login by it.
    return [name, { login, password, profiles }];
  });
  return { id, logins: Object.fromEntries(logins) };
}

export function answerControl(request: Request, platform: Platform): Answer {
  const route = findRoute(routes, request.method, request.path);
  if (!route)
    return { status: 404, body: { error: `${request.method} ${request.path} is no control request.` } };
  // The request arrives with empty params. The values taken from the matched path are filled in
  // here.
  return route.handler({ ...request, params: route.params }, platform);
}
