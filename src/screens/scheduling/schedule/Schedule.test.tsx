import { act, screen, userEvent } from '@testing-library/react-native';
import { navigationRef } from '@/core/navigation';
import { store } from '@/store';
import { chosenClinicc } from '@/store/slices/chosenClinic';
import {
  selectScheduled,
  storeAttendanceData,
  storeProfessionalData,
  storeProfessionalDetails,
  storeScheduleData,
} from '@/store/slices/scheduled';
import { fakePlatform, ok } from '../../../../test/fakePlatform';
import { inFront, openScreens, wait } from '../../../../test/openScreens';
import Schedule from './Schedule';

let returnToApp = () => {};
jest.mock('@/platform/returns', () => ({
  watchReturns(listener: () => void) {
    returnToApp = listener;
    return () => {};
  },
}));
const comeBack = async () => {
  act(() => returnToApp());
  await wait(0);
};

jest.useFakeTimers({ now: new Date('2027-03-04T12:00:00-03:00') });

beforeEach(() => {
  store.dispatch(chosenClinicc({ idDoPaciente: 7 }, 'ana'));
  store.dispatch(storeScheduleData({}));
});

it('a day without free times shows a message', async () => {
  fakePlatform({
    'GET P/agenda/sem-preferencia/datas-disponiveis?ano=2027&mes=3': ok({ datasDisponiveis: ['2027-03-05'] }),
    'GET P/agenda/sem-preferencia/horarios-disponiveis?data=05-03-2027': ok({ TARDE: [] }),
  });
  await openScreens({ Schedule }, { name: 'Schedule' });
  expect(screen.getByText('Não há horários para o dia selecionado.')).toBeVisible();
  expect(screen.queryByText('Falta preencher: Horários')).toBeNull();
});

it('a time that was taken is no longer offered after a refused booking', async () => {
  fakePlatform({
    'GET P/agenda/sem-preferencia/datas-disponiveis?ano=2027&mes=3': ok({ datasDisponiveis: ['2027-03-05'] }),
    'GET P/agenda/sem-preferencia/horarios-disponiveis?data=05-03-2027': [
      ok({ TARDE: ['14:00', '16:00'] }),
      ok({ TARDE: ['16:00'] }),
    ],
  });
  await openScreens({ Schedule }, { name: 'Schedule' });
  const time = (hour: string) => screen.queryByRole('radio', { name: hour });
  expect(screen.getByText('Falta preencher: Horários')).toBeVisible();
  await userEvent.press(screen.getByRole('radio', { name: '14:00' }));
  expect(screen.queryByText('Falta preencher: Horários')).toBeNull();
  await userEvent.press(screen.getByRole('button', { name: 'Continuar' }));
  expect(inFront()[0]).toBe('Attachment');

  const { scheduleData } = selectScheduled(store.getState());
  act(() => store.dispatch(storeScheduleData({ ...scheduleData, isRefused: true })));
  act(() => navigationRef.goBack());
  await wait(500);
  expect(time('14:00')).toBeNull();
  expect(time('16:00')).not.toBeChecked();
  expect(screen.getByRole('button', { name: 'Continuar' })).toBeDisabled();
});

it('passed times disappear when the patient returns to the app, and the day on the screen stays', async () => {
  const days = ['2027-03-05', '2027-03-08'];
  fakePlatform({
    'GET P/agenda/sem-preferencia/datas-disponiveis?ano=2027&mes=3': [
      ok({ datasDisponiveis: days }),
      ok({ datasDisponiveis: days.toReversed() }),
    ],
    'GET P/agenda/sem-preferencia/horarios-disponiveis?data=05-03-2027': [
      ok({ TARDE: ['14:00', '15:00', '16:00'] }),
      ok({ TARDE: ['15:00', '16:00'] }),
      ok({ TARDE: ['16:00'] }),
    ],
  });
  await openScreens({ Schedule }, { name: 'Schedule' });
  await userEvent.press(screen.getByRole('radio', { name: '15:00' }));
  await comeBack();
  expect(screen.queryByRole('radio', { name: '14:00' })).toBeNull();
  expect(screen.getByRole('radio', { name: '15:00' })).toBeChecked();
  await comeBack();
  expect(screen.queryByRole('radio', { name: '15:00' })).toBeNull();
  expect(screen.getByRole('button', { name: 'Continuar' })).toBeDisabled();
});

it('"Próximo dia" opens the next day even if the platform lists a day twice', async () => {
  fakePlatform({
    'GET P/agenda/sem-preferencia/datas-disponiveis?ano=2027&mes=3': ok({
      datasDisponiveis: ['2027-03-05', '2027-03-05', '2027-03-08'],
    }),
  });
  await openScreens({ Schedule }, { name: 'Schedule' });
  await userEvent.press(screen.getByRole('button', { name: 'Próximo dia' }));
  expect(screen.getByRole('radio', { name: 'segunda-feira, 8 março' })).toBeChecked();
});

it('the card of a professional expands only if there is more information', async () => {
  store.dispatch(storeAttendanceData({ hasPreference: true }));
  store.dispatch(storeProfessionalData({ id: 12, nome: 'Helena Prado' }));
  fakePlatform({
    'GET P/profissional/datas-disponiveis?idProfissional=12&ano=2027&mes=3': ok({ datasDisponiveis: [] }),
  });
  await openScreens({ Schedule }, { name: 'Schedule' });
  expect(screen.queryByRole('button', { name: /Helena Prado/ })).toBeNull();
  act(() => store.dispatch(storeProfessionalDetails({ sobre: 'Atendo com calma.' })));
  await userEvent.press(screen.getByRole('button', { name: /Helena Prado/ }));
  expect(screen.getByText('Atendo com calma.')).toBeVisible();
});
