import type { HomeRoutes, RootRoutes } from './types';

type BookingParams = { professionalTypeId?: string } & Record<string, unknown>;
type Navigation = { navigate(name: 'Home', params: RootRoutes['Home']): void };

/** The clinic arranges appointments by hand, lets the patient take free slots, or both. */
const firstScreen = (
  isManual: boolean,
  isAutomatic: boolean,
  typeId?: string,
): keyof HomeRoutes | undefined => {
  if (isManual && isAutomatic) return 'HasPreference';
  if (isAutomatic) return 'Schedule';
  if (isManual) return typeId === 'MEDICO' ? 'Specialties' : 'Professionals';
};

export function openScheduledBooking(
  isManual: boolean | undefined,
  isAutomatic: boolean | undefined,
  params: BookingParams,
  navigation: Navigation,
) {
  const screen = firstScreen(Boolean(isManual), Boolean(isAutomatic), params.professionalTypeId);
  if (screen) navigation.navigate('Home', { screen, params } as RootRoutes['Home']);
}
