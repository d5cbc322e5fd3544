import { useEffect, useState } from 'react';
import { watchConnectivity } from '@/platform/connectivity';
import { isGood, testConnection } from './testConnection';

export type ConnectionStatus = 'noConnection' | 'testing' | 'good' | 'instable';

type Measured = Awaited<ReturnType<typeof testConnection>>;

/** Measures the connection once. If it is lost during the test, the test restarts when the connection is back. */
export function useConnectionTest() {
  const [isConnected, setIsConnected] = useState(false);
  // Whether the phone has reported its connection yet. Until then, the status is "noConnection".
  const [isKnown, setIsKnown] = useState(false);
  const [measured, setMeasured] = useState<Measured>();
  const [progress, setProgress] = useState(0);

  useEffect(
    () =>
      watchConnectivity((connected) => {
        setIsKnown(true);
        setIsConnected(connected);
      }),
    [],
  );

  useEffect(() => {
    if (!isConnected || measured) return;
    const controller = new AbortController();
    const { signal } = controller;
    setProgress(0);
    testConnection({ signal, onProgress: (step) => !signal.aborted && setProgress(step) }).then(
      (result) => !signal.aborted && setMeasured(result),
    );
    return () => controller.abort();
  }, [isConnected, measured]);

  const rated = measured && (isGood(measured) ? 'good' : 'instable');
  const status: ConnectionStatus = isConnected ? (rated ?? 'testing') : 'noConnection';
  return { status, isKnown, progress, speed: measured && 'speed' in measured ? measured.speed : 0 };
}
