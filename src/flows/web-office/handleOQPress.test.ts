import { counted } from 'kairu-app-components/shared';
import { Linking, Platform } from 'react-native';
import { fakePlatform, ok, refuse } from '../../../test/fakePlatform';

jest.mock('@/platform/alert', () => ({ showAlert: jest.fn() }));
jest.mock('@/platform/browserSheet', () => ({ openInSheet: jest.fn(async () => true) }));
jest.mock('@/core/navigation', () => ({ navigate: jest.fn(), isCalled: jest.fn(() => false) }));

import { isCalled, navigate } from '@/core/navigation';
import { showAlert } from '@/platform/alert';
import { openInSheet } from '@/platform/browserSheet';
import { handleOQPress } from './handleOQPress';
import { openPartner } from './openPartner';

const office = 'POST R/integration/enterprise/patients/register-to-partner';
const address = 'https://office.example/?id=1';
const notPossible = 'Não foi possível ir para a OQ';

const opened = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
jest.spyOn(Linking, 'canOpenURL').mockResolvedValue(true);
const alerts = () => jest.mocked(showAlert).mock.calls.map(([{ title }]) => title);

beforeEach(() => jest.clearAllMocks());
afterEach(() => jest.replaceProperty(Platform, 'OS', 'ios'));

it.each([
  ['an address', ok(address), [address], []],
  ['an address without encryption', ok('http://office.example'), [], [notPossible]],
  ['a link to another app', ok('tel:190'), [], [notPossible]],
  ['a refusal', refuse(400, 'Cadastro incompleto.'), [], ['Cadastro incompleto.']],
  ['no answer', 'offline' as const, [], [notPossible]],
])('opens a safe address in the browser, or shows why not: %s', async (_, reply, addresses, messages) => {
  fakePlatform({ [office]: reply });
  await handleOQPress({ opensIn: 'browser' });

  expect(opened.mock.calls.map(([url]) => url)).toEqual(addresses);
  expect(alerts()).toEqual(messages);
});

it.each([
  ['an address', ok(address), 1, []],
  ['an address without encryption', ok('http://office.example'), 0, [notPossible]],
  ['a refusal', refuse(400, 'Cadastro incompleto.'), 0, ['Cadastro incompleto.']],
  ['no answer', 'offline' as const, 0, [notPossible]],
])('opens a safe address in the app, or shows why not: %s', async (_, reply, times, messages) => {
  fakePlatform({ [office]: reply });
  await handleOQPress({ opensIn: 'app' });

  expect(openInSheet).toHaveBeenCalledTimes(times);
  expect(alerts()).toEqual(messages);
});

it.each([
  ['the address', ok(address)],
  ['a refusal', refuse(400, 'Cadastro incompleto.')],
  ['no answer', 'offline' as const],
])('ignores %s during a call, or while one rings', async (_, reply) => {
  jest.mocked(isCalled).mockReturnValueOnce(true);
  fakePlatform({ [office]: reply });
  await handleOQPress({ opensIn: 'app' });

  expect(openInSheet).not.toHaveBeenCalled();
  expect(alerts()).toEqual([]);
});

it.each([
  ['the web office', () => handleOQPress({ opensIn: 'app' })],
  ['a partner', () => openPartner('visit', () => {})],
])('opens neither %s nor a message after the patient has tapped something else', async (_, open) => {
  for (const isAnswered of [true, false]) {
    fakePlatform({
      [office]: isAnswered ? ok(address) : 'offline',
      'POST R/oq/velmora': isAnswered ? ok({ linkMagico: address }) : 'offline',
    });
    const opening = open();
    const tap = counted(() => {});
    tap();
    await opening;
  }
  expect(openInSheet).not.toHaveBeenCalled();
  expect(alerts()).toEqual([]);
});

it('on Android, opens a partner in a screen of the app, and unblocks the home screen', async () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  fakePlatform({ 'POST R/oq/velmora': ok({ linkMagico: address }) });
  const setBusy = jest.fn();
  await openPartner('visit', setBusy);

  const params = { url: `${address}?isFromWebview=true`, isVelmora: true };
  expect(navigate).toHaveBeenCalledWith('Home', { screen: 'OQWebview', params });
  expect(setBusy.mock.calls).toEqual([[true], [false]]);
});
