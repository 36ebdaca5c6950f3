import type { Page } from '@playwright/test';
import type { Sandbox } from '../sandbox/sandbox';
import { fullName } from '../sandbox/world/candidate-dossier';
import { NegoStatus } from '../src/app/core/common/nego-status';
import { expect, openAs, startAt, test } from './journey';

test.beforeEach(({ page, sandbox }) => startAt(page, sandbox, '2026-03-09T14:07+01:00'));

const applicant = ({ world }: Sandbox) =>
  world.jobs.negotiations.find(({ job, status }) => job.customer.firstName === 'Sofie' && status === 'I')!;

/** The legacy requests of a kind that the app sends from now on. */
function countRequests(page: Page, word: string): () => number {
  let count = 0;
  page.on('request', (request) => (count += Number(request.url().endsWith(`/${word}`))));
  return () => count;
}

async function todosOf(page: Page, sandbox: Sandbox, name: string): Promise<number> {
  await openAs(page, sandbox, name, '/candidate/home');
  return Number(await page.getByTestId('todo-count').innerText());
}

test('an applicant gets an offer: once, at a price that the customer has seen', async ({ page, sandbox }) => {
  const chosen = applicant(sandbox);
  const name = fullName(chosen.candidate);
  const todos = await todosOf(page, sandbox, name);
  const [payments, deletions] = ['blockpayment', 'delete'].map((word) => countRequests(page, word));

  await openAs(page, sandbox, 'Sofie Claes', `/customer/job-manage/candidates?jobId=${chosen.job.id}`);
  const makeOffer = page.locator(`#btnmakeoffer${chosen.candidate.id}`);
  await makeOffer.click();
  await expect(page).toHaveURL('/customer/payment/withnegos');
  await expect(page.locator('brx-payment-screen brx-pay').first()).toContainText('€');
  await page.getByRole('button', { name: 'Zo komen we aan de prijs' }).click();
  await expect(page.locator('brx-shift-fees')).toContainText('Gewerkte uren');
  await page.keyboard.press('Escape');

  // Whoever thinks better of it loses nothing but the offer.
  await page.getByRole('button', { name: 'Annuleren' }).click();
  await page.getByRole('button', { name: 'Ja', exact: true }).click();
  await expect(page).toHaveURL('/customer/home');
  expect(deletions()).toBe(0);
  expect(sandbox.world.jobs.list).toContain(chosen.job);

  await openAs(page, sandbox, 'Sofie Claes', `/customer/job-manage/candidates?jobId=${chosen.job.id}`);
  await makeOffer.click();
  const send = page.locator('#btnMakeOffer');
  await expect(send.getByRole('button')).toBeDisabled();
  await page.getByRole('checkbox', { name: 'identiteit' }).check();
  sandbox.disturb('payment/blockpayment', { message: 'too many people for this shift' });
  await send.click();
  await expect(page.getByRole('alertdialog')).toContainText('Te veel kandidaten');
  await page.getByRole('button', { name: 'OK' }).click();
  await send.dblclick();
  await expect(page.locator('brx-success')).toContainText(name);
  expect(payments()).toBe(2);
  expect(chosen.status).toBe(NegoStatus.Offered);
  await page.getByRole('button', { name: 'OK' }).click();
  await expect(page).toHaveURL(/job-manage\/candidates/);

  expect(await todosOf(page, sandbox, name)).toBe(todos + 1);
});
