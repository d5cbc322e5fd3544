import { push } from '@/platform/push';
import { store } from '@/store';
import { signOut } from '@/store/slices/auth';
import { chosenClinicc } from '@/store/slices/chosenClinic';
import { fakePlatform, ok } from '../../../test/fakePlatform';
import { sendFirebaseTokenToBackend } from './deviceRegistration';

let mockReturn = () => {};
jest.mock('@/platform/returns', () => ({
  watchReturns(listener: () => void) {
    mockReturn = listener;
    return () => {};
  },
}));

const route = 'POST P/usuario/update-token-dispositivo';
const removal = 'PUT P/usuario/remover-token-dispositivo';
const choose = (id: number) => store.dispatch(chosenClinicc({ paciente: { id } }, `token-${id}`));

beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(push, 'deleteToken').mockResolvedValue();
  jest.spyOn(push, 'getToken').mockResolvedValue('push-token');
  store.dispatch(signOut());
  choose(6);
});
afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
});

it('retries the registration until it succeeds, with a single run at a time', async () => {
  const platform = fakePlatform({ [route]: ['offline', 'offline', ok()] });

  const runs = Promise.all([sendFirebaseTokenToBackend(), sendFirebaseTokenToBackend()]);
  await jest.advanceTimersByTimeAsync(2000 + 4000);
  await runs;

  expect(platform.sent.map(({ body }) => body)).toEqual(
    Array(3).fill({ token: 'push-token', dispositivo: 'IOS' }),
  );
});

it('retries as soon as the patient or the network returns, and then again after 2 s', async () => {
  const platform = fakePlatform({ [route]: 'offline' });
  sendFirebaseTokenToBackend();
  await jest.advanceTimersByTimeAsync(3_600_000);

  const before = platform.sent.length;
  mockReturn();
  await jest.advanceTimersByTimeAsync(2000);
  expect(platform.sent).toHaveLength(before + 2);

  store.dispatch(signOut());
  mockReturn();
});

it('registers a patient at once who is chosen during a pause', async () => {
  const platform = fakePlatform({ [route]: ['offline', ok()] });

  sendFirebaseTokenToBackend();
  await jest.advanceTimersByTimeAsync(0);
  choose(7);
  await sendFirebaseTokenToBackend();

  expect(platform.log()).toEqual([`${route} token-6`, `${route} token-7`]);
});

it('stops retrying after a sign-out', async () => {
  const platform = fakePlatform({ [route]: 'offline' });

  const run = sendFirebaseTokenToBackend();
  await jest.advanceTimersByTimeAsync(0);
  store.dispatch(signOut());
  await jest.advanceTimersByTimeAsync(2000);
  await run;

  expect(platform.sent).toHaveLength(1);
});

it('removes the registration again if the patient has left meanwhile', async () => {
  const platform = fakePlatform({
    [route]: () => {
      store.dispatch(signOut());
      return ok();
    },
    [removal]: ok(),
  });
  await sendFirebaseTokenToBackend();

  expect(platform.log()).toEqual([`${route} token-6`, `${removal} token-6`]);
});
