import { existsSync } from 'node:fs';
import { delimiter, join } from 'node:path';
import { defineConfig } from '@playwright/test';

const installed = ['chromium-headless-shell', 'chromium']
  .flatMap((name) =>
    String(process.env.PATH)
      .split(delimiter)
      .map((folder) => join(folder, name)),
  )
  .find(existsSync);

export default defineConfig({
  testDir: 'journeys',
  testMatch: '**/*.journey.ts',
  outputDir: 'test-results',
  fullyParallel: true,
  workers: 8,
  // Enough for the longest journey on a busy machine. A tap that finds nothing fails sooner, by `actionTimeout`.
  timeout: 240_000,
  // `npm test` names what passed only at the second try.
  retries: process.env.CI ? 1 : 0,
  forbidOnly: Boolean(process.env.CI),
  reporter: 'list',
  expect: { timeout: 20_000 },
  use: {
    // `npm test` starts a platform of its own; by hand, journeys run against the one of `npm start`.
    baseURL: process.env.BASE_URL ?? 'http://localhost:4010',
    viewport: { width: 390, height: 844 },
    isMobile: true,
    hasTouch: true,
    locale: 'pt-BR',
    timezoneId: 'America/Sao_Paulo',
    actionTimeout: 60_000,
    screenshot: 'only-on-failure',
    launchOptions: {
      executablePath: process.env.CHROMIUM ?? installed,
      args: [
        '--use-fake-device-for-media-stream',
        '--use-fake-ui-for-media-stream',
        // Without these the browser calls its maker at every start, which delays it where the network is closed.
        '--disable-background-networking',
        '--disable-component-update',
        '--disable-sync',
        '--disable-quic',
        '--disable-gpu',
        '--no-first-run',
      ],
    },
  },
});
