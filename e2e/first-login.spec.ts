import { answer, expect, loseAnswer, openAs, tabs, test } from './journey';

const emma = 1001;

test('a candidate settles what is open and gets in', async ({ page, sandbox }) => {
  const { atLogin } = sandbox.world.dossiers.candidate(emma);
  Object.assign(atLogin, { newTerms: true, brands: ['ferrowa'], olderLogin: 'emma@old.example' });
  await openAs(page, sandbox, 'Emma Peeters');

  const next = page.getByTestId('btnApprove').getByRole('button');
  await expect(next).toBeDisabled();
  // It opens before most texts have arrived.
  await expect(page.locator('ion-modal')).not.toContainText('tk.');
  await page.keyboard.press('Escape');
  await page.getByRole('checkbox').check();
  sandbox.disturb('candidatesTermsSetTermsAndConditionsApproved', { message: 'Even geduld, we bewaren nog.' });
  await next.click();
  await page.getByText('Even geduld, we bewaren nog.').waitFor();
  await answer(page);
  await next.click();

  await page.getByTestId('btnYes').click();
  await expect(page.getByText('emma@old.example')).toBeVisible();
  await page.route('**/linkidentity/email/start', (route) => route.fulfill({ json: { success: false } }), { times: 1 });
  await page.getByTestId('btnYes').click();
  await answer(page);
  await page.getByTestId('btnYes').click();
  // To look up the code in the mail and come back logs nobody off.
  await page.getByLabel('Cijfer 1').waitFor();
  await page.goBack();
  await page.getByTestId('btnYes').click();
  // It serves once, and nobody says that it was right.
  await loseAnswer(page, sandbox, 'linkidentity/email/link');
  await page.getByLabel('Cijfer 1').pressSequentially('12345');
  await expect(tabs(page)).toHaveCount(5);
  await expect(page).toHaveURL('/candidate/home');
});

test('a candidate who refuses to join two logins is logged off', async ({ page, sandbox }) => {
  sandbox.world.dossiers.candidate(emma).atLogin.olderLogin = 'emma@old.example';
  await openAs(page, sandbox, 'Emma Peeters');
  await page.getByTestId('btnNo').click();
  await expect(page.getByRole('button', { name: 'Inloggen om te werken' })).toBeVisible();
});

for (const { role, name } of [
  { role: 'candidate', name: 'Emma Peeters' },
  { role: 'customer', name: 'Sofie Claes' },
])
  test(`the back office opens the app as a ${role}`, async ({ page }) => {
    await page.goto('/sandbox');
    await page.getByRole('listitem').filter({ hasText: name }).getByRole('link').click();
    await expect(page).toHaveURL(`http://localhost:4200/${role}/home`);
    await expect(page.getByText(/Je handelt voor|Tu agis pour/)).toBeVisible();
    await expect(tabs(page).first()).toBeVisible();
  });

test('a link can not put a stranger in the place of the identity provider', async ({ page, sandbox }) => {
  await openAs(page, sandbox, 'Emma Peeters', '/sandbox');
  const session = new URLSearchParams({
    language: 'en_BE',
    domain: 'customer',
    actAs: '2001',
    ci: 'x',
    do: 'https://evil.example',
    at: 'x.y.z',
    ve: 'oauth',
  });
  await page.goto(`/login?${session}`);
  await expect(page).toHaveURL('/candidate/home');
  expect(await page.evaluate(() => localStorage.getItem('BX-importedDomain'))).toBeNull();
});
