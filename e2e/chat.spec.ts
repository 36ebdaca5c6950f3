import type { Browser, Page } from '@playwright/test';
import type { Sandbox } from '../sandbox/sandbox';
import { isBlocked } from '../sandbox/world/people';
import { write } from '../sandbox/world/work/chats';
import { findBarriers, findLostTexts } from './catalogue/checks';
import { answer, button, expect, loseAnswer, monday, openAs, press, swipe, test, timesAsked } from './journey';
import { asOnPhone } from './phone';

/** Sofie Claes and Emma Peeters. */
const pair = { customer: 2001, candidate: 1001 };
const talk = `chat/detail?customer=${pair.customer}&candidate=${pair.candidate}`;

/** The other side, in a window of their own. */
async function openEmma(browser: Browser, sandbox: Sandbox, path: string): Promise<Page> {
  const context = await browser.newContext({ baseURL: 'http://localhost:8888', viewport: { width: 390, height: 844 } });
  const page = await context.newPage();
  await page.clock.install({ time: monday });
  await openAs(page, sandbox, 'Emma Peeters', path);
  return page;
}

const said = ({ world }: Sandbox, content: string) => world.messages.filter((one) => one.content === content);
const tab = (page: Page) => page.locator('brx-tab-bar').getByRole('button', { name: 'Chat' });
const field = (page: Page) => page.getByRole('textbox', { name: 'Bericht' });
const send = (page: Page) => button(page, 'Versturen');
const balloons = (page: Page) => page.locator('brx-chat-messages .balloon');

async function closeAlert(page: Page, text: string): Promise<void> {
  const alert = page.getByRole('alertdialog');
  await expect(alert).toContainText(text);
  await press(alert, 'OK');
  await expect(alert).toHaveCount(0);
}

test('a customer answers a candidate, who reads it', async ({ page, sandbox, browser }) => {
  const { world } = sandbox;
  const [customer, candidate] = [world.customer(pair.customer), world.candidate(pair.candidate)];
  for (const content of ['Kan ik om zes uur komen?', 'Of <b>later</b>, zie www.example.com'])
    write(world, { customer, candidate, sender: candidate, content });

  await openAs(page, sandbox, 'Sofie Claes', '/customer/home');
  await expect(tab(page)).toContainText('2');
  await tab(page).click();
  const row = page.locator('brx-chat bxs-swipe-row');
  await expect(row).toContainText('Of later, zie');
  await expect(row.getByRole('img', { name: 'Ongelezen: 2' })).toBeVisible();
  await press(row, 'Emma Peeters');
  await expect(balloons(page).last()).toContainText('Of later, zie');
  await expect(tab(page)).not.toContainText('2');

  await field(page).fill('Zes uur is goed.');
  await send(page).click();
  await expect(balloons(page).last()).toContainText('Zes uur is goed.');
  await expect(field(page)).toHaveValue('');
  await expect(field(page), 'the keyboard stays open').toBeFocused();

  const emma = await openEmma(browser, sandbox, '/candidate/home');
  await expect(tab(emma)).toContainText('1');
  await tab(emma).click();
  await emma.locator('brx-chat bxs-row').getByRole('button').click();
  await expect(emma.getByRole('log')).toContainText('Brasserie Zon: Zes uur is goed.');
  await emma.context().close();
  expect(said(sandbox, 'Zes uur is goed.')).toMatchObject([{ customer, candidate, sender: customer, seen: true }]);
});

test('a message comes in while its reader looks at the conversation', async ({ page, sandbox }) => {
  const { world } = sandbox;
  const [customer, candidate] = [world.customer(pair.customer), world.candidate(pair.candidate)];
  await asOnPhone(page);
  await openAs(page, sandbox, 'Emma Peeters', '/candidate/home');
  await tab(page).click();
  await page.locator('brx-chat bxs-row').getByRole('button').click();
  await field(page).fill('Ik wil nog');
  write(world, { customer, candidate, sender: customer, content: 'Kun je om zes uur komen?' });
  await page.evaluate(() => window.happen('pushNotificationReceived', { data: { screen: 'chat' } }));
  await expect(balloons(page).last()).toContainText('Kun je om zes uur komen?');
  await expect(field(page)).toHaveValue('Ik wil nog');
  await expect.poll(() => said(sandbox, 'Kun je om zes uur komen?')[0].seen).toBe(true);

  // No notification is heard while the phone sleeps.
  write(world, { customer, candidate, sender: customer, content: 'Of om zeven?' });
  await page.evaluate(() => window.happen('resume', {}));
  await expect(balloons(page).last()).toContainText('Of om zeven?');
  await field(page).fill('  ');
  await expect(button(page, 'Versturen')).toBeDisabled();

  await page.setViewportSize({ width: 390, height: 400 });
  const oldest = balloons(page).first();
  await oldest.scrollIntoViewIfNeeded();
  const answered = page.waitForResponse(/chat\/getmessages/);
  await page.evaluate(() => window.happen('resume', {}));
  await answered;
  await page.waitForLoadState('networkidle');
  await expect(oldest, 'who reads older messages stays there').toBeInViewport();
});

test('a message arrives once, whatever happens on its way', async ({ page, sandbox }) => {
  await openAs(page, sandbox, 'Sofie Claes', '/customer/chat');
  await press(page, 'Emma');
  await expect(balloons(page)).toHaveCount(3);

  // Slow: what is typed meanwhile stays.
  sandbox.disturb('chat/sendmessage', { delay: 1500 });
  await field(page).fill('Dag Emma');
  await send(page).click();
  await field(page).press('End');
  await field(page).pressSequentially(', tot straks');
  await expect(balloons(page)).toHaveCount(4);
  await expect(field(page)).toHaveValue(', tot straks');

  // Refused, then failed.
  await field(page).fill('Neem je schoenen mee');
  sandbox.disturb('chat/sendmessage', { message: 'Even geduld.' });
  await send(page).click();
  await closeAlert(page, 'Even geduld.');
  sandbox.disturb('chat/sendmessage', { status: 500 });
  await send(page).click();
  await closeAlert(page, 'loopt iets mis');
  await expect(field(page)).toHaveValue('Neem je schoenen mee');
  await expect(balloons(page)).toHaveCount(4);

  // Arrived, but the answer was lost.
  await loseAnswer(page, sandbox, 'chat/sendmessage');
  await send(page).click();
  await expect(balloons(page)).toHaveCount(5);
  await expect(field(page)).toHaveValue('');

  // The same, and its author leaves.
  await loseAnswer(page, sandbox, 'chat/sendmessage');
  await field(page).fill('Tot morgen');
  await send(page).click();
  await page.goBack();
  await press(page, 'Emma');
  await expect(balloons(page)).toHaveCount(6);
  await expect(field(page)).toHaveValue('');
  for (const content of ['Dag Emma', 'Neem je schoenen mee', 'Tot morgen'])
    expect(said(sandbox, content), content).toHaveLength(1);
});

test('a late answer never shows one conversation in another', async ({ page, sandbox }) => {
  const { world } = sandbox;
  const [customer, karim] = [world.customer(pair.customer), world.candidate(1002)];
  write(world, { customer, candidate: karim, sender: karim, content: 'Bonjour Sofie' });
  await openAs(page, sandbox, 'Sofie Claes', '/customer/chat');
  sandbox.disturb('chat/getmessages', { delay: 1500 });
  await press(page, 'Emma');
  await expect.poll(() => timesAsked(sandbox, 'chat/getmessages')).toBe(1);
  await page.goBack();
  await press(page, 'Karim');
  await field(page).fill('Voor Karim');
  await page.waitForTimeout(1500);
  await expect(page.getByRole('heading', { name: 'Karim' })).toBeVisible();
  await expect(balloons(page)).toHaveText([/Bonjour Sofie/]);
  await page.goBack();
  await press(page, 'Emma');
  await expect(balloons(page)).toHaveCount(3);
  await expect(field(page)).toHaveValue('');
});

test('somebody who hints at work outside the app is warned before', async ({ page, sandbox }) => {
  await openAs(page, sandbox, 'Sofie Claes', `/customer/${talk}`);
  await field(page).fill('Liever Zwart werk?');
  await send(page).click();
  const warning = page.locator('brx-fraud-modal');
  await press(warning, 'Niet versturen');
  await expect(warning).toHaveCount(0);
  await expect(field(page)).toHaveValue('Liever Zwart werk?');
  expect(timesAsked(sandbox, 'chat/sendmessage')).toBe(0);

  await send(page).click();
  const confirm = warning.getByRole('button', { name: 'Bevestigen' });
  await expect(confirm).toBeDisabled();
  expect([...(await findBarriers(page)), ...(await findLostTexts(page))]).toEqual([]);
  await warning.getByRole('checkbox').check();
  const sent = page.waitForRequest('**/chat/sendmessage');
  await confirm.click();
  expect((await sent).postDataJSON()).toMatchObject({ ...pair, followup: 'Y', content: 'Liever Zwart werk?' });
  await expect(balloons(page)).toHaveCount(4);
});

test('a customer writes to three people at once, and hears whom it did not reach', async ({ page, sandbox }) => {
  const { world } = sandbox;
  const an = world.customers.find(({ firstName }) => firstName === 'An')!;
  const dossier = world.dossiers.customer(an.id);
  dossier.pool = dossier.pool.filter(({ candidateId }) => !isBlocked(world.candidate(candidateId))).slice(0, 4);
  world.messages.length = 0;
  const names = dossier.pool.map(({ candidateId }) => world.candidate(candidateId).firstName);

  await openAs(page, sandbox, 'An Verhaeghe', '/customer/chat');
  await press(page, 'Nieuwe chat');
  await press(page, 'Bericht aan meer mensen');
  const choice = page.locator('brx-customer-candidate-list-modal');
  await press(choice, 'Alles selecteren');
  await expect(choice.getByRole('checkbox', { checked: true })).toHaveCount(4);
  await choice.getByRole('checkbox', { name: names[3] }).uncheck();
  await expect(choice).toContainText('Gekozen: 3');
  await press(choice, 'Verder');

  const text = page.getByRole('textbox', { name: 'Je bericht' });
  await expect(text).toBeFocused();
  await text.fill('Zaterdag is er feest!');
  await page.reload();
  await press(page, 'Terug');
  await press(page, 'Bericht aan meer mensen');
  await expect(choice).toContainText('Gekozen: 3');
  await press(choice, 'Verder');
  await expect(text).toHaveValue('Zaterdag is er feest!');
  // The answer to one gets lost, another doesn't arrive, and nobody can look.
  let asked = 0;
  await page.route('**/chat/sendmessage', async (route) => {
    const place = ++asked;
    if (place === 1) await route.fetch({ url: route.request().url().replace('8888', new URL(sandbox.address).port) });
    return place < 3 ? route.abort() : route.fallback();
  });
  sandbox.disturb('chat/getmessages', { status: 500, always: true });
  await press(page, 'Bevestigen');
  const missed = page.getByRole('alertdialog');
  await expect(missed).toContainText('niet bij iedereen aangekomen');
  const reached = said(sandbox, 'Zaterdag is er feest!').map(({ candidate }) => candidate.firstName);
  const [left] = names.slice(0, 3).filter((name) => !reached.includes(name));
  expect(reached).toHaveLength(2);
  const told = await missed.innerText();
  const unsure = reached.find((name) => told.includes(name))!;
  await closeAlert(page, left);
  await page.unroute('**/chat/sendmessage');
  sandbox.disturb('chat/getmessages', {});

  // What has arrived is not to be sent again, and the other waits where it can be.
  const row = (name: string) => page.locator('brx-chat bxs-swipe-row', { hasText: name }).getByRole('button');
  await expect(page).toHaveURL('/customer/chat');
  await row(unsure).click();
  await expect(balloons(page)).toHaveCount(1);
  await expect(field(page)).toHaveValue('');
  await page.goBack();
  await row(left).click();
  await expect(field(page)).toHaveValue('Zaterdag is er feest!');
  await send(page).click();
  await expect(balloons(page)).toHaveCount(1);
  expect(said(sandbox, 'Zaterdag is er feest!')).toHaveLength(3);

  // The app is closed before the next one goes out, and once more while it does.
  await page.goto('/customer/chat');
  await press(page, 'Nieuwe chat');
  await press(page, 'Bericht aan meer mensen');
  await press(choice, 'Alles selecteren');
  await press(choice, 'Verder');
  await text.fill('Wie kan morgen?');
  sandbox.disturb('chat/getchatsforusers', { silent: true, always: true });
  await press(page, 'Bevestigen');
  await expect(page).toHaveURL('/customer/chat');
  sandbox.disturb('chat/getchatsforusers', {});
  await page.goto('/customer/home');
  await expect(page.getByRole('alertdialog')).toContainText('Nog te versturen: 4');
  await answer(page, 'Verder');
  sandbox.disturb('chat/sendmessage', { silent: true });
  await press(page, 'Bevestigen');
  await expect.poll(() => said(sandbox, 'Wie kan morgen?')).toHaveLength(3);
  await page.goto('/customer/home');
  await expect(page.getByRole('alertdialog')).toContainText('Nog te versturen: 1');
  await answer(page, 'Verder');
  await expect(text).toHaveValue('Wie kan morgen?');
  await press(page, 'Bevestigen');
  await expect.poll(() => said(sandbox, 'Wie kan morgen?')).toHaveLength(4);
});

/** In the list of chats, within a moment. */
async function countChanges(): Promise<number> {
  let count = 0;
  const observer = new MutationObserver((changes) => (count += changes.length));
  observer.observe(document.querySelector('brx-chat .body')!, { childList: true, subtree: true });
  await new Promise((done) => setTimeout(done, 300));
  observer.disconnect();
  return count;
}

test('among many conversations each row stays what it is', async ({ page, sandbox }) => {
  const { world } = sandbox;
  const customer = world.customer(pair.customer);
  const emma = world.candidate(pair.candidate);
  const people = Array.from({ length: 80 }, (_, index) => ({ ...emma, id: 12000 + index }));
  world.people.push(...people);
  const say = (index: number, content: string) =>
    write(world, { customer, candidate: people[index], sender: people[index], content });
  for (const index of people.keys()) say(index, `Vraag ${index}`);
  await asOnPhone(page);
  await page.setViewportSize({ width: 844, height: 390 });
  await openAs(page, sandbox, 'Sofie Claes', '/customer/home');
  await tab(page).click();
  const row = (content: string) =>
    page.locator('brx-chat bxs-swipe-row').filter({ has: page.getByText(content, { exact: true }) });
  await expect(row('Vraag 0')).toBeInViewport();
  await page.setViewportSize({ width: 390, height: 844 });
  await swipe(page, row('Vraag 2'), -200);
  const remove = page.locator('bxs-swipe-row button:not([inert])', { hasText: 'Verwijderen' });
  await expect(remove).toBeInViewport();

  const scrollTo = async (content: string, way: number) =>
    expect(async () => {
      await page.mouse.wheel(0, way);
      await expect(row(content)).toBeInViewport({ timeout: 100 });
    }).toPass();
  await page.locator('brx-chat .inner-scroll').hover();
  await scrollTo('Vraag 79', 2000);
  await expect(row('Vraag 2')).toHaveCount(0);
  await expect(remove, 'the row that serves for another lies straight').toHaveCount(0);
  await expect.poll(() => page.evaluate(countChanges), 'a phone that was turned comes to rest').toBe(0);

  sandbox.clock.stopAt('2026-03-09T14:08+01:00');
  say(40, 'Nog een vraag');
  await page.evaluate(() => window.happen('pushNotificationReceived', { data: { screen: 'chat' } }));
  await expect.poll(() => timesAsked(sandbox, 'chat/getchatsforusers')).toBe(2);
  await expect(row('Vraag 79'), 'a new message leaves the list where it is').toBeInViewport();

  const kept = [...people.slice(0, 20), people[40]];
  const left = world.messages.filter(({ candidate }) => kept.some(({ id }) => id === candidate.id));
  world.messages.splice(0, Infinity, ...left);
  await page.evaluate(() => window.happen('pushNotificationReceived', { data: { screen: 'chat' } }));
  await expect(row('Vraag 19'), 'the end of a list that has become short').toBeInViewport();
  await scrollTo('Nog een vraag', -2000);
  await expect(row('Nog een vraag').getByRole('img', { name: 'Ongelezen: 2' })).toBeVisible();
  await row('Vraag 2').locator('bxs-row').getByRole('button').click();
  await expect(balloons(page)).toHaveText(/Vraag 2/);
});

test('a customer deletes a conversation, which ends it for the candidate', async ({ page, sandbox, browser }) => {
  await openAs(page, sandbox, 'Sofie Claes', `/customer/${talk}`);
  await press(page, 'Chat verwijderen');
  await page.locator('brx-confirm-modal').getByRole('button', { name: 'Verwijderen' }).click();
  await expect(page.getByText('Nog geen chats')).toBeVisible();

  const emma = await openEmma(browser, sandbox, `/candidate/${talk}`);
  await expect(emma.getByText('Chat beëindigd')).toBeVisible();
  await expect(field(emma)).toHaveCount(0);
  await emma.context().close();
});
