import type { Page } from '@playwright/test';
import { button, expect, openAs, press, test } from './journey';
import { asOnPhone } from './phone';

const at = (page: string) => `/candidate/account/personal-info/${page}`;
const picture = (name: string) => ({ name, mimeType: 'image/png', buffer: Buffer.from(name) });
const row = async (page: Page, name: string, choice: string) => {
  await button(page, name).click();
  await page.locator('ion-modal.show-modal').getByText(choice, { exact: true }).click();
  await expect(page.locator('ion-modal.show-modal')).toHaveCount(0);
};
/** The 20th of the same month in a later year. */
const pickDay = async (page: Page, name: string) => {
  await press(page, name);
  await page.getByLabel('Jaar', { exact: true }).selectOption({ index: 2 });
  await page.getByRole('gridcell', { name: /^\S+ 20 / }).click();
  await button(page, 'Klaar').click();
};
const choose = (page: Page, side: number, name: string) =>
  page.locator('input[type=file]').nth(side).setInputFiles(picture(name));

test('a Dutch BSN declaration is saved, and its back replaced', async ({ page, sandbox }) => {
  const stored = () => sandbox.world.dossiers.candidate(1005).bsn;
  await openAs(page, sandbox, 'Priya Sharma', at('main'));
  await button(page, 'BSN declaration').click();
  await choose(page, 1, 'back.png');
  await expect(button(page, 'Save')).toBeDisabled();
  await choose(page, 0, 'front.png');
  await button(page, 'Save').click();
  await expect(button(page, 'BSN declaration')).toBeVisible();
  const { front, back } = stored();
  expect([front, back]).toEqual([expect.any(String), expect.any(String)]);

  await button(page, 'BSN declaration').click();
  await expect(button(page, 'Save')).toBeHidden();
  await choose(page, 1, 'other.png');
  await button(page, 'Save').click();
  await expect.poll(() => stored().back).not.toBe(back);
  expect(stored().front).toBeTruthy();
});

test('a stored declaration that can’t be read is not sent away', async ({ page, sandbox }) => {
  const bsn = { isValidated: false, front: 'http://localhost:8888/files/gone.png', back: null };
  sandbox.world.dossiers.candidate(1005).bsn = bsn;
  await page.route('**/files/gone.png', (route) => route.fulfill({ status: 404 }));
  await openAs(page, sandbox, 'Priya Sharma', at('bsn-declaration'));
  await choose(page, 1, 'back.png');
  await button(page, 'Save').click();
  await expect(page.getByRole('alertdialog')).toContainText('add it again');
  expect(sandbox.world.dossiers.candidate(1005).bsn).toBe(bsn);
});

test('a French social security number is checked and saved with its proof', async ({ page, sandbox }) => {
  await openAs(page, sandbox, 'Camille Laurent', at('main'));
  await button(page, 'Sécurité sociale').click();
  const number = page.getByRole('textbox', { name: 'Numéro de sécurité sociale' });
  await number.fill('255081416802539');
  await expect(page.getByText('un chiffre semble faux')).toBeVisible();
  await number.fill('255081416802538');
  await expect(button(page, 'Enregistrer')).toBeDisabled();
  await choose(page, 0, 'carte.png');
  await button(page, 'Enregistrer').click();
  await expect(page.getByText('Numéro ajouté')).toBeVisible();
  expect(sandbox.world.candidate(1003).profile['nationalnr']).toBe('255081416802538');
  expect(await page.evaluate(() => JSON.stringify({ ...localStorage, ...sessionStorage }))).not.toContain(
    '25508141680',
  );
});

/** Numbers of people and accounts stay on the screen and with the server. */
const stored = (page: Page) => page.evaluate(() => JSON.stringify({ ...localStorage, ...sessionStorage }));

test('a newcomer uploads both sides of a card and types what it says', async ({ page, sandbox }) => {
  const logged: string[] = [];
  page.on('console', (message) => logged.push(message.text()));
  await openAs(page, sandbox, 'Lotte Janssens', at('main'));
  await button(page, 'Identiteit').click();
  await button(page, 'Foto’s uploaden').click();
  await choose(page, 0, 'front.png');
  await expect(button(page, 'Verder')).toBeDisabled();
  await choose(page, 1, 'back.png');
  await button(page, 'Verder').click();

  const number = page.getByRole('textbox', { name: 'Rijksregisternummer' });
  await number.fill('00021400210');
  await expect(page.getByText('een cijfer lijkt niet te kloppen')).toBeVisible();
  await number.fill('00021400209');
  await page.getByRole('textbox', { name: 'Documentnummer' }).fill('592-1234567-89');
  await expect(number).toHaveValue('00.02.14-002.09');
  await expect(page.getByRole('button', { name: /^Geboortedatum.*14 februari 2000$/ })).toBeVisible();
  // From top to bottom: the place comes before its country.
  await page.getByRole('textbox', { name: 'Geboorteplaats' }).fill('Leuven');
  await row(page, 'Geboorteland', 'België');
  await row(page, 'Nationaliteit', 'België');
  await pickDay(page, 'Geldig tot');
  await button(page, 'Opslaan').click();
  await expect(button(page, 'Identiteit')).toBeVisible();
  expect(sandbox.world.dossiers.candidate(1009).idCard).toMatchObject({
    nationalNr: '00.02.14-002.09',
    nationality: 'BE',
    number: '592-1234567-89',
    cityOfBirth: 'Leuven',
    front: expect.any(String),
    back: expect.any(String),
  });
  expect(await stored(page)).not.toMatch(/00\.?02\.?14-?002|592-1234567/);
  expect(logged.join('\n')).not.toMatch(/00\.?02\.?14-?002|592-1234567/);
});

test('a scanned card is checked, saved, and then settled', async ({ page, sandbox }) => {
  await openAs(page, sandbox, 'Lotte Janssens', at('main'));
  await button(page, 'Identiteit').click();
  await button(page, 'Kaart scannen').click();
  await button(page, 'Verder').click();
  await button(page, 'No scanner').click();
  await expect(page.getByText('kan nu niet scannen')).toBeVisible();
  await button(page, 'Opnieuw scannen').click();
  await button(page, 'Verder').click();
  await button(page, 'Belgian card').click();
  await expect(page.getByText('00.02.14-002.09')).toBeVisible();
  await button(page, 'Ja, dat klopt').click();
  await row(page, 'Geboorteland', 'België');
  await button(page, 'Geboorteplaats').click();
  await page.getByPlaceholder('Zoek een gemeente').fill('Leuven');
  await page.getByText('Leuven', { exact: true }).last().click();
  await button(page, 'Opslaan').click();
  await expect(button(page, 'Identiteit')).toBeVisible();

  await page.reload();
  await button(page, 'Identiteit').click();
  await expect(page.getByRole('textbox', { name: 'Rijksregisternummer' })).toBeDisabled();
  await expect(page.getByRole('textbox', { name: 'Rijksregisternummer' })).toHaveValue('00.02.14-002.09');
  await expect(button(page, 'Nationaliteit')).toBeHidden();

  const changeAndReturn = async (state: string) => {
    await button(page, 'Burgerlijke staat').click();
    await page.getByText(state, { exact: true }).click();
    await button(page, 'Opslaan').click();
    await button(page, 'Identiteit').click();
  };
  await changeAndReturn('Gehuwd');
  await expect(page.getByRole('textbox', { name: 'Rijksregisternummer' })).toBeDisabled();

  // Pictures of another document have taken the place of the scan since.
  sandbox.world.candidate(1009).profile['hasocr'] = 'N';
  await page.reload();
  await changeAndReturn('Ongehuwd');
  await expect(page.getByRole('textbox', { name: 'Rijksregisternummer' })).toBeEnabled();
});

for (const [name, nationality, number, isRight] of [
  ['Emma Peeters', 'NL', '00.02.14-002.09', true],
  ['Emma Peeters', 'NL', '1234.56.782', true],
  ['Daan de Vries', 'BE', '123456782', true],
  ['Daan de Vries', 'PL', 'ABC', false],
  ['Daan de Vries', 'PL', '', false],
  ['Lena Hoffmann', 'BE', '', true],
] as const)
  test(`${name}, from ${nationality}, ${isRight ? 'can' : 'can’t'} save the number "${number}"`, async ({
    page,
    sandbox,
  }) => {
    const { id } = sandbox.world.people.find(({ lastName }) => name.endsWith(lastName))!;
    const dossier = sandbox.world.dossiers.candidate(id);
    dossier.idCard = { ...dossier.idCard, nationality, isValidated: false, nationalNr: undefined };
    await openAs(page, sandbox, name, at('identity'));
    await press(page, /^(Burgerlijke staat|Familienstand)$/);
    await page.getByRole('radio', { name: /^(Weduwe of weduwnaar|Verwitwet)$/ }).click();
    await page.locator('[name=nationalnr] input').fill(number);
    await expect(page.locator('#save button')).toBeEnabled({ enabled: isRight });
  });

test('a Moroccan stays one, whatever her Belgian number tells', async ({ page, sandbox }) => {
  const dossier = sandbox.world.dossiers.candidate(1001);
  const from = { nationality: 'MA', countryOfBirth: 'MA', cityOfBirth: 'Tanger' };
  dossier.idCard = { ...dossier.idCard, ...from, isValidated: false, nationalNr: undefined };
  await openAs(page, sandbox, 'Emma Peeters', at('identity'));
  await page.getByRole('textbox', { name: 'Rijksregisternummer' }).fill('00.02.14-002.09');
  await button(page, 'Opslaan').click();
  await expect.poll(() => dossier.idCard).toMatchObject({ ...from, nationalNr: '00.02.14-002.09' });
});

test('a wrong digit is corrected where it stands', async ({ page, sandbox }) => {
  const dossier = sandbox.world.dossiers.candidate(1001);
  dossier.idCard = { ...dossier.idCard, isValidated: false, nationalNr: undefined };
  await openAs(page, sandbox, 'Emma Peeters', at('identity'));
  const number = page.getByRole('textbox', { name: 'Rijksregisternummer' });
  await number.pressSequentially('00021500209');
  await expect(number).toHaveValue('00.02.15-002.09');
  for (let step = 0; step < 7; step++) await number.press('ArrowLeft');
  await number.press('Backspace');
  await number.press('4');
  await expect(number).toHaveValue('00.02.14-002.09');
  await expect(button(page, 'Opslaan')).toBeEnabled();
});

test('a candidate with a visa adds the work permit on the way', async ({ page, sandbox }) => {
  const dossier = sandbox.world.dossiers.candidate(1001);
  const from = { nationality: 'MA', countryOfBirth: 'MA', cityOfBirth: 'Tanger' };
  dossier.idCard = { ...dossier.idCard, ...from, isValidated: false };
  sandbox.world.candidate(1001).profile['nationality'] = 'MA';
  await openAs(page, sandbox, 'Emma Peeters', at('identity'));
  await button(page, 'Scan of upload een document').click();
  await button(page, 'Visum of paspoort uploaden').click();
  await button(page, 'Werkvergunning toevoegen').click();
  const permits = page.locator('brx-candidate-permits');
  await expect(permits).toBeVisible();
  await pickDay(page, 'Geldig tot');
  for (const side of [0, 1])
    await permits
      .locator('input[type=file]')
      .nth(side)
      .setInputFiles(picture(`${side}.png`));
  await button(page, 'Opslaan').click();
  await expect(button(page, 'Verder')).toBeVisible();
  expect(dossier.workPermit.document).toEqual({ front: expect.any(String), back: expect.any(String) });
});

test('a German whose identity was checked adds a new document', async ({ page, sandbox }) => {
  await openAs(page, sandbox, 'Lena Hoffmann', at('identity'));
  await expect(page.getByRole('textbox', { name: 'Ausweisnummer' })).toBeDisabled();
  await button(page, 'Ausweis scannen oder hochladen').click();
  await button(page, 'Fotos hochladen').click();
  await choose(page, 0, 'front.png');
  await choose(page, 1, 'back.png');
  await button(page, 'Weiter').click();
  await expect(button(page, 'Speichern')).toBeDisabled();
  await page.getByRole('textbox', { name: 'Ausweisnummer' }).fill('L01X00T47');
  await button(page, 'Speichern').click();
  await expect.poll(() => sandbox.world.dossiers.candidate(1007).idCard.number).toBe('L01X00T47');
});

test('without the scan, a phone takes just the side that was tapped', async ({ page, sandbox }) => {
  const dossier = sandbox.world.dossiers.candidate(1001);
  const picture = '/assets/images/customer.svg';
  dossier.idCard = { ...dossier.idCard, front: picture, back: picture };
  sandbox.setFeature('useocr', false);
  await asOnPhone(page);
  const replace = async (side: RegExp, source: string, number: string) => {
    await openAs(page, sandbox, 'Emma Peeters', at('identity'));
    await press(page, side);
    await button(page, source).click();
    await expect(page.getByText('Nieuw, nog niet opgeslagen')).toHaveCount(1);
    await page.getByRole('textbox', { name: 'Documentnummer' }).fill(number);
    await pickDay(page, 'Geldig tot');
    await button(page, 'Opslaan').click();
    await expect.poll(() => dossier.idCard.number).toBe(number);
  };
  await replace(/^Achterkant/, 'Galerij', '592-1234567-89');
  expect(dossier.idCard.front).toBe(picture);
  expect(dossier.idCard.back).not.toBe(picture);
  await replace(/^Voorkant/, 'Neem een foto', '592-1234568-90');
  // Phones give pictures as they keep them: large, and of kinds that not everybody can open.
  expect([...sandbox.world.uploads.values()].map(({ type }) => type)).toEqual(['image/jpeg', 'image/jpeg']);
});

test('identity that only half arrived is not called saved', async ({ page, sandbox }) => {
  await openAs(page, sandbox, 'Emma Peeters', at('identity'));
  sandbox.disturb('candidatesIdCardUpdateIdCard', { status: 500 });
  await button(page, 'Burgerlijke staat').click();
  await page.getByText('Gehuwd', { exact: true }).click();
  await button(page, 'Opslaan').click();
  await expect(page.getByRole('alertdialog')).toBeVisible();
  await expect(page.getByText('Je wijzigingen zijn opgeslagen')).toBeHidden();
});

test('a Belgian scans a bank card', async ({ page, sandbox }) => {
  await openAs(page, sandbox, 'Lotte Janssens', '/candidate/account/legal-information/main');
  await button(page, 'Bankrekening').click();
  await page.locator('ion-modal').getByRole('button', { name: 'Kaart scannen' }).click();
  await button(page, 'Verder').click();
  await button(page, 'Bank card').click();
  // The page behind gives one like it as an example.
  await expect(page.getByText('BE68 5390 0754 7034', { exact: true })).toBeVisible();
  await button(page, 'Ja, dat klopt').click();
  await expect(page.getByRole('textbox', { name: 'IBAN' })).toBeDisabled();
  await button(page, 'Opslaan').click();
  await expect(button(page, 'Bankrekening')).toBeVisible();
  expect(sandbox.world.dossiers.candidate(1009).bank).toMatchObject({ iban: 'BE68 5390 0754 7034', isOcr: true });
  expect(await stored(page)).not.toMatch(/5390 ?0754/);
});

test('a French freelancer keeps two accounts', async ({ page, sandbox }) => {
  const dossier = sandbox.world.dossiers.candidate(1004);
  await openAs(page, sandbox, 'Hugo Moreau', '/candidate/account/legal-information/bank');
  const ibans = page.getByRole('textbox', { name: 'IBAN' });
  await expect(button(page, 'Enregistrer')).toBeHidden();
  await ibans.first().fill('fr1420041010050500013m02607');
  await expect(page.getByText('un caractère semble faux')).toBeVisible();
  await ibans.first().fill('fr1420041010050500013m02606');
  await ibans.last().fill('DE89370400440532013000');
  await expect(button(page, 'Enregistrer')).toBeDisabled();
  await choose(page, 0, 'carte.png');
  await button(page, 'Enregistrer').click();
  await expect.poll(() => dossier.freelanceBank?.iban).toBe('DE89 3704 0044 0532 0130 00');
  expect(dossier.bank?.iban).toBe('FR14 2004 1010 0505 0001 3M02 606');
  expect(dossier.freelanceBank?.fileUrl).toBeTruthy();
});
