import type { Page } from '@playwright/test';
import type { Sandbox } from '../sandbox/sandbox';
import { NegoStatus } from '../src/app/core/common/nego-status';
import { expect, openAs, startAt, test } from './journey';

test.beforeEach(({ page, sandbox }) => startAt(page, sandbox, '2026-03-09T14:07+01:00'));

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
  await openAs(page, sandbox, 'Sofie Claes', '/customer/home');
  await page.getByRole('button', { name: 'Jobs' }).click();
  await page.getByRole('searchbox').fill(job.title);
  const cards = page.locator('brx-jobmanage-card');
  await expect(cards).toHaveCount(1);
  await cards.getByRole('button', { name: 'geïnteresseerd' }).click();

  await card(page, name).getByRole('button', { name: 'Niet kiezen' }).click();
  sandbox.disturb('CustJob/rejectcandidate', { message: 'Dat lukt nu niet.' });
  await page.getByRole('button', { name: 'Ja' }).click();
  await expect(page.getByRole('alertdialog')).toContainText('Dat lukt nu niet.');
  await page.getByRole('button', { name: 'OK' }).click();
  await expect(card(page, name).getByRole('button', { name: 'Aanbod doen' })).toBeVisible();

  await card(page, name).getByRole('button', { name: 'Niet kiezen' }).click();
  await page.getByRole('button', { name: 'Ja' }).click();
  await expect(page.getByRole('heading', { name: 'Niet gekozen' })).toBeVisible();
  await expect(card(page, name).getByRole('button', { name: 'Aanbod doen' })).toHaveCount(0);
  expect(withSofie(sandbox, NegoStatus.Rejected).map((one) => one.candidate)).toContain(candidate);

  // The way back leads to the list as it was left.
  await page.goBack();
  await expect(page.getByRole('searchbox')).toHaveValue(job.title);
});
