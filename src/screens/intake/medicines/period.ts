import { t } from '@/core/i18n';
import type { IncludedMedicine } from '@/store/types';

/** How long a medicine has been taken. */
export type Period = Required<Pick<IncludedMedicine, 'periodQtd' | 'periodType' | 'periodLabel'>>;

const texts = 'home:immediateAttendance.medicines.medicineController';

export const units = () => [
  { value: 'horas', label: t(`${texts}.hours`) },
  { value: 'dias', label: t(`${texts}.days`) },
  { value: 'semanas', label: t(`${texts}.weeks`) },
  { value: 'meses', label: t(`${texts}.months`) },
  { value: 'anos', label: t(`${texts}.years`) },
];

/** The unit with this code. For an unknown code, the texts are empty and only the amount is shown. */
export function unitOf(code: string | null): Pick<Period, 'periodType' | 'periodLabel'> {
  const unit = units().find(({ value }) => value === code);
  return { periodType: unit?.value ?? '', periodLabel: unit?.label ?? '' };
}

/** For example "2 Semana(s)". */
export const periodText = ({ periodQtd = 0, periodLabel = '' }: IncludedMedicine) =>
  `${periodQtd} ${periodLabel}`.trim();
