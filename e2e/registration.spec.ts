import type { Page } from '@playwright/test';
import { answer, expect, loseAnswer, press, test } from './journey';
import { asOnPhone } from './phone';
import { RegistrationWizard } from './registration-wizard';

/** Nothing breaks the line within the word. */
const isKnown = /There is an account with this e-\S?mail address already/;

/** A German customer answers all that comes before the code. */
async function askForCode(wizard: RegistrationWizard): Promise<void> {
  await wizard.start('Customer', 'DE');
  await wizard.tick('termsDE');
  await wizard.tick('privacyDE', 'gdprDE');
  await wizard.type({ email: 'boss@example.com' });
  await wizard.type({ phonenumber: '0171 3920999' });
}

test('the slides lead to the first question, and a reload before any answer to the login page', async ({ page }) => {
  await page.goto('/');
  await page.getByRole('radio', { name: 'Belgium' }).check();
  await page.getByRole('radio', { name: 'English' }).check();
  await page.getByRole('button', { name: 'Continue' }).last().click();
  await page.getByRole('radio', { name: 'I want to work' }).check();
  await page.getByRole('button', { name: 'Continue' }).last().click();
  await press(page, 'Skip');
  await page.getByTestId('btnRegister').click();
  await expect(new RegistrationWizard(page).question('Our terms')).toBeVisible();
  await page.reload();
  await expect(page.locator('#goRegistrationButton')).toBeVisible();

  await page.goto('/registercountryselect');
  await new RegistrationWizard(page).choose('rdobe', 'en_BE');
  await expect(page.locator('#goRegistrationButton')).toBeVisible();
});

test('newcomers who choose another language and go back read the roles in it', async ({ page }) => {
  const wizard = new RegistrationWizard(page);
  await page.goto('/registerdomainselect');
  await wizard.choose('rdoCandidate');
  await page.locator('#rdonl').check();
  await page.locator('#nl_NL').check();
  await wizard.back();
  await expect(page.getByRole('radio', { name: 'Ik wil werken' })).toBeVisible();
});

test('a Belgian student makes an account, and is told beside the field what is wrong', async ({ page, sandbox }) => {
  const wizard = new RegistrationWizard(page);
  await wizard.start('Candidate', 'BE');
  await wizard.tick('termsBE');
  await wizard.tick('privacyBE');
  await wizard.type({ firstname: 'Nina', lastname: 'Wouters' });

  await wizard.type({ email: 'emma@example.com', emailcheck: 'emma@example.com' });
  await wizard.acknowledge(isKnown);
  await expect(page.locator('#email input')).toHaveValue('emma@example.com');
  await expect(page.getByRole('alert')).toContainText(isKnown);
  await wizard.type({ email: 'nina@example.com', emailcheck: 'nina@example.com' });
  await wizard.choosePassword();

  await wizard.type({ phonenumber: '0470 00 01 01' });
  await wizard.acknowledge('There is an account with this number already');
  await wizard.type({ phonenumber: '0470 12 34 56' });
  await wizard.enterCode('99999');
  await wizard.acknowledge('Invalid code');
  await wizard.enterCode();

  // The browser's field takes two digits for the whole year.
  await page.locator('#dateofbirth input').fill('0012-01-01');
  await page.locator('#dateofbirth input').blur();
  await expect(page.getByRole('alert')).toContainText('15th birthday');
  // The date still stands there once the field is left.
  const lookOf = async (date: string) => {
    await page.locator('#dateofbirth input').fill(date);
    await page.locator('#dateofbirth input').blur();
    return (await page.locator('#dateofbirth').screenshot({ animations: 'disabled' })).toString('base64');
  };
  expect(await lookOf('2001-10-23')).not.toBe(await lookOf('2004-05-06'));
  await wizard.next();
  await wizard.confirmAddress('overpoort gent 12');

  await wizard.choose('isStudent-Y');
  await expect(wizard.question('Do you have an invitation code?')).toBeVisible();
  await wizard.back();
  await expect(wizard.question('Are you a student?')).toBeVisible();
  await wizard.next();
  // The address got an account elsewhere meanwhile.
  const karim = sandbox.world.candidate(1002);
  const { email } = karim;
  karim.email = 'nina@example.com';
  await wizard.choose('code-N');
  await wizard.acknowledge(isKnown);
  karim.email = email;
  // The account is made, but nobody says so.
  await loseAnswer(page, sandbox, 'candidates/register');
  await wizard.next();

  await wizard.arrive('candidate');
  expect(sandbox.world.candidates.at(-1)).toMatchObject({ firstName: 'Nina', birthday: '2004-05-06', country: 'BE' });
});

test('a Dutch candidate tells how long the inviting employer knows them', async ({ page, sandbox }) => {
  const wizard = new RegistrationWizard(page);
  await wizard.start('Candidate', 'NL');
  await wizard.introduce('NL', '06 12 34 56 78', { callingname: 'Nien' });
  await wizard.confirmAddress('damrak amsterdam 1');

  await page.locator('#code-Y').check();
  await expect(page.getByText('Check the code, then you can go on')).toBeVisible();
  await page.locator('#inviteCode input').fill('NOBODY1');
  await page.getByRole('button', { name: 'Check the code' }).last().click();
  await wizard.acknowledge('This invitation no longer works');
  await page.locator('#inviteCode input').fill('RUB2002');
  await page.getByRole('button', { name: 'Check the code' }).last().click();
  await wizard.acknowledge('You join the pool of this company');
  await wizard.next();

  await page.locator('#workhistory-Y').check();
  await expect(page.getByText('Fill in the weeks for at least one function')).toBeVisible();
  await page.getByTestId('weeks-311').fill('12');
  await page.getByTestId('weeks-311').blur();
  const sent = page.waitForRequest('**/candidates/register');
  await wizard.next();
  expect((await sent).postDataJSON().referral).toEqual({
    referralCode: 'RUB2002',
    workHistory: [{ subfunctionId: 311, weeks: 12 }],
  });
  await wizard.arrive('candidate');
  const { id: candidateId } = sandbox.world.candidates.at(-1)!;
  expect(sandbox.world.dossiers.customer(2002).pool).toContainEqual(expect.objectContaining({ candidateId }));
});

test('a German student counts the days of this year', async ({ page }) => {
  const wizard = new RegistrationWizard(page);
  await wizard.start('Candidate', 'DE');
  await wizard.choose('isStudent-N');
  const refusal = page.getByRole('alertdialog');
  await press(refusal, 'Cancel');
  await wizard.introduceGermanStudent('0171 3920999');
  await wizard.confirmAddress('hohe köln 3');

  await wizard.chooseNationality('Belgium');
  await wizard.back();
  await expect(wizard.question('What is your nationality?')).toBeVisible();
  await wizard.next();
  await page.locator('#candidate-worklog-no').check();
  await page.getByTestId('candidate-worklog-amount').fill('70');
  await page.getByTestId('candidate-worklog-amount').blur();
  await page.getByTestId('candidate-worklog-hours').fill('8');
  await page.getByTestId('candidate-worklog-hours').blur();
  await wizard.next();
  // The line breaks right after the account is made: the next screen can't be fetched then.
  await expect(wizard.question('Do you have an invitation code?')).toBeVisible();
  await page.route('**/*.js', (route) => route.abort());
  const sent = page.waitForRequest('**/candidates/register');
  await wizard.choose('code-N');
  expect((await sent).postDataJSON()).toMatchObject({
    statute: 'Student',
    nationality: 'BE',
    worklog: { isBrellixOnlyEmployer: false, counterOthers: 70, hoursPlannedNextWeek: 8, intention: true },
  });
  await expect(page).toHaveURL('/welcomecandidate');
  await page.unroute('**/*.js');
  await wizard.arrive('candidate');
});

test('a German customer corrects the phone number, and logs in with the new account', async ({ page, sandbox }) => {
  const wizard = new RegistrationWizard(page);
  await page.addInitScript(() => localStorage.setItem('USER_notFirstTime', 'true'));
  await askForCode(wizard);
  await wizard.enterCode();
  await expect(wizard.question('Do you have an invitation code?')).toBeVisible();

  // Another number needs a code of its own.
  await wizard.back();
  await wizard.back();
  // Enter goes on without leaving the field.
  const sent = page.waitForRequest(/sendsmscode/);
  const phone = page.locator('#phonenumber input:visible');
  await phone.fill('0171 3920888');
  await phone.press('Enter');
  expect((await sent).postData()).toContain('+49 171 3920888');
  await expect(wizard.question('Which code did you get?')).toBeVisible();
  await expect(wizard.nextButton).toBeDisabled();
  await wizard.enterCode();

  await wizard.choose('code-N');
  await wizard.pick('title', 'Ms');
  await wizard.type({ firstname: 'Britta', lastname: 'Kraus' });
  await wizard.type({ enterprisenumber: '12345678901' });
  await wizard.choosePassword();
  await page.locator('#ciename input').fill('Kraus Bäckerei GmbH');
  await wizard.choose('sameasciename-Y');
  await wizard.pick('cietypename', 'GmbH');
  // The account is made, but nobody says so, and no further screen can be fetched.
  await loseAnswer(page, sandbox, 'startcust/register');
  await page.route('**/*.js', (route) => route.abort());
  const failed = page.waitForEvent('requestfailed', (request) => request.url().endsWith('.js'));
  await wizard.next();
  await failed;
  await expect(page.locator('#login_Button_customer')).toBeVisible();
  await page.unroute('**/*.js');
  await press(page, 'Log in as a company');
  await page.getByLabel('E-mail').fill('boss@example.com');
  await wizard.arrive('customer', 'boss@example.com');
  expect(sandbox.world.customers.at(-1)).toMatchObject({
    phone: '1713920888',
    company: { name: 'Kraus Bäckerei GmbH' },
  });
});

test('a reload and a failure keep the answers, and no secret is stored meanwhile', async ({ page, sandbox }) => {
  const wizard = new RegistrationWizard(page);
  await asOnPhone(page);
  const follow = (code: string) =>
    page.evaluate((url) => window.happen('appUrlOpen', { url }), `brellix://invitefriend-${code}`);
  await page.addInitScript(() => localStorage.setItem('USER_notFirstTime', 'true'));
  await page.goto('/');
  await follow('EMM1001');
  await page.locator('#goRegistrationButton').getByRole('button').click();
  await wizard.choose('rdoCandidate');
  await wizard.choose('rdobe', 'en_BE');
  await wizard.introduce('BE', '0470 12 34 56');
  await expect(wizard.question('Where do you live?')).toBeVisible();
  const kept = await page.evaluate(() => JSON.stringify({ ...localStorage, ...sessionStorage }));
  expect(kept).toContain('nina@example.com');
  expect(kept).not.toMatch(/Welcome-1|12345/);

  // The login page speaks the languages of other countries, too.
  await page.evaluate(() => localStorage.setItem('language', 'en_NL'));
  await page.goto('/');
  await expect(wizard.question('Where do you live?')).toBeVisible();
  await wizard.back();
  await expect(page.locator('#dateofbirth input')).toHaveValue('2004-05-06');
  await wizard.next();
  await wizard.confirmAddress('overpoort gent 12');
  await wizard.choose('isStudent-Y');
  const code = page.locator('#inviteCode input');
  await expect(code).toHaveValue('EMM1001');
  // Another link comes while the question stands there.
  await follow('KAR1002');
  await expect(code).toHaveValue('KAR1002');
  await wizard.choose('code-N');
  await expect(page.getByLabel('Password', { exact: true })).toBeVisible();
  for (const question of ['Do you have an invitation code?', 'Are you a student?', 'Where do you live?']) {
    await wizard.back();
    await expect(wizard.question(question)).toBeVisible();
  }
  for (const step of ['next', 'confirm']) await page.locator(`#button-${step}`).getByRole('button').click();
  await wizard.choose('isStudent-Y');
  await wizard.choose('code-N');
  sandbox.disturb('candidatesRegistrationVerifyPassword', { status: 500 });
  await wizard.choosePassword();
  await wizard.acknowledge('That didn’t work');
  await wizard.next();

  await page.route('**/candidates/register', (route) => route.fulfill({ status: 500 }), { times: 1 });
  await wizard.enterCode();
  await wizard.acknowledge('That didn’t work');
  const sent = page.waitForRequest('**/candidates/register');
  await press(page, 'Check the code');
  expect((await sent).postDataJSON()).not.toHaveProperty('referralCode');
  await expect(page).toHaveURL('/welcomecandidate');
  expect(sandbox.world.candidates.at(-1)).toMatchObject({ country: 'BE', firstName: 'Nina', birthday: '2004-05-06' });
});

test('the next person at this phone is asked before they read who has begun here', async ({ page }) => {
  const wizard = new RegistrationWizard(page);
  await page.addInitScript(() => localStorage.setItem('USER_notFirstTime', 'true'));
  await wizard.start('Candidate', 'BE');
  await wizard.introduce('BE', '0470 12 34 56');
  await expect(wizard.question('Where do you live?')).toBeVisible();

  const later = await page.context().newPage();
  await later.goto('/');
  await expect(later.getByRole('alertdialog')).toContainText('Go on as Nina?');
  await answer(later, 'Yes, go on');
  await expect(new RegistrationWizard(later).question('Where do you live?')).toBeVisible();

  const other = await page.context().newPage();
  await other.goto('/');
  await answer(other, 'No, start anew');
  await expect(other.locator('#login_Button_candidate')).toBeVisible();
  await other.reload();
  await expect(other.locator('#login_Button_candidate')).toBeVisible();
});

test('a reload at the question for the code sends no second one', async ({ page, sandbox }) => {
  const wizard = new RegistrationWizard(page);
  // The first reload comes before its answer.
  sandbox.disturb('startcand/sendsmscode', { delay: 5000 });
  await askForCode(wizard);
  const question = wizard.question('Which code did you get?');
  await expect(question).toBeVisible();
  const messages = () => sandbox.requests.filter((request) => /sms/i.test(request));
  await expect.poll(messages).toHaveLength(1);
  for (let reloads = 0; reloads < 2; reloads++) {
    await page.reload();
    await expect(question).toBeVisible();
  }
  await page.waitForLoadState('networkidle');
  expect(messages()).toHaveLength(1);
});

test('a French candidate learns how to become a freelancer', async ({ page, sandbox }) => {
  const wizard = new RegistrationWizard(page);
  await wizard.start('Candidate', 'FR');
  await wizard.introduce('FR', '06 12 34 56 78');
  await wizard.confirmAddress('richelieu paris 3');
  await wizard.choose('isStudent-N');
  await wizard.choose('isFreelance-N');
  await page.locator('#hasFreelanceIntention-Y').check();
  await press(page, 'How to start');
  await press(page, 'Close');
  await wizard.next();
  await wizard.choose('code-N');
  await wizard.arrive('candidate');
  expect(sandbox.world.candidates.at(-1)).toMatchObject({ brand: 'ferrowa', intentions: ['Interim', 'Freelance'] });
});

test('a company that only the partner bank knows registers inside the bank’s app', async ({ page, sandbox }) => {
  await page.goto('/sandbox/bank?customer=new&language=en');
  const app = await (await page.locator('iframe').elementHandle()).contentFrame();
  const wizard = new RegistrationWizard(app!);
  await wizard.tick('terms');
  const phone = app!.locator('#phonenumber input');
  await expect(phone).toHaveValue('+32 470 00 02 99');
  // The token of the bank has served already.
  await press(page, 'Open jobs');
  await app!.evaluate(() => location.reload());
  await wizard.tick('terms');
  await expect(phone).toHaveValue('+32 470 00 02 99');
  await wizard.next();
  await wizard.enterCode();
  await expect(app!.locator('#ciename input')).toHaveValue('Bakkerij De Korenbloem BV');
  await app!.locator('#sameasciename-N').check();
  const before = sandbox.world.customers.length;
  // The account is made, but nobody says so.
  await loseAnswer(page, sandbox, 'startcust/ravolaregister');
  await wizard.type({ commercialname: 'De Korenbloem' });
  await expect(app!.getByRole('navigation')).toBeVisible();
  expect(sandbox.world.customers.at(-1)).toMatchObject({ company: { name: 'De Korenbloem' } });
  expect(sandbox.world.customers).toHaveLength(before + 1);
});

for (const { country, phonenumber, number, wrong, reason, right, form } of [
  {
    country: 'BE',
    phonenumber: '0470 12 34 56',
    number: 'vatno',
    wrong: '0999000128',
    reason: 'This VAT number doesn’t exist',
    right: '0999000129',
    form: 'BV',
  },
  {
    country: 'NL',
    phonenumber: '06 12 34 56 78',
    number: 'enterprisenumber',
    wrong: '1234567',
    reason: 'a KvK number has eight digits',
    right: '12345678',
    form: 'B.V.',
  },
  {
    country: 'FR',
    phonenumber: '06 12 34 56 78',
    number: 'enterprisenumber',
    wrong: '73282932000075',
    reason: 'a SIRET number has 14 digits',
    right: '73282932000074',
    form: 'SAS',
  },
])
  test(`a customer in ${country} corrects the company’s number, and comes home`, async ({ page, sandbox }) => {
    const wizard = new RegistrationWizard(page);
    await wizard.start('Customer', country);
    await wizard.introduceCompany(country, phonenumber);
    await page.locator(`#${number} input`).fill(wrong);
    await page.locator(`#${number} input`).blur();
    await expect(page.getByRole('alert')).toContainText(reason);
    await wizard.type({ [number]: right });
    await wizard.nameCompany(form);
    expect(sandbox.world.customers.at(-1)).toMatchObject({ country, company: { name: 'Maes & Co' } });
    if (country === 'BE') expect(sandbox.world.customers.at(-1)!.company.vatNumber).toBe('BE-0999.000.129');
  });

test.describe('Somebody who has signed in and has no account here yet', () => {
  const login = { id: 90_001, brand: 'brellix', email: 'noor@example.com', password: 'Welcome-1' } as const;

  async function signIn(page: Page, button: string): Promise<void> {
    await press(page, button);
    await page.getByLabel('E-mail').fill(login.email);
    await page.getByLabel('Password').fill(login.password);
    await page.getByRole('button', { name: 'Sign in', exact: true }).click();
  }

  for (const { role, button } of [
    { role: 'candidate', button: 'Log in to work' },
    { role: 'customer', button: 'Log in as a company' },
  ] as const)
    test(`registers as a ${role} without choosing a password`, async ({ page, sandbox }) => {
      sandbox.world.newcomers.push({ ...login, role, ...(role === 'candidate' && { knownPhone: '470123456' }) });
      await page.addInitScript(() => localStorage.setItem('USER_notFirstTime', 'true'));
      await page.goto('/');
      await signIn(page, button);

      const wizard = new RegistrationWizard(page);
      await wizard.choose('rdobe', 'en_BE');
      // A new start must not look for the home of somebody who has none yet.
      await expect(wizard.question('Our terms')).toBeVisible();
      await page.goto('/');
      await wizard.choose('rdobe', 'en_BE');
      await wizard.tick('termsBE');
      await wizard.tick('privacyBE');
      if (role === 'candidate') {
        await wizard.type({ firstname: 'Noor', lastname: 'Smets' });
        await expect(page.locator('#email input')).toBeDisabled();
        await wizard.next();
      }
      if (role === 'customer') await wizard.type({ phonenumber: '0470 12 34 56' });
      else {
        // Another brand knows the number, but nobody has proved yet that it is theirs.
        await expect(page.locator('#phonenumber input')).toBeDisabled();
        await wizard.next();
        await expect.poll(() => sandbox.requests).toContain('candidatesRegistrationStartPhoneVerification');
      }
      await wizard.enterCode();
      // What is answered stays, at the same address as at a new start.
      const next = wizard.question(role === 'candidate' ? 'When were you born?' : 'Do you have an invitation code?');
      for (const start of [() => page.reload(), () => page.goto('/')]) {
        await expect(next).toBeVisible();
        await start();
      }
      await expect(next).toBeVisible();
      if (role === 'candidate') {
        await wizard.type({ dateofbirth: '2004-05-06' });
        await wizard.confirmAddress('overpoort gent 12');
        await wizard.choose('isStudent-Y');
      }
      await wizard.choose('code-N');
      if (role === 'candidate') {
        // The account is made, only the token for it comes later.
        await page.route('**/oauth/token', (route) => route.abort(), { times: 1 });
        // The code by SMS is never kept.
        await wizard.enterCode();
      }
      if (role === 'customer') {
        await wizard.pick('title', 'Ms');
        await wizard.type({ firstname: 'Noor', lastname: 'Smets' });
        await wizard.type({ vatno: '0999000129' });
        await page.locator('#ciename input').fill('Smets BV');
        await wizard.choose('sameasciename-Y');
        await wizard.pick('cietypename', 'BV');
        await loseAnswer(page, sandbox, 'startcust/register');
        await wizard.next();
      }
      await expect(page).toHaveURL(`/welcome${role}`);
      await page.getByRole('button', { name: 'Continue' }).last().click();
      await expect(page).toHaveURL(`/${role}/home`);
      expect(sandbox.world.people.at(-1)).toMatchObject({ id: login.id, role, email: login.email });
    });

  test('finds what a link opens after registering on a phone', async ({ page, sandbox }) => {
    sandbox.world.newcomers.push({ ...login, role: 'customer' });
    await page.addInitScript(() => localStorage.setItem('USER_notFirstTime', 'true'));
    await page.goto('/');
    await signIn(page, 'Log in as a company');
    const wizard = new RegistrationWizard(page);
    await expect(page.locator('#rdobe')).toBeVisible();
    await asOnPhone(page);
    await page.goto('/');
    await wizard.choose('rdobe', 'en_BE');
    await wizard.tick('termsBE');
    await wizard.tick('privacyBE');
    await wizard.type({ phonenumber: '0470 12 34 56' });
    await wizard.enterCode();
    await wizard.choose('code-N');
    await wizard.pick('title', 'Ms');
    await wizard.type({ firstname: 'Noor', lastname: 'Smets' });
    await wizard.type({ vatno: '0999000129' });
    await page.locator('#ciename input').fill('Smets BV');
    await wizard.choose('sameasciename-Y');
    await wizard.pick('cietypename', 'BV');
    await wizard.next();
    await page.getByRole('button', { name: 'Continue' }).last().click();
    await expect(page).toHaveURL('/customer/home');
    await page.evaluate(() => window.happen('appUrlOpen', { url: 'brellix://settings-phone' }));
    await expect(page).toHaveURL('/customer/account/personal-info/mobile');
  });

  test('can sign in with another account instead', async ({ page, sandbox }) => {
    sandbox.world.newcomers.push({ ...login, role: 'candidate' });
    await page.addInitScript(() => localStorage.setItem('USER_notFirstTime', 'true'));
    await page.goto('/');
    await signIn(page, 'Log in to work');
    await page.getByText('Do you have an account?').getByRole('button').click();
    await press(page, 'Log in to work');
    await expect(page.getByLabel('E-mail')).toBeVisible();
  });
});
