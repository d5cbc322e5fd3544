import { fireEvent, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { selectIsWaiting } from '@/flows/queue/isWaiting';
import { store } from '@/store';
import { storeAttachment } from '@/store/slices/attachments';
import { sessionEnded } from '@/store/slices/auth';
import { chosenClinicc } from '@/store/slices/chosenClinic';
import { setFirebaseImediateAppointments } from '@/store/slices/firebaseImediateAppointments';
import { setFirebaseScheduleAppointments } from '@/store/slices/firebaseScheduleAppointments';
import { selectIsCancelling, selectRescheduleModal } from '@/store/slices/rescheduleModal';
import { storeTriageFlowToken } from '@/store/slices/triage';
import { fakePlatform, ok, refuse } from '../../../test/fakePlatform';
import { inFront, openScreens, reportSheetsOpen, wait } from '../../../test/openScreens';
import { ButtonCancelAppointment } from './ButtonCancelAppointment';

type Props = ComponentProps<typeof ButtonCancelAppointment>;

const reasons = 'GET P/atendimento/listar/motivos-cancelamento';
const queued = 'GET P/atendimento/cancelar/imediato/55/2?_=0';
const booked = 'POST P/atendimento/cancelar';
const unassigned = 'GET P/atendimento/cancelar/token/77?_=0';

const list = ok([
  { id: 1, descricao: 'Estou melhor' },
  { id: 2, descricao: 'Foi engano' },
]);
const failed = 'Houve uma falha ao tentar cancelar o seu agendamento. Por favor, tente novamente';

let patientId = 0;
const choosePatient = () => {
  patientId += 1;
  store.dispatch(chosenClinicc({ paciente: { id: patientId } }, `token ${patientId}`));
};

beforeEach(() => {
  jest.useFakeTimers({ now: 0 });
  choosePatient();
  store.dispatch(storeTriageFlowToken('triage'));
  store.dispatch(storeAttachment([{ idAnexo: 'a' }]));
});

afterEach(() => jest.useRealTimers());

async function open(routes: Parameters<typeof fakePlatform>[0], props: Props = { idProtocol: 55 }) {
  const platform = fakePlatform({ [reasons]: list, ...routes });
  await openScreens({ WaitingRoom: () => <ButtonCancelAppointment {...props} /> }, { name: 'WaitingRoom' });
  // Requests that change data have the current time in their address, so that no cache answers them. Here it is 0.
  jest.setSystemTime(0);
  return platform;
}

async function press(name: string | RegExp, role = 'button') {
  fireEvent.press(screen.getByRole(role as 'button', { name }));
  // A sheet that opens after an answer starts its animation only then, so the time passes in steps.
  for (const time of [0, 550, 550]) await wait(time);
  jest.setSystemTime(0);
}

async function openSheet() {
  fireEvent.press(screen.getByRole('button', { name: 'Cancelar consulta' }));
  await wait(0);
  reportSheetsOpen();
  await wait(550);
}

async function cancel(reason = 'Foi engano') {
  await openSheet();
  await press(/Selecione/);
  await press(reason, 'radio');
  await press('Confirmar');
}

const kept = () => {
  const { triage, attachments } = store.getState();
  return [triage.triageToken, attachments.attachments.length];
};

it.each<[about: string, props: Props, route: string, left: [string, number]]>([
  ['a place in the queue, with its triage and files', { idProtocol: 55, idAttendance: 66 }, queued, ['', 0]],
  ['a booked appointment', { scheduled: true, idProtocol: 55, idAttendance: 66 }, booked, ['', 1]],
  [
    'a booking that has no professional yet',
    { scheduled: true, idAttendance: 66, attendanceToken: 77, professionalName: 'Aguardando definição' },
    unassigned,
    ['', 1],
  ],
])('cancels %s', async (_, props, route, left) => {
  const cancelRedirect = jest.fn();
  const platform = await open({ [route]: ok() }, { ...props, cancelRedirect });
  await cancel();

  const lists = ['GET P/atendimento/listar/proximos', 'GET P/atendimento/listar/cancelados'];
  const reload = route === queued ? [] : lists;
  expect(platform.log()).toEqual([reasons, route, ...reload].map((each) => `${each} token ${patientId}`));
  if (route === booked) {
    expect(platform.sent[1]?.body).toEqual({ idAtendimento: 66, motivoCancelamento: 2 });
  }
  expect(kept()).toEqual(left);
  expect(cancelRedirect).toHaveBeenCalledTimes(1);
  expect(selectRescheduleModal(store.getState())).toMatchObject({ isVisible: true, reasons: 'Foi engano' });
});

it.each([
  [
    'a place in the queue',
    { idProtocol: 55 },
    queued,
    setFirebaseImediateAppointments([['filaAtendimento', { status: 'AGUARDANDO_ATENDIMENTO' }]]),
  ],
  [
    'an appointment that has begun',
    { scheduled: true, idAttendance: 66 },
    booked,
    setFirebaseScheduleAppointments([['66', { filaAtendimento: { status: 'ATENDIMENTO_INICIADO' } }]]),
  ],
])(
  'ends the waiting for %s at once, before the database reports it',
  async (_, props, route, databaseReport) => {
    store.dispatch(databaseReport);
    expect(selectIsWaiting(store.getState())).toBe(true);
    await open({ [route]: ok() }, props);
    await cancel();
    expect(selectIsWaiting(store.getState())).toBe(false);
  },
);

it('shows why the platform refuses, and keeps the triage and its files', async () => {
  await open({ [queued]: refuse(400, 'A consulta já começou.') });
  await cancel();

  expect(screen.getByText(/A consulta já começou/)).toBeVisible();
  expect(kept()).toEqual(['triage', 1]);
  expect(selectIsCancelling(store.getState())).toBe(false);
});

it.each<[string, Parameters<typeof fakePlatform>[0], Props]>([
  ['succeeds', { [queued]: ['offline', ok()] }, { idProtocol: 55 }],
  [
    'finds the appointment already cancelled',
    {
      [booked]: ['offline', refuse(404, 'Não encontramos esta consulta.')],
      'GET P/atendimento/listar/cancelados': ok([{ idAtendimento: 66 }]),
    },
    { scheduled: true, idAttendance: 66 },
  ],
  [
    'finds the booking without a professional already cancelled',
    {
      [unassigned]: ['offline', refuse(404, 'Não encontramos esta consulta.')],
      'GET P/atendimento/listar/cancelados': ok([{ idPreFila: 77 }]),
    },
    { scheduled: true, attendanceToken: 77 },
  ],
])('keeps the chosen reason after a lost answer, and the second try %s', async (_, routes, props) => {
  await open(routes, props);
  await cancel();
  expect(screen.getByText(failed)).toBeVisible();
  expect(selectIsCancelling(store.getState())).toBe(false);

  await press('Confirmar');
  expect(selectRescheduleModal(store.getState()).isVisible).toBe(true);
});

it.each([
  ['at once if the app knows it', () => store.dispatch(sessionEnded({})), () => press('Cancelar consulta')],
  ['after the platform has refused the request', () => {}, cancel],
])('opens the login if the session has ended: %s', async (_, happens, act) => {
  store.dispatch(
    setFirebaseImediateAppointments([['filaAtendimento', { status: 'AGUARDANDO_ATENDIMENTO' }]]),
  );
  await open({ [queued]: refuse(401) });
  happens();
  await act();
  expect(inFront()).toEqual(['Auth', { screen: 'Login' }]);
});

it('opens again after a cancellation if the appointment is still on the screen', async () => {
  await open({ [queued]: ok() });
  await cancel();
  expect(screen.queryByRole('button', { name: 'Confirmar' })).toBeNull();
  await openSheet();
  expect(screen.getByRole('button', { name: 'Confirmar' })).toBeVisible();
});

it('asks for a reason if the patient removes the choice', async () => {
  const platform = await open({});
  await openSheet();
  expect(screen.getByRole('button', { name: 'Confirmar' })).toBeDisabled();
  await press(/Selecione/);
  await press('Selecione', 'radio');
  await press('Confirmar');

  expect(screen.getByText(/O motivo do cancelamento é obrigatório/)).toBeVisible();
  expect(platform.sent).toHaveLength(1);
});

it('reports that the reasons failed to load only when the patient wants to cancel, and loads them again', async () => {
  await open({ [reasons]: ['offline', 'offline', list] });
  expect(screen.queryByText(/Houve uma falha/)).toBeNull();

  await press('Cancelar consulta');
  expect(screen.getByText(/Houve uma falha/)).toBeVisible();
  await press('Ok');
  await press('Cancelar consulta');
  expect(screen.getByRole('button', { name: /Selecione/ })).toBeVisible();
});

it('does not report failed reasons after the patient has closed the sheet', async () => {
  await open({ [reasons]: () => new Promise((lose) => setTimeout(lose, 10_000, 'offline')) });
  await openSheet();
  await press('Voltar');
  await wait(12_000);
  expect(screen.queryByText(/Houve uma falha/)).toBeNull();
});

describe('when another patient is chosen', () => {
  /** Chooses the next patient, who has started their own triage. */
  const chooseNext = () => {
    choosePatient();
    store.dispatch(storeTriageFlowToken('hers'));
  };

  it.each([
    ['while the request runs', () => ok(void chooseNext())],
    ['right after the answer', () => ok(void setTimeout(chooseNext, 100))],
  ])('%s: shows them no confirmation, and keeps their triage', async (_, answer) => {
    await open({ [queued]: answer });
    await cancel();
    expect(selectRescheduleModal(store.getState())).toMatchObject({ isVisible: false, reasons: '' });
    expect(kept()[0]).toBe('hers');
  });
});
