import type { Locator } from '@playwright/test';
import { expect, look, test } from './kit';

/** The text of a field, with "|" where the caret is. */
const textWithCaret = (field: Locator) =>
  field.evaluate((input: HTMLInputElement) => {
    const caret = input.selectionStart ?? 0;
    return `${input.value.slice(0, caret)}|${input.value.slice(caret)}`;
  });

test('a masked field keeps the caret where the patient types', async ({ page }) => {
  await page.goto('/components/Inputfield');
  const fields = page.getByRole('region', { name: 'Inputfield', exact: true });

  const cpf = fields.getByLabel('CPF', { exact: true });
  await cpf.tap();
  await cpf.pressSequentially('1234567890');
  expect(await textWithCaret(cpf)).toBe('123.456.789-0|');
  for (let step = 0; step < 8; step += 1) await cpf.press('ArrowLeft');
  await cpf.press('0');
  expect(await textWithCaret(cpf)).toBe('123.40|5.678-90');
  for (let step = 0; step < 3; step += 1) await cpf.press('Backspace');
  expect(await textWithCaret(cpf)).toBe('12|5.678.90');

  const login = fields.getByLabel('CPF ou e-mail');
  await login.tap();
  await login.pressSequentially('12345678901@mail.com');
  expect(await textWithCaret(login)).toBe('12345678901@mail.com|');
});

test('a message takes the keyboard focus, and returns it when it closes', async ({ page }) => {
  await page.goto('/components/Messages');
  const messages = page.getByRole('region', { name: 'Messages', exact: true });
  const dialog = page.getByRole('dialog');
  const open = async (name: string) => {
    await messages.getByRole('button', { name }).click();
    // Waits until the opening animation has ended.
    await dialog.getByRole('button').first().click({ trial: true });
  };

  await open('Duas respostas');
  await expect(dialog.getByRole('button', { name: 'Não' })).toBeFocused();
  await look(page, 'message-question');
  await page.keyboard.press('Escape');
  await expect(dialog).toBeVisible();
  await dialog.getByRole('button', { name: 'Não' }).click();
  await expect(dialog).toBeHidden();
  await expect(messages.getByRole('button', { name: 'Duas respostas' })).toBeFocused();

  await open('Confirmação');
  await look(page, 'message-confirmation');
  await page.keyboard.press('Escape');
  await expect(dialog).toBeHidden();

  await open('Alerta');
  await look(page, 'message-alert');
  await dialog.getByRole('button', { name: 'Cancelar' }).click();
  await expect(dialog).toBeHidden();

  await open('Permissão');
  await look(page, 'message-permission');
});

test('a long title does not cover the back button', async ({ page }) => {
  await page.goto('/components/Header, Logo, VersionFooter');
  const title = page.getByRole('heading', { name: 'Wolfeschlegelsteinhausenbergerdorffvoraltern' });
  const back = page.getByRole('button', { name: 'Voltar' }).last();
  const [titleBox, backBox] = [await title.boundingBox(), await back.boundingBox()];
  expect(titleBox?.x).toBeGreaterThan((backBox?.x ?? 0) + (backBox?.width ?? 0));
});
