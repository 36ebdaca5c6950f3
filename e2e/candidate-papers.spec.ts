import type { Page } from '@playwright/test';
import type { Sandbox } from '../sandbox/sandbox';
import { answer, expect, openAs, pickDay, picture, pressShown as press, test } from './journey';

const account = '/candidate/account';

async function open(page: Page, sandbox: Sandbox, person: string, path: string): Promise<void> {
  await openAs(page, sandbox, person, account + path);
}

async function upload(page: Page, ...names: string[]): Promise<void> {
  const fields = page.locator('input[type=file]');
  for (const [index, name] of names.entries()) await fields.nth(index).setInputFiles(picture(name));
}

test('somebody from outside Europe gives France two permits; what failed is sent again', async ({ page, sandbox }) => {
  const dossier = sandbox.world.dossiers.candidate(1003);
  dossier.idCard = { ...dossier.idCard, nationality: 'MA' };
  dossier.residencePermit = { isRequired: true };
  await openAs(page, sandbox, 'Camille Laurent', `${account}/legal-information/main`);
  await press(page, 'Autorisation de travail et titre de séjour');
  await upload(page, 'sejour-recto.png', 'sejour-verso.png', 'travail-recto.png', 'travail-verso.png');
  await pickDay(page, /^Valable/, 20);
  await expect(page.getByRole('button', { name: 'Enregistrer' })).toBeDisabled();
  await pickDay(page, /^Valable/, 31, 1);

  sandbox.disturb('candidatesWorkPermitUpdateWorkPermit', { status: 500 });
  await press(page, 'Enregistrer');
  await answer(page);
  expect(dossier.residencePermit).toMatchObject({ expiresAt: '2026-3-20' });
  expect(dossier.workPermit.expiresAt).toBeUndefined();
  sandbox.requests.length = 0;
  await press(page, 'Enregistrer');
  await expect(page.locator('brx-candidate-permits')).toHaveCount(0);
  expect(sandbox.requests).not.toContain('candidatesResidencePermitUpdateResidencePermit');
  expect(dossier.workPermit).toMatchObject({ expiresAt: '2026-3-31', document: { front: expect.any(String) } });
});

test('Germany asks only until when a permit holds, and says that it has run out', async ({ page, sandbox }) => {
  const dossier = sandbox.world.dossiers.candidate(1008);
  dossier.residencePermit = dossier.workPermit = { isRequired: true, expiresAt: '2026-03-08' };
  await openAs(page, sandbox, 'Murat Yıldız', `${account}/legal-information/permits`);
  await expect(page.getByText('Dieses Dokument ist abgelaufen')).toHaveCount(2);
  await expect(page.locator('input[type=file]')).toHaveCount(0);
  await pickDay(page, /^Gültig bis/, 31, 1);
  await press(page, 'Speichern');
  await expect.poll(() => dossier.workPermit.expiresAt).toBe('2026-03-31T10:00:00.000Z');
});

test('a driver signs, names a licence with its dates and shows the card; the older page knows it too', async ({
  page,
  sandbox,
}) => {
  await open(page, sandbox, 'Emma Peeters', '/vehicles-and-equipments/main');
  const dossier = sandbox.world.dossiers.candidate(1001);
  await press(page, 'Rijbewijs');
  await press(page, 'Auto en motor');
  await expect(page.getByText('Een voorlopig rijbewijs telt niet')).toBeVisible();
  await page.getByRole('checkbox', { name: 'Ik ga akkoord' }).check();
  await press(page, 'Verder');
  await page.getByRole('checkbox', { name: 'B', exact: true }).check();
  expect(dossier.licences.dateOfTermsSignedDate).toBeTruthy();
  await pickDay(page, /^Geldig vanaf/, 2);
  await expect(page.getByRole('button', { name: 'Bevestigen' })).toBeDisabled();
  await pickDay(page, /^Geldig tot/, 5);
  await expect(page.getByText('Deze datum is voorbij')).toBeVisible();
  await pickDay(page, /^Geldig tot/, 31);
  await press(page, 'Bevestigen');
  await expect(page.getByRole('button', { name: 'Opslaan' })).toBeDisabled();
  await upload(page, 'voor.png', 'achter.png');
  await press(page, 'Opslaan');
  await expect(page.locator('brx-drivers-licence')).toHaveCount(0);
  expect(dossier.licences.driverLicences).toEqual([
    { driverLicenceId: 3, dateOfIssue: '2026-03-02', dateOfExpiry: '2026-03-31' },
  ]);
  expect(dossier.licences.front).toBeTruthy();

  await page.goto(`${account}/personal-info/certificatesandpermits/main`);
  await expect(page.locator('#itemDriversLicence')).toContainText('In orde');
  await press(page, 'Rijbewijs');
  await expect(page.locator('#btnLicenceAbg')).toContainText('B');
  await press(page, 'Vrachtwagen en bus');
  await page.getByRole('checkbox', { name: 'C', exact: true }).check();
  await pickDay(page, /^Geldig vanaf/, 2);
  await pickDay(page, /^Geldig tot/, 31);
  await pickDay(page, /^Vakbekwaamheid/, 30);
  await pickDay(page, /^Medische keuring/, 29);
  await press(page, 'Bevestigen');
  await press(page, 'Opslaan');
  await expect.poll(() => dossier.licences.driverLicences.map((one) => one.driverLicenceId)).toEqual([3, 5]);
  expect(dossier.licences.driverLicences[1]).toMatchObject({ medicalSelectionExpiry: '2026-03-29' });
  expect(dossier.licences.front).toBeTruthy();
});

test('vehicles and equipment are tapped, and a failed save keeps them', async ({ page, sandbox }) => {
  await open(page, sandbox, 'Emma Peeters', '/vehicles-and-equipments/main');
  const dossier = sandbox.world.dossiers.candidate(1001);
  await press(page, 'Voertuigen');
  await press(page, 'Fiets');
  await press(page, 'Auto');
  sandbox.disturb('candidatesVehiclesUpdateCandidateVehicles', { status: 500 });
  await press(page, 'Opslaan');
  await answer(page);
  await expect(page.getByRole('button', { name: 'Fiets' })).toHaveAttribute('aria-pressed', 'true');
  await press(page, 'Opslaan');
  await press(page, 'Materiaal');
  await press(page, 'Laptop');
  await press(page, 'Opslaan');
  await expect.poll(() => dossier.equipment).toEqual(['Laptop']);
  expect(dossier.vehicles).toEqual(['Bike', 'Car']);
});

test('a subscription to public transport is told, and ended after it has run out', async ({ page, sandbox }) => {
  await open(page, sandbox, 'Camille Laurent', '/vehicles-and-equipments/main');
  const dossier = sandbox.world.dossiers.candidate(1003);
  await press(page, 'Transports en commun');
  await page.getByRole('switch').check();
  await press(page, 'Combien de temps dure-t-il ?');
  await page.locator('ion-modal').getByRole('radio', { name: 'Un mois' }).click();
  await pickDay(page, /^Valable/, 31);
  await page.getByRole('textbox', { name: 'Prix' }).fill('86,40');
  await expect(page.getByRole('button', { name: 'Enregistrer' })).toBeDisabled();
  await upload(page, 'pass.png');
  await press(page, 'Enregistrer');
  await expect
    .poll(() => dossier.transport)
    .toMatchObject({ subscription: true, duration: 30, expirationdate: '2026-03-31', price: 86.4 });

  dossier.transport = { ...dossier.transport, expirationdate: '2026-03-01' };
  await page.goto(`${account}/personal-info/certificatesandpermits/drivers-licence`);
  await expect(page.getByText('Cette date est passée')).toBeVisible();
  await page.getByRole('switch').uncheck();
  await press(page, 'Enregistrer');
  await expect.poll(() => dossier.transport.subscription).toBe(false);
});

test('a certificate of good conduct is stored for a year', async ({ page, sandbox }) => {
  await open(page, sandbox, 'Lena Hoffmann', '/legal-information/main');
  await press(page, 'Führungszeugnis');
  await expect(page.getByRole('button', { name: 'Speichern' })).toBeHidden();
  await upload(page, 'zeugnis.png');
  await press(page, 'Speichern');
  await press(page, 'Führungszeugnis');
  await expect(page.getByText('9. März 2027')).toBeVisible();
});
