import { MessageKind, MessageTarget } from '../src/app/core/common/wire/server-messages';
import { expect, openAs, press, test } from './journey';

test('a candidate moves between tabs, and a reload stays where it was', async ({ page, sandbox }) => {
  await openAs(page, sandbox, 'Emma Peeters', '/candidate/planning');
  const tabs = page.locator('brx-tab-bar').getByRole('button');
  await expect(tabs).toHaveText(['Home', 'Jobs', 'Interesse', 'Planning', 'Chat']);
  await expect(tabs.nth(3)).toHaveAttribute('aria-current', 'page');
  await tabs.nth(1).click();
  await expect(page).toHaveURL('/candidate/vacancies');
  await expect(tabs.nth(1)).toHaveAttribute('aria-current', 'page');
  await page.reload();
  await expect(tabs.nth(1)).toHaveAttribute('aria-current', 'page');
});

test('an address that nobody knows leads home', async ({ page, sandbox }) => {
  await openAs(page, sandbox, 'Emma Peeters', '/candidate/nowhere');
  await expect(page).toHaveURL('/candidate/home');
});

test('a blocked candidate reads why, and finds nothing else', async ({ page, sandbox }) => {
  const reasons = { allActivitiesDisallowed: true, disallowedreasons: [{ reason: 'documents' }] };
  Object.assign(sandbox.world.candidate(1001).profile, reasons);
  await openAs(page, sandbox, 'Emma Peeters', '/candidate/notifications');
  await expect(page).toHaveURL('/candidate/home');
  await expect(page.locator('brx-blocked-notice')).toContainText('Een document is verlopen.');
  await expect(page.getByRole('navigation').getByRole('button')).toHaveText(['Home']);
  await expect(page.locator('#btnNotification, brx-home-todos, bxs-showcase-tile-carousel')).toHaveCount(0);

  // Some are blocked without a reason.
  Object.assign(sandbox.world.candidate(1001).profile, { disallowedreasons: null });
  await page.reload();
  await expect(page.locator('brx-blocked-notice')).toContainText('dan vertellen we je waarom');
});

test('what the platform says shows until somebody has read it', async ({ page, sandbox }) => {
  const all = { target: MessageTarget.All };
  sandbox.world.serverMessages.push(
    { ...all, id: 1, kind: MessageKind.Popup, text: 'Je bevestigt uren nu sneller.' },
    { ...all, id: 2, kind: MessageKind.Banner, text: 'Zondag werkt de app even niet.' },
  );
  await openAs(page, sandbox, 'Emma Peeters', '/candidate/home');
  const popup = page.locator('ion-modal');
  await expect(popup).toContainText('Je bevestigt uren nu sneller.');
  await press(popup, 'OK');
  await expect(popup).toHaveCount(0);

  await page.reload();
  const banner = page.locator('brx-custom-message');
  await expect(banner).toHaveText('Zondag werkt de app even niet.');
  await press(banner, 'Sluiten');
  await page.reload();
  await expect(page.getByTestId('todo-count')).toBeVisible();
  await expect(banner).toHaveCount(0);
});
