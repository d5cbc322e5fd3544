/*
 * Keeps a tree of values in memory and lets a database client read and watch it over web sockets.
 * A write through `set` replaces the root, then sends each affected subscriber the value now found
 * at its own path. `converse` holds the state of one connection: its sign-in flag, its watches by
 * path, and the joiner that turns frames into whole JSON messages. `realtimeSignIn` works from the
 * settings alone and shares no state with the sockets.
 */
import { randomUUID } from 'node:crypto';
import type { IncomingMessage } from 'node:http';
import type { Duplex } from 'node:stream';
import { type WebSocket, WebSocketServer } from 'ws';
import { type Answer, fieldsOf, type Request } from './http';
import { settingsFor } from './settings';

type Tree = { [key: string]: Tree } | string | number | boolean | null;
type Subscriber = { path: string; send: (value: Tree) => void };

/** The realtime database: one tree of values, and those who watch parts of it. */
export class Realtime {
  private root: Tree = null;
  private readonly subscribers = new Set<Subscriber>();

  get(path: string): Tree {
    let node = this.root;
    // A missing key or a plain value in mid-path gives null, which then lasts for the remaining
    // keys. The root path has no keys and returns the whole tree.
    for (const key of keysOf(path)) node = isBranch(node) ? (node[key] ?? null) : null;
    return node;
  }

  set(path: string, value: unknown): void {
    this.root = withValue(this.root, keysOf(path), clean(value));
    for (const subscriber of this.subscribers) {
      if (isWithin(path, subscriber.path) || isWithin(subscriber.path, path)) {
        subscriber.send(this.get(subscriber.path));
      }
    }
  }

  /**
   * Sends the current value before it returns, so `send` must be ready to run at once. Each call
   * makes its own subscriber object, so the returned function ends just this one.
   */
  watch(path: string, send: (value: Tree) => void): () => void {
    const subscriber = { path, send };
    this.subscribers.add(subscriber);
    send(this.get(path));
    return () => this.subscribers.delete(subscriber);
  }
}

const keysOf = (path: string) => path.split('/').filter((key) => key !== '');
const isBranch = (node: Tree): node is { [key: string]: Tree } => typeof node === 'object' && node !== null;
/**
 * Compares whole keys, not characters: `queue/71` is not within `queue/7`. A path is within
 * itself, and every path is within the root, whose key list is empty.
 */
export const isWithin = (path: string, parent: string) =>
  keysOf(parent).every((key, index) => keysOf(path)[index] === key);

/** The database holds no empty branches: a node whose last child goes is gone itself. */
function withValue(node: Tree, [key, ...rest]: string[], value: Tree): Tree {
  if (key === undefined) return value;
  const children = isBranch(node) ? { ...node } : {};
  const child = withValue(children[key] ?? null, rest, value);
  // Setting `a/b` to null in `{ a: { b: 1 } }` empties `a`, so the inner call returns null, `a` is
  // deleted here, and the whole tree becomes null.
  if (child === null) delete children[key];
  else children[key] = child;
  return Object.keys(children).length > 0 ? children : null;
}

/**
 * Rebuilds the input through `withValue`, so nulls and empty objects drop out at every depth: `{
 * place: 2, note: null }` becomes `{ place: 2 }`. Arrays become branches with the keys `0`, `1`
 * and so on.
 */
function clean(value: unknown): Tree {
  if (typeof value !== 'object' || value === null) return (value ?? null) as Tree;
  let node: Tree = null;
  for (const [key, child] of Object.entries(value)) node = withValue(node, [key], clean(child));
  return node;
}

/** Speaks the wire protocol of the database's own client. */
export function serveRealtime(realtime: Realtime) {
  const server = new WebSocketServer({ noServer: true });
  const sockets = new Set<WebSocket>();
  return {
    accept(request: IncomingMessage, socket: Duplex, head: Buffer): void {
      server.handleUpgrade(request, socket, head, (client) => {
        sockets.add(client);
        client.on('close', () => sockets.delete(client));
        converse(client, realtime, request.headers.host ?? 'localhost');
      });
    },
    close(): void {
      for (const client of sockets) client.terminate();
    },
  };
}

type ClientMessage = { t?: string; d?: { r?: number; a?: string; b?: { p?: string; cred?: string } } };

function converse(client: WebSocket, realtime: Realtime, host: string): void {
  const watches = new Map<string, () => void>();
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
      watches.get(path)?.();
      watches.delete(path);
      return answer(d.r, 'ok');
    }
    // The patient's app reads, and only once it has signed in; everything else is refused.
    if (!isSignedIn || (d.a !== 'q' && d.a !== 'g'))
      return answer(d.r, 'permission_denied', 'Permission denied');
    if (d.a === 'g') return answer(d.r, 'ok', realtime.get(path));
    // Ends an earlier watch of the same path first. Overwriting its map entry would lose the stop
    // function, and the client would get each value twice.
    watches.get(path)?.();
    const sendValue = (value: Tree) =>
      send({ t: 'd', d: { a: 'd', b: { p: path.replace(/^\//, ''), d: value } } });
    // `watch` calls `sendValue` at once, so the first value goes out before the `ok` answer.
    watches.set(path, realtime.watch(path, sendValue));
    answer(d.r, 'ok');
  };

  const receive = joinFrames((text) => handle(JSON.parse(text) as ClientMessage));
  client.on('message', (data: Buffer) => receive(data.toString()));
  client.on('close', () => {
    for (const stop of watches.values()) stop();
  });
  send({ t: 'c', d: { t: 'h', d: { ts: Date.now(), v: '5', h: host, s: randomUUID() } } });
}

/** A long message comes as its number of parts, then the parts; a bare "0" only keeps the connection alive. */
function joinFrames(deliver: (text: string) => void) {
  let missing = 0;
  let text = '';
  return (frame: string) => {
    // A number counts as a length only between messages. While parts are due, a part made of
    // digits alone is text.
    if (missing === 0 && /^\d+$/.test(frame)) {
      missing = Number(frame);
      return;
    }
    text += frame;
    // For the frames "2", "ab", "cd", `missing` goes 2, 1, 0 and "abcd" is delivered. A message
    // without a count leaves it at 0 and is delivered at once.
    missing = Math.max(0, missing - 1);
    if (missing > 0) return;
    const whole = text;
    text = '';
    deliver(whole);
  };
}

/** The sign-in that the database's client makes first, over HTTP. */
export function realtimeSignIn({ path, body, origin }: Request): Answer {
  const account = settingsFor(origin);
  const login = account.EXPO_PUBLIC_REALTIME_EMAIL;
  const session = { localId: login, refreshToken: login, expiresIn: '3600', idToken: identityToken(login) };
  if (path.endsWith('accounts:lookup'))
    return { status: 200, body: { users: [{ localId: login, email: login }] } };
  if (path.endsWith('/token')) {
    const { idToken, refreshToken, expiresIn } = session;
    return { status: 200, body: { id_token: idToken, refresh_token: refreshToken, expires_in: expiresIn } };
  }
  const { email, password } = fieldsOf(body);
  if (email === login && password === account.EXPO_PUBLIC_REALTIME_PASSWORD)
    return { status: 200, body: session };
  return { status: 400, body: { error: { code: 400, message: 'INVALID_LOGIN_CREDENTIALS' } } };
}

/**
 * The times are in seconds, and the lifetime of 3600 matches `expiresIn` in the session.
 */
function identityToken(subject: string | undefined): string {
  const now = Math.floor(Date.now() / 1000);
  const part = (value: unknown) => Buffer.from(JSON.stringify(value)).toString('base64url');
  return `${part({ alg: 'none', typ: 'JWT' })}.${part({ sub: subject, iat: now, exp: now + 3600 })}.`;
}
