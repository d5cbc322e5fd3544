import { act, fireEvent, screen } from '@testing-library/react-native';
import { Alert } from 'react-native';
import { pickers } from '@/platform/pickers';
import { store } from '@/store';
import { chosenClinicc } from '@/store/slices/chosenClinic';
import { resetScheduled, selectScheduled, storeAttendanceData } from '@/store/slices/scheduled';
import { fakePlatform, ok } from '../../../../test/fakePlatform';
import { inFront, openScreens, wait } from '../../../../test/openScreens';
import ScheduleAttachment from './ScheduleAttachment';

jest.mock('@/platform/pickers', () => ({
  pickers: { pickDocument: jest.fn(), takePhoto: jest.fn(), readFile: jest.fn() },
}));

const create = 'POST P/triagem/MEDICO';
const upload = 'POST P/triagem/upload-anexo/t1';
const button = (name: string) => screen.getByRole('button', { name });
const isBlocked = (name: string) =>
  button(name).props['aria-disabled'] ?? button(name).props.accessibilityState?.disabled;

const press = async (name: string) => {
  fireEvent.press(button(name));
  // A dialog first has to close, and only then does the next one or the picker open.
  for (const time of [0, 700, 700]) await wait(time);
};
const choose = async (name: string) => {
  fireEvent.press(screen.getByRole('radio', { name }));
  await wait(0);
};
const write = (label: string, text: string) => fireEvent.changeText(screen.getByLabelText(label), text);

async function open() {
  await openScreens({ Attachment: ScheduleAttachment }, { name: 'Schedule' }, { name: 'Attachment' });
}

beforeEach(() => {
  jest.useFakeTimers({ now: new Date(2026, 4, 20, 9) });
  jest.spyOn(Alert, 'alert').mockClear();
  jest.mocked(pickers.readFile).mockResolvedValue('YQ==');
  store.dispatch(chosenClinicc({ idDoPaciente: 7 }, 'ana'));
  store.dispatch(resetScheduled());
  store.dispatch(storeAttendanceData({ professionalTypeId: 'MEDICO', professionalTypeLabel: 'Médico' }));
});
afterEach(() => jest.useRealTimers());

it('an exam needs a name and a date that is not in the future', async () => {
  fakePlatform({ [create]: ok({ id: 't1' }) });
  await open();
  expect(screen.queryByRole('button', { name: 'Selecionar arquivo' })).toBeNull();
  await choose('Exame');
  write('Nome do arquivo (obrigatório)', 'Hemograma');
  const states = ['', '31/02/2026', '20/05/2026', '21/05/2026', '2'].map((date) => {
    write('Data do exame (obrigatório)', date);
    return [date, Boolean(screen.queryByText('Data inválida')), isBlocked('Selecionar arquivo')];
  });
  expect(states).toEqual([
    ['', false, true],
    ['31/02/2026', true, true],
    ['20/05/2026', false, false],
    ['21/05/2026', true, true],
    ['2', true, true],
  ]);
  await choose('Foto');
  expect(screen.queryByLabelText('Data do exame (obrigatório)')).toBeNull();
  expect(isBlocked('Selecionar arquivo')).toBe(false);
});

it('several files of the same kind are sent, and a failed one does not block the patient', async () => {
  jest
    .mocked(pickers.takePhoto)
    .mockResolvedValue({ uri: 'file:///a', name: 'IMG.JPG', mimeType: 'image/jpeg', size: 0 });
  const platform = fakePlatform({ [create]: ok({ id: 't1' }), [upload]: ['offline', ok('b')] });
  await open();
  expect(isBlocked('Salvar e continuar')).toBe(true);
  for (const name of ['Braço', 'Mão']) {
    await choose('Foto');
    write('Nome do arquivo (obrigatório)', name);
    await press('Selecionar arquivo');
    await press('Tirar foto');
  }
  expect(platform.log()).toEqual([`${create} ana`, `${upload} ana`, `${upload} ana`]);
  expect(platform.sent[2]?.body).toMatchObject({ legenda: 'Mão', tipoAnexo: 'Foto', nomeExtensao: 'JPG' });
  expect(screen.getByText('1 arquivo anexado')).toBeTruthy();
  expect(screen.getByText('Este arquivo não foi enviado.')).toBeTruthy();
  expect(screen.queryByRole('button', { name: 'Pular' })).toBeNull();

  await press('Remover arquivo: Braço');
  expect(selectScheduled(store.getState()).attachments).toHaveLength(1);
  await press('Salvar e continuar');
  expect(inFront()[0]).toBe('ContactData');
});

it('a file gets the last complete details that the patient has typed while the phone was reading it', async () => {
  jest
    .mocked(pickers.takePhoto)
    .mockResolvedValue({ uri: 'file:///a', name: 'a.jpg', mimeType: 'image/jpeg', size: 9 });
  jest
    .mocked(pickers.readFile)
    .mockImplementation(() => new Promise((done) => setTimeout(done, 5000, 'YQ==')));
  const platform = fakePlatform({ [create]: ok({ id: 't1' }), [upload]: ok('a') });
  await open();
  await choose('Exame');
  write('Nome do arquivo (obrigatório)', 'Hemogama');
  write('Data do exame (obrigatório)', '20/05/2026');
  await press('Selecionar arquivo');
  await press('Tirar foto');
  write('Nome do arquivo (obrigatório)', 'Hemograma');
  write('Data do exame (obrigatório)', '2');
  await wait(5000);
  expect(platform.sent[1]?.body).toMatchObject({ legenda: 'Hemograma', date: '20/05/2026' });
});

it('a PDF is sent as a document with the date of its exam', async () => {
  jest
    .mocked(pickers.pickDocument)
    .mockResolvedValue({ uri: 'file:///a', name: 'a.pdf', mimeType: 'application/pdf', size: 9 });
  const platform = fakePlatform({ [create]: ok({ id: 't1' }), [upload]: ok('a') });
  await open();
  await choose('Exame');
  write('Nome do arquivo (obrigatório)', 'Hemograma');
  write('Data do exame (obrigatório)', '20/05/2026');
  await press('Selecionar arquivo');
  await press('Importar');
  // The tests run as on an iPhone, where the patient chooses between documents and photos.
  await press('Arquivos');
  expect(platform.sent[1]?.body).toMatchObject({ tipoAnexo: 'Documento', date: '20/05/2026' });
  expect(screen.getByText('Documento - 20/05/2026 - 1 bytes')).toBeTruthy();
});

it('no record is created after the home screen has cleared the booking', async () => {
  const platform = fakePlatform({ [create]: 'offline' });
  await open();
  await press('Pular');
  expect(inFront()[0]).toBe('ContactData');
  act(() => void store.dispatch(resetScheduled()));
  await wait(0);
  expect(platform.log()).toEqual([`${create} ana`]);
});
