import { watchAppState } from '../appState';
import { watchConnectivity } from '../connectivity';
import type { RealtimeDatabase } from './types';

const firstPause = 1000;
const longestPause = 60_000;

type Connection = typeof import('./connection');

/** The client comes with the first watch: who only signs in does without it. */
let opened: Promise<Connection> | undefined;
let connection: Connection | undefined;

async function open() {
  connection = await import('./connection');
  await connection.signIn();
  if (__DEV__) console.info('conectado!');
  return connection;
}

const waiting = new Set<() => void>();

/** Ends early when another attempt may fare better. */
const pause = (time: number) =>
  new Promise<void>((resolve) => {
    const end = () => {
      clearTimeout(timer);
      waiting.delete(end);
      resolve();
    };
    const timer = setTimeout(end, time);
    waiting.add(end);
  });

function tryAtOnce() {
  connection?.reconnect();
  for (const end of waiting) end();
}

let isWatchingReturns = false;

function watchReturns() {
  if (isWatchingReturns) return;
  isWatchingReturns = true;

  let wasAway = false;
  watchAppState((state) => {
    if (state === 'active' && wasAway) tryAtOnce();
    if (state !== 'inactive') wasAway = state === 'background';
  });

  let wasConnected = true;
  watchConnectivity((isConnected) => {
    if (isConnected && !wasConnected) tryAtOnce();
    wasConnected = isConnected;
  });
}

/** The one connection to the realtime database. The app only reads it. */
export const firebaseApp: RealtimeDatabase = {
  watchValue(path, listener) {
    let isOver = false;
    let stop = () => {};

    async function follow() {
      for (let time = firstPause; !isOver; time = Math.min(time * 2, longestPause)) {
        try {
          opened ??= open();
          const { watch } = await opened;
          if (isOver) return;
          // Settles only when the database refuses: until then it keeps the watch alive by itself.
          await new Promise<never>((_, refuse) => {
            stop = watch(path, listener, refuse);
          });
        } catch (failure) {
          if (__DEV__) console.warn(failure instanceof Error ? failure.message : failure);
          opened = undefined;
          await pause(time);
        }
      }
    }

    watchReturns();
    follow();
    return () => {
      isOver = true;
      stop();
    };
  },
};
