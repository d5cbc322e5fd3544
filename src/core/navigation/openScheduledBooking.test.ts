import { openScheduledBooking } from './openScheduledBooking';

it.each([
  ['both ways', true, true, 'MEDICO', 'HasPreference'],
  ['free slots only', false, true, 'MEDICO', 'Schedule'],
  ['by hand, a doctor', true, false, 'MEDICO', 'Specialties'],
  ['by hand, anybody else', true, false, 'ENFERMEIRO', 'Professionals'],
  ['no scheduling at all', false, false, 'MEDICO', undefined],
])('%s', (_, isManual, isAutomatic, professionalTypeId, screen) => {
  const opened: unknown[] = [];
  const navigation = { navigate: (...target: unknown[]) => void opened.push(target) };
  openScheduledBooking(isManual, isAutomatic, { professionalTypeId }, navigation);
  expect(opened).toEqual(screen ? [['Home', { screen }]] : []);
});
