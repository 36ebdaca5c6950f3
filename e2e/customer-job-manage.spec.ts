import type { Page } from '@playwright/test';
import type { Sandbox } from '../sandbox/sandbox';
import { fullName } from '../sandbox/world/candidate-dossier';
import { bring } from '../sandbox/world/history';
import { CandidateStatute } from '../src/app/core/common/work/candidate-kinds';
import { NegoStatus } from '../src/app/core/common/work/nego-status';
import { answer, button, expect, openAs, press, test } from './journey';

/** What somebody has to do with a job of Sofie's. */
const withSofie = ({ world }: Sandbox, status: NegoStatus) =>
  world.jobs.negotiations.filter((one) => one.job.customer.firstName === 'Sofie' && one.status === status);

const card = (page: Page, name: string) => page.locator('brx-shift-cand').filter({ hasText: name });

test('a customer finds a job among others, sees who wants it, and turns one of them down', async ({
  page,
  sandbox,
}) => {
  const [{ candidate, job }] = withSofie(sandbox, NegoStatus.Interested);
  const name = candidate.firstName;
  const application = page.getByRole('heading', { name: 'Wacht op een aanbod' });
  await openAs(page, sandbox, fullName(candidate), '/candidate/applications');
  await expect(application).toBeVisible();

  await openAs(page, sandbox, 'Sofie Claes', '/customer/home');
  await press(page, 'Jobs');
  await page.getByRole('searchbox').fill(job.title);
  const cards = page.locator('brx-jobmanage-card');
  await expect(cards).toHaveCount(1);
  await press(cards, 'geïnteresseerd');

  await card(page, name).getByRole('button', { name: 'Niet kiezen' }).click();
  sandbox.disturb('CustJob/rejectcandidate', { message: 'Dat lukt nu niet.' });
  await page.locator('brx-ban-candidate-modal').getByRole('button', { name: 'Niet kiezen' }).click();
  await expect(page.getByRole('alertdialog')).toContainText('Dat lukt nu niet.');
  await answer(page);
  await expect(card(page, name).getByRole('button', { name: 'Aanbod doen' })).toBeVisible();

  await card(page, name).getByRole('button', { name: 'Niet kiezen' }).click();
  await page.locator('brx-ban-candidate-modal').getByRole('button', { name: 'Niet kiezen' }).click();
  await expect(page.getByRole('heading', { name: 'Niet gekozen' })).toBeVisible();
  await expect(card(page, name).getByRole('button', { name: 'Aanbod doen' })).toHaveCount(0);
  expect(withSofie(sandbox, NegoStatus.Rejected).map((one) => one.candidate)).toContain(candidate);

  // The way back leads to the list as it was left.
  await page.goBack();
  await expect(page.getByRole('searchbox')).toHaveValue(job.title);

  await openAs(page, sandbox, fullName(candidate), '/candidate/applications');
  await expect(page.getByRole('heading').first()).toBeVisible();
  await expect(application).toHaveCount(0);
});

/** Opens a job of the list. */
async function openJob(page: Page, title: string): Promise<void> {
  await page.locator('brx-jobmanage-card').getByRole('button', { name: title }).first().click();
}

test('an offer goes out for the ticked shifts only, and one that is out can be taken back', async ({
  page,
  sandbox,
}) => {
  const [{ candidate, job }] = withSofie(sandbox, NegoStatus.Interested);
  const address = (id: number) => `/customer/job-manage/candidates?jobId=${id}`;
  await openAs(page, sandbox, 'Sofie Claes', address(job.id));
  const person = card(page, candidate.firstName);
  const offer = person.getByRole('button', { name: 'Aanbod doen' });
  await person.locator('summary').click();
  await person.getByRole('checkbox').uncheck();
  await expect(offer).toBeDisabled();
  await person.getByRole('checkbox').check();
  await offer.click();
  await expect(page).toHaveURL('/customer/payment/withnegos');

  const [offered] = withSofie(sandbox, NegoStatus.Offered);
  await openAs(page, sandbox, fullName(offered.candidate), '/candidate/home');
  const todos = Number(await page.getByTestId('todo-count').innerText());
  await openAs(page, sandbox, 'Sofie Claes', address(offered.job.id));
  const revoke = card(page, offered.candidate.firstName).getByRole('button', { name: 'Aanbod intrekken' });
  await revoke.click();
  await press(page, 'Annuleren');
  await expect(page.getByRole('alertdialog')).toHaveCount(0);
  await revoke.click();
  sandbox.disturb('CustJob/revokeoffer', { message: 'too' });
  await answer(page, 'Aanbod intrekken');
  await expect(page.getByRole('alertdialog')).toContainText('Te veel kandidaten');
  await answer(page);
  expect(offered.status).toBe(NegoStatus.Offered);

  await revoke.click();
  await answer(page, 'Aanbod intrekken');
  await expect(page.getByText('Aanbod ingetrokken')).toBeVisible();

  await openAs(page, sandbox, fullName(offered.candidate), '/candidate/home');
  await expect(page.getByTestId('todo-count')).toHaveText(String(todos - 1));
});

test('at a desk people are lines and days columns, and an offer takes the ticked ones', async ({ page, sandbox }) => {
  const { world } = sandbox;
  const job = world.jobs.list.find(({ customer, shifts }) => customer.firstName === 'Sofie' && shifts.length === 2)!;
  const stranger = world.candidates.find(({ isExtra, country }) => isExtra && country === 'BE')!;
  bring(world, job, stranger, NegoStatus.Interested);
  await page.setViewportSize({ width: 1280, height: 800 });
  await openAs(page, sandbox, 'Sofie Claes', `/customer/job-manage/candidates?jobId=${job.id}`);
  const line = card(page, stranger.firstName);
  const price = line.locator('brx-pay strong');
  const both = await price.innerText();
  const [first, second] = await line.getByRole('checkbox').all();
  await expect(first).toHaveAccessibleName(/zaterdag|za 14/);
  await first.uncheck();
  await expect(price).not.toHaveText(both);

  // A window that gets narrow keeps what was ticked.
  await page.setViewportSize({ width: 390, height: 844 });
  await line.locator('summary').click();
  await expect(first).not.toBeChecked();
  await expect(second).toBeChecked();
  await page.setViewportSize({ width: 1280, height: 800 });
  await press(line, 'Aanbod doen');
  await expect(page).toHaveURL('/customer/payment/withnegos');
});

test('a shift is deleted once the customer has said so twice, and a job that needs nobody else is closed', async ({
  page,
  sandbox,
}) => {
  const [weekend] = sandbox.world.jobs.negotiations.filter(
    ({ job, status }) => job.customer.firstName === 'Sofie' && !status && job.shifts.length === 2,
  );
  const { job } = weekend;
  await openAs(page, sandbox, 'Sofie Claes', '/customer/job-manage');
  await openJob(page, job.title);
  const deleteFirst = async () => {
    await page.getByRole('button', { name: 'Meer voor' }).first().click();
    await button(page, 'Verwijderen').click();
    await answer(page, 'Verwijderen');
  };
  sandbox.disturb('CustJob/cancelshift', { message: 'No' });
  await deleteFirst();
  await expect(page.getByRole('alertdialog')).toContainText('Deze shift kon niet verwijderd worden');
  await answer(page, 'OK');
  await deleteFirst();
  await expect(page.getByText('Shift verwijderd')).toBeVisible();
  expect(job.shifts).toHaveLength(1);

  // What has passed needs nobody.
  job.shifts.unshift({ ...job.shifts[0], id: -1, at: sandbox.clock.day(-1) });
  await openJob(page, job.title);
  await press(page, 'Delen');
  await expect(page.getByRole('alertdialog')).toContainText('zoekt mensen: zondag 15 maart.');
  await answer(page, 'OK');
  const close = page.getByRole('button', { name: 'Job sluiten' });
  await close.click();
  await press(page, 'Nee, ik heb niemand meer nodig');
  await expect(close).toHaveCount(0);
  expect(job.isOpen).toBe(false);
});

test('a freelance vacancy shows its people like any other job, and an offer comes once more', async ({
  page,
  sandbox,
}) => {
  const { world } = sandbox;
  const [late] = world.jobs.negotiations.filter(
    ({ job, status }) => job.customer.firstName === 'Julien' && job.contract === 'Freelance' && status === 'O',
  );
  late.status = NegoStatus.TooLate;
  // The hours of students are for temp work.
  late.candidate.profile['statute'] = CandidateStatute.Student;
  await openAs(page, sandbox, 'Julien Mercier', `/customer/job-manage/candidates?jobId=${late.job.id}&freelance=true`);
  await expect(page.getByRole('heading', { name: 'Délai dépassé' })).toBeVisible();
  await card(page, late.candidate.firstName).getByRole('button', { name: 'Renvoyer' }).click();
  await answer(page, 'Renvoyer');
  await expect(page).toHaveURL('/customer/payment/freelance');
});

test('nobody passes for a stranger, or for having said no, because something can’t be read', async ({
  page,
  sandbox,
}) => {
  const { job, candidate } = sandbox.world.jobs.negotiations.find(
    (one) => one.job.customer.firstName === 'Julien' && one.job.contract === 'Freelance' && one.status === 'O',
  )!;
  for (const one of sandbox.world.jobs.of(job, candidate)) one.status = NegoStatus.CancelledByCustomer;
  sandbox.disturb('customerPoolGetPool', { status: 500 });
  sandbox.disturb('customerContractNotWorkedInfoGetContractNotWorkedInfoByContractDays', { status: 500 });
  await openAs(page, sandbox, 'Julien Mercier', `/customer/job-manage/candidates?jobId=${job.id}&freelance=true`);
  await press(page, 'Réessayer');
  await press(page, 'Réessayer');
  await expect(page.getByRole('heading', { name: 'Annulé' })).toBeVisible();
  const heart = card(page, candidate.firstName).getByRole('button', { name: /^Favori/ });
  await expect(heart).toHaveAttribute('aria-pressed', 'true');

  // A slip on it costs nobody their place in the pool.
  await heart.click();
  await answer(page, 'Annuler');
  await expect(heart).toHaveAttribute('aria-pressed', 'true');
});

test('in the Netherlands the weeks that somebody has worked before come first', async ({ page, sandbox }) => {
  const { world } = sandbox;
  const [known] = world.jobs.negotiations.filter(
    ({ job, status }) => job.customer.firstName === 'Ruben' && status === NegoStatus.Interested,
  );
  world.dossiers.customer(known.job.customer.id).pool.push({
    candidateId: known.candidate.id,
    type: 'Favorite',
    origin: null,
    labelIds: [],
  });
  await openAs(page, sandbox, 'Ruben Bakker', `/customer/job-manage/candidates?jobId=${known.job.id}`);
  await card(page, known.candidate.firstName).getByRole('button', { name: 'Aanbod doen' }).click();
  await page.getByLabel('Ja').check();
  await page.getByRole('spinbutton').fill('12');
  await press(page, 'Opslaan');
  await expect(page).toHaveURL('/customer/payment/withnegos');
});

test('long freelance work shows how many want it, and can be closed', async ({ page, sandbox }) => {
  const { world } = sandbox;
  const vacancy = world.blanketVacancies.find(({ kind }) => kind === 'stable')!;
  const { customer } = vacancy;
  await openAs(page, sandbox, `${customer.firstName} ${customer.lastName}`, '/customer/job-manage');
  const job = page.locator('brx-jobmanage-card').filter({ hasText: 'Freelance' }).first();
  await job.getByRole('button').first().click();
  await expect(page.getByText('Candidatures : 2')).toBeVisible();
  await page.reload();
  await press(page, 'Fermer le job');
  await answer(page, 'Fermer le job');
  await expect(page.getByText('Job fermé')).toBeVisible();
  expect(vacancy.isOpen).toBe(false);
});

test('regular work that was offered by name stands among the long jobs, and can be taken back', async ({
  page,
  sandbox,
}) => {
  const contract = sandbox.world.blanketContracts.find(
    ({ customer, status, vacancy }) => customer.country === 'FR' && status === 'Offered' && !vacancy,
  )!;
  const { customer, candidate } = contract;
  await openAs(page, sandbox, `${customer.firstName} ${customer.lastName}`, '/customer/job-manage');
  await openJob(page, fullName(candidate));
  await press(page, 'Voir les candidats');
  await press(page, 'Retirer');
  await answer(page, 'Oui');
  await expect(page.getByText('Offre retirée')).toBeVisible();
  expect(contract.status).toBe('Revoke');
  await page.goto('/customer/job-manage');
  const revoked = sandbox.world.blanketContracts.filter(
    (one) => one.customer === customer && one.status === 'Revoke' && !one.vacancy,
  );
  const cards = page.locator('brx-jobmanage-card').filter({ hasText: '0 sur 1' }).filter({ hasText: 'Retirée' });
  await expect(cards).toHaveCount(revoked.length);
});

test('whose hours of a shared freelance day change is asked first', async ({ page, sandbox }) => {
  const { world, clock } = sandbox;
  const model = world.jobs.list.find(
    ({ customer, contract }) => customer.firstName === 'Julien' && contract === 'Freelance',
  )!;
  const shifts = [{ at: clock.day(3), parts: [{ start: 540, stop: 1020 }], nr: 3 }];
  const job = world.jobs.create({ ...model, shifts });
  const people = ['Hugo', 'Louise'].map((name) => world.candidates.find(({ firstName }) => firstName === name)!);
  const [[hugo], [louise]] = people.map((person) => bring(world, job, person, NegoStatus.Accepted));
  await openAs(page, sandbox, 'Julien Mercier', `/customer/job-manage/shifts?jobId=${job.id}&freelance=true`);
  await press(page, 'Plus d’options');
  await press(page, 'Modifier le créneau');
  await press(page, 'Hugo Moreau');
  const end = page.getByRole('textbox', { name: 'À' });
  await end.fill('18:00');
  await end.blur();
  await press(page, 'Enregistrer');
  await expect(page.getByText('Créneau modifié')).toBeVisible();
  expect([hugo, louise].map(({ change }) => change?.parts.at(-1)!.stop)).toEqual([1080, undefined]);

  // He has yet to answer: only her hours can change now.
  await press(page, 'Plus d’options');
  await press(page, 'Modifier le créneau');
  await end.fill('18:30');
  await expect(page.getByRole('button', { name: 'Enregistrer' })).toBeVisible();
  await end.fill('19:00');
  await press(page, 'Enregistrer');
  await expect.poll(() => [hugo, louise].map(({ change }) => change?.parts.at(-1)!.stop)).toEqual([1080, 1140]);
  await expect(page.getByRole('button', { name: 'Plus d’options' })).toHaveCount(0);
});
