import { fetchWhole, ping } from '@/platform/connectionProbe';
import { isGood, testConnection } from './testConnection';

jest.mock('@/platform/connectionProbe', () => ({ fetchWhole: jest.fn(), ping: jest.fn() }));
jest.useFakeTimers();

const resolveAfter = (time: number) => (_: string, signal: AbortSignal) =>
  new Promise<void>((resolve, reject) => {
    setTimeout(resolve, time);
    signal.addEventListener('abort', reject);
  });
const mockPings = (...times: (number | undefined)[]) => {
  jest.mocked(ping).mockReset().mockResolvedValue(undefined);
  // The first ping only opens the connection and is not measured.
  for (const time of [0, ...times]) jest.mocked(ping).mockResolvedValueOnce(time);
};

async function run() {
  const steps: number[] = [];
  const controller = new AbortController();
  const outcome = testConnection({ signal: controller.signal, onProgress: (step) => steps.push(step) });
  await jest.advanceTimersByTimeAsync(9000);
  return { steps, measured: await outcome };
}

it('rates a download within two seconds as good', async () => {
  jest.mocked(fetchWhole).mockImplementation(resolveAfter(1600));
  const { measured, steps } = await run();
  expect(measured).toEqual({ speed: 50 });
  expect(isGood(measured)).toBe(true);
  expect(steps).toEqual([]);
});

it.each([
  ['good with responses in 49 ms', [49, 49, 49, 49, 49], true],
  ['bad with responses in 50 ms', [50, 50, 50, 50, 50], false],
  ['bad with one lost response', [5, 5, undefined, 5, 5], false],
])('rates the connection after a slow download as %s', async (_, times, good) => {
  jest.mocked(fetchWhole).mockImplementation(resolveAfter(5000));
  mockPings(...times);
  const { measured, steps } = await run();
  expect(isGood(measured)).toBe(good);
  expect(steps).toEqual([20, 40, 60, 80, 100]);
});

it('cancels the download and sends no pings when the test is cancelled', async () => {
  let download: AbortSignal | undefined;
  jest.mocked(fetchWhole).mockImplementation((url, signal) => {
    download = signal;
    return resolveAfter(5000)(url, signal);
  });
  mockPings();
  const controller = new AbortController();
  testConnection({ signal: controller.signal, onProgress: () => {} });
  controller.abort();
  await jest.advanceTimersByTimeAsync(9000);
  expect(download?.aborted).toBe(true);
  expect(ping).not.toHaveBeenCalled();
});
