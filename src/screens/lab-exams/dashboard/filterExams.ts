import type { LabExam, PartnerLab } from '@/core/api/types';

/** `from` and `to` are days like "2023-05-31", so they can be compared as strings. */
export type ExamFilters = { labs: PartnerLab[]; from?: string; to?: string };

export const noFilters: ExamFilters = { labs: [] };

export const isFiltered = ({ labs, from, to }: ExamFilters) => Boolean(labs.length || from || to);

const plain = (name = '') => name.replace(/ /g, '').toLowerCase();

/** The day of an exam as the laboratory wrote it. A time zone does not change it. */
const dayOf = ({ dataHoraExame = '' }: LabExam) =>
  /^(\d{4}-\d{2}-\d{2})[T ]\d{2}:\d{2}/.exec(dataHoraExame)?.[1];

/**
 * The exams that match the filters. The first and the last day belong to the period. An exam without a date
 * is in no period.
 */
export function filterExams(exams: LabExam[], { labs, from, to }: ExamFilters): LabExam[] {
  const names = new Set(labs.map(({ name }) => plain(name)));
  return exams.filter((exam) => {
    if (names.size && !names.has(plain(exam.laboratorioExame))) return false;
    if (!from && !to) return true;
    const day = dayOf(exam);
    return day !== undefined && (!from || day >= from) && (!to || day <= to);
  });
}

/** The time of an exam, like "01/05/2023 08:05". A text in another format is shown as it is. */
export function examTime({ dataHoraExame = '' }: LabExam): string {
  const [, year, month, day, time] = /^(\d{4})-(\d{2})-(\d{2})[T ](\d{2}:\d{2})/.exec(dataHoraExame) ?? [];
  return year ? `${day}/${month}/${year} ${time}` : dataHoraExame;
}
