import { button, expect, press, startAt, test } from './journey';

test.beforeEach(async ({ page, sandbox }) => {
  await startAt(page, sandbox, '2026-03-11T09:00:00+01:00');
  await page.goto('/gallery?section=days');
});

test('a day shows its jobs, says when it has none, and leads back to today', async ({ page }) => {
  const days = page.locator('brx-days');
  await press(days, 'Waiter');
  await expect(page.getByText('Opened: Waiter')).toBeVisible();
  await press(days, 'Friday 13 March, cancelled');
  await expect(days.getByRole('heading', { name: 'Friday 13 March' })).toBeVisible();
  await expect(days.getByText('Nothing on this day')).toBeVisible();
  await press(days, 'Look for work');
  await expect(page.getByText('Opened: search')).toBeVisible();
  await press(days, 'Today');
  await expect(days.getByRole('button', { name: 'Confirm hours' })).toBeVisible();
});

test('jobs that didn’t load can be asked for again', async ({ page }) => {
  await button(page, 'Fail').click();
  await page.locator('brx-days').getByRole('button', { name: 'Try again' }).click();
  await expect(page.getByRole('button', { name: 'Waiter' })).toBeVisible();
});

test('a document is read after a failure, and saved under its name', async ({ page }) => {
  await press(page, 'Fail once');
  const dialog = page.locator('ion-modal.show-modal');
  await expect(dialog.getByRole('button', { name: 'Save' })).toBeDisabled();
  await press(dialog, 'Try again');
  await expect(dialog.getByRole('img', { name: 'Your contract' })).toBeVisible();
  const download = page.waitForEvent('download');
  await press(dialog, 'Save');
  expect((await download).suggestedFilename()).toBe('Contract 3-2026.pdf');
});

test('a code is typed where there is no camera', async ({ page }) => {
  await press(page, 'Scan a code');
  await page.getByRole('textbox', { name: 'QR code' }).fill('tag-7');
  await button(page, 'Scan').click();
  await expect(page.getByText('Read: tag-7')).toBeVisible();
  await press(page, 'Scan a code');
  await button(page, 'Cancel').click();
  await expect(page.getByText('Read: nothing')).toBeVisible();
});

test('a job has no more days than it may, and a disabled form keeps its own', async ({ page }) => {
  const [open, disabled] = [0, 1].map((place) => page.locator('brx-choose-days').nth(place));
  for (const day of ['Thursday 12', 'Friday 13']) await press(open, `${day} March`);
  await expect(open.getByText('3 / 3')).toBeVisible();
  await expect(open.getByRole('button', { name: 'Saturday 14 March' })).toBeDisabled();
  await open.getByRole('button', { name: 'Friday 13 March' }).press('Enter');
  await expect(open.getByText('2 / 3')).toBeVisible();
  await expect(disabled.getByRole('button', { name: 'Wednesday 11 March, chosen' })).toBeDisabled();
});
