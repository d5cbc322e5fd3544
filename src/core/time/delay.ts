/** Resolves after `ms` milliseconds, to `value` if it is passed. */
export function delay(ms: number): Promise<void>;
export function delay<Value>(ms: number, value: Value): Promise<Value>;
export function delay(ms: number, value?: unknown) {
  return new Promise((resolve) => setTimeout(resolve, ms, value));
}
