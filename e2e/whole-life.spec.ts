import type { Page } from '@playwright/test';
import type { Sandbox } from '../sandbox/sandbox';
import { bring } from '../sandbox/world/history';
import type { Country } from '../sandbox/world/places';
import { HireStatus } from '../src/app/core/common/work/hire-status';
import { NegoStatus } from '../src/app/core/common/work/nego-status';
import { answer, expect, openAs, signIn, startAt, test } from './journey';

/**
 * Each kind of work from the idea to the invoice: a company and a candidate who know each other, what their screens
 * offer them, and nothing else. Everybody reads English, so that all countries share their steps.
 */
const lives: Readonly<Record<string, readonly [Couple, ...Step[]]>> = {
  'a job in Belgium': ['BE', makeJob(), apply, offer, accept, work, confirm],
  'a job in France': ['FR', makeJob(), apply, offer, accept, work, confirm],
  'a job in the Netherlands, for the pool alone': ['NL', makeJob({ pool: true }), apply, offer, accept, work, confirm],
  'a job in Germany': ['DE', makeJob(), apply, offer, accept, work, confirm],
  'a job day': ['DE', makeJobDay, apply, offer, accept, sayWhoCame],
  'a contract at once': ['FR', makeJob({ settings: ['Instant contract'] }), signAtOnce, work, confirm],
  'a stand-in': ['BE', makeJob({ settings: ['Instant contract', 'Auto backup'] }), signAtOnce, standIn, work, confirm],
  'a freelance day': ['freelance', makeJob(), apply, offer, accept, handIn, approve],
  'volunteer work': ['volunteer', makeJob(), apply, offer, accept, work, confirm],
  'regular work': ['BE', makeRegularWork, applyForRegularWork, offer, accept, work, confirm],
};

for (const [name, [couple, ...steps]] of Object.entries(lives))
  test(name, async ({ page, sandbox }) => {
    const life = await begin(page, sandbox, couple);
    for (const step of steps) await step(life);
  });

type Couple = Country | 'freelance' | 'volunteer';
type Step = (life: Life) => Promise<void>;

const couples: Readonly<Record<Couple, readonly [company: number, candidate: number]>> = {
  BE: [2001, 1001],
  FR: [2003, 1003],
  NL: [2002, 1006],
  DE: [2005, 1007],
  freelance: [2004, 1004],
  volunteer: [3061, 3040],
};

async function begin(page: Page, sandbox: Sandbox, couple: Couple) {
  await startAt(page, sandbox);
  const { clock, world } = sandbox;
  const [company, candidate] = [world.customer(couples[couple][0]), world.candidate(couples[couple][1])];
  for (const person of world.people) Object.assign(person, { language: 'en' });

  // The neighbours have worked there once, and nothing else has ever happened.
  const { autoBackups, list, meetings, negotiations } = world.jobs;
  const [model] = list;
  for (const records of [list, negotiations, autoBackups, meetings, world.blanketVacancies, world.invoices])
    records.length = 0;
  const [{ subfunction }] = company.company.subfunctions;
  const job = world.jobs.create({
    ...model,
    customer: company,
    subfunction,
    address: company.company.locations[0],
    contract: couple === 'freelance' ? 'Freelance' : 'Interim',
    shifts: [{ ...model.shifts[0], at: clock.day(-30), nr: 1 }],
  });
  const stars = { score1: 4, score2: 5, score3: 5, score4: 4, score5: 5, score: 5, feedback: '' };
  for (const neighbour of world.jobs.matching(job)) {
    const [past] = bring(world, job, neighbour, NegoStatus.Accepted, HireStatus.Paid);
    Object.assign(past.hire!, { byCandidate: stars, byCustomer: stars, isIdentityValidated: true });
  }
  const dossier = world.dossiers.candidate(candidate.id);
  dossier.tax = { ...dossier.tax, taxId: '12345678903' };
  dossier.taxBreaks = [{ isTaxBreakEnabled: true, taxBreakStartDate: clock.day(-30) }];

  const name = ({ firstName, lastName }: typeof company | typeof candidate) => `${firstName} ${lastName}`;
  const life = {
    page,
    sandbox,
    couple,
    candidate: name(candidate),
    /** By its first words: many say next whom they are about. */
    press: (button: string | RegExp) =>
      page
        .getByRole('button', { name: typeof button === 'string' ? new RegExp(`^${button}(?=,|$)`) : button })
        .last()
        .click(),
    check: (label: string | RegExp) => page.getByLabel(label).last().check(),
    sees: (text: string | RegExp) => expect(page.getByText(text).last()).toBeVisible(),
    asCompany: (path = 'home') => openAs(page, sandbox, name(company), `/customer/${path}`),
    asCandidate: (path = 'home'): Promise<void> => openAs(page, sandbox, life.candidate, `/candidate/${path}`),
    async waitUntil(moment: string) {
      clock.stopAt(moment);
      await page.clock.setSystemTime(moment);
    },
  };
  return life;
}
type Life = Awaited<ReturnType<typeof begin>>;

/** To the days, with a job like the one that both remember. */
async function describeWork({ page, couple, press, check, asCompany }: Life, settings: readonly string[] = []) {
  await asCompany();
  await press('Create a job');
  await press('Like an earlier job');
  await page.locator('ion-modal bxs-row button').first().click();
  await check(couple === 'freelance' ? /suits a freelancer/ : /job sheet is still/);
  for (const name of settings) await page.getByRole('switch', { name }).click();
  await press('Continue');
  if (couple === 'volunteer') return;
  if (couple !== 'freelance') await press('Keep the minimum wage');
  if (couple === 'FR') {
    await press('Grounds for appeal');
    await page.getByRole('radio', { name: 'Busy period' }).click();
    await press('Continue');
  }
  await press('Continue');
}

async function sendOut({ page, candidate, press, check, sees }: Life, isForPool = false): Promise<void> {
  await check(/I agree/);
  await press('Continue');
  if (isForPool) {
    await press('Choose from team');
    await page.getByRole('checkbox', { name: candidate }).check();
    await press(/^Invite/);
  } else await press('Invite all possible candidates');
  await sees('Your job is out there');
}

function makeJob({ settings, pool }: { settings?: readonly string[]; pool?: boolean } = {}): Step {
  return async (life) => {
    await describeWork(life, settings);
    const isFreelance = life.couple === 'freelance';
    if (!isFreelance) await life.check(/^Short job/);
    await life.press('Tuesday 10 March');
    await life.press('Continue');
    await life.press('Continue');
    if (isFreelance) await life.press('Continue');
    await sendOut(life, pool);
  };
}

async function makeJobDay(life: Life): Promise<void> {
  const { page, press, check, asCompany } = life;
  await asCompany();
  await press('Create a job');
  await press('A job day');
  await press('Function');
  await page.getByRole('radio', { name: 'Service' }).click();
  await check(/job sheet is still/);
  await page.getByLabel('Description').fill('Come and meet us.');
  await press('Continue');
  await press('Tuesday 10 March');
  await press('Continue');
  await press('Continue');
  await sendOut(life);
}

async function makeRegularWork(life: Life): Promise<void> {
  await describeWork(life);
  await life.check(/^Long job/);
  await life.press(/^End date/);
  await life.press('Friday 27 March');
  await life.press('OK');
  await life.press('Continue');
  await life.press('Continue');
  await sendOut(life);
}

const interest = /I’m interested|I would like to come/;

async function apply({ page, press, sees, asCandidate }: Life): Promise<void> {
  await asCandidate('vacancies');
  await press('See details');
  await press(interest);
  await answer(page, 'Show interest');
  await sees('How good are you at this?');
  await press('3 out of 5 stars');
  await press(interest);
  await sees(/They know you are interested|You are on the list/);
}

async function applyForRegularWork({ page, press, sees, asCandidate }: Life): Promise<void> {
  await asCandidate('notifications');
  await page.getByText('Long-term job near you').first().click();
  await press(interest);
  await answer(page, 'Show interest');
  await sees('They know you are interested');
  await press('Interest');
  await sees('Waiting for an offer');
}

const tickAll = async (page: Page) => {
  for (const box of await page.locator('ion-router-outlet').getByRole('checkbox').all()) await box.check();
};

async function offer({ page, couple, press, sees, asCompany }: Life): Promise<void> {
  const send = /^(Make an offer|Send offer|Send the offer|Send an invitation)/;
  await asCompany();
  await press(/^1 new candidate/);
  await press(send);
  if (couple === 'NL') {
    await page.getByRole('radio', { name: 'No' }).check();
    await press('Save');
  }
  await sees(/The invoice follows later|costs you nothing|no wage to pay/);
  await tickAll(page);
  await press(send);
  await sees(/Your (offer|invitation) is on its way/);
}

async function accept({ page, couple, press, check, sees, asCandidate }: Life): Promise<void> {
  await asCandidate();
  await press(/^(Offer from|Job day at)/);
  const yes = page.getByRole('button', { name: /^Accept/ }).last();
  // The Dutch see on a page of its own what their tax credit does.
  if (couple === 'NL') await press('Accept');
  await expect(yes).toHaveText(couple === 'NL' ? 'Accept (1)' : /^\s*Accept/);
  await tickAll(page);
  await yes.click();
  await answer(page, 'Accept');
  if (couple === 'DE')
    for (const place of ['1/2', '2/2']) {
      await sees(`Safety document ${place}`);
      await check(/I have read/);
      await page.clock.runFor(5000);
      await press('Continue');
    }
  await sees(/The job is yours!|See you at the job day!/);
}

async function signAtOnce({ page, candidate, press, sees, asCandidate }: Life): Promise<void> {
  await asCandidate('vacancies');
  await press('See details');
  await press('Sign at once');
  await press(/^Sign at once \(1\)/);
  const popup = page.waitForEvent('popup');
  await answer(page, 'Accept');
  await signIn(await popup, candidate);
  await sees('The job is yours!');
}

/** The person who was to come is ill, and a neighbour who takes last-minute jobs comes instead. */
async function standIn(life: Life): Promise<void> {
  const { page, press, sees, sandbox, asCandidate } = life;
  sandbox.world.dossiers.candidate(1002).hasAutoBackup = true;
  await asCandidate('planning');
  await press(/^Tuesday 10 March/);
  await press('Waiter');
  await press('Cancel the job');
  await answer(page, 'Yes, cancel it');
  await press('Reason');
  await page.getByText('I am ill').click();
  await press('Send');
  await expect(page).toHaveURL('/candidate/home');
  life.candidate = 'Karim Benali';
  await life.asCandidate();
  await press(/^Step in for somebody/);
  await press('Accept');
  await sees('The job is yours!');
}

async function work({ page, press, sees, asCandidate, waitUntil }: Life): Promise<void> {
  await waitUntil('2026-03-10T08:00+01:00');
  await asCandidate();
  await press(/^Clock in/);
  await press('Start job');
  await sees('You are working');
  await waitUntil('2026-03-10T17:05+01:00');
  await press(/^You are working/);
  await press('End job');
  await answer(page, 'Yes, clock out');
  await sees(/How was/);
}

async function confirm({ page, couple, press, sees, asCompany }: Life): Promise<void> {
  await asCompany();
  await press(/^Confirm the hours/);
  await press('Confirm');
  await sees('Hours confirmed');
  const [price] = /€[\d,]+\.\d\d/.exec(await page.locator('brx-success').innerText()) ?? [];
  await asCompany('account/company-info/invoices');
  await sees(couple === 'volunteer' ? 'All paid, thank you' : price!);
}

async function sayWhoCame({ page, press, sees, asCompany, asCandidate, waitUntil }: Life): Promise<void> {
  await waitUntil('2026-03-10T17:05+01:00');
  await asCompany();
  await press(/^How was the job day/);
  await press('Present');
  await answer(page, 'Yes');
  await asCandidate();
  await sees(/How was/);
}

async function handIn({ press, sees, asCandidate, waitUntil }: Life): Promise<void> {
  await waitUntil('2026-03-10T17:05+01:00');
  await asCandidate();
  await press(/^Confirm your hours/);
  await press('Confirm');
  await sees('Nothing right now');
}

async function approve({ page, press, sees, asCompany }: Life): Promise<void> {
  await asCompany();
  await press(/^Check the hours/);
  await press('Approve');
  await expect(page).toHaveURL('/customer/home');
  await asCompany('account/company-info/invoices');
  await sees('€216.00');
}
