import type { RootRoutes } from './routes';

type FirstScreen = 'HasPreference' | 'Schedule' | 'Specialties' | 'Professionals';
type Navigation = { navigate(name: 'Home', params: RootRoutes['Home']): void };

/** The clinic arranges appointments by hand, lets the patient take free slots, or both. */
const firstScreen = (isManual: boolean, isAutomatic: boolean, typeId?: string): FirstScreen | undefined => {
  if (isManual && isAutomatic) return 'HasPreference';
  if (isAutomatic) return 'Schedule';
  if (isManual) return typeId === 'MEDICO' ? 'Specialties' : 'Professionals';
};

/** The booking's screens take what they need from the store, where the caller has put it. */
export function openScheduledBooking(
  isManual: boolean | undefined,
  isAutomatic: boolean | undefined,
  { professionalTypeId }: { professionalTypeId?: string },
  navigation: Navigation,
) {
  const screen = firstScreen(Boolean(isManual), Boolean(isAutomatic), professionalTypeId);
  if (screen) navigation.navigate('Home', { screen });
}
