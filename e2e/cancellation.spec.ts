import { bring } from '../sandbox/world/history';
import { answerCancellation, askToCancel } from '../sandbox/world/work/changes';
import { HireStatus } from '../src/app/core/common/work/hire-status';
import { answer, expect, loseAnswer, openAs, openWith, press, question, startAt, test } from './journey';
import { planWork } from './working-day';

test('a candidate cancels a shift with a reason, and keeps both while offline', async ({ page, sandbox }) => {
  await startAt(page, sandbox, '2026-03-09T10:00:00+01:00');
  const { world } = sandbox;
  const nego = world.jobs.negotiations.find(
    ({ candidate, status, shift }) =>
      candidate.firstName === 'Emma' && status === 'A' && shift.at > sandbox.clock.day(0),
  )!;
  const { at, parts } = nego.terms!;
  const model = { id: nego.id, type: 'N', why: 'S', at, shifts: [{ id: nego.id, at, parts, status: 'A' }] };
  await openWith(page, sandbox, 'Emma Peeters', 'candidate/jobs/cancel-contract', { model });

  const send = page.getByRole('button', { name: 'Versturen' });
  await expect(send).toBeDisabled();
  const choose = async (reason: string) => {
    await press(page, 'Reden');
    await page.getByRole('radio', { name: reason }).click();
  };
  await choose('Ik ben ziek');
  await expect(send).toBeEnabled();
  await choose('Er kwam iets tussen');
  await expect(send).toBeDisabled();
  await page.getByRole('textbox', { name: 'Opmerkingen' }).fill('  De trein rijdt niet ');

  sandbox.disturb('candjob/cancelcontract', { status: 500 });
  await send.click();
  await answer(page);
  await send.click();
  await expect(page.getByText('Je hebt afgezegd')).toBeVisible();
  await expect(page).toHaveURL(/candidate\/home/);
  expect(nego).toMatchObject({ status: 'C', cancellation: { reason: 'Er kwam iets tussen: De trein rijdt niet' } });
});

for (const opened of ['zaterdag 14 maart', 'zondag 15 maart'])
  test(`who has worked on Saturday can still cancel Sunday, also from ${opened}`, async ({ page, sandbox }) => {
    await startAt(page, sandbox, '2026-03-14T18:30+01:00');
    const { world } = sandbox;
    const accepted = world.jobs.negotiations.find(({ candidate, status }) => candidate.id === 1001 && status === 'A')!;
    const shifts = [0, 1].map((day) => ({ ...accepted.shift, at: sandbox.clock.day(day) }));
    const job = world.jobs.create({ ...accepted.job, shifts });
    const [saturday, sunday] = bring(world, job, accepted.candidate, 'A', 'S');
    saturday.hire!.status = HireStatus.ClockedOut;
    const negoId = (opened.startsWith('zaterdag') ? saturday : sunday).id;
    await openWith(page, sandbox, 'Emma Peeters', 'candidate/vacancies/details', { type: 'fixedContract', negoId });
    await press(page, 'Job afzeggen');
    await answer(page, 'Ja, afzeggen');
    await expect(page.locator('brx-cancel-contract')).toContainText('zo 15 mrt');
    await press(page, 'Reden');
    await page.getByRole('radio', { name: 'Ik ben ziek' }).click();
    await expect(page.getByText('help@brellix.example')).toBeVisible();
    await press(page, 'Versturen');
    await expect(page.getByText('Je hebt afgezegd')).toBeVisible();
    expect([saturday.status, sunday.status]).toEqual(['A', 'C']);
  });

test('a candidate who sends a cancellation a day later hears first that it is late by now', async ({
  page,
  sandbox,
}) => {
  const nego = planWork(sandbox, { inDays: 4 });
  await openWith(page, sandbox, 'Emma Peeters', 'candidate/vacancies/details', {
    type: 'fixedContract',
    negoId: nego.id,
  });
  await press(page, 'Job afzeggen');
  await answer(page, 'Ja, afzeggen');
  await press(page, 'Reden');
  await page.getByRole('radio', { name: 'Ik ben ziek' }).click();
  await expect(page.getByText('Je laat het op tijd weten')).toBeVisible();
  const nextDay = '2026-03-11T16:00+01:00';
  sandbox.clock.stopAt(nextDay);
  await page.clock.setSystemTime(nextDay);
  await press(page, 'Versturen');
  await expect(question(page)).toContainText('intussen iets veranderd');
  await answer(page);
  expect(nego.status).toBe('A');
  await expect(page.getByText('Mail je doktersattest')).toBeVisible();
  await press(page, 'Versturen');
  await expect(page).toHaveURL('/candidate/home');
  expect(nego.status).toBe('C');
});

test('a freelancer who cancels from the planning means the day that was tapped', async ({ page, sandbox }) => {
  const { world, clock } = sandbox;
  const model = world.jobs.list.find(({ contract }) => contract === 'Freelance')!;
  const parts = [{ start: 540, stop: 1020 }];
  const job = world.jobs.create({ ...model, shifts: [8, 9].map((day) => ({ at: clock.day(day), parts, nr: 1 })) });
  const [other, tapped] = bring(world, job, world.candidate(1004), 'A', 'S');
  await openAs(page, sandbox, 'Hugo Moreau', `/candidate/planning?date=${tapped.shift.at}`);
  await page.locator('brx-candidate-fixed-freelance-planning-card').getByRole('button').click();
  await press(page, 'Annuler le job');
  await press(page, 'Annuler ces créneaux');
  await press(page, 'Raison');
  await page.getByRole('radio', { name: 'Maladie' }).click();
  await expect(page.locator('brx-cancellation-reason bxs-row')).toContainText('Maladie');
  await page.getByRole('textbox').fill('Une grippe');
  await loseAnswer(page, sandbox, 'freelance/days/cancel');
  await press(page, 'Envoyer');
  await expect(page).toHaveURL('/candidate/home');
  expect([other, tapped].map(({ status }) => status)).toEqual(['A', 'C']);
});

test('days that a freelancer cancels stay ticked when the company calls one of them off meanwhile', async ({
  page,
  sandbox,
}) => {
  const { world, clock } = sandbox;
  const model = world.jobs.list.find(({ contract }) => contract === 'Freelance')!;
  const parts = [{ start: 540, stop: 1020 }];
  const job = world.jobs.create({ ...model, shifts: [8, 9, 10].map((day) => ({ at: clock.day(day), parts, nr: 1 })) });
  const days = bring(world, job, world.candidate(1004), 'A', 'S');
  await openAs(page, sandbox, 'Hugo Moreau', `/candidate/planning?date=${days[0].shift.at}`);
  await page.locator('brx-candidate-fixed-freelance-planning-card').getByRole('button').click();
  await press(page, 'Annuler le job');
  for (const day of ['mercredi', 'jeudi']) await page.getByRole('checkbox', { name: day }).check();
  const send = async () => {
    await press(page, 'Annuler ces créneaux');
    await press(page, 'Raison');
    await page.getByRole('radio', { name: 'Maladie' }).click();
    await expect(page.locator('brx-cancellation-reason bxs-row')).toContainText('Maladie');
    await page.getByRole('textbox').fill('Une grippe');
    await press(page, 'Envoyer');
  };
  askToCancel(world, [days[1]], 'Fermé');
  answerCancellation(world, days[1], true);
  await send();
  await expect(page.getByRole('alertdialog')).toContainText('18/3');
  await answer(page);
  await send();
  await expect(page).toHaveURL('/candidate/home');
  expect(days.map(({ status }) => status)).toEqual(['C', 'K', 'C']);
});

test('a freelancer who cancels five of ten days reads those five beside the reason', async ({ page, sandbox }) => {
  const { world, clock } = sandbox;
  const model = world.jobs.list.find(({ contract }) => contract === 'Freelance')!;
  const parts = [{ start: 540, stop: 1020 }];
  const shifts = Array.from({ length: 10 }, (_, index) => ({ at: clock.day(8 + index), parts, nr: 1 }));
  const [first] = bring(world, world.jobs.create({ ...model, shifts }), world.candidate(1004), 'A', 'S');
  const input = { type: 'fixedFreelanceContract', componentId: first.id };
  await openWith(page, sandbox, 'Hugo Moreau', 'candidate/vacancies/details', input);
  await press(page, 'Annuler le job');
  const days = page.locator('brx-select-freelance-days').getByRole('checkbox');
  for (const index of [1, 3, 5, 7, 9]) await days.nth(index).uncheck();
  await press(page, 'Annuler ces créneaux');
  await expect(page.locator('brx-cancel-freelance-contract')).toContainText('jeu. 19 mars, sam. 21 mars, lun. 23 mars');
});

test('a freelancer reads all days that the company calls off with one request', async ({ page, sandbox }) => {
  const { world, clock } = sandbox;
  const model = world.jobs.list.find(({ contract }) => contract === 'Freelance')!;
  const parts = [{ start: 540, stop: 1020 }];
  const job = world.jobs.create({
    ...model,
    shifts: [8, 10, 12, 14, 16].map((day) => ({ at: clock.day(day), parts, nr: 1 })),
  });
  const days = bring(world, job, world.candidate(1004), 'A', 'S');
  askToCancel(world, days, 'Fermé');
  await openAs(page, sandbox, 'Hugo Moreau', '/candidate/home');
  await expect(page.getByRole('button', { name: 'souhaite annuler' })).toContainText('jeu. 19 mars, sam. 21 mars');
  const input = { type: 'fixedFreelanceContract', componentId: days[0].id };
  await openWith(page, sandbox, 'Hugo Moreau', 'candidate/vacancies/details', input);
  const calledOff = 'jeu. 19 mars, sam. 21 mars, lun. 23 mars et mer. 25 mars';
  await expect(page.locator('brx-job-info-summary')).toContainText(calledOff);
  await press(page, 'Voir ce qui change');
  const request = page.locator('brx-change-request');
  await expect(request).toContainText(calledOff);
  await press(request, 'Accepter');
  await expect(page).toHaveURL('/candidate/home');
  expect(days.every(({ status }) => status === 'K')).toBe(true);
});

test('who can no longer cancel in the app can call', async ({ page, sandbox }) => {
  const { id: negoId } = planWork(sandbox);
  await openWith(page, sandbox, 'Emma Peeters', 'candidate/vacancies/details', { type: 'fixedContract', negoId });
  await press(page, 'Job afzeggen');
  await expect(question(page)).toContainText('niet meer in de app afzeggen');
  await expect(question(page).getByRole('button', { name: 'Bel ons' })).toBeVisible();
});

test('who cancels a whole job while the company calls a day off cancels the other days', async ({ page, sandbox }) => {
  const { world } = sandbox;
  const accepted = world.jobs.negotiations.find(({ candidate, status }) => candidate.id === 1001 && status === 'A')!;
  const shifts = [3, 4].map((day) => ({ ...accepted.shift, at: sandbox.clock.day(day) }));
  const job = world.jobs.create({ ...accepted.job, shifts });
  const [first, second] = bring(world, job, accepted.candidate, 'A', 'S');
  await openWith(page, sandbox, 'Emma Peeters', 'candidate/vacancies/details', {
    type: 'fixedContract',
    negoId: first.id,
  });
  await press(page, 'Job afzeggen');
  await answer(page, 'Ja, afzeggen');
  await press(page, 'Reden');
  await page.getByRole('radio', { name: 'Ik ben ziek' }).click();
  askToCancel(world, [first], 'Te weinig gasten');
  answerCancellation(world, first, true);
  await press(page, 'Versturen');
  await answer(page);
  await expect(page.getByText('vr 13 mrt', { exact: true })).toBeVisible();
  await press(page, 'Versturen');
  await expect(page.getByText('Je hebt afgezegd')).toBeVisible();
  expect([first.status, second.status]).toEqual(['K', 'C']);
});

test('days of a freelance contract: all at first, then why', async ({ page }) => {
  await page.goto('/gallery?section=cancellation&language=en_BE');
  const result = page.locator('output');
  await press(page, 'Some days');
  await page.getByRole('checkbox', { name: /Thursday 12 March/ }).uncheck();
  await press(page, 'Select all');
  await press(page, 'Deselect all');
  const cancel = page.getByRole('button', { name: 'Cancel Shift(s)' });
  await expect(cancel).toBeDisabled();
  await page.getByRole('checkbox', { name: /Thursday 12 March/ }).check();
  await cancel.click();
  await expect(result).toHaveText(/^\[\s*2\s*\]$/);

  await press(page, 'By the candidate, offline');
  const remarks = page.getByRole('textbox', { name: 'Remarks' });
  const choose = async (reason: string) => {
    await press(page, 'Reason');
    await page.getByRole('radio', { name: reason, exact: true }).click();
    await expect(page.locator('brx-cancellation-reason bxs-row')).toContainText(reason);
  };
  await remarks.fill('Written too early');
  await choose('Both sides agree');
  await expect(remarks).toHaveValue('');
  await remarks.fill('As told on the phone');
  await choose('Both sides agree');
  const send = page.getByRole('button', { name: 'Send' });
  await send.click();
  await answer(page);
  await expect(remarks).toHaveValue('As told on the phone');
  await page.keyboard.press('Escape');
  await expect(result).toHaveText('"back"');

  await press(page, 'By the customer');
  await choose('Ill');
  await expect(page.getByText('sick note')).toHaveCount(0);
  await remarks.fill('Has called in');
  await send.click();
  await expect(page.getByText('We have asked the candidate to agree')).toBeVisible();
  await expect(result).toHaveText('"Nothing"');
});
