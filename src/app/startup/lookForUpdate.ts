import { forbidRestart, isUpdateAvailable } from '@/platform/updates';

const patience = 6300;

let wasFound = false;

/**
 * Answers whether a new version takes over this start. One that is found later still leads to its screen,
 * but no start waits longer than this for an answer.
 */
export async function lookForUpdate(openUpdate: () => void): Promise<boolean> {
  // One was found in this run and could not be installed. The next start of the app tries again.
  if (wasFound) return false;
  const check = isUpdateAvailable().then(
    (isAvailable) => {
      if (isAvailable) {
        wasFound = true;
        forbidRestart();
        openUpdate();
      }
      return isAvailable;
    },
    () => false,
  );
  return Promise.race([check, new Promise<false>((resolve) => setTimeout(resolve, patience, false))]);
}
