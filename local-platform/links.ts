import { newToken } from './sessions';
import type { Account, Patient } from './world';

/** A link that was mailed: whoever holds its token is this patient. */
export type Link = { account: Account; patient: Patient; isUsed: boolean };

export class Links {
  private readonly byToken = new Map<string, Link>();

  /** Writes a new token into an address at "{token}". */
  create(account: Account, address: string): string {
    const token = newToken();
    this.byToken.set(token, { account, patient: account.patients[0], isUsed: false });
    return address.replaceAll('{token}', token);
  }

  find(token: unknown): Link | null {
    return this.byToken.get(String(token)) ?? null;
  }
}
