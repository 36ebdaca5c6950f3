import type { Page, Route } from '@playwright/test';
import type { Sandbox } from '../sandbox/sandbox';
import { noPreferences } from '../sandbox/world/customer-dossier';
import { planWeek } from '../sandbox/world/work/regular';
import { firstScreenTime } from '#core/common/app/first-screen-time';
import { answer, expect, goOn, isAt, loseAnswer, loseLine, openAs, press, question, test } from './journey';
import { hireForMornings } from './regular-work';

async function start(page: Page, sandbox: Sandbox): Promise<void> {
  for (const { profile } of sandbox.world.customers) profile['higherwagealert'] = 'N';
  await openAs(page, sandbox, 'Nadia Fournier', '/customer/home');
  await press(page, 'Créer un job');
}

/** Like an earlier job, for three weeks. */
async function describeWork(page: Page, isForKnownPeople = false): Promise<void> {
  await press(page, 'Comme un job précédent');
  await page.locator('ion-modal bxs-row button').first().click();
  await page.getByLabel(/fiche de poste/).check();
  await goOn(page);
  await isAt(page, 'Pourquoi recrutez-vous ?');
  await press(page, 'Motif de recours');
  await page.getByRole('radio', { name: 'Surcroît d’activité' }).click();
  await goOn(page);
  if (!isForKnownPeople) {
    await isAt(page, 'Profil recherché');
    await goOn(page);
  }
  await isAt(page, 'Quand a lieu le travail ?');
  await page.getByRole('radio', { name: /^Job de longue durée/ }).check();
  await press(page, /^Date de fin/);
  await press(page, 'mardi 31 mars');
  await press(page, 'OK');
  await goOn(page);
  await isAt(page, 'Horaire de travail');
}

/** The grocer pays Camille so much an hour from now on. */
const agreeOnWage = ({ world }: Sandbox, rgph = 31) =>
  world.dossiers.customer(2003).preferences.set(1003, { ...noPreferences, rgph });

test('a grocer looks for somebody who comes every week', async ({ page, sandbox }) => {
  await start(page, sandbox);
  await describeWork(page);
  // The shop is closed on Mondays.
  await expect(page.getByRole('button', { name: 'lundi' })).toBeDisabled();
  for (const day of ['dimanche', 'samedi', 'vendredi']) await press(page, day);
  await page.getByLabel('Nombre').fill('2');

  // The hours stay on the way to the dates and back, also those that are still being typed.
  await page.getByLabel('À', { exact: true }).last().fill('18:00');
  await page.keyboard.press('Escape');
  await isAt(page, 'Quand a lieu le travail ?');
  await goOn(page);
  await isAt(page, 'Horaire de travail');

  // Overnight the first day has passed.
  sandbox.clock.stopAt('2026-03-11T08:00');
  await page.clock.setSystemTime(sandbox.clock.now());
  await page.keyboard.press('Escape');
  await expect(page.getByText('Il est trop tard pour le premier jour choisi.')).toBeVisible();
  await goOn(page);
  await isAt(page, 'Horaire de travail');
  await expect(page.getByRole('button', { name: 'vendredi' })).toHaveAttribute('aria-pressed', 'false');

  await goOn(page);
  await isAt(page, 'Aperçu du job');
  await page.getByLabel(/approuve/).check();
  await goOn(page);
  await press(page, 'Inviter tous les candidats possibles');
  await isAt(page, 'Job envoyé');
  const parts = [
    { start: 480, stop: 720 },
    { start: 780, stop: 1080 },
  ];
  expect(sandbox.world.blanketVacancies.at(-1)?.fields).toMatchObject({
    from: expect.stringMatching(/^2026-03-12/),
    requiredPeople: 2,
    roster: { type: 'fixed', monday: null, tuesday: { parts, hasBreak: false }, friday: null },
  });
});

test('somebody whom the grocer knows gets a contract for regular work, and accepts it', async ({ page, sandbox }) => {
  await start(page, sandbox);
  await press(page, 'Une offre aux personnes de votre pool');
  await page.getByRole('checkbox', { name: /Camille/ }).check();
  await press(page, /^Créer un job pour ces personnes/);
  await describeWork(page, true);

  // People who can't have the offer are named, with the reason.
  const { profile } = sandbox.world.candidate(1003);
  profile['allActivitiesDisallowed'] = true;
  await goOn(page);
  const alert = page.getByRole('alertdialog');
  await expect(alert).toContainText('Camille Laurent : ne peut pas travailler pour le moment');
  await answer(page);
  profile['allActivitiesDisallowed'] = false;
  await goOn(page);
  await isAt(page, 'Proposer un job de longue durée');
  await expect(page.getByText(/1.451,04/)).toBeVisible();
  await expect(page.locator('brx-blanket-roster-overview-card').last()).toContainText('08:00\u00a0–\u00a012:00');
  // A colleague agrees on a higher wage meanwhile.
  agreeOnWage(sandbox);
  await press(page, 'Envoyer l’offre');
  await expect(question(page)).toContainText('Le prix a changé');
  await answer(page);
  await expect(page.getByText(/1.451,04/)).toHaveCount(0);
  // The offer arrives, but the answer doesn't.
  await loseAnswer(page, sandbox, 'contracts/blanket/offer');
  await press(page, 'Envoyer l’offre');
  await expect(page.getByText('Votre offre est en route')).toBeVisible();

  await openAs(page, sandbox, 'Camille Laurent', '/candidate/home');
  await press(page, /Le Petit Marché te fait une offre.*31 mars/);
  await expect(page.getByText('mar. – dim. 08:00 – 12:00, 13:00 – 17:00')).toBeVisible();
  await press(page, 'Accepter');
  await answer(page, 'Accepter');
  await expect(page.getByText('Le job est à toi !')).toBeVisible();
  expect(sandbox.world.blanketContracts.at(-1)?.status).toBe('Accepted');
});

test('regular work is still offered to the others when one of them can’t come any more', async ({ page, sandbox }) => {
  await start(page, sandbox);
  const { world } = sandbox;
  const other = world.candidates.find(({ isExtra, country }) => isExtra && country === 'FR')!;
  world.dossiers.customer(2003).pool.push({ candidateId: other.id, type: 'Favorite', origin: null, labelIds: [] });
  await press(page, 'Une offre aux personnes de votre pool');
  for (const name of ['Camille', other.firstName]) await page.getByRole('checkbox', { name }).check();
  await press(page, /^Créer un job pour ces personnes/);
  await describeWork(page, true);
  await goOn(page);
  await isAt(page, 'Proposer un job de longue durée');
  await expect(page.locator('brx-pay')).toHaveCount(2);
  // A price that isn't told any more is no new one.
  await page.route('**/contracts/blanket/pricing', (route) => route.fulfill({ json: [] }), { times: 1 });
  other.profile['allActivitiesDisallowed'] = true;
  await press(page, 'Envoyer l’offre');
  await expect(question(page)).toContainText(other.firstName);
  await answer(page);
  // The step before asks about it.
  await page.keyboard.press('Escape');
  await isAt(page, 'Horaire de travail');
  await goOn(page);
  await answer(page, 'Continuer sans cette personne');
  await isAt(page, 'Proposer un job de longue durée');
  await press(page, 'Envoyer l’offre');
  await expect(page.locator('brx-success')).toContainText('Camille Laurent');
  expect(world.blanketContracts.at(-1)?.candidate.firstName).toBe('Camille');
});

test('a customer who changes the hours of an offer that is out already hears so', async ({ page, sandbox }) => {
  await start(page, sandbox);
  await press(page, 'Une offre aux personnes de votre pool');
  await page.getByRole('checkbox', { name: /Camille/ }).check();
  await press(page, /^Créer un job pour ces personnes/);
  await describeWork(page, true);
  await goOn(page);
  await isAt(page, 'Proposer un job de longue durée');
  // Nobody is that quick: by then the app has fetched what it needs to tell of a lost line.
  await page.clock.runFor(firstScreenTime);
  await page.waitForLoadState('networkidle');
  // The offer arrives, then the train enters a tunnel.
  const line = page.context();
  const tunnel = async (route: Route) => {
    await route.fetch({ url: route.request().url().replace('8888', new URL(sandbox.address).port) });
    await line.setOffline(true);
    await route.abort();
  };
  await page.route('**/contracts/blanket/offer', tunnel, { times: 1 });
  const before = sandbox.world.blanketContracts.length;
  await press(page, 'Envoyer l’offre');
  await answer(page);
  await line.setOffline(false);
  await page.keyboard.press('Escape');
  const end = page.getByLabel('À').nth(1);
  await end.fill('15:00');
  await end.blur();
  await goOn(page);
  await press(page, 'Envoyer l’offre');
  await expect(page.getByRole('alertdialog')).toContainText('sans les derniers changements');
  expect(sandbox.world.blanketContracts).toHaveLength(before + 1);
});

test('an applicant gets an offer, loses it, and gets it again for a shorter time', async ({ page, sandbox }) => {
  await openAs(page, sandbox, 'Nadia Fournier', '/customer/job-manage/main');
  await press(page, /^Employé de rayon|^Garnir les rayons/);
  const candidates = page.getByRole('button', { name: 'Voir les candidats' });
  await expect(page.getByRole('strong').filter({ hasText: 'Places prises : 0 sur 1' })).toBeVisible();
  await candidates.click();
  await press(page, 'Envoyer une offre');
  await expect(page.getByText(/394,95/)).toBeVisible();
  agreeOnWage(sandbox);
  await press(page, 'Envoyer l’offre');
  await expect(question(page)).toContainText('Le prix a changé');
  await answer(page);
  const price = page.locator('brx-blanket-contract-offer-screen brx-pay');
  await expect(price).toContainText('906,75');
  // The first answer gets lost.
  await loseAnswer(page, sandbox, 'accept');
  await press(page, 'Envoyer l’offre');
  await expect(page.getByText('Votre offre est en route')).toBeVisible();
  await press(page, 'OK');

  await openAs(page, sandbox, 'Nadia Fournier', '/customer/job-manage/main');
  await press(page, /^Employé de rayon|^Garnir les rayons/);
  await candidates.click();
  await press(page, 'Retirer l’offre');
  await answer(page, 'Oui');
  await expect(page.getByText('Offre retirée')).toBeVisible();

  await candidates.click();
  // The address alone leads back here.
  await page.reload();
  await press(page, 'Renvoyer l’offre');
  await press(page, /^Date de fin/);
  await press(page, 'mercredi 10 juin');
  await press(page, 'OK');
  await press(page, 'Envoyer l’offre');
  await expect(page.getByText('Votre offre est en route')).toBeVisible();
  const offers = sandbox.world.blanketContracts.filter(({ vacancy }) => vacancy?.customer.id === 2003);
  expect(offers.map(({ status }) => status)).toEqual(['Resent', 'Offered']);
  // 10 June, wherever the phone is.
  expect(offers[1].to).toBe('2026-06-10T10:00:00.000Z');
});

test('a grocer plans the coming week of one person, and leaves the other for later', async ({ page, sandbox }) => {
  for (const id of [1003, 1004]) hireForMornings(sandbox, id);
  await openAs(page, sandbox, 'Nadia Fournier', '/customer/home');
  await press(page, 'Partagez le planning de la semaine (2)');
  await isAt(page, 'Planifier la semaine prochaine');
  await press(page, /^Camille/);
  await expect(page.getByText('Planifié : 10h / 15h')).toBeVisible();
  await press(page, 'mardi 17 mars');
  await expect(page.getByText('Planifié : 15h / 15h')).toBeVisible();

  // A refusal keeps the plan. One whose answer gets lost goes out once.
  sandbox.disturb('customerBlanketContractPlanningsCreatePlanning', { status: 418, message: 'Camille est en congé.' });
  await press(page, 'Enregistrer');
  await answer(page);
  await loseAnswer(page, sandbox, 'planning/yearweek/202612');
  await press(page, 'Enregistrer');
  await expect(page.getByText('Camille Laurent a reçu le planning.')).toBeVisible();
  await press(page, 'Planifier la personne suivante');
  await expect(page.getByRole('button', { name: /^Hugo/ })).toBeVisible();
  await page.getByRole('tab', { name: /^Terminé/ }).click();
  await expect(page.getByText('Camille Laurent', { exact: true })).toBeVisible();
  await page.keyboard.press('Escape');
  await press(page, 'Partagez le planning de la semaine (Employé de rayon)');
  await expect(page.getByText('Avec Hugo Moreau')).toBeVisible();
  const plans = sandbox.world.blanketContracts.slice(-2).map(({ plannedWeeks }) => [...plannedWeeks]);
  // Both work from today on: this week follows the agreed hours.
  expect(plans).toEqual([[202611, 202612], [202611]]);
});

test('where the first plan for a week has arrived, nobody goes on with another', async ({ page, sandbox }) => {
  hireForMornings(sandbox, 1003);
  await openAs(page, sandbox, 'Nadia Fournier', '/customer/home');
  await press(page, /^Partagez le planning de la semaine/);
  await expect(page.getByText('Planifié : 10h / 15h')).toBeVisible();
  const line = await loseLine(page, sandbox, 'planning/yearweek/202612');
  await press(page, 'Enregistrer');
  await answer(page);
  line.isUp = true;
  await press(page, 'mardi 17 mars');
  await press(page, 'Enregistrer');
  await expect(page.getByRole('alertdialog')).toContainText('Ce qui est arrivé en premier compte');
  await answer(page);
  await expect(page.locator('ion-modal')).toHaveCount(0);
  await expect(page.getByRole('button', { name: /^Partagez le planning/ })).toHaveCount(0);
});

test('where a colleague has planned the week meanwhile, the next person follows', async ({ page, sandbox }) => {
  const [camille] = [1003, 1004].map((id) => hireForMornings(sandbox, id));
  await openAs(page, sandbox, 'Nadia Fournier', '/customer/home');
  await press(page, 'Partagez le planning de la semaine (2)');
  await press(page, /^Camille/);
  await expect(page.getByText('Planifié : 10h / 15h')).toBeVisible();
  planWeek(sandbox.world, camille, '2026-03-16', []);
  await press(page, 'Enregistrer');
  await expect(page.getByRole('alertdialog')).toContainText('déjà planifiée');
  await answer(page);
  await expect(page.getByRole('button', { name: /^Hugo/ })).toBeVisible();
  await expect(page.getByRole('button', { name: /^Camille/ })).toHaveCount(0);
});

test('the hours of a planned day change, and the contract outlives the days that are called off', async ({
  page,
  sandbox,
}) => {
  hireForMornings(sandbox, 1003);
  const [wednesday, friday] = sandbox.world.jobs.negotiations.slice(-2);
  await openAs(page, sandbox, 'Nadia Fournier', '/customer/shift-manage?date=2026-03-13');
  await page
    .getByRole('button', { name: /^Camille/ })
    .first()
    .click();
  await press(page, 'Modifier');
  await press(page, 'Modifier le créneau');
  const end = page.getByLabel('À', { exact: true });
  await end.fill('10:00');
  await end.blur();
  await press(page, 'Enregistrer');
  await expect(page.getByText('Modification à confirmer')).toBeVisible();

  await openAs(page, sandbox, 'Camille Laurent', '/candidate/home');
  await press(page, /souhaite modifier un créneau/);
  await press(page, 'Accepter');
  await expect.poll(() => [wednesday, friday].map(({ terms }) => terms!.parts[0].stop)).toEqual([660, 600]);
  await openAs(page, sandbox, 'Camille Laurent', '/candidate/planning?date=2026-03-13');
  await expect(page.getByText('06:00 – 10:00')).toBeVisible();
  await press(page, /Employé de rayon/);
  // The page is about that day, and so is what is called off, unless Camille says more.
  await expect(page.getByText('47,00')).toBeVisible();
  await press(page, 'Annuler le job');
  const question = page.getByRole('alertdialog');
  await expect(question).toContainText('Ton contrat continue');
  await expect(question.getByRole('radio', { name: /^Tous les jours prévus/ })).not.toBeChecked();
  await expect(question.getByRole('radio', { name: /^Seulement ven/ })).toBeChecked();
});

test('similar work and too little rest are explained, and the hours stay as they were', async ({ page, sandbox }) => {
  await start(page, sandbox);
  const { customer, fields } = sandbox.world.blanketVacancies.find((one) => one.customer.id === 2003)!;
  const [shop] = customer.company.locations;
  const work = { subfunctionId: customer.company.subfunctions[0].subfunction.id, address: { id: shop.id } };
  const period = { start: fields['from'], end: fields['to'] };
  const freelance = {
    id: 7001,
    customer,
    kind: 'stable' as const,
    fields: { ...work, ...period },
    isOpen: true,
    isForAll: true,
  };
  sandbox.world.blanketVacancies.push({ ...freelance, applications: [] });
  await describeWork(page);
  const end = page.getByLabel('À').nth(1);
  await end.fill('23:30');
  await end.blur();
  await goOn(page);
  const alert = page.getByRole('alertdialog');
  await expect(alert).toContainText('Il faut 11 heures de repos entre deux jours de travail.');
  await answer(page);
  await expect(end).toHaveValue('23:30');
  await end.fill('17:00');
  await end.blur();

  await goOn(page);
  const question = page.locator('brx-similar-jobs-modal');
  await question.getByLabel(/deux jobs différents/).check();
  await press(question, 'Continuer');
  await isAt(page, 'Aperçu du job');
});

test('a Belgian café owner looks for somebody for every week, and a lost answer makes no second job', async ({
  page,
  sandbox,
}) => {
  for (const { profile } of sandbox.world.customers) profile['higherwagealert'] = 'N';
  await openAs(page, sandbox, 'Sofie Claes', '/customer/home');
  await press(page, 'Maak een job');
  await press(page, 'Zoals een eerdere job');
  await page.locator('ion-modal bxs-row button').first().click();
  await page.getByLabel(/werkpostfiche klopt/).check();
  await press(page, 'Verder');
  await isAt(page, 'Vereisten');
  await press(page, 'Verder');
  await isAt(page, 'Wanneer is het werk?');
  await page.getByRole('radio', { name: /^Lange job/ }).check();
  await press(page, /^Einddatum/);
  await press(page, 'dinsdag 31 maart');
  await press(page, 'OK');
  await press(page, 'Verder');
  await isAt(page, 'Werkuren');
  await press(page, 'Verder');
  await isAt(page, 'Overzicht van de job');
  await page.getByLabel(/akkoord/).check();

  // The job arrives, but the answer doesn't.
  const before = sandbox.world.blanketVacancies.length;
  await loseAnswer(page, sandbox, 'vacancies/blanket');
  await press(page, 'Verder');
  await press(page, 'Alle geschikte kandidaten uitnodigen');
  await isAt(page, 'Job verstuurd');
  expect(sandbox.world.blanketVacancies).toHaveLength(before + 1);
  expect(sandbox.world.blanketVacancies.at(-1)).toMatchObject({
    customer: { id: 2001 },
    fields: { requiredPeople: 1 },
  });
});
