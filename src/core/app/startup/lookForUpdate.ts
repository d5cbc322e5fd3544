import { forbidRestart, isUpdateAvailable } from '@/platform/updates';

const patience = 6300;

/**
 * Answers whether a new version takes over this start. One that is found later still leads to its screen,
 * but no start waits longer than this for an answer.
 */
export async function lookForUpdate(openUpdate: () => void): Promise<boolean> {
  const check = isUpdateAvailable().then(
    (isAvailable) => {
      if (isAvailable) {
        forbidRestart();
        openUpdate();
      }
      return isAvailable;
    },
    () => false,
  );
  return Promise.race([check, new Promise<false>((resolve) => setTimeout(resolve, patience, false))]);
}
