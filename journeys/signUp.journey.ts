/*
 * Registers new patients from 'Criar conta' to the finished account and compares the request that
 * reaches the server with what was typed. Three tests share enterPersonalData and typeCode, and
 * part ways at the question about a health plan: no plan, a parent's plan, or a plan that is not
 * linked. Two of them end with createPassword. The last test stays at the first step, where a CPF
 * that is already known leads elsewhere.
 */
import type { Page } from '@playwright/test';
import { expect, look, signIn, test } from './kit';
import type { World } from './kit/world';

/**
 * Earlier steps can stay in the page while hidden, so only visible headings count.
 */
const heading = (page: Page, name: string | RegExp) =>
  page.getByRole('heading', { name }).filter({ visible: true });
/**
 * Exact, because 'Continuar' would also match the button 'Continuar e criar conta particular'.
 */
const continueButton = (page: Page) => page.getByRole('button', { name: 'Continuar', exact: true });
const sheet = (page: Page) => page.getByRole('dialog');
/**
 * The search for a plan and the later search for an operator use the same placeholder. The filter
 * picks the field of the current step.
 */
const planField = (page: Page) =>
  page.getByPlaceholder('Digite o nome do seu plano de saúde').filter({ visible: true });

/** Goes from the sign-in screen to the question about a health plan. */
async function enterPersonalData(page: Page, world: World, name: string, birthDate: string) {
  // The CPF and the e-mail belong to the newcomer of the world, and that mailbox is where typeCode
  // finds the code. Only the name and the birth date differ between the callers.
  const { login, profiles } = world.logins.newcomer;
  await page.goto('/');
  await page.getByRole('button', { name: 'Criar conta' }).tap();
  await page.getByRole('button', { name: 'Ok, entendi' }).tap();
  await sheet(page).getByRole('button', { name: 'Continuar' }).tap();

  await page.getByLabel('CPF', { exact: true }).fill(profiles[0].cpf);
  await page.getByRole('checkbox', { name: 'Não sou um robô' }).tap();
  await continueButton(page).tap();
  await page.getByLabel('Nome completo').fill(name);
  await continueButton(page).tap();
  await page.getByLabel('Data de nascimento').fill(birthDate);
  await continueButton(page).tap();
  await page.getByLabel('Celular (obrigatório)').fill('11912345678');
  await page.getByLabel('E-mail (obrigatório)').fill(login);
  await page.getByRole('checkbox', { name: /^Li e aceito/ }).tap();
  await continueButton(page).tap();
}

/**
 * Takes the newest code from the mailbox, also when the test chose SMS. It waits for the prompt
 * before it looks, so that the code of this attempt can be there. The code is typed in lower case,
 * which the app has to accept, and no button follows: filling the field is enough to confirm it.
 */
async function typeCode(page: Page, world: World) {
  await expect(page.getByText(/^Digite o código de validação/)).toBeVisible();
  const code = (await world.mailOf('newcomer')).at(-1)?.code ?? '';
  await page.getByLabel('Informe o código de validação').fill(code.toLowerCase());
  await expect(page.getByRole('alert')).toContainText('Conta validada!');
}

async function createPassword(page: Page, password: string) {
  await page.getByRole('checkbox', { name: /^Li e aceito/ }).tap();
  await continueButton(page).tap();
  // Exact, since 'senha' would otherwise match 'Confirmar senha' as well.
  await page.getByLabel('senha', { exact: true }).fill(password);
  await page.getByLabel('Confirmar senha').fill(password);
  await page.getByRole('button', { name: 'Criar senha' }).tap();
}

/**
 * Gives the body of the latest registration. Without one it is undefined, and the comparison in
 * the test fails.
 */
const registrationOf = async (world: World) =>
  (await world.requestsOf('newcomer', '/cadastro-paciente')).at(-1)?.body;

test('Bia signs up without a health plan, corrects her phone number and signs in', async ({
  page,
  world,
}) => {
  const { login, profiles } = world.logins.newcomer;
  const [{ cpf }] = profiles;
  await enterPersonalData(page, world, 'Bia Lima', '12/08/1997');
  await look(page, 'sign-up-channel');
  await page.getByRole('button', { name: 'Por SMS' }).tap();
  await look(page, 'sign-up-code');
  // A wrong code comes first, to show that the same field still takes the right one afterwards.
  await page.getByLabel('Informe o código de validação').fill('000000');
  await expect(page.getByRole('alert')).toContainText('Código incorreto.');
  await typeCode(page, world);

  await expect(heading(page, 'Você tem um plano de saúde?')).toBeVisible();
  await look(page, 'sign-up-plan-question');
  await page.getByRole('button', { name: 'Não tenho plano de saúde' }).tap();
  await look(page, 'sign-up-data');
  await page.getByRole('button', { name: 'Atualizar meus dados' }).tap();
  await look(page, 'sign-up-correction');
  // Replaces the 11912345678 from the first form after the code has been confirmed. The app shows
  // the new number in its format, (11) 99876-5432, and the registration below must carry this one.
  await page.getByLabel('Celular (obrigatório)').fill('11998765432');
  await page.getByRole('button', { name: 'Salvar atualizações' }).tap();
  await expect(page.getByText('(11) 99876-5432').filter({ visible: true })).toBeVisible();
  await page.getByRole('button', { name: 'Confirmar dados' }).tap();

  await look(page, 'sign-up-terms');
  await createPassword(page, 'saude-nova-1');
  await expect(heading(page, 'Sua conta foi criada, Bia Lima!')).toBeVisible();
  await look(page, 'sign-up-success');
  expect(await registrationOf(world)).toMatchObject({
    nome: 'Bia Lima',
    email: login,
    telefoneCelular: '(11) 99876-5432',
    dataNascimento: '12/08/1997',
    idClinica: '2',
    carteirinha: '',
    idPacienteTitular: '',
  });

  await page.getByRole('button', { name: 'Entrar' }).tap();
  // Signs in with the CPF and the password just chosen, so the account has to work at once and not
  // only look created.
  await signIn(page, { login: cpf, password: 'saude-nova-1' });
  await expect(page.getByText('Olá, Bia!')).toBeVisible();
});

test('Caio signs up with the health plan of his mother, and sees her name before he confirms', async ({
  page,
  world,
}) => {
  // The holder of the plan is a patient from another login of the world, who already has an
  // account.
  const [mother] = world.logins.family.profiles;
  await enterPersonalData(page, world, 'Caio Lima', '03/05/2001');
  await page.getByRole('button', { name: 'Por E-mail' }).tap();
  await typeCode(page, world);
  await page.getByRole('button', { name: 'Tenho plano de saúde', exact: true }).tap();

  await planField(page).fill('saude');
  await page.getByRole('checkbox', { name: 'Saúde Total' }).tap();
  await look(page, 'sign-up-plan');
  await continueButton(page).tap();
  // A number that no plan knows comes first. The sheet must refuse it and leave the field open for
  // the right one.
  await page.getByLabel('Carteirinha do plano de saúde').fill('12');
  await continueButton(page).tap();
  await expect(sheet(page)).toContainText('Não encontramos esta carteirinha.');
  await look(page, 'sign-up-card-refused');
  await sheet(page).getByRole('button', { name: 'Ok' }).tap();
  // Spaces and the hyphen are typed on purpose: the registration below expects the card number
  // exactly in this form.
  await page.getByLabel('Carteirinha do plano de saúde').fill('0012 3456-78');
  await continueButton(page).tap();
  await page.getByRole('radio', { name: 'Dependente' }).tap();
  await page.getByLabel('CPF do titular do plano de saúde').fill(mother.cpf);
  await look(page, 'sign-up-holder');
  await continueButton(page).tap();

  // The test has typed only the CPF of the mother, so her name must come from the server.
  await expect(page.getByText('Nome do titular: Beatriz Lima')).toBeVisible();
  await look(page, 'sign-up-review');
  await page.getByRole('button', { name: 'Confirmar dados' }).tap();
  await createPassword(page, 'saude-nova-1');
  await expect(heading(page, 'Sua conta foi criada, Caio Lima!')).toBeVisible();
  // The clinic and the holder are both those of the mother: her plan decides where Caio is
  // registered.
  expect(await registrationOf(world)).toMatchObject({
    idClinica: mother.clinicId,
    carteirinha: '0012 3456-78',
    idPacienteTitular: mother.patientId,
  });
});

test('Eva does not find her health plan, names its operator and signs up without a plan', async ({
  page,
  world,
}) => {
  await enterPersonalData(page, world, 'Eva Sá', '21/02/1979');
  await page.getByRole('button', { name: 'Por SMS' }).tap();
  await typeCode(page, world);
  await page.getByRole('button', { name: 'Tenho plano de saúde', exact: true }).tap();

  await page.getByRole('button', { name: 'Não encontrei meu plano de saúde' }).tap();
  await expect(heading(page, 'Seu plano de saúde')).toBeVisible();
  // This second search asks for the operator, not the plan, although the field looks the same.
  await planField(page).fill('vida');
  await page.getByRole('checkbox', { name: 'Vida em Dia' }).tap();
  await continueButton(page).tap();
  await expect(sheet(page)).toContainText('Seu plano ainda não está vinculado');
  await look(page, 'sign-up-not-linked');
  await page.getByRole('button', { name: 'Continuar e criar conta particular' }).tap();

  await expect(heading(page, 'Confirmação de dados')).toBeVisible();
  // The heading above has already appeared, so the count of 0 is taken on the finished review and
  // not on a page that is still loading.
  await expect(page.getByText('Plano de saúde:')).toHaveCount(0);
  // The operator that Eva named must have reached the server, even though her own data shows no
  // plan.
  const planChecks = await world.requestsOf('newcomer', '/valida-prosseguimento-cadastro');
  expect(planChecks.at(-1)?.body).toMatchObject({ nomeOperadora: 'Vida em Dia' });
});

test('a patient who already has an account is sent to the activation or the login', async ({
  page,
  world,
}) => {
  // Both locators are evaluated at each use, so they also fit the form that opens the second time.
  const number = page.getByLabel('CPF', { exact: true });
  const box = page.getByRole('checkbox', { name: 'Não sou um robô' });
  await page.goto('/');
  await page.getByRole('button', { name: 'Criar conta' }).tap();
  await look(page, 'sign-up-introduction');
  await page.getByRole('button', { name: 'Ok, entendi' }).tap();
  await look(page, 'sign-up-notice');
  await sheet(page).getByRole('button', { name: 'Continuar' }).tap();

  await number.fill(world.logins.inactive.profiles[0].cpf);
  await box.tap();
  // 'Continuar' has not been tapped: the check of the CPF starts with the checkbox.
  await expect(sheet(page)).toContainText('Finalize a criação da sua conta');
  await look(page, 'sign-up-to-activate');
  await sheet(page).getByRole('button', { name: 'Finalizar criação de conta' }).tap();
  // The activation already has the CPF from the sign-up.
  await expect(page.getByRole('heading', { name: 'Olá!' })).toBeVisible();
  await expect(page.getByRole('button', { name: 'Continuar' }).filter({ visible: true })).toBeEnabled();
  // Leaves the activation for the sign-in screen. The sign-up starts again from its introduction,
  // now with the CPF of an active account.
  await page.goBack();

  await page.getByRole('button', { name: 'Criar conta' }).tap();
  await page.getByRole('button', { name: 'Ok, entendi' }).tap();
  await sheet(page).getByRole('button', { name: 'Continuar' }).tap();
  await number.fill(world.logins.one.profiles[0].cpf);
  await box.tap();
  await expect(sheet(page)).toContainText('Você já tem uma conta');
  await look(page, 'sign-up-active');
  await sheet(page).getByRole('button', { name: 'Acessar conta' }).tap();
  await expect(page.getByRole('form', { name: 'Acesse sua conta' })).toBeVisible();
});
