import type { Page } from '@playwright/test';
import type { Sandbox } from '../sandbox/sandbox';
import { bring } from '../sandbox/world/history';
import type { Hours, Negotiation } from '../sandbox/world/jobs';
import type { Candidate } from '../sandbox/world/people';
import { cancel } from '../sandbox/world/work/changes';
import { clockOut, demandHire, markAbsent } from '../sandbox/world/work/days';
import { isTopWorker } from '../sandbox/world/work/offers';
import { HireStatus } from '../src/app/core/common/work/hire-status';
import { JobType } from '../src/app/core/common/work/job-kinds';
import { NegoStatus } from '../src/app/core/common/work/nego-status';
import { answer, button, expect, loseAnswer, openAs, press, question, signIn, startAt, test } from './journey';

const morning = [{ start: 480, stop: 750 }];

/** Work for Sofie or another customer, agreed with everybody who is named. */
function agree(
  { world }: Sandbox,
  days: readonly Hours[],
  people: readonly Candidate[],
  type: JobType = JobType.Normal,
  customer = 2001,
) {
  const [model] = world.jobs.madeBy(world.customer(customer));
  const job = world.jobs.create({ ...model, type, shifts: days.map((day) => ({ ...day, nr: people.length })) });
  return people.flatMap((one) => bring(world, job, one, NegoStatus.Accepted, HireStatus.GrossBlocked));
}

const emma = ({ world }: Sandbox) => world.candidate(1001);
const strangers = ({ world }: Sandbox, home = 'BE') =>
  world.candidates.filter(({ isExtra, country }) => isExtra && country === home);

/** The card of somebody's shift, on the newer page while one follows another. */
const cardOf = (page: Page, { candidate }: Negotiation) =>
  page.locator('brx-shiftmanage-card', { hasText: candidate.firstName }).last();

test('a customer corrects the hours of this morning, adds a tip, and hears what it costs', async ({
  page,
  sandbox,
}) => {
  const [nego] = agree(sandbox, [{ at: sandbox.clock.day(0), parts: morning }], [emma(sandbox)]);
  await openAs(page, sandbox, 'Sofie Claes', '/customer/shift-manage');
  await expect(page.getByRole('button', { name: /^maandag 9 maart/ })).toBeVisible();
  await cardOf(page, nego).getByRole('button', { name: 'Uren bevestigen' }).click();

  const confirm = button(page, 'Bevestigen');
  const correct = async () => {
    await page.getByText('Andere uren').click();
    const end = page.locator('brx-hours-part').getByLabel('Einde');
    await end.fill('13:30');
    await end.blur();
    await page.getByText('Fooi geven').click();
    await expect(confirm).toBeDisabled();
    await page.getByLabel('Hoeveel wil je geven?').fill('2,5');
  };
  await correct();

  sandbox.disturb('payment/endshift', { message: 'Probeer later opnieuw.' });
  await confirm.click();
  await expect(page.getByRole('alertdialog')).toContainText('Probeer later opnieuw.');
  await answer(page);

  // Emma has clocked out meanwhile: the customer hears of her hours before anything is paid.
  clockOut(sandbox.world, demandHire(nego), [{ start: 480, stop: 780 }]);
  await confirm.click();
  await expect(page.getByRole('alertdialog')).toContainText('Hier is intussen iets veranderd');
  await answer(page);
  const detail = page.locator('brx-shift-detail');
  await expect(detail.last()).toContainText('08:00 – 13:00');
  await expect(detail).toHaveCount(1);
  await correct();
  await confirm.click();
  await expect(page.locator('brx-success')).toContainText('Deze shift kost €');
  expect(nego.hire).toMatchObject({ status: HireStatus.ConfirmedByCustomer, tip: 2.5 });
  expect(nego.hire!.worked!.at(-1)!.stop).toBe(810);

  await page.locator('brx-success').getByRole('button', { name: 'OK' }).click();
  await expect(cardOf(page, nego)).toContainText('Uren bevestigd');
  await cardOf(page, nego).getByRole('button', { name: nego.candidate.firstName }).click();
  await expect(page.locator('brx-shiftmanagefeedback'), 'what was confirmed, not what was planned').toContainText(
    '08:00 – 13:30',
  );
});

test('a customer pays with the credit and the code on screen, or reads first that they are gone', async ({
  page,
  sandbox,
}) => {
  const [nego] = agree(sandbox, [{ at: sandbox.clock.day(0), parts: morning }], [emma(sandbox)]);
  const { world } = sandbox;
  const [{ id, code }] = world.discounts;
  const dossier = world.dossiers.customer(2001);
  dossier.credit = 20;
  await openAs(page, sandbox, 'Sofie Claes', '/customer/shift-manage');
  await cardOf(page, nego).getByRole('button', { name: 'Uren bevestigen' }).click();
  const detail = page.locator('brx-shift-detail').last();
  const confirm = button(detail, 'Bevestigen');
  await detail.getByText('Andere uren').click();
  const end = detail.getByLabel('Einde');
  await end.fill('10:30');
  await end.blur();
  await press(page, /code/i);
  await page.getByRole('textbox', { name: /code/i }).fill(code);
  await press(page, 'Toepassen');
  const cards = detail.locator('brx-customer-discount-card');
  await expect(cards).toHaveCount(2);

  // A colleague pays for another day with both.
  dossier.usedDiscounts.push(id);
  await confirm.click();
  await expect(question(page)).toContainText('al gebruikt');
  await answer(page);
  await press(page, /verwijderen/);
  dossier.credit = 5;
  await confirm.click();
  await expect(question(page)).toContainText('minder tegoed');
  await answer(page);
  await expect(cards).toContainText('-5,00');
  await confirm.click();
  await expect(page.locator('brx-success')).toContainText('Deze shift kost €');
  expect(world.invoices.at(-1)).toMatchObject({ negotiation: nego, credit: 5 });
  expect(nego.hire!.worked, 'the hours that were corrected before').toEqual([{ start: 480, stop: 630 }]);
});

test('somebody who works here for the first time is checked and rated before the end', async ({ page, sandbox }) => {
  const { world } = sandbox;
  const [stranger] = strangers(sandbox, 'NL');
  const [nego] = agree(sandbox, [{ at: sandbox.clock.day(0), parts: morning }], [stranger], JobType.Normal, 2002);
  await openAs(page, sandbox, 'Ruben Bakker', `/customer/shift-manage/confirm-hours?negotiationId=${nego.id}`);
  await expect(page.getByRole('button', { name: 'Verder' })).toBeDisabled();
  await page.getByText('Ik heb het identiteitsbewijs gezien').click();
  await press(page, 'Verder');

  const confirm = button(page, 'Bevestigen');
  await expect(confirm).toBeDisabled();
  for (const row of await page.locator('brx-star-rows [role=group]').all())
    await row.getByRole('button').nth(4).click();
  await press(page, /toevoegen aan favorieten$/);
  await page.getByLabel('Topper').click();
  await confirm.click();
  await expect(page.getByRole('alertdialog')).toContainText('voor het eerst');
  await answer(page);
  await page.getByRole('textbox').fill('Heel vriendelijk');

  // A look back at the hours loses nothing.
  await page.goBack();
  await press(page, 'Verder');
  await expect(page.getByRole('textbox')).toHaveValue('Heel vriendelijk');
  await expect(page.getByRole('button', { name: /verwijderen uit favorieten$/ })).toBeVisible();
  await press(page, /^Waar is .* goed in/);
  const qualities = page.locator('brx-candidate-qualities');
  await qualities.getByRole('checkbox').first().check();
  await press(qualities, 'Opslaan');
  await expect(qualities).toHaveCount(0);

  const popup = page.waitForEvent('popup');
  await confirm.click();
  await signIn(await popup, 'Ruben Bakker');
  await expect(page.locator('brx-success')).toContainText('Uren bevestigd');
  expect(nego.hire).toMatchObject({
    isIdentityValidated: true,
    byCustomer: { score: 5, feedback: 'Heel vriendelijk' },
  });
  expect(sandbox.requests).toContain('candidatesQualityCreateCandidateReview');
  expect(isTopWorker(nego, world)).toBe(true);
});

test('hours whose answer got lost are confirmed once', async ({ page, sandbox }) => {
  const [nego] = agree(sandbox, [{ at: sandbox.clock.day(0), parts: morning }], [emma(sandbox)]);
  await openAs(page, sandbox, 'Sofie Claes', `/customer/shift-manage/confirm-hours?negotiationId=${nego.id}`);
  const confirm = button(page, 'Bevestigen');
  await loseAnswer(page, sandbox, 'payment/endshift');
  await confirm.click();
  await expect(page.locator('brx-success')).toContainText('Uren bevestigd');
  expect(nego.hire!.status).toBe(HireStatus.ConfirmedByCustomer);
});

test('a customer who adds a tip after a lost answer hears that the hours have arrived without it', async ({
  page,
  sandbox,
}) => {
  const [nego] = agree(sandbox, [{ at: sandbox.clock.day(0), parts: morning }], [emma(sandbox)]);
  await openAs(page, sandbox, 'Sofie Claes', `/customer/shift-manage/confirm-hours?negotiationId=${nego.id}`);
  const confirm = button(page, 'Bevestigen');
  await expect(confirm).toBeEnabled();
  await loseAnswer(page, sandbox, 'payment/endshift');
  // Once the hours are on their way, the connection is gone for a while.
  let reads = 0;
  const reading = '**/CustJob/shiftforfeedback';
  await page.route(reading, (route) => (reads++ ? route.abort() : route.fallback()));
  await confirm.click();
  await answer(page, 'OK');
  await page.unroute(reading);
  await page.getByText('Fooi geven').click();
  await page.getByLabel('Hoeveel wil je geven?').fill('5');
  await confirm.click();
  await expect(page.getByRole('alertdialog')).toContainText('zonder de laatste wijzigingen');
  await answer(page, 'OK');
  await expect(page).toHaveURL('/customer/home');
  expect(nego.hire).toMatchObject({ status: HireStatus.ConfirmedByCustomer, tip: 0 });
});

test('a customer reads that somebody has clocked in but never out, and confirms the hours', async ({
  page,
  sandbox,
}) => {
  const today = { at: sandbox.clock.day(0), parts: morning };
  const [nego] = agree(sandbox, [today], [emma(sandbox)]).map(demandHire);
  nego.hire.status = HireStatus.ClockedIn;
  nego.hire.checkIns.push({ type: 'I', time: 540 });
  await openAs(page, sandbox, 'Sofie Claes', '/customer/shift-manage');
  await cardOf(page, nego).getByRole('button', { name: 'Uren bevestigen' }).click();
  await expect(page.locator('brx-worked-hours')).toContainText('niet uitgeklokt');
  // What is registered grows with every minute.
  nego.hire.worked = [{ start: 540, stop: 1042 }];
  await button(page, 'Bevestigen').click();
  await expect(page.locator('brx-success')).toBeVisible();
  expect(nego.hire.worked).toEqual(morning);
});

test('a customer reads that nobody clocked the hours that somebody gave after work', async ({ page, sandbox }) => {
  const [nego] = agree(sandbox, [{ at: sandbox.clock.day(0), parts: morning }], [emma(sandbox)]).map(demandHire);
  clockOut(sandbox.world, nego, [{ start: 480, stop: 800 }]);
  await openAs(page, sandbox, 'Sofie Claes', `/customer/shift-manage/confirm-hours?negotiationId=${nego.id}`);
  await expect(page.locator('brx-worked-hours')).toContainText('niet in- of uitgeklokt');
});

test('somebody who did not come is marked absent, with a reason', async ({ page, sandbox }) => {
  const [nego] = agree(sandbox, [{ at: sandbox.clock.day(0), parts: morning }], [emma(sandbox)]);
  await openAs(page, sandbox, 'Sofie Claes', `/customer/shift-manage/confirm-hours?negotiationId=${nego.id}`);
  await page.getByText('De kandidaat heeft gewerkt').click();
  const confirm = button(page, 'Bevestigen');
  await expect(confirm).toBeDisabled();
  await page.getByText('Niet gekomen').click();
  await confirm.click();
  await answer(page, 'Ja, afwezig');
  await expect(page.locator('brx-success')).toContainText('Genoteerd als afwezig');
  expect(nego.hire!.status).toBe(HireStatus.Absent);
  await press(page, 'OK');
  await cardOf(page, nego).getByRole('button', { name: nego.candidate.firstName }).click();
  const day = page.locator('brx-shiftmanagefeedback');
  await expect(day).toContainText('Afwezig');
  await expect(day).not.toContainText('08:00');
});

test('an absence that both agreed on is one, though its answer got lost, and no colleague’s other reason passes for it', async ({
  page,
  sandbox,
}) => {
  const day = { at: sandbox.clock.day(0), parts: morning };
  const [first, second] = agree(sandbox, [day, { ...day, at: sandbox.clock.day(-2) }], [emma(sandbox)]).map(demandHire);
  const sayAgreed = async ({ id }: Negotiation) => {
    await openAs(page, sandbox, 'Sofie Claes', `/customer/shift-manage/confirm-hours?negotiationId=${id}`);
    await page.getByText('De kandidaat heeft gewerkt').click();
    await page.getByText('In onderling overleg').click();
    await button(page, 'Bevestigen').click();
    await answer(page, 'Ja, afwezig');
  };
  await loseAnswer(page, sandbox, 'payment/endshift');
  await sayAgreed(first);
  await expect(page.locator('brx-success')).toContainText('Genoteerd als afwezig');

  await page.route('**/payment/endshift', (route) => route.abort(), { times: 1 });
  await sayAgreed(second);
  await answer(page, 'OK');
  markAbsent(sandbox.world, second);
  await button(page, 'Bevestigen').click();
  await answer(page, 'Ja, afwezig');
  await expect(question(page)).toContainText('al afgesloten');
});

test('hours from the things to do lead back there, and the stars can follow later', async ({ page, sandbox }) => {
  await openAs(page, sandbox, 'Sofie Claes', '/customer/home');
  await press(page, 'Bevestig de uren');
  await press(page, 'Bevestig de uren van Emma');
  await button(page, 'Bevestigen').click();
  await expect(page.locator('brx-success')).toContainText('Uren bevestigd');
  await press(page, 'OK');
  await expect(page).toHaveURL('/customer/home');

  const { hire, id } = sandbox.world.jobs.negotiations.find(
    ({ job, candidate, shift }) =>
      job.customer.id === 2001 && candidate === emma(sandbox) && shift.at === sandbox.clock.day(-1),
  )!;
  await page.goto(`/open?screen=customer/shift-manage/rating&input=${JSON.stringify({ negotiation: id })}`);
  await expect(page.locator('brx-shift-rating')).toContainText('Emma');
  for (const row of await page.locator('brx-star-rows [role=group]').all())
    await row.getByRole('button').nth(1).click();
  await page.getByText('Deze kandidaat nooit meer uitnodigen').click();
  await button(page, 'Bevestigen').click();
  await expect(page.getByText('Beoordeling bijgewerkt')).toBeVisible();
  expect(hire).toMatchObject({ status: HireStatus.ConfirmedByCustomer, byCustomer: { score: 2 } });
  expect(sandbox.world.dossiers.customer(2001).banned).toContain(1001);
});

test('a customer with cost centres is sent to a computer', async ({ page, sandbox }) => {
  const dossier = sandbox.world.dossiers.customer(2001);
  dossier.financeSettings = { ...dossier.financeSettings, useCostCenters: true };
  const [nego] = agree(sandbox, [{ at: sandbox.clock.day(0), parts: morning }], [emma(sandbox)]);
  await openAs(page, sandbox, 'Sofie Claes', '/customer/shift-manage');
  await cardOf(page, nego).getByRole('button', { name: 'Uren bevestigen' }).click();
  await expect(page.getByTestId('cost-center-issue')).toBeVisible();
  expect(sandbox.requests).not.toContain('CustJob/shiftforfeedback');
});

test('a job day is over once everybody is marked', async ({ page, sandbox }) => {
  const people = strangers(sandbox).slice(0, 2);
  const [came, stayedAway] = agree(sandbox, [{ at: sandbox.clock.day(0), parts: morning }], people, JobType.Jobday);
  came.hire!.status = HireStatus.ClockedIn;
  await openAs(page, sandbox, 'Sofie Claes', '/customer/shift-manage');
  await press(page, 'Zeggen wie er was');
  const rowOf = ({ candidate }: Negotiation) =>
    page.locator('brx-shift-manage-end-jobday .rows', { hasText: candidate.firstName });

  await rowOf(came).getByRole('button', { name: 'Aanwezig' }).click();
  await expect(question(page)).toContainText(came.candidate.firstName);
  await answer(page, 'Ja');
  await expect(rowOf(came).getByRole('button', { name: 'Aanwezig' })).toHaveCount(0);
  await rowOf(stayedAway).getByRole('button', { name: 'Afwezig' }).click();
  await expect(question(page)).toContainText(stayedAway.candidate.firstName);
  await answer(page, 'Ja');
  await expect(page.locator('brx-shift-list')).toBeVisible();
  expect([came, stayedAway].map(({ hire }) => hire!.status)).toEqual(['E', 'U']);
  const { labels, pool } = sandbox.world.dossiers.customer(2001);
  const favorite = pool.find(({ candidateId }) => candidateId === came.candidate.id);
  expect(labels.find(({ id }) => id === favorite?.labelIds[0])?.name).toMatch(/^Jobdag .* 09\/03\/2026$/);
});

test('a shift that goes on past midnight is declared in time', async ({ page, sandbox }) => {
  await startAt(page, sandbox, '2026-03-09T21:30+01:00');
  const [nego] = agree(sandbox, [{ at: sandbox.clock.day(0), parts: [{ start: 1020, stop: 1320 }] }], [emma(sandbox)]);
  await openAs(page, sandbox, 'Sofie Claes', '/customer/shift-manage');
  await cardOf(page, nego).getByRole('button', { name: 'Later einde ingeven' }).click();
  const modal = page.locator('brx-prolong-dimona-hours');
  const save = modal.getByRole('button', { name: 'Opslaan' });
  await expect(save).toBeDisabled();
  const newEnd = modal.getByLabel('Nieuw einde');
  await newEnd.fill('21:00');
  await newEnd.blur();
  await expect(modal.getByText('Kies een tijdstip na het geplande einde.')).toBeVisible();
  await newEnd.fill('02:00');
  await newEnd.blur();
  await save.click();
  await expect(cardOf(page, nego)).toContainText('02:00');
  expect(nego.terms!.parts).toEqual([{ start: 1020, stop: 1560 }]);
});

/** Somebody works some days for a French customer, who ticks the first two to call them off. */
async function tickTwoDays(page: Page, sandbox: Sandbox, inDays = [1, 6, 7]): Promise<Negotiation[]> {
  const { world, clock } = sandbox;
  const nadia = world.customers.find(({ firstName }) => firstName === 'Nadia')!;
  const [model] = world.jobs.madeBy(nadia);
  const shifts = inDays.map((day) => ({ at: clock.day(day), parts: morning, nr: 1 }));
  const job = world.jobs.create({ ...model, type: JobType.Normal, contract: 'Interim', shifts });
  const days = bring(world, job, world.candidate(1003), NegoStatus.Accepted, HireStatus.GrossBlocked);
  const path = `/customer/shift-manage/cancel-employment-shifts?negotiationId=${days[0].id}`;
  await openAs(page, sandbox, `${nadia.firstName} ${nadia.lastName}`, path);
  await page.getByRole('checkbox').nth(0).check();
  await page.getByRole('checkbox').nth(1).check();
  await press(page, 'Annuler ces créneaux');
  return days;
}

test('a French customer calls off two of three days, and sees first which of them cost', async ({ page, sandbox }) => {
  const days = await tickTwoDays(page, sandbox);
  const details = page.getByRole('alertdialog');
  await expect(details).toContainText(/À payer\s*mar. 10 mars/);
  await expect(details).toContainText(/Gratuit\s*dim. 15 mars/);
  await answer(page, 'Oui');
  await expect(page.getByText('mar. 10 mars et dim. 15 mars')).toBeVisible();
  await page.getByRole('textbox').fill('Travaux');
  await press(page, 'Envoyer');
  await expect(page).toHaveURL('/customer/home');
  expect(days.map(({ status }) => status)).toEqual(['X', 'X', 'A']);
});

test('a French customer who writes the reason a day later sees first what costs by now', async ({ page, sandbox }) => {
  const days = await tickTwoDays(page, sandbox, [4, 5]);
  await expect(question(page)).not.toContainText('À payer');
  await answer(page, 'Oui');
  await page.getByRole('textbox').fill('Travaux');
  const nextDay = '2026-03-10T16:00+01:00';
  sandbox.clock.stopAt(nextDay);
  await page.clock.setSystemTime(nextDay);
  await press(page, 'Envoyer');
  await expect(question(page)).toContainText('Quelque chose a changé');
  await answer(page);
  expect(days.map(({ status }) => status)).toEqual(['A', 'A']);
  await press(page, 'Annuler ces créneaux');
  await expect(question(page)).toContainText(/À payer\s*ven. 13 mars/);
});

test('a French customer can still call off one day when the candidate has just cancelled the other', async ({
  page,
  sandbox,
}) => {
  const days = await tickTwoDays(page, sandbox);
  const send = async () => {
    await answer(page, 'Oui');
    await page.getByRole('textbox').fill('Travaux');
    await press(page, 'Envoyer');
  };
  cancel(sandbox.world, [days[1]], 'Malade');
  await send();
  await expect(question(page)).toContainText('15/3');
  await answer(page);
  await expect(page.getByRole('checkbox')).toHaveCount(2);
  await press(page, 'Annuler ces créneaux');
  await send();
  await expect(page).toHaveURL('/customer/home');
  expect(days.map(({ status }) => status)).toEqual(['X', 'C', 'A']);
});

test('a French customer finds a freelancer on their day', async ({ page, sandbox }) => {
  const { world, clock } = sandbox;
  const [model] = world.jobs.list.filter(({ customer, contract }) => customer.id === 2004 && contract === 'Freelance');
  const later = world.jobs.create({ ...model, shifts: [{ at: clock.day(16), parts: morning, nr: 1 }] });
  bring(world, later, world.candidate(1004), NegoStatus.Accepted, HireStatus.GrossBlocked);
  await openAs(page, sandbox, 'Julien Mercier', `/customer/shift-manage?date=${clock.day(1)}`);
  for (let week = 0; week < 2; week++) await press(page, 'Semaine suivante');
  await expect(page.getByRole('button', { name: /^mercredi 25 mars.*complet/ })).toBeVisible();
  await press(page, 'Aujourd’hui');
  await press(page, /^mardi 10 mars/);
  const card = page.locator('brx-fixed-freelance-card', { hasText: 'Accepté' }).first();
  await press(card, 'Hugo');
  await expect(page).toHaveURL(/customer\/candidate-detail/);
});

test('the day that was tapped last shows, whatever comes late, and a long day goes on while somebody scrolls', async ({
  page,
  sandbox,
}) => {
  const people = strangers(sandbox);
  for (let index = 0; index < 100; index++)
    agree(sandbox, [{ at: sandbox.clock.day(2), parts: morning }], [people[index % people.length]]);
  await openAs(page, sandbox, 'Sofie Claes', '/customer/shift-manage');
  await expect(page.locator('brx-days h2')).toHaveText('maandag 9 maart');
  sandbox.disturb('CustJob/shiftsfordate', { delay: 800 });
  await press(page, /^dinsdag 10 maart/);
  await press(page, /^woensdag 11 maart/);
  const cards = page.locator('brx-shiftmanage-card');
  await expect(cards.first()).toBeVisible();
  await page.waitForTimeout(1000);
  await expect(page.locator('brx-days h2')).toHaveText('woensdag 11 maart');
  await expect(cards.nth(9)).toBeAttached();
  expect(await cards.count()).toBeLessThan(60);
  await expect(async () => {
    await cards.last().scrollIntoViewIfNeeded();
    expect(await cards.count()).toBeGreaterThan(99);
  }).toPass();

  await page.reload();
  await expect(page.locator('brx-days h2')).toHaveText('woensdag 11 maart');
});

test('of two freelancers who share a day each gets the days that were meant for them', async ({ page, sandbox }) => {
  const { world, clock } = sandbox;
  const model = world.jobs.list.find(
    ({ customer, contract }) => customer.firstName === 'Julien' && contract === 'Freelance',
  )!;
  const job = world.jobs.create({ ...model, shifts: [{ at: clock.day(2), parts: morning, nr: 2 }] });
  const names = ['Hugo', 'Louise'];
  const people = names.map((name) => world.candidates.find(({ firstName }) => firstName === name)!);
  for (const person of people) bring(world, job, person, NegoStatus.Accepted, HireStatus.GrossBlocked);
  /** Offers to several go out side by side, and arrive in any order. */
  const offered = () =>
    world.jobs.negotiations
      .filter(({ shift, status, candidate }) => {
        return shift.at === clock.day(5) && status === NegoStatus.Offered && people.includes(candidate);
      })
      .map(({ candidate }) => candidate.firstName)
      .sort();
  await openAs(page, sandbox, 'Julien Mercier', `/customer/shift-manage?date=${clock.day(2)}`);
  const day = page.locator('brx-fixed-freelance-card', { hasText: 'Louise' });
  const pressLast = (name: string) => button(page, name).last().click();

  /** Ticks people, and offers them Saturday. One may already work then. */
  const prolongWith = async (chosen: readonly string[], busy?: string) => {
    await press(day, 'Prolonger');
    for (const name of chosen) await page.getByRole('checkbox', { name }).check();
    await pressLast('Prolonger');
    await page.getByRole('button', { name: 'samedi 14 mars' }).first().click();
    await pressLast('Continuer');
    await expect(page.getByText('Jours choisis')).toHaveCount(0);
    await pressLast('Continuer');
    if (busy) {
      await expect(page.getByRole('alertdialog')).toContainText(`${busy} : travaille déjà`);
      await answer(page, 'Continuer sans cette personne');
    }
    await page.getByRole('checkbox', { name: /identité/ }).check();
    await pressLast('Continuer');
    await page.locator('#btnMakeOffer').getByRole('button').click();
    await expect(page.locator('brx-success')).toBeVisible();
    await press(page, 'OK');
    // Back in the calendar, which knows of it.
    await expect(day).toBeVisible();
    await expect(page.getByRole('button', { name: /^samedi 14 mars.*attente/ })).toBeVisible();
  };
  await prolongWith(['Louise Garnier']);
  expect(offered()).toEqual(['Louise']);
  await prolongWith(['Hugo Moreau', 'Louise Garnier']);
  expect(offered()).toEqual(['Hugo', 'Louise', 'Louise']);
  const [hugo] = people;
  for (const nego of world.jobs.ofCandidate(hugo))
    if (nego.status === NegoStatus.Offered) nego.status = NegoStatus.Accepted;
  await prolongWith(['Hugo Moreau', 'Louise Garnier'], 'Hugo Moreau');
  expect(offered()).toEqual(['Louise', 'Louise', 'Louise']);
});

test('of two people who share a shift each is shown at her own hours, and can work longer than them', async ({
  page,
  sandbox,
}) => {
  await startAt(page, sandbox, '2026-03-09T16:30+01:00');
  const day = { at: sandbox.clock.day(0), parts: [{ start: 540, stop: 1020 }] };
  const [nego] = agree(sandbox, [day], [emma(sandbox), strangers(sandbox)[0]]);
  nego.terms = { ...nego.terms!, parts: [{ start: 600, stop: 1080 }] };
  await openAs(page, sandbox, 'Sofie Claes', '/customer/shift-manage');
  const row = cardOf(page, nego).locator('brx-calendar-person', { hasText: 'Emma' });
  await expect(row).toContainText('10:00 – 18:00');
  await cardOf(page, nego).getByRole('button', { name: 'Later einde ingeven' }).click();
  await page.locator('brx-prolong-dimona-hours-candidates').getByRole('button', { name: 'Emma' }).click();
  const modal = page.locator('brx-prolong-dimona-hours');
  await expect(modal.getByText('Gepland einde')).toBeVisible();
  const newEnd = modal.getByLabel('Nieuw einde');
  await newEnd.fill('18:30');
  await newEnd.blur();
  await press(modal, 'Opslaan');
  await expect(page.getByText('Later einde opgeslagen')).toBeVisible();
  await expect(row).toContainText('10:00 – 18:30');

  // The news of other hours is about her, not about the shift.
  const notice = { job: nego.job.id, shift: nego.shift.id, negotiation: nego.id };
  await page.goto(`/open?screen=customer/job-manage/candidate&input=${JSON.stringify(notice)}`);
  await expect(page.getByRole('heading', { name: 'Emma' })).toBeVisible();
});

test('a customer who looks for somebody else from the calendar comes back to the day', async ({ page, sandbox }) => {
  const day = sandbox.clock.day(3);
  const [nego] = agree(sandbox, [{ at: day, parts: morning }], [emma(sandbox)]);
  cancel(sandbox.world, [nego], 'Ziek');
  await openAs(page, sandbox, 'Sofie Claes', `/customer/shift-manage?date=${day}`);
  await cardOf(page, nego).getByRole('button', { name: 'Emma' }).click();
  await press(page, 'Ja, zoek iemand');
  await expect(page.getByRole('heading', { name: 'Afgezegd' })).toBeVisible();
  await page.goBack();
  await expect(page.locator('brx-days h2')).toHaveText('donderdag 12 maart');
});

test('two jobs at the same hours say where they are', async ({ page, sandbox }) => {
  const { world, clock } = sandbox;
  const [model] = world.jobs.madeBy(world.customer(2001));
  for (const city of ['Gent', 'Leuven'])
    world.jobs.create({
      ...model,
      address: { ...model.address, city },
      shifts: [{ at: clock.day(3), parts: morning, nr: 1 }],
    });
  await openAs(page, sandbox, 'Sofie Claes', '/customer/shift-manage?date=2026-03-12');
  const cards = page.locator('brx-shiftmanage-card', { hasText: '08:00 – 12:30' });
  await expect(cards.filter({ hasText: 'Gent' })).toHaveCount(1);
  await expect(cards.filter({ hasText: 'Leuven' })).toHaveCount(1);
});
