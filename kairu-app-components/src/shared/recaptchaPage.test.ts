import { isRecaptchaPage, recaptchaPage } from './recaptchaPage';

const serviceUrl = 'https://captcha.example';
const scriptOf = (page: string) => /<script src="([^"]*)"/.exec(page)?.[1];

it.each([
  ['pt-BR', 'https://captcha.example/recaptcha/api.js?hl=pt-BR'],
  ['', 'https://captcha.example/recaptcha/api.js'],
  ['pt"><script>', 'https://captcha.example/recaptcha/api.js?hl=pt%22%3E%3Cscript%3E'],
])('asks for the language "%s"', (languageCode, script) => {
  expect(scriptOf(recaptchaPage({ serviceUrl, siteKey: 'key', languageCode }))).toBe(script);
});

it('keeps a site key inside its attribute', () => {
  const page = recaptchaPage({ serviceUrl, siteKey: '"><img src=x onerror=alert(1)>' });
  expect(page).not.toContain('<img');
});

it.each([
  ['https://app.example/', true],
  ['https://APP.example/other', true],
  ['https://app.example.evil.example/', false],
  ['http://app.example/', false],
  ['about:blank', false],
])('%s is the page itself: %s', (url, isPage) => {
  expect(isRecaptchaPage(url, 'https://app.example/')).toBe(isPage);
});
