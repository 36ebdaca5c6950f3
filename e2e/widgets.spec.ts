import { writeFile } from 'node:fs/promises';
import { answer, button, expect, openAs, press, test } from './journey';

test('people choose from lists', async ({ page }) => {
  await page.goto('/gallery?section=lists');
  // The open list has a status of its own.
  const chosen = page.locator('output');
  await button(page, 'Function').click();
  await expect(page.getByRole('radio', { name: 'Waiter' })).toBeChecked();
  await page.getByRole('searchbox', { name: 'Search' }).fill('SHELF');
  await expect(page.getByRole('radio')).toHaveText(['Shelf stacker']);
  await page.getByRole('radio', { name: 'Shelf stacker' }).click();
  await expect(chosen).toHaveText('Shelf stacker');

  // With large type each window is low.
  await page.setViewportSize({ width: 320, height: 256 });
  await press(page, 'Function, confirmed');
  await expect(page.getByRole('radio', { name: 'Kitchen help' })).toBeDisabled();
  await page.getByRole('radio', { name: 'Barista' }).click();
  await press(page, 'Back');
  await expect(chosen).toHaveText('Barista');

  await page.setViewportSize({ width: 390, height: 844 });
  await press(page, 'Several functions');
  await expect(page.getByRole('button', { name: 'Save' })).toBeDisabled();
  await page.getByLabel('Barista').click();
  await page.getByLabel('Shelf stacker').click();
  await press(page, 'Save');
  await expect(chosen).toHaveText('Barista, Shelf stacker');

  await press(page, 'Country');
  await expect(page.getByRole('radio', { name: 'Belgium' })).toBeChecked();
  await page.keyboard.press('Escape');
  await expect(chosen).toHaveText('Nothing');
});

test('people type a code, a new password and a phone number', async ({ page }) => {
  await page.goto('/gallery?section=widgets');
  const result = page.getByRole('status');
  await page.getByLabel('Digit 1').focus();
  await page.keyboard.type('04711');
  await expect(result).toHaveText('"04711"');

  const password = page.getByRole('textbox', { name: 'Password' });
  await password.fill('Secret12');
  await expect(result).toHaveText('true');
  await press(page, 'Show password');
  await expect(password).toHaveAttribute('type', 'text');

  const phone = page.getByLabel('Phone number', { exact: true });
  await phone.fill('+32 4701');
  await expect(page.getByRole('alert')).toHaveText('This number is too short. Please complete it.');
  await press(page, 'Country: BE');
  await page.getByRole('searchbox').fill('nether');
  await expect(page.getByRole('radio', { name: 'Belgium' })).toHaveCount(0);
  await page.getByRole('radio', { name: 'Netherlands +31' }).click();
  await expect(phone).toHaveValue('+31 4701');
});

test('a file is chosen, uploaded, viewed and removed', async ({ page }, info) => {
  await page.goto('/gallery?section=display');
  /** From the disk: to hand over a large one takes seconds. */
  const choose = async (name: string, content: string | Buffer) => {
    const path = info.outputPath(name);
    await writeFile(path, content);
    const dialog = page.waitForEvent('filechooser');
    await press(page, 'Upload a file');
    await (await dialog).setFiles(path);
  };
  await expect(page.getByRole('img', { name: 'Your contract' })).toBeVisible();
  await choose('large.png', Buffer.alloc(10 * 1024 * 1024));
  await expect(page.getByRole('alertdialog')).toContainText('larger than 10 MB');
  await answer(page);

  await choose('draft.png', 'no picture');
  await expect(page.getByText('draft.png')).toBeVisible();
  await press(page, 'Fail to upload it');
  await choose('diploma.png', 'no picture');
  await button(page, 'Upload it').click();
  await press(page, 'Options for this file');
  await press(page, 'View');
  await expect(page.getByText('opens outside the app')).toBeVisible();
  await page.getByTestId('back-button').click();
  await press(page, 'Options for this file');
  await press(page, 'Delete');
  await expect(page.getByRole('button', { name: 'Upload a file' })).toBeVisible();
});

test('the success screen leads home when nobody knows any more what was done', async ({ page, sandbox }) => {
  await openAs(page, sandbox, 'Emma Peeters', '/candidate/success');
  await expect(page).toHaveURL('/candidate/home');
});

test('the wheel for month and year has a button that closes it', async ({ page }) => {
  await page.goto('/gallery?section=lists');
  const picker = page.locator('ion-datetime');
  const confirm = picker.getByText('Confirm');
  await expect(picker.getByText('Cancel')).toBeVisible();
  for (const _ of ['once', 'and again']) {
    await press(picker, 'Show year picker');
    await expect(confirm).toHaveCount(1);
    await confirm.click();
    await expect(confirm).toHaveCount(0);
  }
});
