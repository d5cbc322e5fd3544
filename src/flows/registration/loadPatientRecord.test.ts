import { store } from '@/store';
import { chosenClinicc } from '@/store/slices/chosenClinic';
import { selectUserDetails, storeUserDetails } from '@/store/slices/userDetails';
import { fakePlatform, ok } from '../../../test/fakePlatform';
import { loadPatientRecord, shortWait } from './loadPatientRecord';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const own = { id: 6, nome: 'Ana' };
const other = { id: 7, nome: 'Tomás' };
const after = (ms: number) => () =>
  new Promise<ReturnType<typeof ok>>((resolve) => setTimeout(resolve, ms, ok(own)));

it.each([
  ['stores the record of the patient in use', { checksOwner: true }, ok(own), true],
  ['ignores the record of another patient', { checksOwner: true }, ok(other), false],
  ['stores a record without checking whose it is', {}, ok(other), true],
  ['waits for a slow answer', {}, after(shortWait + 1), true],
  ['gives up on a slow answer after the time limit', { timeLimit: shortWait }, after(shortWait + 1), false],
])('%s', async (_, options, reply, isStored) => {
  store.dispatch(storeUserDetails({}));
  store.dispatch(chosenClinicc({ idDoPaciente: 6 }, 'ana'));
  fakePlatform({ 'GET R/paciente/detalhar/6': reply });
  const loading = loadPatientRecord(options);
  await jest.advanceTimersByTimeAsync(shortWait + 1);

  expect(await loading).toBe(isStored);
  expect(selectUserDetails(store.getState()).id !== undefined).toBe(isStored);
});
