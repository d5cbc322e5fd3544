import { act, fireEvent, screen } from '@testing-library/react-native';
import { Alert } from 'react-native';
import AppointmentsStack from '@/app/navigators/AppointmentsStack';
import { Unreachable } from '@/components/page/Unreachable';
import type { Appointment } from '@/core/api/types';
import { navigationRef, resetToTarget } from '@/core/navigation';
import type { AppointmentsRoutes, AppointmentsTabParams } from '@/core/navigation/routes/appointments';
import { setClockDelay } from '@/platform/realtime/platformTime';
import { store } from '@/store';
import { appointmentsSuccess } from '@/store/slices/appointments';
import { signOut } from '@/store/slices/auth';
import { chosenClinicc } from '@/store/slices/chosenClinic';
import { storeClinicConfig } from '@/store/slices/clinicConfig';
import { selectScheduled } from '@/store/slices/scheduled';
import { fakePlatform, ok, type Reply, refuse } from '../../../test/fakePlatform';
import { inFront, openScreens, reportSheetsOpen, wait } from '../../../test/openScreens';
import MyAppointments from './list/MyAppointments';

let comeBack = () => {};
jest.mock('@/platform/returns', () => ({
  watchReturns(listener: () => void) {
    comeBack = listener;
    return () => {};
  },
}));

// Records each time that it is rendered, because it must not appear even for a moment.
jest.mock('@/components/page/Unreachable', () => {
  const { Unreachable } = jest.requireActual('@/components/page/Unreachable');
  return { Unreachable: jest.fn(Unreachable) };
});

jest.useFakeTimers();
beforeEach(() => {
  jest.setSystemTime(new Date('2027-03-05T12:00:00-03:00'));
  store.dispatch(signOut());
});

const doctor = { id: 'MEDICO', descricao: 'Médico' };
const today: Appointment = {
  idAtendimento: 5,
  id: 5,
  token: 'five',
  dataAtendimentoFmt: '05/03/2027 18:00',
  nomeProfissional: 'Helena Prado',
  idProfissional: 12,
  tipoProfissional: doctor,
};
const later: Appointment = {
  ...today,
  idAtendimento: 6,
  id: 6,
  dataAtendimentoFmt: '09/03/2027 10:00',
  nomeProfissional: 'Renato Dias',
};
const soon: Appointment = { ...today, idAtendimento: 8, id: 8, dataAtendimentoFmt: '05/03/2027 13:00' };
const unassigned = (missing?: null) => ({
  ...today,
  idAtendimento: missing,
  idProfissional: missing,
  idPreFila: 77,
  dataAtendimentoFmt: '05/03/2027 13:30',
  nomeProfissional: 'Aguardando definição',
});

const lists = {
  'GET P/atendimento/listar/proximos': ok([today, later]),
  'GET P/atendimento/listar/realizados': ok([]),
  'GET P/atendimento/listar/cancelados': ok([]),
  'GET P/atendimento/listar/motivos-cancelamento': ok([{ id: 3, descricao: 'Tenho outro compromisso' }]),
};

const late = (reply: Reply) => () => new Promise<Reply>((answer) => setTimeout(answer, 8000, reply));

const press = async (name: string | RegExp, role: 'button' | 'radio' = 'button') => {
  // The page below a sheet may have a button of the same name. The sheet comes last.
  fireEvent.press(screen.getAllByRole(role, { name }).at(-1) as never);
  // Renders the answer before time moves on, because timers may start only then.
  await wait(0);
  reportSheetsOpen();
  for (const time of [600, 600]) await wait(time);
};

/** Finds the text on any tab of the details, not only on the open one. */
const inAnyTab = (text: string) => screen.queryByText(text, { includeHiddenElements: true });

async function open(routes: Parameters<typeof fakePlatform>[0], params?: AppointmentsTabParams) {
  store.dispatch(chosenClinicc({ idDoPaciente: 7 }, 'ana'));
  const platform = fakePlatform({ ...lists, ...routes });
  await openScreens(
    { BottomTabs: MyAppointments, MyAppointments: AppointmentsStack },
    { name: 'BottomTabs', params },
  );
  return platform;
}
/** All requests except those for the lists. */
const otherRequests = (platform: Awaited<ReturnType<typeof open>>) =>
  platform.sent.filter(({ route }) => !(route in lists)).map(({ route, body }) => [route, body]);

it('the patient confirms one appointment and cancels the other', async () => {
  const platform = await open({
    'POST P/confirmar-atendimento/5': ok(),
    'GET P/atendimento/detalhar/6': ok({ id: 6 }),
    'POST P/atendimento/cancelar': ok(),
  });
  await press('Confirmar consulta');
  await press('Fechar');
  expect(screen.getByRole('button', { name: 'Detalhes da Consulta' })).toBeVisible();
  await press(/^Renato Dias/);
  await press('Cancelar consulta');
  await press(/^Selecione o motivo/);
  await press('Tenho outro compromisso', 'radio');
  await press('Confirmar');
  expect(otherRequests(platform)).toEqual([
    ['POST P/confirmar-atendimento/5', {}],
    ['GET P/atendimento/detalhar/6', undefined],
    ['POST P/atendimento/cancelar', { idAtendimento: 6, motivoCancelamento: 3 }],
  ]);
});

it("today's appointment can be confirmed on a phone with a wrong date, once the platform's time is known", async () => {
  const now = Date.now();
  const day = 24 * 60 * 60 * 1000;
  jest.setSystemTime(now + day);
  await open({});
  expect(screen.queryByRole('button', { name: 'Confirmar consulta' })).toBeNull();
  act(() => setClockDelay(-day));
  await wait(0);
  expect(screen.getByRole('button', { name: 'Confirmar consulta' })).toBeVisible();
  setClockDelay(0);
  jest.setSystemTime(now);
});

it.each([
  ['a confirmation', ok({ flagConsultaConfirmada: true })],
  ['a failure', 'offline' as const],
])('%s that arrives during a call does not interrupt it', async (_, reply) => {
  await open({ 'POST P/confirmar-atendimento/5': ok(), 'GET P/atendimento/detalhar/5': late(reply) });
  await press('Confirmar consulta');
  await press('Detalhes da consulta');
  act(() => resetToTarget({ name: 'Vonage' }));
  jest.spyOn(Alert, 'alert').mockClear();
  await wait(8000);
  expect(inFront()[0]).toBe('Vonage');
  expect(Alert.alert).not.toHaveBeenCalled();
});

it('the patient can reschedule an appointment even if the clinic blocks that after a call test', async () => {
  store.dispatch(storeClinicConfig({ flagBloqueiaReagendamentoAtendimento: true }));
  await open({ 'GET P/profissional/detalhar/12': ok({}) });
  await press('Reagendar consulta');
  expect(inFront()[0]).toBe('Schedule');
  expect(selectScheduled(store.getState())).toMatchObject({
    rescheduleAppointmentToken: 'five',
    professionalData: { id: 12, nome: 'Helena Prado' },
  });
});

it.each([
  ['without a list', ok(null)],
  ['with HTTP 204', { httpStatus: 204, body: '' }],
])('a patient without appointments is told so if the platform answers %s', async (_, reply) => {
  store.dispatch(signOut());
  await open({
    'GET P/atendimento/listar/proximos': reply,
    'GET P/atendimento/listar/realizados': reply,
  });
  expect(inAnyTab('Você não tem consultas agendadas')).toBeTruthy();
  expect(inAnyTab('Você ainda não realizou nenhuma consulta')).toBeTruthy();
});

it.each([
  ['leaves out', undefined],
  ['sends as null', null],
])('the details open for a booking without a professional, whose id the platform %s', async (_, missing) => {
  const platform = await open({
    'GET P/atendimento/listar/proximos': ok([unassigned(missing)]),
    'GET P/atendimento/detalhar/prefila/77': ok({ id: missing }),
  });
  await press('Detalhes da Consulta');
  // Without a professional, nobody could receive a file.
  fireEvent.press(screen.getByText('Seus anexos', { includeHiddenElements: true }));
  expect(inAnyTab('Nenhum arquivo anexado')).toBeTruthy();
  expect(inAnyTab('Anexar arquivos')).toBeNull();
  await press('Testar chamada');
  expect(inFront()[0]).toBe('CallTest');
  expect(otherRequests(platform)).toEqual([['GET P/atendimento/detalhar/prefila/77', undefined]]);
});

it.each([
  ['the usual text', 'Aguardando definição'],
  ['a translated text', 'To be defined'],
  ['nothing', undefined],
])(
  'cancels a booking without a professional if the platform sends %s instead of a name',
  async (_, nomeProfissional) => {
    const platform = await open({
      'GET P/atendimento/listar/proximos': ok([{ ...unassigned(), nomeProfissional }]),
    });
    await press('Cancelar consulta');
    await press(/^Selecione o motivo/);
    await press('Tenho outro compromisso', 'radio');
    await press('Confirmar');
    expect(otherRequests(platform)).toEqual([
      [expect.stringMatching(/^GET P\/atendimento\/cancelar\/token\/77\b/), undefined],
    ]);
  },
);

it('moves the appointment that was chosen last, even if the platform has not answered about the first one', async () => {
  const other = { ...soon, token: 'eight', idProfissional: 13 };
  await open({
    'GET P/atendimento/listar/proximos': ok([today, other]),
    'GET P/profissional/detalhar/12': late(ok({})),
    'GET P/profissional/detalhar/13': late(ok({})),
  });
  // The appointment at 18:00 is the last one.
  for (const button of screen.getAllByRole('button', { name: 'Reagendar consulta' })) {
    fireEvent.press(button);
    await wait(1000);
  }
  // The app renders each answer on its own, as on a phone.
  for (const time of [6500, 1000]) await wait(time);
  expect(inFront()[0]).toBe('Schedule');
  expect(selectScheduled(store.getState()).rescheduleAppointmentToken).toBe('five');
});

it.each<[what: string, taps: string[], remains: string]>([
  [
    'the free times, over the reasons for a cancellation',
    ['Reagendar consulta', 'Cancelar consulta'],
    'Confirmar',
  ],
  ['the details', ['Confirmar consulta', 'Detalhes da consulta', 'Fechar'], 'Detalhes da Consulta'],
  [
    'the call test',
    ['Detalhes da Consulta', 'Testar chamada', 'Como a consulta será iniciada?'],
    'Testar chamada',
  ],
])('does not open %s if the patient has tapped something else since', async (_, taps, remains) => {
  await open({
    'GET P/atendimento/listar/proximos': ok([
      { ...soon, flagConsultaConfirmada: taps[0] === 'Detalhes da Consulta' },
    ]),
    'POST P/confirmar-atendimento/8': ok(),
    'GET P/atendimento/detalhar/8': late(ok({ id: 8, flagConsultaConfirmada: true })),
    'GET P/profissional/detalhar/12': late(ok({})),
  });
  for (const tap of taps) await press(tap);
  const before = inFront();
  await wait(8000);
  expect(inFront()).toEqual(before);
  expect(screen.getByRole('button', { name: remains })).toBeVisible();
});

it.each([
  ['a confirmation', 'Confirmar consulta'],
  ['the record of an appointment', /^Renato Dias/],
])('does not report the failure of %s above another screen', async (_, name) => {
  await open({
    'POST P/confirmar-atendimento/5': late('offline'),
    'GET P/atendimento/detalhar/6': late(refuse(500)),
  });
  await press(name);
  act(() => navigationRef.navigate('FAQ'));
  jest.spyOn(Alert, 'alert').mockClear();
  await wait(8000);
  expect(Alert.alert).not.toHaveBeenCalled();
});

it('a late confirmation changes the card, but does not cover the reasons for a cancellation', async () => {
  await open({ 'POST P/confirmar-atendimento/5': late(ok()) });
  await press('Confirmar consulta');
  await press('Cancelar consulta');
  await wait(8000);
  expect(screen.getByRole('button', { name: /^Selecione o motivo/ })).toBeVisible();
  expect(screen.queryByText('Sua consulta foi confirmada')).toBeNull();
  await press('Voltar');
  expect(screen.getByRole('button', { name: 'Detalhes da Consulta' })).toBeVisible();
});

describe('a link from an e-mail', () => {
  const link = { appointmentIdMagicLink: '6', isConfirmSchedule: true, index: 0 };
  const openedId = () => (inFront()[1] as AppointmentsRoutes['Details']).appointment?.idAtendimento;

  it('waits until the patient has closed the details of another appointment', async () => {
    const finished = { ...today, dataAtendimentoFmt: '01/03/2027 10:00' };
    await open(
      {
        'GET P/atendimento/listar/proximos': late(ok([later])),
        'GET P/atendimento/listar/realizados': ok([finished]),
        'GET P/atendimento/detalhar/5': ok({ id: 5 }),
        'GET P/atendimento/detalhar/6': ok({ id: 6 }),
      },
      link,
    );
    // The pages do not scroll in tests, so this list stays hidden beside the first one.
    fireEvent.press(screen.getByText('Helena Prado', { includeHiddenElements: true }));
    for (const time of [8000, 500]) await wait(time);
    expect(openedId()).toBe(5);
    act(() => navigationRef.goBack());
    await wait(500);
    expect(openedId()).toBe(6);
  });

  it('opens an appointment of an earlier list at once', async () => {
    store.dispatch(appointmentsSuccess([later], [], [later]));
    await open({ 'GET P/atendimento/listar/proximos': late(ok([later])) }, link);
    expect(openedId()).toBe(6);
  });

  it('asks whether the patient will come, and a late answer does not close the reasons for a cancellation', async () => {
    const record = { id: 6, dataAtendimento: '09/03/2027', horaAtendimento: '10:00' };
    await open(
      {
        'GET P/atendimento/detalhar/6': [ok(record), ok({ ...record, flagConsultaConfirmada: true })],
        'POST P/confirmar-atendimento/6': late(ok()),
      },
      link,
    );
    await wait(1000);
    expect(screen.getByText('10:00 (Horário de Brasília)')).toBeVisible();

    await press('Confirmar consulta');
    expect(screen.getByRole('button', { name: 'Fechar' })).toBeDisabled();
    await press('Cancelar consulta');
    for (const time of [8000, 1000]) await wait(time);
    await press('Voltar');
    expect(screen.getByText('Sua consulta foi confirmada')).toBeVisible();
    expect(screen.getByRole('button', { name: 'Confirmar consulta' })).toBeDisabled();
  });
});

it('reports a lost connection only after a request has failed, not while the tab opens', async () => {
  jest.mocked(Unreachable).mockClear();
  await open({ 'GET P/atendimento/listar/proximos': late('offline') });
  expect(Unreachable).not.toHaveBeenCalled();
  await wait(8000);
  expect(Unreachable).toHaveBeenCalled();
});

it('after a night, appointments of yesterday are no longer listed as those of today', async () => {
  await open({ 'GET P/atendimento/listar/proximos': [ok([today, later]), ok([later])] });
  expect(screen.getByText('Hoje você tem 1 consulta')).toBeVisible();
  jest.setSystemTime(new Date('2027-03-06T07:00:00-03:00'));
  act(comeBack);
  await wait(0);
  expect(screen.queryByText(/^Hoje você tem/)).toBeNull();
});
