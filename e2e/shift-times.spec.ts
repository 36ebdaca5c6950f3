import { devices } from '@playwright/test';
import { expect, press, test, turn } from './journey';

const { userAgent, viewport } = devices['iPhone 14'];
test.use({ userAgent, viewport, hasTouch: true });

test('the hours of a shift are set on a wheel', async ({ page }) => {
  await page.goto('/gallery?section=shift-times');
  const editor = page.locator('brx-hours-part').first();
  const wheel = page.locator('ion-modal.show-modal');

  await editor.getByRole('button', { name: 'To 23:30' }).press('Enter');
  for (const name of ['Hours', 'Minutes']) await expect(wheel.getByRole('slider', { name })).toBeVisible();
  await turn(wheel.locator('ion-picker-column').first(), '22');
  await press(wheel, 'OK');
  await expect(wheel).toBeHidden();
  await expect(editor.getByRole('button', { name: 'To 22:30' })).toBeFocused();
  await expect(editor.locator('.notes')).toContainText('5h30 work per person');
  await expect(editor.locator('.notes')).toContainText('no minimum break');

  await press(editor, 'To 22:30');
  await turn(wheel.locator('ion-picker-column').first(), '20');
  await press(wheel, 'Cancel');
  await expect(editor.getByRole('button', { name: 'To 22:30' })).toBeVisible();
});
