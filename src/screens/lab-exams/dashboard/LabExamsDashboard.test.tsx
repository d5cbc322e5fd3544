import { act, fireEvent, screen } from '@testing-library/react-native';
import { Alert, Text as MockText } from 'react-native';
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
const connectionKey = '@rudovevivuve:connectedLabs';

const blood = { code: '1', laboratorioExame: 'Lab', descricaoExame: 'Hemograma' };

async function open(answers: Parameters<typeof fakePlatform>[0]) {
  store.dispatch(chosenClinicc({ idDoPaciente: 7 }, 'ana'));
  const platform = fakePlatform({ [labs]: ok([]), ...answers });
  // The dashboard is a tab, and only screens can be opened here. So it takes the place of another screen.
  await openScreens({ HealthHome: LabExamsDashboard }, { name: 'HealthHome' });
  await wait(1000);
  return () => platform.sent.filter(({ route }) => route === exams).length;
}

const connectionError = /Problema com a conexão/;

it.each([
  ['the exams of connected laboratories', ok({ status: 'SUCCESS' }), ok([blood]), 'Hemograma'],
  [
    'that nothing is released yet if the list is empty',
    ok({ status: 'EMPTY' }),
    ok([]),
    'Seus exames ainda não foram liberados',
  ],
  [
    'that nothing is released yet if the list is refused',
    ok({ status: 'SUCCESS' }),
    refuse(400),
    'Seus exames ainda não foram liberados',
  ],
  ['a connection error during an outage', ok({ status: 'SUCCESS' }), refuse(503), connectionError],
  [
    'a connection error if the list can not be loaded',
    ok({ status: 'SUCCESS' }),
    'offline' as const,
    connectionError,
  ],
  ['a connection error if the status can not be loaded', 'offline' as const, ok([blood]), connectionError],
  [
    'an error if the connection to the laboratories is broken',
    ok({ status: 'ERROR' }),
    ok([blood]),
    /^Tente novamente mais tarde/,
  ],
])('shows %s', async (_, statusAnswer, examsAnswer, shown) => {
  await open({ [status]: statusAnswer, [exams]: examsAnswer });
  expect(screen.getByText(shown)).toBeTruthy();
});

it('deletes the saved connection if the laboratory refuses the password, and requests no results', async () => {
  await secureStore.write(connectionKey, '{}');
  const examRequestCount = await open({ [status]: ok({ status: 'UNAUTHORIZED' }) });
  expect(screen.getByText('Houve um erro ao tentar conectar')).toBeTruthy();
  expect(await secureStore.read(connectionKey)).toBeNull();
  expect(examRequestCount()).toBe(0);
});

it('lets the patient check a connection in progress until the results have come', async () => {
  const examRequestCount = await open({
    [status]: [ok({ status: 'HOLDING' }), ok({ status: 'HOLDING' }), ok({ status: 'SUCCESS' })],
    [exams]: ok([blood]),
  });
  for (const results of [0, 1]) {
    fireEvent.press(screen.getByRole('button', { name: 'Verificar' }));
    await wait(3000);
    expect(examRequestCount()).toBe(results);
  }
  expect(screen.getByText('Hemograma')).toBeTruthy();
});

it('hides the results of a patient when another one is in use', async () => {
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

it('shows a document under its newest address, without another sheet on top', async () => {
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
  expect(screen.getByText(connectionError)).toBeTruthy();
  await press('Tentar novamente');
  expect(screen.queryByText('Seus exames ainda não foram liberados')).toBeNull();
});

it('lets the patient request the results again from the message that none are released yet', async () => {
  await open({ [status]: ok({ status: 'EMPTY' }), [exams]: [ok([]), ok([blood])] });
  // The page below the sheet has a button with the same name.
  const [, inMessage] = screen.getAllByRole('button', { name: 'Verificar' });
  fireEvent.press(inMessage as never);
  await wait(1000);
  expect(screen.getByText('Hemograma')).toBeTruthy();
});

it('lets the patient check again after closing the error message', async () => {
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

it('lets the patient choose the last day of a period before the first', async () => {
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

it('does not open a downloaded result over another screen, but tells the patient when they come back', async () => {
  const alert = jest.spyOn(Alert, 'alert').mockImplementation(() => {});
  const pathS3DownloadFile = 'https://files.example/1';
  const answers = { [status]: ok({ status: 'SUCCESS' }), [exams]: ok([{ ...blood, pathS3DownloadFile }]) };
  await open(answers);
  await press(/Hemograma/);
  fireEvent.press(screen.getByRole('radio', { name: /Baixar exames/ }));
  await press('Aplicar');
  const [file] = jest.mocked(downloadFile).mock.calls[0] ?? [];
  expect(file).toMatchObject({ url: pathS3DownloadFile, isPrivate: true });
  expect(file?.isWanted?.()).toBe(true);
  act(() => navigationRef.navigate('Zendesk' as never));
  expect(file?.isWanted?.()).toBe(false);
  expect(alert).not.toHaveBeenCalled();

  screen.unmount();
  for (let visit = 0; visit < 2; visit += 1) await open(answers);
  expect(alert.mock.calls.map(([, message]) => message)).toEqual([
    'Hemograma: Não foi possível abrir este arquivo. Tente novamente.',
  ]);
});
