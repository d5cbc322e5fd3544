import { environment } from '.';

/** An address out of an answer is followed only if nobody on the way can have changed what lies behind it. */
export function isSafeAddress(address: string): boolean {
  try {
    const { protocol, origin } = new URL(address);
    return protocol === 'https:' || origin === new URL(environment.apiRoot).origin;
  } catch {
    return false;
  }
}
