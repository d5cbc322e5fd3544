import { requireOptionalNativeModule } from 'expo';

type BackgroundWindow = { open(): Promise<number>; close(window: number): Promise<void> };

/** iOS only: the other systems let a request finish by themselves. */
const backgroundWindow = requireOptionalNativeModule<BackgroundWindow>('BackgroundWindow');

/** Lets work come to its end even if the patient leaves the app meanwhile. */
export async function finishInBackground<Result>(work: () => Promise<Result>): Promise<Result> {
  const window = await backgroundWindow?.open();
  try {
    return await work();
  } finally {
    if (window !== undefined) backgroundWindow?.close(window);
  }
}
