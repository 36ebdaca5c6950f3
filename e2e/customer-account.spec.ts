import { answer, button, expect, loseAnswer, openAs, picture, press, test, timesAsked } from './journey';

test('a customer gets a new logo, keeps the old one when it is refused, and logs out', async ({ page, sandbox }) => {
  await openAs(page, sandbox, 'Sofie Claes', '/customer/account/main');
  const logo = page.locator('.logo img');
  await expect(logo).toBeVisible();
  const old = await logo.getAttribute('src');
  sandbox.disturb('customer/updatepicture', { status: 500 });
  await page.locator('brx-picture-choice input').setInputFiles(picture());
  await answer(page);
  await expect(logo).toHaveAttribute('src', old!);
  await page.locator('brx-picture-choice input').setInputFiles(picture());
  await expect(logo).toHaveAttribute('src', /uploads/);

  await button(page, 'Uitloggen').click();
  await answer(page, 'Uitloggen');
  await expect(page).toHaveURL(/login|onboarding/);
  await page.reload();
  await expect(page).toHaveURL(/login|onboarding/);
});

test('a customer rates somebody once, though the qualities arrive later than the stars', async ({ page, sandbox }) => {
  await openAs(page, sandbox, 'Sofie Claes', '/customer/account/main');
  await button(page, 'Beoordelingen').click();
  await button(page, 'Nog te beoordelen').click();
  await button(page, 'Emma Peeters').click();
  const confirm = button(page, 'Bevestigen');
  await expect(confirm).toBeDisabled();
  await page.reload();
  const rows = page.locator('brx-review-candidate-form .ratings .row');
  await expect(rows).toHaveCount(5);
  for (const row of await rows.all()) await row.getByRole('button').nth(3).click();
  await button(page, 'Kwaliteiten kiezen').click();
  const modal = page.locator('ion-modal.show-modal');
  await modal.getByRole('checkbox').first().check();
  await press(modal, 'Opslaan');
  await expect(modal).toHaveCount(0);

  sandbox.disturb('candidatesQualityCreateCandidateReview', { status: 500 });
  await confirm.click();
  await answer(page);
  await confirm.click();
  await expect(confirm).toHaveCount(0);
  const sent = (request: string) => sandbox.requests.filter((one) => one === request).length;
  expect(sent('customer/updatependingreview')).toBe(1);
  expect(sent('candidatesQualityCreateCandidateReview')).toBe(2);
  const nego = sandbox.world.jobs.ofCustomer(sandbox.world.customer(2001)).find(({ hire }) => hire?.byCustomer);
  expect(nego?.hire?.byCustomer).toMatchObject({ score1: 4, score5: 4 });
});

for (const { kind, address, add } of [
  { kind: 'labels', address: 'labels', add: 'Label toevoegen' },
  { kind: 'teams', address: 'teams', add: 'Team toevoegen' },
] as const)
  test(`a customer adds, renames and removes ${kind}, and hears when it fails`, async ({ page, sandbox }) => {
    const dossier = sandbox.world.dossiers.customer(2001);
    const before = dossier[kind].map(({ name }) => name);
    const names = () => dossier[kind].map(({ name }) => name);
    await openAs(page, sandbox, 'Sofie Claes', `/customer/account/${address}/main`);
    await button(page, add).click();
    const name = page.getByRole('textbox', { name: 'Naam' });
    await name.fill('Terras');
    const insert = kind === 'labels' ? 'customerLabelsInsertLabels' : 'customerTeamsInsertTeams';
    sandbox.disturb(insert, { status: 418, message: 'This name is taken.' });
    await button(page, 'Opslaan').click();
    await answer(page);
    await expect(name).toHaveValue('Terras');
    await button(page, 'Opslaan').click();

    await button(page, 'Terras').click();
    await expect(name).toHaveValue('Terras');
    await expect(button(page, 'Bijwerken')).toBeHidden();
    await name.fill('Terras & tuin');
    await button(page, 'Bijwerken').click();
    await expect(button(page, 'Terras & tuin')).toBeVisible();
    expect(names()).toEqual([...before, 'Terras & tuin']);
    const remove = button(page, 'Verwijderen: Terras & tuin');
    await remove.click();
    await button(page, 'Ongedaan maken').click();
    await expect(remove).toBeVisible();
    expect(names()).toEqual([...before, 'Terras & tuin']);
    await remove.click();
    await expect(remove).toHaveCount(0);
    await button(page, 'Terug').click();
    await expect.poll(names).toEqual(before);
  });

test('an impatient second tap on a bin spares the next label, on a slow phone too', async ({ page, sandbox }) => {
  const [{ name }, next] = sandbox.world.dossiers.customer(2001).labels;
  await openAs(page, sandbox, 'Sofie Claes', '/customer/account/labels/main');
  const bin = button(page, `Verwijderen: ${next.name}`);
  await bin.waitFor();
  // The page itself taps: how busy this machine is makes no difference then.
  await page.evaluate(
    async ([first, second]) => {
      const binOf = (label: string) => document.querySelector<HTMLElement>(`[aria-label="Verwijderen: ${label}"]`);
      const drawn = new Promise((resolve) => {
        new MutationObserver(() => binOf(first) ?? resolve(undefined)).observe(document, {
          childList: true,
          subtree: true,
        });
      });
      binOf(first)!.click();
      const start = performance.now();
      while (performance.now() - start < 500);
      await drawn;
      await new Promise((resolve) => setTimeout(resolve, 480));
      binOf(second)!.click();
    },
    [name, next.name],
  );
  await bin.click({ trial: true });
  await button(page, 'Terug').click();
  await expect.poll(() => sandbox.world.dossiers.customer(2001).labels).toEqual([next]);
});

test('a label can be put back while the one before it is still on its way out', async ({ page, sandbox }) => {
  const dossier = sandbox.world.dossiers.customer(2001);
  const [{ name }, next] = dossier.labels;
  await openAs(page, sandbox, 'Sofie Claes', '/customer/account/labels/main');
  sandbox.disturb('customerLabelsDeleteLabels', { delay: 3000 });
  await button(page, `Verwijderen: ${name}`).click();
  const row = page.locator('bxs-row', { hasText: next.name });
  // The next row takes no press at once.
  await page.waitForTimeout(1000);
  await button(row, `Verwijderen: ${next.name}`).click();
  await expect(row).toHaveCount(0);
  await button(page, 'Ongedaan maken').click();
  await expect(row).toBeVisible();
  await expect.poll(() => dossier.labels).toEqual([next]);
});

test('a name whose answer got lost is saved, and stays with the next change', async ({ page, sandbox }) => {
  await openAs(page, sandbox, 'Sofie Claes', '/customer/account/personal-info/main');
  await press(page, /^Naam/);
  await page.getByRole('textbox', { name: 'Voornaam' }).fill('Sofia');
  await loseAnswer(page, sandbox, 'customer/updatefields');
  await button(page, 'Opslaan').click();
  await expect(page.getByText('Sofia Claes', { exact: true })).toBeVisible();
  await press(page, /^Naam/);
  await page.getByRole('textbox', { name: /^(Achternaam|Familienaam)/ }).fill('Claesen');
  await button(page, 'Opslaan').click();
  await expect(page.getByText('Sofia Claesen', { exact: true })).toBeVisible();
  expect(sandbox.world.customer(2001)).toMatchObject({ firstName: 'Sofia', lastName: 'Claesen' });
  expect(timesAsked(sandbox, 'customer/updatefields')).toBe(2);
});

test('a position in the company can be told later', async ({ page, sandbox }) => {
  const { profile } = sandbox.world.customer(2003);
  profile['companyposition'] = null;
  await openAs(page, sandbox, 'Nadia Fournier', '/customer/account/personal-info/name');
  await page.getByRole('textbox', { name: 'Fonction dans l’entreprise' }).fill('Gérante');
  await button(page, 'Enregistrer').click();
  await expect.poll(() => profile['companyposition']).toBe('Gérante');
});

test('a switch that is turned back changes nothing, also where hours are confirmed once a week', async ({
  page,
  sandbox,
}) => {
  sandbox.features['clockinout'] = false;
  sandbox.world.customer(2001).profile['timeregistration'] = 'W';
  await openAs(page, sandbox, 'Sofie Claes', '/customer/account/settings/time-registration');
  const hours = page.getByRole('switch', { name: 'uren van mijn pool' });
  await hours.uncheck();
  await expect(button(page, 'Opslaan')).toBeVisible();
  await hours.check();
  await expect(button(page, 'Opslaan')).toBeHidden();
});

test('a link to invite companies works whatever the company is called', async ({ page, sandbox }) => {
  sandbox.world.customer(2001).company.name = 'Smith & Co #1';
  await openAs(page, sandbox, 'Sofie Claes', '/customer/referral');
  await button(page, 'Nodig bedrijven uit').click();
  const text = await page.locator('ion-alert .alert-message').innerText();
  const { searchParams } = new URL(/https:\S+/.exec(text)![0]);
  expect(searchParams.get('company')).toBe('Smith & Co #1');
  expect(searchParams.get('code')).toBe('SOF2001');
});
