import type { Locator, Page } from '@playwright/test';

/** Swipes across an element. Playwright has no swipe, so this uses the browser's own protocol. */
export async function swipe(page: Page, element: Locator, direction: 'left' | 'up') {
  await element.scrollIntoViewIfNeeded();
  const { x, y, width, height } = (await element.boundingBox()) ?? { x: 0, y: 0, width: 0, height: 0 };
  const pointAfter = (distance: number) =>
    direction === 'left'
      ? { x: x + width - distance, y: y + height / 2 }
      : { x: x + width / 2, y: y + height - distance };
  const browser = await page.context().newCDPSession(page);
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', distance = 0) =>
    browser.send('Input.dispatchTouchEvent', {
      type,
      touchPoints: type === 'touchEnd' ? [] : [pointAfter(distance)],
    });
  await touch('touchStart');
  for (let distance = 10; distance <= 200; distance += 10) await touch('touchMove', distance);
  await touch('touchEnd');
}
