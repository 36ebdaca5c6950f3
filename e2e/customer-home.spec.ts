import { termsOf } from '../sandbox/world/jobs';
import { endDay, isConfirmed, isHired } from '../sandbox/world/work/days';
import { answer, expect, openAs, press, test, timesAsked } from './journey';

test('a customer sees what there is to do, opens all of a kind and comes back', async ({ page, sandbox }) => {
  await openAs(page, sandbox, 'Sofie Claes', '/customer/home');
  const count = page.getByTestId('todo-count');
  const rows = page.locator('brx-home-customer brx-todo');
  await expect(rows).toHaveCount(Number(await count.textContent()));
  await expect(page.getByRole('navigation').getByRole('button').first()).toContainText((await count.textContent())!);

  const group = rows.filter({ hasText: /\((\d+)\)/ }).first();
  const [, size] = /\((\d+)\)/.exec((await group.textContent())!)!;
  await group.getByRole('button').click();
  await expect(page).toHaveURL('/customer/todos/overview');
  const items = page.locator('brx-todo-overview brx-todo');
  await expect(items).toHaveCount(Number(size));
  await items.first().getByRole('button').click();
  await expect(page).not.toHaveURL('/customer/todos/overview');
});

test('hours that a colleague has confirmed leave the list, and the last of them leads home', async ({
  page,
  sandbox,
}) => {
  const { world } = sandbox;
  const [first, ...others] = world.jobs.negotiations
    .filter(isHired)
    .filter((nego) => nego.job.customer.id === 2001 && !isConfirmed(nego) && world.jobs.isOver(termsOf(nego)));
  await openAs(page, sandbox, 'Sofie Claes', '/customer/home');
  await press(page, 'Bevestig de uren');
  const items = page.locator('brx-todo-overview brx-todo');
  await items.first().getByRole('button').click();
  await expect(page).toHaveURL(/shift-manage/);
  endDay(world, first);
  await page.goBack();
  await expect(items).toHaveCount(others.length);
  await items.first().getByRole('button').click();
  await expect(page).toHaveURL(/shift-manage/);
  for (const nego of others) endDay(world, nego);
  await page.goBack();
  await expect(page).toHaveURL('/customer/home');
});

test('a home that was asked twice shows the answer that came', async ({ page, sandbox }) => {
  const todos = 'CustJob/gettodolistjobs';
  sandbox.disturb(todos, { delay: 3000 });
  await openAs(page, sandbox, 'Sofie Claes', '/customer/home');
  await expect.poll(() => timesAsked(sandbox, todos)).toBe(1);
  await expect(page.locator('brx-home-customer')).toBeVisible();
  sandbox.disturb(todos, { status: 500 });
  // As after a look at another app.
  await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')));
  await expect.poll(() => timesAsked(sandbox, todos)).toBe(2);
  await expect(page.getByTestId('todo-count')).toBeVisible();
});

test('a customer signs the agreement, also after a reload, and all tabs open', async ({ page, sandbox }) => {
  const customer = sandbox.world.customers.find(({ firstName }) => firstName === 'Sofie')!;
  customer.profile['signedcommercialagreement'] = 'N';
  await openAs(page, sandbox, 'Sofie Claes', '/customer/home');
  const tabs = page.getByRole('navigation').getByRole('button');
  await expect(tabs).toHaveCount(2);
  await press(page, 'Teken de overeenkomst');
  await expect(page).toHaveURL('/customer/todos/commercialagreement');
  await page.reload();

  const save = page.getByRole('button', { name: 'Overeenkomst tekenen' });
  await expect(save).toBeDisabled();
  await page.getByRole('checkbox').check();
  await save.click();
  await expect(page).toHaveURL('/customer/home');
  await expect(tabs).toHaveCount(5);
  await expect(page.getByRole('button', { name: 'Teken de overeenkomst' })).toHaveCount(0);
});

test('a customer of the partner bank enters without a login and finds a slim bar', async ({ page, sandbox }) => {
  const customer = sandbox.world.customers.find(({ firstName }) => firstName === 'Sofie')!;
  const token = sandbox.grants.addBankToken(customer);
  await page.goto(`/customer/home?platform=ravola-touch&language=nl&ssoTokenRavola=${token}`);
  // In the bank's own page nobody is asked.
  await answer(page, 'Account openen');
  await expect(page.getByRole('navigation').getByRole('button')).toHaveText([
    /Home/,
    'Jobs',
    'Shiften',
    'Pool',
    'Chat',
  ]);
  await expect(page.getByRole('button', { name: 'Home' })).toHaveAttribute('aria-current', 'page');
  await expect(page.locator('brx-home-greeting button').first()).toBeDisabled();
});

test('a company fills in its address and is ready to hire', async ({ page, sandbox }) => {
  const { company } = sandbox.world.customers.find(({ firstName }) => firstName === 'Sofie')!;
  Object.assign(company.locations[0], { street: '' });
  await openAs(page, sandbox, 'Sofie Claes', '/customer/home');
  await expect(page.getByRole('button', { name: 'Maak een job' })).toHaveCount(0);
  await page.locator('brx-missing-info-button button').click();
  const steps = page.locator('brx-missing-information li button');
  await expect(steps).toHaveText(['Adres']);
  await steps.click();

  const modal = page.locator('brx-geolocation-address-modal');
  await page.getByTestId('input-address-search').locator('input').fill('overpoort gent 12');
  await page.getByTestId('input-list').getByRole('button', { name: 'Overpoortstraat 12' }).click();
  await modal.locator('#button-next').getByRole('button').click();
  await modal.locator('#button-confirm').getByRole('button').click();

  await expect(page.getByRole('heading', { name: 'Je bedrijf is klaar' })).toBeVisible();
  expect(company.office).toMatchObject({ street: 'Overpoortstraat', number: '12' });
  await press(page, 'Sluiten');
  await expect(page.getByRole('button', { name: 'Maak een job' })).toBeVisible();
  // What it may do now hangs on its record.
  await expect(page.getByRole('navigation').getByRole('button', { name: 'Shiften' })).toBeVisible();
  await expect(page.locator('brx-home-customer brx-todo').first()).toBeVisible();
});
