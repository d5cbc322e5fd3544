/*
 * Drives the patient's app through queue changes by writing states to the realtime nodes of a test
 * world and checking what the screen does in answer. Each test installs the page clock before it
 * signs in, then calls waitForQueue, and only after that writes a state. The node `immediate`
 * holds the one entry of the queue, while an appointment lives under `scheduled` with its id as
 * the last part of the path. Two kinds of time are in play: fastForward moves the timers of the
 * page, and waitForTimeout gives real messages time to arrive.
 */
import type { Page, WebSocketRoute } from '@playwright/test';
import { expect, heading, home, look, passGuide, setInBackground, signIn, signInAs, tap, test } from './kit';
import { World } from './kit/world';

/**
 * A string name matches without regard to case, so this finds the dialog whether or not the app
 * recases the 'HELENA PRADO' that `called` sends.
 */
const notice = (page: Page) =>
  page.getByRole('dialog', { name: 'Helena Prado está precisando entrar em contato com você' });
/**
 * Unlike the string in `notice`, a regular expression respects case. The name in `starting` is
 * written 'marcos vieira', so the sheet is found only if the app capitalises it.
 */
const sheet = (page: Page) => page.getByRole('dialog', { name: /Sua consulta com Marcos Vieira/ });

const waiting = {
  filaAtendimento: {
    status: 'AGUARDANDO_ATENDIMENTO',
    tipoProfissional: 'Médico(a)',
    idTipoProfissional: 'MEDICO',
  },
};
/**
 * Writes the same status in two places, because the queue entry and the call each carry one. The
 * key after the spread overrides the status of `waiting`: called('CHAMADA_INICIADA') keeps the
 * profession, but both statuses become 'CHAMADA_INICIADA'. The id 90 is the one in the metric path
 * that the first test polls.
 */
const called = (status: string) => ({
  filaAtendimento: { ...waiting.filaAtendimento, status },
  chamada: {
    statusFila: status,
    idAtendimento: 90,
    idChamada: 90,
    tokenChamada: 'room',
    tipoMeeting: 'VONAGE',
    nomeProfissional: 'HELENA PRADO',
    sexo: 'F',
  },
});
/**
 * Holds no appointment id. The 15 comes only from the path that the tests write this to.
 */
const starting = {
  filaAtendimento: {
    status: 'ATENDIMENTO_INICIADO',
    statusAgendamento: 'INICIANDO_CONSULTA',
    nomeProfissional: 'marcos vieira',
    idTipoProfissional: 'MEDICO',
  },
};

/** Waits until the app subscribes to the queue, some seconds after the home screen has opened. */
async function waitForQueue(page: Page) {
  await expect(home(page)).toBeVisible();
  // Needs page.clock.install() first. The five seconds then pass at once for the timers of the
  // page, without a real wait.
  await page.clock.fastForward(5000);
}

test('Ana is called from the queue to her professional, also while she is on another screen', async ({
  page,
  world,
}) => {
  const { immediate } = world.nodesOf('one');
  await page.clock.install();
  await signInAs(page, world.logins.one);
  await waitForQueue(page);

  await world.realtime.put(immediate, waiting);
  await expect(heading(page, 'Guia de consulta')).toBeVisible();
  await look(page, 'queue-guide');
  await passGuide(page);

  await world.realtime.put(immediate, called('CHAMADA_INICIADA'));
  await tap(page, 'Iniciar consulta');
  await expect(heading(page, 'HELENA PRADO')).toBeVisible();
  await page.clock.fastForward(1000);
  await world.realtime.put(immediate, called('CHAMADA_ENCERRADA'));
  await tap(page, 'Agora não');

  await home(page).tap();
  await expect(page.getByRole('button', { name: 'Sair do aplicativo' })).toBeVisible();
  await world.realtime.put(immediate, called('CHAMADA_REINICIADA'));
  await expect(notice(page)).toBeVisible();
  await look(page, 'call-start');
  await page.keyboard.press('Escape');
  // The button is inside the notice, so this tap also proves that Escape did not close it.
  await notice(page).getByRole('button', { name: 'Voltar para chamada' }).tap();
  await expect(heading(page, 'HELENA PRADO')).toBeVisible();
  await expect(notice(page)).toBeHidden();
  // Ana has entered call 90 twice, first with 'Iniciar consulta' and then with 'Voltar para
  // chamada'. The requests can arrive later than the heading, hence the poll.
  await expect.poll(() => world.requestsOf('one', '/chamada/90/metrica')).toHaveLength(2);
});

test('only the end of a call takes Ana out of it', async ({ page, world }) => {
  const { immediate, scheduled } = world.nodesOf('one');
  await page.clock.install();
  await signInAs(page, world.logins.one);
  await waitForQueue(page);
  await world.realtime.put(immediate, called('CHAMADA_INICIADA'));
  await tap(page, 'Iniciar consulta');
  await expect(heading(page, 'HELENA PRADO')).toBeVisible();

  // From here on, four things try to pull Ana out of call 90: a push about call 91, the start of
  // appointment 15, a change of address, and the end of a call with id 15.
  await world.push('one', {
    state: 'background',
    data: { status: 'CHAMADA_ATIVA', nomeProfissional: 'Lia', idAtendimento: '91' },
  });
  await world.realtime.put(`${scheduled}/15`, starting);
  // pushState changes the address without any event, so popstate is dispatched by hand to let the
  // router of the app notice it.
  await page.evaluate(() => {
    history.pushState(null, '', '/telemed');
    dispatchEvent(new PopStateEvent('popstate'));
  });
  await page.waitForTimeout(1000);
  await page.clock.fastForward(10_000);
  await world.realtime.put(`${scheduled}/15/chamada`, { statusFila: 'CHAMADA_ENCERRADA', idAtendimento: 15 });
  await page.clock.fastForward(10_000);
  await expect(heading(page, 'HELENA PRADO')).toBeVisible();

  // Clears the appointment before the call ends. Otherwise the app would have a reason to open the
  // waiting room, which must stay closed below.
  await world.realtime.remove(`${scheduled}/15`);
  await world.realtime.put(immediate, called('CHAMADA_ENCERRADA'));
  await tap(page, 'Agora não');

  await expect(home(page)).toBeVisible();
  // A count of 0 passes at once when the heading is merely late, so a real second goes by first.
  await page.waitForTimeout(1000);
  await expect(heading(page, 'Sala de espera')).toHaveCount(0);
  await world.realtime.put(immediate, called('CHAMADA_REINICIADA'));
  await expect(notice(page)).toBeVisible();
});

test("the waiting room opens when Ana's appointment begins", async ({ page, world }) => {
  const { scheduled } = world.nodesOf('one');
  await page.clock.install();
  await signInAs(page, world.logins.one);
  await waitForQueue(page);

  await world.realtime.put(`${scheduled}/15`, starting);
  // Waits until the sheet has opened.
  await sheet(page).getByText('Estamos te direcionando para a sala de espera.').tap({ trial: true });
  await look(page, 'appointment-starts');
  // Nothing was tapped since the sheet opened: the app has to move on to the guide by itself.
  await expect(heading(page, 'Guia de consulta')).toBeVisible();
  await passGuide(page);
  await expect(page.getByText('Marcos Vieira')).toBeVisible();

  // The end of another appointment on the same day does not affect this one.
  await world.realtime.put(`${scheduled}/9`, { filaAtendimento: { status: 'ATENDIMENTO_CONCLUIDO' } });
  await page.clock.fastForward(2000);
  await expect(heading(page, 'Sala de espera')).toBeVisible();
  await world.realtime.remove(`${scheduled}/15`);
  await expect(page.getByRole('alert')).toContainText('Esta consulta não está mais em espera');
  await tap(page, 'Ir para o início');
  await expect(home(page)).toBeVisible();
});

test('the queue is up to date after the app was in the background or offline', async ({
  page,
  context,
  world,
  allowError,
}) => {
  const { immediate } = world.nodesOf('one');
  // When a phone sleeps, its connection is lost without a message to either side.
  const connected = new Set<WebSocketRoute>();
  // Has to be set before the app connects, since only sockets opened later are routed. Messages
  // pass while their socket is in `connected`. Clearing the set drops them silently in both
  // directions, without a close event, and a socket that the app opens afterwards adds itself and
  // works again.
  await page.routeWebSocket(/\.ws/, (socket) => {
    const server = socket.connectToServer();
    connected.add(socket);
    socket.onMessage((message) => connected.has(socket) && server.send(message));
    server.onMessage((message) => connected.has(socket) && socket.send(message));
  });
  await page.clock.install();
  await signInAs(page, world.logins.one);
  await waitForQueue(page);
  await world.realtime.put(immediate, called('CHAMADA_REINICIADA'));
  await expect(notice(page)).toBeVisible();

  await setInBackground(page, true);
  await expect(page.getByRole('status')).toContainText('Você tem um atendimento em aberto.');
  connected.clear();
  // The app cannot hear of this end through the dead socket. It has to find out when it returns to
  // the foreground.
  await world.realtime.put(immediate, called('CHAMADA_ENCERRADA'));
  await page.clock.fastForward('01:00');
  await setInBackground(page, false);
  await expect(notice(page)).toHaveCount(0);
  await expect(page.getByRole('status')).toHaveCount(0);

  allowError(/WebSocket connection to .* failed/);
  await context.setOffline(true);
  // Written while the page is offline, and not repeated later. The guide at the end can therefore
  // only come from the app catching up.
  await world.realtime.put(immediate, waiting);
  await page.clock.fastForward('01:00');
  await expect(home(page)).toBeVisible();
  await context.setOffline(false);
  await expect(heading(page, 'Guia de consulta')).toBeVisible();
});

test('the queue of a patient who has signed out does not affect the next patient', async ({
  page,
  baseURL,
  world,
}) => {
  const other = await World.create(baseURL ?? '');
  const { immediate } = world.nodesOf('one');
  await page.clock.install();
  await signInAs(page, world.logins.one);
  await waitForQueue(page);
  await world.realtime.put(immediate, called('CHAMADA_REINICIADA'));
  await expect(notice(page)).toBeVisible();
  await world.realtime.remove(immediate);

  await home(page).tap();
  await tap(page, 'Sair do aplicativo');
  await tap(page, 'Sair do app');
  await signIn(page, other.logins.one);
  await expect(home(page)).toBeVisible();
  // Goes to the node of the first patient while the second is signed in. Five seconds of page time
  // cover the late subscription, and a real second covers the delivery.
  await world.realtime.put(immediate, waiting);
  await page.clock.fastForward(5000);
  await page.waitForTimeout(1000);
  await expect(home(page)).toBeVisible();

  // The same value on the second patient's own node does open the guide, which shows that the
  // silence before was not just a missing subscription.
  await other.realtime.put(other.nodesOf('one').immediate, waiting);
  await expect(heading(page, 'Guia de consulta')).toBeVisible();
});
