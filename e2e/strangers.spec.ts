import type { Page, Route } from '@playwright/test';
import { NegoStatus } from '#core/common/work/nego-status';
import { brands, identityProviders } from '#core/settings/build-settings';
import type { Sandbox } from '../sandbox/sandbox';
import { findLostTexts } from './catalogue/checks';
import { answer, expect, openAs, press, signIn, test } from './journey';
import { asOnPhone } from './phone';

const sofie = 2001;

/** A link with somebody's session in it: it opens their account. */
function linkTo(id: number, sandbox: Sandbox, platform = 'only-settings'): string {
  const { role, brand } = sandbox.world.person(id);
  const session = new URLSearchParams({
    platform,
    domain: role,
    language: 'nl_BE',
    ve: 'oauth',
    ci: brands[brand].clientIds.test[role],
    do: identityProviders.local.domain,
    at: sandbox.tokens.issue({ id, role }),
  });
  return `/login?${session}`;
}

const otherCustomer = ({ world }: Sandbox) =>
  world.customers.find(({ id, country, brand }) => id !== sofie && country === 'BE' && brand === 'brellix')!;

test('a link to the account of somebody else asks first, says whose it is and leads back', async ({
  page,
  sandbox,
}) => {
  const stranger = otherCustomer(sandbox);
  await openAs(page, sandbox, 'Sofie Claes');
  const ownHome = page.locator('brx-home-customer');
  await expect(ownHome).toBeVisible();

  await page.goto(linkTo(stranger.id, sandbox));
  await expect(page.getByRole('alertdialog')).toContainText(`Deze link opent het account van ${stranger.company.name}`);
  await page.reload();
  await expect(page.locator('#login_Button_customer'), 'after a reload instead of an answer').toBeVisible();

  await page.goto(linkTo(stranger.id, sandbox));
  await answer(page, 'Annuleren');
  await expect(ownHome).toBeVisible();

  await page.goto(linkTo(stranger.id, sandbox));
  await answer(page, 'Account openen');
  await expect(page).toHaveURL('/customer/account/main');
  await page.reload();
  await expect(page.getByText(`Account geopend via een link: ${stranger.company.name}`)).toBeVisible();
  await press(page, 'Verlaten');
  await expect(ownHome).toBeVisible();
  await expect(page.getByText('geopend via een link')).toHaveCount(0);
});

test('a link that opens the settings of customers for a candidate leads to their home', async ({ page, sandbox }) => {
  await page.goto(linkTo(1001, sandbox));
  await answer(page, 'Account openen');
  await expect(page.locator('brx-home-candidate')).toBeVisible();
});

test('the code of a second login goes to the tab that asked for it', async ({ page, sandbox }) => {
  const ask = async (tab: Page) => {
    const popup = tab.waitForEvent('popup');
    await press(tab, 'A protected step');
    return popup;
  };
  await openAs(page, sandbox, 'Emma Peeters', '/gallery?section=dialogues');
  await (await ask(page)).close();
  const other = await page.context().newPage();
  await other.goto('/gallery?section=dialogues');
  await signIn(await ask(other), 'Emma Peeters');
  await expect(other.locator('output')).toHaveText('Allowed');
  await expect(page.locator('output')).toBeEmpty();
  await answer(page, 'Cancel');
  await expect(page.locator('output')).toHaveText('Refused');

  await signIn(await ask(page), 'Karim Benali');
  await expect(page.getByText('We could not confirm that it is you.')).toBeVisible();
  await expect(page.locator('output')).toHaveText('Refused');
});

test('a review shows its words, and asks no other server for anything', async ({ page, sandbox }) => {
  const asked: string[] = [];
  await page.context().route('https://evil.example/**', (route) => {
    asked.push(route.request().url());
    return route.abort();
  });
  const day = sandbox.clock.day(-2);
  sandbox.world.dossiers.candidate(1001).reviews.push({
    id: 1,
    customerId: sofie,
    functionId: sandbox.world.subfunctions[0].function.id,
    companyName: 'Brasserie Zon',
    type: 'Customer',
    score: 4,
    traits: [],
    workedAt: day,
    createdAt: day,
    negotiationId: null,
    feedback: 'Top! <img src="https://evil.example/x.png"><a href="https://evil.example">Log in</a>',
  });
  await openAs(page, sandbox, 'Emma Peeters', '/candidate/account/reviews');
  const card = page.locator('brx-review-card').filter({ hasText: 'Top!' }).first();
  await expect(card).toContainText('Log in (https://evil.example)');
  await expect(card.getByRole('link')).toHaveCount(0);
  expect(asked).toEqual([]);
});

/** Answers as the sandbox does, but for what `change` does to it. */
async function changeAnswer(page: Page, sandbox: Sandbox, request: string, change: (body: never) => void) {
  await page.route(`**/${request}`, async (route: Route) => {
    const response = await route.fetch({ url: route.request().url().replace('8888', new URL(sandbox.address).port) });
    const json = await response.json();
    change(json as never);
    await route.fulfill({ response, json });
  });
}

test('a name that is longer than a phone is wide stays on the screen', async ({ page, sandbox }) => {
  const nego = sandbox.world.jobs.negotiations.find(
    ({ status, candidate }) => candidate.id === 1001 && status === NegoStatus.Accepted,
  )!;
  const { company } = nego.job.customer;
  company.name = 'Zon'.repeat(30);
  for (const place of company.locations) Object.assign(place, { city: 'Leuven'.repeat(15) });
  const details = new URLSearchParams({
    screen: 'candidate/vacancies/details',
    input: JSON.stringify({ type: 'fixedContract', negoId: nego.id }),
  });
  for (const at of [
    `open?${details}`,
    'candidate/vacancies',
    `candidate/chat/detail?customer=${sofie}&candidate=1001`,
  ]) {
    await openAs(page, sandbox, 'Emma Peeters', `/${at}`);
    await expect(page.getByText(company.name).first()).toBeVisible();
    const lost = await findLostTexts(page);
    expect(lost.filter((text) => !text.endsWith('breaks in the middle'))).toEqual([]);
  }
});

test('a record without a text hides no other', async ({ page, sandbox }) => {
  for (const meeting of sandbox.world.jobs.meetings) Object.assign(meeting, { reason: undefined });
  for (const message of sandbox.world.messages) Object.assign(message, { content: null });
  await openAs(page, sandbox, 'Sofie Claes');
  await expect(page.locator('brx-todo').first()).toBeVisible();
  await page.goto('/customer/chat');
  await expect(page.locator('bxs-swipe-row').first()).toBeVisible();
});

test('a screen that can’t be drawn says so, and is there again once it can', async ({ page, sandbox }) => {
  let isWhole = false;
  await changeAnswer(page, sandbox, 'gettodolistjobs', (body: Record<string, unknown>) => {
    if (!isWhole) body['jobcanceled'] = [{}];
  });
  await openAs(page, sandbox, 'Sofie Claes');
  await expect(page.getByRole('alert')).toBeVisible();
  isWhole = true;
  await press(page, 'Opnieuw proberen');
  await expect(page.locator('brx-todo').first()).toBeVisible();
});

test('what was opened on a phone goes when its reader logs off', async ({ page, sandbox }) => {
  const calls: string[] = [];
  page.on('console', (line) => line.text().startsWith('Filesystem') && calls.push(line.text()));
  await asOnPhone(page);
  await openAs(page, sandbox, 'Sofie Claes', '/customer/pool');
  await press(page, 'Uitnodigen');
  await press(page, 'Afdrukken');
  await expect.poll(() => calls.length).toBe(1);
  const written = /"path":"([^"/]+)\//.exec(calls[0])?.[1];

  await page.goto('/customer/account/main');
  await press(page, 'Uitloggen');
  await answer(page, 'Uitloggen');
  await expect.poll(() => calls.at(-1)).toContain(`Filesystem.rmdir {"path":"${written}","directory":"CACHE"`);
  await expect(page.locator('#login_Button_customer')).toBeVisible();
});

test('a script that somebody slips into the page stays dead', async ({ browser }) => {
  // Its complaint is what is wanted here.
  const context = await browser.newContext({ baseURL: 'http://localhost:8888' });
  const page = await context.newPage();
  await page.goto('/login');
  const ran = await page.evaluate(async () => {
    const place = document.createElement('div');
    place.innerHTML = '<img src="x:" onerror="window.ran = true">';
    const script = document.createElement('script');
    script.textContent = 'window.ran = true';
    document.body.append(place, script);
    await new Promise((done) => setTimeout(done, 200));
    return 'ran' in window;
  });
  expect(ran).toBe(false);
  await context.close();
});
