import type { RootRoutes } from './routes';

type FirstScreen = 'HasPreference' | 'Schedule' | 'Specialties' | 'Professionals';
type Navigation = { navigate(name: 'Home', params: RootRoutes['Home']): void };

/** The clinic books appointments manually, lets the patient choose free slots, or offers both. */
const firstScreen = (isManual: boolean, isAutomatic: boolean, typeId?: string): FirstScreen | undefined => {
  if (isManual && isAutomatic) return 'HasPreference';
  if (isAutomatic) return 'Schedule';
  if (isManual) return typeId === 'MEDICO' ? 'Specialties' : 'Professionals';
};

/** Opens the first screen of a booking. The caller has to put the data of the booking into the store before. */
export function openScheduledBooking(
  isManual: boolean | undefined,
  isAutomatic: boolean | undefined,
  { professionalTypeId }: { professionalTypeId?: string },
  navigation: Navigation,
) {
  const screen = firstScreen(Boolean(isManual), Boolean(isAutomatic), professionalTypeId);
  if (screen) navigation.navigate('Home', { screen });
}
