import { expect, press, test } from './journey';

test('a time typed loosely is put in order, and the arrows step it', async ({ page }) => {
  await page.goto('/gallery?section=fields');
  const start = page.getByLabel('Start');
  await start.click();
  await page.keyboard.type('930');
  await expect(start).toHaveValue('930');
  await page.keyboard.press('Tab');
  await expect(start).toHaveValue('09:30');
  await start.press('ArrowUp');
  await expect(start).toHaveValue('09:35');
  await start.press('ArrowDown');
  await start.press('ArrowDown');
  await expect(start).toHaveValue('09:25');
});

test('the hours that a browser has a field for change half by half, and none is lost', async ({ page }) => {
  await page.goto('/gallery?section=shift-times');
  const start = page.getByTestId('slotFormContainer').first().getByLabel('From');
  await start.focus();
  // The browser writes AM and PM, where an hour that begins with 0 is no hour yet.
  await page.keyboard.type('0930p');
  await expect(start).toHaveValue('21:30');
  await Promise.all([page.keyboard.press('a'), page.keyboard.press('Backspace')]);
  await expect(start).toHaveValue('');
  await start.blur();
  await expect(start).toHaveValue('09:30');
});

test('an expense takes a comma and two decimals', async ({ page }) => {
  await page.goto('/gallery?section=fields');
  const expense = page.getByLabel('Expense');
  await expense.click();
  await page.keyboard.type('1,559');
  await expect(expense).toHaveValue('1.55');
  await page.keyboard.press('Backspace');
  await page.keyboard.press('Backspace');
  await page.keyboard.type('7');
  await expect(expense).toHaveValue('1.7');
  await expense.blur();
  await expect(expense).toHaveValue('1.70');
});

test('an option is found by typing and picked by key or tap', async ({ page }) => {
  await page.goto('/gallery?section=fields');
  const search = page.getByRole('combobox', { name: 'Language, with search' });
  await search.fill('fr');
  await search.press('ArrowDown');
  await search.press('Enter');
  await expect(search).toHaveValue('Français (FR)');

  const language = page.getByRole('combobox', { name: 'Language', exact: true });
  await language.click();
  await page.getByRole('option', { name: 'Deutsch' }).click();
  await expect(language).toHaveValue('Deutsch (DE)');
  await expect(page.getByRole('option')).toHaveCount(0);
});

test('a file goes from the empty box to the stored card, unless it is cancelled', async ({ page }) => {
  await page.goto('/gallery?section=upload');
  const box = page.locator('bxs-file-upload').first();
  const choose = async () => {
    const chooser = page.waitForEvent('filechooser');
    await press(box, 'Upload file');
    await (await chooser).setFiles({ name: 'diploma.pdf', mimeType: 'application/pdf', buffer: Buffer.from('pdf') });
  };
  await choose();
  await expect(box.getByRole('progressbar')).toHaveAttribute('aria-valuenow', '40');
  await press(box, 'Stop uploading');
  await choose();
  await press(page, 'Finish');
  await expect(box).toContainText('diploma.pdf');
});

test('each control marks that it is required and shows its error until it is mended', async ({ page }) => {
  await page.goto('/gallery?section=form');
  const form = page.locator('form');
  await expect(form.locator('.label-required')).toHaveCount(8);
  await expect(form.locator('[aria-invalid]')).toHaveCount(0);

  await press(page, 'Save');
  await expect(form.locator('[aria-invalid]')).toHaveCount(8);

  await page.getByLabel('Name').fill('Emma');
  await page.getByLabel('Street').fill('Kouter');
  await page.getByRole('combobox', { name: 'Country' }).click();
  await page.getByRole('option', { name: 'België' }).click();
  await page.getByLabel('Years of experience').fill('3');
  await page.getByLabel('Start').fill('9');
  await page.getByLabel('Remark').fill('On time');
  await page.getByText('Yes').click();
  await page.getByText('I agree').click();
  await expect(form.locator('[aria-invalid]')).toHaveCount(0);
});
