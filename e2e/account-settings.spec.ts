import type { Page } from '@playwright/test';
import { bring } from '../sandbox/world/history';
import { NegoStatus } from '../src/app/core/common/work/nego-status';
import { answer, button, expect, loseAnswer, openAs, press, signIn, test, turn } from './journey';

const field = (page: Page, name: string) => page.getByRole('textbox', { name });

/** Turns the wheels of a time field. */
async function setTime(page: Page, name: RegExp, hour: string, minute: string): Promise<void> {
  await press(page, name);
  const modal = page.locator('ion-modal.show-modal');
  await turn(modal.locator('ion-picker-column').first(), hour);
  await turn(modal.locator('ion-picker-column').last(), minute);
  await press(modal, 'OK');
  await expect(modal).toBeHidden();
}

for (const { role, name, id, address } of [
  { role: 'candidate', name: 'Emma Peeters', id: 1001, address: '/candidate/account/settings-privacy/applanguage' },
  { role: 'customer', name: 'Sofie Claes', id: 2001, address: '/customer/account/settings/applanguage' },
] as const)
  test(`a ${role} changes the language, unless the server refuses`, async ({ page, sandbox }) => {
    await openAs(page, sandbox, name, address);
    const choice = (language: string) => page.getByRole('radio', { name: language });
    await expect(choice('Nederlands')).toBeChecked();

    const request = role === 'candidate' ? 'candidatesSettingsUpdateLanguage' : 'customer/updatepreferredlanguage';
    sandbox.disturb(request, { status: 500 });
    await choice('Français').click();
    await answer(page);
    await expect(choice('Nederlands')).toBeChecked();

    await choice('Français').click();
    await expect(choice('Français')).toBeChecked();
    expect(sandbox.world[role](id).language).toBe('fr');
    await page.reload();
    await expect(choice('Français')).toBeChecked();

    await loseAnswer(page, sandbox, role === 'candidate' ? 'language' : 'customer/updatepreferredlanguage');
    await choice('English').click();
    await press(page, 'Home');
    await expect(page.getByRole('heading', { name: 'Your to-dos' })).toBeVisible();
  });

test('a candidate sleeps from ten to seven and hears no more of new jobs', async ({ page, sandbox }) => {
  const dossier = sandbox.world.dossiers.candidate(1001);
  dossier.communication = { ...dossier.communication, bannedNotifications: ['SMSNewOffer', 'Info'] };
  await openAs(page, sandbox, 'Emma Peeters', '/candidate/account/settings-privacy/main');
  await button(page, 'Meldingen en berichten').click();
  await expect(button(page, 'Opslaan')).toBeHidden();
  await setTime(page, /^Begin/, '22', '00');
  await setTime(page, /^Einde/, '07', '00');
  await page.getByRole('switch', { name: 'Nieuwe jobs' }).click();
  await button(page, 'Opslaan').click();
  await expect(button(page, 'Meldingen en berichten')).toBeVisible();
  expect(dossier.communication).toEqual({
    canSMS: true,
    quietHours: { start: 1320, stop: 420 },
    bannedNotifications: ['NewVacancy', 'NewVacancyMultiShift', 'NewVacancyMore', 'SMSNewOffer', 'Info'],
  });
});

test('a customer is left in peace at night', async ({ page, sandbox }) => {
  await openAs(page, sandbox, 'Sofie Claes', '/customer/account/settings/main');
  await button(page, 'Meldingen en berichten').click();
  await setTime(page, /^Begin/, '22', '00');
  await setTime(page, /^Einde/, '07', '30');
  await page.getByRole('switch', { name: 'Iemand heeft interesse', exact: true }).click();
  await button(page, 'Opslaan').click();
  await expect(button(page, 'Meldingen en berichten')).toBeVisible();
  expect(sandbox.world.dossiers.customer(2001).communication).toMatchObject({
    quietHours: { start: 1320, stop: 450 },
    bannedNotifications: ['IsInterested', 'IsInterestedMultiple'],
  });
});

test('a candidate with work ahead stays, one without can leave for good', async ({ page, sandbox }) => {
  const address = '/candidate/account/settings-privacy/forgetaboutme';
  await openAs(page, sandbox, 'Emma Peeters', address);
  await expect(page.getByText('Er is nog werk gepland')).toBeVisible();
  await expect(page.getByRole('checkbox')).toHaveCount(0);
  await expect(button(page, 'Account verwijderen')).toBeDisabled();

  await openAs(page, sandbox, 'Lotte Janssens', address);
  await page.getByRole('checkbox', { name: 'Ja, verwijder mijn account' }).check();
  const popup = page.waitForEvent('popup');
  await button(page, 'Account verwijderen').click();
  await signIn(await popup, 'Lotte Janssens');
  await expect(page).toHaveURL(/login|onboarding/);
  expect(sandbox.world.people.map(({ firstName, lastName }) => `${firstName} ${lastName}`)).not.toContain(
    'Lotte Janssens',
  );
});

test('nobody deletes an account for which work has been planned meanwhile', async ({ page, sandbox }) => {
  const { clock, world } = sandbox;
  await openAs(page, sandbox, 'Lotte Janssens', '/candidate/account/settings-privacy/forgetaboutme');
  await page.getByRole('checkbox', { name: 'Ja, verwijder mijn account' }).check();
  const lotte = world.candidates.find(({ firstName }) => firstName === 'Lotte')!;
  const [{ job }] = world.jobs.ofCustomer(world.customer(2001));
  const shifts = [{ at: clock.day(3), nr: 1, parts: [{ start: 600, stop: 900 }] }];
  const [planned] = bring(world, world.jobs.create({ ...job, shifts }), lotte, NegoStatus.Accepted);
  const popup = page.waitForEvent('popup');
  await button(page, 'Account verwijderen').click();
  await signIn(await popup, 'Lotte Janssens');
  await answer(page, 'OK');
  await expect(page.getByText('Er is nog werk gepland')).toBeVisible();
  expect(world.candidates).toContain(planned.candidate);
});

test('the right to delete an account ends with a refusal', async ({ page, sandbox }) => {
  sandbox.world.jobs.ofCustomer = sandbox.world.jobs.madeBy = () => [];
  await openAs(page, sandbox, 'Sofie Claes', '/customer/account/settings/main');
  await button(page, 'Mijn account verwijderen').click();
  await page.getByRole('checkbox').check();
  sandbox.disturb('customer/delete', { status: 500 });
  let popup = page.waitForEvent('popup');
  await button(page, 'Account verwijderen').click();
  await signIn(await popup, 'Sofie Claes');
  // The app's own alert waits until the login is done.
  await answer(page, 'OK');

  popup = page.waitForEvent('popup');
  await button(page, 'Account verwijderen').click();
  await signIn(await popup, 'Sofie Claes');
  await expect(page).toHaveURL(/login|onboarding/);
});

test('a candidate’s new number counts once its code is right', async ({ page, sandbox }) => {
  const emma = sandbox.world.candidate(1001);
  const old = emma.phone;
  await page.emulateMedia({ reducedMotion: 'no-preference' });
  await openAs(page, sandbox, 'Emma Peeters', '/candidate/account/personal-info/mobile');
  await field(page, 'Gsm-nummer').fill('016 22 33 44');
  await expect(field(page, 'Gsm-nummer')).toHaveAccessibleDescription(/Daarvoor hebben we een gsm-nummer nodig/);
  await field(page, 'Gsm-nummer').fill('0470 99 88 77');
  await button(page, 'Code sturen').click();
  await expect(page.getByRole('group').getByRole('textbox').first()).toBeFocused();
  const type = async (code: string) => {
    for (const [index, digit] of [...code].entries())
      await page.getByRole('group').getByRole('textbox').nth(index).fill(digit);
  };
  await type('00000');
  await expect(page.getByText('Deze code klopt niet')).toBeVisible();
  // The next code is there before the alert has faded.
  await page.getByRole('alertdialog').getByRole('button').click();
  expect(emma.phone).toBe(old);
  await type('12345');
  await expect.poll(() => emma.phone).toBe('+32470998877');
});

test('a candidate’s new address counts once its code is right', async ({ page, sandbox }) => {
  const emma = sandbox.world.candidate(1001);
  await openAs(page, sandbox, 'Emma Peeters', '/candidate/account/personal-info/email');
  await field(page, 'E-mailadres').fill('emma@nieuw');
  await expect(page.getByText('Controleer het adres')).toBeVisible();
  await field(page, 'E-mailadres').fill('emma@nieuw.example');
  await button(page, 'Adres wijzigen').click();
  await field(page, 'Code uit de e-mail').fill('999');
  await button(page, 'Adres bevestigen').click();
  await expect(page.getByText('Deze code klopt niet')).toBeVisible();
  expect(emma.email).not.toBe('emma@nieuw.example');
  await button(page, 'E-mail opnieuw sturen').click();
  await expect(page.getByText('De code is onderweg')).toBeVisible();
  await field(page, 'Code uit de e-mail').fill('12345');
  await button(page, 'Adres bevestigen').click();
  await expect.poll(() => emma.email).toBe('emma@nieuw.example');
});

test('a candidate who has not confirmed the address gets the mail again', async ({ page, sandbox }) => {
  sandbox.world.candidate(1001).profile['emailok'] = 'N';
  await openAs(page, sandbox, 'Emma Peeters', '/candidate/account/personal-info/email');
  await button(page, 'E-mail opnieuw sturen').click();
  await expect(page.getByText('De e-mail is onderweg')).toBeVisible();
  expect(sandbox.requests).toContain('candidatesEmailResendEmailVerification');
});

test('a code whose check fails for lack of a connection is typed anew', async ({ page, sandbox }) => {
  await openAs(page, sandbox, 'Emma Peeters', '/candidate/account/personal-info/mobile');
  await field(page, 'Gsm-nummer').fill('0470 99 88 77');
  await button(page, 'Code sturen').click();
  const boxes = page.locator('brx-sms-code-verifier input');
  sandbox.disturb('candidatesPhoneCheckPhoneVerificationForUser', { status: 500 });
  await boxes.first().pressSequentially('12345');
  await answer(page);
  await expect(boxes.last()).toHaveValue('');
  await boxes.first().pressSequentially('12345');
  await expect(page.getByText('Je wijzigingen zijn opgeslagen')).toBeVisible();
  expect(sandbox.world.candidate(1001).phone).toContain('470998877');
});

test('a customer’s new number counts once its code is right', async ({ page, sandbox }) => {
  const sofie = sandbox.world.customer(2001);
  const { profile, phone: oldNumber } = sofie;
  await openAs(page, sandbox, 'Sofie Claes', '/customer/account/personal-info/main');
  await press(page, /^Gsm-nummer/);
  await field(page, 'Gsm-nummer').fill('0470 99 88 77');
  await button(page, 'Opslaan').click();
  const code = field(page, 'Code uit de sms');
  await code.fill('1');
  await button(page, 'Opslaan').click();
  await expect(page.getByText('Deze code klopt niet')).toBeVisible();
  expect(profile['phoneok']).toBe('N');

  await button(page, 'Code sturen').click();
  await expect(code).toHaveValue('');
  // No answer, and what is confirmed is another number.
  const { phone } = sofie;
  Object.assign(sofie, { phone: oldNumber });
  profile['phoneok'] = 'Y';
  sandbox.disturb('customer/trycode', { status: 500 });
  await code.fill('12345');
  await answer(page);
  Object.assign(sofie, { phone });
  profile['phoneok'] = 'N';
  // It serves once, and nobody says that it was right.
  await loseAnswer(page, sandbox, 'customer/trycode');
  await code.fill('12345');
  await expect(page.getByText('+32 470 99 88 77')).toBeVisible();
  expect(profile['phoneok']).toBe('Y');
});

test('a customer’s new address counts once its code is right', async ({ page, sandbox }) => {
  const sofie = sandbox.world.customer(2001);
  await openAs(page, sandbox, 'Sofie Claes', '/customer/account/personal-info/main');
  await press(page, /^E-mailadres/);
  await expect(button(page, 'Adres wijzigen')).toBeHidden();
  await field(page, 'E-mailadres').fill('sofie@nieuw.example');
  await button(page, 'Adres wijzigen').click();
  await button(page, 'E-mail opnieuw sturen').click();
  await field(page, 'Code uit de e-mail').fill('999');
  await button(page, 'Adres bevestigen').click();
  await expect(page.getByText('Deze code klopt niet')).toBeVisible();

  await button(page, 'Adres wijzigen').click();
  // A slip in the last digit can be put right.
  await field(page, 'Code uit de e-mail').fill('12344');
  await page.goBack();
  await button(page, 'Nee').click();
  expect(sofie.email).not.toBe('sofie@nieuw.example');
  await field(page, 'Code uit de e-mail').fill('12345');
  await button(page, 'Adres bevestigen').click();
  await expect(page.getByText('sofie@nieuw.example')).toBeVisible();
});

test('a candidate moves, adds an address to leave from and deletes it', async ({ page, sandbox }) => {
  const { locations } = sandbox.world.dossiers.candidate(1001);
  const before = locations.length;
  await openAs(page, sandbox, 'Emma Peeters', '/candidate/account/personal-info/address');
  const modal = page.locator('brx-geolocation-address-modal');
  const confirm = async () => {
    await modal.locator('#button-next').getByRole('button').click();
    await modal.locator('#button-confirm').getByRole('button').click();
    await expect(modal).toHaveCount(0);
  };
  await page
    .getByRole('button', { name: /Naamsestraat/ })
    .first()
    .click();
  const number = modal.getByTestId('street-number-input').locator('input');
  await number.fill('14');
  sandbox.disturb('candidatesLocationsSaveCandidateOfficialLocation', { status: 500 });
  await modal.locator('#button-next').getByRole('button').click();
  await modal.locator('#button-confirm').getByRole('button').click();
  await answer(page);
  await expect(number).toHaveValue('14');
  await confirm();
  await expect(page.getByRole('button', { name: /Naamsestraat 14/ })).toBeVisible();

  for (const [number, name] of Object.entries({ '12b': 'Bij Noor', '10': 'Bij Pieter' })) {
    await button(page, 'Adres toevoegen').click();
    await page.getByTestId('input-address-search').locator('input').fill(`overpoort gent ${number}`);
    await page
      .getByTestId('input-list')
      .getByRole('button', { name: `Overpoortstraat ${number}` })
      .click();
    await modal.locator('tbx-form-rich-text-input').last().locator('input').fill(name);
    await confirm();
  }
  await press(page, /Bij Noor/);
  await modal.locator('bxs-button.danger').getByRole('button').click();
  await page.getByRole('alertdialog').getByRole('button').last().click();
  await expect(page.getByRole('button', { name: /Bij Noor/ })).toHaveCount(0);
  await expect(page.getByRole('button', { name: /Bij Pieter/ })).toBeVisible();
  expect(locations).toHaveLength(before + 1);
});
