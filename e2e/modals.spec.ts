import { expect, press, test } from './journey';

test.use({ contextOptions: { reducedMotion: 'no-preference' } });

test.beforeEach(({ page }) => page.goto('/gallery?section=modals'));

test('modals nest, give back their result and the focus', async ({ page }) => {
  const opener = page.getByRole('button', { name: 'Open a modal' });
  await opener.click();
  await expect(page.getByRole('dialog', { name: 'Modal 1' })).toBeVisible();
  await press(page, 'Open modal 2');
  await press(page, 'Save modal 2');
  await expect(page.getByText('Result of 2')).toBeVisible();

  // Escape closes the question first, then the modal below it.
  await press(page, 'Ask something');
  await expect(page.getByRole('alertdialog')).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(page.locator('ion-alert')).toHaveCount(0);
  await expect(page.getByText('No', { exact: true })).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(page.locator('ion-modal')).toHaveCount(0);
  await expect(page.getByText('Nothing')).toBeVisible();
  await expect(opener.or(opener.locator('button'))).toBeFocused();
});

test('the back button of the phone closes what lies on top', async ({ page }) => {
  await press(page, 'Open a modal');
  await expect(page.getByRole('button', { name: 'Save modal 1' })).toBeVisible();
  const goBack = () =>
    page.evaluate(() => {
      const answers: [number, () => void][] = [];
      const register = (priority: number, close: () => void) => answers.push([priority, close]);
      document.dispatchEvent(new CustomEvent('ionBackButton', { detail: { register } }));
      answers.sort(([one], [other]) => other - one)[0]?.[1]();
    });
  await goBack();
  await expect(page.getByText('Nothing')).toBeVisible();
  await expect(page.locator('ion-modal')).toHaveCount(0);
});

test('a tap beside a sheet closes it, a tap beside a modal does not', async ({ page }) => {
  await page.setViewportSize({ width: 1280, height: 800 });
  await press(page, 'Open a sheet');
  await page.locator('ion-modal ion-backdrop').click({ position: { x: 20, y: 20 } });
  await expect(page.getByText('Nothing')).toBeVisible();

  await press(page, 'Open a modal');
  const save = page.getByRole('button', { name: 'Save modal 1' });
  await page.locator('ion-modal ion-backdrop').click({ position: { x: 20, y: 20 } });
  await save.click();
  await expect(page.getByText('Result of 1')).toBeVisible();
});

test('a question with consequences tells names as they are, and takes only the confirmation for a yes', async ({
  page,
}) => {
  await page.goto('/gallery?section=modals&language=en_BE');
  const question = page.getByRole('button', { name: 'You didn’t work?' });
  await question.click();
  await expect(page.getByRole('dialog', { name: 'You didn’t work?' })).toBeVisible();
  await expect(page.getByText('Café <Zon & Zee>')).toBeVisible();
  await press(page, 'Cancel');
  await expect(page.getByText('false', { exact: true })).toBeVisible();
  await question.click();
  await press(page, 'Confirm');
  await expect(page.getByText('true', { exact: true })).toBeVisible();
  await press(page, 'Information');
  await expect(page.getByText('Ask <Emma> for it.')).toBeVisible();
});

test('an alert without a heading is called by what it says', async ({ page }) => {
  await press(page, 'Question');
  await expect(page.getByRole('alertdialog', { name: 'Do you want to withdraw?' })).toBeVisible();
});
