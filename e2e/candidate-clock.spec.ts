import type { Page } from '@playwright/test';
import { referralOf } from '../sandbox/world/people';
import type { Sandbox } from '../sandbox/sandbox';
import { endDay } from '../sandbox/world/work/days';
import { termsOf, workedHours } from '../sandbox/world/jobs';
import { netPay } from '../sandbox/world/pay';
import { HireStatus } from '../src/app/core/common/work/hire-status';
import { answer, expect, loseAnswer, openAs, press, startAt, test } from './journey';
import { emma, planWork } from './working-day';

const stars = { score1: 4, score2: 5, score3: 5, score4: 4, score5: 5, score: 5, feedback: '' };

/** Emma has rated Sofie after another day. */
const rated = (sandbox: Sandbox) => (planWork(sandbox, { inDays: -5 }).hire.byCandidate = stars);

async function scan(page: Page, code: string): Promise<void> {
  await page.getByRole('textbox', { name: 'QR code' }).fill(code);
  await page.getByRole('button', { name: 'Scan', exact: true }).click();
}

test.describe('with a clock that only ends the day', () => {
  test.beforeEach(async ({ page, sandbox }) => {
    await startAt(page, sandbox, '2026-03-09T16:10+01:00');
    sandbox.features['clockinout'] = false;
  });

  test('a candidate goes home early, and the hours are right', async ({ page, sandbox }) => {
    rated(sandbox);
    const nego = planWork(sandbox);
    nego.hire.isIdentityValidated = true;
    Object.assign(nego.job, { subfunction: { ...nego.job.subfunction, isCold: true } });
    await openAs(page, sandbox, emma, '/candidate/home');
    await press(page, 'Klok uit');
    await expect(page.locator('brx-clockinout').getByRole('timer')).toContainText('07:10');
    const checkOut = page.getByRole('button', { name: 'Uitklokken' });
    await checkOut.click();
    await expect(page.getByRole('textbox', { name: 'Einde' })).toHaveValue('16:10');

    await page.locator('brx-clock-out-extras').getByRole('textbox').first().fill('2,5');

    // The answer gets lost in the cellar, the stamp does not.
    sandbox.disturb('candjob/clockinout', { status: 500 });
    const save = page.getByRole('button', { name: 'Opslaan' });
    await save.click();
    await answer(page, 'OK');
    await save.click();
    await expect(page.getByRole('heading', { name: 'Je hebt uitgeklokt' })).toBeVisible();
    expect(nego.hire.worked).toEqual([
      { start: 540, stop: 750 },
      { start: 780, stop: 970 },
    ]);
    // Kilometres and the cold went out with the hours. Skipped here, they leave the pay of the hours alone.
    await press(page, 'Code scannen');
    await expect(page.locator('brx-clock-out-extras').last()).toContainText('2,5');
    await expect(page.locator('brx-clock-out-extras').last().getByRole('textbox')).toHaveCount(0);
    await press(page, 'Overslaan');
    await expect(page.locator('brx-clockinout-success').last()).toContainText('Goed gewerkt');
    const pay = netPay(workedHours(nego)).toFixed(2).replace('.', ',');
    expect(netPay(workedHours(nego))).toBeLessThan(netPay(termsOf(nego)));
    await expect(page.locator('brx-clockinout-success').last()).toContainText(pay);
    await press(page, 'Bedankt');
    await expect(page).toHaveURL('/candidate/home');

    await page.goto(`/candidate/clockinout/main?negotiation=${nego.id}`);
    await expect(page.getByRole('alertdialog')).toContainText('al uitgeklokt');
  });

  test('a candidate who has forgotten to clock out gives the hours from the planning', async ({ page, sandbox }) => {
    rated(sandbox);
    const nego = planWork(sandbox, { parts: [{ start: 540, stop: 900 }] });
    nego.hire.isIdentityValidated = true;
    await openAs(page, sandbox, emma, '/candidate/planning');
    await press(page, 'Uren doorgeven');
    await press(page, 'Uitklokken');
    await press(page, 'Nog uren toevoegen');
    const total = page.getByRole('main').getByText('Tijd op het werk');
    await expect(total).toBeVisible();
    const begin = page.getByRole('textbox', { name: 'Begin' }).last();
    await begin.fill('11:00');
    await begin.blur();
    await expect(page.getByText('Twee shiften overlappen.')).toBeVisible();
    await expect(total).toHaveCount(0);

    // Meanwhile the company has confirmed them.
    await press(page, 'Verwijder shift 2');
    endDay(sandbox.world, nego);
    await press(page, 'Opslaan');
    await expect(page.getByRole('alertdialog')).toContainText('heeft je uren al bevestigd');
    await answer(page, 'OK');
    await expect(page).toHaveURL('/candidate/home');
    await page.goto(`/candidate/clockinout/main?negotiation=${nego.id}`);
    await expect(page.getByRole('alertdialog')).toContainText('al ingevuld');
  });

  test('a first review and the identity come before the pay, which a code settles', async ({ page, sandbox }) => {
    const nego = planWork(sandbox);
    await openAs(page, sandbox, emma, `/candidate/clockinout/main?negotiation=${nego.id}`);
    await press(page, 'Uitklokken');
    const next = page.getByRole('button', { name: 'Verder' });
    await expect(next).toBeDisabled();
    await page.getByRole('checkbox').check();
    await next.click();

    const save = page.getByRole('button', { name: 'Opslaan' });
    await save.click();
    await expect(page.getByText('Geef op elke regel sterren')).toBeVisible();
    const rows = page.locator('brx-customer-rating').getByRole('group');
    for (const row of await rows.all()) await row.getByRole('button').nth(4).click();
    await page.getByRole('textbox').fill('Een fijn team');
    await save.click();
    await expect(page.getByRole('heading', { name: 'Je hebt uitgeklokt' })).toBeVisible();
    expect(nego.hire).toMatchObject({ status: 'O', byCandidate: { score: 5, feedback: 'Een fijn team' } });

    await press(page, 'Code scannen');
    const confirm = page.locator('brx-clockinout-detail').getByRole('button', { name: 'Code scannen' });
    await confirm.click();
    await scan(page, 'NOBODY');
    await expect(page.getByRole('alertdialog')).toContainText('niet de code van het bedrijf');
    await answer(page, 'OK');
    await confirm.click();
    await loseAnswer(page, sandbox, 'confirmhire');
    await scan(page, referralOf(nego.job.customer));
    await expect(page.locator('brx-clockinout-success').last()).toContainText('Goed gewerkt');
    expect(nego.hire.status).toBe('C');
    await page.goBack();
    await expect(page).toHaveURL('/candidate/home');
  });

  test('a code that never arrived confirms no other hours that the company counts', async ({ page, sandbox }) => {
    rated(sandbox);
    const nego = planWork(sandbox);
    nego.hire.isIdentityValidated = true;
    await openAs(page, sandbox, emma, `/candidate/clockinout/main?negotiation=${nego.id}`);
    await press(page, 'Uitklokken');
    await press(page, 'Opslaan');
    await press(page, 'Code scannen');
    const hours = page.locator('brx-clockinout-detail').last();
    await expect(hours).toContainText('maandag 9 maart');
    await page.route('**/confirmhire', (route) => route.abort(), { times: 1 });
    await press(hours, 'Code scannen');
    await scan(page, referralOf(nego.job.customer));
    await answer(page, 'OK');
    endDay(sandbox.world, nego, { parts: [{ start: 540, stop: 720 }] });
    await press(hours, 'Code scannen');
    await scan(page, referralOf(nego.job.customer));
    await expect(page.getByRole('alertdialog')).toContainText(/bevestigd: 09:00\s–\s12:00/);
  });
});

test('a day begins at a tag, and has a break, another entrance and an end', async ({ page, sandbox }) => {
  // A whole day, on a machine that may be crowded.
  test.slow();
  await startAt(page, sandbox, '2026-03-09T08:40+01:00');
  const nego = planWork(sandbox);
  const { company, profile } = nego.job.customer;
  Object.assign(profile, { cicowithtag: 'Y' });
  const [door, backDoor] = [company.locations[0], { ...company.locations[0], id: 99, street: 'Achterdeur' }];
  Object.assign(company, { locations: [door, backDoor] });
  const moveTo = async (moment: string) => {
    sandbox.clock.stopAt(moment);
    await page.clock.setSystemTime(sandbox.clock.now());
  };
  const screen = page.locator('brx-checkin-possibilities').last();

  await openAs(page, sandbox, emma, '/candidate/home');
  const todo = page.locator('brx-todo').filter({ hasText: company.name }).first();
  await todo.getByRole('button').first().click();
  await expect(screen.getByRole('button', { name: 'Job beginnen' })).toHaveCount(0);
  await press(screen, 'Tag scannen');
  // As the phone's own camera reads it, also from a tag that was printed for the other brand.
  await scan(page, `ferrowa-interim://tag-T${door.id}`);
  await press(screen, 'Job beginnen');
  await expect(page.getByRole('alertdialog')).toContainText('contract begint');
  await answer(page, 'OK');
  await expect(screen).toContainText('Aangekomen om 08:40');
  await expect(screen).toContainText('Klok ook je pauze');

  await moveTo('2026-03-09T12:00+01:00');
  await press(screen, 'Tag scannen');
  await scan(page, `tag-T${door.id}`);
  await loseAnswer(page, sandbox, 'clockinbreak');
  await press(screen, 'Pauze beginnen');
  await expect(screen).toContainText('Je hebt pauze');

  await moveTo('2026-03-09T14:00+01:00');
  for (const [tag, button] of [
    [door.id, 'Pauze beëindigen'],
    [backDoor.id, 'Inklokken op nieuwe plaats'],
    [backDoor.id, 'Job beëindigen'],
  ] as const) {
    await press(screen, 'Tag scannen');
    await scan(page, `tag-T${tag}`);
    await press(screen, button);
    if (button === 'Job beëindigen') {
      await expect(page.getByRole('alertdialog')).toContainText('pauze van 2u');
      await answer(page, 'Ja, uitklokken');
    } else await expect(screen.getByRole('button', { name: 'Tag scannen' })).toBeVisible();
  }
  await expect(page).toHaveURL('/candidate/home');
  expect(nego.hire.checkIns.map(({ type, time }) => `${type} ${time}`)).toEqual([
    'I 520',
    'B 720',
    'I 840',
    'F 840',
    'O 840',
  ]);
});

test('a candidate who ends the job after a break whose answer got lost has registered both, once', async ({
  page,
  sandbox,
}) => {
  await startAt(page, sandbox, '2026-03-09T16:40+01:00');
  const nego = planWork(sandbox);
  nego.hire.checkIns.push({ type: 'I', time: 540 });
  await openAs(page, sandbox, emma, '/candidate/checkins/possibilities/1');
  const screen = page.locator('brx-checkin-possibilities');
  await expect(screen.getByRole('button', { name: 'Pauze beginnen' })).toBeVisible();

  // Without reception the screen can't see either what has become of the press.
  await loseAnswer(page, sandbox, 'clockinbreak');
  sandbox.disturb('candjob/getclockinpossibilities', { status: 500, always: true });
  await press(screen, 'Pauze beginnen');
  await answer(page, 'OK');
  sandbox.disturb('candjob/getclockinpossibilities', {});
  await press(screen, 'Job beëindigen');
  await answer(page, 'Ja, uitklokken');
  await expect(page).toHaveURL('/candidate/home');
  expect(nego.hire.checkIns.map(({ type }) => type)).toEqual(['I', 'B', 'O']);
});

test('a reminder to clock out ends a day as it was begun and interrupted', async ({ page, sandbox }) => {
  await startAt(page, sandbox, '2026-03-09T17:30+01:00');
  const nego = planWork(sandbox, { hire: HireStatus.ClockedIn });
  nego.hire.checkIns.push({ type: 'I', time: 615 }, { type: 'B', time: 720 }, { type: 'I', time: 840 });
  nego.hire.isIdentityValidated = true;
  rated(sandbox);
  await openAs(page, sandbox, emma, `/candidate/clockinout/main?negotiation=${nego.id}`);
  await press(page, 'Uitklokken');
  await press(page, 'Opslaan');
  await expect(page.getByText('Goed gewerkt')).toBeVisible();
  expect(nego.hire.worked).toEqual([
    { start: 615, stop: 720 },
    { start: 840, stop: 1050 },
  ]);
});

test('a reminder leads candidates who have not begun the day to the check-in, and late ones hear who fills in the hours', async ({
  page,
  sandbox,
}) => {
  await startAt(page, sandbox, '2026-03-09T09:15+01:00');
  const nego = planWork(sandbox);
  await openAs(page, sandbox, emma, `/candidate/clockinout/main?negotiation=${nego.id}`);
  await expect(page.getByRole('button', { name: 'Job beginnen' })).toBeVisible();
  endDay(sandbox.world, nego);
  await press(page, 'Job beginnen');
  await expect(page.getByRole('alertdialog')).toContainText('Brasserie Zon heeft je uren al bevestigd');
  await answer(page, 'OK');
  await expect(page).toHaveURL('/candidate/home');

  // After work there is nothing to begin.
  const forgotten = planWork(sandbox, { parts: [{ start: 360, stop: 540 }] });
  await page.goto(`/candidate/clockinout/main?negotiation=${forgotten.id}`);
  await expect(page.getByRole('button', { name: 'Uitklokken' })).toBeVisible();
  // The planning can't know whether the company takes hours without a clock.
  await page.goto('/candidate/planning');
  await expect(page.getByText('Het bedrijf vult je uren in')).toBeVisible();

  const missed = planWork(sandbox, { inDays: -2 });
  await page.goto(`/candidate/clockinout/main?negotiation=${missed.id}`);
  await expect(page.getByRole('alertdialog')).toContainText('Het bedrijf vult je uren in');
});
