import type { Page } from '@playwright/test';
import type { Sandbox } from '../sandbox/sandbox';
import { morningWork } from '../sandbox/world/blanket-vacancies';
import { noPreferences, takeIn } from '../sandbox/world/customer-dossier';
import { bring } from '../sandbox/world/history';
import { sheetOf } from '../sandbox/world/jobs';
import { editJob } from '../sandbox/world/work/changes';
import { apply, offer, revoke } from '../sandbox/world/work/offers';
import { offerRegularWork, revokeRegularOffer } from '../sandbox/world/work/regular';
import { HireStatus } from '../src/app/core/common/work/hire-status';
import { NegoStatus } from '../src/app/core/common/work/nego-status';
import { answer, button, expect, goBack, loseAnswer, openWith, press, question, signIn, test } from './journey';

const ofPerson = ({ world }: Sandbox, firstName: string, status?: NegoStatus) =>
  world.jobs.negotiations.filter((nego) => nego.candidate.firstName === firstName && nego.status === status);

const open = (page: Page, sandbox: Sandbox, name: string, input: object) =>
  openWith(page, sandbox, name, 'candidate/vacancies/details', input);

test('a contract at once is signed with a second login', async ({ page, sandbox }) => {
  const [first, second] = ofPerson(sandbox, 'Emma');
  Object.assign(first.job, { isInstantContract: true });
  await open(page, sandbox, 'Emma Peeters', { type: 'fixedVacancy', inviteId: first.id });
  await press(page, 'Meteen tekenen');
  await expect(page).toHaveURL(/candidate\/jobs\/shifts/);
  await press(page, 'Meteen tekenen (2)');
  const popup = page.waitForEvent('popup');
  await answer(page, 'Accepteren');
  await signIn(await popup, 'Emma Peeters');
  await expect(page.locator('brx-success')).toBeVisible();
  expect([first.status, second.status]).toEqual([NegoStatus.Accepted, NegoStatus.Accepted]);
});

test('of offered shifts at the same time one is taken', async ({ page, sandbox }) => {
  const { world, clock } = sandbox;
  const [model] = world.jobs.madeBy(world.customer(2001));
  const [morning, day] = [540, 660].map((start) => [{ start, stop: start + start / 2 }]);
  const shifts = [
    { at: clock.day(2), parts: morning, nr: 1 },
    { at: clock.day(2), parts: day, nr: 1 },
    { at: clock.day(3), parts: morning, nr: 1 },
  ];
  const offers = bring(world, world.jobs.create({ ...model, shifts }), world.candidate(1001), NegoStatus.Offered);
  await open(page, sandbox, 'Emma Peeters', { type: 'fixedContract', negoId: offers[0].id });
  await press(page, 'Accepteren');
  const ticks = page.locator('brx-shift-choice').getByRole('checkbox');
  await expect(ticks.nth(1)).toBeChecked();
  await ticks.first().check();
  await expect(ticks.nth(1)).not.toBeChecked();
  await page.locator('.agreements').getByRole('checkbox').check();
  await press(page, 'Accepteren (2)');
  await answer(page, 'Accepteren');
  await expect(page.locator('brx-success')).toBeVisible();
  expect(offers.map(({ status }) => status)).toEqual(['A', 'O', 'A']);
});

test('who declines at the job sheet declines the whole offer, not just what they had chosen', async ({
  page,
  sandbox,
}) => {
  const { world, clock } = sandbox;
  const [model] = world.jobs.madeBy(world.customer(2001));
  const shifts = [540, 660].map((start) => ({ at: clock.day(2), parts: [{ start, stop: 1020 }], nr: 1 }));
  const offers = bring(world, world.jobs.create({ ...model, shifts }), world.candidate(1001), NegoStatus.Offered);
  Object.assign(sheetOf(model)!, { hasInformationDocument: true });
  await open(page, sandbox, 'Emma Peeters', { type: 'fixedContract', negoId: offers[0].id });
  await press(page, 'Accepteren');
  await page.locator('.agreements').getByRole('checkbox').check();
  await press(page, 'Accepteren (1)');
  await press(page, 'Verder');
  await press(page.locator('brx-accept-information-document'), 'Aanbod weigeren');
  await answer(page, 'Weigeren');
  await expect(page.locator('brx-success')).toBeVisible();
  expect(offers.map(({ status }) => status)).toEqual(['D', 'D']);
});

test('a top worker takes a job without an offer', async ({ page, sandbox }) => {
  const [{ id, candidate, job }, second] = ofPerson(sandbox, 'Priya');
  const dossier = sandbox.world.dossiers.customer(job.customer.id);
  takeIn(dossier, candidate.id);
  dossier.preferences.set(candidate.id, { ...noPreferences, istopper: 'Y' });
  sandbox.world.dossiers.candidate(candidate.id).taxBreaks = [
    { isTaxBreakEnabled: true, taxBreakStartDate: sandbox.clock.day(-30) },
  ];
  await open(page, sandbox, 'Priya Sharma', { type: 'fixedVacancy', inviteId: id });
  await press(page, 'Take this job');
  await press(page, 'Take this job (2)');
  await expect(page.locator('brx-success')).toContainText('The job is yours');
  expect(second.status).toBe(NegoStatus.Accepted);
});

test('a freelancer who is asked something first signs with the last press, and reads so on its button', async ({
  page,
  sandbox,
}) => {
  const invites = ofPerson(sandbox, 'Hugo').filter(({ job }) => job.contract === 'Freelance');
  const { id, job, ...invite } = invites.find((one) => one.job.isInstantContract)!;
  const dossier = sandbox.world.dossiers.candidate(invite.candidate.id);
  const { freelanceBank } = dossier;
  // Only one of the two accounts matters here.
  Object.assign(dossier, { bank: undefined, freelanceBank: undefined });
  await open(page, sandbox, 'Hugo Moreau', { type: 'fixedFreelance', jobId: job.id, inviteId: id });
  await press(page, 'Signer tout de suite');
  await expect(button(page, 'Compte bancaire')).toBeVisible();
  dossier.freelanceBank = freelanceBank;
  await goBack(page);
  await press(page, 'Signer tout de suite');
  await answer(page, 'Accepter');
  const stars = page.locator('brx-function-rating-flow-modal');
  await expect(button(stars, 'Signer tout de suite')).toBeVisible();
  editJob(sandbox.world, job, { address: { ...job.address, street: 'Rue Neuve' } });
  // Whoever comes back to the app has the screen below the question read anew.
  await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')));
  await expect(page.locator('brx-job-detail')).toContainText('Rue Neuve');
  await press(stars, 'Signer tout de suite');
  await expect(question(page)).toContainText('a changé quelque chose');
  await answer(page);
  await press(page, 'Signer tout de suite');
  await answer(page, 'Accepter');
  await expect(page.locator('brx-success')).toContainText('Le job est à toi');
  expect(sandbox.world.jobs.of(job, invite.candidate)[0].status).toBe(NegoStatus.Accepted);
});

test('a freelancer may answer as soon as the profile is approved', async ({ page, sandbox }) => {
  const { id, job, candidate } = ofPerson(sandbox, 'Hugo').find((one) => one.job.contract === 'Freelance')!;
  const dossier = sandbox.world.dossiers.candidate(candidate.id);
  const { siret } = dossier;
  Object.assign(dossier, { bank: undefined, siret: { ...siret, status: 'PendingVerification' } });
  await open(page, sandbox, 'Hugo Moreau', { type: 'fixedFreelance', jobId: job.id, inviteId: id });
  const yes = button(page, 'Ça m’intéresse');
  await expect(yes).toBeVisible();
  dossier.siret = siret;
  await yes.click();
  await expect(question(page)).toContainText('On la prévient ?');
});

test('a candidate who is too late for the last place is led back to the jobs that are left', async ({
  page,
  sandbox,
}) => {
  const [{ id, job }] = ofPerson(sandbox, 'Emma');
  job.isInstantContract = true;
  await open(page, sandbox, 'Emma Peeters', { type: 'fixedVacancy', inviteId: id });
  await press(page, 'Meteen tekenen');
  const sign = page.getByRole('button', { name: 'Meteen tekenen (2)' });
  await expect(sign).toBeVisible();
  for (const shift of job.shifts) shift.nr = 1;
  bring(sandbox.world, job, sandbox.world.candidate(1002), NegoStatus.Accepted, HireStatus.GrossBlocked);
  await sign.click();
  const popup = page.waitForEvent('popup');
  await answer(page, 'Accepteren');
  await signIn(await popup, 'Emma Peeters');
  await expect(page.getByRole('alertdialog')).toContainText('Iemand anders was sneller');
  await answer(page);
  await expect(page).toHaveURL('/candidate/vacancies');

  // The same where a single day is accepted on the page of the job.
  const [offered] = ofPerson(sandbox, 'Emma', NegoStatus.Offered).filter((one) => one.job.shifts.length === 1);
  await open(page, sandbox, 'Emma Peeters', { type: 'fixedContract', negoId: offered.id });
  await page.getByRole('checkbox').check();
  offered.shift.nr = 1;
  bring(sandbox.world, offered.job, sandbox.world.candidate(1002), NegoStatus.Accepted, HireStatus.GrossBlocked);
  await press(page, 'Accepteren');
  await answer(page, 'Accepteren');
  await expect(page.getByRole('alertdialog')).toContainText('Iemand anders was sneller');
  await answer(page);
  await expect(page).toHaveURL('/candidate/vacancies');
});

test('of an offer for two days, the one that stands can be accepted after the other was taken back', async ({
  page,
  sandbox,
}) => {
  const { world } = sandbox;
  const [gone, stands] = ofPerson(sandbox, 'Emma');
  apply(world, [gone, stands]);
  offer(world, [gone, stands]);
  await open(page, sandbox, 'Emma Peeters', { type: 'fixedContract', negoId: gone.id });
  await press(page, 'Accepteren');
  await page.getByRole('checkbox').check();
  revoke(world, [gone]);
  await press(page, 'Accepteren (2)');
  await answer(page, 'Accepteren');
  await expect(page.getByRole('alertdialog')).toContainText('intussen veranderd');
  await answer(page);
  await press(page, 'Accepteren (1)');
  await answer(page, 'Accepteren');
  await expect(page.locator('brx-success')).toBeVisible();
  expect([gone.status, stands.status]).toEqual([NegoStatus.Rejected, NegoStatus.Accepted]);
});

test('nobody signs for a day or a place that came after they had read the offer', async ({ page, sandbox }) => {
  const { world, clock } = sandbox;
  const hasChanged = async (text: string) => {
    await expect(question(page)).toContainText(text);
    await answer(page);
  };
  const { job: model } = ofPerson(sandbox, 'Hugo').find(({ job }) => job.contract === 'Freelance')!;
  const parts = [{ start: 540, stop: 1020 }];
  const job = world.jobs.create({ ...model, shifts: [12, 13].map((day) => ({ at: clock.day(day), parts, nr: 1 })) });
  const [first, second] = bring(world, job, world.candidate(1004), NegoStatus.Interested);
  offer(world, [first]);
  await open(page, sandbox, 'Hugo Moreau', { type: 'fixedFreelanceContract', componentId: first.id });
  await expect(button(page, 'Accepter')).toBeVisible();
  offer(world, [second]);
  await press(page, 'Accepter');
  await answer(page, 'Accepter');
  await hasChanged('a changé quelque chose');
  await press(page, 'Accepter');
  await answer(page, 'Accepter');
  await expect(page.locator('brx-success')).toBeVisible();

  const [backup] = world.jobs.autoBackups;
  world.candidate(1001).birthday = '2009-05-01';
  await open(page, sandbox, 'Emma Peeters', { type: 'autoBackupContract', autobackupId: backup.id });
  const screen = page.locator('brx-job-detail');
  const reason = page.locator('brx-schoolday-work-reason');
  await press(screen, 'Accepteren');
  await reason.getByRole('radio').first().check();
  const { address } = backup.cancelled.job;
  editJob(world, backup.cancelled.job, { address: { ...address, street: 'Korenmarkt', city: 'Gent' } });
  // Whoever comes back to the app has the screen below the question read anew.
  await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')));
  await expect(screen).toContainText('Korenmarkt');
  await press(reason, 'Accepteren');
  await hasChanged('iets veranderd');
  await press(screen, 'Accepteren');
  await reason.getByRole('radio').first().check();
  await press(reason, 'Accepteren');
  await expect(page.locator('brx-success')).toBeVisible();
});

test('nobody signs for a longer period of regular work than they have read', async ({ page, sandbox }) => {
  const { world, clock } = sandbox;
  const customer = world.customer(2003);
  const work = morningWork(customer, clock);
  const offered = { customer, candidate: world.candidate(1003), work, from: work.from, to: work.to };
  const contract = offerRegularWork(world, offered);
  await open(page, sandbox, 'Camille Laurent', { type: 'blanketContract', contractId: contract.id });
  const accept = async () => {
    await press(page, 'Accepter');
    await answer(page, 'Accepter');
  };
  await expect(page.getByText('lun. 23 mars – lun. 15 juin')).toBeVisible();
  // The company sends the same offer anew.
  contract.to = clock.at(200, 12).toISOString();
  await accept();
  await expect(question(page)).toContainText('L’entreprise a changé quelque chose');
  await answer(page);
  expect(contract.status).toBe('Offered');
  await accept();
  await expect(page.locator('brx-success')).toBeVisible();
  expect(contract.status).toBe('Accepted');
});

test('an offer of regular work that was withdrawn turns nobody down who never applied', async ({ page, sandbox }) => {
  const { world, clock } = sandbox;
  const customer = world.customer(2003);
  const work = morningWork(customer, clock);
  const offered = { customer, candidate: world.candidate(1003), work, from: work.from, to: work.to };
  const contract = offerRegularWork(world, offered);
  revokeRegularOffer(world, contract);
  await open(page, sandbox, 'Camille Laurent', { type: 'blanketContract', contractId: contract.id });
  await expect(page.locator('brx-job-state')).toHaveText('L’entreprise en a décidé autrement');
  // The company has sent another one.
  contract.status = 'Resent';
  await page.reload();
  await expect(page.locator('brx-job-state')).toHaveText('Offre reçue : elle t’attend sur ta page d’accueil');
  await expect(page.locator('.answers')).toHaveCount(0);
});

test('a freelancer reads the hours of each day beside the button that signs for them', async ({ page, sandbox }) => {
  const { world, clock } = sandbox;
  const { job: model } = ofPerson(sandbox, 'Hugo').find(({ job }) => job.contract === 'Freelance')!;
  const shifts = [540, 1320].map((start, index) => {
    return { at: clock.day(12 + index), parts: [{ start, stop: start + 480 }], nr: 1 };
  });
  const [{ id }] = bring(world, world.jobs.create({ ...model, shifts }), world.candidate(1004), NegoStatus.Offered);
  await open(page, sandbox, 'Hugo Moreau', { type: 'fixedFreelanceContract', componentId: id });
  await expect(button(page, 'Accepter')).toBeVisible();
  await expect(page.getByText('09:00\u00a0–\u00a017:00')).toHaveCount(1);
  await expect(page.getByText('22:00\u00a0–\u00a006:00')).toBeVisible();
});

test('a freelancer who opens an old invitation reads how it stands by now', async ({ page, sandbox }) => {
  const { world, clock } = sandbox;
  const { job: model } = ofPerson(sandbox, 'Hugo').find(({ job }) => job.contract === 'Freelance')!;
  const shifts = [{ at: clock.day(12), parts: [{ start: 540, stop: 1020 }], nr: 1 }];
  const job = world.jobs.create({ ...model, shifts });
  const [nego] = bring(world, job, world.candidate(1004), NegoStatus.Offered);
  const states = [
    [NegoStatus.Offered, 'elle t’attend sur ta page d’accueil'],
    [NegoStatus.Accepted, 'Offre acceptée'],
    [NegoStatus.ChangeRequest, 'Offre acceptée'],
    [NegoStatus.Declined, 'Offre refusée'],
  ] as const;
  for (const [status, text] of states) {
    nego.status = status;
    await open(page, sandbox, 'Hugo Moreau', { type: 'fixedFreelance', jobId: job.id, inviteId: nego.id });
    await expect(page.locator('brx-job-state')).toContainText(text);
    // What can be answered has a page of its own.
    await expect(page.locator('.answers')).toHaveCount(0);
  }

  nego.status = undefined;
  job.isOpen = false;
  await page.reload();
  await expect(page.locator('brx-job-state')).toContainText('ne cherche plus personne');

  // A backend that tells no states of days may mean a contract.
  const days = [{ id: nego.shift.id, at: clock.day(12), slots: [{ from: 540, to: 1020 }] }];
  const ids = { id: job.id, customerId: job.customer.id, subfunctionId: job.subfunction.id };
  await page.route(`**/vacancies/fixed/freelance/${job.id}`, (route) =>
    route.fulfill({ json: { ...ids, days, address: {}, description: 'Sans état' } }),
  );
  await page.reload();
  await expect(page.getByText('Sans état')).toBeVisible();
  await expect(page.getByText('ne cherche plus personne')).toHaveCount(0);
});

test('a minor who stands in on a school day says why', async ({ page, sandbox }) => {
  const emma = sandbox.world.candidate(1001);
  emma.birthday = '2009-05-01';
  const [backup] = sandbox.world.jobs.autoBackups;
  await open(page, sandbox, 'Emma Peeters', { type: 'autoBackupContract', autobackupId: backup.id });
  const accepted = page.waitForRequest(/autobackup\/\d+\/accept/);
  await press(page, 'Accepteren');
  const reason = page.locator('ion-modal');
  await reason.getByRole('radio').first().check();
  await reason.getByRole('button').last().click();
  expect((await accepted).postDataJSON()).toEqual({ schoolDayWorkReason: 1 });
  await expect.poll(() => backup.replacement?.candidate).toBe(emma);
});

test('who stands in has no contract as long as the signature under the job sheet is refused', async ({
  page,
  sandbox,
}) => {
  const [backup] = sandbox.world.jobs.autoBackups;
  Object.assign(sheetOf(backup.cancelled.job)!, { hasInformationDocument: true });
  await open(page, sandbox, 'Emma Peeters', { type: 'autoBackupContract', autobackupId: backup.id });
  await press(page, 'Accepteren');
  await press(page, 'Verder');
  const sheet = page.locator('brx-accept-information-document');
  await sheet.getByRole('checkbox').first().check();
  await sheet.getByRole('checkbox').last().check();
  sandbox.disturb('candjob/signinformationdocument', { message: 'Er is een nieuwe werkpostfiche.' });
  await press(sheet, 'Accepteren');
  await expect(question(page)).toContainText('Er is een nieuwe werkpostfiche.');
  expect(backup.replacement).toBeUndefined();
});

test('a freelancer stands in for another without the papers that only temps need', async ({ page, sandbox }) => {
  const { world } = sandbox;
  const cancelled = ofPerson(sandbox, 'Hugo').find(({ job }) => job.contract === 'Freelance')!;
  const { id, candidate } = cancelled;
  world.jobs.autoBackups.push({ id, cancelled, status: 'Active', invited: [candidate] });
  Object.assign(world.dossiers.candidate(candidate.id), { bank: undefined });
  await open(page, sandbox, 'Hugo Moreau', { type: 'autoBackupContract', autobackupId: id });
  await expect(page.getByTestId('freelanceBadge')).toBeVisible();
  await page.getByRole('tab', { name: 'Entreprise' }).click();
  await expect(page.getByRole('heading', { name: 'Ateliers Lumière' })).toBeVisible();
  await expect(page.locator('brx-payment-speed')).toHaveCount(0);
  await press(page, 'Accepter');
  await expect(page.locator('brx-success')).toBeVisible();
});

test('while a certificate waits for the company there is no contract, and nobody says so', async ({
  page,
  sandbox,
}) => {
  const [nego] = ofPerson(sandbox, 'Emma', NegoStatus.Offered);
  Object.assign(sheetOf(nego.job)!, { demands: { certificates: [1] } });
  const certificate = { candidateCertificateId: 5, certificateId: 1, candidateId: 1001, status: 'Waiting' };
  Object.assign(sandbox.world.dossiers.candidate(1001), { certificates: [certificate] });
  await open(page, sandbox, 'Emma Peeters', { type: 'fixedContract', negoId: nego.id });
  await page.getByRole('checkbox').check();
  await press(page, 'Accepteren');
  await answer(page, 'Accepteren');
  await expect(page.locator('brx-success')).toContainText('Het bedrijf bekijkt eerst je certificaat');
  expect(nego.status).toBe(NegoStatus.Frozen);
  await press(page, 'OK');
  await press(page, 'Interesse');
  const card = page
    .locator('brx-candidate-fixed-interim-card')
    .filter({ hasText: 'Het bedrijf bekijkt nog je certificaat' });
  await expect(card.getByRole('button', { name: 'Details bekijken' })).toBeVisible();
});

test('a freelancer whose certificate still waits reads so, though the answer to the yes got lost', async ({
  page,
  sandbox,
}) => {
  const nego = ofPerson(sandbox, 'Hugo', NegoStatus.Offered).find(({ job }) => job.contract === 'Freelance')!;
  Object.assign(sheetOf(nego.job)!, { demands: { certificates: [1] } });
  const certificate = { candidateCertificateId: 5, certificateId: 1, candidateId: 1004, status: 'Waiting' };
  Object.assign(sandbox.world.dossiers.candidate(1004), { certificates: [certificate] });
  await open(page, sandbox, 'Hugo Moreau', { type: 'fixedFreelanceContract', componentId: nego.id });
  await loseAnswer(page, sandbox, `components/${nego.id}/accept`);
  await press(page, 'Accepter');
  await answer(page, 'Accepter');
  await expect(page.locator('brx-success')).toContainText('L’entreprise regarde d’abord ton certificat');
  expect(nego.status).toBe(NegoStatus.Frozen);
});

test('a Dutch candidate chooses the tax credit before a first contract', async ({ page, sandbox }) => {
  const [nego] = ofPerson(sandbox, 'Priya', NegoStatus.Offered);
  await open(page, sandbox, 'Priya Sharma', { type: 'fixedContract', negoId: nego.id });
  await button(page, 'Accept').click();
  const popup = page.waitForEvent('popup');
  await page.locator('brx-taxbreak-sign-modal').getByRole('button', { name: 'Accept', exact: true }).click();
  await signIn(await popup, 'Priya Sharma');
  const shifts = page.locator('brx-job-shifts-cand');
  await expect(shifts).toContainText('Your tax credit applies to all of these shifts.');
  expect(sandbox.world.dossiers.candidate(1005).taxBreaks).toMatchObject([{ isTaxBreakEnabled: true }]);
  for (const rule of ['the terms for temporary work', 'this contract'])
    await shifts.getByRole('checkbox', { name: rule }).check();
  // The job is theirs, but the answer gets lost.
  const accept = shifts.getByRole('button', { name: 'Accept (1)' });
  await loseAnswer(page, sandbox, 'acceptoffer');
  await accept.click();
  await answer(page, 'Accept');
  await expect(page.locator('brx-success')).toBeVisible();
  expect(nego.status).toBe(NegoStatus.Accepted);
});

test('a candidate who turns back after the second login loses its right', async ({ page, sandbox }) => {
  const [nego] = ofPerson(sandbox, 'Emma', NegoStatus.Offered);
  sandbox.world.candidate(1001).birthday = '2009-05-01';
  sandbox.features['passwordrequiredonaccept'] = true;
  Object.assign(sheetOf(nego.job)!, { demands: { safetyShoes: true } });
  await open(page, sandbox, 'Emma Peeters', { type: 'fixedContract', negoId: nego.id });
  const job = page.locator('brx-job-detail');
  await job.getByRole('checkbox').check();
  const reason = page.locator('brx-schoolday-work-reason');
  const right = () => page.evaluate(() => sessionStorage.getItem('BX-elevatedToken'));
  const accept = async () => {
    const popup = page.waitForEvent('popup');
    await press(job, 'Verder');
    await signIn(await popup, 'Emma Peeters');
    await expect(reason.getByRole('radio').first()).toBeVisible();
    // A phone has hidden the app behind the login: it comes back and reads its screen anew.
    const reading = page.waitForRequest(/getjobdetails/);
    await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')));
    await reading;
    expect(await right()).toBeTruthy();
  };
  await accept();
  await press(reason, 'Terug');
  await expect(reason).toHaveCount(0);
  await expect.poll(right).toBeNull();

  await accept();
  await reason.getByRole('radio').first().check();
  await press(reason, 'Accepteren');
  await expect(page.locator('brx-safetyshoes')).toBeVisible();
  await page.getByRole('button', { name: 'Planning' }).locator('visible=true').click();
  await expect.poll(right).toBeNull();
  expect(nego.status).toBe(NegoStatus.Offered);
});

test('shoes and job sheet come before the contract', async ({ page, sandbox }) => {
  const [nego] = ofPerson(sandbox, 'Emma', NegoStatus.Offered);
  Object.assign(sheetOf(nego.job)!, { hasInformationDocument: true, demands: { safetyShoes: true } });
  await open(page, sandbox, 'Emma Peeters', { type: 'fixedContract', negoId: nego.id });
  await page.getByRole('checkbox').check();
  await page.locator('brx-job-detail').getByRole('button', { name: 'Verder' }).click();

  await page.getByText('Ik heb een paar nodig').click();
  const shoes = page.locator('brx-safetyshoes').getByRole('button', { name: 'Aanbod accepteren' });
  await expect(shoes).toBeDisabled();
  await page.getByRole('textbox', { name: 'Schoenmaat' }).fill('42');
  await shoes.click();

  const goOn = page.getByRole('button', { name: 'Verder' });
  await expect(goOn).toContainText('sec');
  await expect(goOn).toBeDisabled();
  await expect(goOn).toBeEnabled({ timeout: 15_000 });
  await goOn.click();
  const sheet = page.locator('brx-accept-information-document');
  await sheet.getByRole('checkbox').first().check();
  await sheet.getByRole('checkbox').last().check();
  await press(sheet, 'Accepteren');
  await answer(page, 'Accepteren');
  await expect(page.locator('brx-success')).toBeVisible();
  expect(nego.status).toBe(NegoStatus.Accepted);
});

test('a day that is in the way can be left out, also when that is told after the question for shoes', async ({
  page,
  sandbox,
}) => {
  const { world } = sandbox;
  const [first, second] = ofPerson(sandbox, 'Emma');
  apply(world, [first, second]);
  offer(world, [first, second]);
  Object.assign(sheetOf(first.job)!, { demands: { safetyShoes: true } });
  await open(page, sandbox, 'Emma Peeters', { type: 'fixedContract', negoId: first.id });
  await press(page, 'Accepteren');
  await page.locator('.agreements').getByRole('checkbox').check();
  const days = page.locator('brx-job-shifts-cand');
  const accept = async () => {
    await press(days, 'Verder');
    await page.getByText('Ik heb een paar nodig').click();
    await page.getByRole('textbox', { name: 'Schoenmaat' }).fill('42');
    await press(page.locator('brx-safetyshoes'), 'Aanbod accepteren');
    await answer(page, 'Accepteren');
  };
  const elsewhere = world.jobs.create({ ...first.job, shifts: [{ ...second.shift }] });
  bring(world, elsewhere, second.candidate, NegoStatus.Accepted, HireStatus.GrossBlocked);
  await accept();
  await expect(page.getByRole('alertdialog')).toContainText('15/3 – Je werkt op dat moment al');
  await answer(page);
  await days.getByRole('checkbox', { name: /15 mrt/ }).uncheck();
  await accept();
  await expect(page.locator('brx-success')).toBeVisible();
  expect([first.status, second.status]).toEqual([NegoStatus.Accepted, NegoStatus.Offered]);
});

test('who accepts several days at a new company reads all of them once more', async ({ page, sandbox }) => {
  const { world, clock } = sandbox;
  const [{ job: model, candidate }] = ofPerson(sandbox, 'Emma', NegoStatus.Offered);
  for (const other of world.jobs.ofCandidate(candidate)) other.hire = undefined;
  const shifts = [540, 1020].map((start, index) => {
    return { at: clock.day(3 + index), parts: [{ start, stop: start + 300 }], nr: 1 };
  });
  const [{ id }] = bring(world, world.jobs.create({ ...model, shifts }), candidate, NegoStatus.Offered);
  await open(page, sandbox, 'Emma Peeters', { type: 'fixedContract', negoId: id });
  await press(page, 'Accepteren');
  await page.locator('.agreements').getByRole('checkbox').check();
  await press(page, 'Accepteren (2)');
  const overview = page.locator('brx-job-overview');
  await expect(overview).toContainText(/do 12 mrt.*09:00.*vr 13 mrt.*17:00/);
});

/** As far as the question for the number at the tax office. */
async function acceptAsGerman(page: Page, sandbox: Sandbox, negoId: number): Promise<void> {
  await open(page, sandbox, 'Lena Hoffmann', { type: 'fixedContract', negoId });
  await page.getByRole('checkbox').check();
  await press(page, /^Für .* annehmen$/);
}

test('Germans read about their safety before they accept, and nothing goes out when they turn back', async ({
  page,
  sandbox,
}) => {
  const [nego] = ofPerson(sandbox, 'Lena', NegoStatus.Offered);
  await acceptAsGerman(page, sandbox, nego.id);
  await press(page, 'Später');
  const steps = page.locator('brx-safety-documents-flow-step-modal');
  await answer(page, 'Annehmen');
  await expect(steps).toContainText('1/');
  await press(steps, 'Zurück');
  await expect(steps).toHaveCount(0);
  expect(nego.status).toBe(NegoStatus.Offered);
});

test('Germans accept a first job for a company after all documents and rules', async ({ page, sandbox }) => {
  const [nego] = ofPerson(sandbox, 'Lena', NegoStatus.Offered);
  for (const other of sandbox.world.jobs.ofCandidate(nego.candidate)) other.hire = undefined;
  // Two documents can have the same address.
  const risk = { hireId: nego.id, workingriskId: 1, url: 'http://localhost:8888/files/documents/Safety.pdf' };
  await page.route('**/workingrisks/unread', (route) => route.fulfill({ json: [risk] }));
  await acceptAsGerman(page, sandbox, nego.id);
  const taxId = page.locator('brx-candidate-tax-id-modal');
  await taxId.getByRole('textbox').fill('12345678903');
  await loseAnswer(page, sandbox, 'candidatetax/savetaxid');
  await press(taxId, 'Weiter');
  const documents = page.locator('brx-safety-documents-flow-step-modal');
  for (const place of ['1/2', '2/2']) {
    await expect(documents).toContainText(place);
    await documents.getByRole('checkbox').check();
    const goOn = documents.getByRole('button', { name: 'Weiter' });
    await expect(goOn).toBeEnabled({ timeout: 15_000 });
    await goOn.click();
  }
  for (const [rule, goOn] of Object.entries({
    'Zeit und Ort passen mir': 'Weiter',
    'Ich weiß, was eine Absage bedeutet': 'Weiter',
    'Ich komme oder sage rechtzeitig ab': 'Angebot annehmen',
  })) {
    await page.getByRole('checkbox', { name: rule }).check();
    await page.getByRole('button', { name: goOn }).locator('visible=true').last().click();
  }
  await expect(page.locator('brx-success')).toContainText('Du hast den Job');
  expect(nego.status).toBe(NegoStatus.Accepted);
});
