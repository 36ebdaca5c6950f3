import { button, expect, press, startAt, test } from './journey';

test.beforeEach(async ({ page, sandbox }) => {
  await startAt(page, sandbox, '2026-03-11T09:00:00+01:00');
  await page.goto('/gallery?section=vacancy-forms');
});

test('customers say what people must know, bring and have studied, whichever way they leave', async ({ page }) => {
  const form = page.locator('brx-job-create-candidate-requirement');
  const dialog = page.locator('ion-modal.show-modal').last();
  const open = (name: string) => form.getByRole('button', { name, exact: true }).click();
  await expect(form.getByText('Choose at least one language.')).toBeVisible();
  await open('Languages');
  await press(dialog, 'Add language');
  await dialog.getByRole('searchbox').fill('NIEDER');
  await expect(dialog.getByRole('button', { name: 'Deutsch' })).toHaveCount(0);
  await press(dialog, 'Niederländisch');
  await dialog.getByRole('radio', { name: 'Beginner level' }).check();
  await press(dialog, 'Confirm');
  await expect(dialog.getByText('Beginner level')).toBeVisible();
  await expect(page.locator('ion-modal.show-modal')).toHaveCount(1);
  // The key leaves like the arrow: nothing is lost.
  await page.keyboard.press('Escape');
  await expect(form.getByText('Niederländisch')).toBeVisible();
  await expect(form.getByText('Choose at least one language.')).toHaveCount(0);

  await open('Vehicle');
  await press(dialog, 'Bicycle');
  await press(dialog, 'Vehicle is preferred for the job');
  await press(dialog, 'Continue');
  await expect(form.getByText('Bicycle')).toBeVisible();

  await open('Minimum required education');
  await dialog.getByRole('radio', { name: 'Bachelor' }).click();
  await open('Main field');
  await dialog.getByRole('checkbox', { name: 'Gastgewerbe' }).check();
  await press(dialog, 'Continue');
  await dialog.getByRole('checkbox', { name: 'Küche' }).check();
  await press(dialog, 'Save');
  await expect(form.getByText('Küche')).toBeVisible();
  await expect(page.getByText('"educationFields": [ { "category": 1, "subcategory": 1 } ]')).toBeVisible();
});

test('a motive asks for what goes with it, and a new one starts afresh', async ({ page }) => {
  await press(page, 'Full');
  const form = page.locator('brx-job-create-motive');
  const initials = form.getByRole('textbox', { name: 'Initials' });
  await expect(initials).toHaveValue('JADU');
  const verdict = (isValid: boolean) => expect(page.getByText(`"isValid": ${isValid}`).last()).toBeVisible();
  await initials.fill('ab');
  await verdict(false);
  await initials.pressSequentially('cde');
  await expect(initials).toHaveValue('ABCD');
  await verdict(true);
  await press(form, 'Reason for hiring');
  await page.getByRole('radio', { name: 'Veranstaltung' }).click();
  await expect(initials).toHaveCount(0);
  await verdict(true);
});

test('lists that did not load can be asked for again', async ({ page }) => {
  await button(page, 'Fail').click();
  await press(page, 'Try again');
  await expect(button(page, 'Languages')).toBeVisible();
});
