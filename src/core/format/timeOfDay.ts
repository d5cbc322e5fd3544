import { t } from '@/core/i18n';
import { hourOf } from './appointmentTime';

/** Times of day by their Portuguese names, which bookings contain in every language. */
const parts: Record<string, 'dawn' | 'morning' | 'afternoon' | 'night'> = {
  Madrugada: 'dawn',
  Manhã: 'morning',
  Tarde: 'afternoon',
  Noite: 'night',
};

/** "Manhã", in the patient's language. */
export const periodName = (period: string) => t(`controls:periods.${parts[period] ?? 'morning'}`);

/** "14:00" in the format of the patient's language. */
export const localHour = (hour: string) => hourOf(`01/01/2000 ${hour}`) || hour;

/** "14:00 da tarde" */
export function timeOfDay(hour: string, period = ''): string {
  const part = parts[period];
  const time = localHour(hour);
  return part ? t(`controls:timesOfDay.${part}`, { time }) : time;
}
