import { expect, press, test } from './journey';

test.beforeEach(({ page }) => page.goto('/gallery?section=rosters&language=en_BE'));

test('a week begins alike, until a day gets hours of its own', async ({ page }) => {
  const week = page.locator('bxs-specimen', { hasText: 'A week of a freelancer' });
  await press(week, 'Monday');
  const from = week.getByRole('textbox', { name: 'From' });
  await from.first().fill('09:00');
  await from.first().blur();
  await press(week, 'Friday');
  await expect(week.getByText('"dayOfWeek": "friday", "parts": [ { "start": 540')).toBeVisible();
  await expect(from).toHaveCount(1);

  await week.getByRole('switch', { name: 'The same hours every day' }).click();
  await expect(week.getByRole('heading', { name: 'Friday' })).toBeVisible();
  await from.last().fill('10:00');
  await from.last().blur();
  await expect(week.getByText('"start": 540')).toBeVisible();
  await expect(week.getByText('"start": 600')).toBeVisible();
  await week.getByRole('switch', { name: 'The same hours every day' }).click();
  await expect(week.getByText('"start": 600')).toHaveCount(0);
});

test('flexible hours say when they are too few', async ({ page }) => {
  const form = page.locator('brx-flexible-roster-form').first();
  await expect(form.getByText('A flexible schedule has at least 4 hours a week.')).toBeVisible();
  await form.getByLabel('Hours a week').fill('12');
  await expect(form.getByText('A flexible schedule has at least')).toHaveCount(0);
  await press(form, 'Working days');
  await page.getByRole('radio').last().click();
  await expect(page.getByText('"workWeekOption": "weekend"')).toBeVisible();
});
