import type { Page } from '@playwright/test';
import { answer, button, expect, goBack, loseAnswer, openAs, press, question, signIn, startAt, test } from './journey';

const preferences = '/candidate/account/work-preferences';

test('a candidate sees what is missing, and logs out for good', async ({ page, sandbox }) => {
  await openAs(page, sandbox, 'Lotte Janssens', '/candidate/home');
  await page.locator('brx-home-greeting .person').click();
  const papers = page.locator('#legalInformationButton');
  await expect(papers).toContainText('Er ontbreekt iets');
  await papers.getByRole('button').click();
  await expect(page.getByRole('heading', { name: 'Administratieve gegevens' })).toBeVisible();
  await page.goBack();

  await button(page, 'Uitloggen').click();
  await answer(page, 'Blijven');
  await button(page, 'Uitloggen').click();
  await answer(page, 'Uitloggen');
  await expect(page).toHaveURL(/login|onboarding/);
  await page.goto('/candidate/account/main');
  await expect(page).toHaveURL(/login|onboarding/);
});

test('three free days are entered together, and one of them is taken back', async ({ page, sandbox }) => {
  await startAt(page, sandbox, '2026-03-09T09:00');
  const days = () =>
    sandbox.world.availabilities
      .filter(({ candidate, type }) => candidate === 1001 && type === 'A')
      .map(({ at, from, to }) => `${at} ${from}-${to}`);
  const before = days();
  await openAs(page, sandbox, 'Emma Peeters', `${preferences}/main`);
  await button(page, 'Beschikbaarheid en vrije dagen').click();
  const day = (name: string) => page.locator('bxs-calendar').getByRole('button', { name });
  await expect(button(page, 'Deze dagen invullen')).toBeDisabled();
  for (const name of ['dinsdag 17 maart', 'donderdag 19 maart', 'vrijdag 20 maart']) await day(name).click();
  await button(page, 'Deze dagen invullen').click();

  const modal = page.locator('ion-modal.show-modal');
  await expect(modal.getByRole('listitem')).toHaveCount(2);
  await expect(modal.getByRole('switch', { name: 'Elke dag dezelfde uren' })).toBeChecked();
  await press(modal, 'Verwijder uren 2');
  sandbox.disturb('candidate/updateavailabilities', { status: 500 });
  await button(modal, 'Toevoegen').click();
  await answer(page);
  await button(modal, 'Toevoegen').click();
  await expect(modal).toHaveCount(0);
  const entered = ['2026-03-17', '2026-03-19', '2026-03-20'].map((at) => `${at} 480-720`);
  expect(days()).toEqual([...before, ...entered]);

  await day('donderdag 19 maart').click();
  await press(modal, 'Beschikbaarheid verwijderen');
  await expect(modal).toHaveCount(0);
  expect(days()).toEqual([...before, entered[0], entered[2]]);
});

test('the only employer is told after signing in once more', async ({ page, sandbox }) => {
  const lena = sandbox.world.candidates.find(({ firstName }) => firstName === 'Lena')!;
  await openAs(page, sandbox, 'Lena Hoffmann', `${preferences}/employers`);
  const yes = page.getByRole('group').filter({ hasText: 'Nein' }).getByRole('radio', { name: 'Ja' });
  await yes.check();
  await page.getByRole('radio', { name: /oder denen ich folge/ }).check();
  let popup = page.waitForEvent('popup');
  // A browser opens it only right after the press, whatever else is on its way.
  await page.route('**/candidate/updateprefsjobs', async (route) => {
    await popup;
    await route.fallback();
  });
  await button(page, 'Speichern').click();
  await (await popup).close();
  await answer(page);
  await expect(button(page, 'Speichern')).toBeEnabled();
  expect(lena.profile).toMatchObject({ custexclusivenoti: 'L' });
  expect(lena.profile['isBrellixOnlyEmployer']).toBeFalsy();

  popup = page.waitForEvent('popup');
  await button(page, 'Speichern').click();
  await signIn(await popup, 'Lena Hoffmann');
  await expect.poll(() => lena.profile['isBrellixOnlyEmployer']).toBe(true);
  await expect(page).not.toHaveURL(/employers/);
});

/** Only then the server hears of it. */
async function letUndoGo(page: Page): Promise<void> {
  await expect(button(page, 'Ongedaan maken')).toBeVisible();
  await page.clock.runFor(7000);
}

test('a candidate unfollows a company, unless the server refuses', async ({ page, sandbox }) => {
  const dossier = sandbox.world.dossiers.candidate(1001);
  dossier.followedCustomers.push(2001);
  await openAs(page, sandbox, 'Emma Peeters', `${preferences}/employers`);
  const unfollow = button(page, 'Niet meer volgen: Brasserie Zon');
  sandbox.disturb('candidatelink/unfollowcustomer', { status: 500 });
  await unfollow.click();
  await letUndoGo(page);
  await answer(page);
  expect(dossier.followedCustomers).toEqual([2001]);
  await unfollow.click();
  await expect(page.getByText('Je volgt nog geen bedrijf')).toBeVisible();
  // It may have been the only company that counts on them.
  const onlyThose = page.getByRole('radio', { name: 'Bedrijven die mij als favoriet hebben' });
  await expect(onlyThose).toBeDisabled();
  await letUndoGo(page);
  await expect.poll(() => dossier.followedCustomers).toEqual([]);
  await expect(onlyThose).toBeEnabled();
});

test('a company is unfollowed though the answer gets lost', async ({ page, sandbox }) => {
  const dossier = sandbox.world.dossiers.candidate(1001);
  dossier.followedCustomers.push(2001);
  await openAs(page, sandbox, 'Emma Peeters', `${preferences}/employers`);
  await loseAnswer(page, sandbox, 'candidatelink/unfollowcustomer');
  await button(page, 'Niet meer volgen: Brasserie Zon').click();
  await letUndoGo(page);
  await expect.poll(() => dossier.followedCustomers).toEqual([]);
  // Companies that count on them can be chosen again once the app knows.
  await expect(page.getByRole('radio', { name: 'Bedrijven die mij als favoriet hebben' })).toBeEnabled();
  await expect(page.getByRole('alertdialog')).toHaveCount(0);
});

test('a candidate wants to travel less far', async ({ page, sandbox }) => {
  await openAs(page, sandbox, 'Emma Peeters', `${preferences}/radius`);
  const home = page.locator('#btnOfficialAddress');
  await expect(home).toContainText('50 km');
  await home.getByRole('button').click();
  await expect(button(page, 'Opslaan')).toBeHidden();
  await page.getByRole('slider').fill('40');
  await button(page, 'Opslaan').click();
  await expect(home).toContainText('40 km');
  await home.getByRole('button').click();
  await page.reload();
  await expect(page.getByRole('slider')).toHaveValue('40');
  expect(sandbox.world.dossiers.candidate(1001).locations[0].radius).toBe(40);
});

test('what a candidate writes stays while it is not stored, whoever goes back', async ({ page, sandbox }) => {
  await openAs(page, sandbox, 'Emma Peeters', '/candidate/account/personal-info/main');
  await press(page, 'Over mij');
  const text = page.getByRole('textbox');
  const words = 'Ik sta graag achter de bar en blijf rustig als het druk is. '.repeat(3).trim();
  await text.fill(words);
  await goBack(page);
  await answer(page, 'Blijven');
  await expect(page).toHaveURL('/candidate/account/personal-info/biography');
  await expect(text).toHaveValue(words);
  await press(page, 'Opslaan');
  await expect(page).toHaveURL('/candidate/account/personal-info/main');
  await expect(question(page)).toHaveCount(0);
  await expect(page.getByText(words)).toBeVisible();
});

test('the picture on show is the one that is saved', async ({ page, sandbox }) => {
  await openAs(page, sandbox, 'Emma Peeters', '/candidate/account/main');
  await button(page, 'Een andere foto kiezen').click();
  const picture = page.locator('brx-picture-choice img');
  const save = button(page, 'Opslaan');
  const choose = (name: string, mimeType: string, content: string) =>
    page.locator('brx-picture-choice input').setInputFiles({ name, mimeType, buffer: Buffer.from(content) });
  const old = await picture.getAttribute('src');
  await choose('cv.txt', 'text/plain', 'Emma');
  await answer(page);
  await expect(save).toBeHidden();
  expect(await picture.getAttribute('src')).toBe(old);

  await choose('me.svg', 'image/svg+xml', '<svg xmlns="http://www.w3.org/2000/svg" width="9" height="9"/>');
  await expect(picture).toHaveAttribute('src', /^blob:/);
  sandbox.disturb('candidatesUpdateUpdateAboutPicture', { status: 418, message: 'This is nobody.' });
  await save.click();
  await answer(page);
  await expect(picture).toHaveAttribute('src', old!);
  await choose('me.svg', 'image/svg+xml', '<svg xmlns="http://www.w3.org/2000/svg" width="9" height="9"/>');
  await save.click();
  await expect(page.locator('.person img')).toHaveAttribute('src', /uploads/);
});

for (const { name, invite } of [
  { name: 'Emma Peeters', invite: 'Uitnodigen' },
  { name: 'Hugo Moreau', invite: 'Inviter' },
])
  test(`the tile about friends leads ${name} to where they are invited`, async ({ page, sandbox }) => {
    await openAs(page, sandbox, name, '/candidate/home');
    await press(page, invite);
    await expect(page).toHaveURL('/candidate/referral');
  });

test('a candidate puts in a good word for a friend who asked', async ({ page, sandbox }) => {
  await openAs(page, sandbox, 'Emma Peeters', '/candidate/referral/1001/endorse');
  await expect(page).toHaveURL(/soft-skills/);
  await page.goto('/candidate/referral/1002/endorse');
  const send = button(page, 'Versturen');
  const about = page.getByRole('textbox');
  await about.fill('Karim '.repeat(19));
  for (const trait of [0, 1, 2]) await page.getByRole('checkbox').nth(trait).check();
  await expect(page.getByRole('checkbox').nth(3)).toBeDisabled();
  await expect(send).toBeDisabled();
  await about.fill('Karim '.repeat(21));
  sandbox.disturb('candidatesQualityCreateCandidateEndorsement', { status: 500 });
  await send.click();
  await answer(page);
  await send.click();
  await expect(page.getByText('Karim zal blij zijn')).toBeVisible();
  const [endorsement] = sandbox.world.dossiers.candidate(1002).qualities.slice(-1);
  expect(endorsement).toMatchObject({ qualityType: 'CandidateEndorsements', createdById: 1001 });
  expect(endorsement.traits).toHaveLength(3);
  await page.goBack();
  await expect(page).toHaveURL('/candidate/home');
});

test('a friend who was asked for a good word can log in first', async ({ page }) => {
  await page.goto('/candidate/referral/1001/endorse');
  await button(page, 'Log in').click();
  await button(page, 'Log in to work').click();
  await signIn(page, 'Karim Benali');
  await expect(page).toHaveURL('/candidate/referral/1001/endorse');
});

test('a link that leaves out the section of a screen still finds it', async ({ page, sandbox }) => {
  await openAs(page, sandbox, 'Emma Peeters', '/candidate/account/occupancies');
  await expect(page.getByRole('heading', { name: 'Beschikbaarheid' })).toBeVisible();
  await page.goto('/candidate/account/goodconduct-certificate');
  await expect(page.getByRole('heading', { name: 'Uittreksel uit het strafregister' })).toBeVisible();
  await page.goto('/candidate/account/nowhere');
  await expect(page).toHaveURL('/candidate/home');
});
