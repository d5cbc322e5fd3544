type Brand = 'velmora' | 'orquilo';

function startAs(brand: Brand) {
  jest.resetModules();
  process.env.EXPO_PUBLIC_BRAND = brand;
  return {
    ...(require('./client') as typeof import('./client')),
    ...(require('./signIn') as typeof import('./signIn')),
    ...(require('./appointments') as typeof import('./appointments')),
    ...(require('../../../test/fakePlatform') as typeof import('../../../test/fakePlatform')),
  };
}

it.each([
  ['never sends', '/clinica/configuracoes/', false],
  ['never sends', 'usuario/remover-token-dispositivo', false],
  ['never sends', '/profissional/detalhar/12', false],
  ['sends', '/usuario/termo-aceito', true],
])('"orquilo" %s a request to %s', async (_, address, isSent) => {
  const { patientApi, fakePlatform, ok } = startAs('orquilo');
  const platform = fakePlatform({ [`GET P/${address.replace(/^\//, '')}`]: ok() });

  const answer = await patientApi.get(address);

  expect(answer).toMatchObject(isSent ? { kind: 'accepted' } : { kind: 'unanswered', isCancelled: true });
  expect(platform.sent).toHaveLength(isSent ? 1 : 0);
});

it('"orquilo" uses no refresh tokens, lists appointments at its own address, and renews no session', async () => {
  const { signIn, listUpcomingAppointments, fakePlatform, ok, refuse } = startAs('orquilo');
  const platform = fakePlatform({
    'POST P/usuario/login/oq/': ok([]),
    'GET P/atendimento/oq/listar/proximos': refuse(401, 'Entre novamente.'),
  });

  await signIn({ login: 'ana@example.com', password: 'secret' });
  expect(platform.sent[0]?.body).toEqual({
    email: 'ana@example.com',
    senha: 'secret',
    utilizaRefreshToken: false,
    audience: 'APP',
  });
  expect(await listUpcomingAppointments('t')).toEqual({ kind: 'unauthorized', msg: 'Entre novamente.' });
  expect(platform.sent).toHaveLength(2);
});

it('sends the language, and cancels only the aborted request', async () => {
  const { patientApi, fakePlatform, ok } = startAs('velmora');
  const cancelled = new AbortController();
  const platform = fakePlatform({
    'GET P/slow': () => {
      cancelled.abort();
      return ok();
    },
    'GET P/other': ok(),
  });

  const answers = await Promise.all([
    patientApi.get('/slow', { signal: cancelled.signal }),
    patientApi.get('/other', { token: 't' }),
  ]);

  expect(answers).toMatchObject([{ kind: 'unanswered', isCancelled: true }, { kind: 'accepted' }]);
  expect(platform.sent[1]?.headers).toMatchObject({
    'Accept-Language': 'pt',
    'User-Agent': 'RudovevIvuve',
    'Cache-Control': 'no-cache',
    token: 't',
  });
});
