import { answer, expect, openAs, test } from './journey';

test('a candidate follows one suggested company and passes over another', async ({ page, sandbox }) => {
  const [first, second] = sandbox.world.customers;
  const input = JSON.stringify({ type: 'ids', data: { customerIds: [first.id, second.id] } });
  const query = new URLSearchParams({ screen: 'candidate/notifications/followcustomer', input });
  await openAs(page, sandbox, 'Emma Peeters', `/open?${query}`);
  sandbox.disturb('candidatelink/followcustomer', { status: 500 });
  const card = page.locator('section').filter({ hasText: first.company.name });
  await card.getByRole('button', { name: 'Volgen', exact: true }).click();
  await answer(page);
  await card.getByRole('button', { name: 'Volgen', exact: true }).click();
  await expect(page.getByText(`Je volgt nu ${first.company.name}`)).toBeVisible();
  await expect(card).toHaveCount(0);
  await page.getByRole('button', { name: 'Niet nu' }).click();
  await expect(page).toHaveURL('/candidate/home');
  expect(sandbox.world.dossiers.candidate(1001).followedCustomers).toContain(first.id);
});
