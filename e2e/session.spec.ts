import { expect, openAs, startAt, test } from './journey';

test('people who come back after a pause stay signed in', async ({ page, sandbox }) => {
  await startAt(page, sandbox, '2026-03-09T08:00');
  await openAs(page, sandbox, 'Emma Peeters', '/candidate/planning');
  await expect(page.getByRole('navigation')).toBeVisible();
  // The last request of the planning: any that came after the pause would renew the session before the reload does.
  await expect.poll(() => sandbox.requests).toContain('customersSubfunctionsGetBasicByIds');

  sandbox.clock.moveOn({ hours: 3 });
  await page.clock.setSystemTime(sandbox.clock.now());
  sandbox.requests.length = 0;
  await page.reload();
  await expect(page.getByRole('navigation')).toBeVisible();
  await expect(page).toHaveURL('/candidate/planning');
  expect(sandbox.requests.filter((request) => request === 'oauth/token')).toHaveLength(1);
});

test.describe('on a page of another origin than the backend', () => {
  test.use({ baseURL: 'http://localhost:4200' });

  test('a refused session ends, here and at the identity provider', async ({ page, sandbox }) => {
    await openAs(page, sandbox, 'Emma Peeters', '/candidate/planning');
    await expect(page.getByRole('navigation')).toBeVisible();

    sandbox.disturb('candidate/get', { status: 401, always: true });
    await page.reload();
    await expect.poll(() => sandbox.requests).toContain('oauth/revoke');
    await expect(page).toHaveURL('/login');
    expect(await page.evaluate(() => Object.keys(localStorage).filter((key) => key.startsWith('BX-')))).toEqual([]);
  });
});
