import { act, screen, userEvent } from '@testing-library/react-native';
import { navigationRef } from '@/core/navigation';
import { store } from '@/store';
import { chosenClinicc } from '@/store/slices/chosenClinic';
import {
  resetScheduled,
  storeAttendanceData,
  storeRescheduleAppointmentToken,
  storeScheduleData,
} from '@/store/slices/scheduled';
import { fakePlatform, ok, refuse } from '../../../../test/fakePlatform';
import { inFront, openScreens, wait } from '../../../../test/openScreens';
import ScheduleConfirmation from './ScheduleConfirmation';

jest.useFakeTimers();

const book = 'POST P/atendimento/novo/agendado/v2';
const move = 'POST P/atendimento/reagendar';
const upcoming = 'GET P/atendimento/listar/proximos';

const confirm = async () => {
  await userEvent.press(screen.getByRole('button', { name: 'Confirmar' }));
  await wait(700);
};

beforeEach(async () => {
  store.dispatch(chosenClinicc({ idDoPaciente: 7 }, 'ana'));
  store.dispatch(resetScheduled());
  store.dispatch(storeAttendanceData({ hasPreference: true, professionalTypeId: 'MEDICO' }));
  store.dispatch(storeScheduleData({ date: '05/03/2027', schedule: '14:00', period: 'Tarde' }));
});
const open = () => openScreens({ Confirmation: ScheduleConfirmation }, { name: 'Confirmation' });

it('an appointment that is moved is not booked a second time', async () => {
  store.dispatch(storeRescheduleAppointmentToken('abc'));
  const platform = fakePlatform({ [move]: ok() });
  await open();
  await confirm();
  expect(platform.sent.map(({ body }) => body)).toEqual([{ data: '05/03/2027 14:00', token: 'abc' }]);
  expect(inFront()[0]).toBe('Resume');
});

it('a move whose answer was lost is not sent again once it is done', async () => {
  store.dispatch(storeRescheduleAppointmentToken('abc'));
  const platform = fakePlatform({
    [move]: 'offline',
    [upcoming]: ok([{ idAtendimento: 9, dataAtendimentoFmt: '05/03/2027 14:00' }]),
  });
  await open();
  await confirm();
  await wait(500);
  await userEvent.press(screen.getByRole('button', { name: 'Ok' }));
  await wait(500);
  await confirm();
  expect(platform.log()).toEqual([`${move} ana`, `${upcoming} ana`]);
  expect(inFront()[0]).toBe('Resume');
});

it('a refusal is told with its reason, and she can try again', async () => {
  const platform = fakePlatform({ [book]: [refuse(400, 'Horário ocupado.'), ok(9)] });
  await open();
  await confirm();
  expect(screen.getByText(/Horário ocupado\./)).toBeTruthy();
  await wait(500);
  await userEvent.press(screen.getByRole('button', { name: 'Ok' }));
  await wait(500);
  await confirm();
  expect(platform.sent).toHaveLength(2);
  expect(inFront()[0]).toBe('Resume');
});

it('nobody leaves while the appointment is being booked, to book and pay it once more', async () => {
  let answer = (_: ReturnType<typeof ok>) => {};
  const late = () =>
    new Promise<ReturnType<typeof ok>>((resolve) => {
      answer = resolve;
    });
  fakePlatform({ [book]: late });
  await openScreens(
    { Confirmation: ScheduleConfirmation },
    { name: 'SchedulePayment' },
    { name: 'Confirmation' },
  );
  await confirm();
  act(() => navigationRef.goBack());
  expect(inFront()[0]).toBe('Confirmation');
  act(() => answer(ok(9)));
  await wait(0);
  expect(inFront()[0]).toBe('Resume');
});

it('after a lost answer the app looks whether the appointment stands there already', async () => {
  const platform = fakePlatform({
    [book]: 'offline',
    [upcoming]: ['offline', ok([{ idAtendimento: 9, dataAtendimentoFmt: '05/03/2027 14:00' }])],
  });
  await open();
  await confirm();
  // She goes back, for another card, and comes again.
  screen.unmount();
  await open();
  await confirm();
  expect(screen.getByText(/Problema com a conexão/)).toBeTruthy();
  await wait(500);
  await userEvent.press(screen.getByRole('button', { name: 'Ok' }));
  await wait(500);
  await confirm();
  expect(platform.log()).toEqual([`${book} ana`, `${upcoming} ana`, `${upcoming} ana`]);
  expect(inFront()[0]).toBe('Resume');
});
