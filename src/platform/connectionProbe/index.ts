// Measures the network with plain requests. Browsers cannot ping, and on phones these requests take the same route
// through the network as a call.

/** Downloads a complete file and discards it. Rejects if that fails or if `signal` aborts it. */
export async function fetchWhole(url: string, signal: AbortSignal): Promise<void> {
  const answer = await fetch(url, { signal, cache: 'no-store' });
  if (!answer.ok) throw new Error(`The file could not be fetched: ${answer.status}`);
  await answer.blob();
}

/** Milliseconds until the host answers. Undefined if it does not answer within `timeLimit`. */
export async function ping(url: string, timeLimit: number): Promise<number | undefined> {
  const limit = new AbortController();
  const timer = setTimeout(() => limit.abort(), timeLimit);
  const start = Date.now();
  try {
    // Any answer counts. So the host does not have to allow this page to read it.
    await fetch(url, { method: 'HEAD', mode: 'no-cors', cache: 'no-store', signal: limit.signal });
    return Date.now() - start;
  } catch {
    return undefined;
  } finally {
    clearTimeout(timer);
  }
}
