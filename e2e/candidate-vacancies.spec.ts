import { InviteWhy } from '../src/app/core/common/work/invite-why';
import type { Sandbox } from '../sandbox/sandbox';
import { answer, expect, openAs, press, startAt, swipe, test } from './journey';

const monday = '2026-03-09T08:00';
const byDay = 'Per dag bekijken';

/** What somebody is invited to and has not answered, one entry a shift. */
function invites({ world }: Sandbox, candidate: number) {
  return world.jobs.ofCandidate(world.candidate(candidate)).filter(({ status, job }) => !status && job.isOpen);
}

test('a job that is declined goes at once, and comes back when the answer was not taken', async ({ page, sandbox }) => {
  await openAs(page, sandbox, 'Emma Peeters', '/candidate/vacancies');
  const cards = page.locator('brx-vacancies-candidate-carousel li');
  const shown = page.locator('brx-vacancies-candidate-carousel li:not([inert])');
  await expect(cards).toHaveCount(3);
  const first = await shown.getByRole('heading').innerText();

  sandbox.disturb('candidateFixedInterimInvitesReject', { status: 500, delay: 1500 });
  await press(shown, 'Geen interesse');
  await expect(cards).toHaveCount(2);
  await expect(page.getByRole('alertdialog')).toBeVisible();
  await expect(cards).toHaveCount(3);
  await answer(page);
  // It takes its old place, and nobody is torn away from the one they read now.
  await expect(shown.getByRole('heading')).not.toHaveText(first);
  await expect(cards.first()).toContainText(first);

  // Two at a time: nobody waits for the answer.
  sandbox.disturb('candidateFixedInterimInvitesReject', { delay: 1000 });
  await press(shown, 'Geen interesse');
  await expect(cards).toHaveCount(2);
  await expect(async () => {
    await press(shown, 'Geen interesse');
    await expect(cards).toHaveCount(1, { timeout: 100 });
  }).toPass();
  await expect.poll(() => new Set(invites(sandbox, 1001).map(({ job }) => job.id)).size).toBe(1);

  await page.reload();
  await expect(cards).toHaveCount(1);
  await press(shown, 'Geen interesse');
  await expect(page.getByRole('heading', { name: 'Nu geen jobs voor jou' })).toBeVisible();
});

test('an impatient second tap leaves the next card alone, on a slow phone too', async ({ page, sandbox }) => {
  await openAs(page, sandbox, 'Emma Peeters', '/candidate/vacancies');
  const cards = page.locator('brx-vacancies-candidate-carousel li');
  await expect(cards).toHaveCount(3);
  // The page itself taps: how busy this machine is makes no difference then.
  await page.evaluate(async () => {
    const tap = () => {
      const shown = document.querySelector('brx-vacancies-candidate-carousel li:not([inert])')!;
      [...shown.querySelectorAll('button')].find(({ textContent }) => textContent.includes('Geen interesse'))!.click();
    };
    tap();
    const start = performance.now();
    while (performance.now() - start < 500);
    await new Promise((resolve) => setTimeout(resolve, 300));
    tap();
  });
  await expect.poll(() => new Set(invites(sandbox, 1001).map(({ job }) => job.id)).size).toBe(2);
  await expect(cards).toHaveCount(2);
});

test.describe('by day', () => {
  test.use({ hasTouch: true });

  test('a job on Sunday night stands in its week, and a swipe follows its company', async ({ page, sandbox }) => {
    await startAt(page, sandbox, monday);
    const { job, candidate } = invites(sandbox, 1001)[0];
    const hours = { parts: [{ start: 1320, stop: 1680 }], nr: 1 };
    // The clocks change in the night to the last Sunday of March.
    const days = ['2026-03-22', '2026-03-29'];
    const late = sandbox.world.jobs.create({ ...job, shifts: days.map((at) => ({ ...hours, at })) });
    for (const shift of late.shifts) sandbox.world.jobs.connect(late, shift, candidate, InviteWhy.search);

    await openAs(page, sandbox, 'Emma Peeters', '/candidate/vacancies');
    await press(page, byDay);
    const rows = page.locator('brx-vacancies-candidate-calendar-item');
    const next = page.getByRole('button', { name: /Volgende/ });
    await next.click();
    await press(page, 'zondag 22 maart');
    await expect(rows).toHaveCount(1);
    await next.click();
    await expect(page.getByRole('heading', { name: 'zondag 29 maart' })).toBeVisible();
    await expect(rows).toContainText('22:00 – 04:00');
    await next.click();
    await expect(page.getByRole('heading', { name: 'maandag 30 maart' })).toBeVisible();
    await expect(rows).toHaveCount(0);

    await press(page, /Vorige/);
    await swipe(page, rows, 150);
    await press(rows, 'Dit bedrijf volgen');
    await answer(page, 'Ja');
    await expect(rows.getByRole('img', { name: /./ })).toBeVisible();
    expect(sandbox.requests).toContain('candidatelink/followcustomer');

    await swipe(page, rows, -150);
    await press(rows, 'Geen interesse');
    await expect(rows).toHaveCount(0);
  });
});

test('whoever left the days on Friday finds those of this week on Monday', async ({ page, sandbox }) => {
  await startAt(page, sandbox, '2026-03-13T08:00');
  await openAs(page, sandbox, 'Emma Peeters', '/candidate/vacancies');
  await press(page, byDay);
  await expect(page.getByRole('heading', { name: /^vrijdag 13 maart/ })).toBeVisible();
  await press(page, 'Planning');
  await expect(page).toHaveURL(/planning/);
  sandbox.clock.stopAt('2026-03-16T08:00');
  await page.clock.setSystemTime(sandbox.clock.now());
  await press(page, 'Jobs');
  await expect(page.getByRole('heading', { name: /^maandag 16 maart/ })).toBeVisible();
});

test('a candidate who looks into several jobs comes back to the same card, and begins anew after another tab', async ({
  page,
  sandbox,
}) => {
  const { job, candidate } = invites(sandbox, 1001).at(-1)!;
  const alike = [1, 2].map(() => sandbox.world.jobs.create(job));
  for (const one of alike)
    for (const shift of one.shifts) sandbox.world.jobs.connect(one, shift, candidate, InviteWhy.search);
  await openAs(page, sandbox, 'Emma Peeters', '/candidate/vacancies');
  const shown = page.locator('brx-vacancies-candidate-carousel li:not([inert])');
  const place = page.getByRole('status').filter({ hasText: /^\s*Job \d/ });
  const group = page.getByRole('button', { name: 'Allemaal bekijken' });
  await expect(place).toContainText('Job 1 ');
  while (!(await shown.locator(group).count())) {
    const before = await place.innerText();
    await press(page, 'Volgende job');
    await expect(place).not.toHaveText(before);
  }
  const where = await place.innerText();
  await shown.locator(group).click();
  const rows = page.locator('brx-vacancies-candidate-grouped-detail-item');
  await expect(rows).toHaveCount(3);
  await page.goBack();
  await expect(place).toHaveText(where);

  await press(page, 'Planning');
  await expect(place).toHaveCount(0);
  await press(page, 'Jobs');
  await expect(place).toContainText('Job 1 ');
});

test('a card leads to its job, and is gone after a no over there', async ({ page, sandbox }) => {
  await openAs(page, sandbox, 'Emma Peeters', '/candidate/vacancies');
  const cards = page.locator('brx-vacancies-candidate-carousel li');
  await press(page, 'Volgende job');
  const second = page.locator('li:nth-child(2):not([inert])');
  const name = (await second.getByRole('heading').innerText()).split(' (')[0];
  await press(second, 'Details bekijken');
  const detail = page.locator('brx-job-detail');
  await expect(detail.getByRole('heading', { name, exact: true })).toBeVisible();
  expect(sandbox.requests).toContain('candjob/vacancydetails');

  await press(detail, 'Geen interesse');
  await answer(page, 'Ja');
  await expect(cards).toHaveCount(2);
  await expect(page.getByRole('status').getByText('Job 2 van 2')).toBeVisible();
  // There is no next one: a screen reader goes on beside the button that went off.
  await press(page, 'Vorige job');
  await press(page, 'Volgende job');
  await expect(page.getByRole('button', { name: 'Vorige job' })).toBeFocused();
});

test('a yes to a card reaches the company and moves the job to the applications', async ({ page, sandbox }) => {
  await startAt(page, sandbox, monday);
  await openAs(page, sandbox, 'Emma Peeters', '/candidate/vacancies');
  const shown = page.locator('brx-vacancies-candidate-carousel li:not([inert])');
  const name = (await shown.getByRole('heading').innerText()).split(' (')[0];
  await press(shown, 'Details bekijken');
  await page.locator('brx-job-detail').getByRole('button', { name: 'Ik heb interesse' }).click();
  await press(page, /^Ik heb interesse \(\d\)/);
  await press(page, 'Interesse tonen');
  const questions = page.locator('brx-function-rating-flow-modal');
  await questions.locator('tbx-star-rating').getByRole('button').nth(3).click();
  await questions.getByRole('textbox').fill('I have served in busy restaurants for three summers in a row.');
  await press(questions, 'Ik heb interesse');
  await expect(page.locator('brx-success')).toContainText('Ze weten dat je interesse hebt');

  await page.goto('/candidate/applications');
  const waiting = page.locator('brx-candidate-fixed-interim-card').filter({ hasText: 'Details bekijken' });
  await expect(waiting.filter({ hasText: name })).toBeVisible();
  await page.goto('/candidate/vacancies');
  await expect(page.locator('brx-vacancies-candidate-carousel li')).toHaveCount(2);
});

test('an offer waits among the applications until it is answered', async ({ page, sandbox }) => {
  const offer = sandbox.world.jobs.negotiations.find(
    ({ candidate, job, status }) => candidate.id === 1004 && job.contract === 'Freelance' && status === 'O',
  );
  await openAs(page, sandbox, 'Hugo Moreau', '/candidate/applications');
  const offers = page.getByRole('heading', { name: /^Offre reçue/ });
  await expect(offers).toHaveText('Offre reçue 2');
  await expect(page.locator('brx-candidate-fixed-freelance-card').first()).toContainText('210,00 €');
  await page.locator('brx-candidate-fixed-interim-card').getByRole('button', { name: 'Voir l’offre' }).click();

  const detail = page.locator('brx-job-detail');
  await expect(detail.getByRole('button', { name: 'Accepter' })).toBeVisible();
  await press(detail, 'Refuser');
  await page.getByRole('alertdialog').getByRole('button').last().click();
  await expect(detail).toBeHidden();
  await press(page, 'Candidatures');
  await expect(offers).toHaveText('Offre reçue 1');

  await page.locator('brx-candidate-fixed-freelance-card').getByRole('button', { name: 'Voir l’offre' }).click();
  await press(detail, 'Accepter');
  await answer(page, 'Accepter');
  await expect(page.locator('brx-success')).toContainText('Le job est à toi');
  await press(page, 'OK');
  await press(page, 'Candidatures');
  await expect(page.getByRole('heading', { name: /^En attente/ })).toBeVisible();
  await expect(offers).toHaveCount(0);
  expect(offer).toMatchObject({ status: 'A', hire: { status: 'S' } });
});
