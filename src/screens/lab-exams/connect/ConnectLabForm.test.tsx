import { act, fireEvent, screen } from '@testing-library/react-native';
import { navigationRef } from '@/core/navigation';
import { store } from '@/store';
import { chosenClinicc } from '@/store/slices/chosenClinic';
import { fakePlatform, ok } from '../../../../test/fakePlatform';
import { inFront, openScreens, reportSheetsOpen, wait } from '../../../../test/openScreens';
import ConnectLabForm from './ConnectLabForm';

jest.useFakeTimers();

const connect = 'POST P/exames-laboratoriais/lirta/connect';
const record = {
  id: 7,
  cpf: '52998224725',
  cpfFmt: '529.982.247-25',
  dataNascimento: '1969-12-05',
  dataNascimentoFmt: '05/12/1969',
};

async function open(answer: Parameters<typeof fakePlatform>[0][string]) {
  store.dispatch(chosenClinicc({ idDoPaciente: 7 }, 'ana'));
  const platform = fakePlatform({
    'GET R/paciente/detalhar/7': ok(record),
    'GET P/exames-laboratoriais/lirta/lab': ok([{ code: 'CEN', name: 'Lab Centro' }]),
    [connect]: answer,
  });
  await openScreens({ ConnectLabForm }, { name: 'BottomTabs' }, { name: 'ConnectLabForm' });
  await wait(1500);
  reportSheetsOpen();
  fireEvent.press(screen.getByRole('button', { name: 'Fechar' }));
  await wait(700);
  return () => platform.sent.filter(({ route }) => route === connect).map(({ body }) => body);
}

it('sends the data on file, and opens the results after a call has ended', async () => {
  const sent = await open(() => new Promise((done) => setTimeout(done, 1000, ok(true))));
  fireEvent(screen.getByLabelText('Laboratório'), 'focus');
  fireEvent.press(screen.getByRole('checkbox', { name: 'Lab Centro' }));
  fireEvent(screen.getByLabelText('Data de nascimento'), 'submitEditing');
  expect(sent()).toEqual([]);
  fireEvent.changeText(screen.getByPlaceholderText('7QW4RT9ZXE'), 'exame123');
  fireEvent.press(screen.getByRole('checkbox', { name: /^Declaro/ }));
  fireEvent(screen.getByLabelText('Data de nascimento'), 'submitEditing');
  await wait(100);
  expect(sent()).toEqual([
    {
      idpaciente: 7,
      cpf: record.cpf,
      dataNascimento: record.dataNascimento,
      passwd: 'exame123',
      labList: ['CEN'],
    },
  ]);

  // The support chat stands in for the call: the form waits while any other screen is on top.
  act(() => navigationRef.navigate('Zendesk' as never));
  await wait(2000);
  expect(inFront()[0]).toBe('Zendesk');
  act(() => navigationRef.goBack());
  await wait(100);
  expect(inFront()).toEqual(['BottomTabs', { screen: 'LabExamsDashboard' }]);
});

it('shows an error for a laboratory that was typed but not chosen', async () => {
  await open(ok(true));
  const field = screen.getByLabelText('Laboratório');
  fireEvent(field, 'focus');
  fireEvent.changeText(field, 'lab centro');
  fireEvent(field, 'submitEditing');
  expect(screen.getByText('Escolha o laboratório na lista.')).toBeTruthy();
  fireEvent(field, 'focus');
  fireEvent.press(screen.getByRole('button', { name: 'Lab Centro' }));
  fireEvent(field, 'submitEditing');
  expect(screen.queryByText('Escolha o laboratório na lista.')).toBeNull();
});
