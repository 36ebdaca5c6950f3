import type { Locator, Page } from '@playwright/test';
import { handOver } from '../sandbox/identity/hand-over';
import { answer, button, expect, loseAnswer, openAs, press, signIn, test } from './journey';

const sheets = '/customer/account/company-info/create-sfx';

/** The step of that title. The one before may still be on its way out. */
const step = (page: Page, title: string) =>
  page.locator('brx-job-sheet-step').filter({ has: page.getByRole('heading', { level: 1, name: title, exact: true }) });

/** Through the steps with these titles, each as it is. */
async function goThrough(page: Page, titles: readonly string[], next = 'Verder'): Promise<void> {
  for (const title of titles) await button(step(page, title), next).click();
}

/** Chooses from the list that a row opens. */
async function choose(page: Page, row: string, name: string): Promise<void> {
  await button(page, row).click();
  await page.getByRole('radio', { name }).click();
}

async function declare(place: Locator): Promise<void> {
  await place.getByRole('checkbox', { name: 'Mensen doen alleen het werk op deze fiche' }).check();
  await place.getByRole('checkbox', { name: 'Alles wat op de fiche staat' }).check();
}

test('a restaurant describes new work in one go', async ({ page, sandbox }) => {
  await openAs(page, sandbox, 'Sofie Claes', sheets);
  await button(page, 'Werkpostfiche maken').click();
  await goThrough(page, ['Een nieuwe werkpostfiche']);
  await choose(page, 'Functie', 'Bar');
  await choose(page, 'Specialisatie', 'Barman');
  await expect(page.getByRole('radio', { name: 'Nee' })).toBeChecked();
  await goThrough(page, ['Wat is het werk?', 'Waar werken ze?']);

  const tasks = step(page, 'Wat doen ze?');
  await expect(tasks.getByRole('checkbox', { name: 'Gasten bedienen' })).toBeChecked();
  await tasks.getByRole('checkbox', { name: 'Andere' }).check();
  await expect(button(tasks, 'Verder')).toBeDisabled();
  await tasks.getByRole('textbox', { name: 'Wat nog meer?' }).fill('Cocktails mixen');
  await goThrough(page, ['Wat doen ze?', 'Wat gebruiken ze?', 'Wat zijn de risico’s?', 'Wat hebben ze nodig?']);

  const end = step(page, 'Klopt alles?');
  await declare(end);
  const popup = page.waitForEvent('popup');
  await button(end, 'Verder').click();
  await signIn(await popup, 'Sofie Claes');
  await goThrough(page, ['Klaar']);
  await expect(page.getByText('Wacht op goedkeuring')).toBeVisible();
});

test('work for which a doctor is needed goes to the back office at once', async ({ page, sandbox }) => {
  await openAs(page, sandbox, 'Sofie Claes', sheets);
  await button(page, 'Werkpostfiche maken').click();
  await goThrough(page, ['Een nieuwe werkpostfiche']);
  await choose(page, 'Functie', 'Magazijn');
  await choose(page, 'Specialisatie', 'Heftruckchauffeur');
  await expect(page.getByRole('radio', { name: 'Ja' })).toBeChecked();
  await expect(page.getByRole('radio', { name: 'Nee' })).toBeDisabled();
  await expect(page.getByRole('checkbox', { name: /gevaarlijk of ongezond/ })).toBeChecked();
  await goThrough(page, ['Wat is het werk?']);
  await expect(page.getByText('We bellen je over het medisch onderzoek')).toBeVisible();
  expect(sandbox.world.customer(2001).company.subfunctions.at(-1)).toMatchObject({ state: 'P' });
});

test('a warehouse reads what is known of the work', async ({ page, sandbox }) => {
  await openAs(page, sandbox, 'Ruben Bakker', sheets);
  await button(page, 'Functieblad maken').click();
  await goThrough(page, ['Een nieuw functieblad']);
  await choose(page, 'Functie', 'Magazijn');
  await choose(page, 'Specialisatie', 'Heftruckchauffeur');
  await goThrough(page, ['Wat is het werk?']);
  const document = step(page, 'Functieblad');
  await expect(document.getByRole('img', { name: /Heftruckchauffeur/ })).toBeVisible();
  await expect(button(document, /^Verder \(\d sec\)$/)).toBeDisabled();
  await expect(button(document, 'Verder')).toBeEnabled({ timeout: 8000 });
  await button(document, 'Verder').click();
  await expect(step(page, 'Klopt alles?')).toBeVisible();
});

test('an approved job sheet is signed from the list of things to do', async ({ page, sandbox }) => {
  const [sheet] = sandbox.world.customer(2001).company.subfunctions;
  sheet.signedOn = undefined;
  await openAs(page, sandbox, 'Sofie Claes', '/customer/home');
  await press(page, /Teken de werkpostfiche.*Kelner/);
  const first = step(page, 'Werkpostfiche ondertekenen');
  await button(first, 'Werkpostfiche lezen').click();
  await expect(page.getByRole('img', { name: /Kelner/ })).toBeVisible();
  await page.goBack();
  await first.getByRole('radio', { name: 'Ja' }).click();
  await button(first, 'Verder').click();
  const promise = step(page, 'Nog één belofte');
  await declare(promise);
  await button(promise, 'Verder').click();
  await loseAnswer(page, sandbox, 'customersubfunction/sign');
  const popup = page.waitForEvent('popup');
  await button(step(page, 'Ben jij het echt?'), 'Verder').click();
  const provider = await popup;
  // A phone hides the app behind the login. Whoever looks back at it has the home below the dialog read anew.
  const reading = page.waitForRequest(/gettodolistjobs/);
  await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')));
  await reading;
  await signIn(provider, 'Sofie Claes');
  await expect(page.getByText('Werkpostfiche ondertekend')).toBeVisible();
  expect(sheet.signedOn).toBeTruthy();
  await expect(page.getByRole('button', { name: /Teken de werkpostfiche.*Kelner/ })).toHaveCount(0);
});

test('where a doctor has to see people first, nothing is signed', async ({ page, sandbox }) => {
  const [sheet] = sandbox.world.customer(2001).company.subfunctions;
  sheet.signedOn = undefined;
  await openAs(page, sandbox, 'Sofie Claes', sheets);
  await button(page, 'Ondertekenen').click();
  const first = step(page, 'Werkpostfiche ondertekenen');
  await first.getByRole('radio', { name: 'Nee' }).click();
  await button(first, 'Verder').click();
  await expect(page.getByText('We bellen je over het medisch onderzoek')).toBeVisible();
  expect(sheet).toMatchObject({ riskLevelId: 1, signedOn: undefined });

  // The back office has called and approved it: nobody asks about the doctor again.
  Object.assign(sheet, { state: 'A' });
  await page.reload();
  await button(page, 'Ondertekenen').click();
  await button(first, 'Verder').click();
  await expect(step(page, 'Nog één belofte')).toBeVisible();
});

test('a customer who disagrees with a job sheet describes the work anew, and finds it in the list', async ({
  page,
  sandbox,
}) => {
  const { subfunctions } = sandbox.world.customer(2001).company;
  const [wrong] = subfunctions;
  wrong.signedOn = undefined;
  await openAs(page, sandbox, 'Sofie Claes', sheets);
  await button(page, 'Ondertekenen').click();
  await button(step(page, 'Werkpostfiche ondertekenen'), 'Er klopt iets niet').click();
  await button(page, 'Opnieuw beschrijven').click();
  await expect(step(page, 'Een nieuwe werkpostfiche')).toBeVisible();
  await goThrough(page, ['Een nieuwe werkpostfiche']);
  await choose(page, 'Functie', 'Bediening');
  await choose(page, 'Specialisatie', 'Kelner');
  await page.getByRole('radio', { name: 'Ja' }).check();
  // The same work again leaves the answer about the doctor as it is.
  await choose(page, 'Specialisatie', 'Kelner');
  await goThrough(page, ['Wat is het werk?', 'Klaar']);
  await expect(button(page, /Kelner/)).toBeVisible();
  expect(subfunctions).not.toContain(wrong);
});

test('where job sheets are all that is missing, the list of what is missing asks for one', async ({
  page,
  sandbox,
}) => {
  sandbox.world.customer(2001).company.subfunctions.length = 0;
  await openAs(page, sandbox, 'Sofie Claes', '/customer/home/missing-information');
  await page.locator('brx-missing-information li button').first().click();
  await expect(step(page, 'Een nieuwe werkpostfiche')).toBeVisible();
  await page.goBack();
  await expect(page.locator('brx-missing-information li button').first()).toBeVisible();
});

test('a host page that opens the job sheets gets nothing else', async ({ page, sandbox }) => {
  await page.goto(handOver(sandbox.world.person(2001), sandbox, 'only-subfunctions'));
  await expect(button(page, 'Kelner')).toBeVisible();
  await expect(page.getByTestId('back-button')).toHaveCount(0);
  await button(page, 'Werkpostfiche maken').click();
  await expect(step(page, 'Een nieuwe werkpostfiche')).toBeVisible();
});

test('a job sheet can be read and deleted, but not changed', async ({ page, sandbox }) => {
  const { subfunctions } = sandbox.world.customer(2001).company;
  const menu = page.locator('ion-action-sheet');
  const choose = async (action: string) => {
    await button(page, 'Afwasser').click();
    await button(menu, action).click();
    await expect(menu).toHaveCount(0);
  };
  await openAs(page, sandbox, 'Sofie Claes', sheets);
  await choose('Werkpostfiche lezen');
  await expect(page.getByRole('img', { name: /Afwasser/ })).toBeVisible();
  await page.goBack();
  await choose('Wijzigen');
  await expect(page.getByText('Een goedgekeurde werkpostfiche verandert niet meer')).toBeVisible();
  await answer(page);

  await choose('Verwijderen');
  await answer(page, 'Annuleren');
  expect(subfunctions).toHaveLength(4);
  sandbox.disturb('customersubfunction/delete', { status: 500 });
  await choose('Verwijderen');
  await answer(page, 'Verwijderen');
  await answer(page);
  await expect(button(page, 'Afwasser')).toBeVisible();
  await choose('Verwijderen');
  await answer(page, 'Verwijderen');
  await expect(button(page, 'Afwasser')).toHaveCount(0);
  expect(subfunctions).toHaveLength(3);
});
