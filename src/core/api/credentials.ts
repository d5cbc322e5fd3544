import { secureStore } from '@/platform/secureStore';

const loginName = '@rudovevivuve:login';
const passwordName = '@rudovevivuve:senha';

// Changes run one after the other, so that a sign-out right after a sign-in takes effect last.
let lastChange: Promise<unknown> = Promise.resolve();
function inTurn(change: () => Promise<unknown>): Promise<unknown> {
  lastChange = lastChange.then(change);
  return lastChange;
}

/** The login and the password for signing in again without typing. */
export const rememberedCredentials = {
  /** Missing values are returned as empty texts. */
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
