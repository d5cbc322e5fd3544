import type { Updates } from './types';

let isRestartAllowed = true;
let download: Promise<boolean> = Promise.resolve(false);

async function fetchUpdate() {
  const { fetchUpdateAsync } = await import('expo-updates');
  return (await fetchUpdateAsync()).isNew;
}

async function restartWhenDownloaded() {
  const isDownloaded = await download;
  if (!isDownloaded || !isRestartAllowed) return isDownloaded;
  const { reloadAsync } = await import('expo-updates');
  return reloadAsync().then(
    () => true,
    () => false,
  );
}

export const { isUpdateAvailable, forbidRestart, allowRestart }: Updates = {
  async isUpdateAvailable() {
    const { checkForUpdateAsync, isEnabled } = await import('expo-updates');
    if (!isEnabled || !(await checkForUpdateAsync()).isAvailable) return false;
    download = fetchUpdate().catch(() => false);
    restartWhenDownloaded();
    return true;
  },
  forbidRestart() {
    isRestartAllowed = false;
  },
  allowRestart() {
    isRestartAllowed = true;
    return restartWhenDownloaded();
  },
};
