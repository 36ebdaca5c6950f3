import type { Sandbox } from '../sandbox/sandbox';
import { bring } from '../sandbox/world/history';
import { termsOf } from '../sandbox/world/jobs';
import { cancel } from '../sandbox/world/work/changes';
import { HireStatus } from '../src/app/core/common/work/hire-status';
import { InviteWhy } from '../src/app/core/common/work/invite-why';
import { JobType } from '../src/app/core/common/work/job-kinds';
import { NegoStatus } from '../src/app/core/common/work/nego-status';
import type { MeetingStatus } from '../src/app/domain/meetings/meeting-records';
import { answer, button, expect, isAt, openAs, press, signIn, test } from './journey';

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
  await press(page, `${shift.candidate.firstName} zegt af`);
  await press(page, 'Niet nu');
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

test('who can’t come on one of two freelance days still comes on the other, as a freelancer', async ({
  page,
  sandbox,
}) => {
  const { world, clock } = sandbox;
  const model = world.jobs.list.find(
    ({ customer, contract }) => customer.firstName === 'Julien' && contract === 'Freelance',
  )!;
  const parts = [{ start: 540, stop: 1020 }];
  const job = world.jobs.create({ ...model, shifts: [8, 9].map((day) => ({ at: clock.day(day), parts, nr: 1 })) });
  const louise = world.candidates.find(({ firstName }) => firstName === 'Louise')!;
  const [other, day] = bring(world, job, louise, NegoStatus.Accepted, HireStatus.GrossBlocked);
  cancel(world, [day], 'Une grippe');
  await openAs(page, sandbox, 'Julien Mercier', '/customer/home');
  await press(page, 'Louise ne peut pas venir');
  await press(page, 'Pas maintenant');
  await press(page, 'Oui, cherchez quelqu’un');
  await expect(page).toHaveURL(/job-manage\/candidates.*freelance=true/);
  const people = page.locator('brx-shift-cand');
  await expect(people).toHaveCount(2);
  await expect(people.first()).toContainText(/224,00.*1.sur.2.créneaux/s);
  await expect(page.locator('.people').last()).toContainText('Annulé');

  cancel(world, [other], 'Une grippe');
  await page.reload();
  await button(people, 'Louise Garnier').click();
  await expect(page.locator('brx-candidate-detail')).toContainText('Annulé');
});

test('a declined interview is planned again, and the candidate hears of it', async ({ page, sandbox }) => {
  const { candidate } = interview(sandbox, 'D');
  const name = `${candidate.firstName} ${candidate.lastName}`;
  await openAs(page, sandbox, 'Sofie Claes', '/customer/home');
  await press(page, 'kan niet naar het gesprek komen');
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
  await press(page, 'donderdag 12 maart');
  await expect(times).toContainText('08:00');
  await press(page, `${name} uitnodigen`);
  await expect(page.locator('brx-success')).toContainText(name);
  await press(page, 'OK');
  await expect(page).toHaveURL('/customer/home');
  await expect(page.getByRole('button', { name: 'kan niet naar het gesprek komen' })).toHaveCount(0);

  await openAs(page, sandbox, name, '/candidate/home');
  await press(page, 'Invitation pour un entretien');
  await expect(page).toHaveURL(/candidate\/meetings\/detail/);
});

test('an incomplete address shows what is missing, and remarks are not lost without a question', async ({
  page,
  sandbox,
}) => {
  for (const location of sandbox.world.customer(2001).company.locations) Object.assign(location, { number: '' });
  await openAs(page, sandbox, 'Sofie Claes', '/customer/home');
  await press(page, 'kan niet naar het gesprek komen');
  await press(page, 'Nieuw gesprek plannen');
  await page.getByLabel('Nummer').pressSequentially('1245');
  await expect(page.getByLabel('Nummer')).toHaveValue('1245');
  await expect(page.getByRole('button', { name: 'uitnodigen' })).toBeEnabled();
  await page.goBack();
  await expect(page.getByText('in de garage')).toBeVisible();
  await page.goBack();

  await press(page, 'Hoe was het gesprek met');
  await page.getByRole('textbox').fill('Heel vriendelijk');
  await page.goBack();
  await answer(page, 'Blijven');
  await expect(page.getByRole('textbox')).toHaveValue('Heel vriendelijk');
});

test('after an interview the customer selects the candidate and goes on to the offer', async ({ page, sandbox }) => {
  const meeting = interview(sandbox, 'A');
  const { job, candidate } = meeting;
  const past = { ...job.shifts[0], id: -1, at: sandbox.clock.day(-1) };
  sandbox.world.jobs.connect(job, past, candidate, InviteWhy.Favorite).status = NegoStatus.TooLate;
  await openAs(page, sandbox, 'Sofie Claes', '/customer/home');
  await press(page, 'Hoe was het gesprek met');

  const heart = page.getByRole('button', { name: 'favorieten' });
  await expect(heart).toContainText('verwijderen');
  sandbox.disturb('customer/setfavorite', { message: 'Dat lukt nu niet.' });
  await heart.click();
  await expect(page.getByRole('alertdialog')).toContainText('Dat lukt nu niet.');
  await answer(page);
  await expect(heart).toContainText('verwijderen');
  await heart.click();
  await expect(heart).toContainText('toevoegen');

  await press(page, 'Niet voor deze job');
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
  sandbox.disturb('Meeting/shiftstooffer', { status: 500 });
  await press(page, 'Kiezen en aanbod doen');
  await answer(page);
  await press(page, 'Kiezen en aanbod doen');
  await expect(page).toHaveURL('/customer/job-create/favorite-overview-page');
  expect(meeting).toMatchObject({ status: 'S', ratings: { rating2: 4, rating3: 5 } });
});

test('after an interview for work whose hours are still open, the offer asks for them', async ({ page, sandbox }) => {
  const { job, candidate } = interview(sandbox, 'A');
  Object.assign(job, { type: JobType.Availability });
  for (const shift of job.shifts) shift.parts = [{ start: 0, stop: 0 }];
  await openAs(page, sandbox, 'Sofie Claes', '/customer/home');
  await press(page, 'Hoe was het gesprek met');
  await press(page, 'Kiezen en aanbod doen');
  await page.locator(`#btnmakeoffer${candidate.id}`).getByRole('button').click();
  await isAt(page, 'Wanneer is het werk?');
});

test('a customer signs in once more to confirm who has come to work', async ({ page, sandbox }) => {
  const { candidate, hire, shift } = workTomorrow(sandbox);
  for (const nego of sandbox.world.jobs.ofShift(shift)) nego.terms = { ...termsOf(nego), at: sandbox.clock.day(0) };
  await openAs(page, sandbox, 'Sofie Claes', '/customer/home');
  await press(page, 'Controleer de identiteit');
  await page
    .getByRole('button', { name: `Controleer de identiteit: ${candidate.firstName} ${candidate.lastName}` })
    .click();
  const confirm = async () => {
    await press(page, 'Ja, de identiteit klopt');
    const popup = page.waitForEvent('popup');
    await button(page, 'Ja').click();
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
