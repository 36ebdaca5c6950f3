import type { Sandbox } from '../sandbox/sandbox';
import { termsOf } from '../sandbox/world/jobs';
import { cancel } from '../sandbox/world/work/changes';
import { NegoStatus } from '../src/app/core/common/work/nego-status';
import type { MeetingStatus } from '../src/app/domain/meetings/meeting-records';
import { answer, expect, openAs, signIn, startAt, test } from './journey';

test.beforeEach(({ page, sandbox }) => startAt(page, sandbox, '2026-03-09T14:07+01:00'));

const workTomorrow = ({ world, clock }: Sandbox) =>
  world.jobs.negotiations.find(
    ({ job, status, shift }) =>
      job.customer.firstName === 'Sofie' && status === NegoStatus.Accepted && shift.at === clock.day(1),
  )!;

const interview = ({ world }: Sandbox, status: MeetingStatus) =>
  world.jobs.meetings.find((meeting) => meeting.job.customer.firstName === 'Sofie' && meeting.status === status)!;

test('a customer wants somebody else for a candidate who fell ill', async ({ page, sandbox }) => {
  const shift = workTomorrow(sandbox);
  cancel(sandbox.world, [shift], 'A broken arm');
  await openAs(page, sandbox, 'Sofie Claes', '/customer/home');
  await page.getByRole('button', { name: `${shift.candidate.firstName} zegt af` }).click();
  await page.getByRole('button', { name: 'Niet nu' }).click();
  await expect(page.getByText('A broken arm')).toBeVisible();

  sandbox.disturb('CustJob/todoresponsejobcanceled', { message: 'Probeer later opnieuw.' });
  const search = page.getByRole('button', { name: 'Ja, zoek iemand' });
  await search.click();
  await expect(page.getByRole('alertdialog')).toContainText('Probeer later opnieuw.');
  await answer(page);
  await expect(page).toHaveURL('/customer/todos/job-cancelled');

  await search.click();
  await expect(page).toHaveURL(/job-manage\/candidates/);
  expect(shift.cancellation?.isSettled).toBe(true);
});

test('a declined interview is planned again, and the candidate hears of it', async ({ page, sandbox }) => {
  const { candidate } = interview(sandbox, 'D');
  const name = `${candidate.firstName} ${candidate.lastName}`;
  await openAs(page, sandbox, 'Sofie Claes', '/customer/home');
  await page.getByRole('button', { name: 'kan niet naar het gesprek komen' }).click();
  await expect(page.getByText('in de garage')).toBeVisible();
  const plan = page.getByRole('button', { name: 'Nieuw gesprek plannen' });
  await plan.click();
  // Who goes back has invited nobody: the question stays.
  await expect(page).toHaveURL('/customer/meetings/schedule');
  await page.goBack();
  await expect(plan).toBeVisible();
  expect(interview(sandbox, 'D')).toBeDefined();
  await plan.click();

  const times = page.locator('brx-scheduleinterview .times');
  await expect(times).toContainText('17:15');
  await page.getByRole('button', { name: 'donderdag 12 maart' }).click();
  await expect(times).toContainText('08:00');
  await page.getByRole('button', { name: `${name} uitnodigen` }).click();
  await expect(page.locator('brx-success')).toContainText(name);
  await page.getByRole('button', { name: 'OK' }).click();
  await expect(page).toHaveURL('/customer/home');
  await expect(page.getByRole('button', { name: 'kan niet naar het gesprek komen' })).toHaveCount(0);

  await openAs(page, sandbox, name, '/candidate/home');
  await page.getByRole('button', { name: 'Invitation pour un entretien' }).click();
  await expect(page).toHaveURL(/candidate\/meetings\/detail/);
});

test('an incomplete address shows what is missing, and remarks are not lost without a question', async ({
  page,
  sandbox,
}) => {
  for (const location of sandbox.world.customer(2001).company.locations) Object.assign(location, { number: '' });
  await openAs(page, sandbox, 'Sofie Claes', '/customer/home');
  await page.getByRole('button', { name: 'kan niet naar het gesprek komen' }).click();
  await page.getByRole('button', { name: 'Nieuw gesprek plannen' }).click();
  await page.getByLabel('Nummer').fill('4');
  await expect(page.getByRole('button', { name: 'uitnodigen' })).toBeEnabled();
  await page.goBack();
  await expect(page.getByText('in de garage')).toBeVisible();
  await page.goBack();

  await page.getByRole('button', { name: 'Hoe was het gesprek met' }).click();
  await page.getByRole('textbox').fill('Heel vriendelijk');
  await page.goBack();
  await answer(page, 'Blijven');
  await expect(page.getByRole('textbox')).toHaveValue('Heel vriendelijk');
});

test('after an interview the customer selects the candidate and goes on to the offer', async ({ page, sandbox }) => {
  const meeting = interview(sandbox, 'A');
  await openAs(page, sandbox, 'Sofie Claes', '/customer/home');
  await page.getByRole('button', { name: 'Hoe was het gesprek met' }).click();

  const heart = page.getByRole('button', { name: 'favorieten' });
  await expect(heart).toContainText('verwijderen');
  sandbox.disturb('customer/setfavorite', { message: 'Dat lukt nu niet.' });
  await heart.click();
  await expect(page.getByRole('alertdialog')).toContainText('Dat lukt nu niet.');
  await answer(page);
  await expect(heart).toContainText('verwijderen');
  await heart.click();
  await expect(heart).toContainText('toevoegen');

  await page.getByRole('button', { name: 'Niet voor deze job' }).click();
  await expect(page.getByText('waarom deze persoon niet past')).toBeVisible();
  await expect(page.getByRole('textbox')).toBeFocused();

  const rate = (what: string, stars: number) =>
    page
      .getByRole('group', { name: what })
      .getByRole('button', { name: `${stars} van 5` })
      .click();
  await rate('Op tijd', 4);
  await rate('Klantvriendelijk', 5);
  await expect(page.getByRole('img', { name: /van 5 sterren/ })).toHaveAccessibleName(/^5/);
  await page.getByRole('button', { name: 'Kiezen en aanbod doen' }).click();
  await expect(page).toHaveURL('/customer/job-create/favorite-overview-page');
  expect(meeting).toMatchObject({ status: 'S', ratings: { rating2: 4, rating3: 5 } });
});

test('a customer signs in once more to confirm who has come to work', async ({ page, sandbox }) => {
  const { candidate, hire, shift } = workTomorrow(sandbox);
  for (const nego of sandbox.world.jobs.ofShift(shift)) nego.terms = { ...termsOf(nego), at: sandbox.clock.day(0) };
  await openAs(page, sandbox, 'Sofie Claes', '/customer/home');
  await page.getByRole('button', { name: 'Controleer de identiteit' }).click();
  await page
    .getByRole('button', { name: `Controleer de identiteit: ${candidate.firstName} ${candidate.lastName}` })
    .click();
  const confirm = async () => {
    await page.getByRole('button', { name: 'Ja, de identiteit klopt' }).click();
    const popup = page.waitForEvent('popup');
    await page.getByRole('button', { name: 'Ja', exact: true }).click();
    await signIn(await popup, 'Sofie Claes');
  };
  // What the second login allows ends with the step, also with one that fails.
  sandbox.disturb('CustJob/validateidentity', { status: 500 });
  await confirm();
  await answer(page, 'OK');
  expect(await page.evaluate(() => sessionStorage.getItem('BX-elevatedToken'))).toBeNull();
  await confirm();
  await expect(page.locator('brx-success')).toContainText(candidate.firstName);
  expect(hire?.isIdentityValidated).toBe(true);
});
