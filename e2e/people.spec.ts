import { answer, expect, press, test } from './journey';

test('customers read what others say of a candidate', async ({ page }) => {
  await page.goto('/gallery?section=profile&language=en_BE');
  const history = page.locator('brx-candidate-jobhistory').first();
  await expect(history.locator('brx-review-card')).toHaveCount(3);
  await expect(history.locator('brx-review-card').first()).toContainText('Spätschicht');
  await press(history, 'Show history');
  await expect(page.locator('ion-modal').locator('brx-review-card')).toHaveCount(4);
  await expect(page.locator('ion-modal').locator('brx-review-card').last()).toContainText('Ohne Datum');
  await page.locator('ion-modal').getByTestId('back-button').click();
  await expect(page.locator('ion-modal')).toHaveCount(0);
  await expect(page.getByText('There are no reviews written by employers.')).toBeVisible();

  const scores = page.locator('brx-candidate-jobrating').first();
  await expect(scores.getByRole('listitem').first()).toContainText('Outstanding work');
  await expect(scores.getByRole('listitem').nth(1)).toContainText('Nearly always on time');
});

test('a review is shown to companies or hidden, and stays as it was when that fails', async ({ page }) => {
  await page.goto('/gallery?section=profile&language=en_BE');
  const [stored, failing] = [page.getByRole('switch').first(), page.getByRole('switch').last()];
  await stored.click();
  await expect(stored).not.toBeChecked();
  await failing.click();
  await answer(page);
  await expect(failing).not.toBeChecked();
});

test('a German tax number is checked once it has been typed', async ({ page }) => {
  await page.goto('/gallery?section=profile&language=en_BE');
  const field = page.getByLabel('Tax ID');
  await field.pressSequentially('12345');
  await expect(page.getByText('must be of format')).toHaveCount(0);
  await field.press('Tab');
  await expect(page.getByText('must be of format')).toBeVisible();
  await field.fill('12345678901');
  await expect(field).toHaveValue('12 345 678 901');
  await expect(page.getByText('must be of format')).toHaveCount(0);
});

test('a good rating needs a reason', async ({ page }) => {
  await page.goto('/gallery?section=function-rating&language=en_BE');
  const rating = page.locator('brx-candidate-function-rating').first();
  const result = page.locator('output');
  await expect(result).toContainText('"isValid": true');
  await rating.getByRole('button', { name: '5 out of 5 stars' }).press('Enter');
  await expect(result).toContainText('"isValid": false');
  await rating.getByRole('textbox').fill('Two summers behind the bar of a beach café by the sea.');
  await expect(result).toContainText('"isValid": true');
  await expect(page.getByText('Years in hair and beauty')).toBeVisible();
});

test('a customer names up to three qualities', async ({ page }) => {
  await page.goto('/gallery?section=qualities&language=en_BE');
  await press(page, 'Three chosen');
  await expect(page.getByLabel('Sorgfältig')).toBeDisabled();
  await page.getByLabel('Humor').uncheck();
  await page.getByLabel('Sorgfältig').check();
  await press(page, 'Save');
  await expect(page.getByRole('status')).toHaveText(/1,\s*4,\s*5/);

  await press(page, 'Not to be read');
  await press(page, 'Try again');
  await expect(page.getByLabel('Pünktlich')).toBeChecked();
  await page.keyboard.press('Escape');
  await expect(page.getByRole('status')).toContainText('cancel');
});
