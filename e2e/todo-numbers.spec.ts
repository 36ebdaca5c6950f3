import type { Page } from '@playwright/test';
import { expect, openAs, press, test } from './journey';

/** The number of the title, the rows below it and the badge of the tab. */
async function expectTodos(page: Page, count: number): Promise<void> {
  await expect(page.getByTestId('todo-count')).toHaveText(String(count));
  await expect(page.locator('brx-home-todos brx-todo')).toHaveCount(count);
  await expect(page.locator('brx-tab-bar .badge').first()).toHaveText(String(count));
}

test('a candidate’s numbers fall with an answer, and with what happened in the background', async ({
  page,
  sandbox,
}) => {
  const { availabilityRequests } = sandbox.world;
  const [first] = availabilityRequests;
  const second = { ...first, customer: 2002 };
  availabilityRequests.push(second);
  await openAs(page, sandbox, 'Karim Benali', '/candidate/home');
  await expectTodos(page, 5);

  await press(page, 'Brasserie Zon demande');
  await page.getByLabel('Je ne suis libre à aucun de ces moments').check();
  await press(page, 'Envoyer');
  await expectTodos(page, 4);

  second.isAnswered = true;
  await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')));
  await expectTodos(page, 3);
});

test('a customer’s numbers fall with an answer, and with what happened in the background', async ({
  page,
  sandbox,
}) => {
  await openAs(page, sandbox, 'Sofie Claes', '/customer/home');
  await expectTodos(page, 6);
  await press(page, 'kan niet naar het gesprek komen');
  await page.locator('#btndeclineforjob').getByRole('button').click();
  await expectTodos(page, 5);

  for (const meeting of sandbox.world.jobs.meetings) meeting.status = 'S';
  await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')));
  await expectTodos(page, 4);
});
