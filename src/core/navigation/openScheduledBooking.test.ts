import { openScheduledBooking } from './openScheduledBooking';

it.each([
  ['asks for the preference if the clinic offers both ways', true, true, 'MEDICO', 'HasPreference'],
  ['opens the free slots if the clinic offers nothing else', false, true, 'MEDICO', 'Schedule'],
  ['opens the specialties for a manual booking with a doctor', true, false, 'MEDICO', 'Specialties'],
  [
    'opens the professionals for a manual booking with another type',
    true,
    false,
    'ENFERMEIRO',
    'Professionals',
  ],
  ['opens nothing if the clinic offers no scheduling', false, false, 'MEDICO', undefined],
])('%s', (_, isManual, isAutomatic, professionalTypeId, screen) => {
  const opened: unknown[] = [];
  const navigation = { navigate: (...target: unknown[]) => void opened.push(target) };
  openScheduledBooking(isManual, isAutomatic, { professionalTypeId }, navigation);
  expect(opened).toEqual(screen ? [['Home', { screen }]] : []);
});
