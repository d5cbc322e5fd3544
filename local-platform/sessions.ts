import { randomBytes } from 'node:crypto';
import type { Account, Patient } from './world';

export type Session = { account: Account; patient: Patient };

const accessLifetimeMs = 60 * 60 * 1000;

/** The tokens that the platform has issued, and their owners. */
export class Sessions {
  private readonly access = new Map<string, Session & { endsAt: number }>();
  private readonly refresh = new Map<string, Session>();

  open(session: Session): { token: string; refreshToken: string } {
    const refreshToken = newToken();
    this.refresh.set(refreshToken, session);
    return { token: this.openAccess(session), refreshToken };
  }

  openAccess({ account, patient }: Session): string {
    const token = newToken();
    this.access.set(token, { account, patient, endsAt: Date.now() + accessLifetimeMs });
    return token;
  }

  find(token: string | undefined): Session | null {
    const found = this.access.get(token ?? '');
    return found && found.endsAt > Date.now() ? found : null;
  }

  /** The owner of a token, even if it has expired. */
  ownerOf(token: unknown): Account | null {
    return (this.access.get(String(token)) ?? this.refresh.get(String(token)))?.account ?? null;
  }

  findRefresh(token: unknown): Session | null {
    return this.refresh.get(String(token)) ?? null;
  }

  /** Expires all access tokens of an account. With `endsRefresh`, deletes its refresh tokens too. */
  expire(account: Account, endsRefresh: boolean): void {
    for (const session of this.access.values()) if (session.account === account) session.endsAt = 0;
    if (!endsRefresh) return;
    for (const [token, session] of this.refresh) if (session.account === account) this.refresh.delete(token);
  }
}

export const newToken = () => randomBytes(24).toString('hex');
