import { Alert } from 'react-native';
import { store } from '@/store';
import { fakePlatform, ok, refuse } from '../../../test/fakePlatform';
import { appointmentsRequest, selectAppointments } from '../slices/appointments';
import { signInSuccess, signOut } from '../slices/auth';
import { chosenClinicc } from '../slices/chosenClinic';
import { creditCardListRequest } from '../slices/creditCardList';
import { getSimptoms } from '../slices/simptoms';
import { getUserDetails } from '../slices/userDetails';
import { loadClinicConfig } from '.';
import { arrangeUpcoming } from './upcoming';

const config = 'GET P/clinica/configuracoes/';
const mother = { idDoPaciente: 6, paciente: { id: 6 } };
const child = { idDoPaciente: 7, paciente: { id: 7 } };
const family = [mother, child].map((usuario) => ({ token: `token-${usuario.idDoPaciente}`, usuario }));

const settle = () => new Promise((done) => setTimeout(done, 10));
const state = () => store.getState();

beforeEach(() => {
  store.dispatch(signOut());
  store.dispatch(signInSuccess({ token: 'token-6', user: {}, multiUserLength: 2, multiUser: family }));
  store.dispatch(chosenClinicc(mother, 'token-6'));
});

describe('the clinic configuration', () => {
  const psychologist = { id: 'PSICOLOGO', habilitado: true };
  const doctor = { id: 'MEDICO', habilitado: true };
  const clinic = {
    servicoPsicologia: psychologist,
    servicoEnfermagem: { id: 'ENFERMEIRO', habilitado: false },
    servicoMedico: doctor,
  };

  it.each([
    [
      'contains the enabled services in their fixed order',
      ok(clinic),
      'loaded',
      clinic,
      [doctor, psychologist],
    ],
    ['is null after a refusal', refuse(403), 'failed', null, []],
    ['is empty without an answer', 'offline' as const, 'failed', {}, {}],
  ])('%s', async (_, reply, outcome, clinicData, clinicServices) => {
    fakePlatform({ [config]: reply });

    expect(await loadClinicConfig('token-6')).toBe(outcome);
    expect(state().clinicConfig).toEqual({ clinicData, clinicServices, loading: false });
  });

  it.each([
    ['the connection is lost', 'offline' as const],
    ['the server fails', refuse(500)],
  ])('keeps its former value when %s', async (_, reply) => {
    fakePlatform({ [config]: [ok(clinic), reply] });
    await loadClinicConfig('token-6');

    expect(await loadClinicConfig('token-6')).toBe('failed');
    expect(state().clinicConfig).toMatchObject({ clinicData: clinic, loading: false });
  });

  it('is accepted if it was requested before its patient was chosen', async () => {
    fakePlatform({ [config]: ok(clinic) });

    const outcome = loadClinicConfig('token-7');
    store.dispatch(chosenClinicc(child, 'token-7'));

    expect(await outcome).toBe('loaded');
    expect(state().clinicConfig.clinicData).toEqual(clinic);
  });

  it.each<[string, () => void]>([
    ['a sign-out', () => store.dispatch(signOut())],
    ['a change of patient', () => store.dispatch(chosenClinicc(child, 'token-7'))],
    ['a request for another clinic', () => void loadClinicConfig('token-7')],
  ])('is dropped after %s', async (_, overtake) => {
    fakePlatform({ [config]: ({ token }) => (token === 'token-6' ? ok(clinic) : refuse(500)) });

    const outcome = loadClinicConfig('token-6');
    overtake();

    expect(await outcome).toBe('overtaken');
    await settle();
    expect(state().clinicConfig.clinicData).not.toEqual(clinic);
    expect(state().clinicConfig.loading).toBe(false);
  });

  it('is requested once for two simultaneous calls, which both get the outcome', async () => {
    const platform = fakePlatform({ [config]: ok(clinic) });

    const outcomes = await Promise.all([loadClinicConfig('token-6'), loadClinicConfig('token-6')]);

    expect(outcomes).toEqual(['loaded', 'loaded']);
    expect(platform.sent).toHaveLength(1);
  });
});

describe('upcoming appointments', () => {
  const at = (dataAtendimentoFmt: string) => ({ dataAtendimentoFmt });

  it.each([
    [
      '2024-03-25T15:00:00Z',
      ['25/03/2024 08:00', '25/03/2024 14:05'],
      ['24/03/2024 09:30', '01/04/2024 07:00'],
    ],
    // In Belém, this is 23:30 on the 24th.
    [
      '2024-03-25T02:30:00Z',
      ['24/03/2024 09:30'],
      ['25/03/2024 08:00', '25/03/2024 14:05', '01/04/2024 07:00'],
    ],
  ])('are sorted and divided into today and later: %s', (now, today, next) => {
    const list = ['01/04/2024 07:00', '25/03/2024 14:05', '24/03/2024 09:30', '25/03/2024 08:00'].map(at);

    expect(arrangeUpcoming(list, Date.parse(now))).toEqual({
      appointments: ['24/03/2024 09:30', '25/03/2024 08:00', '25/03/2024 14:05', '01/04/2024 07:00'].map(at),
      today: today.map(at),
      next: next.map(at),
    });
  });

  it('treats an entry without a date as a failure and ends the loading state', async () => {
    fakePlatform({ 'GET P/atendimento/listar/proximos': ok([at('01/01/2024 10:00'), {}]) });
    store.dispatch(appointmentsRequest());
    await settle();
    expect(state().appointments).toMatchObject({ appointments: null, loading: false });
  });

  it('come from the newest request, and stay after a failure', async () => {
    const route = 'GET P/atendimento/listar/proximos';
    const late = () =>
      new Promise<ReturnType<typeof ok>>((done) => setTimeout(done, 5, ok([at('01/01/2024 10:00')])));
    fakePlatform({ [route]: [late, ok([at('02/01/2024 10:00')]), 'offline'] });

    store.dispatch(appointmentsRequest());
    store.dispatch(appointmentsRequest());
    await settle();
    store.dispatch(appointmentsRequest());
    await settle();

    expect(selectAppointments(state())).toEqual([at('02/01/2024 10:00')]);
    expect(state().appointments.loading).toBe(false);
  });
});

it('answers for the mother are dropped after a change to her child', async () => {
  fakePlatform({
    'GET R/paciente/detalhar/6': ok({ nome: 'Ana' }),
    'GET P/financeiro/cartoes/listar': ok([{ id: 1 }]),
  });

  store.dispatch(getUserDetails(6, 'token-6'));
  store.dispatch(creditCardListRequest());
  store.dispatch(chosenClinicc(child, 'token-7'));
  await settle();

  expect(state().userDetails.userDetails?.nome).toBe('');
  expect(state().creditCardList).toEqual({ creditCardList: [], loading: false });
});

it.each([
  ['a refusal', refuse(403)],
  ['an empty answer', ok(null)],
])('%s keeps the record, because the next booking needs its address and phone number', async (_, reply) => {
  const record = { id: 6, email: 'ana@example.com' };
  fakePlatform({ 'GET R/paciente/detalhar/6': [ok(record), reply] });
  for (let visit = 0; visit < 2; visit++) {
    store.dispatch(getUserDetails(6, 'token-6'));
    await settle();
  }
  expect(state().userDetails.userDetails).toEqual(record);
});

it('a record without an answer is requested again, but only while no record is known', async () => {
  jest.useFakeTimers();
  const record = { id: 6, nome: 'Ana Souza' };
  const platform = fakePlatform({
    'GET R/paciente/detalhar/6': ['offline', refuse(503), ok(record), 'offline'],
  });
  store.dispatch(getUserDetails(6, 'token-6'));
  await jest.advanceTimersByTimeAsync(10_000);
  expect(state().userDetails.userDetails).toEqual(record);
  store.dispatch(getUserDetails(6, 'token-6'));
  await jest.advanceTimersByTimeAsync(60_000);
  expect(platform.sent).toHaveLength(4);
  jest.useRealTimers();
});

it('a failed request for the symptom catalogue shows an alert and keeps the old catalogue', async () => {
  const show = jest.spyOn(Alert, 'alert').mockImplementation();
  fakePlatform({ 'GET P/util/sintoma/listar/MEDICO/': [ok([{ id: 1 }]), 'offline'] });

  for (let visit = 0; visit < 2; visit++) {
    store.dispatch(getSimptoms('token-6'));
    await settle();
  }

  expect(show).toHaveBeenCalledTimes(1);
  expect(show).toHaveBeenCalledWith(
    'Falha na requisição!',
    undefined,
    [expect.anything()],
    expect.anything(),
  );
  expect(state().simptoms.simptoms).toEqual([{ id: 1 }]);
});
