import type { Page } from '@playwright/test';
import { button, everyTime, expect, heading, home, look, signInAs, tap, test } from './kit';

const chip = (page: Page, name: string) => page.getByRole('checkbox', { name, exact: true });
const next = (page: Page) => button(page, 'Próxima');

test('Inês reads the profile of her doctor and looks for a free time', async ({ page, world }) => {
  await signInAs(page, world.logins.cared);
  await tap(page, 'Acessar meu time');
  await expect(heading(page, /^(Enfermagem|Medicina)$/)).toHaveText(['Enfermagem', 'Medicina', 'Enfermagem']);
  await look(page, 'care-team');
  await tap(page, 'O que é um Time de Saúde?');
  await look(page, 'care-team-explained');
  await tap(page, 'Ok, entendi');

  await button(page, 'Ver perfil').nth(1).tap();
  await expect(heading(page, 'Experiência')).toBeVisible();
  await look(page, 'care-team-profile');
  await tap(page, 'Agendar consulta');
  await expect(heading(page, 'Horários')).toBeVisible();
  await expect(page.getByText('Dra Helena Prado').filter({ visible: true })).toBeVisible();
  await tap(page, 'Voltar');
  await expect(heading(page, 'Experiência')).toBeVisible();
  await tap(page, 'Voltar');

  // If the professional's details cannot be loaded, the data of the team is enough for a booking.
  await world.scriptAnswer('cared', { path: 'profissional/detalhar/*', drop: true });
  await button(page, 'Agendar consulta').first().tap();
  await expect(heading(page, 'Horários')).toBeVisible();
});

test('Inês answers the health questions of her care team', async ({ page, world }) => {
  await signInAs(page, world.logins.cared);
  await tap(page, 'Responder questionário');
  await expect(button(page, 'Começar agora')).toBeDisabled();
  await page.getByRole('checkbox', { name: /^Declaro/ }).tap();
  await look(page, 'survey-start');
  await tap(page, 'Começar agora');

  await page.getByRole('textbox', { name: 'Profissão' }).fill('coz');
  await chip(page, 'Cozinheiro geral').tap();
  await look(page, 'survey-occupation');
  await tap(page, 'Próxima');
  await chip(page, 'Às vezes').tap();
  await look(page, 'survey-activity');
  await tap(page, 'Próxima');

  await chip(page, 'Asma').tap();
  await page.getByRole('textbox', { name: 'Doenças' }).fill('lúp');
  await chip(page, 'Lúpus').tap();
  await expect(page.getByText('Você faz acompanhamento destas doenças?')).toBeVisible();
  const followUp = (illness: string, answer: string) =>
    page.getByRole('radiogroup', { name: illness }).getByRole('radio', { name: answer });
  await followUp('Asma', 'Sim').tap();
  await expect(next(page)).toBeDisabled();
  await followUp('Lúpus', 'Não').tap();
  await look(page, 'survey-illnesses');
  await tap(page, 'Próxima');

  await chip(page, 'Sim, eu fumo').tap();
  await expect(next(page)).toBeDisabled();
  await chip(page, 'Sim, quero parar').tap();
  await look(page, 'survey-smoking');
  await tap(page, 'Próxima');

  await expect(page.getByText('Boa saúde mental')).toBeVisible();
  const slider = page.getByRole('radiogroup', { name: /^Use o seletor/ });
  // Waits until the question no longer moves.
  await slider.tap({ trial: true });
  const { x, y, width, height } = (await slider.boundingBox()) ?? { x: 0, y: 0, width: 0, height: 0 };
  await page.mouse.move(x + width - 16, y + height / 2);
  await page.mouse.down();
  await page.mouse.move(x + width / 2, y + height / 2, { steps: 4 });
  await page.mouse.up();
  await expect(page.getByText('Saúde mental pouco abalada')).toBeVisible();
  await look(page, 'survey-rating');
  await tap(page, 'Próxima');

  await tap(page, /^Saúde física/);
  await page.getByRole('dialog').getByText('Regular').tap();
  await look(page, 'survey-last');
  await world.scriptAnswer('cared', { path: '/save-form', drop: true });
  await tap(page, 'Finalizar');
  await expect(page.getByRole('dialog')).toContainText('Problema com a conexão');
  await tap(page, 'Ok');
  await tap(page, 'Finalizar');
  await expect(heading(page, 'Avaliaremos as informações')).toBeVisible();
  await look(page, 'survey-sent');
  const sent = (await world.requestsOf('cared', '/save-form')).at(-1);
  expect(sent?.body).toMatchObject({
    profession: { label: '5132-05 - Cozinheiro geral', value: 512, name: 'Cozinheiro geral' },
    physicalActivity: 'AS_VEZES',
    disease: [
      { name: 'Asma', followUp: true },
      { name: 'Lúpus', followUp: false },
    ],
    smoke: true,
    wantStopSmoking: true,
    ratingMentalHealth: 'SAUDE_MENTAL_POUCO_ABALADA',
    physicalHealth: { id: 3, name: 'Regular', value: 3 },
  });

  // The home screen does not ask Inês again, even if it cannot load whether she has answered.
  await world.scriptAnswer('cared', { path: '/patient-form-answered', drop: true, times: everyTime });
  await tap(page, 'Ok, entendi');
  await expect(home(page)).toBeVisible();
  await expect(page.getByText(/^Conheça a Equipe/)).toBeVisible();
  await expect(button(page, 'Responder questionário')).toHaveCount(0);
});
