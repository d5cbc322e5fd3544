import { readFileSync } from 'node:fs';
import { defineConfig } from '@playwright/test';
import base from '../../playwright.config';

type Run = { name: string; title?: string; fault: unknown };

const runs: Run[] = JSON.parse(readFileSync(process.env.FAULTS ?? '', 'utf8'));
const isListing = runs.some(({ fault }) => fault === 'none');

/** For `npm run faults`: runs the same journeys once for each fault. */
export default defineConfig(base, {
  retries: 0,
  reporter: isListing ? [['json'], ['list']] : './faultReporter.ts',
  expect: { timeout: 10_000 },
  testDir: '..',
  outputDir: '../../test-results/faults',
  // A tap that finds nothing fails sooner than in a usual run, because many of these runs end that way.
  use: { screenshot: 'off', actionTimeout: 12_000 },
  projects: runs.map(({ name, title, fault }) => ({
    name,
    grep: title ? new RegExp(title) : undefined,
    use: { fault } as object,
  })),
});
