import type { Locator } from '@playwright/test';
import { NegoStatus } from '../src/app/core/common/work/nego-status';
import { firstScreenTime } from '../src/app/core/common/app/first-screen-time';
import { button, expect, goBack, openAs, press, test } from './journey';

test.use({ contextOptions: { reducedMotion: 'no-preference' } });

test('the browser goes one screen back, and leaves the app from the first', async ({ page, sandbox }) => {
  await openAs(page, sandbox, 'Sofie Claes', '/customer/home');
  const group = page.locator('brx-home-customer brx-todo').filter({ hasText: /\(\d+\)/ });
  await group.first().getByRole('button').click();
  await page.locator('brx-todo-overview brx-todo').first().getByRole('button').click();
  await expect(page.locator('brx-shift-detail')).toContainText('Gepland');
  await goBack(page);
  await expect(page).toHaveURL('/customer/todos/overview');
  await goBack(page);
  await expect(page).toHaveURL('/customer/home');

  await page.getByRole('navigation').getByRole('button').last().click();
  await expect(page).not.toHaveURL('/customer/home');
  await goBack(page);
  await expect(page).toHaveURL('/customer/home');
  await goBack(page);
  await expect(page).toHaveURL(/\/sandbox/);
});

test('the browser leads home from a screen that was opened directly and reloaded', async ({ page, sandbox }) => {
  await openAs(page, sandbox, 'Sofie Claes', '/customer/todos/commercialagreement');
  const heading = page.getByRole('heading', { name: 'Overeenkomst', exact: true });
  await heading.click();
  await page.reload();
  await heading.click();
  await goBack(page);
  await expect(page).toHaveURL('/customer/home');
  await goBack(page);
  await expect(page).toHaveURL(/\/sandbox/);
});

test('after a reload people go back where they came from, and not to the home', async ({ page, sandbox }) => {
  sandbox.world.dossiers.customer(2001).labels = [{ id: 1, name: 'Bar' }];
  await openAs(page, sandbox, 'Sofie Claes', '/customer/account/main');
  await press(page, 'Labels');
  await press(page, /^Bar/);
  await expect(page).toHaveURL('/customer/account/labels/add?id=1');
  await page.reload();
  await page.getByRole('textbox').fill('Terras');
  await press(page, 'Bijwerken');
  await expect(page).toHaveURL('/customer/account/labels/main');
  await expect(page.getByText('Terras')).toBeVisible();
  await page.reload();
  await page.getByText('Terras').waitFor();
  await goBack(page);
  await expect(page).toHaveURL('/customer/account/main');
});

test('two quick presses on the arrow go one screen back', async ({ page, sandbox }) => {
  sandbox.world.dossiers.customer(2001).labels = [{ id: 1, name: 'Bar' }];
  await openAs(page, sandbox, 'Sofie Claes', '/customer/account/main');
  await press(page, 'Labels');
  await press(page, /^Bar/);
  await expect(page.getByRole('textbox')).toHaveValue('Bar');
  const arrow = page.getByTestId('back-button').last();
  await arrow.click({ trial: true });
  const { x, y } = (await arrow.boundingBox())!;
  for (let presses = 0; presses < 2; presses++) await page.mouse.click(x + 10, y + 10, { delay: 50 });
  await page.waitForLoadState('networkidle');
  await expect(page).toHaveURL('/customer/account/labels/main');
});

test('a reload of an offer leads back to the list from which it was made', async ({ page, sandbox }) => {
  const { job, candidate } = sandbox.world.jobs.negotiations.find(
    ({ job, status }) => job.customer.firstName === 'Sofie' && status === NegoStatus.Interested,
  )!;
  const list = `/customer/job-manage/candidates?jobId=${job.id}`;
  await openAs(page, sandbox, 'Sofie Claes', list);
  await page.locator(`#btnmakeoffer${candidate.id}`).getByRole('button').click();
  await expect(page).toHaveURL('/customer/payment/withnegos');
  await page.reload();
  await expect(page).toHaveURL(list);
  await expect(page.locator(`#btnmakeoffer${candidate.id}`)).toBeVisible();
});

test('a newcomer who registers comes back to the question before, also after a reload', async ({ page }) => {
  await page.goto('/registerdomainselect');
  await page.getByRole('radio', { name: 'I want to work' }).check();
  await press(page, 'Continue');
  await expect(page).toHaveURL('/registercountryselect');
  await page.reload();
  await page.getByTestId('back-button').click();
  await expect(page).toHaveURL('/registerdomainselect');
});

test('going back right after a press closes the dialog that is still on its way', async ({ page, sandbox }) => {
  await openAs(page, sandbox, 'Sofie Claes', '/customer/home');
  const create = page.getByRole('button', { name: 'Maak een job' });
  await create.waitFor();
  const isClosed = page.evaluate(
    () =>
      new Promise<void>((resolve) =>
        // The waiting sign goes, too, when the machine is slow.
        document.addEventListener('didDismiss', ({ target }) => {
          if ((target as Element).localName !== 'ion-loading') resolve();
        }),
      ),
  );
  await create.click();
  await goBack(page);
  await isClosed;
  await expect(page).toHaveURL('/customer/home');
  await goBack(page);
  await expect(page).toHaveURL(/\/sandbox/);
});

test('going back right after a press calls off the screen that is still on its way', async ({ page, sandbox }) => {
  await openAs(page, sandbox, 'Sofie Claes', '/customer/home');
  /** Back before the files of the next screen are there. */
  const changeMind = async (name: RegExp, back: () => Promise<void>) => {
    await page.getByRole('button', { name }).waitFor();
    // What the app fetches by itself a while after its start is there, too.
    await page.clock.fastForward(firstScreenTime);
    await page.waitForLoadState('networkidle');
    let arrive = () => {};
    const mayArrive = new Promise<void>((resolve) => (arrive = resolve));
    await page.route('**/*.js', async (route) => {
      await mayArrive;
      await route.fallback();
    });
    const isAsked = page.waitForRequest('**/*.js');
    await press(page, name);
    await isAsked;
    await back();
    arrive();
    await page.waitForLoadState('networkidle');
  };
  await changeMind(/Brasserie Zon/, () => goBack(page));
  await expect(page).toHaveURL('/customer/home');
  await press(page, /Brasserie Zon/);
  await changeMind(/Bedrijfsgegevens/, () => page.getByTestId('back-button').last().click());
  await expect(page).toHaveURL('/customer/account/main');
  await changeMind(/Instellingen/, async () => {
    const sign = page.locator('ion-loading');
    await sign.waitFor();
    await goBack(page);
    await sign.waitFor({ state: 'detached' });
  });
  await expect(page).toHaveURL('/customer/account/main');
  await expect(page.getByRole('heading', { name: 'Mijn account' })).toBeVisible();
});

test('people come back to the place on the screen that they left', async ({ page, sandbox }) => {
  await page.setViewportSize({ width: 390, height: 560 });
  await openAs(page, sandbox, 'Sofie Claes', '/customer/home');
  const home = page.locator('brx-home-customer');
  const comeBackFrom = async (row: Locator, open: () => Promise<void>) => {
    await open();
    await expect(home).toBeHidden();
    await goBack(page);
    await expect(home.locator(':focus')).toBeAttached();
    await expect(row).toBeInViewport();
  };
  const [first, last] = [button(page, 'Bevestig de uren (2)'), button(page, 'Aan de slag')];
  await comeBackFrom(first, () => first.click());
  await comeBackFrom(last, () => last.click());
  await comeBackFrom(last, () => last.press('Enter'));
  // The tab key still comes there.
  await page.keyboard.press('Tab');
  await page.keyboard.press('Shift+Tab');
  await expect(last).toBeFocused();
});

test('the browser goes one step back in a flow, and asks before input is lost', async ({ page }) => {
  await page.goto('/gallery?section=flows');
  await press(page, 'Order a badge');
  const name = page.getByRole('textbox', { name: 'Name' });
  await name.fill('Emma');
  await press(page, 'Next');
  await expect(page.getByRole('dialog', { name: 'Which colour?' })).toBeVisible();
  await goBack(page);
  await expect(name).toHaveValue('Emma');
  await goBack(page);
  await expect(page.getByRole('alertdialog')).toContainText('isn’t saved yet');
});
