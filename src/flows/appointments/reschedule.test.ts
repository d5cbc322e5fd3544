import { store } from '@/store';
import { chosenClinicc } from '@/store/slices/chosenClinic';
import { resetScheduled, selectScheduled } from '@/store/slices/scheduled';
import { fakePlatform, ok } from '../../../test/fakePlatform';
import { openBookingWith } from './reschedule';

it.each([
  ['opens the free times to move an appointment', true, 'abc', [['Home', { screen: 'Schedule' }]]],
  ['does not change the next booking after the patient has left the screen', false, '', []],
])('%s', async (_, isFocused, token, opened) => {
  store.dispatch(chosenClinicc({ idDoPaciente: 7 }, 'ana'));
  store.dispatch(resetScheduled());
  fakePlatform({ 'GET P/profissional/detalhar/5': ok({ sobre: 'Atendo com calma.' }) });
  const navigate = jest.fn();
  await openBookingWith({ idProfissional: 5 }, { isFocused: () => isFocused, navigate }, 'abc');

  expect(selectScheduled(store.getState()).rescheduleAppointmentToken).toBe(token);
  expect(navigate.mock.calls).toEqual(opened);
});
