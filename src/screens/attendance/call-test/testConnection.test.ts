import { fetchWhole, ping } from '@/platform/connectionProbe';
import { isGood, testConnection } from './testConnection';

jest.mock('@/platform/connectionProbe', () => ({ fetchWhole: jest.fn(), ping: jest.fn() }));
jest.useFakeTimers();

const lastsFor = (time: number) => (_: string, signal: AbortSignal) =>
  new Promise<void>((resolve, reject) => {
    setTimeout(resolve, time);
    signal.addEventListener('abort', reject);
  });
const answersIn = (...times: (number | undefined)[]) => {
  jest.mocked(ping).mockReset().mockResolvedValue(undefined);
  // The first ping only opens the connection and is not measured.
  for (const time of [0, ...times]) jest.mocked(ping).mockResolvedValueOnce(time);
};

async function run() {
  const steps: number[] = [];
  const leaving = new AbortController();
  const outcome = testConnection({ signal: leaving.signal, onProgress: (step) => steps.push(step) });
  await jest.advanceTimersByTimeAsync(9000);
  return { steps, measured: await outcome };
}

it('a download within two seconds is fast enough', async () => {
  jest.mocked(fetchWhole).mockImplementation(lastsFor(1600));
  const { measured, steps } = await run();
  expect(measured).toEqual({ speed: 50 });
  expect(isGood(measured)).toBe(true);
  expect(steps).toEqual([]);
});

it.each([
  ['answers in 49 ms', [49, 49, 49, 49, 49], true],
  ['answers in 50 ms', [50, 50, 50, 50, 50], false],
  ['one lost answer', [5, 5, undefined, 5, 5], false],
])('after a slow download, %s decide', async (_, times, good) => {
  jest.mocked(fetchWhole).mockImplementation(lastsFor(5000));
  answersIn(...times);
  const { measured, steps } = await run();
  expect(isGood(measured)).toBe(good);
  expect(steps).toEqual([20, 40, 60, 80, 100]);
});

it('whoever leaves takes the download along, and nothing more is sent', async () => {
  let download: AbortSignal | undefined;
  jest.mocked(fetchWhole).mockImplementation((url, signal) => {
    download = signal;
    return lastsFor(5000)(url, signal);
  });
  answersIn();
  const leaving = new AbortController();
  testConnection({ signal: leaving.signal, onProgress: () => {} });
  leaving.abort();
  await jest.advanceTimersByTimeAsync(9000);
  expect(download?.aborted).toBe(true);
  expect(ping).not.toHaveBeenCalled();
});
