import type { Page } from '@playwright/test';
import type { Sandbox } from '../sandbox/sandbox';
import { termsOf, type Negotiation } from '../sandbox/world/jobs';
import { askForHours, askToCancel, takeBack } from '../sandbox/world/work/changes';
import { JobType } from '../src/app/core/common/work/job-kinds';
import { NegoStatus } from '../src/app/core/common/work/nego-status';
import { answer, button, expect, openWith, press, question, test } from './journey';
import { planWork } from './working-day';

const emmas = ({ world }: Sandbox, status?: NegoStatus) =>
  world.jobs.ofCandidate(world.candidate(1001)).filter((nego) => nego.status === status);

/** The company asks to begin later, in place of what it has asked before. */
function askAnew({ world }: Sandbox, nego: Negotiation, minutes: number): void {
  if (nego.change) takeBack(world, nego);
  const { at, parts } = termsOf(nego);
  askForHours(world, nego, { at, parts: parts.map(({ start, stop }) => ({ start: start + minutes, stop })) });
}

const open = (page: Page, sandbox: Sandbox, input: object) =>
  openWith(page, sandbox, 'Emma Peeters', 'candidate/vacancies/details', input);

test('interest in some of the shifts goes out after its questions', async ({ page, sandbox }) => {
  const [first, second] = emmas(sandbox);
  await open(page, sandbox, { type: 'fixedVacancy', inviteId: first.id });
  await press(page, 'Ik heb interesse');
  await expect(page).toHaveURL(/candidate\/jobs\/shifts/);
  await page.getByRole('checkbox').last().uncheck();
  await press(page, 'Ik heb interesse (1)');
  await press(page, 'Interesse tonen');

  const stars = page.locator('brx-candidate-function-rating tbx-star-rating');
  await stars.getByRole('button').nth(3).click();
  const send = page.locator('brx-function-rating-flow-modal').getByRole('button', { name: 'Ik heb interesse' });
  await expect(send).toBeDisabled();
  await page.getByRole('textbox').fill('I have served in busy restaurants for three summers in a row.');
  await send.click();
  await expect(page.locator('brx-success')).toContainText('Ze weten dat je interesse hebt');
  expect([first.status, second.status]).toEqual([NegoStatus.Interested, undefined]);
});

test('the years of experience told on the way to a job are kept', async ({ page, sandbox }) => {
  const nego = emmas(sandbox).at(-1)!;
  const shop = sandbox.world.subfunctions.find(({ function: { sector } }) => sector.name.en === 'Sales');
  Object.assign(nego.job, { subfunction: shop });
  await open(page, sandbox, { type: 'fixedVacancy', inviteId: nego.id });
  await press(page, 'Ik heb interesse');
  await answer(page, 'Interesse tonen');
  const rating = page.locator('brx-function-rating-flow-modal');
  await rating.getByRole('spinbutton').fill('5');
  await press(rating, 'Ik heb interesse');
  await expect(page.locator('brx-success')).toBeVisible();
  expect(sandbox.world.dossiers.candidate(1001).experience.relevantSalesExperience).toBe(5);
});

test('an offer becomes a contract that the customer sees', async ({ page, sandbox }) => {
  const [nego] = emmas(sandbox, NegoStatus.Offered);
  await open(page, sandbox, { type: 'fixedContract', negoId: nego.id });
  const accept = page.getByRole('button', { name: 'Accepteren voor € 101,18' });
  await expect(accept).toBeDisabled();
  await page.getByRole('checkbox').check();
  askForHours(sandbox.world, nego, { at: nego.terms!.at, parts: [{ start: 360, stop: 810 }] });
  await accept.click();
  // Somebody who has worked there before hears what follows from not coming.
  await expect(page.getByRole('alertdialog')).toContainText('Kom je niet');
  await answer(page, 'Accepteren');
  // They said yes to other hours than those that hold now.
  await expect(page.getByRole('alertdialog')).toContainText('Kijk dagen, uren, plaats en loon nog eens na');
  expect(nego.status).toBe(NegoStatus.Offered);
  await answer(page);
  await expect(page.getByText('06:00 – 13:30')).toBeVisible();
  await accept.click();
  await answer(page, 'Accepteren');
  await expect(page.locator('brx-success')).toBeVisible();
  expect(nego.status).toBe(NegoStatus.Accepted);
});

test('a refused acceptance is no success', async ({ page, sandbox }) => {
  const [nego] = emmas(sandbox, NegoStatus.Offered);
  await open(page, sandbox, { type: 'fixedContract', negoId: nego.id });
  await press(page, 'Weigeren');
  sandbox.disturb('candjob/declineoffer', { message: 'Dat lukt nu niet.' });
  await answer(page, 'Weigeren');
  await expect(page.getByRole('alertdialog')).toContainText('Dat lukt nu niet.');
  await answer(page);
  await expect(page.getByText('Aanbod gekregen')).toBeVisible();
  expect(nego.status).toBe(NegoStatus.Offered);
});

test('a changed shift shows old and new hours, and the answer reaches the customer', async ({ page, sandbox }) => {
  const [nego] = emmas(sandbox, NegoStatus.Accepted);
  const { parts } = nego.terms!;
  askAnew(sandbox, nego, 60);
  await open(page, sandbox, { type: 'fixedContract', negoId: nego.id });
  await press(page, 'Bekijk wat er verandert');
  await expect(page.locator('bxs-change del').first()).toContainText('09:00');
  await expect(page.locator('bxs-change ins').first()).toContainText('10:00');
  askAnew(sandbox, nego, 120);
  await press(page, 'Accepteren');
  await expect(question(page)).toContainText('Kijk dagen, uren, plaats en loon nog eens na');
  await answer(page);
  await expect(page.locator('bxs-change ins').first()).toContainText('11:00');
  await press(page, 'Accepteren');
  await expect(page.getByText('Aanbod geaccepteerd')).toBeVisible();
  expect(nego.status).toBe(NegoStatus.Accepted);
  expect(nego.terms!.parts[0].start).toBe(parts[0].start + 120);
});

test('a candidate is told that a job day falls away, and not asked', async ({ page, sandbox }) => {
  const nego = planWork(sandbox, { inDays: 2 });
  Object.assign(nego.job, { type: JobType.Jobday });
  askToCancel(sandbox.world, [nego], 'Het regent');
  await open(page, sandbox, { type: 'fixedContract', negoId: nego.id });
  await expect(page.getByText('Het bedrijf heeft deze job afgezegd')).toBeVisible();
  await press(page, 'Bekijk wat er verandert');
  const screen = page.locator('brx-changed-shift');
  await expect(screen).toContainText('Brasserie Zon zegt je jobdag af.');
  await expect(button(screen, 'Weigeren')).toBeHidden();
  await press(screen, 'OK');
  await expect(page.getByText('Het bedrijf heeft deze job afgezegd')).toBeVisible();
  expect(nego.status).toBe(NegoStatus.CancelledByCustomer);
});

test('a freelancer agrees only to the hours on the screen', async ({ page, sandbox }) => {
  const { jobs } = sandbox.world;
  const isFreelance = ({ job, status }: Negotiation) => job.contract === 'Freelance' && status === 'A';
  const ofHugo = jobs.ofCandidate(sandbox.world.candidate(1004)).filter(isFreelance);
  const nego = ofHugo.find((one) => !jobs.hasBegun(termsOf(one)))!;
  const [{ start }] = termsOf(nego).parts;
  askAnew(sandbox, nego, 60);
  const { id: contractDayId, job, candidate } = nego;
  const [{ id: contractId }] = jobs.of(job, candidate);
  const input = { contractDayId, contractId, customerId: job.customer.id, subfunctionId: job.subfunction.id };
  await openWith(page, sandbox, 'Hugo Moreau', 'candidate/jobs/fixed-freelance-change-request', input);
  await page.locator('bxs-change ins').waitFor();
  askAnew(sandbox, nego, 120);
  await press(page, 'Accepter');
  await expect(question(page)).toContainText('L’entreprise a changé quelque chose');
  await answer(page);
  expect(nego.status).toBe(NegoStatus.ChangeRequest);
  await press(page, 'Accepter');
  await expect(page).toHaveURL('/candidate/home');
  expect(termsOf(nego).parts[0].start).toBe(start + 120);
});

test('a candidate who cancels hears first what it means', async ({ page, sandbox }) => {
  const [nego] = emmas(sandbox, NegoStatus.Accepted);
  await open(page, sandbox, { type: 'fixedContract', negoId: nego.id });
  await press(page, 'Job afzeggen');
  await expect(page.getByRole('alertdialog')).toContainText('verlaagt je score');
  await page.getByRole('alertdialog').getByRole('button').last().click();
  await press(page, 'Reden');
  await page.getByText('Ik ben ziek').click();
  await press(page, 'Versturen');
  await expect(page).toHaveURL('/candidate/home');
  expect(nego.status).toBe(NegoStatus.CancelledByCandidate);
});
