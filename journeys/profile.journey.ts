import type { Page } from '@playwright/test';
import { button, expect, heading, home, look, signInAs, tap, test } from './kit';
import { exhaustConsultations, openCheckout } from './kit/checkout';
import type { World } from './kit/world';

const field = (page: Page, label: string) =>
  page.getByLabel(label, { exact: true }).filter({ visible: true });
const photo = (page: Page, address: string) => page.locator(`img[src="${address}"]:visible`);

async function closeDialog(page: Page, name: string) {
  await tap(page, name);
  // While a question closes, it still keeps the keyboard focus.
  await expect(page.getByRole('dialog')).toHaveCount(0);
}

/** Opens the profile menu through the photo on the home screen, then the patient's personal data. */
async function openRecord(page: Page) {
  await home(page).tap();
  await tap(page, /^Meu Perfil Visualize/);
}

async function enterAs(page: Page, world: World, name: 'Beatriz' | 'Tomás') {
  await signInAs(page, world.logins.family);
  await tap(page, new RegExp(`^${name}`));
}

test("Beatriz changes her personal data and her photo, and her son's data stay the same", async ({
  page,
  world,
}) => {
  await world.changeRecord('family', { pendenteAtualizacaoDadosCadastrais: true });
  await enterAs(page, world, 'Beatriz');
  await tap(page, 'Confirmar informações');
  await expect(heading(page, 'Olá, Beatriz Lima')).toBeVisible();
  await look(page, 'record');

  await field(page, 'CEP*').fill('5003');
  await expect(page.getByText('CEP inválido')).toBeVisible();
  await field(page, 'CEP*').fill('50030230');
  await expect(field(page, 'Rua*')).toHaveValue('Rua do Bom Jesus');
  await expect(field(page, 'Cidade*')).toHaveValue('Recife');
  await field(page, 'Rua*').fill('Travessa do Bom Jesus');
  await look(page, 'record-address');
  await tap(page, 'Salvar alterações');
  await expect(page.getByRole('dialog')).toContainText('Verifique os campos com erro');
  await closeDialog(page, 'Ok');
  await expect(page.getByText('Nome da mãe não pode ser vazio')).toBeInViewport();
  await look(page, 'record-mistake');
  await field(page, 'Nome da mãe*').fill('Helena Sá');

  await tap(page, 'Trocar Imagem');
  await look(page, 'record-photo-choice');
  const importPhoto = async (buffer: Buffer) => {
    const chooser = page.waitForEvent('filechooser');
    await tap(page, 'Importar');
    await (await chooser).setFiles({ name: 'eu.png', mimeType: 'image/png', buffer });
  };
  await importPhoto(Buffer.from('a text'));
  await expect(page.getByRole('dialog')).toContainText('Não foi possível ler este arquivo.');
  await closeDialog(page, 'Ok');
  await tap(page, 'Trocar Imagem');
  await importPhoto(await page.screenshot());
  await expect.poll(async () => (await world.requestsOf('family', '/upload-foto')).at(0)?.status).toBe(200);
  await tap(page, 'Salvar alterações');

  await expect(page.getByText('Alteração de dados feita com sucesso!')).toBeVisible();
  await look(page, 'record-saved');
  await tap(page, /^Alteração de dados/);
  const address = (await page.locator('img:visible').first().getAttribute('src')) ?? '';
  expect(address).toContain('/files/');
  const [save] = await world.requestsOf('family', '/alterar-perfil/v2');
  expect(save?.body).toMatchObject({ endereco: 'Travessa do Bom Jesus', uf: 'pe', nomeMae: 'Helena Sá' });

  await tap(page, /^Conta/);
  await tap(page, /^Tomás/);
  await openRecord(page);
  await expect(heading(page, 'Olá, Tomás Lima')).toBeVisible();
  await expect(field(page, 'Rua*')).toHaveValue('Avenida Paulista');
  await expect(field(page, 'Nome da mãe*')).toHaveValue('');
  await expect(photo(page, address)).toHaveCount(0);
});

test('Beatriz adds a payment card, makes it her main card and deletes the old one', async ({
  page,
  world,
}) => {
  await world.changeClinic('family', { flagPermiteConsultaParticular: true });
  await enterAs(page, world, 'Beatriz');
  await home(page).tap();
  await look(page, 'profile-menu');
  await tap(page, /^Cartões/);
  await expect(page.getByLabel('**** 4242', { exact: true })).toBeVisible();
  await look(page, 'cards');
  // The list of cards never stops between two cards.
  const placeOf = async (name: string) => (await button(page, name).boundingBox())?.x;
  const place = await placeOf('Excluir **** 4242');
  await button(page, 'Excluir **** 4242').hover();
  await page.mouse.wheel(250, 0);
  await expect.poll(() => placeOf('Excluir **** 0002')).toBe(place);
  await tap(page, 'Adicionar cartão de crédito');

  await tap(page, 'CVV - Código de segurança');
  await look(page, 'new-card-code');
  await closeDialog(page, 'Ok');
  await tap(page, 'Adicionar cartão');
  await expect(page.getByText('Campo Obrigatório')).toHaveCount(4);
  await look(page, 'new-card-mistakes');
  await field(page, 'Número do cartão').fill('5555555555554445');
  await field(page, 'Nome do titular').fill('BEATRIZ LIMA');
  await field(page, 'Validade').fill('1239');
  await field(page, 'CVV').fill('987');
  await tap(page, 'Adicionar cartão');
  await expect(page.getByRole('dialog')).toContainText('Este cartão não existe. Confira o número.');
  await look(page, 'new-card-refused');
  await closeDialog(page, 'Ok');
  await field(page, 'Número do cartão').fill('5555555555554444');
  await tap(page, 'Adicionar cartão');
  await expect(page.getByRole('dialog')).toContainText('Cartão adicionado com sucesso');
  await closeDialog(page, 'Ok');

  const isMain = page.getByRole('checkbox', { name: 'Salvar como cartão principal' });
  await expect(isMain).toHaveCount(3);
  await isMain.last().tap();
  await expect(page.getByRole('dialog')).toContainText('Cartão salvo como principal');
  await closeDialog(page, 'Ok');
  await expect(isMain.first()).not.toBeChecked();
  await expect(isMain.last()).toBeChecked();

  await tap(page, 'Excluir **** 4242');
  await look(page, 'card-removal');
  await tap(page, 'Sim');
  await expect(page.getByRole('dialog')).toContainText('Cartão de crédito excluído');
  await closeDialog(page, 'Ok');
  await expect(isMain).toHaveCount(2);
  await expect(page.getByLabel('**** 4444', { exact: true })).toBeVisible();
});

test('Beatriz finds the support, the profile of her son and the sign-out in the profile menu', async ({
  page,
  world,
}) => {
  await enterAs(page, world, 'Beatriz');
  await home(page).tap();
  await tap(page, /^Suporte/);
  await expect(heading(page, 'Suporte')).toBeVisible();
  await tap(page, 'Voltar');
  await tap(page, /^Conta/);
  await tap(page, /^Tomás/);
  await home(page).tap();
  await expect(heading(page, 'Tomás')).toBeVisible();
  await tap(page, 'Sair do aplicativo');
  await look(page, 'sign-out-question');
  await tap(page, 'Sair do app');

  // Patients who have signed in with the wrong account can sign out before they choose a profile.
  await signInAs(page, world.logins.family);
  await tap(page, 'Sair do aplicativo');
  await tap(page, 'Sair do app');
  await expect(page.getByRole('form', { name: 'Acesse sua conta' })).toBeVisible();
});

test('the checkout asks Beatriz for her missing address, and keeps the booking', async ({ page, world }) => {
  const noAddress = { cep: '', endereco: '', numeroLogradouro: '', bairro: '', cidade: '', uf: '' };
  await world.changeRecord('family', { ...noAddress, nomeMae: 'Helena Sá' });
  await exhaustConsultations(world, 'family');
  await enterAs(page, world, 'Beatriz');
  await openCheckout(page);

  const question = page.getByRole('dialog').filter({ hasText: 'seu endereço deve estar completo' });
  await page.getByRole('checkbox', { name: 'Cartão de crédito' }).tap();
  await tap(page, 'Continuar');
  await expect(page.getByRole('checkbox', { name: '**** 4242' })).toBeChecked();
  await tap(page, 'Continuar');
  await expect(page.getByText('**** 4242')).toBeVisible();
  await expect(question).toHaveCount(0);
  await tap(page, 'Confirmar');
  await expect(question).toBeVisible();
  await look(page, 'checkout-without-address');
  await closeDialog(page, 'Ok');
  await expect(heading(page, 'Olá, Beatriz Lima')).toBeVisible();
  await tap(page, 'Voltar');
  await expect(heading(page, 'Detalhes do pagamento')).toBeVisible();
  await tap(page, 'Confirmar');
  await closeDialog(page, 'Ok');
  await field(page, 'CEP*').fill('01310100');
  await expect(field(page, 'Rua*')).toHaveValue('Avenida Paulista');
  await field(page, 'Número*').fill('10');
  await tap(page, 'Salvar alterações');

  await expect(page.getByText('**** 4242')).toBeVisible();
  await tap(page, 'Confirmar');
  await expect(heading(page, 'Confirme sua consulta')).toBeVisible();
});

test('the app greets Ana by her first name once she has removed her social name', async ({ page, world }) => {
  await world.changeRecord('one', {
    nomeSocial: 'Caio Souza',
    nomeMae: 'Helena Sá',
    cep: '50030-230',
    endereco: 'Rua do Bom Jesus',
    numeroLogradouro: '1',
    bairro: 'Recife',
    cidade: 'Recife',
    uf: 'PE',
  });
  await signInAs(page, world.logins.one);
  await expect(heading(page, 'Olá, Caio!')).toBeVisible();
  await openRecord(page);
  await field(page, 'Nome social').fill('');
  await tap(page, 'Salvar alterações');
  await tap(page, /^Alteração de dados/);
  await tap(page, 'Ir para o início');
  await expect(heading(page, 'Olá, Ana!')).toBeVisible();
});
