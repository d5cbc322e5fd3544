import { expect, type Page } from '@playwright/test';

const tips = ['Otimize sua conexão', 'Seja gentil', 'Use a câmera e o microfone', 'Solicitações de atestado'];

/** Passes all tips of the guide and opens the waiting room. The page's clock must be installed. */
export async function passGuide(page: Page) {
  await expect(page.getByRole('heading', { name: 'Guia de consulta' })).toBeVisible();
  for (const tip of tips) {
    // Patients who have tested the call do not get all tips.
    if ((await page.getByText(tip, { exact: true }).count()) === 0) continue;
    await expect(page.getByRole('heading', { name: tip })).toBeVisible();
    await page.getByRole('button', { name: 'Continuar' }).tap();
    // The app shows each tip for two seconds.
    await page.clock.fastForward(2000);
  }
  await expect(page.getByRole('heading', { name: 'Sala de espera' }).filter({ visible: true })).toBeVisible();
}
