import { answer, expect, press, test } from './journey';

test.use({ contextOptions: { reducedMotion: 'no-preference' } });

test.beforeEach(({ page }) => page.goto('/gallery?section=flows'));

test('a flow keeps what was filled in below, asks before it is lost, and gives its result', async ({ page }) => {
  const opener = page.getByRole('button', { name: 'Order a badge' });
  await opener.click();
  const name = page.getByRole('textbox', { name: 'Name' });
  await expect(page.getByRole('dialog', { name: 'Whose badge?' })).toBeVisible();
  await name.fill('Emma');
  await page.getByRole('button', { name: 'Next' }).dblclick();
  await expect(page.getByRole('dialog', { name: 'Which colour?' })).toBeVisible();
  await expect(page.getByRole('heading', { name: 'Which colour?' })).toBeFocused();
  // The tab key goes round in the dialog, not through the screen below.
  for (const next of ['Back', 'Green', 'Yellow', 'Back']) {
    await page.keyboard.press('Tab');
    await expect(page.locator('ion-modal').getByRole('button', { name: next })).toBeFocused();
  }

  // Escape and the arrow go one step back, to the button that was pressed.
  await page.keyboard.press('Escape');
  await expect(page.getByRole('dialog', { name: 'Whose badge?' })).toBeVisible();
  await expect(name).toHaveValue('Emma');
  await expect(page.getByRole('button', { name: 'Next' })).toBeFocused();

  // Whoever stays after all goes on typing.
  await name.focus();
  await page.keyboard.press('Escape');
  const question = page.getByRole('alertdialog');
  await expect(question).toContainText('isn’t saved yet');
  await press(question, 'Stay');
  await expect(name).toHaveValue('Emma');
  await expect(name).toBeFocused();

  await press(page, 'Next');
  await press(page, 'Green');
  await press(page, 'Order it');
  await expect(page.getByText('Green for Emma')).toBeVisible();
  await expect(page.locator('ion-modal')).toHaveCount(0);
  await expect(opener.or(opener.locator('button'))).toBeFocused();
});

test('back on the first step ends a flow', async ({ page }) => {
  await press(page, 'Order a badge');
  await page.getByTestId('back-button').click();
  await expect(page.getByText('Cancelled')).toBeVisible();

  await press(page, 'Order a badge');
  await page.getByRole('textbox', { name: 'Name' }).fill('Emma');
  await page.getByTestId('back-button').click();
  await answer(page, 'Leave');
  await expect(page.locator('ion-modal')).toHaveCount(0);
});
