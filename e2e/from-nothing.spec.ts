import type { Locator, Page } from '@playwright/test';
import { expect, picture, signIn, test } from './journey';
import {
  agreeOnWork,
  apply,
  chooseDay,
  copyJob,
  handIn,
  type Life,
  liveAs,
  offer,
  sendOut,
  tickAll,
  workADay,
} from './life';
import { RegistrationWizard } from './registration-wizard';

/**
 * A company and a candidate who are new here: they register, do what their homes ask for, find each other, work and
 * pay, and then do it once more. Nothing is given to them, and nobody else helps.
 */
const lands = {
  'in Belgium': {
    country: 'BE',
    phones: ['0470 12 34 56', '0470 12 34 57'],
    number: { vatno: '0999000129' },
    form: 'BV',
    home: 'wetstraat brussel 12',
    iban: 'BE68539007547034',
    nationality: 'Belgium',
    nationalNumber: '04.05.06-124.38',
  },
  'in the Netherlands': {
    country: 'NL',
    phones: ['06 12 34 56 78', '06 12 34 56 79'],
    number: { enterprisenumber: '12345678' },
    form: 'B.V.',
    home: 'damrak amsterdam 1',
    iban: 'NL91ABNA0417164300',
    nationality: 'Netherlands',
    nationalNumber: '123456782',
  },
  'in Germany': {
    country: 'DE',
    phones: ['0171 3920999', '0171 3920888'],
    number: { enterprisenumber: '12345678901' },
    form: 'GmbH',
    home: 'hohe köln 3',
    iban: 'DE89370400440532013000',
    bic: 'DEMODEFF',
    nationality: 'Germany',
  },
  'in France': {
    country: 'FR',
    phones: ['06 12 34 56 78', '06 12 34 56 79'],
    number: { enterprisenumber: '73282932000074' },
    form: 'SAS',
    home: 'mercière lyon 3',
    iban: 'FR7630006000011234567890189',
    bic: 'DEMOFRPP',
    nationality: 'France',
  },
} as const satisfies Readonly<Record<string, Land>>;

interface Land {
  readonly country: Life['country'];
  readonly phones: readonly [company: string, candidate: string];
  readonly number: Readonly<Record<string, string>>;
  /** Of the company. */
  readonly form: string;
  readonly home: string;
  readonly iban: string;
  readonly bic?: string;
  readonly nationality: string;
  readonly nationalNumber?: string;
}
type Newcomers = Life & { readonly land: Land; readonly wizard: RegistrationWizard };

const lives: Readonly<Record<string, Land & { readonly work?: 'freelance' }>> = {
  ...lands,
  'as a freelancer': { ...lands['in France'], work: 'freelance' },
};

for (const [name, { work, ...land }] of Object.entries(lives))
  test(`from nothing to the first pay ${name}`, async ({ page, sandbox }) => {
    // Two registrations and two jobs.
    test.setTimeout(300_000);
    const { invoices, jobs } = sandbox.world;
    for (const records of [jobs.list, jobs.negotiations, jobs.meetings, invoices]) records.length = 0;
    const people = { company: 'Bart Maes', candidate: 'Nina Wouters' };
    const wizard = new RegistrationWizard(page);
    const life: Newcomers = { ...liveAs(page, sandbox, { ...people, ...land, work }), land, wizard };
    page.on('popup', (popup) => void answerPopup(popup, life));

    await registerCompany(life);
    await getReadyToHire(life);
    await makeFirstJob(life);
    await agreeOnWork(life);
    await chooseDay(life, 'Tuesday 10 March');
    await sendOut(life);
    await registerCandidate(life);
    await getReadyToWork(life);
    await apply(life);
    await offer(life);
    await accept(life);
    await doTheWork(life, '2026-03-10');
    if (land.country === 'NL') await allowDebits(life);
    await pay(life, ['2026-03-17', '2026-03-24']);

    await copyJob(life);
    await agreeOnWork(life);
    await chooseDay(life, 'Thursday 26 March');
    await sendOut(life);
    await apply(life, false);
    await offer(life);
    await accept(life, false);
    await doTheWork(life, '2026-03-26', false);
    await pay(life, ['2026-04-02', '2026-04-09']);
  });

/** A second login for what matters, or the mandate for the bank. */
async function answerPopup(popup: Page, { page, company, candidate }: Life): Promise<void> {
  await popup.waitForURL(/authorize|mandates/);
  if (popup.url().includes('authorize'))
    return signIn(popup, new URL(page.url()).pathname.startsWith('/customer') ? company : candidate);
  await popup.getByRole('button', { name: 'Sign' }).click();
  await popup.getByText('You can close this page').waitFor();
  await popup.close();
}

async function registerCompany({ land, wizard }: Newcomers): Promise<void> {
  await wizard.start('Customer', land.country);
  await wizard.introduceCompany(land.country, land.phones[0]);
  await wizard.type(land.number);
  await wizard.nameCompany(land.form);
}

async function getReadyToHire(life: Newcomers): Promise<void> {
  const { page, work, press, sees, asCompany, waitUntil } = life;
  if (work === 'freelance') {
    await asCompany('account/company-info/functions');
    await press(/^Who do you hire/);
    await page.getByRole('radio', { name: 'Freelancers', exact: true }).click();
    await press('Save');
    await asCompany();
  }
  await completeProfile(life);
  if (work === 'temp') {
    await sees('We are having a look');
    await waitUntil('2026-03-09T16:30+01:00');
    await asCompany();
    await completeProfile(life);
  }
  await sees('Your company is ready');
  await press('Close');
}

/** The Dutch say so with their account. Freelancers are paid by a mandate, all others by transfer. */
async function allowDebits({ page, land, press, sees, asCompany }: Newcomers): Promise<void> {
  await asCompany('account/company-info/company');
  await page.getByRole('textbox', { name: 'IBAN' }).fill(land.iban);
  await page.getByLabel('Yes, collect my invoices').check();
  await press('Save');
  await sees('Your changes are saved');
}

async function getReadyToWork(life: Newcomers): Promise<void> {
  await completeProfile(life);
  await life.sees('You’re ready to work!');
  // The number of a business is checked by hand.
  await life.waitUntil('2026-03-09T19:00+01:00');
}

/** Does what the home asks for. */
async function completeProfile(life: Newcomers): Promise<void> {
  const { page, press } = life;
  await press(/^\d Complete your profile/);
  const rows = page.locator('brx-missing-information li strong');
  await rows.first().waitFor();
  for (const name of await rows.allInnerTexts()) {
    await press(new RegExp(`^${name}`));
    await tasks[name](life);
    await expect(rows.getByText(name, { exact: true })).toHaveCount(0);
  }
}

const upload = (place: Page | Locator, side = 0) =>
  place.locator('input[type=file]').nth(side).setInputFiles(picture());

async function pickDay({ page, press }: Life, field: RegExp, year: string): Promise<void> {
  await press(field);
  await page.getByLabel('Year', { exact: true }).selectOption(year);
  await page.getByRole('gridcell', { name: /^\S+ 20 / }).click();
  await press('Done');
}

async function chooseFrom({ page, press }: Life, row: string, name: string): Promise<void> {
  await press(row);
  const list = page.locator('ion-modal.show-modal');
  await list.getByText(name, { exact: true }).click();
  await expect(list).toHaveCount(0);
}

/** By their names on the list. */
const tasks: Readonly<Record<string, (life: Newcomers) => Promise<void>>> = {
  async 'Opening hours'({ press }) {
    for (const day of ['Monday', 'Tuesday', 'Wednesday', 'Thursday', 'Friday']) await press(day);
    await press('Save');
  },
  async 'Payment method'({ page, company, land, press, sees, asCompany }) {
    await page.getByLabel('Account holder').fill(company);
    await page.getByRole('textbox', { name: 'IBAN' }).fill(land.iban);
    await press('Confirm');
    const signed = page.waitForEvent('popup').then((popup) => popup.waitForEvent('close'));
    await press('Sign the mandate');
    await signed;
    await press('I have signed');
    await sees('Paid from this account');
    await asCompany('home/missing-information');
  },
  async 'Job sheets'(life) {
    await life.press('Continue');
    await chooseWork(life);
    await life.press('Speciality');
    await life.page.getByRole('radio', { name: 'Waiter' }).click();
    await expect(life.page.getByRole('heading', { name: 'Speciality' })).toHaveCount(0);
    await goThrough(life, 'All done');
    await life.press('Continue');
  },
  async 'Sign your job sheets'(life) {
    await life.press('Sign');
    await goThrough(life, 'Is it really you?');
    await life.press('Continue');
    await life.sees('Job sheet signed');
    await life.press('Back');
  },

  async Identity(life) {
    const { page, land, press } = life;
    const { country, nationality, nationalNumber } = land;
    if (country !== 'DE') {
      await press('Upload pictures');
      await upload(page);
      await upload(page, 1);
      await press('Continue');
    }
    await page.getByLabel('Document number').fill('592-1234567-89');
    if (nationalNumber) await page.getByRole('textbox', { name: /^(National number|BSN)/ }).fill(nationalNumber);
    await page.getByRole('textbox', { name: 'Place of birth' }).fill('Leuven');
    await chooseFrom(life, 'Country of birth', nationality);
    await chooseFrom(life, 'Nationality', nationality);
    if (country === 'FR') await pickDay(life, /^Issued on/, '2024');
    if (country !== 'DE') await pickDay(life, /^Valid until/, '2030');
    await press('Save');
  },
  async 'Bank account'({ page, work, candidate, land, press, sees }) {
    if (land.country !== 'DE') {
      await press('Add a picture');
      await upload(page.locator('ion-modal').last());
      await press('Continue');
    }
    await sees('We pay your wages into this account');
    // Freelancers have one for their fees, too.
    if (work === 'freelance') await upload(page.locator('brx-upload-photo-or-file').last());
    const fields = { 'Account holder': candidate, 'Name of the bank': 'Demo Bank', IBAN: land.iban, BIC: land.bic };
    for (const [name, text] of Object.entries(fields))
      for (const field of await page.getByRole('textbox', { name }).all()) await field.fill(text ?? '');
    await press('Save');
  },
  async 'SIRET number'({ page, press }) {
    await page.getByRole('textbox', { name: 'SIRET number' }).fill('99900012900018');
    await press('Save');
    await upload(page.locator('brx-upload-photo-or-file'));
    await press('Save');
  },
  async 'BSN declaration'({ page, press }) {
    await upload(page);
    await press('Save');
  },
};

async function chooseWork({ page, press }: Life): Promise<void> {
  await press('Function');
  await page.getByRole('radio', { name: 'Service' }).click();
}

/** Through steps that ask for a yes and little more, up to the one of that name. */
async function goThrough({ page }: Life, last: string): Promise<void> {
  const dialog = page.getByRole('dialog').last();
  const step = page.locator('ion-modal').last();
  for (let name = ''; ;) {
    await expect.poll(async () => (await dialog.getAttribute('aria-label')) || name).not.toBe(name);
    name = (await dialog.getAttribute('aria-label'))!;
    if (name === last) return;
    await expect(step.locator('[aria-busy=true]')).toHaveCount(0);
    // Nobody needs a doctor first.
    const answer = step.getByRole('radio', { name: name === 'Sign the job sheet' ? 'Yes' : 'No', exact: true });
    if (await answer.isVisible()) await answer.check();
    for (const promise of await step.getByRole('checkbox', { name: /only do the work|is true/ }).all())
      await promise.check();
    await step.getByRole('button', { name: /^Continue/ }).click();
  }
}

async function makeFirstJob(life: Newcomers): Promise<void> {
  await life.press('Create a job');
  await life.press('A new job');
  await chooseWork(life);
  await life.page.getByLabel('Description').fill('You serve our guests.');
}

async function registerCandidate({ page, land, work, wizard }: Newcomers): Promise<void> {
  const { country, home, phones } = land;
  await page.evaluate(() => localStorage.clear());
  await wizard.start('Candidate', country);
  if (country === 'DE') await wizard.introduceGermanStudent(phones[1]);
  else await wizard.introduce(country, phones[1], { ...(country === 'NL' && { callingname: 'Nina' }) });
  await wizard.confirmAddress(home);
  if (country === 'DE') {
    await wizard.chooseNationality('Germany');
    for (const question of ['Do you work only with us this year?', 'Will you stay below 70 days?']) {
      await page.getByRole('group', { name: question }).getByRole('radio', { name: 'Yes' }).check();
      await wizard.next();
    }
  }
  if (country === 'BE') await wizard.choose('isStudent-Y');
  if (country === 'FR') {
    await wizard.choose('isStudent-N');
    await wizard.choose(`isFreelance-${work === 'freelance' ? 'Y' : 'N'}`);
    if (work !== 'freelance') await wizard.choose('hasFreelanceIntention-N');
  }
  await wizard.choose('code-N');
  await wizard.arrive('candidate');
}

/** Who accepts the first job is told more and asked for more, and each country has its own steps. */
async function accept(life: Newcomers, isNew = true): Promise<void> {
  const { page, country, press, sees, asCandidate } = life;
  await asCandidate();
  await press(/^Offer from/);
  await sees('Offer received');
  await tickAll(life);
  await press(/^Accept/);
  if (country === 'NL') {
    // What a tax credit does is told once.
    if (isNew) await press('Accept');
    await sees('I agree with this contract');
    await tickAll(life);
    await press(/^Accept \(1\)/);
  }
  const end = page.getByText('The job is yours!');
  const step = page.locator('ion-modal, ion-alert').last();
  const goOn = step.getByRole('button', { name: /^(Continue|Accept)/ }).last();
  for (;;) {
    await expect(step.locator('[aria-busy=true]')).toHaveCount(0);
    await expect(goOn.or(end).last()).toBeVisible();
    if (await end.isVisible()) return;
    const taxId = step.getByRole('textbox', { name: 'Tax ID' });
    if (await taxId.isVisible()) await taxId.fill('12345678903');
    for (const box of await page.locator('ion-modal').getByRole('checkbox').all()) await box.check();
    // A document has to stand there for a moment, and counts its seconds.
    await expect(goOn).toBeEnabled();
    const before = await step.innerText();
    await goOn.click();
    // A step that has gone has no text, and must not be waited for.
    await expect.poll(async () => (await step.allInnerTexts()).at(0)).not.toBe(before);
  }
}

async function doTheWork(life: Newcomers, day: string, isNew = true): Promise<void> {
  const { page, work, press, sees, asCompany } = life;
  if (work === 'freelance') return handIn(life, day);
  await workADay(life, day);
  await press(/^How was/);
  await giveStars(page);
  await press('Send');
  await sees('You earned');

  await asCompany();
  await press(/^Confirm the hours/);
  if (isNew) {
    await page.getByLabel('I have seen an identity document').check();
    await press('Continue');
    await giveStars(page);
    await page.getByLabel('Please give your remarks').fill('Quick and kind.');
  }
  await press('Confirm');
  await sees('Hours confirmed');
}

async function giveStars(page: Page): Promise<void> {
  const best = page.getByRole('button', { name: '5 out of 5 stars' });
  await expect(best).toHaveCount(5);
  for (const star of await best.all()) await star.click();
}

/** The candidate gets the money after a week. After two the bank collects the invoice, if the company has allowed it. */
async function pay(life: Newcomers, [paid, due]: readonly [string, string]): Promise<void> {
  const { country, work, press, sees, asCandidate, asCompany, waitUntil } = life;
  await waitUntil(`${paid}T18:00+01:00`);
  await asCandidate();
  await press(/^Notifications/);
  await sees('Your money is on its way');
  await waitUntil(`${due}T18:00+01:00`);
  await asCompany('account/company-info/invoices');
  await sees(country === 'NL' || work === 'freelance' ? 'All paid, thank you' : 'Still to pay');
}
