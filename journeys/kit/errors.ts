import type { BrowserContext, ConsoleMessage } from '@playwright/test';

/** Collects the errors of all pages of a test, except those that the test expects. */
export function collectErrors(context: BrowserContext) {
  const errors: string[] = [];
  const allowed: RegExp[] = [];
  context.on('weberror', (failure) => errors.push(failure.error().stack ?? failure.error().message));
  context.on('console', (message) => {
    if (message.type() === 'error' && !isFailedRequest(message))
      errors.push(`${message.text()} (${message.location().url})`);
  });
  return {
    allow: (pattern: RegExp) => void allowed.push(pattern),
    unexpected: () => errors.filter((error) => !allowed.some((pattern) => pattern.test(error))),
  };
}

/**
 * Whether a message only reports a refused or lost request. The browser logs each of them as an error, but the app is
 * built to handle them. Status 501 still counts as an error: the local platform lacks that endpoint.
 */
function isFailedRequest(message: ConsoleMessage): boolean {
  const { url } = message.location();
  const isOfPlatform = url !== '' && new URL(url).pathname.startsWith('/api/');
  return isOfPlatform && /^Failed to load resource/.test(message.text()) && !/\b501\b/.test(message.text());
}
