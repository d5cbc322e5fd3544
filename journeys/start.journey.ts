import { expect, home, loginForm, look, signIn, signInAs, test } from './kit';
import { findSecrets, readStorage, restart } from './kit/storage';

for (const [brand, name, colour] of [
  ['velmora', 'Velmora', 'rgb(25, 0, 175)'],
  ['orquilo', 'Orquilo', 'rgb(160, 79, 201)'],
  ['sanlo', 'Sanlo', 'rgb(25, 0, 175)'],
] as const) {
  test(`the brand "${brand}" starts with its logo, and shows the login in its colours`, async ({
    page,
    context,
    baseURL,
    world,
  }) => {
    await context.addCookies([{ name: 'brand', value: brand, url: baseURL }]);
    const scripts: string[] = [];
    page.on('request', (request) => {
      if (request.resourceType() === 'script') scripts.push(request.url());
    });

    // The logo is visible only for a moment, which a busy machine could miss.
    await page.clock.install();
    await page.clock.pauseAt(Date.now() + 1000);
    await page.goto('/');
    await expect(page.locator('svg').first()).toBeVisible();
    await expect(loginForm(page)).toHaveCount(0);
    await page.clock.resume();
    await look(page, `start-${brand}`);

    await expect(loginForm(page)).toBeVisible();
    await expect(page).toHaveTitle(name);
    await expect(page.getByRole('img', { name })).toBeVisible();
    await expect(page.getByRole('button', { name: 'Acessar conta' })).toHaveCSS('background-color', colour);
    await look(page, `login-${brand}`);
    // The scripts of the home screen load only when the patient signs in.
    const homeScripts = () => scripts.filter((address) => /Home|BottomTab/.test(address));
    await page.waitForTimeout(2000);
    expect(homeScripts()).toEqual([]);
    await signIn(page, world.logins.one);
    await expect.poll(homeScripts).not.toEqual([]);
  });
}

test('a message appears when the connection is lost', async ({ page, context }) => {
  await page.goto('/');
  await expect(loginForm(page)).toBeVisible();

  await context.setOffline(true);

  await expect(page.getByRole('dialog', { name: 'Atenção' })).toContainText(
    'Você está sem conexão à internet',
  );
  await look(page, 'offline');
  await page.getByRole('button', { name: 'Ok' }).tap();
  await expect(page.getByRole('dialog')).toHaveCount(0);
});

test('the patient can try again when the platform does not answer', async ({ page, world }) => {
  // Makes the timeouts of requests 30 times shorter: a minute becomes two seconds.
  await page.addInitScript(() => {
    const { set, get } = Object.getOwnPropertyDescriptor(XMLHttpRequest.prototype, 'timeout') ?? {};
    Object.defineProperty(XMLHttpRequest.prototype, 'timeout', {
      get,
      set(time) {
        set?.call(this, time / 30);
      },
    });
  });
  await world.scriptAnswer('one', { path: '/login/oq/', delayMs: 60_000 });

  await signInAs(page, world.logins.one);
  await expect(page.getByRole('dialog')).toContainText('Problema com a conexão. Tente novamente.');
  await page.getByRole('button', { name: 'Tentar novamente' }).tap();

  await expect(home(page)).toBeVisible();
});

test('the app works in a browser that blocks all storage', async ({ page, world }) => {
  await page.addInitScript(() => {
    for (const name of ['localStorage', 'sessionStorage', 'indexedDB']) {
      Object.defineProperty(window, name, {
        get() {
          throw new DOMException('Access is denied for this document.', 'SecurityError');
        },
      });
    }
  });

  await signInAs(page, world.logins.one);

  await expect(home(page)).toBeVisible();
});

test('stored data survives a reload, and contains no readable secrets', async ({ page, world }) => {
  const ana = world.logins.one;
  const secrets = new Map([[ana.password, 'password']]);
  page.on('response', async (response) => {
    if (!response.url().includes('/api/')) return;
    const text = await response.text().catch(() => '');
    for (const [, kind = '', value = ''] of text.matchAll(/"(token|refreshToken|cpf|cpfFmt)":"([^"]+)"/g)) {
      secrets.set(value, kind);
    }
  });

  await signInAs(page, ana);
  await home(page).tap();
  await expect.poll(() => new Set(secrets.values()).size).toBe(5);
  await restart(page);
  await expect(home(page)).toBeVisible();
  expect(findSecrets(await readStorage(page), [...secrets.keys()])).toEqual([]);

  // Stores the secrets on purpose, to prove that the search finds them all.
  await page.evaluate((leak) => localStorage.setItem('leak', btoa(leak)), JSON.stringify([...secrets]));
  expect(findSecrets(await readStorage(page), [...secrets.keys()])).toEqual([...secrets.keys()]);
});
