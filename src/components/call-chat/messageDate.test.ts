import { dayLabel, timeLabel } from './messageDate';

const at = (date: string) => ({
  timetoken: `${new Date(date).getTime()}1234`,
  uuid: '',
  message: { text: '', id: '' },
});

beforeEach(() => jest.useFakeTimers({ now: new Date('2024-03-07T12:00:00') }));
afterEach(() => jest.useRealTimers());

it.each([
  ['shows "Hoje" above the first message of today', '2024-03-07T09:05:00', undefined, 'Hoje'],
  ['shows no date above another message of today', '2024-03-07T09:05:00', '2024-03-07T00:00:00', undefined],
  [
    'shows "Hoje" above the first message after midnight',
    '2024-03-07T00:00:00',
    '2024-03-06T23:59:59',
    'Hoje',
  ],
  ['shows "Ontem" above a message of yesterday', '2024-03-06T23:59:59', '2024-03-05T10:00:00', 'Ontem'],
  ['shows the date above an older message', '2024-03-05T10:00:00', undefined, '05 de março de 2024'],
])('%s', (_, date, before, label) => {
  expect(dayLabel(at(date), before ? at(before) : undefined)).toBe(label);
});

it('reads the time from a timetoken with more digits than a number can hold', () => {
  expect(timeLabel(at('2024-03-07T09:05:00'))).toBe('09:05');
});
