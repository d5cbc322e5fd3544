import { act, fireEvent, screen } from '@testing-library/react-native';
import { navigationRef } from '@/core/navigation';
import { pickers } from '@/platform/pickers';
import { inFront, openScreens, wait } from '../../../../test/openScreens';
import { ButtonAttachment } from './ButtonAttachment';

jest.mock('@/platform/pickers', () => ({ pickers: { takePhoto: jest.fn(), readFile: jest.fn() } }));
jest.useFakeTimers();

const photo = { uri: 'file:///a', name: 'a.jpg', mimeType: 'image/jpeg', size: 9 };
const press = async (name: string) => {
  fireEvent.press(screen.getByRole('button', { name }));
  for (const time of [0, 700, 700]) await wait(time);
};

it.each([
  [
    'the survey',
    () => navigationRef.navigate('Home', { screen: 'SatisfactionSurvey', params: { fromWaitingRoom: true } }),
    'SatisfactionSurvey',
  ],
  ['a ringing call', () => navigationRef.navigate('CallManager', {}), 'CallManager'],
])('asks for the details of a file that was read late only after %s', async (_, open, name) => {
  jest.mocked(pickers.takePhoto).mockResolvedValue(photo);
  jest
    .mocked(pickers.readFile)
    .mockImplementation(() => new Promise((done) => setTimeout(done, 5000, 'YQ==')));
  const Room = () => <ButtonAttachment consultation={{ id: 9, isScheduled: false }} title="Anexar" />;
  await openScreens({ WaitingRoom: Room }, { name: 'BottomTabs' }, { name: 'WaitingRoom' });
  await press('Anexar');
  await press('Tirar foto');
  act(open);
  await wait(6000);
  expect(inFront()[0]).toBe(name);
  act(() => navigationRef.goBack());
  await wait(1000);
  expect(inFront()[0]).toBe('AttachedItems');
});
