import { requireOptionalNativeModule } from 'expo';

type BackgroundWindow = { open(): Promise<number>; close(window: number): Promise<void> };

/** iOS only. Other systems let a request finish anyway. */
const backgroundWindow = requireOptionalNativeModule<BackgroundWindow>('BackgroundWindow');

/** Lets work finish even if the patient leaves the app meanwhile. */
export async function finishInBackground<Result>(work: () => Promise<Result>): Promise<Result> {
  const window = await backgroundWindow?.open();
  try {
    return await work();
  } finally {
    if (window !== undefined) backgroundWindow?.close(window);
  }
}
