/**
 * Loads the environment module afresh with chosen settings and checks what it derives from them.
 * startWith replaces process.env and mocks the page settings before the require, so that the new
 * module sees them. After each test, process.env is restored.
 */
type Settings = Record<string, string>;

function startWith({ compiled = {}, page = {} }: { compiled?: Settings; page?: Settings }) {
  jest.resetModules();
  // Settings that a test leaves out keep the values of the test run.
  jest.replaceProperty(process, 'env', { ...process.env, ...compiled });
  jest.doMock('./settings', () => ({ pageSettings: page }));
  const { environment }: typeof import('.') = require('.');
  return environment;
}

afterEach(() => jest.restoreAllMocks());

it('derives both REST addresses from the API root', () => {
  const { apiRoot, patientApi } = startWith({ compiled: { EXPO_PUBLIC_API_ROOT: 'https://api.example' } });

  expect([apiRoot, patientApi]).toEqual([
    'https://api.example',
    'https://api.example/integration/app-paciente',
  ]);
});

it.each([
  ['velmora', 'no reCAPTCHA token', false],
  ['orquilo', 'no reCAPTCHA token', false],
  ['sanlo', 'a reCAPTCHA token', true],
])('to sign in, patients of "%s" need %s', (brand, _, hasRecaptcha) => {
  expect(startWith({ compiled: { EXPO_PUBLIC_BRAND: brand } }).hasRecaptcha).toBe(hasRecaptcha);
});

it('prefers the settings of the page to the compiled ones, even if they are empty', () => {
  const { brand, realtimeAuthUrl, videoKey } = startWith({
    compiled: {
      EXPO_PUBLIC_BRAND: 'sanlo',
      EXPO_PUBLIC_REALTIME_AUTH_URL: 'http://localhost:1',
      EXPO_PUBLIC_VIDEO_KEY: '12345678',
    },
    page: { EXPO_PUBLIC_BRAND: 'orquilo', EXPO_PUBLIC_REALTIME_AUTH_URL: '' },
  });

  // The empty page address wins over the compiled one; the video key, absent from the page, falls
  // back to 12345678.
  expect([brand, realtimeAuthUrl, videoKey]).toEqual(['orquilo', '', '12345678']);
});

it('signs in to the realtime database with the second key when the first is empty', () => {
  const keys = { EXPO_PUBLIC_FIREBASE_API_KEY: '', EXPO_PUBLIC_FIREBASE_FALLBACK_API_KEY: 'second' };

  // Here, unlike for page settings, an empty text counts as missing.
  expect(startWith({ compiled: keys }).firebase.apiKey).toBe('second');
});
