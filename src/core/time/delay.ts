/** Resolves after `ms` milliseconds, with `value` where one is given. */
export function delay(ms: number): Promise<void>;
export function delay<Value>(ms: number, value: Value): Promise<Value>;
export function delay(ms: number, value?: unknown) {
  return new Promise((resolve) => setTimeout(resolve, ms, value));
}
