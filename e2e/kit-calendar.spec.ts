import { findBrokenRules } from './barriers';
import { expect, press, startAt, swipe, test } from './journey';

test.beforeEach(({ page, sandbox }) => startAt(page, sandbox, '2026-03-11T09:00:00+01:00'));

for (const brand of ['brellix', 'ferrowa'])
  test(`people of all abilities can use the calendar in ${brand}`, async ({ page }) => {
    await page.goto(`/gallery?section=dates&brand=${brand}&language=fr_FR`);
    await expect(page.locator('bxs-calendar').first()).toBeVisible();
    expect(await findBrokenRules(page, '.body')).toEqual([]);
  });

test.describe('by touch', () => {
  test.use({ hasTouch: true });

  test('a swipe turns the week, and chooses no day', async ({ page }) => {
    await page.goto('/gallery?section=dates');
    const strip = page.locator('bxs-calendar').first();
    await swipe(page, strip.getByRole('grid'), -180);
    await expect(page.getByText('Mon Mar 16 2026')).toBeVisible();
    await expect(strip.getByRole('gridcell', { selected: true })).toHaveCount(0);
    await strip.getByRole('button', { name: 'Friday 20 March' }).tap();
    await expect(strip.getByRole('button', { name: 'Friday 20 March, chosen' })).toBeVisible();
  });
});

test('days are chosen by keyboard, over the end of the month', async ({ page }) => {
  await page.goto('/gallery?section=dates');
  const month = page.locator('bxs-calendar').nth(2);
  await month.getByRole('button', { name: 'Thursday 12 March, chosen' }).focus();
  for (const key of ['PageDown', 'Home', 'ArrowUp', 'ArrowRight']) await page.keyboard.press(key);
  await expect(month.getByRole('button', { name: 'Tuesday 31 March' })).toBeFocused();
  await page.keyboard.press('Enter');
  await expect(month.getByRole('button', { name: 'Tuesday 31 March, chosen' })).toBeFocused();
  await expect(month.getByText('3 / 5')).toBeVisible();
});

test('a date far away is picked and handed to the form as a day', async ({ page }) => {
  await page.goto('/gallery?section=dates');
  await press(page, 'Valid until');
  const dialog = page.locator('ion-modal.show-modal');
  await expect(dialog.getByRole('button', { name: 'OK' })).toBeDisabled();
  await dialog.getByLabel('Year').selectOption('2036');
  await dialog.getByLabel('Month', { exact: true }).selectOption('February');
  await press(dialog, 'Friday 29 February');
  await press(dialog, 'OK');
  await expect(page.getByRole('button', { name: /^Valid until.*29\/02\/2036/ })).toBeVisible();
  await expect(page.getByText('2036-02-29')).toBeVisible();
});

test('the week picker goes from week to week and picks days of one week', async ({ page }) => {
  await page.goto('/gallery?section=dates');
  const picker = page.locator('bxs-date-range-picker');
  const week = picker.getByTestId('btnPicker');
  const dot = picker.locator('.filtered');
  await expect(week).toHaveText('Week 11');
  await expect(page.getByText('Mon Mar 09 2026 Sun Mar 15 2026')).toBeVisible();

  await press(picker, 'Previous week');
  await expect(week).toHaveText('Week 10');
  await expect(page.getByText('Mon Mar 02 2026 Sun Mar 08 2026')).toBeVisible();
  await expect(dot).toHaveCount(0);

  await week.click();
  const calendar = page.locator('ion-popover');
  await press(calendar, 'Previous month');
  await expect(calendar.getByRole('button', { name: 'Sunday 8 February' })).toBeDisabled();
  await expect(calendar.getByRole('button', { name: 'Monday 9 February' })).toBeEnabled();
  await press(calendar, 'Next month');
  await press(calendar, 'Monday 16 March');
  await press(calendar, 'Wednesday 18 March');
  await expect(calendar).toBeHidden();
  await expect(week).toHaveText('Week 12');
  await expect(page.getByText('Mon Mar 16 2026 Wed Mar 18 2026')).toBeVisible();
  await expect(dot).toBeVisible();

  await week.click();
  await press(calendar, 'Friday 20 March');
  await page.keyboard.press('Escape');
  await expect(page.getByText('Fri Mar 20 2026 Fri Mar 20 2026')).toBeVisible();
});
