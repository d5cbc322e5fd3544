import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Button } from '@/components/button/Button';
import { Sheet } from '@/components/page/Sheet';
import { formatDay } from './days';
import type { ExamFilters } from './filterExams';
import { MonthCalendar } from './MonthCalendar';

export type PeriodEnd = 'from' | 'to';

type Props = {
  isVisible: boolean;
  /** Which end of the period is being chosen. */
  end: PeriodEnd;
  filters: ExamFilters;
  onApply: (day: string | undefined) => void;
  onClose: () => void;
};

const oldest = '2000-01-01';

/** Chooses the first or the last day of the period. It can't go beyond the other one. */
export function CalendarSheet({ isVisible, end, filters, onApply, onClose }: Props) {
  const { t } = useTranslation();
  const texts = 'home:labExams.labExamsDashboard';
  const [day, setDay] = useState(filters[end]);
  const today = formatDay(new Date());
  const highest = (end === 'from' && filters.to) || today;
  const { from, to }: ExamFilters = { ...filters, ...(end === 'from' ? { from: day } : { to: day }) };

  return (
    <Sheet
      isVisible={isVisible}
      title={t(end === 'from' ? `${texts}.header.inicialDate` : `${texts}.header.finalDate`)}
      onClose={onClose}
      closesBy="tapBeside"
      footer={<Button title={t(`${texts}.calendarModal.apply`)} onPress={() => onApply(day)} fullWidth />}
    >
      <MonthCalendar
        from={from}
        to={to}
        // The first month has to contain days that can be chosen. From a month beyond the other end, the arrows
        // would not lead back.
        start={filters[end] ?? highest}
        lowest={(end === 'to' && filters.from) || oldest}
        highest={highest}
        // Tapping the chosen day again removes the choice.
        onDay={(tapped) => setDay((before) => (before === tapped ? undefined : tapped))}
      />
    </Sheet>
  );
}
