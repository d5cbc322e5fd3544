import { remainingToday } from './remainingToday';

const at = (dataAtendimentoFmt: string) => ({ dataAtendimentoFmt });

it.each([
  ['in the minute in which one begins', '14:30:59', ['05/03/2027 14:30', '05/03/2027 18:00']],
  ['a minute later', '14:31:00', ['05/03/2027 18:00']],
  ['when it is already tomorrow in Europe', '23:30:00', []],
])('lists the remaining appointments of today %s', (_, time, remaining) => {
  const list = ['05/03/2027 14:30', '05/03/2027 18:00', '06/03/2027 09:00'].map(at);
  const now = Date.parse(`2027-03-05T${time}-03:00`);
  expect(remainingToday(list, now)).toEqual(remaining.map(at));
});
