import type { Page } from '@playwright/test';
import { chooseProfessional, expect, heading, look, signInAs, tap, test } from './kit';

async function testCall(page: Page) {
  await page.getByRole('dialog').getByRole('button', { name: 'Testar chamada' }).tap();
  // On a busy machine, the result may be "Instável".
  await expect(page.getByText(/^(Boa|Instável)$/)).toBeVisible();
}

test('Ana joins the queue for a psychologist', async ({ page, world }) => {
  await signInAs(page, world.logins.one);
  await chooseProfessional(page, /^Psicólogo/);
  await expect(heading(page, 'Quando você gostaria de realizar a sua consulta, Ana?')).toBeVisible();
  await look(page, 'attendance-choice');

  await tap(page, /^Agora mesmo/);
  const notice = page.getByRole('dialog', { name: 'Tempo de espera' });
  await expect(notice).toContainText('No momento, o tempo de espera é de 10 a 20 minutos.');
  await look(page, 'attendance-waiting-time');
  await notice.getByRole('button', { name: 'Sim' }).tap();
  await expect(page.getByRole('dialog', { name: 'Teste a chamada' })).toBeVisible();
  await look(page, 'attendance-call-test-offer');

  await testCall(page);
  await expect(page.getByLabel('Câmera').first()).toBeVisible();
  await look(page, 'call-test');
  await page.getByRole('switch', { name: 'Câmera' }).tap();
  await expect(page.getByText('Desativado')).toBeVisible();
  await look(page, 'call-test-without-camera');
  await tap(page, 'Continuar');

  await expect(page.getByText('Avenida Paulista 1000 / Bela Vista - São Paulo - SP')).toBeVisible();
  await look(page, 'attendance-data');
  await tap(page, 'Salvar e continuar');
  await expect(page.getByText('Consulta imediata')).toBeVisible();
  await look(page, 'attendance-summary');
  await tap(page, 'Confirmar');

  await expect(heading(page, 'Guia de consulta')).toBeVisible();
  const [entry, ...others] = await world.requestsOf('one', '/atendimento/novo/imediato');
  expect(entry?.body).toMatchObject({ tipoProfissional: 'PSICOLOGO', loginMetricas: 'APP' });
  expect(entry?.body).not.toHaveProperty('pagamento');
  expect(others).toEqual([]);
});

test('Fernanda is asked for her phone number, and whether she wants to pay', async ({ page, world }) => {
  await signInAs(page, world.logins.incomplete);
  await chooseProfessional(page, /^Nutricionista/);
  const phone = page.getByLabel('Celular*');
  await expect(phone).toBeEditable();
  await expect(page.getByLabel('E-mail*')).not.toBeEditable();
  await phone.tap();
  // The part of a small screen that the keyboard leaves free.
  const size = page.viewportSize();
  await page.setViewportSize({ width: 360, height: 360 });
  await expect(phone).toBeInViewport({ ratio: 1 });
  if (size) await page.setViewportSize(size);
  await phone.fill('1199999');
  await tap(page, 'Continuar');
  await expect(page.getByText('Telefone inválido')).toBeVisible();
  await look(page, 'basic-data');
  await phone.fill('11999990000');
  await tap(page, 'Continuar');

  await tap(page, /^Agora mesmo/);
  await testCall(page);
  await tap(page, 'Continuar');
  await expect(page.getByText('(11) 99999-0000')).toBeVisible();
  await tap(page, 'Salvar e continuar');
  const sheet = page.getByRole('dialog', { name: 'Limite excedido' });
  await expect(sheet).toBeVisible();
  await look(page, 'limit-exceeded');
  await sheet.getByRole('button', { name: 'Não' }).tap();
  await expect(sheet).toBeHidden();
  await tap(page, 'Salvar e continuar');
  await sheet.getByRole('button', { name: 'Sim' }).tap();
  await expect(heading(page, 'Detalhes do pagamento')).toBeVisible();
});

test('Carlos chooses a health-plan card and skips the triage', async ({ page, world }) => {
  await world.changeClinic('mfa', { flagHabilitarAutenticacaoDoisFatoresLoginPaciente: false });
  await signInAs(page, world.logins.mfa);
  await chooseProfessional(page, /^Médico/);
  await expect(page.getByText('será realizado por um clínico geral')).toBeVisible();
  await look(page, 'attendance-choice-doctor');
  await tap(page, /^Agora mesmo/);
  await testCall(page);
  await tap(page, 'Continuar');

  await expect(heading(page, 'Qual carteirinha do convênio você quer usar?')).toBeVisible();
  await look(page, 'health-plan-cards');
  await tap(page, /0042 8810 0002/);
  await tap(page, 'Pular triagem');
  await expect(heading(page, 'Confirme sua consulta')).toBeVisible();
  await look(page, 'attendance-summary-after-triage');

  await tap(page, 'Voltar');
  const question = page.getByRole('dialog', { name: 'Deseja sair da triagem?' });
  await expect(question).toBeVisible();
  await look(page, 'leave-triage');
  await question.getByRole('button', { name: 'Continuar triagem' }).tap();
  await tap(page, 'Confirmar');
  await expect(heading(page, 'Guia de consulta')).toBeVisible();
  const [entry] = await world.requestsOf('mfa', '/atendimento/novo/imediato');
  expect(entry?.body).toMatchObject({
    tipoProfissional: 'MEDICO',
    cartaoConvenio: { numeroCartao: '0042 8810 0002', plano: 'Família' },
  });
});

test('Gustavo reads that his clinic is closed, and can book an appointment', async ({ page, world }) => {
  await signInAs(page, world.logins.closed);
  await chooseProfessional(page, /^Médico/);
  await tap(page, /^Agora mesmo/);
  const notice = page.getByRole('dialog', { name: 'Ops!' });
  await expect(notice).toContainText('Atendemos todos os dias, das 7h às 22h.');
  await look(page, 'clinic-closed');
  await notice.getByRole('button', { name: 'Ok' }).tap();
  await tap(page, /^Prefiro agendar/);
  await expect(heading(page, /^Você tem preferência/)).toBeVisible();
});
