import type { Page } from '@playwright/test';
import { expect, openAs, press, signIn, tabs, test } from './journey';
import { asOnPhone } from './phone';

const people = [
  { role: 'candidate', button: 'Log in to work', name: 'Emma Peeters', request: 'candidate/get' },
  { role: 'customer', button: 'Log in as a company', name: 'Sofie Claes', request: 'customer/getv2' },
] as const;

const loginPage = (page: Page) => page.getByRole('button', { name: 'Inloggen om te werken' });

for (const { role, button, name, request } of people) {
  test(`a ${role} logs in, and is still there after a reload`, async ({ page }) => {
    await page.addInitScript(() => localStorage.setItem('USER_notFirstTime', 'true'));
    await page.goto('/');
    await press(page, button);
    await signIn(page, name);
    await expect(tabs(page).first()).toBeVisible();
    await expect(page).toHaveURL(`/${role}/home`);

    await page.reload();
    await expect(tabs(page).first()).toBeVisible();
    await page.goto('/');
    await expect(page).toHaveURL(`/${role}/home`);
  });

  test(`a ${role} comes back after the token has expired`, async ({ page, sandbox }) => {
    await openAs(page, sandbox, name, '/sandbox');
    await page.evaluate(() => {
      const expired = btoa(JSON.stringify({ iat: 1, exp: 2 }));
      localStorage.setItem('BX-accessToken', `e30.${expired}.x`);
    });
    await page.goto('/');
    await expect(tabs(page).first()).toBeVisible();
    expect(sandbox.requests.filter((sent) => sent === 'oauth/token')).toHaveLength(1);
  });

  test(`a ${role} whose session the server refuses logs in anew`, async ({ page, sandbox }) => {
    sandbox.disturb(request, { status: 401, always: true });
    await openAs(page, sandbox, name);
    await expect(loginPage(page)).toBeVisible();
    const tokens = await page.evaluate(() =>
      Object.entries(localStorage).filter(([key, value]) => /token/i.test(key) && value),
    );
    expect(tokens).toEqual([]);
  });
}

test('a login on a phone goes on after trouble', async ({ page, sandbox }) => {
  await asOnPhone(page);
  await page.addInitScript(() => localStorage.setItem('USER_notFirstTime', 'true'));
  await page.goto('/');
  const wayBack = page.waitForResponse((answer) => !!answer.headers()['location']?.startsWith('brellix://'));
  await press(page, 'Log in as a company');
  await signIn(page, 'Sofie Claes');
  const url = (await wayBack).headers()['location'];
  // The browser asks whether it may open the app, and after a while its tab takes no press.
  const app = await page.context().newPage();
  await asOnPhone(app);
  await app.goto('/');
  await expect(app.locator('#login_Button_customer')).toBeVisible();
  sandbox.disturb('startcand/login', { status: 500 });
  await app.evaluate((link) => window.happen('appUrlOpen', { url: link }), url);
  await press(app, 'Try again');
  await expect(app).toHaveURL('/customer/home');
});
