import { act, fireEvent, screen } from '@testing-library/react-native';
import { BackHandler } from 'react-native';
import { environment } from '@/core/environment';
import { navigationRef, openSupport, resetToHome, resetToSupport } from '@/core/navigation';
import type { WebPageProps } from '@/platform/webPage/types';
import { store } from '@/store';
import { signInSuccess, signOut } from '@/store/slices/auth';
import { chosenClinicc } from '@/store/slices/chosenClinic';
import { setFirebaseImediateAppointments } from '@/store/slices/firebaseImediateAppointments';
import { mfa } from '@/store/slices/mfa';
import { openScreens, wait } from '../../../../test/openScreens';
import Zendesk from './Zendesk';

let page: WebPageProps | undefined;
const opened: unknown[] = [];
jest.mock('@/platform/webPage', () => {
  const { useEffect } = require('react');
  return {
    WebPage: (props: WebPageProps) => {
      page = props;
      useEffect(() => {
        opened.push(props.partner?.variables);
        return () => {
          page = undefined;
        };
      }, [props.partner]);
      return null;
    },
  };
});

const stack = () => navigationRef.getRootState()?.routes.map(({ name }) => name);
const post = (message: object) => act(() => page?.onMessage?.(JSON.stringify(message)));
const pressBack = () => fireEvent.press(screen.getByRole('button', { name: 'Voltar' }));

/** Sets the reported status of the chat bot. Without a description, the request never gets an answer. */
const answerStatus = (description?: string) =>
  jest
    .spyOn(globalThis, 'fetch')
    .mockImplementation((_, init) =>
      description
        ? Promise.resolve({ ok: true, json: async () => ({ status: { description } }) } as Response)
        : new Promise((_, fail) => init?.signal?.addEventListener('abort', () => fail(new Error('aborted')))),
    );

beforeEach(() => {
  jest.useFakeTimers();
  jest.replaceProperty(environment, 'supportChatUrl', 'http://support.example/chat');
  answerStatus('All Systems Operational');
  opened.length = 0;
  store.dispatch(signOut());
  store.dispatch(signInSuccess({ token: 'ana', user: {}, multiUserLength: 1, multiUser: [] }));
  store.dispatch(chosenClinicc({ idDoPaciente: 7, nome: 'Ana' }, 'ana'));
  store.dispatch(mfa({ mfaActive: false, userAuthenticated: false, userEmail: '' }));
});
afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
});

async function openChat() {
  await openScreens({ Zendesk }, { name: 'BottomTabs' });
  act(() => resetToSupport({ produtos: '' }));
  await wait(1500);
  act(() => page?.onLoadEnd?.());
}

it.each([
  ['answers', 'All Systems Operational', false],
  ['has trouble', 'Partial System Outage', true],
  ['says nothing', undefined, true],
])('the page opens when the bot %s', async (_, description, skipChatLayer) => {
  answerStatus(description);
  await openScreens({ Zendesk }, { name: 'Zendesk' });
  await wait(4500);
  expect(page?.source).toEqual({ uri: 'https://support.example/chat' });
  expect(page?.partner).toMatchObject({ origin: 'https://support.example', variables: { skipChatLayer } });
});

it('stays the same chat beneath the home, where it can move nobody', async () => {
  await openChat();
  const idle = page;
  post({ goBack: true });
  expect(stack()).toEqual(['Splash', 'Zendesk', 'Home']);
  expect(navigationRef.getRootState()?.routes.at(-1)?.params).toMatchObject({
    params: { screen: 'Suporte' },
  });

  post({ fechar: true });
  expect(stack()).toEqual(['Splash', 'Zendesk', 'Home']);
  act(() => resetToSupport({ produtos: '' }));
  await wait(5000);
  expect(page?.partner).toBe(idle?.partner);
  expect(opened).toHaveLength(1);
});

it('costs nothing until somebody wants it', async () => {
  await openScreens({ Zendesk }, { name: 'BottomTabs' });
  act(() => resetToHome());
  await wait(5000);
  expect(fetch).not.toHaveBeenCalled();
  expect(page).toBeUndefined();
});

it('closes for the next patient, who gets a page of her own', async () => {
  await openChat();
  act(() => void store.dispatch(chosenClinicc({ idDoPaciente: 8, nome: 'Bia' }, 'bia')));
  expect(page).toBeUndefined();
  await wait(1500);
  expect(JSON.stringify(opened.at(-1))).toContain('nome_Bia');
});

describe('the way out', () => {
  it('of a talk that has ended is the screen below', async () => {
    await openChat();
    post({ fechar: true });
    expect(stack()).toEqual(['Splash', 'Home']);
  });

  it.each([
    ['home', () => {}, ['Splash', 'Home']],
    ['to the login for whoever is not signed in', () => store.dispatch(signOut()), ['Auth']],
  ])('leads %s when nothing lies below', async (_, before, expected) => {
    before();
    await openScreens({ Zendesk }, { name: 'Zendesk' });
    await wait(1500);
    post({ fechar: true });
    expect(stack()).toEqual(expected);
  });

  it('returns to the second factor, which nobody gets past', async () => {
    store.dispatch(mfa({ mfaActive: true, userAuthenticated: false, userEmail: '' }));
    await openScreens({ Zendesk }, { name: 'Login' }, { name: 'MFA' });
    act(() => openSupport());
    await wait(1500);
    post({ goBack: true });
    expect(navigationRef.getCurrentRoute()?.name).toBe('MFA');
  });

  it('returns to the waiting room, though an older chat lies below it', async () => {
    await openScreens(
      { Zendesk },
      { name: 'Zendesk' },
      { name: 'BottomTabs' },
      { name: 'WaitingRoomScheduled' },
    );
    act(() => openSupport({ isAboveRoom: true }));
    await wait(1500);
    expect(stack()).toEqual(['Splash', 'Home', 'Zendesk']);
    pressBack();
    expect(navigationRef.getCurrentRoute()?.name).toBe('WaitingRoomScheduled');
  });

  it('is there while the page is not, also on the phone’s own button', async () => {
    let onBack: (() => boolean | null | undefined) | undefined;
    jest.spyOn(BackHandler, 'addEventListener').mockImplementation((_, handler) => {
      onBack = handler;
      return { remove: () => {} };
    });
    await openChat();
    act(() => expect(onBack?.()).toBe(true));
    expect(stack()?.at(-1)).toBe('Zendesk');

    act(() => page?.onFailed?.());
    fireEvent.press(screen.getByRole('button', { name: 'Tentar novamente' }));
    expect(page).toBeDefined();
    act(() => page?.onFailed?.());
    act(() => expect(onBack?.()).toBe(true));
    expect(stack()?.at(-1)).toBe('Home');
  });
});

it('tells her when her professional is there', async () => {
  await openChat();
  expect(screen.queryByRole('alert')).toBeNull();
  const called: [string, object][] = [['chamada', { statusFila: 'CHAMADA_INICIADA', idAtendimento: 9 }]];
  act(() => void store.dispatch(setFirebaseImediateAppointments(called)));
  fireEvent.press(screen.getByRole('button', { name: 'Ir para consulta' }));
  expect(stack()).toEqual(['Splash', 'Zendesk', 'Home']);
});
