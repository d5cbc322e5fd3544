import { environment } from '@/core/environment';
import { delay } from '@/core/time/delay';
import { showNotice } from '../browserDevice/state';
import { keyValue } from '../keyValue';
import type { Push, PushMessage } from './types';

type Delivery = PushMessage & { state: 'active' | 'background' | 'closed' };

const tokenName = 'push-token';
/** How long (ms) to wait for the connection. */
const longestStart = 2000;
/** Only the local platform sends push messages to browsers. */
const isLocalPlatform = environment.localPlatform.startsWith('http');

const messageListeners = new Set<(message: PushMessage) => void>();
const openedListeners = new Set<(message: PushMessage) => void>();
let handleInBackground: (message: PushMessage) => Promise<void> = async () => {};
let stream: EventSource | undefined;
/** Resolves when the platform knows that the app is open. Before that, it would treat a call as one to a closed app. */
let connected: Promise<unknown> = Promise.resolve();

const subscribeTo =
  <Value>(listeners: Set<(value: Value) => void>) =>
  (listener: (value: Value) => void) => {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  };

function deliver({ state, ...message }: Delivery) {
  if (state === 'active') {
    for (const listener of messageListeners) listener(message);
    return;
  }
  handleInBackground(message);
  const { title = '', body = '' } = message.notification ?? {};
  // While the app is in the background, a phone shows these notices itself.
  if (title || body) {
    showNotice({
      title,
      body,
      onPress: () => {
        for (const listener of openedListeners) listener(message);
      },
    });
  }
}

function listen(token: string) {
  if (stream) return;
  const { origin } = new URL(environment.localPlatform);
  const source = new EventSource(`${origin}/push/stream?token=${token}`);
  source.onmessage = ({ data }) => deliver(JSON.parse(data));
  const opened = new Promise((resolve) => {
    source.onopen = resolve;
  });
  connected = Promise.race([opened, delay(longestStart)]);
  stream = source;
}

/** Receives the messages of the local platform. On any other platform, browsers have no push token. */
export const push: Push = {
  registerDevice: async () => {},
  async getToken() {
    if (!isLocalPlatform) return '';
    const token = keyValue.read(tokenName) ?? crypto.randomUUID();
    keyValue.write(tokenName, token);
    listen(token);
    await connected;
    return token;
  },
  async deleteToken() {
    keyValue.remove(tokenName);
    stream?.close();
    stream = undefined;
  },
  // The token changes only when this app requests a new one.
  watchToken: () => () => {},
  watchMessages: subscribeTo(messageListeners),
  watchOpened: subscribeTo(openedListeners),
  handleInBackground(handler) {
    handleInBackground = handler;
    // Messages that were sent while the app was closed wait for the token that it had then.
    const token = keyValue.read(tokenName);
    if (token && isLocalPlatform) listen(token);
  },
};
