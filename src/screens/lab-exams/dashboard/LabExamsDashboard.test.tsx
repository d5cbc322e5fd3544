import { act, fireEvent, screen } from '@testing-library/react-native';
import { secureStore } from '@/platform/secureStore';
import { store } from '@/store';
import { chosenClinicc } from '@/store/slices/chosenClinic';
import { fakePlatform, ok, refuse } from '../../../../test/fakePlatform';
import { openScreens, wait } from '../../../../test/openScreens';
import LabExamsDashboard from './LabExamsDashboard';

jest.useFakeTimers();

const status = 'GET P/exames-laboratoriais/lirta/status-integracao/';
const labs = 'GET P/exames-laboratoriais/lirta/lab';
const exams = 'GET P/exames-laboratoriais/lirta/exames/';
const record = '@rudovevivuve:connectedLabs';

const blood = { code: '1', laboratorioExame: 'Lab', descricaoExame: 'Hemograma' };

async function open(answers: Parameters<typeof fakePlatform>[0]) {
  store.dispatch(chosenClinicc({ idDoPaciente: 7 }, 'ana'));
  const platform = fakePlatform({ [labs]: ok([]), ...answers });
  // The tab stands in for any screen of the home.
  await openScreens({ HealthHome: LabExamsDashboard }, { name: 'HealthHome' });
  await wait(1000);
  return () => platform.sent.filter(({ route }) => route === exams).length;
}

const lost = /Problema com a conexão/;

it.each([
  ['connected laboratories', ok({ status: 'SUCCESS' }), ok([blood]), 'Hemograma'],
  ['nothing released yet', ok({ status: 'EMPTY' }), ok([]), 'Seus exames ainda não foram liberados'],
  ['a refused list', ok({ status: 'SUCCESS' }), refuse(400), 'Seus exames ainda não foram liberados'],
  ['an outage is not "not released"', ok({ status: 'SUCCESS' }), refuse(503), lost],
  ['a lost list', ok({ status: 'SUCCESS' }), 'offline' as const, lost],
  ['a lost status', 'offline' as const, ok([blood]), lost],
  ['trouble at the laboratories', ok({ status: 'ERROR' }), ok([blood]), /^Tente novamente mais tarde/],
])('%s', async (_, statusAnswer, examsAnswer, shown) => {
  await open({ [status]: statusAnswer, [exams]: examsAnswer });
  expect(screen.getByText(shown)).toBeTruthy();
});

it('a password that the laboratory refuses is forgotten, and no results are asked for', async () => {
  await secureStore.write(record, '{}');
  const asked = await open({ [status]: ok({ status: 'UNAUTHORIZED' }) });
  expect(screen.getByText('Houve um erro ao tentar conectar')).toBeTruthy();
  expect(await secureStore.read(record)).toBeNull();
  expect(asked()).toBe(0);
});

it('a connection in progress is asked for again until the results are there', async () => {
  const asked = await open({
    [status]: [ok({ status: 'HOLDING' }), ok({ status: 'HOLDING' }), ok({ status: 'SUCCESS' })],
    [exams]: ok([blood]),
  });
  for (const results of [0, 1]) {
    fireEvent.press(screen.getByRole('button', { name: 'Verificar' }));
    await wait(3000);
    expect(asked()).toBe(results);
  }
  expect(screen.getByText('Hemograma')).toBeTruthy();
});

it('her results leave the screen with her', async () => {
  await open({
    [status]: ok({ status: 'SUCCESS' }),
    [exams]: [ok([blood]), ok([{ ...blood, descricaoExame: 'Do filho' }])],
  });
  act(() => void store.dispatch(chosenClinicc({ idDoPaciente: 8 }, 'tom')));
  expect(screen.queryByText('Hemograma')).toBeNull();
  await wait(1000);
  expect(screen.getByText('Do filho')).toBeTruthy();
});
