import type { ServerResponse } from 'node:http';
import type { Account } from './world';

export type PushMessage = {
  data?: Record<string, string>;
  notification?: { title?: string; body?: string };
  /** The app state in which the message arrives. "closed" delivers it at the next start. */
  state: 'active' | 'background' | 'closed';
};

/** Delivers push messages to the browsers that have registered for them. */
export class Push {
  private readonly owners = new Map<string, Account>();
  private readonly streams = new Map<string, ServerResponse>();
  private readonly waiting = new Map<Account, PushMessage[]>();

  register(deviceToken: string, account: Account): void {
    this.owners.set(deviceToken, account);
    const stream = this.streams.get(deviceToken);
    if (stream) this.deliverWaiting(account, stream);
  }

  unregister(account: Account): void {
    for (const [token, owner] of this.owners) if (owner === account) this.owners.delete(token);
  }

  connect(deviceToken: string, stream: ServerResponse): void {
    stream.write(': connected\n\n');
    this.streams.set(deviceToken, stream);
    stream.on('close', () => {
      if (this.streams.get(deviceToken) === stream) this.streams.delete(deviceToken);
    });
    const account = this.owners.get(deviceToken);
    if (account) this.deliverWaiting(account, stream);
  }

  send(account: Account, message: PushMessage): void {
    const open = [...this.streams].filter(([token]) => this.owners.get(token) === account);
    if (message.state === 'closed' || open.length === 0) {
      this.waiting.set(account, [...(this.waiting.get(account) ?? []), message]);
      return;
    }
    for (const [, stream] of open) write(stream, message);
  }

  /** Whether an app that is registered for this account is open. Undefined if no app is registered. */
  isOpen(account: Account): boolean | undefined {
    const devices = [...this.owners].filter(([, owner]) => owner === account).map(([token]) => token);
    return devices.length === 0 ? undefined : devices.some((token) => this.streams.has(token));
  }

  /** Sends a message of the platform itself to the app, whether it is open or closed. */
  notify(account: Account, data: Record<string, string>): void {
    const isOpen = this.isOpen(account);
    if (isOpen !== undefined) this.send(account, { data, state: isOpen ? 'active' : 'closed' });
  }

  private deliverWaiting(account: Account, stream: ServerResponse): void {
    for (const message of this.waiting.get(account) ?? []) write(stream, message);
    this.waiting.delete(account);
  }
}

const write = (stream: ServerResponse, message: PushMessage) =>
  stream.write(`data: ${JSON.stringify(message)}\n\n`);
