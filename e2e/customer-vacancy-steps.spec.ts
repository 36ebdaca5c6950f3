import type { Page } from '@playwright/test';
import { AvailabilityState } from '../src/app/core/common/work/candidate-kinds';
import type { Sandbox } from '../sandbox/sandbox';
import type { Candidate } from '../sandbox/world/people';
import { answer, expect, goBack, goOn, isAt, loseAnswer, openAs, press, question, test, timesAsked } from './journey';

const creation = 'customerFixedFreelanceVacancyCreatorFR';

const julienOf = ({ world }: Sandbox) => world.customers.find(({ firstName }) => firstName === 'Julien')!;
const freelancer = ({ world }: Sandbox, name: string): Candidate =>
  world.candidates.find(({ firstName }) => firstName === name)!;
const addToPool = (sandbox: Sandbox, ...people: Candidate[]) => {
  const dossier = sandbox.world.dossiers.customer(julienOf(sandbox).id);
  dossier.pool = people.map(({ id }) => ({ candidateId: id, type: 'Favorite', origin: null, labelIds: [] }));
};
const lastJob = ({ world }: Sandbox) => world.jobs.list.at(-1)!;

/** The wizard's own first page: what the work is. */
async function describeWork(page: Page): Promise<void> {
  await press(page, 'Fonction');
  await page.getByRole('radio', { name: 'Service en salle' }).click();
  await page.getByLabel(/convient à un freelance/).check();
  await page.getByLabel('Description').fill('Deux journées animées.');
  await goOn(page);
}

async function begin(page: Page, sandbox: Sandbox): Promise<void> {
  await openAs(page, sandbox, 'Julien Mercier', '/customer/home');
  await press(page, 'Créer un job');
  await press(page, 'Un nouveau job');
  await page.getByRole('radio', { name: 'Freelance' }).click();
  await describeWork(page);
  await isAt(page, 'Profil recherché');
}

async function chooseDays(page: Page, ...days: string[]): Promise<void> {
  await expect(page.getByText('Choisissez au moins un jour.')).toBeVisible();
  for (const day of days) await press(page, day);
  await goOn(page);
  await expect(page.locator('brx-chosen-days')).toBeVisible();
}

/** From the requirements to the last step. */
async function fillIn(page: Page, ...days: string[]): Promise<void> {
  await goOn(page);
  await chooseDays(page, ...days);
  await goOn(page);
  await isAt(page, 'Tarif horaire');
  await goOn(page);
}

async function agree(page: Page): Promise<void> {
  await isAt(page, 'Aperçu du job');
  await page.getByLabel(/j’accepte les/).check();
  await goOn(page);
}

const row = (page: Page, text: string) => page.locator('bxs-row').filter({ hasText: text });

/** The level on offer is "expert". */
async function askForLanguage(page: Page, name: string): Promise<void> {
  await press(page, 'Langues');
  await press(page, 'Ajouter une langue');
  await press(page, name);
  await press(page, 'Confirmer');
  await expect(row(page, name).last()).toContainText('Expert');
  await page.getByTestId('back-button').last().click();
  await expect(row(page, 'Langues')).toContainText(name);
}

test('Julien looks for two freelancers, and Hugo’s bell counts it', async ({ page, sandbox }) => {
  const hugo = freelancer(sandbox, 'Hugo');
  const unseen = () => sandbox.world.notifications.filter(({ person, seen }) => person === hugo && !seen).length;
  const before = unseen();
  await begin(page, sandbox);
  await askForLanguage(page, 'Espagnol');
  await goOn(page);
  await chooseDays(page, 'jeudi 12 mars', 'vendredi 13 mars');
  await page.getByLabel('Combien de personnes').fill('2');
  await goOn(page);
  await isAt(page, 'Tarif horaire');
  await page.locator('brx-fee-per-hour-picker input').fill('30');
  await goOn(page);

  await isAt(page, 'Aperçu du job');
  await expect(page.getByText('2 personnes', { exact: false })).toHaveCount(2);
  await expect(page.getByText('30,00 €')).toBeVisible();
  await agree(page);
  await press(page, 'Inviter tous les candidats possibles');
  await isAt(page, 'Job envoyé');
  expect(lastJob(sandbox)).toMatchObject({
    wage: 30,
    contract: 'Freelance',
    shifts: [
      { at: '2026-03-12', nr: 2 },
      { at: '2026-03-13', nr: 2 },
    ],
  });
  expect(lastJob(sandbox).wishes.languages).toContainEqual(expect.objectContaining({ level: 'E' }));
  await press(page, 'OK');
  await expect(page.locator('ion-modal')).toHaveCount(0);

  expect(unseen()).toBe(before + 1);
  await openAs(page, sandbox, 'Hugo Moreau', '/candidate/home');
  await expect(
    page.getByRole('button', { name: new RegExp(`^Notifications, nouvelles\\s: ${unseen()}`) }),
  ).toBeVisible();
});

test('from each part of the overview there is a way back, and on again', async ({ page, sandbox }) => {
  await begin(page, sandbox);
  await fillIn(page, 'jeudi 12 mars');
  await press(page, 'Modifier : Profil recherché');
  await isAt(page, 'Profil recherché');
  for (const name of ['Dates', 'Heures et personnes', 'Tarif horaire', 'Aperçu du job']) {
    await goOn(page);
    await isAt(page, name);
  }
});

test('a customer who goes back to the wizard and on again keeps what they asked for', async ({ page, sandbox }) => {
  await begin(page, sandbox);
  await askForLanguage(page, 'Espagnol');
  await goOn(page);
  await chooseDays(page, 'jeudi 12 mars', 'vendredi 13 mars');
  await page.getByLabel('Combien de personnes').fill('3');
  await page.getByRole('switch', { name: 'Mêmes heures chaque jour' }).click();
  const starts = page.getByLabel('De', { exact: true });
  const usual = await starts.first().inputValue();
  await starts.last().fill('10:00');
  await starts.last().blur();
  await goOn(page);
  await page.locator('brx-fee-per-hour-picker input').fill('31');
  await goOn(page);
  await isAt(page, 'Aperçu du job');
  await press(page, 'Modifier les informations');
  await isAt(page, 'Nouveau job');
  await expect(page.getByLabel('Description')).toHaveValue('Deux journées animées.');
  await goOn(page);
  await isAt(page, 'Profil recherché');
  await expect(row(page, 'Langues')).toContainText('Espagnol');
  await goOn(page);
  await press(page, 'samedi 14 mars');
  await goOn(page);
  await expect(page.getByLabel('Combien de personnes')).toHaveValue('3');
  // Each day keeps its own hours, also while they are alike for a moment.
  await starts.nth(1).fill(usual);
  await starts.nth(1).blur();
  await expect(starts).toHaveCount(3);
  await goOn(page);
  await expect(page.locator('brx-fee-per-hour-picker input')).toHaveValue('31');
  await goOn(page);
  await expect(page.getByText('3 personnes', { exact: false })).toHaveCount(3);

  // What was said of the work in the dining room says nothing of the kitchen.
  await press(page, 'Modifier les informations');
  const suits = page.getByLabel(/convient à un freelance/);
  await expect(suits).toBeChecked();
  await press(page, /^Fonction/);
  await page.getByRole('radio', { name: 'Cuisine' }).click();
  await expect(suits).not.toBeChecked();
  await goBack(page);
  await answer(page, 'Quitter');
  await expect(page.locator('brx-job-create-overview-general-info')).toContainText('Service en salle');
});

test('three days have one schedule, and one badge for each run of days', async ({ page, sandbox }) => {
  await begin(page, sandbox);
  await goOn(page);
  for (const day of ['mardi 10 mars', 'mercredi 11 mars', 'vendredi 13 mars']) await press(page, day);
  await expect(page.getByText('3 / 365')).toBeVisible();
  await page.getByRole('switch', { name: /disponibles tous les jours/ }).click();
  await answer(page, 'OK');
  await goOn(page);
  await expect(page.locator('brx-chosen-days bxs-pill')).toHaveText([/10.*11 mars/, /13 mars/]);
  await expect(page.getByRole('switch', { name: 'Mêmes heures chaque jour' })).toBeChecked();
  await expect(page.locator('brx-shift-part-form')).toHaveCount(1);
  await goOn(page);
  await goOn(page);
  await expect(page.getByText('Uniquement des personnes disponibles tous les jours')).toBeVisible();
  await agree(page);
  await press(page, 'Inviter tous les candidats possibles');
  await isAt(page, 'Job envoyé');
  expect(lastJob(sandbox)).toMatchObject({ mustAcceptAllDays: true });
});

test('work that temps do already has to be another job', async ({ page, sandbox }) => {
  await begin(page, sandbox);
  const validation = `${creation}ValidateFixedFreelanceVacancyCreation`;
  const { jobs } = sandbox.world;
  const julien = julienOf(sandbox);
  const work = jobs.madeBy(julien).find(({ contract }) => contract === 'Freelance')!;
  const subfunction = sandbox.world.subfunctions.find(({ name }) => name.fr === 'Serveur')!;
  const [address] = julien.company.locations;
  const parts = [{ start: 600, stop: 900 }];
  jobs.create({ ...work, subfunction, address, contract: 'Interim', shifts: [{ at: '2026-03-12', nr: 1, parts }] });
  await fillIn(page, 'jeudi 12 mars');
  await expect(page.getByRole('dialog', { name: /même job/ })).toBeVisible();
  await page.locator('ion-modal').last().getByRole('checkbox').check();
  await goOn(page);
  await agree(page);
  const request = page.waitForRequest(
    (one) => one.method() === 'POST' && one.url().endsWith('/vacancies/fixed/freelance'),
  );
  await press(page, 'Inviter tous les candidats possibles');
  expect((await request).postDataJSON()).toMatchObject({ acknowledgedSimilarWork: true });
  await isAt(page, 'Job envoyé');
  expect(timesAsked(sandbox, validation)).toBe(1);
});

test('only people of the pool hear of it, and a step back sends nothing', async ({ page, sandbox }) => {
  const { world } = sandbox;
  const [hugo, louise] = ['Hugo', 'Louise'].map((name) => freelancer(sandbox, name));
  const absent = world.candidates.find((one) => one.isExtra && one.intentions.includes('Freelance'))!;
  addToPool(sandbox, hugo, louise, absent);
  louise.profile['allActivitiesDisallowed'] = true;
  const away = { at: '2026-03-12', from: 0, to: 1440, type: AvailabilityState.unavailable };
  world.availabilities.push({ id: world.newId(), candidate: absent.id, ...away });
  await begin(page, sandbox);
  await fillIn(page, 'jeudi 12 mars');
  const jobs = sandbox.world.jobs.list.length;
  await agree(page);
  await press(page, 'Choisir parmi mes favoris');
  await expect(page.getByText('ne peut pas travailler pour le moment')).toBeVisible();
  await expect(page.getByText('n’est pas libre ce jour-là')).toBeVisible();
  // Only one of them can come.
  await expect(page.getByRole('button', { name: 'Tout sélectionner' })).toHaveCount(0);
  await page.getByTestId('back-button').last().click();
  await expect(page.locator('brx-favorite-select-modal')).toHaveCount(0);
  expect(sandbox.world.jobs.list).toHaveLength(jobs);

  await goOn(page);
  await press(page, 'Choisir parmi mes favoris');
  await page.getByLabel(/Hugo/).check();
  // The answer gets lost on its way.
  await loseAnswer(page, sandbox, 'vacancies/fixed/freelance/candidates');
  await press(page, /^Inviter 1/);
  await isAt(page, 'Job envoyé');
  expect(sandbox.world.jobs.list).toHaveLength(jobs + 1);
  expect(sandbox.world.jobs.of(lastJob(sandbox), hugo)).toHaveLength(1);
  expect(sandbox.world.jobs.negotiations.filter(({ job }) => job === lastJob(sandbox))).toHaveLength(1);
});

test('contracts at once are explained before the first vacancy goes out', async ({ page, sandbox }) => {
  const dossier = sandbox.world.dossiers.customer(julienOf(sandbox).id);
  dossier.isNewToInstantContract = true;
  await begin(page, sandbox);
  await fillIn(page, 'jeudi 12 mars');
  const jobs = sandbox.world.jobs.list.length;
  await agree(page);
  await press(page, 'Inviter tous les candidats possibles');
  const promo = page.locator('brx-customer-instant-contract-promo-modal');
  await promo.getByTestId('back-button').click();
  await expect(promo).toHaveCount(0);
  expect(sandbox.world.jobs.list).toHaveLength(jobs);

  await goOn(page);
  await press(page, 'Inviter tous les candidats possibles');
  await promo.getByRole('switch').click();
  await press(promo, 'Confirmer');
  await isAt(page, 'Job envoyé');
  expect(dossier.hasInstantContract).toBe(true);
  expect(lastJob(sandbox)).toMatchObject({ isInstantContract: true });
});

/** Up to the hourly pay of a job that Hugo and Louise are to be offered. */
async function beginForTwo(page: Page, sandbox: Sandbox): Promise<readonly Candidate[]> {
  const people = ['Hugo', 'Louise'].map((name) => freelancer(sandbox, name));
  addToPool(sandbox, ...people);
  await openAs(page, sandbox, 'Julien Mercier', '/customer/home');
  await press(page, 'Créer un job');
  await press(page, 'Une offre aux personnes de votre pool');
  await page.getByLabel(/Hugo/).check();
  await page.getByLabel(/Louise/).check();
  await press(page, /^Créer un job pour/);
  await press(page, 'Un nouveau job');
  await page.getByRole('radio', { name: 'Freelance' }).click();
  await describeWork(page);
  await chooseDays(page, 'jeudi 12 mars');
  await expect(page.getByLabel('Combien de personnes')).toHaveCount(0);
  await goOn(page);
  await isAt(page, 'Tarif horaire');
  return people;
}

test('once one of two freelancers has the offer, no way back leads to sending it again', async ({ page, sandbox }) => {
  await beginForTwo(page, sandbox);
  await goOn(page);
  await agree(page);
  await page.getByLabel(/Je vérifie l’identité/).check();
  await goOn(page);
  const before = sandbox.world.jobs.negotiations.length;
  await page.route('**/contracts/fixed/freelance', (route) => route.abort(), { times: 1 });
  await page.locator('#btnMakeOffer').getByRole('button').click();
  await expect(question(page)).toContainText('L’offre a été envoyée à');
  await answer(page);
  await goBack(page);
  await answer(page, 'Quitter');
  await expect(page.locator('ion-modal')).toHaveCount(0);
  expect(sandbox.world.jobs.negotiations).toHaveLength(before + 1);
});

test('an offer to two freelancers: one may not work, and the other gets it', async ({ page, sandbox }) => {
  const [, louise] = await beginForTwo(page, sandbox);
  louise.profile['allActivitiesDisallowed'] = true;
  await goOn(page);
  await expect(question(page)).toContainText('Louise');
  await answer(page, 'Retour');
  await isAt(page, 'Tarif horaire');
  expect(timesAsked(sandbox, 'customerFixedFreelanceContractsCreatorFRValidateFixedFreelanceDirectOffer')).toBe(2);

  await goOn(page);
  await answer(page, 'Continuer sans cette personne');
  await agree(page);
  await expect(page.locator('brx-candidate-offer-shifts-card')).toHaveCount(1);
  // Back leads to the overview, and on again.
  await goBack(page);
  await isAt(page, 'Aperçu du job');
  await goOn(page);
  await page.getByLabel(/Je vérifie l’identité/).check();
  await goOn(page);
  await page.locator('#btnMakeOffer').getByRole('button').click();
  await expect(page.locator('brx-success')).toContainText('Hugo');
  const offers = sandbox.world.jobs.negotiations.filter(({ job }) => job === lastJob(sandbox));
  expect(offers).toMatchObject([{ status: 'O', candidate: { firstName: 'Hugo' } }]);
});

test('a vacancy that is out asks for a car from now on, and all else stays as it was', async ({ page, sandbox }) => {
  const job = sandbox.world.jobs.madeBy(julienOf(sandbox)).find(({ contract }) => contract === 'Freelance')!;
  Object.assign(job, { title: '', isInstantContract: true, wishes: { ...job.wishes, education: 3 } });
  await openAs(page, sandbox, 'Julien Mercier', `/customer/job-manage/shifts?jobId=${job.id}&freelance=true`);
  await press(page, 'Modifier');
  await isAt(page, 'Modifier les informations');
  await goOn(page);
  await isAt(page, 'Profil recherché');
  await press(page, /^Véhicule/);
  await press(page, 'Voiture');
  await press(page, /exigé pour le job/);
  await expect(page.getByRole('button', { name: /Voiture/ })).toHaveAttribute('aria-pressed', 'true');
  await page.getByTestId('back-button').last().click();
  await expect(row(page, 'Véhicule')).toContainText('Voiture');

  await page.keyboard.press('Escape');
  await isAt(page, 'Modifier les informations');
  await goOn(page);
  await isAt(page, 'Profil recherché');
  await expect(row(page, 'Véhicule')).toContainText('Voiture');
  // Also what a colleague changes meanwhile.
  const theirs = {
    address: { ...job.address, id: 0, street: 'Rue Garibaldi', number: '14' },
    title: 'Accueil',
    description: 'Venez à l’arrière.',
    isInstantContract: false,
  };
  Object.assign(job, theirs);
  await goOn(page);
  await expect(page.locator('ion-modal')).toHaveCount(0);
  expect(job).toMatchObject({
    ...theirs,
    wishes: { vehicles: [{ vehicle: 'C' }], education: 3 },
  });
});

test('work over a period goes out with its week', async ({ page, sandbox }) => {
  await openAs(page, sandbox, 'Julien Mercier', '/gallery?section=jobs&language=fr_FR');
  await press(page, 'From when to when');
  await isAt(page, 'Dates');
  await goOn(page);
  await press(page, 'dimanche');
  await page.getByLabel('À', { exact: true }).fill('12:00');
  await page.getByLabel('À', { exact: true }).blur();
  await goOn(page);
  await isAt(page, 'Tarif horaire');
  await goOn(page);
  await agree(page);
  await press(page, 'Inviter tous les candidats possibles');
  await isAt(page, 'Job envoyé');
  const { kind, fields } = sandbox.world.blanketVacancies.at(-1)!;
  expect(kind).toBe('stable');
  const mornings = [{ from: 480, to: 720, break: null }];
  expect(fields).toMatchObject({ amountOfPeople: 1, roster: { monday: null, saturday: mornings, sunday: null } });
});
