import type { Page } from '@playwright/test';
import type { Sandbox } from '../sandbox/sandbox';
import { fullName } from '../sandbox/world/candidate-dossier';
import { bring } from '../sandbox/world/history';
import { HireStatus } from '../src/app/core/common/work/hire-status';
import { NegoStatus } from '../src/app/core/common/work/nego-status';
import { fillProfile, handInCertificate } from './filled-profile';
import { answer, expect, loseAnswer, openAs, openWith, press, question, test } from './journey';

const screen = (page: Page) => page.locator('brx-candidate-detail');
const dialog = (page: Page) => page.locator('ion-modal');

const emma = 1001;

async function openFromPool(page: Page, sandbox: Sandbox): Promise<void> {
  await openAs(page, sandbox, 'Sofie Claes', '/customer/pool');
  await press(page, 'Emma Peeters');
  await expect(screen(page).getByRole('heading', { name: 'Emma Peeters' })).toBeVisible();
}

/** It opens the profile; the picture beside it only grows. */
const nameOf = (page: Page, { firstName }: { firstName: string }) =>
  page.getByRole('button', { name: new RegExp(`^${firstName}`) }).first();

/** Somebody among the candidates of one of Sofie's jobs. */
async function openFromJob(page: Page, sandbox: Sandbox, status: NegoStatus, subfunction?: number) {
  const nego = sandbox.world.jobs.negotiations.find(
    (one) => one.job.customer.firstName === 'Sofie' && one.status === status,
  )!;
  const { job, candidate } = nego;
  if (subfunction) {
    const other = sandbox.world.subfunctions.find(({ id }) => id === subfunction);
    Object.assign(job, { subfunction: other });
  }
  await openAs(page, sandbox, 'Sofie Claes', `/customer/job-manage/candidates?jobId=${job.id}`);
  await nameOf(page, candidate).click();
  await expect(page.getByRole('heading', { name: fullName(candidate) })).toBeVisible();
  return nego;
}

test('a customer agrees on a wage and a team with a favourite, who then leaves the pool', async ({ page, sandbox }) => {
  const dossier = sandbox.world.dossiers.customer(2001);
  dossier.teams = [{ id: 7, name: 'Terras' }];
  await openFromPool(page, sandbox);
  await page.getByRole('tab', { name: 'Voorkeuren' }).click();
  await page.reload();
  await press(page, 'Wijzigen');

  const form = dialog(page);
  const save = form.getByRole('button', { name: 'Opslaan' });
  await expect(save).toBeHidden();
  await form.getByRole('radio', { name: 'Eigen uurloon' }).check();
  await form.getByRole('textbox').fill('14,123456');
  await expect(save).toBeDisabled();
  await form.getByRole('textbox').fill('2,5');
  await press(form, 'Team');
  await dialog(page).getByRole('radio', { name: 'Terras' }).click();
  await expect(form).toHaveCount(1);
  await save.click();
  await expect(page.getByRole('alertdialog')).toContainText('hoger is dan het minimumloon');
  await answer(page);
  await form.getByRole('textbox').fill('14,5');
  await save.click();
  await expect(page.getByRole('tabpanel')).toContainText('€ 14,50');
  await expect(page.getByRole('tabpanel')).toContainText('Terras');
  expect(dossier.preferences.get(emma)).toMatchObject({ rgph: 14.5, team: 7 });

  const favorite = screen(page).getByRole('button', { name: 'Favoriet' });
  await favorite.click();
  sandbox.disturb('customer/setfavorite', { status: 500 });
  await answer(page, 'Verwijderen');
  await answer(page, 'OK');
  await expect(page.getByRole('tab', { name: 'Voorkeuren' })).toBeVisible();
  await favorite.click();
  await answer(page, 'Verwijderen');
  await expect(page.getByRole('tab', { name: 'Voorkeuren' })).toHaveCount(0);
  await expect(page.getByRole('tab', { name: 'Bio' })).toHaveAttribute('aria-selected', 'true');
  expect(dossier.pool.map(({ candidateId }) => candidateId)).not.toContain(emma);
});

test('a profile shows the wage whose answer got lost, and does without what it can’t read', async ({
  page,
  sandbox,
}) => {
  sandbox.disturb('customersProfileGetProfileStatus', { status: 500, always: true });
  await openFromPool(page, sandbox);
  await page.getByRole('tab', { name: 'Voorkeuren' }).click();
  await press(page, 'Wijzigen');
  await dialog(page).getByRole('radio', { name: 'Eigen uurloon' }).check();
  await dialog(page).getByRole('textbox').fill('17,5');
  await loseAnswer(page, sandbox, 'customer/savefavoritedetail');
  await dialog(page).getByRole('button', { name: 'Opslaan' }).click();
  await answer(page);
  await dialog(page).getByRole('button', { name: 'Terug' }).click();
  await expect(page.getByRole('tabpanel')).toContainText('€ 17,50');

  // Nor does it bring back a wage that a colleague has raised since.
  const { preferences } = sandbox.world.dossiers.customer(2001);
  await press(page, 'Wijzigen');
  await dialog(page).getByRole('switch').first().click();
  preferences.set(emma, { ...preferences.get(emma)!, rgph: 19 });
  await dialog(page).getByRole('button', { name: 'Opslaan' }).click();
  await expect(page.getByRole('tabpanel')).toContainText('€ 19,00');
  expect(preferences.get(emma)).toMatchObject({ rgph: 19 });
});

test('an offer waits for a certificate, and leads to what it costs', async ({ page, sandbox }) => {
  const { candidate } = await openFromJob(page, sandbox, NegoStatus.Interested, 121);
  handInCertificate(sandbox, candidate.id);

  await page.reload();
  await press(page, 'Prijs');
  await expect(dialog(page)).toContainText('Gewerkte uren');
  await dialog(page).getByRole('button', { name: 'Terug' }).click();
  await expect(dialog(page)).toHaveCount(0);

  await screen(page).getByRole('button', { name: 'Aanbod doen' }).click();
  await expect(page.getByText('Voedselveiligheid')).toBeVisible();
  // After a look at the other way, approving is still possible.
  await press(page, 'Het is niet geldig');
  await dialog(page).last().getByRole('button', { name: 'Terug' }).first().click();
  await expect(dialog(page)).toHaveCount(1);
  await page.clock.runFor(6000);
  await page.getByRole('checkbox').check();
  await press(page, 'Goedkeuren');
  await expect(page).toHaveURL('/customer/job-create/favorite-overview-page');
  expect(sandbox.world.dossiers.candidate(candidate.id).certificates).toMatchObject([{ status: 'Approved' }]);
});

test('somebody who is turned down for good never applies again', async ({ page, sandbox }) => {
  const nego = await openFromJob(page, sandbox, NegoStatus.Interested);
  const dossier = sandbox.world.dossiers.customer(2001);
  dossier.pool = [...dossier.pool, { candidateId: nego.candidate.id, type: 'Favorite', origin: null, labelIds: [] }];
  await screen(page).getByRole('button', { name: 'Niet kiezen' }).click();
  await dialog(page).getByRole('switch').click();
  await dialog(page).getByRole('textbox').fill('Kwam twee keer niet opdagen');
  await dialog(page).getByRole('button', { name: 'Niet kiezen' }).click();
  await expect(page).toHaveURL(/job-manage\/candidates/);
  expect(nego.status).toBe(NegoStatus.Rejected);
  expect(dossier.banned).toContain(nego.candidate.id);
  expect(dossier.pool.map(({ candidateId }) => candidateId)).not.toContain(nego.candidate.id);
});

test('an offer is taken back, unless it can’t be', async ({ page, sandbox }) => {
  const nego = await openFromJob(page, sandbox, NegoStatus.Offered);
  const revoke = async () => {
    await screen(page).getByRole('button', { name: 'Wijzigen' }).click();
    await page.locator('ion-action-sheet').getByRole('button', { name: 'Aanbod intrekken' }).click();
    await answer(page, 'Aanbod intrekken');
  };
  sandbox.disturb('CustJob/revokeoffer', { message: 'too' });
  await revoke();
  await expect(page.getByRole('alertdialog')).toContainText('Te veel kandidaten');
  await answer(page, 'OK');
  expect(nego.status).toBe(NegoStatus.Offered);
  await revoke();
  await expect(page).toHaveURL(/job-manage\/candidates/);
  expect(nego.status).toBe(NegoStatus.Rejected);
});

test('an offer is changed from the hours that this person has', async ({ page, sandbox }) => {
  const nego = await openFromJob(page, sandbox, NegoStatus.Offered);
  nego.terms = { ...nego.terms!, parts: [{ start: 540, stop: 900 }] };
  await screen(page).getByRole('button', { name: 'Wijzigen' }).click();
  await page.locator('ion-action-sheet').getByRole('button').first().click();
  const end = page.getByLabel('Einde');
  await expect(end).toHaveValue('15:00');

  // A colleague offers other hours meanwhile.
  const parts = [{ start: 660, stop: 900 }];
  nego.terms = { ...nego.terms, parts };
  await end.fill('16:00');
  await end.blur();
  await dialog(page).getByRole('button', { name: 'Opslaan' }).click();
  await expect(question(page)).toContainText('intussen iets veranderd');
  expect(nego.terms).toMatchObject({ parts });
});

test('a candidate who answered too late becomes a favourite, and gets the offer once more', async ({
  page,
  sandbox,
}) => {
  const { world } = sandbox;
  const job = world.jobs.list.find(({ customer, shifts }) => customer.id === 2001 && shifts.length === 2)!;
  const stranger = world.candidates.find(({ isExtra, country }) => isExtra && country === 'BE')!;
  bring(world, job, stranger, NegoStatus.TooLate);
  await openAs(page, sandbox, 'Sofie Claes', `/customer/job-manage/candidates?jobId=${job.id}`);
  await nameOf(page, stranger).click();
  await screen(page).getByRole('button', { name: 'Aan favorieten toevoegen' }).click();
  await answer(page, 'Ja');
  await expect(screen(page).getByRole('button', { name: 'Favoriet', exact: true })).toBeVisible();
  expect(world.dossiers.customer(2001).pool.map(({ candidateId }) => candidateId)).toContain(stranger.id);

  await screen(page).getByRole('button', { name: 'Aanbod opnieuw sturen' }).click();
  await answer(page, 'Aanbod opnieuw sturen');
  await expect(page).toHaveURL('/customer/payment/withnegos');
});

test('a customer asks a freelancer to give up one of the days', async ({ page, sandbox }) => {
  const { world, clock } = sandbox;
  const [model] = world.jobs.list.filter(({ customer, contract }) => customer.id === 2004 && contract === 'Freelance');
  const evening = [{ start: 1080, stop: 1320 }];
  const job = world.jobs.create({
    ...model,
    shifts: [0, 3].map((day) => ({ at: clock.day(day), parts: evening, nr: 1 })),
  });
  const candidate = world.candidates.find(({ firstName }) => firstName === 'Louise')!;
  const [asked, other] = bring(world, job, candidate, NegoStatus.Accepted, HireStatus.GrossBlocked);
  await openAs(page, sandbox, 'Julien Mercier', `/customer/shift-manage?date=${clock.day(0)}`);
  const day = page.locator('brx-fixed-freelance-card', { hasText: candidate.firstName });
  await press(day, candidate.firstName);
  await screen(page).getByRole('button', { name: 'Modifier' }).click();
  await page.locator('ion-action-sheet').getByRole('button', { name: 'Annuler le créneau' }).click();
  await expect(page.locator('brx-days-to-cancel')).toContainText('€');
  await expect(page.getByRole('checkbox', { name: /9 mars/ })).toBeChecked();
  await expect(page.getByRole('checkbox', { name: /12 mars/ })).not.toBeChecked();
  await press(page, 'Annuler ces créneaux');
  await press(page, 'Raison');
  await page.getByRole('radio', { name: 'Maladie' }).click();
  await expect(page.locator('brx-cancellation-reason bxs-row')).toContainText('Maladie');
  await page.getByRole('textbox').fill('La terrasse reste fermée');
  await press(page, 'Envoyer');
  await expect(page.locator('ion-modal')).toHaveCount(0);
  await expect(screen(page)).toContainText('Annulation à confirmer');
  expect([asked, other].map(({ status }) => status)).toEqual(['X', 'A']);
  await page.goto(`/customer/shift-manage?date=${asked.shift.at}`);
  await expect(day).toContainText('Annulation à confirmer');
  await page.goto(`/customer/job-manage/candidates?jobId=${job.id}&freelance=true`);
  await expect(page.getByRole('heading', { name: 'Annulation à confirmer' })).toBeVisible();
});

test('a longer day costs hours of students, and of nobody else', async ({ page, sandbox }) => {
  const { candidates, jobs } = sandbox.world;
  const { job } = jobs.negotiations.find(
    (one) => one.job.customer.firstName === 'Sofie' && one.status === NegoStatus.Accepted,
  )!;
  const lengthen = async (name: string) => {
    const candidate = candidates.find(({ firstName }) => firstName === name)!;
    candidate.profile['studenthours'] = 0;
    await openAs(page, sandbox, 'Sofie Claes', `/customer/job-manage/candidates?jobId=${job.id}`);
    await nameOf(page, candidate).click();
    await screen(page).getByRole('button', { name: 'Wijzigen' }).click();
    await page.locator('ion-action-sheet').getByRole('button', { name: 'Shift wijzigen' }).click();
    await dialog(page).getByLabel('Einde').fill('18:00');
    await dialog(page).getByLabel('Einde').blur();
    await press(dialog(page), 'Opslaan');
  };
  await lengthen('Emma');
  await expect(question(page)).toContainText('niet genoeg studentenuren');
  await lengthen('Karim');
  await expect(screen(page)).toContainText('Wijziging nog niet bevestigd');
});

test('an interview is called off from the profile', async ({ page, sandbox }) => {
  const meeting = sandbox.world.jobs.meetings.find(
    ({ job, status }) => job.customer.firstName === 'Sofie' && status === 'A',
  )!;
  await openWith(page, sandbox, 'Sofie Claes', 'customer/job-manage/candidate', { meetingDetail: meeting.id });
  await screen(page).getByRole('button', { name: 'Gesprek' }).click();
  await page.locator('ion-action-sheet').getByRole('button', { name: 'Gesprek afzeggen' }).click();
  await answer(page, 'Ja');
  await expect(page.getByText('Het gesprek is afgezegd')).toBeVisible();
  expect(meeting.status).toBe('K');
});

test('what candidates write is text, and their links lead to the web only', async ({ page, sandbox }) => {
  fillProfile(sandbox);
  const { world } = sandbox;
  const markup = '<img src=x onerror="document.title=1"><b>Ik</b>';
  world.candidate(emma).profile['abouttext'] = markup;
  world.dossiers.candidate(emma).socials = [{ social: 'linkedIn', url: 'javascript:document.title=2' }];
  await openFromPool(page, sandbox);
  await expect(page.getByText(markup)).toBeVisible();
  await press(page, 'LinkedIn');
  await page.getByRole('tab', { name: 'Vaardigheden' }).click();
  await press(page, 'Alle functies tonen');
  await expect(dialog(page)).toContainText('Siebträgermaschine');
  expect(await page.title()).not.toMatch(/^[12]$/);
});

test('the calendar leads to the price of the day that was tapped', async ({ page, sandbox }) => {
  const { world } = sandbox;
  const job = world.jobs.list.find(
    ({ contract, customer, shifts }) =>
      contract === 'Freelance' && customer.firstName === 'Julien' && shifts.length > 1 && shifts[0].at > '2026-03-09',
  )!;
  job.shifts[1].parts = [{ start: 540, stop: 660 }];
  const freelancer = world.candidates.find(
    (one) => one.isExtra && one.country === 'FR' && !world.jobs.of(job, one).length,
  )!;
  bring(world, job, freelancer, NegoStatus.Accepted);
  await openAs(page, sandbox, 'Julien Mercier', `/customer/shift-manage?date=${job.shifts[1].at}`);
  await nameOf(page, freelancer).click();
  await expect(screen(page)).toContainText('56,00 €');
  await page.reload();
  await expect(screen(page)).toContainText('56,00 €');
});
