import type { BrowserContext, Page, Request } from '@playwright/test';
import { Grants } from '../sandbox/identity/grants';
import { storedSession } from '../sandbox/identity/session';
import { Tokens } from '../sandbox/identity/tokens';
import type { Sandbox } from '../sandbox/sandbox';
import { confirmDay } from '../sandbox/world/work/timesheets';
import { answer, button, expect, press, signIn, test, timesAsked } from './journey';
import { julien, workedDays } from './worked-days';

/** One window for all cases: its cache is warm, and each case begins with an empty storage. */
let context: BrowserContext;
let page: Page;

const emma = 1001;
const karim = 1002;
const sofie = 2001;
const katrin = 2005;
const nowhere = '/sandbox/looks/pages.css';
const hour = 3_600_000;

const home = () => page.locator('brx-home-candidate:visible, brx-home-customer:visible');
const loginPage = (at = page) => at.locator('#login_Button_candidate');
const stored = (key: string) => page.evaluate((name) => localStorage.getItem(name), key);

/** Puts somebody's session into the browser; nobody's without an id. */
async function keepSession(sandbox: Sandbox, id?: number, at = page): Promise<void> {
  const session = id ? storedSession(sandbox.world.person(id), sandbox) : { USER_notFirstTime: 'true' };
  await at.goto(nowhere);
  await at.evaluate((values) => {
    localStorage.clear();
    sessionStorage.clear();
    Object.assign(localStorage, values);
  }, session);
}

/** As hours later: the provider's next answer decides who stays. */
async function letTokenExpire(sandbox: Sandbox): Promise<void> {
  sandbox.tokens.lifetime = 1;
  const { 'BX-accessToken': old } = storedSession(sandbox.world.person(emma), sandbox);
  sandbox.tokens.lifetime = 3600;
  await page.evaluate((token) => localStorage.setItem('BX-accessToken', token), old);
  await new Promise((done) => setTimeout(done, 2100));
}

/** For the provider and for the backend: nobody can go on without a login. */
const endSessions = (sandbox: Sandbox) =>
  Object.assign(sandbox, { tokens: new Tokens(sandbox.clock), grants: new Grants(sandbox.clock) });

test.describe.configure({ mode: 'default' });
test.beforeAll(async ({ browser }) => {
  context = await browser.newContext({
    baseURL: 'http://localhost:8888',
    locale: 'nl-BE',
    timezoneId: 'Europe/Brussels',
  });
  // The machine that runs the tests may have no network at all.
  await context.addInitScript(() => Object.defineProperty(navigator, 'onLine', { get: () => true }));
  page = await context.newPage();
});
test.afterAll(() => context.close());
// This window lives today.
test.beforeEach(({ sandbox }) => sandbox.reset());
test.afterEach(async () => {
  // The next case begins without requests of this one.
  await page.goto(nowhere);
  await page.unrouteAll({ behavior: 'ignoreErrors' });
});

for (const { trouble, what } of [
  { trouble: 'answers 503', what: { status: 503 } },
  { trouble: 'answers late', what: { delay: 3000 } },
  { trouble: 'never answers once', what: { silent: true } },
])
  test(`a provider that ${trouble} ends no session`, async ({ sandbox }) => {
    await keepSession(sandbox, emma);
    await letTokenExpire(sandbox);
    sandbox.disturb('oauth/token', what);
    await page.goto('/');
    await expect(home()).toBeVisible({ timeout: 25_000 });
    expect(timesAsked(sandbox, 'oauth/revoke')).toBe(0);
  });

test('a provider that stays away leaves the session, and a way to try again', async ({ sandbox }) => {
  await keepSession(sandbox, emma);
  await letTokenExpire(sandbox);
  sandbox.disturb('oauth/token', { status: 503, always: true });
  await page.goto('/');
  const retry = page.getByRole('button', { name: 'Opnieuw proberen' });
  await expect(retry).toBeVisible();
  expect(await stored('BX-refreshToken')).toBeTruthy();
  sandbox.disturb('oauth/token', {});
  await retry.click();
  await expect(home()).toBeVisible();
});

test('only a refused refresh token ends a session', async ({ sandbox }) => {
  await keepSession(sandbox, emma);
  await letTokenExpire(sandbox);
  await page.evaluate(() => localStorage.setItem('BX-refreshToken', 'used'));
  await page.goto('/');
  await expect(loginPage()).toBeVisible();
});

test('a reload that loses the new token ends no session', async ({ sandbox }) => {
  await keepSession(sandbox, emma);
  await letTokenExpire(sandbox);
  const renewed = new Promise<void>((done) =>
    page.route('**/oauth/token', async (route) => {
      await page.unroute('**/oauth/token');
      await route.fetch({ url: route.request().url().replace('8888', new URL(sandbox.address).port) });
      done();
    }),
  );
  await page.goto('/candidate/planning');
  await renewed;
  await page.reload();
  await expect(page.getByRole('navigation')).toBeVisible();
  await expect(page).toHaveURL('/candidate/planning');
});

for (const { who, name, role, goal } of [
  { who: 'the same person', name: 'Sofie Claes', role: 'customer', goal: '/customer/account/settings/applanguage' },
  { who: 'a colleague', name: 'Katrin Becker', role: 'customer', goal: '/customer/home' },
  { who: 'somebody in another role', name: 'Emma Peeters', role: 'candidate', goal: '/candidate/home' },
])
  test(`after a session that ended with a press, ${who} comes to ${goal}`, async ({ sandbox }) => {
    await keepSession(sandbox, sofie);
    await page.goto('/customer/account/settings/applanguage');
    sandbox.disturb('customer/updatepreferredlanguage', { status: 401, always: true });
    await page.getByRole('radio', { name: 'Français' }).click();
    await expect(page.getByRole('heading', { name: 'Log opnieuw in' })).toBeVisible();
    await expect(page).toHaveURL('/login');

    await page.locator(`#login_Button_${role}`).getByRole('button').click();
    await signIn(page, name);
    await expect(page).toHaveURL(goal);
    await page.goto('/');
    await expect(page, 'told once').toHaveURL(`/${role}/home`);
  });

test('a session that ends in two tabs leads both back to where they were', async ({ sandbox }) => {
  await keepSession(sandbox, sofie);
  await page.goto('/customer/account/main');
  await press(page, 'Instellingen');
  await press(page, 'Taal van de app');
  const second = await context.newPage();
  await second.goto('/customer/chat');
  await expect(second.getByRole('navigation')).toBeVisible();

  endSessions(sandbox);
  await page.reload();
  for (const tab of [page, second]) await expect(tab.getByRole('heading', { name: 'Log opnieuw in' })).toBeVisible();
  await second.locator('#login_Button_customer').getByRole('button').click();
  await signIn(second, 'Sofie Claes');
  await expect(second).toHaveURL('/customer/chat');
  await expect(page).toHaveURL('/customer/account/settings/applanguage');
  await second.close();
  await button(page, 'Terug').click();
  await expect(page).toHaveURL('/customer/account/settings/main');
});

test('a session that ends holds nobody back for what they have entered, and leaves them with their brand', async ({
  sandbox,
}) => {
  const [day] = workedDays(sandbox);
  confirmDay(sandbox.world, day, { parts: [{ start: 420, stop: 780, break: 30 }], expenses: [] });
  await keepSession(sandbox, day.job.customer.id);
  await page.goto(`/customer/timesheet/${day.id}`);
  await press(page, 'Modifier les heures');
  await page.getByRole('textbox', { name: 'Commentaire' }).fill('Vous êtes parti plus tôt.');
  const questions: string[] = [];
  page.once('dialog', (dialog) => {
    questions.push(dialog.type());
    return dialog.accept();
  });
  endSessions(sandbox);
  await press(page, 'Utiliser ces heures');
  await expect(page.getByRole('heading', { name: 'Il faut se reconnecter' })).toBeVisible();
  await page.locator('#login_Button_customer').getByRole('button').click();
  await signIn(page, julien);
  await expect(page).toHaveURL(`/customer/timesheet/${day.id}`);
  await expect(button(page, 'Modifier les heures')).toBeVisible();
  expect(questions).toEqual([]);
});

test('one refused request is repeated with a new token', async ({ sandbox }) => {
  await keepSession(sandbox, emma);
  sandbox.disturb('candidate/get', { status: 401 });
  sandbox.disturb('candidatesRegistrationGetLoggedInCandidate', { status: 401 });
  await page.goto('/');
  await expect(home()).toBeVisible();
  expect(timesAsked(sandbox, 'candidate/get')).toBe(2);
});

for (const hours of [-2, 2])
  test(`a clock ${hours} hours off changes nothing`, async ({ sandbox, browser }) => {
    const other = await browser.newContext({ baseURL: 'http://localhost:8888', locale: 'nl-BE' });
    const at = await other.newPage();
    await other.addInitScript((error) => {
      const { now } = Date;
      Date = class extends Date {
        constructor(...given: []) {
          super(...(given.length ? given : ([now() + error] as unknown as [])));
        }
        static override now = () => now() + error;
      } as DateConstructor;
    }, hours * hour);
    await keepSession(sandbox, undefined, at);
    await at.goto('/');
    await loginPage(at).click();
    await signIn(at, 'Emma Peeters');
    await expect(at.locator('brx-home-candidate')).toBeVisible();
    await at.goto('/');
    await expect(at.locator('brx-home-candidate')).toBeVisible();
    expect(timesAsked(sandbox, 'oauth/token'), 'the login itself, and no renewal').toBe(1);
    await other.close();
  });

test('two tabs never mix two people', async ({ sandbox }) => {
  await keepSession(sandbox, emma);
  await page.goto('/');
  await expect(page.getByText('Emma').first()).toBeVisible();

  const second = await context.newPage();
  await keepSession(sandbox, karim, second);
  await second.goto('/');
  const { firstName } = sandbox.world.person(karim);
  for (const tab of [second, page]) await expect(tab.getByText(firstName).first()).toBeVisible();
  await expect(page.getByText('Emma')).toHaveCount(0);
  await second.close();
});

test('a colleague who logs in in another tab doesn’t read what was being written', async ({ sandbox }) => {
  await keepSession(sandbox, sofie);
  const input = JSON.stringify({ selectedCandidateIds: [emma], allCandidateIds: [emma] });
  await page.goto(`/open?${new URLSearchParams({ screen: 'customer/chat/broadcast', input })}`);
  const text = page.getByRole('textbox');
  await text.fill('Zaterdag is er feest!');
  await page.reload();
  await expect(text).toHaveValue('Zaterdag is er feest!');

  const second = await context.newPage();
  await keepSession(sandbox, katrin, second);
  await second.close();
  await expect(home()).toBeVisible();
  await page.goto('/customer/chat/broadcast');
  await expect(home()).toBeVisible();
});

for (const link of [
  '/login?code=junk',
  '/login?language=en_BE&actAs=1002',
  '/?ssoTokenRavola=junk',
  '/login?language=en_BE&actAs=1002&domain=candidate&ticket=1002|candidate|junk',
  '/login?language=en_BE&actAs=1002&domain=candidate&ci=x&do=http://localhost:8888&at=a.b.c&ve=oauth',
  '/login?brand=ferrowa',
  '/?platform=only-settings',
])
  test(`${link} leaves the session alone`, async ({ sandbox }) => {
    await keepSession(sandbox, emma);
    await page.goto(link);
    await page.waitForLoadState('networkidle');
    const tab = await context.newPage();
    await tab.goto('/');
    await expect(tab.locator('brx-home-candidate')).toBeVisible();
    await expect(tab.getByText('Emma').first()).toBeVisible();
    await tab.close();
    expect(page.url()).not.toMatch(/junk|at=/);
    expect(timesAsked(sandbox, 'oauth/revoke')).toBe(0);
  });

test('callback-oauth?code=junk leaves the session alone', async ({ sandbox }) => {
  await keepSession(sandbox, emma);
  await page.goto('/gallery?section=links');
  await page.getByLabel('Another link').fill('callback-oauth?code=junk');
  await button(page, 'Open').click();
  await page.waitForLoadState('networkidle');
  await page.goto('/');
  await expect(home()).toBeVisible();
});

test('a session that a link brings lives in its own tab', async ({ sandbox }) => {
  await keepSession(sandbox, emma);
  const person = sandbox.world.person(sofie);
  const login = { id: person.id, role: person.role, brand: person.brand, email: person.email, password: '' };
  const ticket = encodeURIComponent(sandbox.tokens.issueTicket(login));
  await page.goto(`/login?language=nl_BE&actAs=&domain=customer&platform=only-settings&ticket=${ticket}`);
  await answer(page, 'Account openen');
  await expect(page).toHaveURL('/customer/account/main');
  const tab = await context.newPage();
  await tab.goto('/');
  await expect(tab.locator('brx-home-candidate')).toBeVisible();
  await tab.close();

  endSessions(sandbox);
  await page.reload();
  await page.locator('#login_Button_customer').getByRole('button').click();
  await signIn(page, 'Sofie Claes');
  await expect(page).toHaveURL('/customer/account/main');
});

test('where storage is forbidden, people read why nothing starts', async () => {
  const tab = await context.newPage();
  await tab.addInitScript(() => {
    for (const name of ['localStorage', 'sessionStorage'])
      Object.defineProperty(window, name, {
        get: () => {
          throw new DOMException('Access is denied for this document.', 'SecurityError');
        },
      });
  });
  await tab.goto('/');
  await expect(tab.getByRole('alert')).toContainText('Sta cookies en sitegegevens toe');
  await tab.close();
});

for (const userType of ['RAVOLA', 'Ravola', 'somebody'])
  test(`a customer of the partner bank whose type is "${userType}" is led somewhere`, async ({ sandbox }) => {
    await keepSession(sandbox);
    const login = sandbox.world.person(sofie);
    const user = { id: sofie, domain: 'customer', language: 'nl_BE', country: 'BE', userType, ravolaUserStatus: 'A' };
    const accessToken = sandbox.tokens.issueTicket(login);
    await page.route('**/startcand/login', (route) =>
      route.fulfill({ json: { status: 'OK', user: { ...user, accessToken } } }),
    );
    await page.goto('/?platform=ravola-touch&language=nl&ssoTokenRavola=once');
    if (userType !== 'somebody') await answer(page, 'Account openen');
    const goal = userType === 'somebody' ? page.getByRole('button', { name: 'Opnieuw proberen' }) : home();
    await expect(goal).toBeVisible();
  });

test('a customer of the second brand from elsewhere reads why, and stays on the login page', async ({ sandbox }) => {
  await keepSession(sandbox);
  const person = sandbox.world.customers.find(({ brand }) => brand === 'ferrowa')!;
  Object.assign(person, { country: 'BE' });
  await page.goto('/login?brand=ferrowa');
  await page.locator('#login_Button_customer').getByRole('button').click();
  await signIn(page, `${person.firstName} ${person.lastName}`);
  await expect(page.getByRole('alertdialog')).toContainText('Brellix');
  await answer(page);
  await expect(loginPage()).toBeVisible();
  expect(await stored('BX-accessToken')).toBeNull();
});

test('a customer whose login got stuck halfway is still asked for after "try again"', async ({ sandbox }) => {
  await keepSession(sandbox);
  await page.goto('/');
  await page.locator('#login_Button_customer').getByRole('button').click();
  sandbox.disturb('startcand/login', { status: 500 });
  const { firstName, lastName } = sandbox.world.person(sofie);
  await signIn(page, `${firstName} ${lastName}`);
  await press(page, 'Opnieuw proberen');
  await expect(home()).toBeVisible();
  expect(await stored('USER_id')).toBe(String(sofie));
});

test('a reload before the login is through leads back to the provider, which knows whom it has just signed in', async ({
  sandbox,
}) => {
  await keepSession(sandbox);
  await page.goto('/');
  await loginPage().click();
  sandbox.disturb('oauth/token', { delay: 3000 });
  await signIn(page, 'Emma Peeters');
  await expect.poll(() => timesAsked(sandbox, 'oauth/token')).toBe(1);
  await page.reload();
  await expect(page).toHaveURL(/oauth\/authorize(?!.*prompt)/);
  await signIn(page, 'Emma Peeters');
  await expect(home()).toBeVisible();
});

test('after a release the app begins anew at the wanted screen', async ({ sandbox }) => {
  await keepSession(sandbox, emma);
  await page.goto('/');
  await expect(home()).toBeVisible();
  await page.waitForLoadState('networkidle');
  let isOld = true;
  const noteNewPage = (request: Request) => void (isOld &&= !request.isNavigationRequest());
  page.on('request', noteNewPage);
  await page.route('**/*.js', (route) => (isOld ? route.fulfill({ status: 404 }) : route.fallback()));
  const begunAnew = page.waitForEvent('load');
  // Or they stay lost in Safari.
  const askedAnew = page.waitForRequest((file) => file.url().endsWith('.js') && file.resourceType() === 'fetch');
  await page.getByRole('navigation').getByRole('button').nth(1).click();
  await Promise.all([begunAnew, askedAnew]);
  page.off('request', noteNewPage);
  await expect(page).not.toHaveURL('/candidate/home');
  await expect(page.getByRole('navigation').filter({ hasText: 'Planning' })).toBeVisible();
});

test('a start without the files of the app says what to do', async ({ sandbox, browser }) => {
  const fresh = await browser.newPage({ baseURL: 'http://localhost:8888', locale: 'de-DE' });
  await keepSession(sandbox, undefined, fresh);
  let areThere = false;
  const lost = new Set<string>();
  await fresh.route('**/*.js', (route) => {
    const file = route.request().url();
    // What Safari asked for in vain stays lost until something else asks for it.
    if (route.request().resourceType() === 'fetch') lost.delete(file);
    else if (!areThere) lost.add(file);
    // Web servers answer with a page for what they don't have.
    return areThere && !lost.has(file) ? route.fallback() : route.fulfill({ contentType: 'text/html', body: '' });
  });
  await fresh.goto('/');
  await expect(fresh.getByRole('alert')).toContainText('Die App konnte nicht geladen werden');
  areThere = true;
  await press(fresh, 'Noch einmal versuchen');
  await expect(loginPage(fresh)).toBeVisible();
  await fresh.close();
});
