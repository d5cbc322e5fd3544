import { environment } from '@/core/environment';
import { fetchWhole, ping } from '@/platform/connectionProbe';

/** The result of a test: the download speed in megabits per second, or the total response time (ms) of all pings. */
type Measured = { speed: number } | { pingTotal: number };

type Run = {
  /** Cancels the test and its download. */
  signal: AbortSignal;
  /** Called with the progress in percent. Only the pings report progress, not the download. */
  onProgress: (progress: number) => void;
};

const megabits = 80;
const downloadLimit = 2000;
const pingCount = 5;
const pingPace = 1000;
/** After a lost ping, the total response time restarts from this value (ms). It is too high for a good result. */
const lostPing = 500;

/** Measures the connection for a video call. A slow download is cancelled, and pings are measured instead. */
export async function testConnection(run: Run): Promise<Measured> {
  const speed = await measureSpeed(run.signal);
  return speed === undefined ? { pingTotal: await measurePings(run) } : { speed };
}

/** A video call needs a fast download or short response times. */
export const isGood = (measured: Measured) =>
  'speed' in measured ? measured.speed > 5 : measured.pingTotal / pingCount < 50;

async function measureSpeed(signal: AbortSignal): Promise<number | undefined> {
  const download = new AbortController();
  const stop = () => download.abort();
  const watchdog = setTimeout(stop, downloadLimit);
  signal.addEventListener('abort', stop);
  const start = Date.now();
  try {
    await fetchWhole(environment.speedTestUrl, download.signal);
    return megabits / (Math.max(Date.now() - start, 1) / 1000);
  } catch {
    return undefined;
  } finally {
    clearTimeout(watchdog);
    signal.removeEventListener('abort', stop);
  }
}

async function measurePings({ signal, onProgress }: Run): Promise<number> {
  const pings: Promise<number | undefined>[] = [];
  // The first request is not measured: it also opens the connection, and would count as a slow response.
  if (!signal.aborted) ping(environment.pingUrl, pingPace);
  while (pings.length < pingCount && !signal.aborted) {
    await pause();
    if (signal.aborted) break;
    pings.push(ping(environment.pingUrl, pingPace));
    onProgress((pings.length * 100) / pingCount);
  }
  if (!signal.aborted) await pause();
  const times = await Promise.all(pings);
  return times.reduce<number>((total, time) => (time === undefined ? lostPing : total + time), 0);
}

const pause = () => new Promise((resolve) => setTimeout(resolve, pingPace));
