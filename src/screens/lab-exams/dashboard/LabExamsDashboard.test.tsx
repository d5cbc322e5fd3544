import { act, fireEvent, screen } from '@testing-library/react-native';
import { Text as MockText } from 'react-native';
import { ThemeAssets } from '@/core/brand';
import { navigationRef } from '@/core/navigation';
import { downloadFile } from '@/platform/files';
import { secureStore } from '@/platform/secureStore';
import { store } from '@/store';
import { chosenClinicc } from '@/store/slices/chosenClinic';
import { fakePlatform, ok, refuse } from '../../../../test/fakePlatform';
import { openScreens, reportSheetsOpen, wait } from '../../../../test/openScreens';
import LabExamsDashboard from './LabExamsDashboard';

jest.useFakeTimers();
afterEach(() => jest.restoreAllMocks());

// Shows the address instead of the document. A tap on it reports that the address has expired.
jest.mock('@/platform/pdfPage', () => ({
  PdfPage: ({ uri, onFailed }: { uri: string; onFailed: () => void }) => (
    <MockText onPress={onFailed}>{uri}</MockText>
  ),
}));
jest.mock('@/platform/files', () => ({ downloadFile: jest.fn(async () => {}) }));

const status = 'GET P/exames-laboratoriais/lirta/status-integracao/';
const labs = 'GET P/exames-laboratoriais/lirta/lab';
const exams = 'GET P/exames-laboratoriais/lirta/exames/';
const record = '@rudovevivuve:connectedLabs';

const blood = { code: '1', laboratorioExame: 'Lab', descricaoExame: 'Hemograma' };

async function open(answers: Parameters<typeof fakePlatform>[0]) {
  store.dispatch(chosenClinicc({ idDoPaciente: 7 }, 'ana'));
  const platform = fakePlatform({ [labs]: ok([]), ...answers });
  // The dashboard is a tab, and only screens can be opened here. So it takes the place of another screen.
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

const press = async (name: string | RegExp) => {
  fireEvent.press(screen.getByRole('button', { name }));
  // Time for one sheet to close and for another one to open.
  await wait(700);
  reportSheetsOpen();
  await wait(600);
};

it('a result is read under its newest address, and nothing else covers it', async () => {
  const at = (pathS3DownloadFile: string) => ok([{ ...blood, pathS3DownloadFile }]);
  await open({
    [status]: ok({ status: 'SUCCESS' }),
    [exams]: [at('https://files.example/old'), at('https://files.example/new'), ok([])],
  });
  await press(/Hemograma/);
  await press('Aplicar');
  fireEvent.press(screen.getByText('https://files.example/old'));
  await wait(100);
  fireEvent.press(screen.getByText('https://files.example/new'));
  await wait(100);
  expect(screen.getByText(lost)).toBeTruthy();
  await press('Tentar novamente');
  expect(screen.queryByText('Seus exames ainda não foram liberados')).toBeNull();
});

it('the message that results are not released yet can ask for them again', async () => {
  await open({ [status]: ok({ status: 'EMPTY' }), [exams]: [ok([]), ok([blood])] });
  // The page below has such a button, too.
  const [, inMessage] = screen.getAllByRole('button', { name: 'Verificar' });
  fireEvent.press(inMessage as never);
  await wait(1000);
  expect(screen.getByText('Hemograma')).toBeTruthy();
});

it('whoever has put away the message of trouble can look again', async () => {
  await open({ [status]: ok({ status: 'ERROR' }), [exams]: ok([blood]) });
  await press('Cancelar');
  await press('Verificar');
  expect(screen.getByText('Hemograma')).toBeTruthy();
});

it.each([
  ['a broken connection', 'ERROR', 'Cancelar', /^Tente novamente mais tarde/],
  ['a refused password', 'UNAUTHORIZED', 'Falar com o suporte', /^Verifique se todas as informações/],
])('%s still explains the empty list when the patient checks again', async (_, state, close, explanation) => {
  // This brand has no support chat, so the button only closes the sheet.
  jest.replaceProperty(ThemeAssets, 'appType', 'orquilo');
  await open({ [status]: ok({ status: state }), [exams]: ok([]) });
  await press(close);
  await press('Verificar');
  expect(screen.getByText(explanation)).toBeTruthy();
});

it('a period can be chosen from its end', async () => {
  await open({ [status]: ok({ status: 'SUCCESS' }), [exams]: ok([blood]) });
  await press('Data final');
  for (let month = 0; month < 3; month += 1) await press('Mês anterior');
  await press(/^20 /);
  await press('Aplicar');
  await press('Data inicial');
  await press(/^10 /);
  await press('Aplicar');
  expect(screen.getAllByRole('button', { name: /^Limpar/ })).toHaveLength(2);
});

it('a result that was saved while a call rang does not open over it', async () => {
  const pathS3DownloadFile = 'https://files.example/1';
  await open({ [status]: ok({ status: 'SUCCESS' }), [exams]: ok([{ ...blood, pathS3DownloadFile }]) });
  await press(/Hemograma/);
  fireEvent.press(screen.getByRole('radio', { name: /Baixar exames/ }));
  await press('Aplicar');
  const [file] = jest.mocked(downloadFile).mock.calls[0] ?? [];
  expect(file).toMatchObject({ url: pathS3DownloadFile, isPrivate: true });
  expect(file?.isWanted?.()).toBe(true);
  act(() => navigationRef.navigate('Zendesk' as never));
  expect(file?.isWanted?.()).toBe(false);
});
