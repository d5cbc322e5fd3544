import type { BrowserContext, ConsoleMessage } from '@playwright/test';

/** Collects what went wrong in any page of the test, except what the test has announced. */
export function collectErrors(context: BrowserContext) {
  const errors: string[] = [];
  const announced: RegExp[] = [];
  context.on('weberror', (failure) => errors.push(failure.error().stack ?? failure.error().message));
  context.on('console', (message) => {
    if (message.type() === 'error' && !isAnswer(message))
      errors.push(`${message.text()} (${message.location().url})`);
  });
  return {
    announce: (pattern: RegExp) => void announced.push(pattern),
    unexpected: () => errors.filter((error) => !announced.some((pattern) => pattern.test(error))),
  };
}

/**
 * The browser reports every refused or lost request as an error, while the app is built to live with them.
 * Only 501 counts: the platform lacks that endpoint.
 */
function isAnswer(message: ConsoleMessage): boolean {
  const { url } = message.location();
  const isOfPlatform = url !== '' && new URL(url).pathname.startsWith('/api/');
  return isOfPlatform && /^Failed to load resource/.test(message.text()) && !/\b501\b/.test(message.text());
}
