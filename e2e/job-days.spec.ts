import type { Page } from '@playwright/test';
import type { Sandbox } from '../sandbox/sandbox';
import { accept, apply, decline, offer } from '../sandbox/world/work/offers';
import { answer, expect, openAs, openWith, press, test } from './journey';

/** Emma's invites to a weekend, Saturday 14 and Sunday 15 March. */
function weekend({ world }: Sandbox) {
  const [first] = world.jobs.ofCandidate(world.candidate(1001)).filter(({ job }) => job.shifts.length === 2);
  return world.jobs.of(first.job, first.candidate);
}

const open = (page: Page, sandbox: Sandbox, input: object, name = 'Emma Peeters') =>
  openWith(page, sandbox, name, 'candidate/vacancies/details', input);

test('an offer for one of two days is about that day', async ({ page, sandbox }) => {
  const [saturday, sunday] = weekend(sandbox);
  apply(sandbox.world, [saturday, sunday]);
  offer(sandbox.world, [sunday]);
  await openAs(page, sandbox, 'Emma Peeters', '/candidate/home');
  await page.getByRole('button', { name: /Kelner · zo 15 mrt/ }).click();
  const job = page.locator('brx-job-detail');
  await expect(job.locator('.facts')).toContainText('zo 15 mrt');
  await expect(job.locator('.facts')).not.toContainText('14');
  await expect(job).not.toContainText('2 dagen');
  await page.getByRole('checkbox').check();
  await press(page, 'Accepteren');
  await answer(page, 'Accepteren');
  await expect(page.locator('brx-success')).toBeVisible();
  expect([saturday.status, sunday.status]).toEqual(['I', 'A']);
});

test('a reload stays with the job, also from its days', async ({ page, sandbox }) => {
  const [saturday] = weekend(sandbox);
  await open(page, sandbox, { type: 'fixedVacancy', inviteId: saturday.id });
  const interest = page.locator('brx-job-detail').getByRole('button', { name: 'Ik heb interesse' });
  await interest.click();
  await expect(page.locator('brx-job-shifts-cand').getByRole('checkbox')).toHaveCount(2);
  await page.reload();
  await interest.waitFor();
  await page.reload();
  await interest.waitFor();
});

test('declining one day leaves the contract for the other', async ({ page, sandbox }) => {
  const [saturday, sunday] = weekend(sandbox);
  offer(sandbox.world, [saturday, sunday]);
  accept(sandbox.world, [saturday]);
  await open(page, sandbox, { type: 'fixedContract', negoId: sunday.id });
  await press(page, 'Weigeren');
  await answer(page, 'Weigeren');
  await expect(page.locator('brx-success')).toBeVisible();
  expect([saturday.status, sunday.status]).toEqual(['A', 'D']);
});

for (const [word, status] of [
  ['Ik heb interesse', 'I'],
  ['Geen interesse', 'N'],
] as const)
  test(`"${word}" in a second day says nothing of the first`, async ({ page, sandbox }) => {
    const [saturday, sunday] = weekend(sandbox);
    apply(sandbox.world, [saturday]);
    await open(page, sandbox, { type: 'fixedVacancy', inviteId: sunday.id });
    await expect(page.locator('.facts')).toContainText('zo 15 mrt');
    await press(page, word);
    await page.getByRole('alertdialog').getByRole('button').last().click();
    if (status === 'I') {
      const rating = page.locator('brx-function-rating-flow-modal');
      await rating.locator('tbx-star-rating').getByRole('button').nth(2).click();
      await press(rating, word);
    }
    await expect.poll(() => [saturday.status, sunday.status]).toEqual(['I', status]);
  });

test('one day of an application can be taken back', async ({ page, sandbox }) => {
  const [saturday, sunday] = weekend(sandbox);
  apply(sandbox.world, [saturday, sunday]);
  await open(page, sandbox, { type: 'fixedContract', negoId: saturday.id });
  await page.getByRole('tab', { name: 'Shiften' }).click();
  await page.getByRole('checkbox').first().uncheck();
  await press(page, 'Geen interesse: za 14 mrt');
  await answer(page, 'Laat het weten');
  await expect.poll(() => [saturday.status, sunday.status]).toEqual(['N', 'I']);
});

test('cancelling the whole job takes today with it', async ({ page, sandbox }) => {
  const [saturday, sunday] = weekend(sandbox);
  offer(sandbox.world, [saturday, sunday]);
  accept(sandbox.world, [saturday, sunday]);
  sandbox.clock.stopAt('2026-03-14T07:00+01:00');
  await page.clock.setSystemTime('2026-03-14T07:00+01:00');
  await open(page, sandbox, { type: 'fixedContract', negoId: saturday.id });
  await press(page, 'Job afzeggen');
  const question = page.getByRole('alertdialog');
  await expect(question.getByRole('radio', { name: 'Alleen za 14 mrt' })).toBeVisible();
  await question.getByRole('button').last().click();
  await expect(page.locator('brx-cancel-contract')).toContainText('za 14 – zo 15 mrt');
  await press(page, 'Reden');
  await page.getByText('Ik ben ziek').click();
  await press(page, 'Versturen');
  await expect.poll(() => [saturday.status, sunday.status]).toEqual(['C', 'C']);
});

test('the reminder is about the agreed day, and stays for somebody who would rather come after all', async ({
  page,
  sandbox,
}) => {
  const [saturday, sunday] = weekend(sandbox);
  offer(sandbox.world, [saturday, sunday]);
  decline(sandbox.world, [saturday]);
  accept(sandbox.world, [sunday]);
  await openWith(page, sandbox, 'Emma Peeters', 'candidate/jobs/reminder', { negotiationId: sunday.id });
  const reminder = page.locator('brx-job-reminder');
  await expect(reminder).toContainText('zo 15 mrt');
  await press(reminder, 'Ik kan niet');
  await answer(page, 'Nee');
  await press(reminder, 'Ja, ik kom');
  await expect(reminder).toHaveCount(0);
  expect(sunday.status).toBe('A');
});

test('a freelancer who has applied for one day can still apply for the other', async ({ page, sandbox }) => {
  const { world } = sandbox;
  const [first, second] = world.jobs
    .ofCandidate(world.candidate(1004))
    .filter(({ job }) => job.contract === 'Freelance' && job.shifts.length === 2);
  apply(world, [first]);
  const input = { type: 'fixedFreelance', jobId: first.job.id, inviteId: second.id };
  await open(page, sandbox, input, 'Hugo Moreau');
  await expect(page.locator('.facts')).toContainText('dim. 15 mars');
  await press(page, 'Ça m’intéresse');
  await answer(page, 'Montrer ton intérêt');
  const rating = page.locator('brx-function-rating-flow-modal');
  await rating.locator('tbx-star-rating').getByRole('button').nth(2).click();
  await press(rating, 'Ça m’intéresse');
  await expect.poll(() => [first.status, second.status]).toEqual(['I', 'I']);
});

test('a day that a freelancer has taken out stays out when the first try fails', async ({ page, sandbox }) => {
  const { world } = sandbox;
  const [first, second] = world.jobs
    .ofCandidate(world.candidate(1004))
    .filter(({ job }) => job.contract === 'Freelance' && job.shifts.length === 2);
  const input = { type: 'fixedFreelance', jobId: first.job.id, inviteId: first.id };
  await open(page, sandbox, input, 'Hugo Moreau');
  await page.getByRole('tab', { name: 'Créneaux' }).click();
  await page.getByRole('checkbox').last().uncheck();
  const apply = async () => {
    await page.locator('brx-job-detail').getByRole('button', { name: 'Ça m’intéresse' }).click();
    await answer(page, 'Montrer ton intérêt');
  };
  sandbox.disturb('candidateFixedFreelanceInvitesFRApply', { status: 500 });
  await apply();
  const rating = page.locator('brx-function-rating-flow-modal');
  await rating.locator('tbx-star-rating').getByRole('button').nth(2).click();
  await press(rating, 'Ça m’intéresse');
  await answer(page, 'OK');
  await apply();
  await expect(page.locator('brx-success')).toBeVisible();
  expect([first.status, second.status]).toEqual(['I', undefined]);
});

test('a freelancer finds an application for one of two days again, and takes it back', async ({ page, sandbox }) => {
  const { world } = sandbox;
  const [first, second] = world.jobs
    .ofCandidate(world.candidate(1004))
    .filter(({ job }) => job.contract === 'Freelance' && job.shifts.length === 2);
  apply(world, [first]);
  await openAs(page, sandbox, 'Hugo Moreau', '/candidate/applications');
  const application = page.locator('brx-candidate-fixed-freelance-card').filter({ hasText: 'sam. 14 mars' });
  await press(application, 'Voir les détails');
  await expect(page.locator('.facts')).toContainText('sam. 14 mars');
  await press(page, 'Finalement, pas intéressé(e)');
  await answer(page, 'Oui');
  await expect(application).toHaveCount(0);
  expect([first.status, second.status]).toEqual(['N', undefined]);
});
