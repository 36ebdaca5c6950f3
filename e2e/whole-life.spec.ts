import type { Page } from '@playwright/test';
import type { Sandbox } from '../sandbox/sandbox';
import { bring } from '../sandbox/world/history';
import type { Country } from '../sandbox/world/places';
import { HireStatus } from '../src/app/core/common/work/hire-status';
import { NegoStatus } from '../src/app/core/common/work/nego-status';
import { answer, expect, signIn, test } from './journey';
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

/**
 * Each kind of work from the idea to the invoice: a company and a candidate who know each other, what their screens
 * offer them, and nothing else. Everybody reads English, so that all countries share their steps.
 */
const lives: Readonly<Record<string, readonly [Couple, ...Step[]]>> = {
  'a job in Belgium': ['BE', makeJob(), apply, offer, accept, workADay, confirm],
  'a job in France': ['FR', makeJob(), apply, offer, accept, workADay, confirm],
  'a job in the Netherlands, for the pool alone': [
    'NL',
    makeJob({ pool: true }),
    apply,
    offerInTheNetherlands,
    accept,
    workADay,
    confirm,
  ],
  'a job in Germany': ['DE', makeJob(), apply, offer, accept, workADay, confirm],
  'a job day': ['DE', makeJobDay, apply, offer, accept, sayWhoCame],
  'a contract at once': ['FR', makeJob({ settings: ['Instant contract'] }), signAtOnce, workADay, confirm],
  'a stand-in': [
    'BE',
    makeJob({ settings: ['Instant contract', 'Auto backup'] }),
    signAtOnce,
    standIn,
    workADay,
    confirm,
  ],
  'a freelance day': ['freelance', makeJob(), apply, offer, accept, accountForDay],
  'volunteer work': ['volunteer', makeJob(), apply, offer, accept, workADay, confirm],
  'regular work': ['BE', makeRegularWork, applyForRegularWork, offer, accept, workADay, confirm],
};

for (const [name, [couple, ...steps]] of Object.entries(lives))
  test(name, async ({ page, sandbox }) => {
    const life = await begin(page, sandbox, couple);
    for (const step of steps) await step(life);
  });

type Couple = Country | 'freelance' | 'volunteer';
type Step = (life: Life) => Promise<unknown>;

const couples: Readonly<Record<Couple, readonly [company: number, candidate: number]>> = {
  BE: [2001, 1001],
  FR: [2003, 1003],
  NL: [2002, 1006],
  DE: [2005, 1007],
  freelance: [2004, 1004],
  volunteer: [3061, 3040],
};

async function begin(page: Page, sandbox: Sandbox, couple: Couple) {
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

  const [companyName, candidateName] = [company, candidate].map(
    ({ firstName, lastName }) => `${firstName} ${lastName}`,
  );
  const { country } = company;
  const work = couple === 'freelance' || couple === 'volunteer' ? couple : 'temp';
  return liveAs(page, sandbox, { country, work, company: companyName, candidate: candidateName });
}

function makeJob({ settings, pool }: { settings?: readonly string[]; pool?: boolean } = {}): Step {
  return async (life) => {
    await copyJob(life);
    await agreeOnWork(life, settings);
    await chooseDay(life, 'Tuesday 10 March');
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
  await copyJob(life);
  await agreeOnWork(life);
  await life.check(/^Long job/);
  await life.press(/^End date/);
  await life.press('Friday 27 March');
  await life.press('OK');
  await life.press('Continue');
  await life.press('Continue');
  await sendOut(life);
}

async function applyForRegularWork({ page, press, sees, asCandidate }: Life): Promise<void> {
  await asCandidate('notifications');
  await page.getByText('Long-term job near you').first().click();
  await press('I’m interested');
  await answer(page, 'Show interest');
  await sees('They know you are interested');
  await press('Interest');
  await sees('Waiting for an offer');
}

/** A company that pays afterwards can make somebody its top worker. */
async function offerInTheNetherlands(life: Life): Promise<void> {
  await offer(life, async ({ page, press }) => {
    await page.getByRole('radio', { name: 'No' }).check();
    await press('Save');
  });
}

async function accept(life: Life): Promise<void> {
  const { page, country, press, check, sees, asCandidate } = life;
  await asCandidate();
  await press(/^(Offer from|Job day at)/);
  const yes = page.getByRole('button', { name: /^Accept/ }).last();
  // The Dutch see on a page of its own what their tax credit does.
  if (country === 'NL') await press('Accept');
  await expect(yes).toHaveText(country === 'NL' ? 'Accept (1)' : /^\s*Accept/);
  await tickAll(life);
  await yes.click();
  await answer(page, 'Accept');
  if (country === 'DE')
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

async function confirm({ page, work, press, sees, asCompany }: Life): Promise<void> {
  await asCompany();
  await press(/^Confirm the hours/);
  await press('Confirm');
  await sees('Hours confirmed');
  const [price] = /€[\d,]+\.\d\d/.exec(await page.locator('brx-success').innerText()) ?? [];
  await asCompany('account/company-info/invoices');
  await sees(work === 'volunteer' ? 'All paid, thank you' : price!);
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

async function accountForDay(life: Life): Promise<void> {
  await handIn(life);
  await life.asCompany('account/company-info/invoices');
  await life.sees('€216.00');
}
