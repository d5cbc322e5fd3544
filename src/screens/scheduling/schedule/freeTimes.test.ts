import { periodsOf } from './dayPeriods';
import { daysAround } from './daysAround';
import { bookableMonths } from './months';

it.each([
  ['the chosen day between its neighbours', ['1', '2', '3', '4', '5'], '3', ['2', '3', '4']],
  ['the first day at the left end', ['1', '2', '3', '4', '5'], '1', ['1', '2', '3']],
  ['the last day at the right end', ['1', '2', '3', '4', '5'], '5', ['3', '4', '5']],
  ['only two days if there are no more', ['1', '2'], '2', ['1', '2']],
  ['only one day if there are no more', ['1'], '1', ['1']],
])('shows %s', (_, days, chosen, shown) => {
  expect(daysAround(days, chosen)).toEqual(shown);
});

it('the months follow the time zone of São Paulo, even from a long month to a short one', () => {
  // In São Paulo it is still 22:00 on 31 December 2026.
  const lastEvening = Date.UTC(2027, 0, 1, 1);
  expect(bookableMonths(lastEvening).map(({ label, month }) => [label, month])).toEqual([
    ['dezembro de 2026', 12],
    ['janeiro de 2027', 1],
    ['fevereiro de 2027', 2],
    ['março de 2027', 3],
  ]);
});

it('the parts of the day are in order, without empty ones, repeated times and seconds', () => {
  const periods = { NOITE: ['19:00', '19:00:00'], MADRUGADA: [], MANHA: ['08:00:00'] };
  expect(periodsOf(periods)).toEqual([
    { label: 'Manhã', times: ['08:00'] },
    { label: 'Noite', times: ['19:00'] },
  ]);
});
