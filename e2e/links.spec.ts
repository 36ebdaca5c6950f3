import type { Page } from '@playwright/test';
import { answer, button, expect, openAs, press, test } from './journey';
import { asOnPhone, push, tapPush } from './phone';

const links = '/gallery?section=links';

async function follow(page: Page, link: string): Promise<void> {
  await page.getByLabel('Another link').fill(link);
  await button(page, 'Open').click();
}

for (const { name, link, screen } of [
  { name: 'Emma Peeters', link: 'home', screen: 'candidate/home' },
  { name: 'Emma Peeters', link: 'settings-phone', screen: 'candidate/account/personal-info/mobile' },
  { name: 'Emma Peeters', link: 'externalreview', screen: 'candidate/account/reviews' },
  { name: 'Sofie Claes', link: 'settings-phone', screen: 'customer/account/personal-info/mobile' },
  { name: 'Sofie Claes', link: 'timesheet', screen: 'customer/shift-manage' },
  {
    name: 'Sofie Claes',
    link: 'job-candidates-A-42',
    screen: 'customer/job-manage/candidates?id=42A&jobId=42&freelance=false',
  },
])
  test(`${link} leads ${name} to ${screen}`, async ({ page, sandbox }) => {
    await openAs(page, sandbox, name, links);
    await follow(page, link);
    await expect(page).toHaveURL(`/${screen}`);
  });

test('a phone that has loaded the page again where it stood still opens links and notifications', async ({
  page,
  sandbox,
}) => {
  await asOnPhone(page);
  await openAs(page, sandbox, 'Sofie Claes', '/customer/pool');
  await page.evaluate(() => window.happen('appUrlOpen', { url: 'brellix://settings-phone' }));
  await expect(page).toHaveURL('/customer/account/personal-info/mobile');
  await tapPush(page, push('invoices', {}));
  await expect(page).toHaveURL('/customer/account/company-info/invoices');
});

test('a candidate follows a company, once', async ({ page, sandbox }) => {
  await openAs(page, sandbox, 'Emma Peeters', links);
  await follow(page, 'followcustomer-POOL2001');
  const { name } = sandbox.world.customer(2001).company;
  await press(page, `Follow ${name}`);
  await expect(page).toHaveURL('/candidate/home');
  expect(sandbox.world.dossiers.candidate(1001).followedCustomers).toContain(2001);

  await page.goto(links);
  await follow(page, 'followcustomer-POOL2001');
  await expect(page.getByText('You follow this company already.')).toBeVisible();
});

test('a candidate joins the pool of a company that invites them', async ({ page, sandbox }) => {
  const joins = page.waitForRequest(/makelink/);
  const dossier = sandbox.world.dossiers.customer(2001);
  dossier.pool = [];
  await openAs(page, sandbox, 'Emma Peeters', links);
  await follow(page, 'invitepool-POOL2001-Blue%20Sky%?utm_medium=qr');
  // A link can hold any name that somebody has written into it.
  await expect(page.getByText(`${sandbox.world.customer(2001).company.name} would like to ask you`)).toBeVisible();
  await expect(page.getByText('Sky')).toHaveCount(0);
  await expect(page.getByText('The company can also send you a contract')).toBeVisible();
  await press(page, 'Yes, I am in');
  expect((await joins).postDataJSON()).toMatchObject({ referral: 'POOL2001', type: 'P', origin: 'Q' });
  await expect(page).toHaveURL('/candidate/home');
  expect(dossier.pool).toMatchObject([{ candidateId: 1001, origin: 'QR' }]);

  // A browser opens the page of the link itself.
  await page.goto('/appurl/invitepool-POOL2001?utm_medium=link');
  await expect(page.getByText('Je zit al in deze pool.')).toBeVisible();
});

test('a person who invites sends no contracts', async ({ page, sandbox }) => {
  await openAs(page, sandbox, 'Emma Peeters', links);
  await follow(page, 'invitepool-KAR1002');
  await expect(page.getByText('Karim Benali would like to ask you')).toBeVisible();
  await expect(page.getByText('The company can also')).toHaveCount(0);
});

test('an invitation is refused in words when it leads nowhere', async ({ page, sandbox }) => {
  await openAs(page, sandbox, 'Emma Peeters', links);
  await follow(page, 'invitepool-NOBODY');
  await expect(page.getByText('This invitation no longer works.')).toBeVisible();
  await answer(page);
  await page.goto('/en_BE/appurl/job-999999-2001');
  await expect(page.getByText('Dit is er niet meer.')).toBeVisible();
});
