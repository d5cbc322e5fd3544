import type { Locator, Page } from '@playwright/test';
import { expect, look, test } from './kit';

test('shows every component, and those that answer a finger do', async ({ page }) => {
  await page.goto('/components');
  const group = (name: string) => page.getByRole('region', { name, exact: true });

  await group('KairuButton').getByRole('button', { name: 'Entrar' }).tap();
  const busy = group('KairuButton').getByRole('button', { name: 'Entrando' });
  await expect(busy).toBeDisabled();
  await expect(busy.locator('svg')).toBeVisible();
  await look(page, 'components-busy');
  await expect(group('KairuButton').getByRole('button', { name: 'Entrar' })).toBeEnabled();

  const question = group('ExpansiveBox').getByRole('button', { name: 'Como a consulta' }).first();
  const answer = group('ExpansiveBox').getByText('Você recebe o convite').first();
  await expect(answer).toBeHidden();
  await question.tap();
  await expect(answer).toBeVisible();
  await look(page, 'components-expanded');

  const tab = (name: string) => group('TabView').getByRole('tab', { name }).first();
  await expect(tab('Novas')).toHaveAttribute('aria-selected', 'true');
  await swipeLeft(page, group('TabView').getByText('Dra. Lívia Prado'));
  await expect(tab('Feitas')).toHaveAttribute('aria-selected', 'true');
  await expect(group('TabView').getByText('Dr. Otávio Reis').first()).toBeInViewport();
  await look(page, 'components-swiped');
  await tab('Exames').tap();
  await expect(group('TabView').getByText('Hemograma completo').first()).toBeInViewport();
});

/** A finger that moves across the element, as only the browser's own protocol can play it. */
async function swipeLeft(page: Page, element: Locator) {
  await element.scrollIntoViewIfNeeded();
  const { x, y, width, height } = (await element.boundingBox()) ?? { x: 0, y: 0, width: 0, height: 0 };
  const browser = await page.context().newCDPSession(page);
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', moved = 0) =>
    browser.send('Input.dispatchTouchEvent', {
      type,
      touchPoints: type === 'touchEnd' ? [] : [{ x: x + width - moved, y: y + height / 2 }],
    });
  await touch('touchStart');
  for (let moved = 10; moved <= 200; moved += 10) await touch('touchMove', moved);
  await touch('touchEnd');
}
