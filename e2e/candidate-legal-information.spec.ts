import type { Page } from '@playwright/test';
import { answer, expect, loseAnswer, loseLine, openAs, press, signIn, test } from './journey';

const at = (page: string) => `/candidate/account/legal-information/${page}`;
const button = (page: Page, name: string) => page.getByRole('button', { name });

for (const { name, entries } of [
  { name: 'Emma Peeters', entries: ['Statuut', 'Inschrijvingsbewijs', 'Bankrekening'] },
  { name: 'Camille Laurent', entries: ['Statut', 'Certificat de scolarité', 'Compte bancaire'] },
  { name: 'Priya Sharma', entries: ['Proof of enrolment', 'Your contract', 'Bank account', 'Experience & pension'] },
  {
    name: 'Lena Hoffmann',
    entries: ['Beschäftigungsart', 'Immatrikulationsbescheinigung', 'Steuerdaten', 'Führungszeugnis', 'Bankkonto'],
  },
])
  test(`the menu holds what the country of ${name} asks`, async ({ page, sandbox }) => {
    await openAs(page, sandbox, name, at('main'));
    await expect(page.locator('bxs-row')).toHaveText(entries);
  });

test('a student tells of hours with a comma and of a medicine', async ({ page, sandbox }) => {
  await openAs(page, sandbox, 'Emma Peeters', at('main'));
  await press(page, 'Statuut');
  const hours = page.getByRole('textbox', { name: 'Resterende uren' });
  await expect(hours).toHaveValue('412');
  await expect(button(page, 'Opslaan')).toBeHidden();
  await hours.fill('1234');
  await expect(page.getByText('Schrijf de uren als een getal')).toBeVisible();
  await hours.fill('651');
  await expect(page.getByText('hoogstens 650 uren')).toBeVisible();
  await hours.fill('0,25');
  await page.getByRole('switch', { name: 'Neem je medicijnen?' }).click();
  await page.getByRole('textbox', { name: 'Welke?' }).fill('Insuline');
  await press(page, 'Opslaan');
  await expect(button(page, 'Bankrekening')).toBeVisible();

  const { profile, extraData } = sandbox.world.candidate(1001);
  expect(profile).toMatchObject({ statute: 'S', studenthours: 0.25 });
  expect(extraData['M']).toHaveLength(15);
  expect(extraData['M']).toMatchObject({ 0: { check: true, answer: 'Insuline' } });
});

test('a German student stays one, without hours that nobody counts there', async ({ page, sandbox }) => {
  const { profile } = sandbox.world.candidate(1007);
  profile['statute'] = 'S';
  await openAs(page, sandbox, 'Lena Hoffmann', at('statute'));
  const form = page.getByRole('switch', { name: 'Meine Antworten sind vollständig' });
  await expect(form).toBeChecked();
  await expect(page.getByRole('textbox')).toBeHidden();
  await expect(button(page, 'Speichern')).toBeHidden();
  await form.click();
  await press(page, 'Speichern');
  await expect.poll(() => profile['statute']).toBe('W');
});

test('stored medical answers survive a form that could not be read', async ({ page, sandbox }) => {
  const emma = sandbox.world.candidate(1001);
  emma.extraData['M'] = 'kept';
  sandbox.disturb('candidate/getextradata', { status: 500 });
  await openAs(page, sandbox, 'Emma Peeters', at('statute'));
  await expect(page.getByText('Ze blijven zoals ze zijn')).toBeVisible();
  await page.getByRole('textbox', { name: 'Resterende uren' }).fill('12');
  await press(page, 'Opslaan');
  await expect.poll(() => emma.profile['studenthours']).toBe(12);
  expect(emma.extraData['M']).toBe('kept');
});

test('a French temp worker becomes a freelancer and proves the business', async ({ page, sandbox }) => {
  const camille = sandbox.world.candidate(1003);
  const dossier = () => sandbox.world.dossiers.candidate(1003);
  const radio = (name: string) => page.getByRole('radio', { name, exact: true });
  await openAs(page, sandbox, 'Camille Laurent', at('main'));
  await press(page, 'Statut');
  await expect(radio('Classique')).toBeChecked();
  await radio('Pas d’intérim').check();
  await press(page, 'Enregistrer');
  await expect(page.getByText('Choisis au moins un type de travail')).toBeVisible();
  await press(page, 'Annuler');
  await radio('Classique').check();
  await radio('Freelance').check();
  await page.getByRole('textbox', { name: 'Numéro SIRET' }).fill('999 000 129 00019');
  await expect(page.getByText('Vérifie les 14 chiffres')).toBeVisible();
  await radio('Pas de freelance').check();
  await radio('Étudiant').check();
  await expect(button(page, 'Enregistrer')).toBeEnabled();
  await radio('Classique').check();
  await radio('Freelance').check();
  await page.getByRole('textbox', { name: 'Numéro SIRET' }).fill('999 000 129 00018');
  await press(page, 'Enregistrer');
  await expect.poll(() => dossier().siret?.status).toBe('PendingDocument');
  expect(camille.intentions).toEqual(['Interim', 'Freelance']);

  await expect(page.getByText('Document manquant')).toBeVisible();
  await page
    .locator('input[type=file]')
    .setInputFiles({ name: 'kbis.pdf', mimeType: 'application/pdf', buffer: Buffer.from('%PDF-1.4') });
  sandbox.disturb('candidatesFreelanceSiretFRUploadDocument', { status: 418, message: 'Réessaie dans un instant.' });
  await press(page, 'Enregistrer');
  await answer(page);
  await expect(page.getByText('kbis.pdf')).toBeVisible();
  await press(page, 'Enregistrer');
  await expect.poll(() => dossier().siret?.status).toBe('PendingVerification');
});

test('a choice that went through before a refused SIRET number can be taken back', async ({ page, sandbox }) => {
  const camille = sandbox.world.candidate(1003);
  await openAs(page, sandbox, 'Camille Laurent', at('main'));
  await press(page, 'Statut');
  await page.getByRole('radio', { name: 'Freelance', exact: true }).check();
  await page.getByRole('radio', { name: 'Pas d’intérim' }).check();
  await page.getByRole('textbox', { name: 'Numéro SIRET' }).fill('999 000 129 00018');
  sandbox.disturb('candidatesFreelanceSiretFRAddSiret', { status: 418, message: 'Ce numéro est déjà utilisé.' });
  await press(page, 'Enregistrer');
  await answer(page);
  expect(camille.intentions).toEqual(['Freelance']);
  await page.getByRole('radio', { name: 'Classique' }).check();
  await page.getByRole('radio', { name: 'Pas de freelance' }).check();
  await press(page, 'Enregistrer');
  await expect.poll(() => camille.intentions).toEqual(['Interim']);
});

test('after a lost line French temps save what they choose then, whatever had gone through', async ({
  page,
  sandbox,
}) => {
  const camille = sandbox.world.candidate(1003);
  await openAs(page, sandbox, 'Camille Laurent', at('statute-fr'));
  await page.getByRole('radio', { name: 'Freelance', exact: true }).check();
  await page.getByRole('radio', { name: 'Pas d’intérim' }).check();
  const line = await loseLine(page, sandbox, 'workstatute/interim/disable');
  await press(page, 'Enregistrer');
  await answer(page);
  expect(camille.intentions).toEqual(['Freelance']);
  line.isUp = true;
  await page.getByRole('radio', { name: 'Étudiant' }).check();
  await page.getByRole('radio', { name: 'Pas de freelance' }).check();
  await press(page, 'Enregistrer');
  await expect.poll(() => camille.intentions).toEqual(['Interim']);
});

test('a proof of enrolment is uploaded, replaced, and stays when it may not go', async ({ page, sandbox }) => {
  const form = (name: string) => ({ name, mimeType: 'application/pdf', buffer: Buffer.from('%PDF-1.4') });
  const proof = () => sandbox.world.dossiers.candidate(1001).educationDocument;
  const choose = (name: string) => page.locator('input[type=file]').setInputFiles(form(name));
  await openAs(page, sandbox, 'Emma Peeters', at('main'));
  await press(page, 'Inschrijvingsbewijs');
  await choose('first.pdf');
  await press(page, 'Ingeschreven tot');
  await press(page, 'Klaar');
  await press(page, 'Opslaan');
  await expect.poll(() => proof()?.fileName).toBe('first.pdf');

  await press(page, 'Inschrijvingsbewijs');
  await expect(page.getByText('first.pdf')).toBeVisible();
  await expect(button(page, 'Opslaan')).toBeHidden();
  await choose('second.pdf');
  await press(page, 'Opslaan');
  await expect.poll(() => proof()?.fileName).toBe('second.pdf');

  await press(page, 'Inschrijvingsbewijs');
  sandbox.disturb('candidatesEducationDocumentDeleteEducationDocument', { status: 400 });
  await press(page, 'Inschrijvingsbewijs verwijderen');
  await press(page, 'Verwijderen');
  await expect(page.getByText('zolang een toekomstig contract het nodig heeft')).toBeVisible();
  await expect(page.getByText('second.pdf')).toBeVisible();
});

test('a Dutch candidate asks for flexible hours and chooses the tax credit', async ({ page, sandbox }) => {
  const priya = sandbox.world.candidate(1005);
  await openAs(page, sandbox, 'Priya Sharma', at('main'));
  await press(page, 'Your contract');
  await press(page, 'Ask for flexible hours');
  await expect(button(page, 'Send')).toBeDisabled();
  await page.getByRole('textbox').fill('FLEXIBLE');
  await press(page, 'Send');
  await expect(page.getByText('You have asked for a flexible contract')).toBeVisible();
  expect(priya.profile['contracttyperequestedat']).toBeTruthy();

  const popup = page.waitForEvent('popup');
  await press(page, 'Save');
  await signIn(await popup, 'Priya Sharma');
  await expect(button(page, 'Experience & pension')).toBeVisible();
  expect(sandbox.world.dossiers.candidate(1005).taxBreaks).toMatchObject([{ isTaxBreakEnabled: true }]);
  expect(await page.evaluate(() => Object.keys(sessionStorage))).toEqual(['screens']);
});

test('a Dutch candidate proves weeks in the pension scheme', async ({ page, sandbox }) => {
  await openAs(page, sandbox, 'Priya Sharma', at('main'));
  await press(page, 'Experience & pension');
  await page.getByRole('radio', { name: 'Yes' }).first().check();
  await page.getByRole('spinbutton', { name: 'Weeks' }).fill('30');
  await expect(button(page, 'Save')).toBeDisabled();
  // Who has none has no weeks either.
  await page.getByRole('radio', { name: 'No' }).first().check();
  await press(page, 'Save');
  await expect(button(page, 'Your contract')).toBeVisible();
  const none = { retirementrights: 'N', retirementrightsweeks: 0 };
  expect(sandbox.world.candidate(1005).profile).toMatchObject(none);
  await press(page, 'Experience & pension');
  await page.getByRole('radio', { name: 'Yes' }).first().check();
  await page.getByRole('spinbutton', { name: 'Weeks' }).fill('30');
  await page
    .locator('input[type=file]')
    .setInputFiles({ name: 'proof.png', mimeType: 'image/png', buffer: Buffer.from('proof') });
  await press(page, 'Save');
  await expect(button(page, 'Your contract')).toBeVisible();
  expect(sandbox.world.candidate(1005).profile).toMatchObject({
    stippproof: 'proof.png',
    retirementrights: 'B',
    retirementrightsweeks: 30,
    lastyearincome: null,
  });

  // The rights are settled now: only a newer proof can follow.
  const before = sandbox.world.candidate(1005).profile['stippproofurl'];
  await press(page, 'Experience & pension');
  await page
    .locator('input[type=file]')
    .setInputFiles({ name: 'newer.png', mimeType: 'image/png', buffer: Buffer.from('newer') });
  await press(page, 'Save');
  await expect(button(page, 'Your contract')).toBeVisible();
  const { stippproofurl } = sandbox.world.candidate(1005).profile;
  expect(stippproofurl).not.toBe(before);
  await press(page, 'Experience & pension');
  await expect(page.getByText(String(stippproofurl).split('/').pop()!)).toBeVisible();
});

test('tax class 1 is for parents, too, but not for married people, and nobody belongs to a church unasked', async ({
  page,
  sandbox,
}) => {
  const dossier = sandbox.world.dossiers.candidate(1007);
  dossier.tax = { ...dossier.tax, church: null as never, maritalStatus: null as never };
  await openAs(page, sandbox, 'Lena Hoffmann', at('main'));
  await press(page, 'Steuerdaten');
  await page.getByTestId('taxInformationChildrenInput').fill('2');
  await expect(button(page, 'Speichern')).toBeDisabled();
  await page.locator('#church button').click();
  await page.getByRole('radio', { name: 'Keine' }).click();
  await expect(button(page, 'Speichern')).toBeEnabled();
  await page.locator('#maritalStatus button').click();
  await page.getByRole('radio', { name: 'Verheiratet' }).click();
  await expect(page.getByText('Steuerklasse 1 ist nichts für Verheiratete')).toBeVisible();
  await expect(button(page, 'Speichern')).toBeDisabled();
  await page.locator('#taxBracket button').click();
  await page.getByRole('radio', { name: 'Klasse 4' }).click();
  await press(page, 'Speichern');
  await expect(button(page, 'Führungszeugnis')).toBeVisible();
  const told = { taxBracket: 4, children: 2, officialChildren: 2, maritalStatus: 'M', church: 'none' };
  expect(dossier.tax).toMatchObject(told);

  // Of none of them the tax office has heard, also while another number is typed.
  dossier.tax = { ...dossier.tax, officialChildren: 0 };
  await press(page, 'Steuerdaten');
  await page.getByTestId('taxInformationChildrenInput').clear();
  await page.getByTestId('taxInformationChildrenInput').fill('3');
  await press(page, 'Speichern');
  await expect.poll(() => dossier.tax).toMatchObject({ children: 3, officialChildren: 0 });
});

test('hours whose answer got lost are saved, and there on coming back', async ({ page, sandbox }) => {
  await openAs(page, sandbox, 'Emma Peeters', at('main'));
  await press(page, /^Statuut/);
  const hours = page.getByRole('textbox', { name: 'Resterende uren' });
  await hours.fill('100');
  await loseAnswer(page, sandbox, 'candidate/updatefields');
  await press(page, 'Opslaan');
  await press(page, /^Statuut/);
  await expect(hours).toHaveValue('100');
});

test('hours that are saved while somebody leaves are there on coming back', async ({ page, sandbox }) => {
  await openAs(page, sandbox, 'Emma Peeters', at('main'));
  await press(page, 'Statuut');
  const hours = page.getByRole('textbox', { name: 'Resterende uren' });
  await hours.fill('100');
  sandbox.disturb('candidate/updatefields', { delay: 1500 });
  await press(page, 'Opslaan');
  await page.goBack();
  await expect(button(page, 'Bankrekening')).toBeVisible();
  await expect.poll(() => sandbox.world.candidate(1001).profile['studenthours']).toBe(100);
  await press(page, 'Statuut');
  await expect(hours).toHaveValue('100');
});

for (const { name, path, request, shows } of [
  {
    name: 'Priya Sharma',
    path: '/candidate/account/personal-info/bsn-declaration',
    request: 'candidatesBsnDeclarationNLGetById',
    shows: 'Front',
  },
  {
    name: 'Camille Laurent',
    path: '/candidate/account/vehicles-and-equipments/public-transportation',
    request: 'candidatesPublicTransportationGetPublicTransportation',
    shows: 'abonnement',
  },
  { name: 'Lena Hoffmann', path: at('certificate-of-good-conduct'), request: 'goodconduct/get', shows: 'PDF' },
  { name: 'Emma Peeters', path: at('statute'), request: 'candidate/getextradata', shows: 'Neem je medicijnen?' },
  { name: 'Lena Hoffmann', path: at('tax-information'), request: 'candidatetax/gettaxinformation', shows: 'Klasse 1' },
])
  test(`a candidate with nothing stored yet gets an empty form: ${request}`, async ({ page, sandbox }) => {
    sandbox.disturb(request, { ...(!request.includes('/') && { status: 404 }), message: 'None yet', always: true });
    await openAs(page, sandbox, name, path);
    await expect(page.getByText(shows).first()).toBeVisible();
  });
