/** Whether two addresses have the same origin. Returns false if one of the texts is not an address. */
export function isSameOrigin(address: string, other: string): boolean {
  try {
    return new URL(address).origin === new URL(other).origin;
  } catch {
    return false;
  }
}
