import { secureStore } from '@/platform/secureStore';

const loginName = '@rudovevivuve:login';
const passwordName = '@rudovevivuve:senha';

// One change after the other: a sign-out right after a sign-in must have the last word.
let lastChange: Promise<unknown> = Promise.resolve();
function inTurn(change: () => Promise<unknown>): Promise<unknown> {
  lastChange = lastChange.then(change);
  return lastChange;
}

/** The login and the password that sign the patient in again without typing. */
export const rememberedCredentials = {
  /** What is missing is empty. */
  async read(): Promise<{ login: string; password: string }> {
    await lastChange;
    const [login, password] = await Promise.all([
      secureStore.read(loginName),
      secureStore.read(passwordName),
    ]);
    return { login: login ?? '', password: password ?? '' };
  },
  remember: (login: string, password: string) =>
    inTurn(() =>
      Promise.all([secureStore.write(loginName, login), secureStore.write(passwordName, password)]),
    ),
  forget: () => inTurn(() => Promise.all([secureStore.remove(loginName), secureStore.remove(passwordName)])),
};
