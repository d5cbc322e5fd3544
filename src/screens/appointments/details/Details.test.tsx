import { fireEvent, screen } from '@testing-library/react-native';
import type { Appointment } from '@/core/api/types';
import { store } from '@/store';
import { chosenClinicc } from '@/store/slices/chosenClinic';
import { fakePlatform, ok } from '../../../../test/fakePlatform';
import { openScreens, wait } from '../../../../test/openScreens';
import Details from './Details';

jest.mock('@/platform/files', () => ({ downloadFile: async () => {} }));

const appointment = { idAtendimento: 5, nomeProfissional: 'Helena Prado' };
const record = {
  id: 5,
  parecerDoMedico: 'Beba bastante água.',
  anexosProfissional: [{ codigoAnexo: 1, descricao: 'Receita' }],
};

const openFinished = (more: Appointment = {}) =>
  openScreens(
    { MyAppointments: Details },
    { name: 'MyAppointments', params: { appointment: { ...appointment, ...more }, type: 'finished' } },
  );

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

it('a lost answer does not look like a consultation without guidance and files', async () => {
  store.dispatch(chosenClinicc({ idDoPaciente: 7 }, 'ana'));
  fakePlatform({ 'GET P/atendimento/detalhar/5': ['offline', ok(record)] });
  await openFinished();
  await wait(1000);
  expect(screen.getByText('Helena Prado')).toBeTruthy();
  expect(screen.queryByText(/^(Não há orientações|Nenhum arquivo)/)).toBeNull();

  fireEvent.press(screen.getByRole('button', { name: 'Tentar novamente' }));
  await wait(1000);
  expect(screen.getByText('Beba bastante água.')).toBeTruthy();
  fireEvent.press(screen.getByText('Anexos do profissional', { includeHiddenElements: true }));
  expect(screen.getByText('Receita', { includeHiddenElements: true })).toBeTruthy();
});

it('a prescription that is downloaded from its preview is reported as a prescription', async () => {
  const arquivos = [
    { codigoAnexo: 9, descricao: 'Atestado', extensaoArquivo: 'png', urlDownload: 'https://files/9' },
  ];
  const platform = fakePlatform({
    'GET P/atendimento/detalhar/5': ok({ ...record, prescricoes: [{ arquivos }] }),
  });
  await openFinished();
  await wait(1000);
  const press = (label: string) =>
    fireEvent.press(screen.getByLabelText(label, { includeHiddenElements: true }));
  fireEvent.press(screen.getByText('Anexos do profissional', { includeHiddenElements: true }));
  press('Mostrar: Atestado');
  await wait(1000);
  press('Baixar');
  await wait(0);
  expect(platform.sent.at(-1)?.body).toEqual({
    idPrescricao: 9,
    idAtendimento: 5,
    origem: 'app',
    nomeArquivo: 'Atestado',
  });
});

it.each([
  ['shows the files of a doctor', 'CRM', 1],
  ['hides the files of a psychologist, because they are confidential', 'CRP', 0],
])('%s', async (_, tipoConselho, tabs) => {
  fakePlatform({ 'GET P/atendimento/detalhar/5': ok(record) });
  await openFinished({ tipoProfissional: { tipoConselho } });
  await wait(1000);
  expect(screen.queryAllByRole('tab', { name: 'Anexos' })).toHaveLength(tabs);
});
