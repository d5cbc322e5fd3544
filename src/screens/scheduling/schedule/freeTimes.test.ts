import { periodsOf } from './dayPeriods';
import { daysAround } from './daysAround';
import { bookableMonths } from './months';

it.each([
  ['the chosen day stands between its neighbours', ['1', '2', '3', '4', '5'], '3', ['2', '3', '4']],
  ['the first of them', ['1', '2', '3', '4', '5'], '1', ['1', '2', '3']],
  ['the last of them', ['1', '2', '3', '4', '5'], '5', ['3', '4', '5']],
  ['two days', ['1', '2'], '2', ['1', '2']],
  ['one day', ['1'], '1', ['1']],
])('%s', (_, days, chosen, shown) => {
  expect(daysAround(days, chosen)).toEqual(shown);
});

it('the months follow the clock of São Paulo, also from a long month into a short one', () => {
  const lastEvening = Date.UTC(2027, 0, 1, 1);
  expect(bookableMonths(lastEvening).map(({ label, month }) => [label, month])).toEqual([
    ['dezembro de 2026', 12],
    ['janeiro de 2027', 1],
    ['fevereiro de 2027', 2],
    ['março de 2027', 3],
  ]);
});

it('times of day stand in the order of the day, without the empty ones', () => {
  const periods = { NOITE: ['19:00'], MADRUGADA: [], TARDE: null, MANHA: ['08:00'] };
  expect(periodsOf(periods)).toEqual([
    { label: 'Manhã', times: ['08:00'] },
    { label: 'Noite', times: ['19:00'] },
  ]);
});
