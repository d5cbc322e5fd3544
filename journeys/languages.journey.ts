import type { Page } from '@playwright/test';
import { button, expect, heading, look, test } from './kit';
import { expectWholeTexts } from './kit/cutTexts';
import type { World } from './kit/world';

/** The texts on the way from the sign-in to the rating, in the three languages of the app. */
const texts = {
  forgotten: ['Esqueceu sua senha?', 'Forgot your password?', '¿Olvidaste tu contraseña?'],
  cancel: ['Cancelar', 'Cancel', 'Cancelar'],
  login: ['CPF ou Email', 'CPF or email', 'CPF o correo'],
  password: ['Senha', 'Password', 'Contraseña'],
  signIn: ['Acessar conta', 'Sign in', 'Entrar a la cuenta'],
  doctor: ['Médico', 'Doctor', 'Médico'],
  yes: ['Sim', 'Yes', 'Sí'],
  now: ['Agora mesmo', 'Right now', 'Ahora mismo'],
  testCall: ['Testar chamada', 'Test the call', 'Probar la llamada'],
  good: ['Boa', 'Good', 'Buena'],
  unstable: ['Instável', 'Unstable', 'Inestable'],
  continue: ['Continuar', 'Continue', 'Continuar'],
  startTriage: ['Iniciar triagem', 'Start the triage', 'Iniciar el triaje'],
  save: ['Salvar e continuar', 'Save and continue', 'Guardar y continuar'],
  unwell: ['Não me sinto bem', "I don't feel well", 'No me siento bien'],
  moderate: ['Moderada', 'Moderate', 'Moderada'],
  no: ['Não', 'No', 'No'],
  skip: ['Pular', 'Skip', 'Omitir'],
  send: ['Enviar triagem médica', 'Send the triage', 'Enviar el triaje médico'],
  confirm: ['Confirmar', 'Confirm', 'Confirmar'],
  guide: ['Guia de consulta', 'Consultation guide', 'Guía de la consulta'],
  waitingRoom: ['Sala de espera', 'Waiting room', 'Sala de espera'],
  place: ['2ª posição', 'number 2', 'lugar 2'],
  start: ['Iniciar consulta', 'Start consultation', 'Iniciar consulta'],
  rateProfessional: ['Avalie o Helena Prado', 'Rate Helena Prado', 'Califica a Helena Prado'],
  rateApp: ['Avalie a plataforma', 'Rate the platform', 'Califica la plataforma'],
  rate: ['Avaliar', 'Rate', 'Calificar'],
  thanks: ['Agradecemos a sua avaliação', 'Thank you for your rating', 'Gracias por tu calificación'],
  home: ['Voltar para o início', 'Back to the start', 'Volver al inicio'],
  appointments: ['Consultas', 'Appointments', 'Consultas'],
  support: ['Suporte', 'Support', 'Soporte'],
  profile: ['Meu Perfil', 'My profile', 'Mi perfil'],
} as const;

type Words = Record<keyof typeof texts, string>;

const textsIn = (language: number) =>
  Object.fromEntries(
    Object.entries(texts).map(([key, translations]) => [key, translations[language]]),
  ) as Words;

/** The name of a card contains more than its title. */
const startsWith = (title: string) => new RegExp(`^${title}`);

/** A professional takes the patient from the queue and calls. */
async function callPatient(page: Page, { logins }: World): Promise<number> {
  const list: { id: number; patient: string }[] = await (
    await page.request.get('/control/attendances')
  ).json();
  const { id = 0 } = list.find(({ patient }) => patient.includes(logins.one.login)) ?? {};
  for (const step of ['start', 'call']) await page.request.post(`/control/attendances/${id}/${step}`);
  return id;
}

async function giveStars(page: Page, title: string) {
  const strip = page.getByRole('slider', { name: title });
  const { width, height } = (await strip.boundingBox()) ?? { width: 0, height: 0 };
  await strip.tap({ position: { x: 0.9 * width, y: height / 2 } });
}

for (const [language, locale] of ['pt-BR', 'en-US', 'es-MX'].entries()) {
  const text = textsIn(language);

  test.describe(`on a small phone in ${locale}`, () => {
    test.use({ locale, viewport: { width: 360, height: 640 } });

    const tap = (page: Page, name: string | RegExp) => button(page, name).first().tap();

    async function checkScreen(page: Page, screen: string) {
      await look(page, `${locale.slice(0, 2)}-${screen}`);
      await expectWholeTexts(page);
    }

    async function enter(page: Page, { logins }: World) {
      await page.goto('/');
      await expect(button(page, text.signIn)).toBeVisible();
      await checkScreen(page, 'sign-in');
      await page.getByRole('textbox', { name: text.login }).fill(logins.one.login);
      await page.getByLabel(text.password, { exact: true }).fill(logins.one.password);
      await tap(page, text.signIn);
    }

    test('Ana goes from the sign-in to the rating', async ({ page, world }) => {
      test.slow();
      await world.autoplay('one', false);
      await page.clock.install();
      await enter(page, world);

      await expect(button(page, startsWith(text.doctor))).toBeVisible();
      await checkScreen(page, 'home');
      await tap(page, startsWith(text.doctor));
      await checkScreen(page, 'for-whom');
      await page.getByRole('dialog').getByRole('button', { name: text.yes }).tap();
      await expect(button(page, startsWith(text.now))).toBeVisible();
      await checkScreen(page, 'now-or-later');
      await tap(page, startsWith(text.now));
      await checkScreen(page, 'call-test-offer');
      await page.getByRole('dialog').getByRole('button', { name: text.testCall }).tap();
      await expect(page.getByText(new RegExp(`^(${text.good}|${text.unstable})$`))).toBeVisible();
      await checkScreen(page, 'call-test');
      await tap(page, text.continue);

      await expect(button(page, text.startTriage)).toBeVisible();
      await checkScreen(page, 'triage');
      await tap(page, text.startTriage);
      await expect(button(page, text.save)).toBeVisible();
      await checkScreen(page, 'triage-data');
      await tap(page, text.save);
      await tap(page, text.unwell);
      await page.getByRole('checkbox', { name: 'Febre' }).first().tap();
      await page.getByRole('radio', { name: text.moderate }).tap();
      await checkScreen(page, 'triage-symptoms');
      await tap(page, text.save);
      await checkScreen(page, 'triage-health');
      await tap(page, text.no);
      await page.getByRole('radiogroup').first().waitFor();
      for (const question of await page.getByRole('radiogroup').filter({ visible: true }).all())
        await question.getByRole('radio', { name: text.no, exact: true }).tap();
      await checkScreen(page, 'triage-allergies');
      await tap(page, text.save);
      await checkScreen(page, 'triage-files');
      await tap(page, text.skip);
      await checkScreen(page, 'triage-review');
      await tap(page, text.send);
      await checkScreen(page, 'summary');
      await tap(page, text.confirm);

      await expect(heading(page, text.guide)).toBeVisible();
      while (await heading(page, text.guide).isVisible()) {
        // The tips are side by side in the page. Only the visible one is a heading.
        const tip = await heading(page, /./).last().innerText();
        await checkScreen(page, 'guide');
        await tap(page, text.continue);
        await page.clock.fastForward(2000);
        await expect(heading(page, tip)).toHaveCount(0);
      }
      await expect(heading(page, text.waitingRoom)).toBeVisible();
      await checkScreen(page, 'waiting-room');
      const attendance = await callPatient(page, world);
      await expect(page.getByRole('dialog').getByRole('button', { name: text.start })).toBeVisible();
      await checkScreen(page, 'called');
      await tap(page, text.start);
      await expect(page.getByRole('timer')).toBeVisible();
      await checkScreen(page, 'call');
      await world.hangUp(attendance);

      await tap(page, text.yes);
      await giveStars(page, text.rateProfessional);
      await checkScreen(page, 'rating-professional');
      await tap(page, text.rate);
      await page.getByRole('radio', { name: '9' }).filter({ visible: true }).tap();
      await checkScreen(page, 'rating-score');
      await tap(page, text.rate);
      await giveStars(page, text.rateApp);
      await checkScreen(page, 'rating-platform');
      await tap(page, text.rate);
      await page.getByRole('radio', { name: '10' }).filter({ visible: true }).tap();
      await tap(page, text.rate);
      await expect(heading(page, text.thanks)).toBeVisible();
      await checkScreen(page, 'rating-thanks');
      await tap(page, text.home);
      await expect(button(page, startsWith(text.doctor))).toBeVisible();
    });
  });
}
