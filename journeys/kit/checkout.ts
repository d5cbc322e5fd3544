import { expect, type Page } from '@playwright/test';
import type { SignInName } from '../../local-platform/world';
import { chooseProfessional } from './chooseAtHome';
import { tap } from './finders';
import { everyTime, type World } from './world';

/** Uses up the patient's free consultations, at a clinic that takes payment for more. */
export async function exhaustConsultations(world: World, name: SignInName) {
  await world.changeClinic(name, { flagPermiteConsultaParticular: true, minimoHorasCancelamento: 24 });
  const object = false;
  await world.scriptAnswer(name, {
    path: 'atendimento/possui-limite',
    times: everyTime,
    body: { status: 200, object },
  });
}

export const acceptToPay = (page: Page) =>
  page.getByRole('dialog', { name: 'Limite excedido' }).getByRole('button', { name: 'Sim' }).tap();

/** Goes from the home screen to the checkout of an immediate consultation with a psychologist. */
export async function openCheckout(page: Page) {
  await chooseProfessional(page, /^Psicólogo/);
  await tap(page, /^Agora mesmo/);
  await page.getByRole('dialog', { name: 'Tempo de espera' }).getByRole('button', { name: 'Sim' }).tap();
  await page.getByRole('dialog').getByRole('button', { name: 'Testar chamada' }).tap();
  await expect(page.getByText(/^(Boa|Instável)$/)).toBeVisible();
  await tap(page, 'Continuar');
  await tap(page, 'Salvar e continuar');
  await acceptToPay(page);
}
