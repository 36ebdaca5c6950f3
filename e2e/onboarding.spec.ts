import { findBrokenRules } from './barriers';
import { expect, press, test } from './journey';

test('a newcomer chooses country, language and role, and sees what the app does', async ({ page }) => {
  await page.goto('/');
  await expect(page).toHaveURL('/onboarding/country-language');
  await page.getByRole('radio', { name: 'Belgium' }).check();
  await expect(page.getByRole('button', { name: 'Continue' })).toBeDisabled();
  await page.getByRole('radio', { name: 'Nederlands' }).check();
  await expect(page.getByRole('radio', { name: 'Duitsland' })).toBeVisible();
  await expect(page.getByRole('radio', { name: 'Nederlands' })).toBeChecked();

  await press(page, 'Verder');
  await page.getByRole('radio', { name: 'Ik wil werken' }).check();
  await page.getByRole('button', { name: 'Verder' }).last().click();
  await expect(page.getByTestId('info-slide')).toHaveCount(5);
  await press(page, 'Overslaan');
  await expect(page.getByTestId('btnRegister')).toBeVisible();
  await page.getByTestId('btnLogin').click();
  await expect(page.getByRole('button', { name: 'Inloggen om te werken' })).toBeVisible();

  await page.goto('/');
  await expect(page.getByRole('button', { name: 'Inloggen om te werken' })).toBeVisible();
});

test('slides opened without a role or a country lead back to the questions', async ({ page }) => {
  await page.goto('/onboarding/slides');
  await expect(page).toHaveURL('/onboarding/country-language');
  await expect(page.getByRole('radio', { name: 'Belgium' })).toBeVisible();

  await page.goto('/onboarding/domain');
  await page.getByRole('radio', { name: 'I want to work' }).check();
  await press(page, 'Continue');
  await expect(page).toHaveURL('/onboarding/country-language');
});

test('France is for the other brand, which offers nothing else', async ({ page }) => {
  await page.goto('/onboarding/country-language');
  await page.getByRole('radio', { name: 'France' }).check();
  await page.getByRole('radio', { name: 'Français' }).check();
  await press(page, 'Continuer');
  // Safari opens a window with a press, but none once the question has gone.
  await page.evaluate(() => {
    const open = window.open.bind(window);
    window.open = (...given) => (document.querySelector('ion-alert') ? open(...given) : null);
  });
  const shop = page.waitForEvent('popup');
  await press(page, 'Obtenir Ferrowa');
  await shop;
  await press(page, 'Continuer');
  await press(page, 'Autre pays');
  await expect(page).toHaveURL('/onboarding/country-language');

  await page.goto('/onboarding/country-language?brand=ferrowa');
  await expect(page.getByRole('radio', { name: 'France' })).toBeChecked();
  await expect(page.locator('input[name=country]')).toHaveCount(1);
});

for (const path of [
  'login',
  'onboarding/country-language',
  'registerdomainselect',
  'registercountryselect',
  'errors/no-network',
  'errors/something-went-wrong',
  'welcomecandidate',
])
  test(`people of all abilities can use ${path}`, async ({ page }) => {
    await page.addInitScript(() => localStorage.setItem('USER_notFirstTime', 'true'));
    await page.goto(`/${path}`);
    await expect(page.getByRole('button').first()).toBeVisible();
    expect(await findBrokenRules(page)).toEqual([]);
  });
