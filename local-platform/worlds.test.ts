import type { ProfileEntry } from '@/core/api/types';
import { startPlatform } from './main';

let platform: Awaited<ReturnType<typeof startPlatform>>;

beforeAll(async () => {
  platform = await startPlatform({ port: 0, brand: 'velmora', appDir: '' });
});
afterAll(() => platform.close());

async function request(
  method: string,
  path: string,
  { token = '', body }: { token?: string; body?: unknown } = {},
) {
  const answer = await fetch(platform.origin + path, {
    method,
    headers: { token },
    body: JSON.stringify(body),
  });
  return { status: answer.status, body: await answer.json() };
}

async function enterNewWorld() {
  const { logins } = (await request('POST', '/control/world')).body;
  const { login, password } = logins.one;
  const credentials = { email: login, senha: password, utilizaRefreshToken: true };
  const signIn = await request('POST', '/api/integration/app-paciente/usuario/login/oq/', {
    body: credentials,
  });
  const [{ token = '', refreshToken, usuario }] = signIn.body.object as [ProfileEntry];
  return { login, token, refreshToken, patientId: usuario?.paciente?.id };
}

test('a patient of one world cannot read, renew or disturb anything in another', async () => {
  const [here, there] = [await enterNewWorld(), await enterNewWorld()];
  const details = (patientId: unknown) => `/api/paciente/detalhar/${patientId}`;
  const renewal = { usuario_id: there.patientId, refreshToken: there.refreshToken, audience: 'APP' };
  await request('POST', '/control/answers', { body: { login: there.login, status: 503, times: 9 } });

  expect((await request('GET', details(here.patientId), { token: here.token })).status).toBe(200);
  expect((await request('GET', details(there.patientId), { token: here.token })).status).toBe(403);
  expect((await request('POST', '/api/token/refresh', { token: here.token, body: renewal })).status).toBe(
    401,
  );
  expect((await request('GET', details(there.patientId), { token: there.token })).status).toBe(503);

  const sentThere = (await request('GET', `/control/requests?login=${there.login}`)).body;
  expect(sentThere.map(({ headers }: { headers: { token: string } }) => headers.token)).toEqual([
    '',
    there.token,
  ]);
});
