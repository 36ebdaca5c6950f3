import type { Page } from '@playwright/test';
import { bring } from '../sandbox/world/history';
import { askToCancel } from '../sandbox/world/work/changes';
import { AvailabilityState } from '../src/app/core/common/work/candidate-kinds';
import { NegoStatus } from '../src/app/core/common/work/nego-status';
import { answer, expect, openAs, press, startAt, test } from './journey';

const todo = (page: Page, text: string) => page.locator('brx-todo').filter({ hasText: text });

async function enterStreet(page: Page, street: string): Promise<void> {
  await press(page, /^Adres/);
  const modal = page.locator('brx-geolocation-address-modal');
  await modal.locator('#streetName input').fill(street);
  await modal.locator('#button-next').getByRole('button').click();
  await modal.locator('#button-confirm').getByRole('button').click();
}

const homeBadge = (page: Page) => page.locator('brx-tab-bar .badge').first();

for (const { id, name, ready } of [
  { id: 1001, name: 'Emma Peeters', ready: 'Je kunt aan de slag!' },
  { id: 1006, name: 'Daan de Vries', ready: 'Je kunt aan de slag!' },
  { id: 1003, name: 'Camille Laurent', ready: 'Tu peux travailler !' },
  { id: 1007, name: 'Lena Hoffmann', ready: 'Du kannst loslegen!' },
])
  test(`${name} fills in a missing address, and the profile is complete`, async ({ page, sandbox }) => {
    const { address } = sandbox.world.candidate(id);
    const { street } = address;
    address.street = '';
    await openAs(page, sandbox, name, '/candidate/home');
    await page.locator('brx-missing-info-button').click();
    // The status must wait for an address that is slow to arrive.
    sandbox.disturb('candidatesLocationsSaveCandidateOfficialLocation', { delay: 1000 });
    await enterStreet(page, street);
    await expect(page.getByRole('heading', { name: ready })).toBeVisible();
    expect(sandbox.world.candidate(id).address.street).toBe(street);

    await press(page, /Sluiten|Fermer|Schließen/);
    await expect(page.getByTestId('todo-count')).toBeVisible();
  });

test('an address that is not saved stays on the list', async ({ page, sandbox }) => {
  sandbox.world.candidate(1001).address.street = '';
  sandbox.disturb('candidatesLocationsSaveCandidateOfficialLocation', { message: 'Dat adres kennen we niet.' });
  await openAs(page, sandbox, 'Emma Peeters', '/candidate/home');
  await page.locator('brx-missing-info-button').click();
  await enterStreet(page, 'Naamsestraat');
  await answer(page);
  await expect(page.getByRole('button', { name: 'Adres' })).toBeVisible();
});

test('what the server misses only later can be filled in at once, too', async ({ page, sandbox }) => {
  const candidate = sandbox.world.candidate(1001);
  const { street } = candidate.address;
  candidate.address.street = '';
  await openAs(page, sandbox, 'Emma Peeters', '/candidate/home');
  await page.locator('brx-missing-info-button').click();
  sandbox.disturb('candidatesProfileGetProfileStatus', { delay: 1000 });
  await enterStreet(page, street);
  await expect.poll(() => candidate.address.street).toBe(street);
  candidate.address.street = '';
  await enterStreet(page, street);
  await expect(page.getByRole('heading', { name: 'Je kunt aan de slag!' })).toBeVisible();
});

test('a customer asks when somebody can work: two times suit', async ({ page, sandbox }) => {
  await openAs(page, sandbox, 'Karim Benali', '/candidate/home');
  const count = page.getByTestId('todo-count');
  const [kinds, all] = [Number(await count.textContent()), Number(await homeBadge(page).textContent())];
  await todo(page, 'demande quand tu peux travailler').click();

  const submit = page.getByRole('button', { name: 'Envoyer' });
  const none = page.getByLabel('Je ne suis libre à aucun de ces moments');
  await expect(submit).toBeDisabled();
  await none.check();
  await page.getByLabel('08:00 – 12:00').check();
  await expect(none).not.toBeChecked();
  await expect(none).toBeDisabled();
  await page.getByLabel('10:00 – 16:00').check();

  sandbox.disturb('AvailabilityRequests/setcandidateresponse', { message: 'Non' });
  await submit.click();
  await expect(page.getByText('Ta réponse n’est pas passée. Réessaie.')).toBeVisible();
  await submit.click();
  await expect(page.getByText('Merci ! Brasserie Zon sait quand tu peux travailler.')).toBeVisible();

  await expect(count).toHaveText(String(kinds - 1));
  await expect(homeBadge(page)).toHaveText(String(all - 1));
  await expect(todo(page, 'demande quand tu peux travailler')).toHaveCount(0);
  expect(sandbox.world.availabilityRequests[0].slots.map(({ accepted }) => accepted)).toEqual([true, false, true]);
});

test('candidates who have told elsewhere when they can work read that it has arrived', async ({ page, sandbox }) => {
  await openAs(page, sandbox, 'Karim Benali', '/candidate/home');
  await todo(page, 'demande quand tu peux travailler').click();
  await page.getByLabel('08:00 – 12:00').check();
  sandbox.world.availabilityRequests[0].isAnswered = true;
  await press(page, 'Envoyer');
  await expect(page.getByText('Ta réponse est déjà arrivée.')).toBeVisible();
  await expect(page).toHaveURL('/candidate/home');
});

test('a German student tells when she can work, with one day off more than she has told of', async ({
  page,
  sandbox,
}) => {
  await startAt(page, sandbox, '2026-03-09T08:00');
  const known = { id: 1, candidate: 1007, at: '2026-03-17', from: 0, to: 1425, type: AvailabilityState.unavailable };
  const morning = { ...known, id: 2, at: '2026-03-18', from: 540, to: 720, type: AvailabilityState.available };
  sandbox.world.availabilities.push(known, morning);
  await openAs(page, sandbox, 'Lena Hoffmann', '/candidate/home');
  await todo(page, 'Wann kannst du arbeiten?').click();
  await page.getByTestId('hours-for-others').fill('4');
  await page.locator('bxs-calendar td button, bxs-calendar td [tabindex]').first().click();
  await press(page, 'Speichern');
  await expect(page.getByText('Danke, wir wissen jetzt, wann du kannst')).toBeVisible();

  const told = sandbox.world.availabilities.filter(({ candidate }) => candidate === 1007);
  expect(told.map(({ type }) => type).join('')).toBe(`NN${'A'.repeat(12)}`);
  expect(told[2]).toMatchObject({ from: 540, to: 720 });
  expect([...sandbox.world.dossiers.candidate(1007).worklog.hours.values()]).toEqual([4]);
  await expect(todo(page, 'Wann kannst du arbeiten?')).toHaveCount(0);
});

test('a German cook near the limit tells of his other work', async ({ page, sandbox }) => {
  await startAt(page, sandbox, '2026-03-09T08:00');
  const { worklog } = sandbox.world.dossiers.candidate(1008);
  worklog.days.set(2026, 210);
  await openAs(page, sandbox, 'Murat Yıldız', '/candidate/home');
  await todo(page, 'Wann kannst du arbeiten?').click();

  await expect(page.getByText('Du näherst dich der Grenze von 240 halben Arbeitstagen')).toBeVisible();
  await page.getByLabel('Ja').check();
  await expect(page.getByText('Du bist nah an der Grenze')).toBeVisible();
  await page.getByTestId('days-for-others').fill('240');
  await expect(page.getByText('Du hast die Grenze erreicht')).toBeVisible();
  await expect(page.getByText('Du bist nah an der Grenze')).toHaveCount(0);
  await press(page, 'Speichern');
  await expect(page.getByText('Danke, wir wissen jetzt, wann du kannst')).toBeVisible();
  expect([worklog.days.get(2026), worklog.intentions.get(2026)]).toEqual([240, true]);
});

test('outside Germany nobody is asked about other work', async ({ page, sandbox }) => {
  await openAs(page, sandbox, 'Camille Laurent', '/candidate/home/availability-weekly');
  await page.getByLabel('Je ne suis libre aucun de ces jours').check();
  await press(page, 'Enregistrer');
  await expect(page.getByText('Merci, nous savons quand tu peux travailler')).toBeVisible();
  const told = sandbox.world.availabilities.filter(({ candidate }) => candidate === 1003);
  expect(told.map(({ type, from, to }) => `${type} ${from} ${to}`)).toEqual(Array(14).fill('N 0 1425'));
  expect(sandbox.requests.filter((request) => request.startsWith('candidateworklog'))).toEqual([]);
});

test('a Dutch candidate takes the flexible contract', async ({ page, sandbox }) => {
  await openAs(page, sandbox, 'Daan de Vries', '/candidate/home');
  await todo(page, 'Een flexibel contract voor jou').click();
  sandbox.disturb('candidate/contracttype', { message: 'Nee' });
  const accept = page.getByRole('button', { name: 'Ja, maak het flexibel' });
  await accept.click();
  await expect(page.getByRole('alertdialog')).toContainText('Nee');
  await answer(page);
  await accept.click();
  await expect(page.getByText('Klaar: je contract is nu flexibel')).toBeVisible();
  await expect(todo(page, 'Een flexibel contract voor jou')).toHaveCount(0);
  expect(sandbox.world.candidate(1006).profile['contracttype']).toBe('F');
});

test('the time that somebody else took is gone, another one is booked', async ({ page, sandbox }) => {
  const [first] = sandbox.world.interviewSlots;
  // No screen leads here yet.
  await openAs(page, sandbox, 'Emma Peeters', `/candidate/interviews/calendar?jobId=${first.job}`);

  const time = page.getByRole('button', { name: '9:00' }).first();
  await expect(time).toBeVisible();
  first.candidate = 1002;
  await time.click();
  await expect(page.getByText('Iemand was je net voor. Kies een ander moment.')).toBeVisible();
  await answer(page);
  await press(page, '10:05');
  await expect(page.getByRole('heading', { name: 'Je gesprek staat vast' })).toBeVisible();
  expect(sandbox.world.interviewSlots[1].candidate).toBe(1001);

  await page.reload();
  await expect(page).toHaveURL('/candidate/home');
});

test('several chances to step in share a row, and stand one by one behind it', async ({ page, sandbox }) => {
  const { availabilityRequests, jobs } = sandbox.world;
  const backup = jobs.autoBackups.find(({ invited }) => invited.some(({ id }) => id === 1001))!;
  jobs.autoBackups.push({ ...backup, id: 99 });
  availabilityRequests.push({ customer: 2001, candidate: 1001, slots: [] });
  await openAs(page, sandbox, 'Emma Peeters', '/candidate/home');
  await expect(homeBadge(page)).toHaveText('5');

  await todo(page, 'Val in voor iemand (2)').click();
  const rows = page.locator('brx-candidate-todo-overview brx-todo');
  await expect(rows).toHaveCount(2);
  await rows.last().click();
  await expect(page).toHaveURL(/vacancies\/details\?type=autoBackupContract&autobackupId=99$/);
  jobs.autoBackups.pop();
  await page.goBack();
  await expect(rows).toHaveCount(1);
});

test('a freelancer says whether a day may be called off, from each screen that has it', async ({ page, sandbox }) => {
  const { world } = sandbox;
  const days = world.jobs
    .ofCandidate(world.candidate(1004))
    .filter(({ job, status }) => job.contract === 'Freelance' && status === NegoStatus.Accepted)
    .filter((nego) => !world.jobs.hasBegun(nego.shift));
  const [day] = days;
  askToCancel(world, [day], 'Pluie');
  await openAs(page, sandbox, 'Hugo Moreau', `/candidate/planning?date=${day.shift.at}`);
  const shift = page.locator('brx-candidate-fixed-freelance-planning-card');
  await expect(shift).toContainText('L’entreprise veut annuler ce job');
  await shift.getByRole('button').click();
  await press(page, 'Voir ce qui change');
  await expect(page.getByText('souhaite annuler')).toBeVisible();
  await press(page, 'Refuser');
  await expect.poll(() => day.status).toBe(NegoStatus.Accepted);

  askToCancel(world, [day], 'Pluie');
  // The home asks what is left to do before it knows for whom.
  sandbox.disturb('candidate/get', { delay: 1000, always: true });
  await page.goto('/candidate/home');
  await press(page, 'Une entreprise souhaite annuler');
  await press(page, 'Accepter');
  await expect(page).toHaveURL('/candidate/home');
  expect(day.status).toBe(NegoStatus.CancelledByCustomer);
});

test('two offers of one company say which job, and each until when it stands', async ({ page, sandbox }) => {
  const { world, clock } = sandbox;
  const [model] = world.jobs.madeBy(world.customer(2001));
  const parts = [{ start: 480, stop: 750 }];
  const [first] = [10, 12].flatMap((days) => {
    const job = world.jobs.create({ ...model, shifts: [{ at: clock.day(days), parts, nr: 1 }] });
    return bring(world, job, world.candidate(1001), NegoStatus.Offered);
  });
  first.answerBy = new Date('2026-03-10T18:30+01:00');
  await openAs(page, sandbox, 'Emma Peeters', '/candidate/home');
  await expect(todo(page, 'za 21 mrt')).toBeVisible();
  const offer = todo(page, 'do 19 mrt');
  await expect(offer).toContainText('Antwoord vóór di 10 mrt, 18:30');
  await offer.click();
  await expect(page.locator('brx-job-state')).toContainText('Antwoord vóór di 10 mrt, 18:30');

  const freelance = world.jobs.negotiations.find(
    ({ candidate, job, status }) =>
      candidate.id === 1004 && job.contract === 'Freelance' && status === NegoStatus.Offered,
  )!;
  freelance.answerBy = first.answerBy;
  await openAs(page, sandbox, 'Hugo Moreau', '/candidate/home');
  await expect(todo(page, 'Réponds avant le mar. 10 mars, 18:30')).toBeVisible();
});
