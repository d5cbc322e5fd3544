import { newToken } from './sessions';
import type { Account, Patient } from './world';

/** A mailed link. Its token identifies the patient. */
export type Link = { account: Account; patient: Patient; isUsed: boolean };

export class Links {
  private readonly byToken = new Map<string, Link>();

  /** Creates a link from an address in which "{token}" stands for the new token. */
  create(account: Account, address: string): string {
    const token = newToken();
    this.byToken.set(token, { account, patient: account.patients[0], isUsed: false });
    return address.replaceAll('{token}', token);
  }

  find(token: unknown): Link | null {
    return this.byToken.get(String(token)) ?? null;
  }
}
