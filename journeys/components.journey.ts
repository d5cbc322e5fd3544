import type { Page } from '@playwright/test';
import { expect, look, swipe, test } from './kit';

/** Opens the page of a single group of components. */
async function open(page: Page, name: string) {
  await page.goto(`/components/${name}`);
  return page.getByRole('region', { name, exact: true });
}

// The component page prints the values that its components report, and some of them are undefined.
test.beforeEach(({ allowError }) => allowError(/^A missing value is shown/));

test('the component page shows every component', async ({ page }) => {
  await page.goto('/components');
  await expect(page.getByRole('region', { name: 'Messages', exact: true })).toBeVisible();
  await look(page, 'components');
});

test('a button shows that it is busy', async ({ page }) => {
  const buttons = await open(page, 'KairuButton');
  await buttons.getByRole('button', { name: 'Entrar' }).tap();
  const busy = buttons.getByRole('button', { name: 'Entrando' });
  await expect(busy).toBeDisabled();
  await expect(busy.locator('svg')).toBeVisible();
  await look(page, 'components-busy');
  await expect(buttons.getByRole('button', { name: 'Entrar' })).toBeEnabled();
});

test('all loaders turn, and always at the same angle', async ({ page }) => {
  const loaders = (await open(page, 'Loader')).locator('svg');
  await expect(loaders).toHaveCount(3);
  const rotations = () =>
    loaders.evaluateAll((drawings) =>
      drawings.map(({ parentElement }) => parentElement && getComputedStyle(parentElement).transform),
    );
  const before = await rotations();
  expect(new Set(before).size).toBe(1);
  await expect.poll(rotations).not.toEqual(before);
});

test('a tap expands a box', async ({ page }) => {
  const boxes = await open(page, 'ExpansiveBox');
  const answer = boxes.getByText('Você recebe o convite').first();
  await expect(answer).toBeHidden();
  await boxes.getByRole('button', { name: 'Como a consulta' }).first().tap();
  await expect(answer).toBeVisible();
  await look(page, 'components-expanded');
});

test('a swipe changes the tab', async ({ page }) => {
  const tabs = await open(page, 'TabView');
  const tab = (name: string) => tabs.getByRole('tab', { name }).first();
  await expect(tab('Novas')).toHaveAttribute('aria-selected', 'true');
  await swipe(page, tabs.getByText('Dra. Lívia Prado'), 'left');
  await expect(tab('Feitas')).toHaveAttribute('aria-selected', 'true');
  await expect(tabs.getByText('Dr. Otávio Reis').first()).toBeInViewport();
  await look(page, 'components-swiped');
  await tab('Exames').tap();
  await expect(tabs.getByText('Hemograma completo').first()).toBeInViewport();
});

test('a search box shows suggestions and keeps the chosen one', async ({ page }) => {
  const boxes = await open(page, 'SearchBox');
  const field = boxes.getByRole('textbox', { name: 'Especialidade' }).last();
  await field.tap();
  await field.pressSequentially('ped');
  const suggestion = boxes.getByRole('button', { name: 'Pediatria', exact: true });
  await expect(suggestion).toBeInViewport();
  await look(page, 'components-search');
  await suggestion.tap();
  await expect(suggestion).toBeHidden();
  await boxes.getByRole('button', { name: 'Remover Pediatria' }).tap();
  await expect(field).toHaveValue('');
});

test('the keyboard cannot reach the items of a closed menu', async ({ page }) => {
  const menus = await open(page, 'Menu, MenuItems');
  const menu = menus.getByRole('button', { name: 'Menu' });
  await menu.press('Enter');
  await page.keyboard.press('Tab');
  await expect(menus.getByRole('button', { name: 'Início' })).toBeFocused();
  await menus.getByRole('button', { name: 'Consultas' }).press('Enter');
  await look(page, 'components-menu');
  await menus.getByRole('button', { name: 'Agendadas' }).tap();
  await expect(menus.getByText('Agendadas').first()).toBeVisible();

  await menu.press('Enter');
  await expect(menus.getByRole('button')).toHaveCount(1);
  await page.keyboard.press('Tab');
  await expect(menus.locator(':focus')).toHaveCount(0);
});

test('a document with special characters in its name can be attached', async ({ page }) => {
  const files = await open(page, 'AttachmentButton, KairuAttachmentList');
  await files.getByRole('button', { name: 'Selecionar arquivo' }).first().tap();
  await page.getByRole('button', { name: 'Importar' }).tap();
  const choice = page.waitForEvent('filechooser');
  await page.getByRole('button', { name: 'Arquivos' }).tap();
  const name = 'Exame de março #2, 100%.pdf';
  await (await choice).setFiles({ name, mimeType: 'application/pdf', buffer: Buffer.alloc(20_000, 'a') });
  await expect(files.getByText('Anexando 1 arquivo...')).toBeVisible();
  await look(page, 'components-attached');
  await expect(files.getByText('3 arquivos anexados')).toBeVisible({ timeout: 15_000 });
});

test('the space bar selects checkboxes and radio buttons', async ({ page }) => {
  const checkboxes = await open(page, 'KairuCheckbox');
  const reminders = checkboxes.getByRole('checkbox', { name: 'Quero receber lembretes' }).first();
  await reminders.press('Space');
  await expect(reminders).toBeChecked();
  await reminders.press('Enter');
  await expect(reminders).not.toBeChecked();

  const periods = (await open(page, 'KairuRadioButton')).getByRole('radiogroup').first();
  await periods.getByRole('radio', { name: 'À tarde' }).press('Space');
  await expect(periods.getByRole('radio', { name: 'À tarde' })).toBeChecked();
});
