import type { Page } from '@playwright/test';
import { handOver } from '../sandbox/identity/hand-over';
import { answer, button, expect, openAs, press, tabs, test } from './journey';

test.use({ contextOptions: { reducedMotion: 'no-preference' } });

const people = [
  {
    role: 'candidate',
    name: 'Emma Peeters',
    request: 'candidate/get',
    first: 'candidatesRegistrationGetLoggedInCandidate',
    todos: 'candjob/todolist',
  },
  {
    role: 'customer',
    name: 'Sofie Claes',
    request: 'customer/getv2',
    first: 'customer/getv2',
    todos: 'CustJob/gettodolistjobs',
  },
] as const;

const retry = (page: Page) => page.getByRole('button', { name: /Opnieuw proberen|Réessayer/ });

/** The machine that runs the tests may have no network at all, so each page is told. */
function setOnline(page: Page, isOnline: boolean): Promise<void> {
  return page.evaluate((on) => {
    localStorage.setItem('isOnline', `${on}`);
    dispatchEvent(new Event(on ? 'online' : 'offline'));
  }, isOnline);
}

test.beforeEach(({ page }) =>
  page.addInitScript(() =>
    Object.defineProperty(navigator, 'onLine', { get: () => localStorage.getItem('isOnline') !== 'false' }),
  ),
);

for (const { role, name, request, first, todos } of people) {
  test(`a ${role} reads why the server refuses`, async ({ page, sandbox }) => {
    sandbox.disturb(first, { status: 403, message: 'Ask the office to let you in.', always: true });
    await openAs(page, sandbox, name);
    await expect(page.getByText('Ask the office to let you in.')).toBeVisible();
  });

  test(`a ${role} gets past a failure of the server`, async ({ page, sandbox }) => {
    for (const one of [request, todos]) sandbox.disturb(one, { status: 500, always: true });
    await openAs(page, sandbox, name);
    await retry(page).waitFor();
    for (const one of [request, todos]) sandbox.disturb(one, {});
    await retry(page).click();
    await expect(page).toHaveURL(`/${role}/home`);
    await expect(page.getByTestId('todo-count')).toBeVisible();
  });

  test(`a ${role} who loses the connection goes on when it is back`, async ({ page, sandbox, context }) => {
    await openAs(page, sandbox, name);
    await expect(tabs(page).first()).toBeVisible();
    await page.clock.runFor(3000);
    await page.waitForLoadState('networkidle');

    await context.setOffline(true);
    await setOnline(page, false);
    await tabs(page).first().click();
    await expect(retry(page)).toBeVisible();
    await expect(tabs(page).first()).toBeVisible();
    await context.setOffline(false);
    await setOnline(page, true);
    await expect(page.getByTestId('todo-count')).toBeVisible();
  });

  test(`only long answers show a ${role} that the app waits`, async ({ page, sandbox }) => {
    await openAs(page, sandbox, name, '/gallery?section=links');
    const waiting = page.locator('ion-loading');
    for (const { delay, isShown } of [
      { delay: 300, isShown: false },
      { delay: 2000, isShown: true },
    ]) {
      sandbox.disturb(request, { delay });
      const answered = page.waitForResponse(new RegExp(request));
      await press(page, 'settings-phone');
      if (isShown) await expect(waiting).toBeVisible();
      await answered;
      await expect(page).toHaveURL(/personal-info\/mobile/);
      if (!isShown) await expect(waiting).toHaveCount(0);
      await page.goto('/gallery?section=links');
    }
  });

  test(`a ${role} gets the new flags once`, async ({ page, sandbox }) => {
    await openAs(page, sandbox, name, '/gallery?section=links');
    await press(page, 'settings-phone');
    await expect(page).toHaveURL(/personal-info\/mobile/);
    sandbox.requests.length = 0;
    sandbox.setFeature('tip', false);
    for (const tab of [0, 1, 0]) await tabs(page).nth(tab).click();
    await expect.poll(() => sandbox.requests).toContain('features/get');
    expect(sandbox.requests.filter((sent) => sent === 'features/get')).toHaveLength(1);
  });
}

test('a screen makes do without what the server does not know', async ({ page, sandbox }) => {
  const banner = page.locator('brx-missing-info-button button');
  await openAs(page, sandbox, 'Lotte Janssens');
  await expect(banner).toBeVisible();
  sandbox.disturb('candidatesProfileGetProfileStatus', { status: 404 });
  await page.reload();
  await expect(page.getByRole('heading', { name: 'Je to-do’s' })).toBeVisible();
  await expect(banner).toHaveCount(0);
  await expect(page).toHaveURL('/candidate/home');
});

test('the name of the app stands there while the app itself is on its way', async ({ page }) => {
  let arrive = () => {};
  const arrival = new Promise<void>((done) => (arrive = done));
  await page.route(/\/main-.*\.js/, async (route) => {
    await arrival;
    await route.continue();
  });
  await page.goto('/', { waitUntil: 'commit' });
  await expect(page.locator('#start')).toHaveText(/^brellix.*One moment/);
  arrive();
  await expect(page.getByRole('heading', { name: 'Where do you work or hire?' })).toBeVisible();
  await expect(page.locator('#start')).toHaveCount(0);
});

test('a candidate’s to-dos travel together with the person, once', async ({ page, sandbox }) => {
  const asked = () => sandbox.requests.filter((request) => request === 'candjob/todolist');
  sandbox.disturb('candidate/get', { silent: true });
  await openAs(page, sandbox, 'Emma Peeters');
  await expect.poll(asked).toHaveLength(1);
  sandbox.requests.length = 0;
  await page.reload();
  await expect(page.locator('brx-todo').first()).toBeVisible();
  await page.waitForLoadState('networkidle');
  expect(asked()).toHaveLength(1);
});

test('a start without connection says so, and goes on once a try gets through', async ({ page, sandbox }) => {
  await openAs(page, sandbox, 'Emma Peeters', '/sandbox');
  await page.route(/auth\/identity/, (route) => route.abort('internetdisconnected'));
  await setOnline(page, false);
  await page.goto('/');
  await expect(page.getByRole('heading', { name: 'Je bent offline' })).toBeVisible();
  const failed = page.waitForEvent('requestfailed');
  await setOnline(page, true);
  await failed;
  await page.unroute(/auth\/identity/);
  await expect(async () => {
    if (await retry(page).isVisible()) await retry(page).click({ timeout: 1000 });
    await expect(page).toHaveURL('/candidate/home', { timeout: 3000 });
  }).toPass();
});

test('a host page that opens the settings gets nothing else', async ({ page, sandbox }) => {
  const customer = sandbox.world.person(2001);
  await page.goto(handOver(customer, sandbox, 'only-settings'));
  await expect(page).toHaveURL('/customer/account/main');
  await expect(page.getByRole('heading', { name: 'Mijn account' })).toBeVisible();
  await expect(page.getByRole('button', { name: /Terug|Uitloggen/ })).toHaveCount(0);
  await page.evaluate(() => {
    history.replaceState(null, '', '/customer/pool');
    dispatchEvent(new PopStateEvent('popstate'));
  });
  await expect(page).toHaveURL('/customer/account/main');
});

test('a host page that asks for what a company lacks opens the screens for it', async ({ page, sandbox }) => {
  const customer = sandbox.world.customer(2001);
  customer.phone = '';
  await page.goto(handOver(customer, sandbox, 'only-missingInformation'));
  await press(page, 'Gsm-nummer');
  await expect(page).toHaveURL(/personal-info\/mobile/);
  await page.getByTestId('back-button').click();
  await expect(page).toHaveURL('/customer/home/missing-information');
});

test('the partner bank leads its customer to the account', async ({ page, sandbox }) => {
  const token = sandbox.grants.addBankToken(sandbox.world.customer(2001));
  await page.goto(`/?platform=ravola-touch&language=nl&ssoTokenRavola=${token}&navigation=account-customer`);
  await answer(page, 'Account openen');
  await expect(page).toHaveURL('/customer/account/main');
});

test('the partner bank has the app in its page and steers it', async ({ page, sandbox }) => {
  const app = page.frameLocator('iframe');
  const back = button(page, 'Back');
  await page.goto('/sandbox/bank?customer=2001');
  await app
    .locator('brx-home-customer brx-todo')
    .filter({ hasText: /\(\d+\)/ })
    .first()
    .getByRole('button')
    .click();
  await expect(app.locator('brx-todo-overview')).toBeVisible();
  // So soon after its start the app takes none of the bank's wishes.
  await page.waitForTimeout(500);
  await back.click();
  await expect(app.locator('brx-todo-overview')).toHaveCount(0);
  await button(app, 'Chat').click();
  await expect(app.locator('brx-chat')).toBeVisible();
  await page.waitForTimeout(500);
  await back.click();
  await expect(app.locator('brx-home-customer')).toBeVisible();
  await press(app, 'Maak een job');
  await press(app, 'Een nieuwe job');
  await expect(app.locator('ion-modal')).toBeVisible();
  await press(page, 'Open jobs');
  await expect(app.locator('ion-modal')).toHaveCount(0);
  await expect(app.locator('brx-job-manage')).toBeVisible();

  sandbox.disturb('customer/getv2', { status: 401 });
  await page.goto('/sandbox/bank?customer=2001');
  await expect(page.getByRole('log')).toContainText('close');
});

for (const { role, name } of people)
  test(`a ${role} signs in once more for a protected step`, async ({ page, sandbox }) => {
    await openAs(page, sandbox, name, '/gallery?section=dialogues');
    const outcome = page.locator('output');
    const popupOpens = page.waitForEvent('popup');
    await press(page, 'A protected step');
    const popup = await popupOpens;
    await popup.waitForURL((url) => url.pathname === '/authorize');
    await press(popup, name);
    await button(popup, 'Sign in').click();
    await expect(outcome).toHaveText('Allowed');

    await page.evaluate(() => sessionStorage.clear());
    await press(page, 'A protected step');
    await press(page, 'Cancel');
    await expect(outcome).toHaveText('Refused');
    await expect(page.getByText('We could not confirm that it is you.')).toBeVisible();
  });
