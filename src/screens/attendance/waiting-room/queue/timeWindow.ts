/** For example "9:05". */
const clockTime = (moment: Date) => `${moment.getHours()}:${String(moment.getMinutes()).padStart(2, '0')}`;

const clockTimeIn = (now: Date, minutes = 0) => clockTime(new Date(now.getTime() + minutes * 60_000));

/** The earliest and the latest clock time at which the wait may end. `shortest` and `longest` are in minutes. */
export const timeWindow = (now: Date, shortest?: number, longest?: number): [from: string, to: string] => [
  clockTimeIn(now, shortest),
  clockTimeIn(now, longest),
];
