import type { Page } from '@playwright/test';
import { expect, heading, home, joinQueue, look, passGuide, signInAs, test } from './kit';

const sheet = (page: Page, name: string) => page.getByRole('dialog', { name, exact: true });

test('Ana leaves the queue and books an appointment instead', async ({ page, world }) => {
  await page.clock.install();
  await signInAs(page, world.logins.one);
  await expect(home(page)).toBeVisible();
  await joinQueue(page, world);
  await expect(heading(page, 'Guia de consulta')).toBeVisible();
  await passGuide(page);

  await page.getByRole('button', { name: 'Cancelar consulta' }).tap();
  const reasons = sheet(page, 'Cancelamento de consulta');
  await expect(reasons.getByRole('button', { name: 'Confirmar' })).toBeDisabled();
  await look(page, 'cancel-reasons');
  await reasons.getByRole('button', { name: /^Selecione o motivo/ }).tap();
  await look(page, 'cancel-reason-list');
  await page.getByRole('radio', { name: 'Tenho outro compromisso' }).tap();
  await reasons.getByRole('button', { name: 'Confirmar' }).tap();

  const cancelled = sheet(page, 'Consulta cancelada');
  await expect(cancelled.getByText('Que tal agendar um atendimento?')).toBeVisible();
  await expect(heading(page, 'Sala de espera')).toBeAttached();
  await look(page, 'cancelled');
  await cancelled.getByRole('button', { name: 'Quero agendar' }).tap();
  await expect(cancelled).toBeHidden();
  await look(page, 'cancelled-booking');
});

test('the home screen shows Ana only once that her clinic has cancelled an appointment', async ({
  page,
  world,
}) => {
  const { login } = world.logins.one;
  const attendances = await (await page.request.get('/control/attendances')).json();
  const { id } = attendances.find(({ patient }: { patient: string }) => patient.includes(login));
  await page.request.post(`/control/attendances/${id}/cancel`);

  await signInAs(page, world.logins.one);
  const notice = sheet(page, 'Algumas consultas foram canceladas');
  await expect(notice.getByText('Você pode agendar uma nova consulta agora.')).toBeVisible();
  await look(page, 'clinic-cancelled');
  await notice.getByRole('button', { name: 'Ok, entendi' }).tap();
  await expect(notice).toBeHidden();
  await expect
    .poll(() => world.requestsOf('one', '/notificacao-consulta'))
    .toMatchObject([{ method: 'GET' }, { method: 'DELETE', status: 200 }]);

  await page.reload();
  await expect.poll(() => world.requestsOf('one', '/notificacao-consulta')).toHaveLength(3);
  await expect(notice).toBeHidden();
});
