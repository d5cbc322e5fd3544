import { isCalled } from '@/core/navigation';
import { delay } from '@/core/time/delay';
import { selectIsWaiting } from '@/flows/queue/isWaiting';
import { forbidRestart, isUpdateAvailable } from '@/platform/updates';
import { store } from '@/store';
import { hasJustRung } from '../push/nativeCall';

const patience = 6300;

let wasFound = false;

/** An update restarts the app. Who is called, or waits for that, gets it with the next start. */
const isNeededNow = () => isCalled() || hasJustRung() || selectIsWaiting(store.getState());

/**
 * Answers whether a new version takes over this start. One that is found later still leads to its screen,
 * but no start waits longer than this for an answer.
 */
export async function lookForUpdate(openUpdate: () => void): Promise<boolean> {
  // One was found in this run and could not be installed. The next start of the app tries again.
  if (wasFound) return false;
  const check = isUpdateAvailable().then(
    (isAvailable) => {
      if (!isAvailable) return false;
      forbidRestart();
      if (isNeededNow()) return false;
      wasFound = true;
      openUpdate();
      return true;
    },
    () => false,
  );
  return Promise.race([check, delay(patience, false)]);
}
