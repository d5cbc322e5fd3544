/**
 * How the network answers, by plain requests: browsers can't ping, and on phones these go the same way that a
 * call does.
 */

/** Fetches a file whole and forgets it. Rejects when that fails or `signal` ends it. */
export async function fetchWhole(url: string, signal: AbortSignal): Promise<void> {
  const answer = await fetch(url, { signal, cache: 'no-store' });
  if (!answer.ok) throw new Error(`The file could not be fetched: ${answer.status}`);
  await answer.blob();
}

/** Milliseconds until the host answers; undefined when it does not within `timeLimit`. */
export async function ping(url: string, timeLimit: number): Promise<number | undefined> {
  const limit = new AbortController();
  const timer = setTimeout(() => limit.abort(), timeLimit);
  const start = Date.now();
  try {
    // Whatever the host answers, it has answered: no page of ours has to be allowed to read it.
    await fetch(url, { method: 'HEAD', mode: 'no-cors', cache: 'no-store', signal: limit.signal });
    return Date.now() - start;
  } catch {
    return undefined;
  } finally {
    clearTimeout(timer);
  }
}
