import type { Page } from '@playwright/test';
import type { SignInName } from '../local-platform/world';
import { button, expect, heading, home, type Login, look, signIn, tap, test } from './kit';
import type { World } from './kit/world';

type Profile = Login['profiles'][0];

const field = (page: Page, name: string | RegExp) =>
  page.getByLabel(name, { exact: true }).filter({ visible: true });

/** Waits until `count` mails have arrived, and types the code of the last one. */
async function typeCode(page: Page, world: World, name: SignInName, count: number) {
  await expect.poll(async () => (await world.mailOf(name)).length).toBe(count);
  const { code = '' } = (await world.mailOf(name)).at(-1) ?? {};
  await field(page, 'Informe o código de validação').fill(code);
  await tap(page, 'Continuar');
}

async function choosePassword(page: Page, password: string) {
  await field(page, 'Senha').fill(password);
  await field(page, 'Confirme a senha').fill(password);
  await tap(page, 'Continuar');
}

async function acceptTerms(page: Page) {
  await expect(heading(page, 'Confira nossos Termos de Uso e Políticas de Privacidade')).toBeVisible();
  await page.getByRole('checkbox', { name: 'Li e aceito os Termos de Uso' }).tap();
  await tap(page, 'Li e aceito');
}

test('Eduardo activates the account that his clinic has created, and a professional calls him', async ({
  page,
  world,
}) => {
  const eduardo = world.logins.inactive;
  const [{ cpf }] = eduardo.profiles;
  await page.goto('/');
  await signIn(page, eduardo);
  await page.getByRole('dialog').getByRole('button', { name: 'Ok' }).tap();

  await expect(heading(page, 'Olá!')).toBeVisible();
  await look(page, 'activation-cpf');
  await field(page, 'Para continuar, informe o seu CPF.').fill(cpf);
  await tap(page, 'Continuar');

  await expect(heading(page, 'Qual é a sua data de nascimento?')).toBeVisible();
  await field(page, 'Data de Nascimento').fill('06121969');
  await expect(page.getByText('A data de nascimento não confere com o seu cadastro.')).toBeVisible();
  await look(page, 'activation-birth-date');
  await field(page, 'Data de Nascimento').fill('05121969');
  await tap(page, 'Continuar');

  await expect(heading(page, 'Quais dados você quer atualizar?')).toBeVisible();
  await look(page, 'activation-correction');
  await field(page, 'Email*').fill('eduardo.nunes@example.com');
  await tap(page, 'Continuar');

  await expect(heading(page, 'Agora vamos verificar o seu e\u2011mail')).toBeVisible();
  await look(page, 'activation-code');
  await typeCode(page, world, 'inactive', 1);

  await expect(heading(page, 'Crie a senha da sua conta')).toBeVisible();
  await look(page, 'activation-password');
  await choosePassword(page, 'nova-senha-1');

  await expect(heading(page, 'Confira nossos Termos de Uso e Políticas de Privacidade')).toBeVisible();
  await look(page, 'activation-terms');
  await acceptTerms(page);

  await expect(heading(page, 'Boas-vindas à Velmora Saúde')).toBeVisible();
  await look(page, 'activation-success');
  await tap(page, 'Ok, entendi');
  await expect(home(page)).toBeVisible();

  await world.call('inactive');
  await expect(page.getByRole('button', { name: 'Iniciar consulta' })).toBeVisible();
});

test('Dora activates her account at two clinics, adds one child to it and creates an account for the other', async ({
  page,
  world,
}) => {
  test.slow();
  const [dora, caio] = world.logins.registered.profiles as [Profile, Profile];
  await page.goto('/passo1');
  await field(page, 'Para continuar, informe o seu CPF.').fill(dora.cpf);
  await tap(page, 'Continuar');
  await expect(heading(page, 'Qual conta você quer ativar?')).toBeVisible();
  await look(page, 'activation-clinics');
  await page.getByRole('button', { name: 'Clínica Horizonte' }).tap();
  await field(page, 'Data de Nascimento').fill('23041982');
  await tap(page, 'Continuar');

  await expect(heading(page, 'Seus dados estão corretos?')).toBeVisible();
  await look(page, 'activation-review');
  await tap(page, 'Continuar');
  await expect(heading(page, 'Escolha uma forma para verificar a sua conta.')).toBeVisible();
  await look(page, 'activation-channel');
  await page.getByRole('radio', { name: 'Email' }).tap();
  await tap(page, 'Enviar código');
  await typeCode(page, world, 'registered', 1);
  await choosePassword(page, 'senha-da-dora-1');

  await expect(heading(page, 'Agora vamos ativar a conta de seus dependentes')).toBeVisible();
  await look(page, 'activation-dependants');
  await button(page, 'Lia Prado').tap();
  await expect(heading(page, 'Lia terá conta própria ou usará a sua?')).toBeVisible();
  await look(page, 'activation-dependant');
  await tap(page, 'Usará minha conta');
  await look(page, 'activation-link');
  await tap(page, 'Confirmar');
  await expect(heading(page, 'Agora vamos ativar a conta de seus dependentes')).toBeVisible();
  await expect(button(page, 'Lia Prado')).toHaveCount(0);

  await button(page, 'Caio Prado').tap();
  await tap(page, 'Terá conta própria');
  await field(page, 'Nome da mãe:*').fill('Dora Prado');
  await field(page, 'CPF*').fill(dora.cpf);
  await field(page, 'Celular*').fill('11988887777');
  await field(page, 'Email*').fill('caio@example.com');
  await tap(page, 'Continuar');
  await expect(page.getByRole('alert')).toContainText('O CPF não pode ser o mesmo do titular.');
  await page.getByRole('alert').getByRole('button', { name: 'Fechar' }).tap();
  await look(page, 'activation-dependant-data');
  await field(page, 'CPF*').fill('529.982.247-25');
  await tap(page, 'Continuar');
  await tap(page, 'Enviar código');
  await expect(page.getByText('(11) 98888-7777')).toBeVisible();
  await look(page, 'activation-dependant-code');
  await typeCode(page, world, 'registered', 2);
  await expect(heading(page, 'Crie uma senha para Caio')).toBeVisible();
  await choosePassword(page, 'senha-do-caio-1');

  // The accounts are active now, so the back button of the terms must not lead to their forms.
  await expect(heading(page, 'Confira nossos Termos de Uso e Políticas de Privacidade')).toBeVisible();
  await tap(page, 'Voltar');
  await expect(heading(page, 'As contas de seus dependentes estão ativas')).toBeVisible();
  await look(page, 'activation-dependants-active');
  await tap(page, 'Continuar');
  await acceptTerms(page);

  // The first clinic is finished, so the back button must not lead there.
  await expect(button(page, /^Espaço Equilíbrio/)).toBeVisible();
  await tap(page, 'Voltar');
  await look(page, 'activation-exit');
  await page.getByRole('dialog', { name: 'Atenção' }).getByRole('button', { name: 'Não' }).tap();
  await button(page, /^Espaço Equilíbrio/).tap();
  await field(page, 'Data de Nascimento').fill('23041982');
  await tap(page, 'Continuar');
  await expect(page.getByText('Caso estejam incorretos, por favor, fale com o seu convênio')).toBeVisible();
  await tap(page, 'Continuar');
  await choosePassword(page, 'senha-da-dora-2');
  await acceptTerms(page);
  await tap(page, 'Ok, entendi');

  const profile = (name: RegExp) => page.getByRole('button', { name }).filter({ visible: true });
  await expect(profile(/^Lia Prado/)).toBeVisible();
  await expect(profile(/^Caio Prado/)).toHaveCount(0);
  await profile(/^Dora Prado.*Espaço Equilíbrio/).tap();
  await expect(home(page)).toBeVisible();

  const codes = await world.requestsOf('registered', '/enviar_sms');
  expect(codes.map(({ body }) => body)).toEqual([{ pacienteId: caio.patientId }]);
});

test('Fernanda adds the phone number that her clinic does not have', async ({ page, world }) => {
  // Patients can no longer reach the form for missing contacts. The component gallery has the only link to it.
  await page.goto('/components/Older screens');
  await page.getByRole('button', { name: 'Open' }).nth(2).tap();
  await signIn(page, world.logins.incomplete);
  await expect(heading(page, 'Agora você só precisa aguardar')).toBeVisible();
  await expect(field(page, 'Email')).not.toBeEditable();
  await field(page, 'Telefone').fill('1198888');
  await tap(page, 'Ok');
  await expect(page.getByRole('dialog')).toContainText('Telefone inválido');
  await page.getByRole('dialog').getByRole('button', { name: 'Ok' }).tap();
  await look(page, 'contact-info');
  await field(page, 'Telefone').fill('(11) 98888-7777');
  await tap(page, 'Ok');
  await expect(home(page)).toBeVisible();
  const [saved] = await world.requestsOf('incomplete', '/alterar/contatos');
  expect(saved?.body).toMatchObject({ celular: '(11) 98888-7777', email: world.logins.incomplete.login });
});

test('the brand "orquilo" keeps its colours during an activation and after it', async ({
  page,
  context,
  baseURL,
}) => {
  await context.addCookies([{ name: 'brand', value: 'orquilo', url: baseURL }]);
  await page.goto('/passo1');
  await expect(heading(page, 'Olá!')).toBeVisible();

  await field(page, 'Para continuar, informe o seu CPF.').fill('100.001.018-00');
  await expect(button(page, 'Continuar')).toHaveCSS('background-color', 'rgb(160, 79, 201)');
  await tap(page, 'Fechar');
  await page.getByRole('dialog').getByRole('button', { name: 'Sim' }).tap();
  await expect(button(page, 'Acessar conta')).toHaveCSS('background-color', 'rgb(160, 79, 201)');
});
