import { store } from '@/store';
import { chosenClinicc } from '@/store/slices/chosenClinic';
import { selectUserDetails, storeUserDetails } from '@/store/slices/userDetails';
import { fakePlatform, ok } from '../../../test/fakePlatform';
import { ensurePatientDetails } from './ensurePatientDetails';

it('loads the record only if it is missing, and reports when it is busy', async () => {
  const ana = { id: 6, nome: 'Ana' };
  const platform = fakePlatform({ 'GET R/paciente/detalhar/6': ['offline', ok(ana)] });
  const showBusy = jest.fn();
  store.dispatch(storeUserDetails({}));
  store.dispatch(chosenClinicc({ idDoPaciente: 6 }, 'ana'));
  for (let tap = 0; tap < 3; tap += 1) await ensurePatientDetails(showBusy);
  expect(selectUserDetails(store.getState())).toMatchObject(ana);
  expect(platform.sent).toHaveLength(2);
  expect(showBusy.mock.calls).toEqual([[true], [false], [true], [false]]);
});
