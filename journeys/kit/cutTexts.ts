import { expect, type Page } from '@playwright/test';

/** Fails if a text is shortened with dots, or is wider or higher than its box or the screen. */
export async function expectWholeTexts(page: Page): Promise<void> {
  const cut = await page.evaluate(() => {
    const isSeen = (element: Element) => {
      const { left, top, width, height } = element.getBoundingClientRect();
      const middle = document.elementFromPoint(left + width / 2, top + height / 2);
      return width > 1 && Boolean(middle && (element.contains(middle) || middle.contains(element)));
    };
    const isCut = (element: Element) => {
      const { left, right } = element.getBoundingClientRect();
      const isClipped = getComputedStyle(element).overflow !== 'visible';
      const isWider = element.scrollWidth > element.clientWidth + 1;
      const isHigher = element.scrollHeight > element.clientHeight + 4;
      return left < -1 || right > innerWidth + 1 || (isClipped && (isWider || isHigher));
    };
    return [...document.querySelectorAll('[dir="auto"]')]
      .filter((element) => element.textContent && isSeen(element) && isCut(element))
      .map(({ textContent }) => textContent);
  });
  expect(cut, 'texts that are cut').toEqual([]);
}
