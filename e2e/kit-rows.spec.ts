import { expect, press, test } from './journey';

test.beforeEach(({ page }) => page.goto('/gallery?section=rows'));

test('a row opens wherever it is pressed, and what stands in it keeps its own press', async ({ page }) => {
  const row = page.locator('bxs-row').first();
  await row.getByText('12 jobs in hospitality').click({ force: true });
  await expect(page.getByText('Opened: Emma')).toBeVisible();
  await press(row, '€182.04');
  await expect(page.getByText('Opened: the price')).toBeVisible();
  await page.getByRole('button', { name: 'Invoices' }).press('Enter');
  await expect(page.getByText('Opened: invoices')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Not yours to open' })).toBeDisabled();
});

test('the arrow keys go through the parts of a page, and the chosen one comes into view', async ({ page }) => {
  const parts = page.getByRole('tablist');
  await parts.getByRole('tab', { name: 'Bio' }).press('ArrowRight');
  await expect(parts.getByRole('tab', { name: 'Berufserfahrung' })).toBeFocused();
  await page.keyboard.press('ArrowRight');
  await expect(page.getByText('Shown: skills')).toBeVisible();
  await page.keyboard.press('End');
  await expect(parts.getByRole('tab', { name: 'Arbeitspräferenzen' })).toBeInViewport({ ratio: 0.99 });
  await page.keyboard.press('ArrowRight');
  await expect(page.getByText('Shown: bio')).toBeVisible();
});
