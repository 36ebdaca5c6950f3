import type { Page } from '@playwright/test';
import type { Sandbox } from '../sandbox/sandbox';
import type { Hired } from '../sandbox/world/work/days';
import { confirmDay, disagree, dispute } from '../sandbox/world/work/timesheets';
import type { ApiReview } from '../src/app/api/core/models/reviews';
import { answer, expect, monday, openAs, picture, test } from './journey';
import { asOnPhone, push, tapPush } from './phone';
import { hugo, julien, workedDays } from './worked-days';

const press = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).locator('visible=true').first().click();
const steps = (page: Page) => page.locator('brx-timesheet-bucket-container').last();
const billed = ({ world }: Sandbox) => world.invoices.at(-1);

/** From seven to one with half an hour's break, and a taxi. */
function handIn(sandbox: Sandbox) {
  const [day] = workedDays(sandbox);
  const expenses = [{ amount: 38.5, description: 'Taxi', receipts: [] }];
  confirmDay(sandbox.world, day, { parts: [{ start: 420, stop: 780, break: 30 }], expenses });
  return day;
}

const reviewOf = ({ job }: Hired, score: number, createdAt: string): ApiReview => ({
  id: score,
  customerId: job.customer.id,
  functionId: job.subfunction.function.id,
  negotiationId: null,
  score,
  createdAt,
  type: 'Customer',
  feedback: null,
  traits: [],
  scoreQuality: score,
  scorePunctuality: score,
  scoreCustomerFriendly: score,
  scoreProfessionalism: score,
  scoreMotivation: score,
});

test('a freelancer confirms one day and says of the other that it fell away', async ({ page, sandbox }) => {
  const [sunday, saturday] = workedDays(sandbox, 2);
  await openAs(page, sandbox, hugo, '/candidate/timesheet/list');
  await page.getByRole('button', { name: 'Ateliers Lumière' }).last().click();
  await expect(steps(page)).toContainText('5h au total');
  sandbox.disturb('candidateContractDaysConfirm', { status: 500 });
  await press(page, 'Confirmer');
  await answer(page);
  expect(sunday.hire.sheet).toBeUndefined();
  await press(page, 'Confirmer');
  await expect(page).toHaveURL('/candidate/timesheet/list');
  expect(sunday.hire.sheet).toMatchObject({ hasWorked: true, expenses: [] });

  await press(page, 'Ateliers Lumière');
  await press(page, 'Je n’ai pas travaillé');
  const question = page.locator('brx-confirm-modal');
  await question.getByRole('button', { name: 'Pas maintenant' }).click();
  await expect(question).toHaveCount(0);
  expect(saturday.hire.sheet).toBeUndefined();
  await press(page, 'Je n’ai pas travaillé');
  await question.getByRole('button', { name: 'Je n’ai pas travaillé' }).click();
  await expect(page).toHaveURL('/candidate/home');
  expect(saturday.hire.sheet).toMatchObject({ hasWorked: false });
});

test('a night with a taxi is handed in, and leaves nothing behind in the next day', async ({ page, sandbox }) => {
  const [sunday, saturday] = workedDays(sandbox, 2);
  await openAs(page, sandbox, hugo, '/candidate/timesheet/list');
  await page.getByRole('button', { name: 'Ateliers Lumière' }).last().click();
  await press(page, 'Modifier les heures');
  await page.getByLabel('De', { exact: true }).fill('23:00');
  // A reload would leave only the planned hours.
  const question = page.waitForEvent('dialog');
  void page.evaluate(() => location.reload());
  await (await question).dismiss();
  await page.getByLabel('À', { exact: true }).fill('02:00');
  // At once: what was typed last counts, too.
  await press(page, 'Utiliser ces heures');
  await expect(steps(page)).toContainText('23:00 – 02:00');
  await expect(steps(page)).toContainText('3h au total');

  await press(page, 'Ajouter des frais');
  await page.getByLabel('Montant').fill('38,50');
  await page.getByLabel('Description').fill('Taxi');
  await expect(page.getByRole('button', { name: 'Ajouter les frais' })).toBeDisabled();
  await page.locator('input[type=file]').first().setInputFiles(picture('taxi.png'));
  await press(page, 'Ajouter les frais');
  await expect(steps(page)).toContainText('1 justificatif');
  await press(page, 'Confirmer');
  await expect(page).toHaveURL('/candidate/timesheet/list');
  expect(sunday.hire.worked).toMatchObject([{ start: 1380, stop: 1560 }]);
  expect(sunday.hire.sheet!.expenses).toMatchObject([{ amount: 38.5, receipts: [expect.any(String)] }]);

  await press(page, 'Ateliers Lumière');
  await expect(steps(page)).toContainText('7h30 au total');
  await expect(steps(page)).not.toContainText('Taxi');
  await press(page, 'Confirmer');
  await expect(page).toHaveURL('/candidate/home');
  expect(saturday.hire.sheet).toMatchObject({ hasWorked: true, expenses: [] });
});

test('a receipt that can’t be replaced stays, and the expense can be kept', async ({ page, sandbox }) => {
  workedDays(sandbox);
  await openAs(page, sandbox, hugo, '/candidate/timesheet/list');
  await press(page, 'Ateliers Lumière');
  await press(page, 'Ajouter des frais');
  await page.getByLabel('Montant').fill('38,50');
  await page.getByLabel('Description').fill('Taxi');
  const receipt = page.locator('input[type=file]').first();
  await receipt.setInputFiles(picture('taxi.png'));
  const keep = page.getByRole('button', { name: 'Ajouter les frais' });
  await expect(keep).toBeEnabled();
  await page.route('**/*', (route) => (route.request().method() === 'POST' ? route.abort() : route.fallback()));
  await receipt.setInputFiles(picture('other.png'));
  await answer(page);
  await page.unrouteAll();
  await keep.click();
  await expect(steps(page)).toContainText('1 justificatif');
  await steps(page).getByText('Taxi').click();
  await press(page, 'Modifier');
  await expect(page.getByText('taxi.png')).toBeVisible();
});

test('an expense that is given up while its receipt is on its way leaves the day as it is', async ({
  page,
  sandbox,
}) => {
  workedDays(sandbox);
  await openAs(page, sandbox, hugo, '/candidate/timesheet/list');
  await press(page, 'Ateliers Lumière');
  await press(page, 'Ajouter des frais');
  const day = page.url().replace(/expense.*/, '');
  await page.getByLabel('Montant').fill('38,50');
  await page.getByLabel('Description').fill('Taxi');
  let arrive = () => {};
  const arrival = new Promise<void>((resolve) => (arrive = resolve));
  await page.route('**/temporaryfiles', async (route) => {
    await arrival;
    await route.fallback();
  });
  await page.locator('input[type=file]').first().setInputFiles(picture('taxi.png'));
  await press(page, 'Ajouter les frais');
  await page.getByTestId('back-button').last().click();
  await expect(page.getByRole('alertdialog')).toBeVisible();
  arrive();
  await expect(page.locator('bxs-file-upload [role=progressbar]')).toHaveCount(0);
  await answer(page, 'Quitter');
  await expect(page).toHaveURL(day.replace(/\/$/, ''));
  await expect(steps(page)).toContainText('Ajouter des frais');
  await expect(steps(page)).not.toContainText('Taxi');
});

test('a customer pays what the screen says: hours, expenses and tip, less a discount', async ({ page, sandbox }) => {
  const day = handIn(sandbox);
  sandbox.world.dossiers.customer(day.job.customer.id).credit = 0;
  const { reviews } = sandbox.world.dossiers.candidate(day.candidate.id);
  reviews.push(reviewOf(day, 5, '2025-11-04'), reviewOf(day, 2, '2026-02-12'));
  await openAs(page, sandbox, julien, '/customer/timesheet/list');
  await press(page, hugo);
  await expect(page.getByRole('img', { name: '2 sur 5 étoiles' })).toBeVisible();
  const total = page.locator('brx-dumb-invoice-breakdown tfoot');
  await expect(total).toContainText('192,50');
  const more = page.getByRole('button', { name: '5 euros de plus' });
  await more.click();
  await more.click();
  await expect(total).toContainText('202,50');
  await press(page, /code/i);
  await page.getByRole('textbox', { name: /code/i }).fill(sandbox.world.discounts[0].code);
  await press(page, /Appliquer|Utiliser/);
  await expect(total).toContainText('177,50');

  // A dispute takes no code: what it costs is what the invoice says. The code stays, in case there is no dispute after all.
  await press(page, 'Modifier les heures');
  await page.getByLabel('À', { exact: true }).fill('12:00');
  await press(page, 'Utiliser ces heures');
  await expect(total).toContainText('174,50');
  await expect(page.getByText('Les codes de réduction comptent')).toBeVisible();
  await press(page, 'Modifier les heures');
  await press(page, 'Recommencer');
  await press(page, 'Utiliser ces heures');
  const hasWorked = page.getByRole('switch', { name: 'a travaillé ce jour-là' });
  await hasWorked.click();
  await hasWorked.click();
  await expect(total).toContainText('177,50');
  await expect(page.locator('brx-customer-discount-card')).toHaveCount(1);

  // Meanwhile a colleague has objected, and the freelancer has answered with another hour and without the taxi.
  dispute(sandbox.world, day, { hasWorked: true, comment: '', expenses: [] });
  disagree(sandbox.world, day, { parts: [{ start: 420, stop: 840, break: 30 }], expenses: [] });
  await press(page, 'Approuver');
  await expect(page.getByRole('alertdialog')).toContainText('Quelque chose a changé');
  await answer(page, 'OK');
  await expect(steps(page)).toContainText('07:00 – 14:00');
  await expect(total).toContainText('167,00');
  await press(page, 'Approuver');
  await expect(page).toHaveURL('/customer/home');
  expect(billed(sandbox)).toMatchObject({ negotiation: day, work: 182, tip: 10, expenses: 0, credit: 25 });
});

test('a customer whose credit is gone meanwhile reads the new price before they pay', async ({ page, sandbox }) => {
  const day = handIn(sandbox);
  const dossier = sandbox.world.dossiers.customer(day.job.customer.id);
  dossier.credit = 40;
  await openAs(page, sandbox, julien, `/customer/timesheet/${day.id}`);
  const total = page.locator('brx-dumb-invoice-breakdown tfoot');
  await expect(total).toContainText('152,50');
  dossier.credit = 0;
  await press(page, 'Approuver');
  await expect(page.getByRole('alertdialog')).toContainText('Le prix a changé');
  await answer(page, 'OK');
  await expect(total).toContainText('192,50');
  await expect(page.locator('brx-customer-discount-card')).toHaveCount(0);
  await press(page, 'Approuver');
  await expect(page).toHaveURL('/customer/home');
  expect(billed(sandbox)).toMatchObject({ negotiation: day, credit: 0 });
});

test('a colleague can use credit that this payment doesn’t need', async ({ page, sandbox }) => {
  const day = handIn(sandbox);
  const dossier = sandbox.world.dossiers.customer(day.job.customer.id);
  dossier.credit = 400;
  await openAs(page, sandbox, julien, `/customer/timesheet/${day.id}`);
  await expect(page.locator('brx-customer-discount-card')).toContainText('207,50');
  dossier.credit = 300;
  await press(page, 'Approuver');
  await expect(page).toHaveURL('/customer/home');
  expect(billed(sandbox)).toMatchObject({ negotiation: day, credit: 192.5 });
});

test('expenses are disputed, corrected and accepted, with both sides on screen', async ({
  page,
  sandbox,
  browser,
  baseURL,
}) => {
  const day = handIn(sandbox);
  const context = await browser.newContext({ baseURL });
  const other = await context.newPage();
  await other.clock.install({ time: monday });
  await openAs(page, sandbox, julien, `/customer/timesheet/${day.id}`);
  await openAs(other, sandbox, hugo, '/candidate/home');

  await page.locator('summary', { hasText: 'Taxi' }).click();
  await press(page, 'Contester');
  await page.getByRole('textbox', { name: 'Motif' }).fill('Le dernier train roulait encore.');
  await page.locator('brx-customer-timesheet-expense').getByRole('button', { name: 'Contester' }).click();
  await expect(page.locator('brx-dumb-invoice-breakdown tfoot')).toContainText('154,00');
  await page.locator('ion-footer').getByRole('button', { name: 'Contester' }).click();
  await expect(page).toHaveURL('/customer/home');

  await other.goto(`/candidate/timesheet/dispute/${day.id}`);
  await expect(steps(other)).toContainText('Le dernier train roulait encore.');
  await press(other, 'Contester');
  const confirm = other.getByRole('button', { name: 'Confirmer' });
  await expect(confirm).toBeDisabled();
  await expect(other.getByText('Ouvre d’abord les frais contestés')).toBeInViewport();
  await other.locator('summary', { hasText: 'Taxi' }).last().click();
  await press(other, 'Modifier');
  await other.getByLabel('Montant').fill('30');
  await other.locator('input[type=file]').first().setInputFiles(picture('taxi.png'));
  await press(other, 'Enregistrer');
  await confirm.click();
  await expect(other).toHaveURL('/candidate/home');
  expect(day.hire.sheet).toMatchObject({ expenses: [{ amount: 30 }], wasDisputed: true });

  await page.goto('/customer/timesheet/list');
  await expect(page.getByText('De retour après votre contestation')).toBeVisible();
  await press(page, hugo);
  await press(page, 'Approuver');
  await expect(page).toHaveURL('/customer/home');
  expect(billed(sandbox)).toMatchObject({ negotiation: day, work: 154, expenses: 30 });
  await context.close();
});

test('words alone reach the other side, and so does the answer to them', async ({ page, sandbox }) => {
  const day = handIn(sandbox);
  await openAs(page, sandbox, julien, '/customer/timesheet/list');
  await press(page, hugo);
  await press(page, 'Modifier les heures');
  await page.getByRole('textbox', { name: 'Commentaire' }).fill('Vous êtes parti plus tôt.');
  await page.goBack();
  await answer(page, 'Rester');
  await press(page, 'Utiliser ces heures');
  await page.locator('ion-footer').getByRole('button', { name: 'Contester' }).click();
  await expect(page).toHaveURL('/customer/home');
  expect(day.hire.sheet!.dispute).toMatchObject({ comment: 'Vous êtes parti plus tôt.' });
  await page.goto(`/customer/timesheet/${day.id}`);
  await expect(steps(page)).toContainText('Hugo Moreau doit encore répondre');

  await openAs(page, sandbox, hugo, `/candidate/timesheet/dispute/${day.id}`);
  await expect(steps(page)).toContainText('Vous êtes parti plus tôt.');
  await press(page, 'Contester');
  await page.getByRole('textbox', { name: 'Ta réponse' }).fill('Non, le camion est parti à une heure.');
  await press(page, 'Confirmer');
  await expect(page).toHaveURL('/candidate/home');

  await openAs(page, sandbox, julien, `/customer/timesheet/${day.id}`);
  await expect(steps(page)).toContainText('Non, le camion est parti à une heure.');
  await press(page, 'Approuver');
  await expect(page).toHaveURL('/customer/home');
  await page.goto(`/customer/timesheet/${day.id}`);
  await expect(steps(page)).toContainText('Approuvé le');
  await expect(page.locator('brx-dumb-invoice-breakdown tfoot')).toContainText('192,50');
});

test('a notification opens a second day, and neither takes anything of the other', async ({ page, sandbox }) => {
  const [sunday, saturday] = workedDays(sandbox, 2);
  for (const day of [sunday, saturday]) confirmDay(sandbox.world, day);
  await asOnPhone(page);
  await openAs(page, sandbox, julien, '/');
  await expect(page).toHaveURL('/customer/home');
  await tapPush(page, push('timesheets', {}));
  // The home below names Hugo, too.
  await page.locator('brx-timesheet-list').getByRole('button', { name: hugo }).last().click();
  await press(page, '5 euros de plus');
  await press(page, 'Modifier les heures');
  await page.getByLabel('À', { exact: true }).fill('11:00');

  await tapPush(page, push('timesheets', { data: saturday.id }));
  await expect(page).toHaveURL(`/customer/timesheet/${saturday.id}`);
  await expect(steps(page)).toContainText('sam. 7 mars');
  await press(page, '5 euros de plus');
  await press(page, '5 euros de plus');
  await press(page, 'Approuver');
  await expect(page).toHaveURL(`/customer/timesheet/${sunday.id}/edit-hours`);
  expect(saturday.hire).toMatchObject({ tip: 10, sheet: { approvedAt: expect.any(Date) } });

  await press(page, 'Utiliser ces heures');
  await expect(steps(page)).toContainText('07:00 – 11:00');
  await expect(steps(page)).toContainText('dim. 8 mars');
  await page.locator('ion-footer').getByRole('button', { name: 'Contester' }).last().click();
  await expect.poll(() => sunday.hire.sheet!.dispute?.parts).toMatchObject([{ start: 420, stop: 660 }]);
  expect(sunday.hire.tip).toBe(5);
});

test('an objection stays one, though a notification opens another day before it goes out', async ({
  page,
  sandbox,
}) => {
  const [sunday, saturday] = workedDays(sandbox, 2);
  for (const day of [sunday, saturday]) confirmDay(sandbox.world, day);
  await asOnPhone(page);
  await openAs(page, sandbox, julien, '/');
  await expect(page).toHaveURL('/customer/home');
  await tapPush(page, push('timesheets', { data: sunday.id }));
  await press(page, 'Modifier les heures');
  await page.getByLabel('À', { exact: true }).fill('11:00');
  await press(page, 'Utiliser ces heures');
  sandbox.disturb('customerTimesheetsGetTimesheet', { delay: 3000 });
  await page.locator('ion-footer').getByRole('button', { name: 'Contester' }).last().click();
  await tapPush(page, push('timesheets', { data: saturday.id }));
  await expect.poll(() => sunday.hire.sheet).toMatchObject({ dispute: { parts: [{ start: 420, stop: 660 }] } });
});

test('a freelancer agrees that nobody came, and nothing is invoiced', async ({ page, sandbox }) => {
  const day = handIn(sandbox);
  const invoices = sandbox.world.invoices.length;
  await openAs(page, sandbox, julien, `/customer/timesheet/${day.id}`);
  await page.getByRole('switch', { name: 'a travaillé ce jour-là' }).click();
  await page.getByRole('radio', { name: 'Autre chose' }).check();
  const dispute = page.locator('ion-footer').getByRole('button', { name: 'Contester' });
  await expect(dispute).toBeDisabled();
  await page.getByRole('radio', { name: 'Pas venu(e)' }).check();
  await dispute.click();
  await expect(page).toHaveURL('/customer/home');

  await openAs(page, sandbox, hugo, `/candidate/timesheet/dispute/${day.id}`);
  await expect(steps(page)).toContainText('Selon Ateliers Lumière, tu n’as pas travaillé');
  await press(page, 'Accepter');
  await expect(page).toHaveURL('/candidate/home');
  expect(day.hire).toMatchObject({ status: 'U', sheet: { hasWorked: false } });
  expect(sandbox.world.invoices).toHaveLength(invoices);
});

test('invoices are searched, read and exported by the month', async ({ page, sandbox }) => {
  await openAs(page, sandbox, hugo, '/candidate/account/invoices');
  const search = page.getByRole('textbox');
  await search.fill('F-1004-2');
  const found = page.locator('brx-candidate-freelance-invoice-item');
  await expect(found).toHaveCount(1);
  await found.getByRole('button').click();
  await expect(page.locator('brx-pdf-viewer').getByRole('img')).toHaveAccessibleName(/F-1004-2/);
  const invoice = page.waitForEvent('download');
  await press(page, 'Enregistrer');
  expect((await invoice).suggestedFilename()).toMatch(/Facture-F-1004-2\.pdf$/);
  await page.goBack();

  await press(page, 'Exporter les factures');
  const pack = page.getByRole('button', { name: 'Réunir en un fichier' });
  await expect(pack).toBeDisabled();
  for (const month of ['janvier 2026', 'décembre 2025']) await page.getByRole('checkbox', { name: month }).check();
  await pack.click();
  const dialog = page.locator('brx-candidate-freelance-invoice-export-dialog');
  await expect(dialog).toContainText('Le fichier est prêt');
  const archive = page.waitForEvent('download');
  await dialog.getByRole('button', { name: 'Enregistrer' }).click();
  expect((await archive).suggestedFilename()).toMatch(/\d{14}\.zip$/);
});
