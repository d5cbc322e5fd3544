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

/** Size of the file that the test downloads. */
const downloadMegabits = 80;
/** How long (ms) the download may take. */
const downloadTimeout = 2000;
const pingCount = 5;
/** Time (ms) between two pings. A ping without a response in this time is lost. */
const pingInterval = 1000;
/** After a lost ping, the total response time restarts from this value (ms). It is too high for a good result. */
const lostPingTotal = 500;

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
  const timer = setTimeout(stop, downloadTimeout);
  signal.addEventListener('abort', stop);
  const start = Date.now();
  try {
    await fetchWhole(environment.speedTestUrl, download.signal);
    return downloadMegabits / (Math.max(Date.now() - start, 1) / 1000);
  } catch {
    return undefined;
  } finally {
    clearTimeout(timer);
    signal.removeEventListener('abort', stop);
  }
}

async function measurePings({ signal, onProgress }: Run): Promise<number> {
  const pings: Promise<number | undefined>[] = [];
  // The first request is not measured: it also opens the connection, and would count as a slow response.
  if (!signal.aborted) ping(environment.pingUrl, pingInterval);
  while (pings.length < pingCount && !signal.aborted) {
    await pause();
    if (signal.aborted) break;
    pings.push(ping(environment.pingUrl, pingInterval));
    onProgress((pings.length * 100) / pingCount);
  }
  if (!signal.aborted) await pause();
  const times = await Promise.all(pings);
  return times.reduce<number>((total, time) => (time === undefined ? lostPingTotal : total + time), 0);
}

const pause = () => new Promise((resolve) => setTimeout(resolve, pingInterval));
