import { watchReturns } from '../returns';
import type { RealtimeDatabase } from './types';

/** Delays (ms) before retries. Each one is twice as long as the previous one. */
const firstDelay = 1000;
const longestDelay = 60_000;

type Connection = typeof import('./connection');

const nextDelay = (delay: number) => Math.min(delay * 2, longestDelay);

/** Keeps every subscription alive through lost connections, refusals and failed sign-ins. */
export function createDatabase(load: () => Promise<Connection>): RealtimeDatabase {
  let connection: Connection | undefined;
  let opened: Promise<Connection> | undefined;
  const pauses = new Set<() => void>();
  let isWatchingReturns = false;

  /** Waits. Ends early when the network or the patient is back. */
  const pause = (delay: number) =>
    new Promise<void>((resolve) => {
      const end = () => {
        clearTimeout(timer);
        pauses.delete(end);
        resolve();
      };
      const timer = setTimeout(end, delay);
      pauses.add(end);
    });

  async function open() {
    for (let delay = firstDelay; ; delay = nextDelay(delay)) {
      try {
        connection = await load();
        await connection.signIn();
        if (__DEV__) console.info('conectado!');
        return connection;
      } catch (failure) {
        if (__DEV__) console.warn(failure instanceof Error ? failure.message : failure);
        await pause(delay);
      }
    }
  }

  function retryNow() {
    connection?.reconnect();
    for (const end of pauses) end();
  }

  return {
    watchValue(path, listener) {
      let isOver = false;
      let stop = () => {};

      async function subscribe() {
        let delay = firstDelay;
        while (!isOver) {
          opened ??= open();
          const { watch } = await opened;
          if (isOver) return;
          // The client keeps a subscription alive until the database refuses it. Then the sign-in has expired.
          await new Promise<void>((resolve) => {
            stop = watch(
              path,
              (value) => {
                // The subscription works, so the next refusal is a new one.
                delay = firstDelay;
                listener(value);
              },
              () => resolve(),
            );
          });
          opened = undefined;
          await pause(delay);
          delay = nextDelay(delay);
        }
      }

      if (!isWatchingReturns) watchReturns(retryNow);
      isWatchingReturns = true;
      subscribe();
      return () => {
        isOver = true;
        stop();
      };
    },
  };
}
