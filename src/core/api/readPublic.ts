/**
 * The answer of a public service. The request contains no data about the patient. Undefined if the service refuses,
 * cannot be reached or takes longer than `timeLimit` (ms).
 */
export async function readPublic<T>(address: string, timeLimit: number): Promise<T | undefined> {
  const limit = new AbortController();
  const timer = setTimeout(() => limit.abort(), timeLimit);
  try {
    const answer = await fetch(address, { signal: limit.signal });
    return answer.ok ? await answer.json() : undefined;
  } catch {
    return undefined;
  } finally {
    clearTimeout(timer);
  }
}
