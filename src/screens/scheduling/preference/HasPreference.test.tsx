import { store } from '@/store';
import { selectScheduled, storeRescheduleAppointmentToken } from '@/store/slices/scheduled';
import { openScreens } from '../../../../test/openScreens';
import HasPreference from './HasPreference';

jest.useFakeTimers();

it('a new booking does not move the appointment that the patient wanted to reschedule before', async () => {
  store.dispatch(storeRescheduleAppointmentToken('abc'));
  await openScreens({ HasPreference }, { name: 'HasPreference', params: {} });
  expect(selectScheduled(store.getState()).rescheduleAppointmentToken).toBe('');
});
