import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Platform } from 'react-native';
import { setHost } from '../host';
import { AttachmentButton } from './AttachmentButton';
import type { Attachment } from './attachments';
import { KairuAttachmentList } from './KairuAttachmentList';

jest.useFakeTimers();

const file = { uri: 'file:///tmp/Exame%20de%20março%23.pdf', name: 'Exame de março #2.pdf', size: 9 };
const pickers = {
  takePhoto: jest.fn(async () => file),
  pickPhoto: jest.fn(async () => file),
  pickDocument: jest.fn(async () => file),
  readFile: jest.fn(async (_uri: string) => 'YQ=='),
};
const isConnected = jest.fn(async () => true);
const onPicked = jest.fn();

beforeEach(() => {
  jest.clearAllMocks();
  pickers.readFile.mockImplementation(async () => 'YQ==');
  setHost({ isConnected, pickers: async () => pickers, WebPage: () => null, recaptcha: { serviceUrl: '' } });
});

const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
const press = async (name: string) => {
  fireEvent.press(screen.getByRole('button', { name }));
  // A dialog starts to open only after it has been rendered.
  for (const ms of [0, 700, 700]) await wait(ms);
};

async function attach(choices: string[], attachments: Attachment[] = []) {
  render(
    <AttachmentButton
      attachments={attachments}
      fileName="Sangue"
      type="EXAME"
      handleUploadAttachment={onPicked}
    />,
  );
  for (const name of ['Selecionar arquivo', ...choices]) await press(name);
}

const document = ['Importar', 'Arquivos'];

it('passes on the picked file, which it reads from the unchanged address', async () => {
  await attach(document);
  expect(pickers.readFile).toHaveBeenCalledWith(file.uri);
  expect(onPicked.mock.calls).toEqual([
    [
      {
        idAnexo: expect.stringMatching(/^[0-9A-Z]{8}$/),
        date: undefined,
        tipoAnexo: 'EXAME',
        legenda: 'Sangue',
        nomeExtensao: 'pdf',
        uri: file.uri,
        uriDownload: '',
        size: 9,
        conteudoBase64: 'YQ==',
      },
    ],
  ]);
  expect(screen.queryByText('O que deseja importar?')).toBeNull();
});

it.each<[string, string[], { size?: number; attached?: Attachment; notice?: RegExp }]>([
  ['accepts a document of the maximum size', document, { size: 7_000_000 }],
  ['refuses a document that is one byte larger', document, { size: 7_000_001, notice: /menores de 7MB/ }],
  [
    'refuses a photo that exceeds the total size with the others',
    ['Tirar foto'],
    { size: 5_000_000, attached: { size: 2_345_678 }, notice: /menores de 4\.65MB/ },
  ],
  [
    'refuses a document that is attached already',
    document,
    { attached: { conteudoBase64: 'YQ==' }, notice: /já enviado/ },
  ],
  [
    'accepts a photo that is attached already',
    ['Importar', 'Galeria'],
    { attached: { conteudoBase64: 'YQ==' } },
  ],
])('%s', async (_, choices, { size = 9, attached, notice }) => {
  for (const pick of [pickers.takePhoto, pickers.pickDocument]) pick.mockResolvedValueOnce({ ...file, size });
  await attach(choices, attached && [attached]);
  expect(onPicked).toHaveBeenCalledTimes(notice ? 0 : 1);
  if (notice) expect(screen.getByText(notice)).toBeOnTheScreen();
});

it.each(['rejects', 'finds nothing'])('shows a message when reading a file %s', async (outcome) => {
  pickers.readFile.mockImplementation(async () => {
    if (outcome === 'rejects') throw new Error();
    return '';
  });
  await attach(document);
  expect(screen.getByText('Não foi possível ler este arquivo.')).toBeOnTheScreen();
  expect(onPicked).not.toHaveBeenCalled();
});

it('shows a message instead of the dialog without a connection', async () => {
  isConnected.mockResolvedValueOnce(false);
  await attach([]);
  expect(screen.getByText('Você está sem conexão!')).toBeOnTheScreen();
  expect(screen.queryByText('Tirar foto')).toBeNull();
});

it('opens the document picker at once on Android, which also offers photos', async () => {
  const system = jest.replaceProperty(Platform, 'OS', 'android');
  await attach(['Importar']);
  expect(onPicked).toHaveBeenCalledTimes(1);
  system.restore();
});

describe('KairuAttachmentList', () => {
  const files = ['a', 'b', 'c'].map((idAnexo) => ({
    idAnexo,
    legenda: idAnexo,
    nomeExtensao: 'png',
    size: 1_500_000,
  }));

  it.each([
    [0, [], 'Nenhum arquivo anexado'],
    [1, [], 'Anexando 1 arquivo...'],
    [3, ['a'], 'Anexando 2 arquivos...'],
    [1, ['a'], '1 arquivo anexado'],
    [3, ['a', 'b', 'c'], '3 arquivos anexados'],
  ])('%d files, of which %j have been sent: %s', (count, itemsUploaded, title) => {
    render(<KairuAttachmentList attachments={files.slice(0, count)} itemsUploaded={itemsUploaded} />);
    expect(screen.getByText(title)).toBeOnTheScreen();
    expect(screen.queryAllByText('1.5 MB')).toHaveLength(itemsUploaded.length);
  });

  it('shows a loader while a file is being deleted, until the server has answered', () => {
    const remove = jest.fn();
    const list = (itemsUploaded: string[]) => (
      <KairuAttachmentList
        attachments={[{ ...files[0], codigoAnexo: '7' }]}
        itemsUploaded={itemsUploaded}
        tokenPreFila="token"
        handleDeleteAttachment={remove}
      />
    );
    const bin = () => screen.getByRole('button', { name: 'Remover a.png' });
    render(list(['7']));
    fireEvent.press(bin());
    expect(remove.mock.calls).toEqual([['7', 'token']]);
    expect(bin()).toBeBusy();
    screen.rerender(list(['7', '8']));
    expect(bin()).not.toBeBusy();
  });
});
