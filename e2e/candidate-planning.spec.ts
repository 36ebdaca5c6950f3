import { bring } from '../sandbox/world/history';
import { clockOut, endDay, markAbsent } from '../sandbox/world/work/days';
import { HireStatus } from '../src/app/core/common/work/hire-status';
import { answer, expect, goBack, openAs, openWith, press, swipe, test } from './journey';
import { emma, planInterview, planWork } from './working-day';

test.use({ hasTouch: true });

test('a week turns with the thumb, and the way back leads to the same day', async ({ page, sandbox }) => {
  const { job } = planWork(sandbox, { inDays: 10 });
  planWork(sandbox, { inDays: 13, parts: [{ start: 1020, stop: 1410 }] });
  await openAs(page, sandbox, emma, '/candidate/planning');
  await expect(page.getByRole('heading', { name: 'dinsdag 10 maart' })).toBeVisible();
  await swipe(page, page.getByRole('grid'), -200);
  await expect(page.getByRole('heading', { name: 'donderdag 19 maart' })).toBeVisible();
  await press(page, 'zondag 22 maart');
  await expect(page.locator('brx-candidate-planning')).toContainText('17:00 – 23:30');

  const name = job.subfunction.name.nl;
  await page.getByRole('button', { name, exact: true }).click();
  await expect(page).toHaveURL(/vacancies\/details/);
  await expect(page.getByRole('heading', { name })).toBeVisible();
  await press(page, 'Terug');
  await expect(page.getByRole('heading', { name: 'zondag 22 maart' })).toBeVisible();
  await page.reload();
  await expect(page.getByRole('heading', { name: 'zondag 22 maart' })).toBeVisible();
});

test('a week that could not be read can be tried again', async ({ page, sandbox }) => {
  planWork(sandbox, { inDays: 7 });
  await openAs(page, sandbox, emma, '/candidate/planning');
  // The next day with work.
  await expect(page.getByRole('heading', { name: 'dinsdag 10 maart' })).toBeVisible();
  sandbox.disturb('candidateContractsGetContractComponents', { status: 500 });
  await press(page, 'Volgende week');
  await press(page, 'Opnieuw proberen');
  await expect(page.locator('brx-candidate-planning')).toContainText('09:00 – 17:00');
});

test('candidates who can’t see their interviews still see their work', async ({ page, sandbox }) => {
  planWork(sandbox);
  sandbox.disturb('Meeting/candmeetingsbydate', { status: 500 });
  await openAs(page, sandbox, emma, '/candidate/planning?date=2026-03-09');
  const planning = page.locator('brx-candidate-planning');
  await expect(planning).toContainText('09:00 – 17:00');
  await expect(planning).toContainText('Je gesprekken kunnen nu niet worden getoond.');
});

test('an interview over other work is refused, then declined with a reason', async ({ page, sandbox }) => {
  planWork(sandbox, { inDays: 2 });
  const meeting = planInterview(sandbox);
  await openAs(page, sandbox, emma, '/candidate/planning?date=2026-03-11');
  await page.locator('brx-job-card').filter({ hasText: '15:00 – 15:30' }).getByRole('button').click();
  await press(page, 'Accepteren');
  await expect(page.getByRole('alertdialog')).toContainText('Je werkt op dat moment al.');
  await answer(page, 'OK');

  await press(page, 'Afzeggen');
  await answer(page, 'Ja, afzeggen');
  const send = page.getByRole('button', { name: 'Versturen' });
  await page.getByRole('radio', { name: 'Ik heb ander werk' }).check();
  await expect(send).toBeDisabled();
  await page.getByRole('textbox').fill(' De hele dag ');
  await send.click();
  await expect(page.getByText('Je kunt niet komen')).toBeVisible();
  expect(meeting).toMatchObject({ status: 'D', reason: 'Ik heb ander werk: De hele dag' });
});

test('a candidate who clocked other hours than the company confirmed reads both, and whom to ask', async ({
  page,
  sandbox,
}) => {
  const nego = planWork(sandbox, { parts: [{ start: 360, stop: 600 }] });
  clockOut(sandbox.world, nego, [{ start: 360, stop: 630 }]);
  endDay(sandbox.world, nego, { parts: [{ start: 360, stop: 600 }] });
  await openAs(page, sandbox, emma, '/candidate/planning');
  await press(page, 'Beoordelen en bevestigen');
  await expect(page.locator('brx-feedback .facts')).toContainText('06:00 – 10:00');
  const note = page.locator('brx-feedback bxs-alert');
  await expect(note).toContainText('06:00 – 10:30');
  await expect(note).toContainText(`Vraag het eerst aan ${nego.job.customer.company.name}`);
});

test('a candidate who rated the day before the company confirmed other hours reads so on the job', async ({
  page,
  sandbox,
}) => {
  const nego = planWork(sandbox, { parts: [{ start: 360, stop: 600 }] });
  clockOut(sandbox.world, nego, [{ start: 360, stop: 630 }]);
  const { world, clock } = sandbox;
  const tomorrow = { ...nego.shift, id: world.newId(), at: clock.day(1) };
  nego.job.shifts.push(tomorrow);
  bring(world, nego.job, nego.candidate, 'A', 'S', [tomorrow]);
  nego.hire.byCandidate = { score1: 4, score2: 4, score3: 4, score4: 4, score5: 4, score: 4, feedback: '' };
  endDay(sandbox.world, nego, { parts: [{ start: 360, stop: 600 }] });
  await openWith(page, sandbox, emma, 'candidate/vacancies/details', { type: 'fixedContract', negoId: nego.id });
  await expect(page.locator('brx-other-hours')).toContainText('06:00 – 10:30');
});

test('who forgot to clock out reads who fills in the hours', async ({ page, sandbox }) => {
  planWork(sandbox, { hire: HireStatus.ClockedIn, parts: [{ start: 360, stop: 600 }] });
  await openAs(page, sandbox, emma, '/candidate/planning?date=2026-03-09');
  await expect(page.locator('brx-job-card').filter({ hasText: 'Het bedrijf vult je uren in' })).toBeVisible();
});

test('who was marked absent finds that day in the planning, and whom to call', async ({ page, sandbox }) => {
  const nego = planWork(sandbox, { parts: [{ start: 360, stop: 600 }] });
  markAbsent(sandbox.world, nego, true);
  await openAs(page, sandbox, emma, '/candidate/planning?date=2026-03-09');
  const card = page.locator('brx-job-card').filter({ hasText: 'Afwezig' });
  await card.getByRole('button').click();
  await expect(page.locator('brx-feedback')).toContainText('Het bedrijf zegt dat je niet gekomen bent');
  await press(page, 'Hulp vragen');
  await expect(page.locator('brx-candidate-support')).toContainText('+32 2 555 01 20');
  await openWith(page, sandbox, emma, 'candidate/vacancies/details', { type: 'fixedContract', negoId: nego.id });
  await expect(page.locator('brx-job-state')).toContainText('Afwezig');

  // An old reminder asks nobody whether they come, and calls nothing cancelled.
  await openWith(page, sandbox, emma, 'candidate/jobs/reminder', { negotiationId: nego.id });
  await expect(page.locator('brx-feedback')).toContainText('Het bedrijf zegt dat je niet gekomen bent');
});

test('a finished job is rated from the planning', async ({ page, sandbox }) => {
  const { hire } = planWork(sandbox, { hire: HireStatus.ConfirmedByCustomer, parts: [{ start: 360, stop: 600 }] });
  hire.tip = 5;
  await openAs(page, sandbox, emma, '/candidate/planning');
  const rate = page.getByRole('button', { name: 'Beoordelen en bevestigen' });
  await rate.click();
  await expect(page.getByText('Je kreeg fooi: € 5,00')).toBeVisible();
  const rows = page.locator('brx-customer-rating').getByRole('group');
  for (const row of await rows.all()) await row.getByRole('button').nth(3).click();
  await goBack(page);
  await answer(page, 'Blijven');
  await press(page, 'Versturen');
  await expect(page.locator('brx-success')).toContainText('Goed gedaan');
  expect(hire).toMatchObject({ status: 'C', byCandidate: { score: 4 } });
  await press(page, 'OK');
  await page.getByRole('navigation').getByRole('button', { name: 'Planning' }).click();
  await expect(page.getByRole('heading', { name: 'maandag 9 maart' })).toBeVisible();
  await expect(page.locator('brx-candidate-planning').last()).toContainText('06:00 – 10:00');
  await expect(rate).toHaveCount(0);
});
