import { fireEvent, screen } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { ThemeAssets } from '@/core/brand';
import { environment } from '@/core/environment';
import { hasNewVersion } from '@/flows/app-store/hasNewVersion';
import { showAlert } from '@/platform/alert';
import { store } from '@/store';
import { chosenClinicc } from '@/store/slices/chosenClinic';
import { inFront, openScreens, wait } from '../../../../test/openScreens';
import Faq from './Faq';

jest.mock('@/platform/alert', () => ({ ...jest.requireActual('@/platform/alert'), showAlert: jest.fn() }));
jest.mock('@/flows/app-store/hasNewVersion', () => ({ hasNewVersion: jest.fn(async () => false) }));

const openURL = jest.spyOn(Linking, 'openURL');
const messenger = () => screen.getByRole('button', { name: 'Suporte por Whatsapp' });

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  jest.replaceProperty(environment, 'messenger', '+5511900000001');
  jest.replaceProperty(environment, 'messengerInBrazil', '+5511900000000');
  jest.replaceProperty(environment, 'messengerAbroad', '+15550000000');
});
afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
});

it.each([
  ['the chat, the questions and the messenger for "velmora"', 'velmora', true, 4, '+5511900000001'],
  ['only the Brazilian messenger for "orquilo" in Brazil', 'orquilo', true, 2, '+5511900000000'],
  ['only the messenger for other countries for "orquilo" abroad', 'orquilo', undefined, 2, '+15550000000'],
] as const)('offers %s', async (_, brand, isBrasil, count, number) => {
  jest.replaceProperty(ThemeAssets, 'appType', brand);
  store.dispatch(chosenClinicc({ idDoPaciente: 7, isBrasil }, 'ana'));
  openURL.mockRejectedValue(new Error('no such app'));
  await openScreens({ FAQ: Faq }, { name: 'BottomTabs' }, { name: 'FAQ', params: { profileScreen: true } });

  expect(screen.getAllByRole('button')).toHaveLength(count);
  fireEvent.press(messenger());
  await wait(0);
  expect(openURL).toHaveBeenCalledWith(`whatsapp://send?phone=${encodeURIComponent(number)}`);
  expect(showAlert).toHaveBeenCalledWith({ title: 'Você precisa ter o Whatsapp instalado' });

  fireEvent.press(screen.getByRole('button', { name: 'Voltar' }));
  expect(inFront()[0]).toBe('BottomTabs');
});

it('offers an update if there is a newer version', async () => {
  jest.mocked(hasNewVersion).mockResolvedValue(true);
  await openScreens({ FAQ: Faq }, { name: 'FAQ' });
  expect(screen.getByRole('button', { name: 'Atualizar' })).toBeOnTheScreen();
  expect(screen.queryByRole('button', { name: 'Voltar' })).toBeNull();
});
