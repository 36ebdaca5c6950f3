import { fillPool, members } from '../bench/long-pool';
import { answer, button, expect, openAs, press, swipe, test, timesAsked } from './journey';

test.describe('on a phone', () => {
  test.use({ hasTouch: true, viewport: { width: 390, height: 844 } });

  test('a customer finds somebody by a few letters, narrows the list and parts with somebody', async ({
    page,
    sandbox,
  }) => {
    const { world } = sandbox;
    const an = world.people.find(({ firstName, lastName }) => `${firstName} ${lastName}` === 'An Verhaeghe')!;
    const dossier = world.dossiers.customer(an.id);
    const [{ candidateId }] = dossier.pool.filter(({ type }) => type === 'Favorite');
    Object.assign(world.candidate(candidateId), { firstName: 'José', lastName: 'Claes' });
    dossier.pool = dossier.pool.map((one) => ({ ...one, labelIds: one.candidateId === candidateId ? [2] : [1] }));

    await openAs(page, sandbox, 'An Verhaeghe', '/customer/pool');
    const rows = page.locator('brx-customer-pool-list bxs-swipe-row');
    const search = page.getByRole('searchbox', { name: 'Zoek op naam' });
    await expect(page.getByRole('heading', { name: 'Klaar om te werken' })).toBeVisible();
    await search.fill('jos');
    await expect(rows).toHaveText([/José Claes/]);
    await search.fill('');
    await expect(rows.nth(1)).toBeVisible();

    await press(page, 'Labels');
    await page.getByRole('checkbox', { name: 'Weekend' }).check();
    await press(page, 'Opslaan');
    await expect(rows).toHaveText([/José Claes/]);
    await press(page, 'Mogelijke');
    await expect(page.getByText('Niemand gevonden')).toBeVisible();
    await press(page, 'Favorieten');
    await expect(rows).toHaveText([/José Claes/]);

    await swipe(page, rows, 150);
    await press(rows, 'Verwijderen');
    const question = page.locator('ion-alert');
    await press(question, 'Annuleren');
    await expect(question).toHaveCount(0);
    await expect(rows).toHaveCount(1);
    await swipe(page, rows, 150);
    await press(rows, 'Verwijderen');
    await press(question, 'Verwijderen');
    await expect(rows).toHaveCount(0);
    expect(dossier.pool.some((one) => one.candidateId === candidateId)).toBe(false);
    expect(timesAsked(sandbox, 'customerPoolDeletePoolCandidate')).toBe(1);
  });
});

test('a long pool shows everybody, also after somebody was looked for', async ({ page, sandbox }) => {
  const { world } = sandbox;
  fillPool(world, world.customer(2001));
  await openAs(page, sandbox, 'Sofie Claes', '/customer/pool');
  const rows = page.locator('brx-customer-pool-list bxs-swipe-row');
  const search = page.getByRole('searchbox');
  await search.fill('xyz');
  await expect(page.getByText('Niemand gevonden')).toBeVisible();
  await search.fill('');
  await expect.poll(() => rows.count()).toBeGreaterThan(10);

  // Wherever the customer jumps to, people are there.
  const scroller = page.locator('brx-customer-pool .inner-scroll');
  const scrollTo = (share: number) =>
    scroller.evaluate((list, part) => (list.scrollTop = part * list.scrollHeight), share);
  const isFilled = () =>
    page.evaluate(() =>
      [150, 400, 600].every((y) => document.elementFromPoint(200, y)?.closest('.rows bxs-swipe-row')),
    );
  for (const share of [0.3, 0.6, 0.1]) {
    await scrollTo(share);
    await expect.poll(isFilled).toBe(true);
    expect(await rows.count()).toBeLessThan(members / 2);
  }
  await scrollTo(0);
  await expect(rows.first()).toBeInViewport();
  await scrollTo(1);
  await expect(page.locator('brx-customer-pool section.rows').last().locator('bxs-swipe-row').last()).toBeInViewport();
});

test('a setting is saved once a change, and turns back when it can’t be', async ({ page, sandbox }) => {
  await openAs(page, sandbox, 'Sofie Claes', '/customer/pool');
  const setting = page.getByRole('switch', { name: 'Beschikbaarheid is verplicht' });
  const saved = () => sandbox.world.dossiers.customer(2001).poolSettings.mandatoryAvailability;
  const times = () => timesAsked(sandbox, 'customerPoolSettingsUpdatePoolSettings');
  await setting.click();
  await expect.poll(saved).toBe(true);
  await setting.click();
  await expect.poll(saved).toBe(false);
  await press(page, 'Home');
  await expect(page).toHaveURL('/customer/home');
  await button(page, 'Pool').click();
  await setting.click();
  await expect.poll(saved).toBe(true);
  expect(times()).toBe(3);

  sandbox.disturb('customerPoolSettingsUpdatePoolSettings', { status: 500 });
  await setting.click();
  await answer(page, 'OK');
  await expect(setting).toBeChecked();
  expect(saved()).toBe(true);
});

test('a setting that is changed twice on a slow line stays as it was left', async ({ page, sandbox }) => {
  await openAs(page, sandbox, 'Sofie Claes', '/customer/pool');
  const setting = page.getByRole('switch', { name: 'Beschikbaarheid is verplicht' });
  await expect(setting).not.toBeChecked();
  sandbox.disturb('customerPoolSettingsUpdatePoolSettings', { delay: 4000 });
  await setting.click();
  await expect(setting).toBeChecked();
  await setting.click();
  await expect(setting).not.toBeChecked();
  await press(page, 'Home');
  await expect(page).toHaveURL('/customer/home');
  await expect.poll(() => timesAsked(sandbox, 'customerPoolSettingsUpdatePoolSettings'), { timeout: 15_000 }).toBe(2);
  await expect.poll(() => sandbox.world.dossiers.customer(2001).poolSettings.mandatoryAvailability).toBe(false);
});

test('people are invited by a code, a link to copy and a sheet to print', async ({ page, sandbox, context }) => {
  await context.grantPermissions(['clipboard-read', 'clipboard-write']);
  await openAs(page, sandbox, 'Sofie Claes', '/customer/pool');
  await press(page, 'Uitnodigen');
  await expect(page.getByText('POOL2001')).toBeVisible();
  await expect(page.locator('brx-qr-code img')).toBeVisible();
  await press(page, 'Delen');
  const alert = page.getByRole('alertdialog');
  await expect(alert).toContainText('POOL2001');
  await press(alert, 'Kopiëren');
  await expect.poll(() => page.evaluate(() => navigator.clipboard.readText())).toContain('invitepool-POOL2001');
  const sheet = page.waitForEvent('popup');
  await press(page, 'Afdrukken');
  await sheet;
  expect(sandbox.requests).toContain('customerPoolInvitesGetInvitePrintPage');
  // As Safari does when an answer came between the press and the window.
  await page.evaluate(() => (window.open = () => null));
  const download = page.waitForEvent('download');
  await press(page, 'Afdrukken');
  expect((await download).suggestedFilename()).toBe('inviteToPool.pdf');
});

test('somebody who may fit becomes a favourite, and is shown as one', async ({ page, sandbox }) => {
  sandbox.world.dossiers.customer(2001).pool.push({ candidateId: 1002, type: 'Potential', labelIds: [] });
  const { firstName, lastName } = sandbox.world.candidate(1002);
  await openAs(page, sandbox, 'Sofie Claes', '/customer/pool');
  await press(page, `${firstName} ${lastName}`);
  const panel = page.locator('brx-potential-pool-member-modal');
  await expect(panel.getByRole('heading', { name: 'Score' })).toBeVisible();
  await panel.getByRole('tab', { name: 'Ervaring' }).click();
  await panel.getByRole('tab', { name: 'Vaardigheden' }).click();
  await expect(panel.getByRole('heading', { name: 'Talen' })).toBeVisible();

  await press(panel, 'Aan favorieten toevoegen');
  await expect(page).toHaveURL(/customer\/candidate-detail/);
  await expect(panel).toHaveCount(0);
  await expect(page.getByRole('heading', { name: `${firstName} ${lastName}` })).toBeVisible();
  expect(sandbox.world.dossiers.customer(2001).pool.find((one) => one.candidateId === 1002)?.type).toBe('Favorite');
});

test('somebody who may fit is invited for a new job', async ({ page, sandbox }) => {
  sandbox.world.dossiers.customer(2001).pool = [{ candidateId: 1002, type: 'Potential', labelIds: [] }];
  await openAs(page, sandbox, 'Sofie Claes', '/customer/pool');
  await page.locator('brx-customer-pool-list').getByRole('button').click();
  await press(page, 'Uitnodigen voor een nieuwe job');
  await press(page, 'Een nieuwe job');
  await expect(page.locator('#brx-jobcreate-modal')).toBeVisible();
  await expect(page.locator('brx-potential-pool-member-modal')).toHaveCount(0);
});

test('suggested people come into the pool, and the promise is made once', async ({ page, sandbox }) => {
  await openAs(page, sandbox, 'Sofie Claes', '/customer/pool');
  const grow = page.getByRole('button', { name: 'Bekijken' });
  await grow.click();
  await press(page, 'Mensen bekijken');
  const builder = page.locator('brx-pool-builder-selector');
  const add = builder.getByRole('button', { name: 'Aan de pool toevoegen' });
  await expect(add).toBeDisabled();
  await press(builder, 'Karim Benali');
  await page.locator('brx-suggested-member-modal').getByRole('button', { name: 'Kiezen' }).click();
  await expect(builder.getByRole('checkbox', { name: 'Karim Benali' })).toBeChecked();
  await add.click();
  await expect(builder).toHaveCount(0);
  await expect(page.getByRole('button', { name: 'Karim Benali' })).toBeVisible();

  // The pool of before is still sliding away.
  await expect(grow).toHaveCount(1);
  await grow.click();
  await builder.getByRole('checkbox').first().check();
  await add.click();
  await expect(builder).toHaveCount(0);
  expect(sandbox.world.dossiers.customer(2001).pool.map(({ type }) => type)).toEqual([
    'Favorite',
    'Potential',
    'Potential',
  ]);
});
