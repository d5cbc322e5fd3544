import { expect, look, test } from './kit';

test('the page shows the name of its brand', async ({ page }) => {
  await page.goto('/');
  await expect(page.getByText('Velmora')).toBeVisible();
  await look(page, 'start');
});
