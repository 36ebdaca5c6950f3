import type { Page } from '@playwright/test';
import type { CandidateDossier } from '../sandbox/world/candidate-dossier';
import type { Sandbox } from '../sandbox/sandbox';
import {
  answer,
  button,
  expect,
  loseAnswer,
  loseLine,
  openAs,
  pickDay,
  picture,
  pressShown as press,
  test,
} from './journey';

async function open(page: Page, sandbox: Sandbox, screen: string): Promise<CandidateDossier> {
  await openAs(page, sandbox, 'Lena Hoffmann', `/candidate/account/education-and-skill/${screen}`);
  return sandbox.world.dossiers.candidate(1007);
}

const choose = (page: Page, name: string) => page.locator('ion-modal').getByRole('radio', { name }).click();

async function rate(page: Page, stars: number, comment?: string): Promise<void> {
  const sheet = page.locator('brx-skill-rating-modal');
  await sheet.getByRole('button', { name: `${stars} von 5 Sternen` }).click();
  if (comment) {
    await expect(sheet.getByText('mindestens 50')).toBeVisible();
    await sheet.getByRole('textbox').fill(comment);
  }
  await press(page, 'Bestätigen');
  await expect(sheet).toHaveCount(0);
}

test('languages are added, rated anew and removed; a change that fails is taken back', async ({ page, sandbox }) => {
  const dossier = await open(page, sandbox, 'main');
  await press(page, 'Sprachen');
  await press(page, 'Sprache hinzufügen');
  await choose(page, 'Französisch');
  await rate(page, 2);
  await press(page, 'Englisch');
  await rate(page, 5);
  await press(page, 'Französisch');
  await press(page, 'Entfernen');
  await expect(page.getByRole('button', { name: 'Französisch' })).toHaveCount(0);
  await expect.poll(() => dossier.languages.map(({ score }) => score)).toEqual([5, 5]);

  await page.route('**/candidates/*/languages', (route) =>
    route.request().method() === 'PUT' ? route.abort() : route.continue(),
  );
  await press(page, 'Englisch');
  await rate(page, 1);
  await answer(page);
  await press(page, 'Englisch');
  await expect(page.locator('brx-skill-rating-modal')).toContainText('Wie eine Muttersprache');
});

test('software is added', async ({ page, sandbox }) => {
  const dossier = await open(page, sandbox, 'hard-skills');
  await press(page, 'Software hinzufügen');
  await choose(page, 'Kassensystem');
  await rate(page, 4);
  await expect.poll(() => dossier.software).toEqual([{ candidateId: 1007, softwareId: 3, score: 4 }]);
});

test('good work needs a reason, and its rating can be removed', async ({ page, sandbox }) => {
  const dossier = await open(page, sandbox, 'work-experience');
  await page
    .getByRole('button', { name: /^Hinzufügen: / })
    .first()
    .click();
  await choose(page, 'Bar');
  await rate(page, 5, 'Zwei Sommer an der Bar eines kleinen Cafés direkt am Strand.');
  await expect.poll(() => dossier.ratings.map(({ score }) => score)).toEqual([5]);
  await press(page, 'Bar');
  await press(page, 'Bewertung entfernen');
  await expect(button(page, 'Bar')).toHaveCount(0);
  expect(dossier.ratings).toEqual([]);
});

test('work in a shop asks for years, which count for the wage', async ({ page, sandbox }) => {
  const dossier = await open(page, sandbox, 'work-experience');
  await expect(page.getByText('Jahre im Verkauf')).toHaveCount(0);
  await press(page, 'Hinzufügen: Einzelhandel');
  await choose(page, 'Verkauf');
  await rate(page, 3);
  await page.getByRole('spinbutton', { name: 'Jahre im Verkauf' }).fill('4');
  sandbox.disturb('candidatesExperienceUpdateExperience', { status: 500 });
  await press(page, 'Speichern');
  await answer(page);
  await press(page, 'Speichern');
  await expect(page.getByRole('button', { name: 'Speichern' })).toBeDisabled();
  expect(dossier.experience).toMatchObject({ relevantSalesExperience: 4, relevantHairBeautyExperience: 0 });
  await page.reload();
  await expect(page.getByRole('spinbutton', { name: 'Jahre im Verkauf' })).toHaveValue('4');
});

test('up to three qualities are chosen', async ({ page, sandbox }) => {
  const dossier = await open(page, sandbox, 'soft-skills/main');
  await press(page, 'Was beschreibt dich?');
  const boxes = page.locator('brx-account-choose-soft-skills').getByRole('checkbox');
  await expect(boxes.locator('visible=true').nth(2)).toBeDisabled();
  await boxes.first().uncheck();
  await boxes.nth(2).check();
  await expect(boxes.first()).toBeDisabled();
  await press(page, 'Speichern');
  await expect(page.getByTestId('soft-skills-item')).toBeVisible();
  const own = dossier.qualities.filter(({ qualityType }) => qualityType === 'CandidateTraits');
  expect(own.map(({ traits }) => traits)).toEqual([[2, 3, 4]]);
});

test('what a friend wrote is hidden from companies, though the answer gets lost', async ({ page, sandbox }) => {
  const { qualities } = await open(page, sandbox, 'soft-skills/main');
  qualities.push({
    id: 73,
    candidateId: 1007,
    qualityType: 'CandidateEndorsements',
    traits: [1],
    createdById: 1001,
    created: '2026-03-01T10:00:00Z',
    feedback: 'Immer gut gelaunt.',
    published: true,
  });
  const isPublished = () => qualities.at(-1)!.published;
  await page.goto('/candidate/account/education-and-skill/soft-skills/reviews');
  const mayBeRead = page.getByRole('switch', { name: 'Unternehmen dürfen das lesen' });
  await loseAnswer(page, sandbox, 'unpublish');
  await mayBeRead.click();
  await expect.poll(isPublished).toBe(false);
  await expect(mayBeRead).not.toBeChecked();
  // No message is in the way, which would have people press once more.
  await mayBeRead.click({ timeout: 10_000 });
  await expect.poll(isPublished).toBe(true);
});

test('an education is added once, as it was corrected after a lost answer and a diploma that failed, and hidden later', async ({
  page,
  sandbox,
}) => {
  const dossier = await open(page, sandbox, 'education');
  await press(page, 'Ausbildung hinzufügen');
  await press(page, 'Abschluss');
  await choose(page, 'Bachelor');
  await press(page, 'Schule');
  await page.locator('ion-modal').getByRole('radio').first().click();
  await press(page, 'Bereich');
  await choose(page, 'Gastronomie');
  await press(page, 'Fach');
  await choose(page, 'Kochen');
  await page.getByLabel('Name der Schule').fill('Kochschule am Hafen');
  await page.getByLabel('Name der Ausbildung').fill('Koch');
  await pickDay(page, /^Beginn/, 2);
  await pickDay(page, /^Ende/, 6);
  // A school from the list needs no name.
  await page.getByLabel('Name der Schule').fill('');
  await press(page, 'Schule');
  await page.locator('ion-modal').getByRole('radio').nth(1).click();
  await expect(page.getByLabel('Name der Schule')).toHaveCount(0);
  await expect(page.getByRole('button', { name: 'Speichern' })).toBeEnabled();
  await press(page, 'Schule');
  await page.locator('ion-modal').getByRole('radio').first().click();
  await page.getByLabel('Name der Schule').fill('Kochschule am Hafen');
  await page.getByRole('switch', { name: 'Ich habe den Abschluss' }).check();
  await page.locator('input[type=file]').setInputFiles(picture());

  const line = await loseLine(page, sandbox, 'educations');
  await press(page, 'Speichern');
  await answer(page);
  line.isUp = true;
  await page.getByLabel('Name der Ausbildung').fill('Köchin');
  await page.route('**/diploma', (route) => route.abort());
  await press(page, 'Speichern');
  await answer(page);
  await page.unroute('**/diploma');
  await press(page, 'Speichern');
  await press(page, 'Kochschule am Hafen');
  await expect(page.getByText('zeugnis')).toBeVisible();
  expect(dossier.educations).toHaveLength(1);
  expect(dossier.educations[0]).toMatchObject({
    degreeTitle: 'Köchin',
    establishment: null,
    startDate: '2026-03-02T00:00:00.000Z',
  });
  expect(dossier.diplomas.size).toBe(1);

  await page.locator('brx-edit-education').getByTestId('back-button').click();
  await page.getByRole('switch', { name: 'Das möchte ich nicht sagen' }).check();
  await press(page, 'Speichern');
  await press(page, 'Löschen');
  await expect(page.getByText('Kochschule am Hafen').locator('visible=true')).toHaveCount(0);
  expect(dossier.sharesEducations).toBe(false);
});

test('a button that is off leads to what is missing, and says nothing before there is something to save', async ({
  page,
  sandbox,
}) => {
  await open(page, sandbox, 'education');
  await press(page, 'Ausbildung hinzufügen');
  const save = page.getByRole('button', { name: 'Speichern' });
  await expect(page.getByLabel('Name der Ausbildung')).toBeVisible();
  await expect(save).toBeHidden();
  await page.getByLabel('Name der Ausbildung').fill('Kochen');
  await save.click({ force: true });
  await expect(page.getByRole('button', { name: /^Abschluss|^Niveau/ })).toBeFocused();
});

test('a certificate is added, saved and deleted', async ({ page, sandbox }) => {
  const dossier = await open(page, sandbox, 'professional-certifications');
  dossier.certificates = [];
  await page.reload();
  await press(page, 'Zertifikat hinzufügen');
  await choose(page, 'Lebensmittelhygiene');
  await pickDay(page, /^Erworben|^Ausgestellt|^Datum|erworben|Erhalten/, 2);
  await expect(page.getByRole('button', { name: 'Speichern' })).toBeDisabled();
  await page.locator('input[type=file]').setInputFiles(picture());
  await press(page, 'Speichern');
  await expect.poll(() => dossier.certificates.map(({ acquiredAt }) => acquiredAt)).toEqual(['2026-03-02']);
  // Another date needs no other picture.
  await page.reload();
  await pickDay(page, /^Erworben|^Ausgestellt|^Datum|erworben|Erhalten/, 3);
  await press(page, 'Speichern');
  await expect.poll(() => dossier.certificates.map(({ acquiredAt }) => acquiredAt)).toEqual(['2026-03-03']);
  await press(page, 'Löschen: Lebensmittelhygiene');
  await press(page, 'Löschen');
  await expect(page.getByText('Lebensmittelhygiene')).toHaveCount(0);
  expect(dossier.certificates).toEqual([]);
});
