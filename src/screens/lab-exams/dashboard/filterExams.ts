import type { LabExam, PartnerLab } from '@/core/api/types';

/** Days as "yyyy-MM-dd", so that they compare as texts. */
export type ExamFilters = { labs: PartnerLab[]; from?: string; to?: string };

export const noFilters: ExamFilters = { labs: [] };

export const isFiltered = ({ labs, from, to }: ExamFilters) => Boolean(labs.length || from || to);

const plain = (name = '') => name.replace(/ /g, '').toLowerCase();

/** The day of an exam as the laboratory wrote it: a fraction or a zone behind the time changes nothing. */
const dayOf = ({ dataHoraExame = '' }: LabExam) =>
  /^(\d{4}-\d{2}-\d{2})[T ]\d{2}:\d{2}/.exec(dataHoraExame)?.[1];

/** Both days count whole. An exam without a date is found by its laboratory only. */
export function filterExams(exams: LabExam[], { labs, from, to }: ExamFilters): LabExam[] {
  const names = new Set(labs.map(({ name }) => plain(name)));
  return exams.filter((exam) => {
    if (names.size && !names.has(plain(exam.laboratorioExame))) return false;
    if (!from && !to) return true;
    const day = dayOf(exam);
    return day !== undefined && (!from || day >= from) && (!to || day <= to);
  });
}

/** "01/05/2023 08:05"; what can't be read as a time is shown as it came. */
export function examTime({ dataHoraExame = '' }: LabExam): string {
  const [, year, month, day, time] = /^(\d{4})-(\d{2})-(\d{2})[T ](\d{2}:\d{2})/.exec(dataHoraExame) ?? [];
  return year ? `${day}/${month}/${year} ${time}` : dataHoraExame;
}
