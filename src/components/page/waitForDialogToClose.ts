import { delay } from '@/core/time/delay';
import { sheetClosingMs } from './Sheet';

/**
 * Waits until a dialog has closed, because iOS opens no other one before. After a pause of the app, all overdue timers run
 * at once. So the last part of the wait has a timer of its own, which gives React the time to remove the dialog.
 */
export async function waitForDialogToClose() {
  const removalMs = 100;
  await delay(sheetClosingMs - removalMs);
  await delay(removalMs);
}
