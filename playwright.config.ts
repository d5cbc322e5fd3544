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
  // Enough for the longest journey on a busy machine. A tap that finds nothing fails sooner, after `actionTimeout`.
  timeout: 240_000,
  // `npm test` lists the journeys that pass only at the second try.
  retries: process.env.CI ? 1 : 0,
  forbidOnly: Boolean(process.env.CI),
  reporter: 'list',
  expect: { timeout: 20_000 },
  use: {
    // `npm test` starts its own platform. Journeys started by hand use the one of `npm start`.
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
        // With site isolation, Chromium ignores the taps of a test in a frame from another host.
        '--disable-site-isolation-trials',
        // Without these options, the browser sends requests to its maker at every start. If they are blocked, the
        // start takes longer.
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
