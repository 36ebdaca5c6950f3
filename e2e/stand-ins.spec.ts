import type { Page } from '@playwright/test';
import type { Sandbox } from '../sandbox/sandbox';
import { sheetOf } from '../sandbox/world/jobs';
import { cancel } from '../sandbox/world/work/changes';
import { takeOver } from '../sandbox/world/work/stand-ins';
import { NegoStatus } from '../src/app/core/common/work/nego-status';
import { answer, expect, openAs, press, test } from './journey';

/** Karim has fallen out at the brasserie, and Emma is asked to take over. */
const searchOf = ({ world }: Sandbox) =>
  world.jobs.autoBackups.find(({ cancelled }) => cancelled.job.customer.id === 2001)!;

const followSearch = (page: Page, sandbox: Sandbox) =>
  openAs(page, sandbox, 'Sofie Claes', `/customer/job-manage/autobackup?autobackupid=${searchOf(sandbox).id}`);

test('a café owner who is left alone has the app look for stand-ins from now on', async ({ page, sandbox }) => {
  const { world, clock } = sandbox;
  const tomorrow = world.jobs.negotiations.find(
    ({ job, status, shift }) => job.customer.id === 2001 && status === NegoStatus.Accepted && shift.at === clock.day(1),
  )!;
  cancel(world, [tomorrow], 'A broken arm');
  await openAs(page, sandbox, 'Sofie Claes', '/customer/home');
  await press(page, `${tomorrow.candidate.firstName} zegt af`);
  await press(page, 'Zet het aan');
  await press(page, 'Top');
  await expect(page.getByText('Zullen we iemand anders zoeken?')).toBeVisible();
  expect(world.dossiers.customer(2001).hasAutoBackup).toBe(true);
});

test('a café owner stops the search, and those who were asked see that it is over', async ({ page, sandbox }) => {
  await followSearch(page, sandbox);
  await expect(page.getByText('Karim Benali kan niet komen, en er is nog geen vervanger.')).toBeVisible();
  await press(page, 'Zoeken stoppen');
  await expect(page).toHaveURL('/customer/home');
  expect(searchOf(sandbox)).toMatchObject({ status: 'Closed', cancelled: { shift: { nr: 1 } } });
  await followSearch(page, sandbox);
  await expect(page.getByText('Je hebt de zoektocht gestopt')).toBeVisible();

  searchOf(sandbox).status = 'Active';
  await openAs(page, sandbox, 'Emma Peeters', '/candidate/home');
  await expect(page.getByRole('button', { name: 'Val in voor iemand' })).toBeVisible();
  searchOf(sandbox).status = 'Closed';
  await press(page, 'Val in voor iemand');
  await expect(page.getByText('Er is niemand meer nodig')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Accepteren' })).toHaveCount(0);
});

test('a café owner who stops the search hears that somebody has just said yes', async ({ page, sandbox }) => {
  await followSearch(page, sandbox);
  await expect(page.getByRole('button', { name: 'Zoeken stoppen' })).toBeVisible();
  takeOver(sandbox.world, searchOf(sandbox), sandbox.world.candidate(1001));
  await press(page, 'Zoeken stoppen');
  await answer(page);
  await expect(page.getByText('Karim Benali kan niet komen, maar iemand anders wel.')).toBeVisible();
});

test('a stand-in who declines on the job sheet has declined', async ({ page, sandbox }) => {
  const search = searchOf(sandbox);
  Object.assign(sheetOf(search.cancelled.job)!, { hasInformationDocument: true });
  await openAs(page, sandbox, 'Emma Peeters', '/candidate/home');
  await press(page, 'Val in voor iemand');
  await press(page, 'Accepteren');
  const goOn = page.getByRole('button', { name: 'Verder' });
  await expect(goOn).toBeEnabled({ timeout: 15_000 });
  await goOn.click();
  await page.locator('brx-accept-information-document').getByRole('button', { name: 'Aanbod weigeren' }).click();
  await answer(page, 'Weigeren');
  await expect(page.locator('brx-success')).toContainText('Aanbod geweigerd');
  expect(search.invited).toEqual([]);
});

test('a candidate stands in, also for work without a job sheet, and the café owner sees who comes', async ({
  page,
  sandbox,
}) => {
  const { job } = searchOf(sandbox).cancelled;
  const { company } = job.customer;
  Object.assign(company, { subfunctions: company.subfunctions.filter((sheet) => sheet !== sheetOf(job)) });
  await openAs(page, sandbox, 'Emma Peeters', '/candidate/home');
  await press(page, 'Val in voor iemand');
  await press(page, 'Accepteren');
  await expect(page.getByText('De job is van jou!')).toBeVisible();
  expect(searchOf(sandbox).status).toBe('Filled');
  await followSearch(page, sandbox);
  await expect(page.getByText('Karim Benali kan niet komen, maar iemand anders wel.')).toBeVisible();
  await press(page, 'Verder');
  await expect(page).toHaveURL('/customer/home');
});
