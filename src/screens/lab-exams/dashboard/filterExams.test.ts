import { type ExamFilters, examTime, filterExams } from './filterExams';

const exam = (code: string, laboratorioExame: string, dataHoraExame: string) => ({
  code,
  laboratorioExame,
  dataHoraExame,
});
const exams = [
  exam('april', 'LAB CENTRO', '2023-04-30T23:59:59'),
  exam('midnight', 'labcentro', '2023-05-01T00:00:00'),
  exam('zone', 'Lab Sul', '2023-05-10T08:05:00.000-03:00'),
  exam('evening', 'Lab Sul', '2023-05-31T23:59:59'),
  exam('june', 'Lab Centro', '2023-06-01T00:00:00'),
  exam('unknown', 'Lab Centro', ''),
];
const centre = { code: '1', name: 'Lab Centro' };

it.each<[string, Partial<ExamFilters>, string[]]>([
  [
    'by laboratory, whatever the spelling of its name',
    { labs: [centre] },
    ['april', 'midnight', 'june', 'unknown'],
  ],
  [
    'by period, including its whole first and last day',
    { from: '2023-05-01', to: '2023-05-31' },
    ['midnight', 'zone', 'evening'],
  ],
  ['by first day only', { from: '2023-05-31' }, ['evening', 'june']],
  ['by laboratory and period', { labs: [centre], to: '2023-05-01' }, ['april', 'midnight']],
])('filters %s', (_, filters, codes) => {
  expect(filterExams(exams, { labs: [], ...filters }).map(({ code }) => code)).toEqual(codes);
});

it.each([
  ['2023-05-01T08:05:00', '01/05/2023 08:05'],
  ['2023-05-01T08:05:00.000Z', '01/05/2023 08:05'],
  ['ontem', 'ontem'],
])('shows the time %s as "%s"', (dataHoraExame, text) => {
  expect(examTime({ code: '1', dataHoraExame })).toBe(text);
});
