import type { Page } from '@playwright/test';
import type { Sandbox } from '../sandbox/sandbox';
import { fullName } from '../sandbox/world/candidate-dossier';
import { noPreferences } from '../sandbox/world/customer-dossier';
import { bring } from '../sandbox/world/history';
import type { Negotiation } from '../sandbox/world/jobs';
import { AvailabilityState, CandHighlightType } from '../src/app/core/common/work/candidate-kinds';
import { PaymentMethod } from '../src/app/core/common/work/customer-kinds';
import { JobType } from '../src/app/core/common/work/job-kinds';
import { NegoStatus } from '../src/app/core/common/work/nego-status';
import { editPlan } from '../sandbox/world/work/changes';
import { accept } from '../sandbox/world/work/offers';
import { handInCertificate } from './filled-profile';
import { freelanceOffer } from './freelance-offer';
import { answer, button, expect, loseAnswer, openAs, openWith, press, question, test } from './journey';

const { unavailable } = AvailabilityState;

const applicant = ({ world }: Sandbox) =>
  world.jobs.negotiations.find(({ job, status }) => job.customer.firstName === 'Sofie' && status === 'I')!;

/** The legacy requests of a kind that the app sends from now on. */
function countRequests(page: Page, word: string): () => number {
  let count = 0;
  page.on('request', (request) => (count += Number(request.url().endsWith(`/${word}`))));
  return () => count;
}

async function todosOf(page: Page, sandbox: Sandbox, name: string): Promise<number> {
  await openAs(page, sandbox, name, '/candidate/home');
  return Number(await page.getByTestId('todo-count').innerText());
}

test('an applicant gets an offer: once, at a price that the customer has seen', async ({ page, sandbox }) => {
  const chosen = applicant(sandbox);
  const name = fullName(chosen.candidate);
  const todos = await todosOf(page, sandbox, name);
  const [payments, deletions] = ['blockpayment', 'delete'].map((word) => countRequests(page, word));

  await openAs(page, sandbox, 'Sofie Claes', `/customer/job-manage/candidates?jobId=${chosen.job.id}`);
  const makeOffer = page.locator(`#btnmakeoffer${chosen.candidate.id}`).getByRole('button');
  await makeOffer.click();
  await expect(page).toHaveURL('/customer/payment/withnegos');
  await expect(page.locator('brx-payment-screen brx-pay').first()).toContainText('€');
  await press(page, 'Zo komen we aan de prijs');
  await expect(page.locator('brx-shift-fees')).toContainText('Gewerkte uren');
  await page.locator('ion-modal brx-page-header').getByRole('button').click();

  // Cancelling takes back the offer, not the job.
  await press(page, 'Annuleren');
  await button(page, 'Verlaten').click();
  await expect(page).toHaveURL('/customer/home');
  expect(deletions()).toBe(0);
  expect(sandbox.world.jobs.list).toContain(chosen.job);

  await openAs(page, sandbox, 'Sofie Claes', `/customer/job-manage/candidates?jobId=${chosen.job.id}`);
  await makeOffer.click();
  const send = page.locator('#btnMakeOffer').getByRole('button');
  await expect(send).toBeDisabled();
  await page.getByRole('checkbox', { name: 'identiteit' }).check();
  sandbox.disturb('payment/blockpayment', { message: 'too many people for this shift' });
  await send.click();
  await expect(page.getByRole('alertdialog')).toContainText('Te veel kandidaten');
  await answer(page);
  await send.dblclick();
  await expect(page.locator('brx-success')).toContainText(name);
  expect(payments()).toBe(2);
  expect(chosen.status).toBe(NegoStatus.Offered);
  await page.locator('brx-success').getByRole('button', { name: 'OK' }).click();
  await expect(page).toHaveURL(/job-manage\/candidates/);

  expect(await todosOf(page, sandbox, name)).toBe(todos + 1);
});

test('an offer goes out with the hours and the price that were read, though a colleague changes the day', async ({
  page,
  sandbox,
}) => {
  const { world } = sandbox;
  const send = page.locator('#btnMakeOffer').getByRole('button');
  const [freelance, late] = ['I', 'O'].map((letter) =>
    world.jobs.negotiations.find(
      ({ job, status }) => job.customer.firstName === 'Julien' && job.contract === 'Freelance' && status === letter,
    )!,
  );
  late.status = NegoStatus.TooLate;
  for (const one of [applicant(sandbox), freelance, late]) {
    const { job, shift, candidate, status } = one;
    const { firstName, lastName } = job.customer;
    const address = `/customer/job-manage/candidates?jobId=${job.id}&freelance=${job.contract === 'Freelance'}`;
    await openAs(page, sandbox, `${firstName} ${lastName}`, address);
    await page.locator(`#btnmakeoffer${candidate.id}`).getByRole('button').click();
    if (one === late) await answer(page, 'Renvoyer');
    if (job.contract === 'Interim') await page.getByRole('checkbox', { name: 'identiteit' }).check();
    await expect(send).toBeEnabled();
    const read = await send.innerText();
    const parts = [{ start: 480, stop: 1140 }];
    editPlan(world, job, shift, { at: shift.at, parts, nr: shift.nr });
    await send.click();
    await expect(question(page)).toContainText(/veranderd|changé/);
    await answer(page);
    expect(one.status).toBe(status);
    await expect(page.locator('brx-payment-screen')).toContainText('08:00\u00a0–\u00a019:00');
    await expect(send).not.toHaveText(read);
    await send.click();
    await expect(page.locator('brx-success')).toContainText(candidate.firstName);
  }
});

test('a customer who pays in advance gives a card, which stays nowhere but at the bank', async ({ page, sandbox }) => {
  const { world } = sandbox;
  const { job } = applicant(sandbox);
  const strangers = world.candidates.filter(({ isExtra, country }) => isExtra && country === 'BE');
  const offers = strangers.slice(0, 2).map((stranger) => bring(world, job, stranger, NegoStatus.Interested)[0]);
  Object.assign(job.customer.profile, { paymentmethod: PaymentMethod.Credit });
  for (const shift of job.shifts) shift.nr = 9;
  const lines: string[] = [];
  page.on('console', (line) => lines.push(line.text()));
  const pay = async (offer: Negotiation) => {
    const input = { id: [offer.id], chosen: [offer.id], selectable: true, jobType: 'N', jobId: job.id };
    await openWith(page, sandbox, 'Sofie Claes', 'customer/payment/withnegos', input);
    await page.getByRole('checkbox', { name: 'identiteit' }).check();
  };
  const send = page.locator('#btnMakeOffer').getByRole('button');

  await pay(offers[0]);
  await page.getByLabel('Kaartnummer').fill('4111 1111 1111');
  await page.getByLabel('Naam op de kaart').fill('Sofie Claes');
  await expect(page.getByRole('alert')).toContainText('minstens 16 cijfers');
  await page.getByLabel('Kaartnummer').fill('4111 1111 1111 4242');
  await page.getByLabel('Geldig tot').fill('04/28');
  await expect(send).toBeDisabled();
  await page.getByLabel('Veiligheidscode').fill('987');
  const request = page.waitForRequest('**/blockpayment');
  await send.click();
  expect((await request).postDataJSON()).toMatchObject({ prepaid: true, cardno: '4111111111114242', expiry: '04/28' });
  await expect(page.locator('brx-success')).toBeVisible();
  expect(offers[0].status).toBe(NegoStatus.Offered);
  const traces = await page.evaluate(() => JSON.stringify([history.state, localStorage, sessionStorage]));
  const fields = await page
    .locator('input')
    .evaluateAll((inputs: HTMLInputElement[]) => inputs.map(({ value }) => value));
  // A token may hold the same digits by chance, but never on their own.
  expect([traces, ...lines, ...fields].join()).not.toMatch(/\b(4111\d*|987)\b/);

  // The next time the code is enough.
  await pay(offers[1]);
  await expect(page.getByLabel('•••• 4242')).toBeChecked();
  await expect(page.getByLabel('Kaartnummer')).toHaveCount(0);
  await page.getByLabel('Veiligheidscode').fill('987');
  await send.click();
  await expect(page.locator('brx-success')).toBeVisible();
});

test('an offer to two favourites: one may not work, and the other still gets it, once', async ({ page, sandbox }) => {
  const { world } = sandbox;
  const [emma, karim] = ['Emma', 'Karim'].map((name) => world.candidates.find((one) => one.firstName === name)!);
  const { pool } = world.dossiers.customer(2001);
  pool.push({ candidateId: karim.id, type: 'Favorite', origin: null, labelIds: [] });
  const todos = await todosOf(page, sandbox, fullName(emma));
  const jobs = world.jobs.list.length;

  await openAs(page, sandbox, 'Sofie Claes', '/customer/home');
  await press(page, 'Maak een job');
  await press(page, 'Een aanbod aan mensen uit je pool');
  await page.getByLabel(/Emma/).check();
  await page.getByLabel(/Karim/).check();
  await press(page, /^Maak een job voor hen/);
  await press(page, 'Een nieuwe job');
  await press(page, 'Functie');
  await page.getByRole('radio', { name: 'Bediening' }).click();
  await page.getByLabel('De werkpostfiche klopt nog').check();
  await page.getByLabel('Omschrijving').fill('Je bedient onze gasten op het terras.');
  await press(page, 'Verder');
  await press(page, 'Minimumloon houden');
  await page.getByRole('radio', { name: 'Korte job' }).check();
  // Only minors have to rest on a Sunday.
  await press(page, 'zondag 15 maart');
  await press(page, 'Verder');
  await expect(page.getByRole('dialog', { name: 'Uren en mensen' })).toBeVisible();
  await press(page, 'Verder');

  await expect(page.locator('brx-candidate-offer-shifts-card')).toHaveCount(2);
  await page.getByLabel(/Ik ga akkoord/).uncheck();
  await expect(page.locator('#nextButton').getByRole('button')).toBeDisabled();
  await page.getByLabel(/Ik ga akkoord/).check();
  await press(page, 'Verder');
  await page.getByRole('checkbox', { name: 'identiteit' }).check();
  karim.profile['allActivitiesDisallowed'] = true;
  const send = page.locator('#btnMakeOffer').getByRole('button');
  await send.click();
  const alert = page.getByRole('alertdialog');
  await expect(alert).toContainText('Karim Benali');
  await expect(alert).toContainText('Reden');
  await answer(page);
  await expect(page.locator('brx-payment-screen')).not.toContainText('Karim');
  expect(world.jobs.list).toHaveLength(jobs);

  // Impatience helps nobody, and the answer gets lost on its way.
  await loseAnswer(page, sandbox, 'createjobandoffer');
  sandbox.disturb('CustJob/createjobandoffer', { delay: 1000 });
  await send.click();
  await page.keyboard.press('Escape');
  const thanks = page.locator('brx-success');
  await expect(thanks).toContainText('Emma');
  await press(thanks, 'OK');
  await expect(page.locator('ion-modal')).toHaveCount(0);
  expect(world.jobs.list).toHaveLength(jobs + 1);
  // Karim's place went with him: nobody else is looked for.
  expect(world.jobs.list.at(-1)!.shifts).toMatchObject([{ nr: 1 }]);
  expect(await todosOf(page, sandbox, fullName(emma))).toBe(todos + 1);
});

test('freelancers who have got their offer are left out when the customer tries again', async ({ page, sandbox }) => {
  const { negotiations } = sandbox.world.jobs;
  const creation = 'customerFixedFreelanceContractsCreatorFRCreateFixedFreelanceDirectOffer';
  const names = freelanceOffer(sandbox).offered.map(({ candname }) => candname);
  const before = negotiations.length;
  await openWith(page, sandbox, 'Julien Mercier', 'customer/payment/freelance', freelanceOffer(sandbox));
  await page.getByRole('checkbox', { name: 'identité' }).check();
  sandbox.disturb(creation, { message: 'Pas maintenant.' });
  const send = page.locator('#btnMakeOffer').getByRole('button');
  await send.click();
  await expect(question(page)).toContainText('Pas maintenant.');
  expect(negotiations).toHaveLength(before + 1);
  const reached = fullName(negotiations.at(-1)!.candidate);
  const [left] = names.filter((name) => name !== reached);
  await expect(question(page)).toContainText(`${left} : Pas maintenant.`);
  await expect(question(page)).toContainText(`L’offre a été envoyée à ${reached}.`);
  await answer(page);

  // The answer gets lost on its way.
  await loseAnswer(page, sandbox, 'contracts/fixed/freelance');
  await send.click();
  await expect(page.locator('brx-success')).toContainText(left);
  expect(negotiations).toHaveLength(before + 2);
});

test('an offer that nobody answered in time goes out once more', async ({ page, sandbox }) => {
  const late = sandbox.world.jobs.negotiations.find(
    ({ job, status }) => job.customer.firstName === 'Sofie' && status === NegoStatus.Offered,
  )!;
  Object.assign(late, { status: NegoStatus.TooLate, highlight: CandHighlightType.Elite });
  await openAs(page, sandbox, 'Sofie Claes', `/customer/job-manage/candidates?jobId=${late.job.id}`);
  await page.locator(`#btnmakeoffer${late.candidate.id}`).getByRole('button').click();
  await answer(page, 'Aanbod opnieuw sturen');
  await page.getByRole('checkbox', { name: 'identiteit' }).check();
  await page.locator('#btnMakeOffer').getByRole('button').click();
  await expect(page.locator('brx-success')).toContainText(fullName(late.candidate));
  expect(late.status).toBe(NegoStatus.Offered);
  expect(late.highlight).toBe(CandHighlightType.Elite);
});

test('a freelancer gets an offer, and the customer is back among the applicants', async ({ page, sandbox }) => {
  const one = sandbox.world.jobs.negotiations.find(
    ({ job, status }) => job.customer.firstName === 'Julien' && job.contract === 'Freelance' && status === 'I',
  )!;
  const address = `/customer/job-manage/candidates?jobId=${one.job.id}&freelance=true`;
  await openAs(page, sandbox, 'Julien Mercier', address);
  await page.locator(`#btnmakeoffer${one.candidate.id}`).getByRole('button').click();
  await expect(page.locator('brx-payment-screen')).toContainText(fullName(one.candidate));
  // The offer goes out though nobody can tell whether its days have changed.
  await page.route('**/applications', (route) => route.fulfill({ status: 404, json: {} }), { times: 1 });
  await page.locator('#btnMakeOffer').getByRole('button').click();
  await expect(page.locator('brx-success')).toContainText(one.candidate.firstName);
  expect(one.status).toBe(NegoStatus.Offered);
  await press(page, 'OK');
  await expect(page.locator('brx-shift-cand').first()).toBeVisible();
});

test('a favourite who works well has a contract for another day, where offers need no answer', async ({
  page,
  sandbox,
}) => {
  const { world, clock } = sandbox;
  const work = world.jobs.negotiations.find(
    ({ job, status, shift }) => job.customer.firstName === 'Sofie' && status === 'A' && shift.at === clock.day(1),
  )!;
  const jobs = world.jobs.list.length;
  handInCertificate(sandbox, work.candidate.id);
  const dossier = world.dossiers.customer(work.job.customer.id);
  dossier.pool = [{ candidateId: work.candidate.id, type: 'Favorite', origin: null, labelIds: [] }];
  dossier.preferences.set(work.candidate.id, { ...noPreferences, sendinstantcontract: 'Y' });
  const press = (name: string) => page.getByRole('button', { name }).first().click();
  await openAs(page, sandbox, 'Sofie Claes', `/customer/job-manage/candidates?jobId=${work.job.id}`);
  await press('Verlengen');
  await press('zaterdag 14 maart');
  await press('Verder');
  await expect(page.getByText('Gekozen dagen')).toHaveCount(0);
  // An offer without a price would promise work for nothing.
  await page.route('**/jobvalidation', (route) => route.fulfill({ json: { status: 'OK', candidates: [] } }), {
    times: 1,
  });
  await press('Verder');
  await expect(page.getByText(`Geen aanbod voor ${fullName(work.candidate)}`)).toBeVisible();
  await expect(page.locator('#nextButton').getByRole('button')).toBeDisabled();
  // Who isn't free then is asked first.
  const away = { id: 1, candidate: work.candidate.id, at: clock.day(5), from: 0, to: 1440, type: unavailable };
  world.availabilities.push(away);
  await page.getByTestId('back-button').last().click();
  await press('Verder');
  await press('Verder');
  const send = page.locator('#btnMakeOffer');
  await expect(send).toContainText('Aanbod doen');
  world.availabilities.pop();
  // There is no contract before somebody has looked at the certificate.
  await page.getByTestId('back-button').last().click();
  await press('Verder');
  await expect(send).toContainText('Aanbod doen');
  Object.assign(world.dossiers.candidate(work.candidate.id).certificates[0], { status: 'Approved' });
  await page.getByTestId('back-button').last().click();
  await press('Verder');
  await expect(send).toContainText('Contract sturen');
  await page.getByRole('checkbox', { name: 'identiteit' }).check();
  // A colleague has agreed on a higher wage meanwhile.
  const read = await send.innerText();
  dossier.preferences.set(work.candidate.id, { ...noPreferences, sendinstantcontract: 'Y', rgph: 31 });
  await send.click();
  await expect(question(page)).toContainText('De prijs is intussen veranderd');
  await answer(page);
  await expect(send).not.toHaveText(read);
  await loseAnswer(page, sandbox, 'createjobandoffer');
  await send.click();
  await expect(page.getByText('Er is een contract')).toBeVisible();
  expect(world.jobs.list).toHaveLength(jobs + 1);

  // Of two days the first alone could be a contract at once.
  const shifts = [8, 9].map((day) => ({ at: clock.day(day), nr: 1, parts: [{ start: 600, stop: 900 }] }));
  const next = world.jobs.create({ ...work.job, shifts });
  const chosen = bring(world, next, work.candidate, NegoStatus.Interested).map(({ id }) => id);
  world.availabilities.push({ ...away, at: clock.day(9) });
  const input = { id: chosen, chosen, selectable: true, jobType: 'N', jobId: next.id };
  await openWith(page, sandbox, 'Sofie Claes', 'customer/payment/withnegos', input);
  await expect(send).toContainText('Aanbod doen');
});

test('somebody who said on which days they can come is offered hours, once', async ({ page, sandbox }) => {
  const { world, clock } = sandbox;
  const [model] = world.jobs.madeBy(world.customer(2001));
  const days = [5, 6].map((day) => ({ at: clock.day(day), nr: 1, parts: [{ start: 0, stop: 0 }] }));
  const job = world.jobs.create({ ...model, type: JobType.Availability, shifts: days });
  const offers = bring(world, job, world.candidate(1001), NegoStatus.Interested);
  await openAs(page, sandbox, 'Sofie Claes', `/customer/job-manage/candidates?jobId=${job.id}`);
  await expect(page.getByText('Uren nog niet bekend').first()).toBeVisible();
  await press(page, 'Aanbod doen (2)');
  await press(page, 'Verder');
  await expect(page.getByText('Gekozen dagen')).toHaveCount(0);
  // Only the hours go out: nothing else could be changed here.
  await expect(page.getByRole('button', { name: 'Gegevens wijzigen' })).toHaveCount(0);
  const end = page.getByLabel('Einde');
  await end.fill('14:00');
  await end.blur();
  await press(page, 'Verder');
  await press(page, 'Verder');
  await page.getByRole('checkbox', { name: 'identiteit' }).check();
  await loseAnswer(page, sandbox, 'createoffer');
  // She is quick: when the app looks for the offer, she has accepted it.
  await page.route('**/jobcandsv2', async (route) => {
    if (offers[0].status === NegoStatus.Offered) accept(world, offers);
    await route.fallback();
  });
  const send = page.locator('#btnMakeOffer');
  const requests = countRequests(page, 'createoffer');
  await send.click();
  await expect(page.locator('brx-success')).toContainText('Emma');
  expect(requests()).toBe(1);
  expect(offers.map(({ status, terms }) => [status, terms?.parts[0].stop])).toEqual([
    [NegoStatus.Accepted, 840],
    [NegoStatus.Accepted, 840],
  ]);
  await press(page, 'OK');
  await expect(page.getByRole('button', { name: 'Verlengen' })).toBeVisible();
});

test('an applicant gets the offer on screen, not more days that were thought of before', async ({ page, sandbox }) => {
  const { negotiations } = sandbox.world.jobs;
  const ofHugo = (contract: string, status: string) =>
    negotiations.find((one) => {
      const { job, candidate } = one;
      return job.contract === contract && candidate.firstName === 'Hugo' && one.status === status;
    })!;
  const application = ofHugo('Interim', NegoStatus.Interested);
  const before = negotiations.length;
  const press = (name: string | RegExp) => page.getByRole('button', { name }).first().click();
  const list = `/customer/job-manage/candidates?jobId=${ofHugo('Freelance', NegoStatus.Accepted).job.id}&freelance=true`;
  await openAs(page, sandbox, 'Julien Mercier', list);
  await press('Prolonger');
  await press('samedi 14 mars');
  await press('Continuer');
  await expect(page.getByText('Jours choisis')).toHaveCount(0);
  await press('Continuer');
  await expect(page.locator('brx-candidate-offer-shifts-card')).toContainText('sam. 14 mars');
  // Cancelling leads back to where the offer began.
  await press('Annuler');
  await answer(page, 'Quitter');
  await expect(page.locator('ion-modal')).toHaveCount(0);
  await expect(page).toHaveURL(list);

  await page.locator('brx-tab-bar').getByRole('button', { name: 'Accueil' }).click();
  await press(/nouvelles candidatures Barman(?!.*Freelance)/);
  await press(/^Hugo Moreau/);
  await expect(page.locator('brx-shift-cand').first()).toBeHidden();
  await press('Faire une offre');
  await expect(page.locator('brx-candidate-offer-shifts-card')).toContainText('lun. 16 mars');
  await press('Continuer');
  await page.getByRole('checkbox', { name: 'identité' }).check();
  await page.locator('#btnMakeOffer').getByRole('button').click();
  await expect(page.locator('brx-success')).toContainText('Hugo Moreau');
  expect(application.status).toBe(NegoStatus.Offered);
  expect(negotiations).toHaveLength(before);
});
