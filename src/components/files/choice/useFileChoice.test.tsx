import { act, fireEvent, screen } from '@testing-library/react-native';
import { Alert } from 'react-native';
import { navigationRef } from '@/core/navigation';
import { isConnected } from '@/platform/connectivity';
import { pickers } from '@/platform/pickers';
import { openScreens, wait } from '../../../../test/openScreens';
import { Button } from '../../button/Button';
import { FileQuestions } from './FileQuestions';
import { useFileChoice } from './useFileChoice';

jest.mock('@/platform/connectivity', () => ({ isConnected: jest.fn(), watchConnectivity: () => () => {} }));
jest.mock('@/platform/pickers', () => ({ pickers: { takePhoto: jest.fn(), readFile: jest.fn() } }));

const onChosen = jest.fn();
const photo = { uri: 'file:///a', name: 'a.jpg', mimeType: 'image/jpeg', size: 9 };

function Choice() {
  const choice = useFileChoice(onChosen);
  return (
    <>
      <Button title="Anexar" onPress={choice.chooseFile} />
      <FileQuestions {...choice.dialogs} />
    </>
  );
}

const press = async (name: string) => {
  fireEvent.press(screen.getByRole('button', { name }));
  for (const time of [0, 700, 700]) await wait(time);
};

beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(Alert, 'alert').mockClear();
  onChosen.mockClear();
  jest.mocked(isConnected).mockResolvedValue(true);
  jest.mocked(pickers.takePhoto).mockReset().mockResolvedValue(photo);
  jest.mocked(pickers.readFile).mockReset().mockResolvedValue('YQ==');
});
afterEach(() => jest.useRealTimers());

const open = () => openScreens({ WaitingRoom: Choice }, { name: 'BottomTabs' }, { name: 'WaitingRoom' });

it('does not ask for a file without a connection', async () => {
  jest.mocked(isConnected).mockResolvedValue(false);
  await open();
  await press('Anexar');
  expect(screen.getByText('Você está sem conexão!')).toBeTruthy();
  expect(screen.queryByText('Tirar foto')).toBeNull();
});

it.each<[string, () => void, string | undefined]>([
  ['nothing was picked', () => jest.mocked(pickers.takePhoto).mockResolvedValue(null), undefined],
  [
    'the camera fails',
    () => jest.mocked(pickers.takePhoto).mockRejectedValue(new Error()),
    'Não foi possível ler este arquivo. Escolha outro.',
  ],
  [
    'the file is gone',
    () => jest.mocked(pickers.readFile).mockRejectedValue(new Error()),
    'Não foi possível ler este arquivo. Escolha outro.',
  ],
  [
    'the file is empty',
    () => jest.mocked(pickers.readFile).mockResolvedValue(''),
    'Não foi possível ler este arquivo. Escolha outro.',
  ],
  [
    'the type is not accepted',
    () => jest.mocked(pickers.takePhoto).mockResolvedValue({ ...photo, mimeType: 'image/gif' }),
    'Arquivo com extensão inválida!',
  ],
])('returns no file when %s', async (_, prepare, message) => {
  prepare();
  await open();
  await press('Anexar');
  await press('Tirar foto');
  expect(onChosen).not.toHaveBeenCalled();
  expect(jest.mocked(Alert.alert).mock.lastCall?.[1]).toBe(message);
});

it('refuses a file that is larger than the picker has reported', async () => {
  jest.mocked(pickers.readFile).mockResolvedValue('A'.repeat(9_786_712));
  await open();
  await press('Anexar');
  await press('Tirar foto');
  expect(onChosen).not.toHaveBeenCalled();
  expect(screen.getByText('Arquivo muito grande!')).toBeTruthy();
});

it('says only after a call that the file could not be read', async () => {
  jest.mocked(pickers.readFile).mockImplementation(() => new Promise((done) => setTimeout(done, 5000, '')));
  await open();
  await press('Anexar');
  await press('Tirar foto');
  act(() => navigationRef.navigate('CallManager', {}));
  await wait(6000);
  expect(Alert.alert).not.toHaveBeenCalled();
  act(() => navigationRef.goBack());
  await wait(0);
  expect(Alert.alert).toHaveBeenCalledTimes(1);
});

it('opens no camera after the patient has left the screen', async () => {
  await open();
  await press('Anexar');
  fireEvent.press(screen.getByRole('button', { name: 'Tirar foto' }));
  act(() => navigationRef.goBack());
  await wait(700);
  expect(pickers.takePhoto).not.toHaveBeenCalled();
});

it('ignores the file if the patient has left the screen', async () => {
  jest
    .mocked(pickers.readFile)
    .mockImplementation(() => new Promise((done) => setTimeout(done, 5000, 'YQ==')));
  await open();
  await press('Anexar');
  await press('Tirar foto');
  act(() => navigationRef.goBack());
  await wait(6000);
  expect(onChosen).not.toHaveBeenCalled();
});
