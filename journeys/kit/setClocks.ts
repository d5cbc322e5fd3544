import type { Page } from '@playwright/test';

/**
 * Sets the clock of the platform to `time`, and the clock of the phone to `phoneTime`. Call it before the app opens. Only
 * the realtime database reports the platform's time to the app.
 */
export async function setClocks(page: Page, time: Date, phoneTime = time) {
  const difference = time.getTime() - Date.now();
  const corrected = (message: string) =>
    message.replace(/"ts":(\d+)/, (_, now) => `"ts":${Number(now) + difference}`);
  await page.routeWebSocket(/\/\.ws\?/, (client) => {
    client.connectToServer().onMessage((message) => client.send(corrected(String(message))));
  });
  await page.clock.install({ time: phoneTime });
}
