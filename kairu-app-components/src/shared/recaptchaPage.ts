type Page = {
  /** Address of the reCAPTCHA service, without a path. */
  serviceUrl: string;
  siteKey: string;
  /** Language of the challenge. The service chooses one if it is missing. */
  languageCode?: string;
};

/** How long (ms) a loaded page may take to answer before the check fails. */
export const RECAPTCHA_TIMEOUT_MS = 8000;

const escapeHtml = (text: string) => text.replace(/[&<>"']/g, (character) => `&#${character.charCodeAt(0)};`);

/** The page that runs the invisible check in a web view. It posts one message: the token, "expired" or "error". */
export function recaptchaPage({ serviceUrl, siteKey, languageCode }: Page): string {
  const language = languageCode ? `?hl=${encodeURIComponent(languageCode)}` : '';
  const script = `${serviceUrl.replace(/\/+$/, '')}/recaptcha/api.js${language}`;
  return `<!DOCTYPE html>
<html>
  <head>
    <meta charset="UTF-8">
    <meta name="viewport" content="width=device-width, initial-scale=1.0">
    <meta http-equiv="X-UA-Compatible" content="ie=edge">
    <style>body, #captcha, .g-recaptcha { display: inline-block; width: 200px; margin: 0; padding: 0; }</style>
  </head>
  <body>
    <div id="captcha">
      <div class="g-recaptcha" data-size="invisible" data-badge="inline" data-sitekey="${escapeHtml(siteKey)}"
        data-callback="onDataCallback" data-expired-callback="onDataExpiredCallback"
        data-error-callback="onDataErrorCallback"></div>
    </div>
    <script>
      function post(message) { window.ReactNativeWebView.postMessage(message); }
      function onDataCallback(response) { post(response); }
      function onDataExpiredCallback() { post('expired'); }
      function onDataErrorCallback() { post('error'); }
    </script>
    <script src="${escapeHtml(script)}" onerror="post('error')"></script>
    <script>window.grecaptcha && grecaptcha.ready(function () { grecaptcha.execute(); });</script>
  </body>
</html>`;
}

const originOf = (url: string) => /^https?:\/\/[^/?#]+/i.exec(url)?.[0].toLowerCase();

/**
 * Whether an address belongs to the page itself. The web view opens no other address and accepts no other messages.
 */
export const isRecaptchaPage = (url: string, baseUrl: string) =>
  originOf(url) !== undefined && originOf(url) === originOf(baseUrl);
