import { environment } from '@/core/environment';
import { fetchWhole, ping } from '@/platform/connectionProbe';

/** What a run has found: how fast the connection is in megabits a second, or how soon it answers. */
type Measured = { speed: number } | { pingTotal: number };

type Run = {
  /** Ends the run, and with it the download. */
  signal: AbortSignal;
  /** In per cent, once the answers are timed one by one. */
  onProgress: (progress: number) => void;
};

const megabits = 80;
const downloadLimit = 2000;
const pingCount = 5;
const pingPace = 1000;
/** Stands for whatever was measured before an answer that did not come. */
const lostPing = 500;

/** Measures the connection that a call would have. A slow download is not waited for: then answers are timed. */
export async function testConnection(run: Run): Promise<Measured> {
  const speed = await measureSpeed(run.signal);
  return speed === undefined ? { pingTotal: await measurePings(run) } : { speed };
}

/** Video wants a fast connection or one that answers soon. */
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
  // The first request also opens the connection, which would count as a slow answer.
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
