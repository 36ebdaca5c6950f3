import type { Page } from '@playwright/test';
import { expect, openAs, startAt, test } from './journey';

const isAt = (page: Page, name: string) => expect(page.getByRole('dialog', { name })).toBeVisible();
const next = (page: Page) => page.getByRole('button', { name: 'Doorgaan' });
const goBack = (page: Page) => page.evaluate(() => history.back());

test('a customer makes a job, is told what is missing, goes back and on, and sends it', async ({ page, sandbox }) => {
  await startAt(page, sandbox, '2026-03-09T14:07+01:00');
  await openAs(page, sandbox, 'Sofie Claes', '/customer/home');
  await page.getByRole('button', { name: 'Maak een job' }).click();
  await page.getByRole('button', { name: 'Een nieuwe job' }).click();
  await isAt(page, 'Nieuwe job');
  await expect(next(page)).toBeDisabled();
  await expect(page.getByText('Kies wat voor werk het is.')).toBeVisible();
  await page.getByRole('radio').first().check();
  // An impatient tap leads no further than one page.
  await next(page).dblclick();
  await isAt(page, 'Vereisten');
  await next(page).click();

  await isAt(page, 'Wanneer is het werk?');
  await page.getByRole('radio', { name: 'Korte job' }).check();
  await expect(next(page)).toBeDisabled();
  await page.getByRole('button', { name: 'donderdag 12 maart' }).click();
  await page.getByRole('button', { name: 'vrijdag 13 maart' }).click();
  await next(page).click();
  await isAt(page, 'Shift wijzigen');
  await next(page).click();
  await isAt(page, 'Overzicht van de job');
  await expect(page.getByText('vr 13 mrt')).toBeVisible();

  // The browser, the keyboard and the arrow lead back the same way.
  await goBack(page);
  await isAt(page, 'Shift wijzigen');
  await page.keyboard.press('Escape');
  await isAt(page, 'Wanneer is het werk?');
  await expect(page.getByText('2 / 31')).toBeVisible();
  await page.getByTestId('back-button').click();
  await isAt(page, 'Vereisten');
  await goBack(page);
  await isAt(page, 'Nieuwe job');
  await expect(page.getByRole('radio').first()).toBeChecked();

  const question = page.getByRole('alertdialog');
  await page.getByRole('button', { name: 'Annuleren' }).click();
  await question.getByRole('button', { name: 'Annuleren' }).click();
  await expect(question).toHaveCount(0);
  for (const name of ['Vereisten', 'Wanneer is het werk?', 'Shift wijzigen', 'Overzicht van de job']) {
    await next(page).click();
    await isAt(page, name);
  }
  const jobs = sandbox.world.jobs.list.length;
  await page.getByRole('button', { name: 'Alle geschikte kandidaten uitnodigen' }).click();
  await isAt(page, 'Job verstuurd');
  expect(sandbox.world.jobs.list.slice(jobs)).toMatchObject([{ shifts: [{ at: '2026-03-12' }, { at: '2026-03-13' }] }]);
  await page.getByRole('button', { name: 'Job delen' }).click();
  await expect(question).toContainText(/12-3-2026.*\/nl_BE\/appurl\/job-\d+-2001/s);
  await question.getByRole('button', { name: 'OK' }).click();
  await expect(question).toHaveCount(0);
  await goBack(page);
  await expect(page.locator('ion-modal')).toHaveCount(0);
  await expect(page).toHaveURL('/customer/home');
});

test('a French customer looks for a freelancer, goes back to the job and on again', async ({ page, sandbox }) => {
  await startAt(page, sandbox, '2026-03-09T14:07+01:00');
  await openAs(page, sandbox, 'Julien Mercier', '/customer/home');
  const goOn = () => page.getByRole('button', { name: 'Continuer' }).click();
  await page.getByRole('button', { name: 'Créer un job' }).click();
  await page.getByRole('button', { name: 'Comme un job précédent' }).click();
  await page
    .getByRole('button', { name: /^Un coup de main/ })
    .first()
    .click();
  await page.getByRole('checkbox').check();
  await goOn();
  await isAt(page, 'Profil recherché');
  await goOn();
  await isAt(page, 'Modifier le créneau');
  await expect(page.getByText('Choisissez au moins un jour.')).toBeVisible();
  await page.getByRole('button', { name: 'jeudi 12 mars' }).click();
  await goOn();
  await expect(page.getByText('jeu. 12 mars')).toBeVisible();
  await goOn();
  await isAt(page, 'Tarif horaire');
  const fee = page.locator('brx-fee-per-hour-picker input');
  await fee.fill('30');

  for (const name of ['Modifier le créneau', 'Modifier le créneau', 'Profil recherché', 'Nouveau job']) {
    await goBack(page);
    await isAt(page, name);
  }
  for (const name of ['Profil recherché', 'Modifier le créneau', 'Modifier le créneau', 'Tarif horaire']) {
    await goOn();
    await isAt(page, name);
  }
  await expect(fee).toHaveValue('30');
});

test('a link to a new job offers the earlier ones, wherever it is opened', async ({ page, sandbox }) => {
  await openAs(page, sandbox, 'Sofie Claes', '/gallery?section=links');
  await page.getByLabel('Another link').fill('createvacancy');
  await page.getByRole('button', { name: 'Open', exact: true }).click();
  await isAt(page, 'Kies een eerdere job');
  await page.getByTestId('back-button').click();
  await expect(page.getByRole('button', { name: 'Maak een job' })).toBeVisible();
});
