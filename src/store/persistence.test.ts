import { memoryStorage } from '../../test/memoryStorage';
import { createAppStore } from '.';
import { selectIsSignedIn, signInRequest, signInSuccess, signOut } from './slices/auth';
import { chosenClinicc, selectPatientId } from './slices/chosenClinic';
import { getClinicConfig, selectIsClinicConfigLoading } from './slices/clinicConfig';
import { setMagicLink } from './slices/magicLinks';
import { setIsNoShow } from './slices/noShow';
import { storeOverlayPermission } from './slices/overlayPermission';
import { storeAttendanceData } from './slices/scheduled';
import { storeSymptoms, storeTriageAttachments, storeTriageFlowToken } from './slices/triage';
import { bookingSent } from './slices/unansweredBookings';
import { storeUserDetails } from './slices/userDetails';

const profile = { nome: 'Ana Souza', paciente: { id: 7 }, clinica: { id: 3 } };
const signedIn = signInSuccess({
  token: 'account',
  user: {},
  multiUserLength: 1,
  multiUser: [{ token: 'a' }],
});
const files = [1, 2].map((n) => ({ idAnexo: `F${n}`, conteudoBase64: String(n).repeat(4_000_000) }));
const otherFiles = files.map((file) => ({ ...file, conteudoBase64: `x${file.conteudoBase64}` }));

async function start(storage = memoryStorage()) {
  const app = createAppStore(storage);
  await app.persistor.restored;
  return { ...app, storage };
}

/** Copies of the storage after each of its steps, as the next start would find it if the app had ended there. */
function snapshotsOf(storage: ReturnType<typeof memoryStorage>) {
  const snapshots: (typeof storage)[] = [];
  for (const name of ['write', 'remove'] as const) {
    const work = storage.sealed[name] as (...args: string[]) => Promise<never>;
    storage.sealed[name] = (...args: string[]) =>
      work(...args).finally(() => snapshots.push(storage.snapshot()));
  }
  return snapshots;
}

/** Ana is signed in, and in the middle of a triage with 8 MB of files. */
async function startWithTriage() {
  const app = await start();
  app.store.dispatch(signedIn);
  app.store.dispatch(chosenClinicc(profile, 'session'));
  app.store.dispatch(storeTriageFlowToken('triage-1'));
  app.store.dispatch(storeTriageAttachments(files));
  await app.persistor.flush();
  return app;
}

test('a restart restores only the saved slices, with an unfinished triage and an unanswered booking', async () => {
  const { store, persistor, storage } = await startWithTriage();
  store.dispatch(setIsNoShow(true));
  store.dispatch(storeOverlayPermission(true));
  store.dispatch(bookingSent({ patientId: 7, token: '', moment: '05/03/2027 14:00' }));
  store.dispatch(setMagicLink('https://link'));
  store.dispatch(storeAttendanceData({ aps: true }));
  store.dispatch(storeUserDetails({ nome: 'Ana Souza' }));
  await persistor.flush();
  const before = store.getState();

  const after = (await start(storage)).store.getState();

  const initial = (await start()).store.getState();
  const { auth, user, chosenClinic, clinicConfig, triage, noShow, overlayPermission } = before;
  const { unansweredBookings } = before;
  expect(after).toEqual({
    ...initial,
    ...{ auth, user, chosenClinic, clinicConfig, triage, noShow, overlayPermission, unansweredBookings },
  });
});

test('whenever the app ends after a sign-out, the next start is signed out and without files', async () => {
  const { store, persistor, storage } = await startWithTriage();
  const snapshots = snapshotsOf(storage);

  // The sign-out happens while another 8 MB are being written.
  store.dispatch(storeTriageAttachments(otherFiles));
  persistor.flush();
  store.dispatch(signOut());
  snapshots.push(storage.snapshot());
  await persistor.flush();

  expect(snapshots.length).toBeGreaterThan(3);
  const initial = (await start()).store.getState();
  for (const snapshot of snapshots) {
    const restarted = await start(snapshot);
    expect(restarted.store.getState()).toEqual(initial);
    await restarted.persistor.flush();
    expect(snapshot.size()).toBeLessThan(10_000);
  }
});

test('a sign-in and the choice of a profile are saved automatically', async () => {
  const { store, storage } = await start();
  store.dispatch(signedIn);
  store.dispatch(chosenClinicc(profile, 'session'));
  await new Promise((resolve) => setTimeout(resolve, 20));

  const restarted = (await start(storage.snapshot())).store.getState();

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

test('actions during the loading of the saved state are applied to that state', async () => {
  const { storage } = await startWithTriage();

  const call = createAppStore(storage.snapshot());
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

test('whenever the app ends while it saves, the next start finds either all old files or all new ones', async () => {
  const { store, persistor, storage } = await startWithTriage();
  const snapshots = snapshotsOf(storage);

  store.dispatch(storeTriageAttachments(otherFiles));
  await persistor.flush();

  expect(snapshots.length).toBeGreaterThan(3);
  for (const snapshot of snapshots) {
    const { triage, ...rest } = (await start(snapshot)).store.getState();
    expect([files, otherFiles]).toContainEqual(triage.attachments);
    expect({ ...rest, triage: { ...triage, attachments: otherFiles } }).toEqual(store.getState());
  }
});

test('a full device saves what fits, and the rest as soon as there is space', async () => {
  const { store, persistor, storage } = await startWithTriage();
  const { write } = storage.sealed;
  const restarted = async () => (await start(storage.snapshot())).store.getState();

  storage.sealed.write = async () => false;
  store.dispatch(storeTriageFlowToken('triage-2'));
  await persistor.flush();
  expect((await restarted()).triage).toMatchObject({ triageToken: 'triage-1', attachments: files });

  // The patient goes on while the device refuses a file.
  storage.sealed.write = async (name, text) => {
    if (text.length < 10_000) return write(name, text);
    store.dispatch(setIsNoShow(true));
    return false;
  };
  store.dispatch(storeTriageAttachments(otherFiles));
  await persistor.flush();
  expect(await restarted()).toMatchObject({
    triage: { triageToken: 'triage-2', attachments: [{ idAnexo: 'F1' }, { idAnexo: 'F2' }] },
    noShow: { isNoShow: true },
  });

  storage.sealed.write = write;
  await persistor.flush();
  expect((await restarted()).triage).toMatchObject({ triageToken: 'triage-2', attachments: otherFiles });
});

test('a sign-out is permanent even on a full device', async () => {
  const { store, storage } = await startWithTriage();
  storage.sealed.write = async () => false;
  storage.plain.write = () => false;

  store.dispatch(signOut());
  await new Promise((resolve) => setTimeout(resolve, 20));

  expect(selectIsSignedIn((await start(storage.snapshot())).store.getState())).toBe(false);
});

test('a damaged entry loses only its own content', async () => {
  const { store, storage } = await startWithTriage();
  const before = store.getState();
  const names = await storage.sealed.names();
  const contents = await Promise.all(
    names.map(async (name) => [name, await storage.sealed.read(name)] as const),
  );
  const [file = ''] = contents.find(([, text]) => text === files[0]?.conteudoBase64) ?? [];

  await storage.sealed.remove(file);
  const after = (await start(storage)).store.getState();
  expect(after).toEqual({
    ...before,
    triage: { ...before.triage, attachments: [{ idAnexo: 'F1' }, files[1]] },
  });

  for (const name of names) await storage.sealed.write(name, '{"auth":');
  expect((await start(storage)).store.getState()).toEqual((await start()).store.getState());
});

test('a state that the device cannot read once is restored at the next start, with its files', async () => {
  const { store, storage } = await startWithTriage();
  const locked = storage.snapshot();
  const { read } = locked.sealed;

  locked.sealed.read = async () => null;
  const without = await start(locked);
  expect(selectIsSignedIn(without.store.getState())).toBe(false);
  await without.persistor.flush();

  locked.sealed.read = read;
  expect((await start(locked)).store.getState()).toEqual(store.getState());
});

test('a restart does not wait for the requests of the last run', async () => {
  const { store, persistor, storage } = await startWithTriage();
  store.dispatch(signInRequest({}));
  store.dispatch(getClinicConfig('session'));
  await persistor.flush();

  const restarted = (await start(storage)).store.getState();

  expect([restarted.auth.loading, selectIsClinicConfigLoading(restarted)]).toEqual([false, false]);
});
