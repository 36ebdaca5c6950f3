import { expect, openAs, test } from './journey';

test('a candidate moves between tabs, and a reload stays where it was', async ({ page, sandbox }) => {
  await openAs(page, sandbox, 'Emma Peeters', '/candidate/planning');
  const tabs = page.getByRole('navigation').getByRole('button');
  await expect(tabs).toHaveText(['Home', 'Jobs', 'Interesse', 'Planning', 'Chat']);
  await expect(tabs.nth(3)).toHaveAttribute('aria-current', 'page');
  await tabs.nth(1).click();
  await expect(page).toHaveURL('/candidate/vacancies');
  await expect(tabs.nth(1)).toHaveAttribute('aria-current', 'page');
  await page.reload();
  await expect(tabs.nth(1)).toHaveAttribute('aria-current', 'page');
});
