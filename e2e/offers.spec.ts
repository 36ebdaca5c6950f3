import { answer, expect, press, test } from './journey';

test.beforeEach(({ page }) => page.goto('/gallery?section=offers&language=en_BE'));

test('the price of a shift adds up, and another shift is a choice away', async ({ page }) => {
  await press(page, 'Three shifts');
  const dialog = page.locator('ion-modal').first();
  const shift = dialog.locator('bxs-row');
  await expect(shift).toContainText('Mon ');
  const first = await dialog.locator('brx-shared-candidate-cost-breakdown strong').innerText();
  await shift.getByRole('button').click();
  await page.getByRole('radio', { name: /Sun/ }).click();
  await expect(shift).toContainText('Sun ');
  await expect(dialog.locator('brx-shared-candidate-cost-breakdown strong')).not.toHaveText(first);
  await page.keyboard.press('Escape');

  await press(page, 'One shift');
  await expect(shift).toContainText('Mon ');
  await expect(shift.getByRole('button')).toHaveCount(0);
});

test('weeks worked before: each answer counts, and a second try stores what is left', async ({ page }) => {
  await press(page, 'Two people');
  const [emma, noah] = [page.locator('.card').first(), page.locator('.card').last()];
  const save = page.getByRole('button', { name: 'Save' });
  await expect(emma).toContainText('for 8 weeks');
  await expect(save).toBeEnabled();
  // What is stored may be wrong altogether.
  await emma.getByLabel('No').check();
  await expect(save).toBeDisabled();
  await emma.getByLabel('Weeks worked').fill('0');
  await expect(save).toBeEnabled();
  await noah.getByLabel('Yes').check();
  await expect(save).toBeDisabled();
  await noah.getByLabel('Weeks worked').fill('27');
  await expect(noah.getByRole('alert')).toContainText('26 weeks at most');
  await noah.getByLabel('Weeks worked').fill('12');
  await expect(noah.getByRole('alert')).toHaveCount(0);

  await save.click();
  await answer(page);
  await expect(noah.getByLabel('Weeks worked')).toHaveValue('12');
  await save.click();
  await expect(page.locator('output')).toHaveText('true');
});

test('only a customer who says that two jobs differ goes on', async ({ page }) => {
  await press(page, 'Similar job');
  const cards = page.locator('brx-shared-contract-card');
  await expect(cards.first()).toContainText('Freelance');
  await expect(cards.last()).toContainText('Temp work');
  await expect(page.getByRole('button', { name: 'Continue' })).toBeDisabled();
  await page.keyboard.press('Escape');
  await expect(page.locator('output')).toHaveText('false');
  await press(page, 'Similar job');
  await page.getByRole('checkbox').check();
  await press(page, 'Continue');
  await expect(page.locator('output')).toHaveText('true');
});
