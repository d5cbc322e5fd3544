import type { ProfileEntry } from '@/core/api/types';
import { telemetryLog } from '@/platform/telemetry/log';
import { store } from '@/store';
import { signInSuccess, signOut } from '@/store/slices/auth';
import { chosenClinicc } from '@/store/slices/chosenClinic';
import { storeClinicConfig } from '@/store/slices/clinicConfig';
import { fakePlatform, ok, refuse } from '../../../test/fakePlatform';
import { type Candidate, passGate, type WayIn } from './sessionGate';

const check = 'GET P/usuario/validar-token';
const terms = 'GET P/usuario/termo-aceito';
const config = 'GET P/clinica/configuracoes/';

const entry: ProfileEntry = {
  token: 'ana',
  refreshToken: 'r-ana',
  usuario: {
    clinica: { id: 1, produto: 'CORPORATE' },
    paciente: { id: 7, emailDescaracterizado: 'a**@example.com' },
  },
};
const profile = { idDoPaciente: 7, clinica: { id: 1 }, paciente: entry.usuario?.paciente };
const requiresCode = { flagHabilitarAutenticacaoDoisFatoresLoginPaciente: true };

const goodAnswers = { [check]: ok(profile), [terms]: ok(true), [config]: ok({ idClinica: 1 }) };
const firstRequests = (count: number) => [`${check} ana`, `${terms} ana`, `${config} ana`].slice(0, count);
const halfRefusal = { httpStatus: 200, body: { status: 400, object: profile } };
const unreachable = { kind: 'unreachable' };
type Routes = Parameters<typeof fakePlatform>[0];

const events = () => telemetryLog.flatMap(([call, name]) => (call === 'analytics.logEvent' ? [name] : []));
const others: ProfileEntry[] = [{ token: 'tom', usuario: { paciente: { id: 8 } } }];

beforeEach(() => {
  jest.useFakeTimers();
  telemetryLog.length = 0;
  store.dispatch(signOut());
  const multiUser = [entry, ...others];
  store.dispatch(signInSuccess({ token: 'ana', user: {}, multiUserLength: 2, multiUser }));
  // The configuration of the last patient's clinic must never decide for this patient.
  store.dispatch(storeClinicConfig(requiresCode));
});
afterEach(() => jest.useRealTimers());

async function pass(wayIn: WayIn, candidate: Candidate = { entry }) {
  const result = passGate(candidate, wayIn);
  await jest.advanceTimersByTimeAsync(2000);
  return result;
}

type Case = {
  case: string;
  wayIn?: WayIn;
  candidate?: Candidate;
  /** The answers that differ from those of a platform that lets the patient in. */
  answers?: Routes;
  requests?: string[];
  leadsTo: object;
};

const refused = { kind: 'refused', msg: undefined, isSessionOver: false };
const openTerms = { kind: 'terms', clinic: profile, clinicToken: 'ana' };

it.each<Case>([
  { case: 'a sign-in', leadsTo: { kind: 'home' } },
  { case: 'a picked profile', wayIn: 'profileChoice', leadsTo: { kind: 'home' } },
  { case: 'a remembered patient', wayIn: 'startUp', leadsTo: { kind: 'home' } },
  {
    case: 'terms that were just accepted, which are not checked again',
    wayIn: 'termsAccepted',
    requests: [`${check} ana`, `${config} ana`],
    leadsTo: { kind: 'home' },
  },
  {
    case: 'terms accepted for one of several profiles, with its own token and record',
    wayIn: 'termsAccepted',
    candidate: { token: 'tom', clinic: { idDoPaciente: 8 } },
    answers: { [check]: ok() },
    requests: [`${check} tom`, `${config} tom`],
    leadsTo: { kind: 'home' },
  },
  {
    case: 'a clinic that requires a code',
    answers: { [config]: ok(requiresCode) },
    leadsTo: { kind: 'secondFactor' },
  },
  {
    case: 'a mailed link, which needs no further code',
    wayIn: 'link',
    answers: { [config]: ok(requiresCode) },
    leadsTo: { kind: 'home' },
  },

  {
    case: 'terms that are not accepted yet',
    answers: { [terms]: ok(false) },
    requests: firstRequests(2),
    leadsTo: openTerms,
  },
  {
    case: 'the text "true" instead of a value for the terms',
    answers: { [terms]: ok('true') },
    requests: firstRequests(2),
    leadsTo: openTerms,
  },
  {
    case: 'an outage of the terms, which may have been accepted long ago',
    answers: { [terms]: refuse(500, '', true) },
    requests: firstRequests(2),
    leadsTo: { ...unreachable, msg: '' },
  },
  {
    case: 'an outage of the session check',
    wayIn: 'startUp',
    answers: { [check]: refuse(500, 'Erro interno.') },
    requests: firstRequests(1),
    leadsTo: { ...unreachable, msg: 'Erro interno.' },
  },

  {
    case: 'a refused token',
    answers: { [check]: refuse(403, 'Conta bloqueada.') },
    requests: firstRequests(1),
    leadsTo: { ...refused, msg: 'Conta bloqueada.' },
  },
  {
    case: 'a refusal only in the envelope, after a sign-in',
    answers: { [check]: halfRefusal },
    leadsTo: { kind: 'home' },
  },
  {
    case: 'a refusal only in the envelope, for a picked profile',
    wayIn: 'profileChoice',
    answers: { [check]: halfRefusal },
    requests: firstRequests(1),
    leadsTo: refused,
  },
  {
    case: 'a session that the platform has forgotten',
    answers: { [check]: refuse(401, 'Sessão expirada.') },
    requests: firstRequests(1),
    leadsTo: { kind: 'refused', msg: 'Sessão expirada.', isSessionOver: true },
  },
  {
    case: 'the token of another patient',
    answers: { [check]: ok({ ...profile, idDoPaciente: 8 }) },
    requests: firstRequests(1),
    leadsTo: refused,
  },

  {
    case: 'no answer to the session check',
    answers: { [check]: 'offline' },
    requests: firstRequests(1),
    leadsTo: unreachable,
  },
  {
    case: 'no answer about the terms',
    answers: { [terms]: 'offline' },
    requests: firstRequests(2),
    leadsTo: unreachable,
  },
  { case: 'no configuration', answers: { [config]: 'offline' }, leadsTo: unreachable },
  { case: 'an empty configuration', wayIn: 'startUp', answers: { [config]: ok({}) }, leadsTo: unreachable },
  {
    case: 'a refused configuration',
    wayIn: 'profileChoice',
    answers: { [config]: refuse(500) },
    leadsTo: unreachable,
  },
])(
  'returns the right result for $case',
  async ({ wayIn = 'signIn', candidate, answers, requests = firstRequests(3), leadsTo }) => {
    const platform = fakePlatform({ ...goodAnswers, ...answers });

    expect(await pass(wayIn, candidate)).toEqual(leadsTo);

    expect(platform.log()).toEqual(requests);
  },
);

it('puts the admitted patient in use, and stores the e-mail address for the second factor', async () => {
  fakePlatform({ ...goodAnswers, [config]: ok(requiresCode) });

  await pass('profileChoice');

  expect(store.getState()).toMatchObject({
    auth: { token: 'ana', signed: true },
    user: { user: { paciente: { id: 7 }, refreshToken: 'r-ana' }, multiUserLength: 2 },
    chosenClinic: { chosenClinic: profile, clinicToken: 'ana' },
    mfa: { data: { mfaActive: true, userAuthenticated: false, userEmail: 'a**@example.com' } },
  });
});

it.each<[WayIn, object]>([
  ['startUp', { kind: 'secondFactor' }],
  ['profileChoice', unreachable],
])(
  'on the way "%s", an outage of a configuration that has required a code leads to %j',
  async (wayIn, leadsTo) => {
    store.dispatch(chosenClinicc(profile, 'yesterday'));
    store.dispatch(storeClinicConfig(requiresCode));
    fakePlatform({ ...goodAnswers, [config]: refuse(500) });

    expect(await pass(wayIn)).toEqual(leadsTo);
  },
);

it('keeps using the session that was renewed during the checks', async () => {
  store.dispatch(chosenClinicc(profile, 'ana'));
  const isNew = ({ token }: { token?: string }) => (token === 'new' ? ok(profile) : refuse(401));
  const platform = fakePlatform({
    ...goodAnswers,
    [check]: isNew,
    'POST R/token/refresh': { httpStatus: 200, body: { accessToken: 'new' } },
  });

  expect(await pass('profileChoice')).toEqual({ kind: 'home' });

  expect(platform.log().slice(-2)).toEqual([`${terms} new`, `${config} new`]);
  expect(store.getState().chosenClinic.clinicToken).toBe('new');
});

it.each<[WayIn, number, string[]]>([
  ['signIn', 1, ['paciente_corporate']],
  ['signIn', 2, ['paciente_operadoras']],
  ['profileChoice', 1, ['Pac_MultiPerfil_CORPORATE']],
  ['termsAccepted', 1, []],
  ['startUp', 1, []],
])('the way "%s" at clinic %d logs the events %j', async (wayIn, id, names) => {
  fakePlatform(goodAnswers);

  await pass(wayIn, {
    entry: { ...entry, usuario: { ...entry.usuario, clinica: { id, produto: 'CORPORATE' } } },
  });

  expect(events()).toEqual(names);
});

it('lets only the newest choice of a profile take effect, and none after a sign-out', async () => {
  const both = ({ token }: { token?: string }) => ok({ idDoPaciente: token === 'tom' ? 8 : 7 });
  fakePlatform({ ...goodAnswers, [check]: both });

  const first = passGate({ entry }, 'profileChoice');
  const second = passGate({ entry: others[0] }, 'profileChoice');
  await jest.advanceTimersByTimeAsync(2000);
  expect(await first).toEqual({ kind: 'overtaken' });
  expect(await second).toEqual({ kind: 'home' });
  expect(store.getState().chosenClinic.clinicToken).toBe('tom');

  const third = passGate({ entry }, 'profileChoice');
  store.dispatch(signOut());
  await jest.advanceTimersByTimeAsync(2000);
  expect(await third).toEqual({ kind: 'overtaken' });
  expect(store.getState().chosenClinic.clinicToken).toBe('');
});

it.each([
  ['signIn', { kind: 'home' }, undefined],
  ['startUp', { kind: 'home' }, false],
  ['profileChoice', { kind: 'home' }, undefined],
] as const)('lets patients of "orquilo" in without any checks: %s', async (wayIn, leadsTo, mfaActive) => {
  jest.resetModules();
  process.env.EXPO_PUBLIC_BRAND = 'orquilo';
  const fresh = {
    ...(require('./sessionGate') as typeof import('./sessionGate')),
    ...(require('@/store') as typeof import('@/store')),
    ...(require('../../../test/fakePlatform') as typeof import('../../../test/fakePlatform')),
  };
  const ofOrquilo = { authorization: 'ana', usuario: entry.usuario };
  fresh.store.dispatch(signInSuccess({ token: 'ana', user: {}, multiUserLength: 1, multiUser: [ofOrquilo] }));
  const platform = fresh.fakePlatform({});

  expect(await fresh.passGate({ entry: ofOrquilo }, wayIn)).toEqual(leadsTo);

  expect(platform.sent).toEqual([]);
  expect(fresh.store.getState().mfa.data.mfaActive).toBe(mfaActive);
  expect(fresh.store.getState().chosenClinic).toEqual({ chosenClinic: entry.usuario, clinicToken: 'ana' });
});
