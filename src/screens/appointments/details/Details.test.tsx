import { fireEvent, screen } from '@testing-library/react-native';
import { store } from '@/store';
import { chosenClinicc } from '@/store/slices/chosenClinic';
import { fakePlatform, ok } from '../../../../test/fakePlatform';
import { openScreens, wait } from '../../../../test/openScreens';
import Details from './Details';

const appointment = { idAtendimento: 5, nomeProfissional: 'Helena Prado' };
const record = {
  id: 5,
  parecerDoMedico: 'Beba bastante água.',
  anexosProfissional: [{ codigoAnexo: 1, descricao: 'Receita' }],
};

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

it('a lost answer is not taken for a consultation without guidance and files', async () => {
  store.dispatch(chosenClinicc({ idDoPaciente: 7 }, 'ana'));
  fakePlatform({ 'GET P/atendimento/detalhar/5': ['offline', ok(record)] });
  await openScreens(
    { MyAppointments: Details },
    { name: 'MyAppointments', params: { appointment, type: 'finished' } },
  );
  await wait(1000);
  expect(screen.getByText('Helena Prado')).toBeTruthy();
  expect(screen.queryByText(/^(Não há orientações|Nenhum arquivo)/)).toBeNull();

  fireEvent.press(screen.getByRole('button', { name: 'Tentar novamente' }));
  await wait(1000);
  expect(screen.getByText('Beba bastante água.')).toBeTruthy();
  fireEvent.press(screen.getByText('Anexos do profissional', { includeHiddenElements: true }));
  expect(screen.getByText('Receita', { includeHiddenElements: true })).toBeTruthy();
});
