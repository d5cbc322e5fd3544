import { createAppStore } from '.';
import { memoryStorage } from './memoryStorage';
import { selectIsSignedIn, signInRequest, signInSuccess, signOut } from './slices/auth';
import { chosenClinicc, selectPatientId } from './slices/chosenClinic';
import { getClinicConfig, selectIsClinicConfigLoading } from './slices/clinicConfig';
import { setMagicLink } from './slices/magicLinks';
import { setIsNoShow } from './slices/noShow';
import { storeOverlayPermission } from './slices/overlayPermission';
import { storeAttendanceData } from './slices/scheduled';
import { storeSymptoms, storeTriageAttachments, storeTriageFlowToken } from './slices/triage';
import { storeUserDetails } from './slices/userDetails';

const profile = { nome: 'Ana Souza', paciente: { id: 7 }, clinica: { id: 3 } };
const signedIn = signInSuccess({
  token: 'account',
  user: {},
  multiUserLength: 1,
  multiUser: [{ token: 'a' }],
});
const files = [1, 2].map((n) => ({ idAnexo: `F${n}`, conteudoBase64: String(n).repeat(4_000_000) }));

async function start(storage = memoryStorage()) {
  const app = createAppStore(storage);
  await app.persistor.restored;
  return { ...app, storage };
}

/** Ana is signed in, and half way through a triage with 8 MB of files. */
async function startWithTriage() {
  const app = await start();
  app.store.dispatch(signedIn);
  app.store.dispatch(chosenClinicc(profile, 'session'));
  app.store.dispatch(storeTriageFlowToken('triage-1'));
  app.store.dispatch(storeTriageAttachments(files));
  await app.persistor.flush();
  return app;
}

test('a restart brings back the session and a half-filled triage with its files, and nothing else', async () => {
  const { store, persistor, storage } = await startWithTriage();
  store.dispatch(setIsNoShow(true));
  store.dispatch(storeOverlayPermission(true));
  store.dispatch(setMagicLink('https://link'));
  store.dispatch(storeAttendanceData({ aps: true }));
  store.dispatch(storeUserDetails({ nome: 'Ana Souza' }));
  await persistor.flush();
  const before = store.getState();

  const after = (await start(storage)).store.getState();

  const initial = (await start()).store.getState();
  const { auth, user, chosenClinic, clinicConfig, triage, noShow, overlayPermission } = before;
  expect(after).toEqual({
    ...initial,
    ...{ auth, user, chosenClinic, clinicConfig, triage, noShow, overlayPermission },
  });
});

test('whenever the app ends after a sign-out, it starts signed out, and the files are gone', async () => {
  const { store, persistor, storage } = await startWithTriage();
  const ends: (typeof storage)[] = [];
  for (const name of ['write', 'remove'] as const) {
    const work = storage.sealed[name] as (...args: string[]) => Promise<never>;
    storage.sealed[name] = (...args: string[]) => work(...args).finally(() => ends.push(storage.asItIs()));
  }

  // The sign-out comes while another 8 MB are on their way to the storage.
  store.dispatch(
    storeTriageAttachments(
      files.map((file) => ({ ...file, conteudoBase64: file.conteudoBase64.replace(/^./, 'x') })),
    ),
  );
  persistor.flush();
  store.dispatch(signOut());
  ends.push(storage.asItIs());
  await persistor.flush();

  expect(ends.length).toBeGreaterThan(3);
  const initial = (await start()).store.getState();
  for (const end of ends) {
    const restarted = await start(end);
    expect(restarted.store.getState()).toEqual(initial);
    await restarted.persistor.flush();
    expect(end.size()).toBeLessThan(10_000);
  }
});

test('a sign-in and the choice of a profile are saved without anybody asking for it', async () => {
  const { store, storage } = await start();
  store.dispatch(signedIn);
  store.dispatch(chosenClinicc(profile, 'session'));
  await new Promise((resolve) => setTimeout(resolve, 20));

  const restarted = (await start(storage.asItIs())).store.getState();

  expect(selectIsSignedIn(restarted)).toBe(true);
  expect(selectPatientId(restarted)).toBe(7);
});

test('an answer in the triage does not write its files again, not even after a restart', async () => {
  const { storage } = await startWithTriage();
  const { store, persistor } = await start(storage);
  const write = jest.spyOn(storage.sealed, 'write');

  store.dispatch(storeSymptoms({ symptoms: [{ id: 1 }], strongSymptoms: [], symptomsIntensity: {} }));
  await persistor.flush();

  expect(write.mock.calls.length).toBeGreaterThan(0);
  expect(write.mock.calls.map(([, text]) => text).join('').length).toBeLessThan(10_000);
});

test('what happens while the last state is still being read happens to that state', async () => {
  const { storage } = await startWithTriage();

  const call = createAppStore(storage.asItIs());
  call.store.dispatch(chosenClinicc({ paciente: { id: 8 } }, 'child'));
  await call.persistor.restored;
  expect(selectIsSignedIn(call.store.getState())).toBe(true);
  expect(selectPatientId(call.store.getState())).toBe(8);
  expect(call.store.getState().triage.attachments).toEqual([]);

  const leaving = createAppStore(storage);
  leaving.store.dispatch(signOut());
  await leaving.persistor.restored;
  expect(selectIsSignedIn(leaving.store.getState())).toBe(false);
});

test('a state that cannot be read gives initial values', async () => {
  const { storage } = await startWithTriage();
  for (const name of await storage.sealed.names()) await storage.sealed.write(name, '{"auth":');

  expect((await start(storage)).store.getState()).toEqual((await start()).store.getState());
});

test('a request that the end of the app has cut off is not waited for', async () => {
  const { store, persistor, storage } = await startWithTriage();
  store.dispatch(signInRequest({}));
  store.dispatch(getClinicConfig('session'));
  await persistor.flush();

  const restarted = (await start(storage)).store.getState();

  expect([restarted.auth.loading, selectIsClinicConfigLoading(restarted)]).toEqual([false, false]);
});
