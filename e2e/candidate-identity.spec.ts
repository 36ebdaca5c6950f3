import type { Page } from '@playwright/test';
import { expect, openAs, test } from './journey';

const at = (page: string) => `/candidate/account/personal-info/${page}`;
const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const picture = (name: string) => ({ name, mimeType: 'image/png', buffer: Buffer.from(name) });
const choose = (page: Page, side: number, name: string) =>
  page.locator('input[type=file]').nth(side).setInputFiles(picture(name));

test('a Dutch BSN declaration is saved, and its back replaced', async ({ page, sandbox }) => {
  const stored = () => sandbox.world.dossiers.candidate(1005).bsn;
  await openAs(page, sandbox, 'Priya Sharma', at('main'));
  await button(page, 'BSN declaration').click();
  await choose(page, 1, 'back.png');
  await expect(button(page, 'Save')).toBeDisabled();
  await choose(page, 0, 'front.png');
  await button(page, 'Save').click();
  await expect(button(page, 'BSN declaration')).toBeVisible();
  const { front, back } = stored();
  expect([front, back]).toEqual([expect.any(String), expect.any(String)]);

  await button(page, 'BSN declaration').click();
  await expect(button(page, 'Save')).toBeDisabled();
  await choose(page, 1, 'other.png');
  await button(page, 'Save').click();
  await expect.poll(() => stored().back).not.toBe(back);
  expect(stored().front).toBeTruthy();
});

test('a stored declaration that can’t be read is not sent away', async ({ page, sandbox }) => {
  const bsn = { isValidated: false, front: 'http://localhost:8888/files/gone.png', back: null };
  sandbox.world.dossiers.candidate(1005).bsn = bsn;
  await page.route('**/files/gone.png', (route) => route.fulfill({ status: 404 }));
  await openAs(page, sandbox, 'Priya Sharma', at('bsn-declaration'));
  await choose(page, 1, 'back.png');
  await button(page, 'Save').click();
  await expect(page.getByRole('alertdialog')).toBeVisible();
  expect(sandbox.world.dossiers.candidate(1005).bsn).toBe(bsn);
});

test('a French social security number is checked and saved with its proof', async ({ page, sandbox }) => {
  await openAs(page, sandbox, 'Camille Laurent', at('main'));
  await button(page, 'Sécurité sociale').click();
  const number = page.getByRole('textbox', { name: 'Numéro de sécurité sociale' });
  await number.fill('255081416802539');
  await expect(page.getByText('un chiffre semble faux')).toBeVisible();
  await number.fill('255081416802538');
  await expect(button(page, 'Enregistrer')).toBeDisabled();
  await choose(page, 0, 'carte.png');
  await button(page, 'Enregistrer').click();
  await expect(page.getByText('Numéro ajouté')).toBeVisible();
  expect(sandbox.world.candidate(1003).profile['nationalnr']).toBe('255081416802538');
  expect(await page.evaluate(() => JSON.stringify({ ...localStorage, ...sessionStorage }))).not.toContain(
    '25508141680',
  );
});
