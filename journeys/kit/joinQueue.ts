import { expect, type Page } from '@playwright/test';
import type { World } from './world';

/** Puts the patient into the queue with the same request as the app. No professional answers automatically. */
export async function joinQueue(page: Page, world: World) {
  await world.autoplay('one', false);
  const [request] = await world.requestsOf('one', '/clinica/configuracoes');
  const answer = await page.request.post('/api/integration/app-paciente/atendimento/novo/imediato', {
    headers: { token: request?.headers.token ?? '' },
    data: { tipoProfissional: 'MEDICO' },
  });
  expect(answer.ok()).toBe(true);
}
