import { randomUUID } from 'node:crypto';
import type { WebSocket } from 'ws';
import { fieldsOf, parseBody } from '../http';
import { serveSockets } from '../sockets';
import type { Realtime, Tree } from './database';

/** Implements the wire protocol of the database vendor's client. */
export const serveRealtime = (realtime: Realtime) =>
  serveSockets((client, { headers }) => converse(client, realtime, headers.host ?? 'localhost'));

/**
 * A message of the client. `t` is "d" for data, `r` the number of the request, `p` the path of a node. The actions `a`
 * are "auth" (sign in), "q" (subscribe), "n" (unsubscribe), "g" (read once) and "s" (statistics).
 */
type ClientMessage = { t?: string; d?: { r?: number; a?: string; b?: { p?: string; cred?: string } } };

function converse(client: WebSocket, realtime: Realtime, host: string): void {
  const subscriptions = new Map<string, () => void>();
  let isSignedIn = false;
  const send = (message: unknown) => client.send(JSON.stringify(message));
  const answer = (r: unknown, status: string, data: unknown = {}) =>
    send({ t: 'd', d: { r, b: { s: status, d: data } } });

  const handle = ({ t, d = {} }: ClientMessage) => {
    if (t !== 'd') return;
    const path = d.b?.p ?? '/';
    if (d.a === 'auth') {
      isSignedIn = Boolean(d.b?.cred);
      return answer(d.r, 'ok');
    }
    if (d.a === 's') return answer(d.r, 'ok');
    if (d.a === 'n') {
      subscriptions.get(path)?.();
      subscriptions.delete(path);
      return answer(d.r, 'ok');
    }
    // The app may only read, and only after it has signed in.
    if (!isSignedIn || (d.a !== 'q' && d.a !== 'g'))
      return answer(d.r, 'permission_denied', 'Permission denied');
    if (d.a === 'g') return answer(d.r, 'ok', realtime.get(path));
    subscriptions.get(path)?.();
    const sendValue = (value: Tree) =>
      send({ t: 'd', d: { a: 'd', b: { p: path.replace(/^\//, ''), d: value } } });
    subscriptions.set(path, realtime.subscribe(path, sendValue));
    answer(d.r, 'ok');
  };

  const receive = joinFrames((text) => handle(fieldsOf(parseBody(text))));
  client.on('message', (data: Buffer) => receive(data.toString()));
  client.on('close', () => {
    for (const unsubscribe of subscriptions.values()) unsubscribe();
  });
  send({ t: 'c', d: { t: 'h', d: { ts: Date.now(), v: '5', h: host, s: randomUUID() } } });
}

/** Joins messages that arrive in parts: first the number of parts, then each part. A bare "0" is a keep-alive. */
function joinFrames(deliver: (text: string) => void) {
  let missing = 0;
  let text = '';
  return (frame: string) => {
    if (missing === 0 && /^\d+$/.test(frame)) {
      missing = Number(frame);
      return;
    }
    text += frame;
    missing = Math.max(0, missing - 1);
    if (missing > 0) return;
    const whole = text;
    text = '';
    deliver(whole);
  };
}
