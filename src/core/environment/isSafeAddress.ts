import { environment } from '.';

/** Whether an address from an answer can be opened safely: only HTTPS addresses, and those of the platform itself. */
export function isSafeAddress(address: string): boolean {
  try {
    const { protocol, origin } = new URL(address);
    return protocol === 'https:' || origin === new URL(environment.apiRoot).origin;
  } catch {
    return false;
  }
}
