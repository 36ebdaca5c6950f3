import type { Frame, Page } from '@playwright/test';
import { expect } from './journey';

type Texts = Readonly<Record<string, string>>;

/** Answers the questions of the registration as a newcomer does. Fields go by the names that they are sent under. */
export class RegistrationWizard {
  constructor(private readonly page: Page | Frame) {}

  async start(role: 'Candidate' | 'Customer', country: string): Promise<void> {
    // France has a brand of its own.
    await this.page.goto(`/registerdomainselect${country === 'FR' ? '?brand=ferrowa' : ''}`);
    await this.choose(`rdo${role}`);
    await this.choose(`rdo${country.toLowerCase()}`, `en_${country}`);
  }

  /** The way on from the screen on top. */
  get nextButton() {
    return this.page.locator('#btnnext:visible').last().getByRole('button');
  }

  next(): Promise<void> {
    return this.nextButton.click();
  }

  back(): Promise<void> {
    return this.page.getByTestId('back-button').locator('visible=true').last().click();
  }

  /** The question on screen. */
  question(text: string) {
    return this.page.getByRole('heading', { name: text, exact: true });
  }

  async type(answers: Texts): Promise<void> {
    for (const [field, text] of Object.entries(answers)) await this.page.locator(`#${field} input:visible`).fill(text);
    await this.next();
  }

  async tick(...fields: readonly string[]): Promise<void> {
    for (const field of fields) await this.page.locator(`#${field} input:visible`).check();
    await this.next();
  }

  async choose(...options: readonly string[]): Promise<void> {
    for (const option of options) await this.page.locator(`[id="${option}"]:visible`).check();
    await this.next();
  }

  async pick(field: string, name: string): Promise<void> {
    await this.page.locator(`#btn${field}:visible`).click();
    const list = this.page.locator('ion-modal');
    await list.getByText(name, { exact: true }).click();
    await expect(list).toHaveCount(0);
  }

  async choosePassword(): Promise<void> {
    await this.page.getByLabel('Password', { exact: true }).fill('Welcome-1');
    await this.next();
  }

  async enterCode(digits = '12345'): Promise<void> {
    const box = this.page.locator('brx-sms-code-verifier:visible input').first();
    await box.click();
    // The last digit has it checked.
    await box.pressSequentially(digits);
  }

  async confirmAddress(text: string): Promise<void> {
    await this.page.getByTestId('input-address-search').locator('input').fill(text);
    await this.page.getByTestId('input-list').getByRole('button').first().click();
    await this.page.locator('#button-next').getByRole('button').click();
    await this.page.locator('#button-confirm').getByRole('button').click();
  }

  /** Closes an alert that says this. */
  async acknowledge(text: string | RegExp): Promise<void> {
    const alert = this.page.getByRole('alertdialog');
    await expect(alert).toContainText(text);
    await alert.getByRole('button', { name: 'OK' }).click();
    await expect(alert).toHaveCount(0);
  }

  /** Signs in with the account that is just made, and comes home. */
  async arrive(role: 'candidate' | 'customer', email = 'nina@example.com'): Promise<void> {
    if (role === 'candidate') await this.page.locator('#btnLogin').getByRole('button').click();
    const signIn = this.page.getByRole('button', { name: 'Sign in', exact: true });
    await signIn.waitFor();
    await expect(this.page.getByLabel('E-mail')).toHaveValue(email);
    await this.page.getByLabel('Password').fill('Welcome-1');
    await signIn.click();
    await this.page.waitForURL(`/${role}/home`);
    await expect(this.page.getByRole('navigation').getByRole('button').first()).toBeVisible();
  }

  /** What every country asks of a company, up to its number. */
  async introduceCompany(country: string, phonenumber: string): Promise<void> {
    await this.tick(`terms${country}`);
    await this.tick(`privacy${country}`, ...(country === 'DE' ? ['gdprDE'] : []));
    await this.type({ email: 'boss@example.com' });
    await this.type({ phonenumber });
    await this.enterCode();
    await this.choose('code-N');
    await this.pick('title', 'Mr');
    await this.type({ firstname: 'Bart', lastname: 'Maes' });
  }

  /** The rest, and home. */
  async nameCompany(form: string): Promise<void> {
    await this.choosePassword();
    await this.page.locator('#ciename input').fill('Maes & Co');
    await this.choose('sameasciename-Y');
    await this.pick('cietypename', form);
    await this.next();
    await this.arrive('customer', 'boss@example.com');
  }

  /** Up to the address, as elsewhere. */
  async introduceGermanStudent(phonenumber: string): Promise<void> {
    await this.choose('isStudent-Y');
    await this.tick('termsDE');
    await this.tick('privacyDE', 'gdprDE');
    await this.tick('idrequired');
    await this.type({ firstname: 'Nina', lastname: 'Wouters' });
    await this.type({ email: 'nina@example.com', emailcheck: 'nina@example.com' });
    await this.choosePassword();
    await this.pick('countryphone', 'Germany');
    await this.type({ phonenumber });
    await this.enterCode();
    await this.type({ dateofbirth: '2004-05-06' });
  }

  async chooseNationality(name: string): Promise<void> {
    await this.page.locator('#candidate-worklog-nationality').click();
    await this.page.locator('ion-modal').getByText(name, { exact: true }).click();
    await expect(this.page.locator('ion-modal')).toHaveCount(0);
    await this.next();
  }

  /** What every country asks of a candidate, up to the address. */
  async introduce(country: string, phonenumber: string, names: Texts = {}): Promise<void> {
    await this.tick(`terms${country}`);
    await this.tick(`privacy${country}`);
    await this.type({ firstname: 'Nina', lastname: 'Wouters', ...names });
    await this.type({ email: 'nina@example.com', emailcheck: 'nina@example.com' });
    await this.choosePassword();
    await this.type({ phonenumber });
    await this.enterCode();
    await this.type({ dateofbirth: '2004-05-06' });
  }
}
