import { act, fireEvent, screen } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { environment } from '@/core/environment';
import { navigationRef } from '@/core/navigation';
import { showAlert } from '@/platform/alert';
import { fakePlatform, ok, refuse } from '../../../test/fakePlatform';
import { openScreens, wait } from '../../../test/openScreens';
import { ApsFloatingButton } from './ApsFloatingButton';

jest.mock('@/platform/alert', () => ({ ...jest.requireActual('@/platform/alert'), showAlert: jest.fn() }));

const concierge = 'GET R/primary-health-care/obtain-concierge-cellphone';
const openURL = jest.spyOn(Linking, 'openURL');

const option = () => screen.queryByRole('button', { name: /Fale com sua Concierge/ });
const press = (name: string | RegExp) => fireEvent.press(screen.getByRole('button', { name }));

beforeEach(async () => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  jest.replaceProperty(environment, 'whatsappUrl', 'https://messenger.example');
  await openScreens({ BottomTabs: ApsFloatingButton }, { name: 'BottomTabs' });
  press('Como podemos te ajudar?');
});
afterEach(() => jest.useRealTimers());

it.each([
  ['the messenger', true, 'whatsapp://send?phone=5511900000002'],
  [
    'the web page of the messenger if it is not installed',
    false,
    'https://messenger.example/send?phone=5511900000002',
  ],
])('opens %s', async (_, isInstalled, address) => {
  openURL.mockImplementation(async (link) => {
    if (!isInstalled && link.startsWith('whatsapp:')) throw new Error('No app takes it');
  });
  const platform = fakePlatform({ [concierge]: ok('+55 (11) 90000-0002') });
  press(/Fale com sua Concierge/);
  press(/Fale com sua Concierge/);
  await wait(100);
  expect(openURL.mock.lastCall).toEqual([address]);
  expect(platform.sent).toHaveLength(1);
  expect(option()).toBeNull();
});

it.each([
  ['a refusal', refuse(404, 'Sem concierge.'), 'Sem concierge.'],
  ['no number', ok(), 'Ainda não temos o número da sua Concierge. Fale com nosso Suporte.'],
  ['no answer', 'offline' as const, 'Problema com a conexão. Tente novamente.'],
])('shows a message after %s, and lets the patient try again', async (_, reply, message) => {
  fakePlatform({ [concierge]: reply });
  press(/Fale com sua Concierge/);
  await wait(100);
  expect(showAlert).toHaveBeenCalledWith({ title: 'Erro', message });
  expect(openURL).not.toHaveBeenCalled();
  expect(option()).toBeEnabled();
});

it('offers to try again if neither opens, as in a browser that requires a new tap', async () => {
  openURL.mockRejectedValue(new Error('No app takes it'));
  fakePlatform({ [concierge]: ok('11') });
  press(/Fale com sua Concierge/);
  await wait(100);
  const { buttons = [] } = jest.mocked(showAlert).mock.calls[0]?.[0] ?? {};
  openURL.mockReset().mockResolvedValue(true);
  buttons.find(({ text }) => text === 'Tentar novamente')?.onPress?.();
  await wait(100);
  expect(openURL.mock.calls).toEqual([['whatsapp://send?phone=11']]);
  expect(showAlert).toHaveBeenCalledTimes(1);
});

it('is closed when the patient returns, and ignores a late answer', async () => {
  fakePlatform({ [concierge]: () => new Promise((done) => setTimeout(done, 1000, ok('11'))) });
  press(/Fale com sua Concierge/);
  act(() => navigationRef.navigate('FAQ'));
  await wait(1500);
  act(() => navigationRef.goBack());
  expect(option()).toBeNull();
  expect(openURL).not.toHaveBeenCalled();
});
