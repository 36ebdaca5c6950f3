import type { Page } from '@playwright/test';
import { answer, button, expect, openAs, press, test } from './journey';
import { owe } from './unpaid-invoices';

const at = (page: string) => `/customer/account/company-info/${page}`;
const field = (page: Page, name: string) => page.getByRole('textbox', { name });

test('a missing VAT number is marked until it is stored', async ({ page, sandbox }) => {
  const { company } = sandbox.world.customer(2001);
  company.vatNumber = '';
  await openAs(page, sandbox, 'Sofie Claes', at('main'));
  const mark = page.getByText('Er ontbreekt iets');
  await expect(mark).toBeVisible();
  await button(page, 'Bedrijf').click();
  const number = field(page, 'Btw-nummer');
  await number.fill('0999000128');
  await expect(page.getByText('Dit btw-nummer bestaat niet')).toBeVisible();
  await expect(button(page, 'Opslaan')).toBeDisabled();
  await number.fill('0999000129');
  sandbox.disturb('customer/updatefields', { status: 500 });
  await button(page, 'Opslaan').click();
  await answer(page);
  await expect(number).toHaveValue('0999.000.129');
  expect(company.vatNumber).toBe('');

  await button(page, 'Opslaan').click();
  await expect(page.getByText('Je wijzigingen zijn opgeslagen')).toBeVisible();
  await expect(button(page, 'Bedrijf')).toBeVisible();
  await expect(mark).toHaveCount(0);
  expect(company.vatNumber).toBe('BE-0999.000.129');
});

for (const { name, id, label, wrong, right, save } of [
  { name: 'Ruben Bakker', id: 2002, label: 'KvK-nummer', wrong: '1234567', right: '12345678', save: 'Opslaan' },
  {
    name: 'Nadia Fournier',
    id: 2003,
    label: 'Numéro SIRET',
    save: 'Enregistrer',
    wrong: '732 829 320 00075',
    right: '732 829 320 00074',
  },
  {
    name: 'Katrin Becker',
    id: 2005,
    label: 'Steuernummer',
    wrong: '123456789',
    right: '1234567890',
    save: 'Speichern',
  },
])
  test(`a company is known by its number, as in its country: ${label}`, async ({ page, sandbox }) => {
    const { company, profile } = sandbox.world.customer(id);
    profile['isapproved'] = 'N';
    await openAs(page, sandbox, name, at('company'));
    const number = field(page, label);
    await number.fill(wrong);
    await expect(page.getByRole('alert')).toBeVisible();
    await expect(button(page, save)).toBeDisabled();
    await number.fill(right);
    await button(page, save).click();
    await expect.poll(() => company.enterpriseNumber).toBe(right.replace(/ /g, ''));
  });

test('the account that a colleague has given stays when somebody agrees to direct debit', async ({ page, sandbox }) => {
  const { company, profile } = sandbox.world.customer(2002);
  profile['agreeautomaticincasso'] = 'N';
  await openAs(page, sandbox, 'Ruben Bakker', at('company'));
  await field(page, 'Handelsnaam').fill('Pakhuis Oost');
  await page.getByRole('checkbox', { name: 'Ja, mijn facturen automatisch innen' }).check();
  profile['iban'] = 'NL02 ABNA 0123 4567 89';
  // What the profile lacks is no reason to wait, and no job sheets are needed.
  sandbox.disturb('customersProfileGetProfileStatus', { delay: 60_000 });
  sandbox.disturb('customer/getcustomersubfunctionsextended', { status: 500 });
  await button(page, 'Opslaan').click();
  await expect.poll(() => company.name).toBe('Pakhuis Oost');
  expect(profile).toMatchObject({ iban: 'NL02 ABNA 0123 4567 89', agreeautomaticincasso: 'Y' });
});

test('opening hours can only be saved once they are known, and leave the days of a colleague alone', async ({
  page,
  sandbox,
}) => {
  const dossier = sandbox.world.dossiers.customer(2003);
  const hours = { start: 480, stop: 1080 };
  dossier.openingHours = { ...dossier.openingHours, monday: hours, wednesday: null };
  await openAs(page, sandbox, 'Nadia Fournier', at('main'));
  sandbox.disturb('customerOpeningHoursFindByCustomer', { status: 500 });
  await button(page, 'Jours et heures d’ouverture').click();
  await expect(button(page, 'Réessayer')).toBeVisible();
  await expect(button(page, 'Enregistrer')).toHaveCount(0);
  await button(page, 'Réessayer').click();

  const wednesday = button(page, 'mercredi');
  await expect(button(page, 'lundi')).toHaveAttribute('aria-pressed', 'true');
  await expect(wednesday).toHaveAttribute('aria-pressed', 'false');
  await wednesday.click();
  // A colleague closes on another day.
  dossier.openingHours = { ...dossier.openingHours, friday: null };
  await button(page, 'Enregistrer').click();
  await expect(page.getByText('Modifications enregistrées')).toBeVisible();
  expect(dossier.openingHours).toMatchObject({ monday: hours, wednesday: { start: 540, stop: 1020 }, friday: null });
});

test('with a second place of work, each of them can be deleted', async ({ page, sandbox }) => {
  const { locations } = sandbox.world.customer(2002).company;
  await openAs(page, sandbox, 'Ruben Bakker', at('address'));
  const modal = page.locator('brx-geolocation-address-modal');
  const places = page.locator('brx-address-button');
  await expect(places).toHaveCount(2);
  await places.last().getByRole('button').click();
  await expect(modal.locator('#streetName input')).toHaveValue('Distelweg');
  await expect(modal.locator('#streetName input')).toBeVisible();
  const remove = modal.locator('bxs-button.danger').getByRole('button');
  await expect(remove).toHaveCount(0);
  await page.goBack();

  await button(page, 'Adres toevoegen').click();
  await modal.getByTestId('input-address-search').locator('input').fill('damrak 1');
  await modal.getByTestId('input-list').getByRole('button', { name: 'Damrak 1' }).click();
  await modal.locator('tbx-form-rich-text-input').last().locator('input').fill('Kantoor');
  await modal.locator('#button-next').getByRole('button').click();
  sandbox.disturb('customerLocationsInsertWorkLocation', { status: 500 });
  await modal.locator('#button-confirm').getByRole('button').click();
  await answer(page);
  await expect(modal.locator('#streetName input')).toHaveValue('Damrak');
  await expect(modal.locator('.country input')).toHaveValue('Nederland');
  await expect(remove).toHaveCount(0);
  await modal.locator('#button-next').getByRole('button').click();
  await modal.locator('#button-confirm').getByRole('button').click();
  await expect(places).toHaveCount(3);
  expect(locations).toHaveLength(2);
  await places.nth(1).getByRole('button').click();
  await remove.click();
  await answer(page, 'Verwijderen');
  await expect(places).toHaveText([/Distelweg/, /Damrak/]);
});

test('invoices say how long they can wait, and open as a document', async ({ page, sandbox }) => {
  owe(sandbox, 10, 1, -4, -2);
  Object.assign(sandbox.world.invoices.at(-1)!, { kind: 'Credit Memo' });
  await openAs(page, sandbox, 'Sofie Claes', at('main'));
  await button(page, 'Facturen').click();
  const invoice = (number: number) => page.getByRole('article').filter({ hasText: `#${number}` });
  await expect(invoice(910)).not.toContainText('verval');
  await expect(invoice(901)).toContainText('Vervalt morgen');
  await expect(invoice(896)).toContainText('Al 4 dagen vervallen');
  await expect(page.getByRole('heading', { name: 'Creditnota’s' })).toBeVisible();
  await expect(invoice(898)).not.toContainText(/verval/i);
  const document = page.context().waitForEvent('response', (answer) => answer.url().includes('/downloadinvoice/'));
  await invoice(896).getByRole('button', { name: 'Downloaden als pdf' }).click();
  expect((await document).headers()['content-type']).toBe('application/pdf');
});

test('a mandate is made once, signed with the provider, and then pays', async ({ page, sandbox }) => {
  const dossier = sandbox.world.dossiers.customer(2004);
  dossier.paymentType = undefined;
  await openAs(page, sandbox, 'Julien Mercier', at('main'));
  sandbox.disturb('ffaCustomersGetFfaCustomerCurrentPaymentType', { status: 500 });
  await button(page, 'Mode de paiement').click();
  await expect(button(page, 'Réessayer')).toBeVisible();
  await expect(field(page, 'Titulaire du compte')).toHaveCount(0);
  await button(page, 'Réessayer').click();

  await field(page, 'Titulaire du compte').fill('Ateliers Lumière');
  await field(page, 'IBAN').fill('FR76 3000 6000 0112 3456 7890 189');
  await button(page, 'Confirmer').click();
  await expect(page.getByText('Plus qu’une signature')).toBeVisible();
  expect(dossier.paymentType).toMatchObject({ mandate: { bankAccount: { iban: 'FR7630006000011234567890189' } } });

  await button(page, 'J’ai signé').click();
  await expect(page.getByText('Réessayez dans une minute')).toBeVisible();
  const popup = page.waitForEvent('popup');
  await button(page, 'Signer le mandat').click();
  const provider = await popup;
  await press(provider, 'Sign');
  await expect(provider.getByText('Status: Active')).toBeVisible();
  await button(page, 'J’ai signé').click();
  await expect(page.getByText('Votre mandat est actif')).toBeVisible();
  await expect(page.getByText('Payé depuis ce compte')).toBeVisible();

  const end = async () => {
    await button(page, 'Mettre fin au mandat').click();
    await page.locator('brx-confirm-modal').getByRole('button', { name: 'Mettre fin au mandat' }).click();
  };
  // A colleague has just put another account in its place.
  const { mandate, ...others } = dossier.paymentType!;
  const bankAccount = { owner: 'Ateliers Lumière', iban: 'FR7612345987650123456789014', bic: '' };
  dossier.paymentType = { ...others, mandate: { ...mandate!, bankAccount } };
  await end();
  await answer(page);
  await expect(page.getByText('FR76 1234 5987 6501 2345 6789 014')).toBeVisible();
  expect(dossier.paymentType.mandate).not.toBeNull();
  await end();
  await expect(field(page, 'Titulaire du compte')).toBeVisible();
  await expect(page.getByText('Ou par virement')).toBeVisible();
});

test('a new picture takes the place of one that was just removed', async ({ page, sandbox }) => {
  const { profile } = sandbox.world.customer(2001);
  Object.assign(profile, { storypict2: 'old.png', storypict2url: '/assets/images/customer.svg' });
  await openAs(page, sandbox, 'Sofie Claes', at('main'));
  await button(page, 'Foto van het bedrijf').click();
  await button(page, 'Foto verwijderen').click();
  await expect(page.getByText('Er is nog geen foto.')).toBeVisible();
  const chooser = page.waitForEvent('filechooser');
  await button(page, 'Foto kiezen').click();
  const picture = { name: 'terrace.png', mimeType: 'image/png', buffer: await page.screenshot() };
  await (await chooser).setFiles(picture);
  sandbox.disturb('customer/savemystory', { status: 500 });
  await button(page, 'Opslaan').click();
  await answer(page);
  await expect(page.getByText('Sla op om de foto aan kandidaten te tonen.')).toBeVisible();
  await button(page, 'Opslaan').click();
  await expect(page.getByText('Je wijzigingen zijn opgeslagen')).toBeVisible();
  expect(profile['storypict2']).toBe('terrace.png');
});
