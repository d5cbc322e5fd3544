import { isRecaptchaPage, recaptchaPage } from './recaptchaPage';

const serviceUrl = 'https://captcha.example';
const scriptOf = (page: string) => /<script src="([^"]*)"/.exec(page)?.[1];

it.each([
  ['pt-BR', 'https://captcha.example/recaptcha/api.js?hl=pt-BR'],
  ['', 'https://captcha.example/recaptcha/api.js'],
  ['pt"><script>', 'https://captcha.example/recaptcha/api.js?hl=pt%22%3E%3Cscript%3E'],
])('loads the script in the language "%s"', (languageCode, script) => {
  expect(scriptOf(recaptchaPage({ serviceUrl, siteKey: 'key', languageCode }))).toBe(script);
});

it('posts "error" at once when the script of the service fails to load', () => {
  const page = recaptchaPage({ serviceUrl, siteKey: 'key' });
  const [, ...scripts] = page.split('<script');
  const posted: string[] = [];
  const view = { postMessage: (message: string) => posted.push(message) };
  const code = (script = '') => script.slice(script.indexOf('>') + 1, script.indexOf('</script>'));
  const onError = /onerror="([^"]*)"/.exec(scripts[1] ?? '')?.[1];

  // Runs the page's scripts as a browser does when the second one fails to load.
  new Function('window', 'grecaptcha', `${code(scripts[0])};${onError};${code(scripts[2])}`)({
    ReactNativeWebView: view,
  });

  expect(posted).toEqual(['error']);
});

it('keeps a site key inside its attribute', () => {
  const page = recaptchaPage({ serviceUrl, siteKey: '"><img src=x onerror=alert(1)>' });
  expect(page).not.toContain('<img');
});

it.each([
  ['accepts the address of the page', 'https://app.example/', true],
  ['accepts another path, and capitals in the host', 'https://APP.example/other', true],
  ['refuses a host that only begins with the same name', 'https://app.example.evil.example/', false],
  ['refuses the same host without encryption', 'http://app.example/', false],
  ['refuses a blank page', 'about:blank', false],
])('%s', (_, url, isPage) => {
  expect(isRecaptchaPage(url, 'https://app.example/')).toBe(isPage);
});
