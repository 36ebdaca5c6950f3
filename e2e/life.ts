import type { Page } from '@playwright/test';
import type { Sandbox } from '../sandbox/sandbox';
import type { Country } from '../sandbox/world/places';
import { answer, expect, openAs } from './journey';

interface Couple {
  readonly country: Country;
  readonly work?: 'temp' | 'freelance' | 'volunteer';
  readonly company: string;
  readonly candidate: string;
}

/** A company and a candidate, and what their screens offer them. Both read English, so that all countries share steps. */
export type Life = ReturnType<typeof liveAs>;

export function liveAs(page: Page, sandbox: Sandbox, { work = 'temp', ...couple }: Couple) {
  const life = {
    page,
    sandbox,
    work,
    ...couple,
    /** By its first words: many say next whom they are about. */
    press: (button: string | RegExp) =>
      page
        .getByRole('button', { name: typeof button === 'string' ? new RegExp(`^${button}(?=,|$)`) : button })
        .last()
        .click(),
    check: (label: string | RegExp) => page.getByLabel(label).last().check(),
    sees: (text: string | RegExp) => expect(page.getByText(text).last()).toBeVisible(),
    asCompany: (path = 'home') => openAs(page, sandbox, couple.company, `/customer/${path}`),
    asCandidate: (path = 'home'): Promise<void> => openAs(page, sandbox, life.candidate, `/candidate/${path}`),
    async waitUntil(moment: string) {
      sandbox.clock.stopAt(moment);
      await page.clock.setSystemTime(moment);
    },
  };
  return life;
}

/** The first page of a job that is like the latest one. */
export async function copyJob({ page, press, asCompany }: Life): Promise<void> {
  await asCompany();
  await press('Create a job');
  await press('Like an earlier job');
  await page.locator('ion-modal bxs-row button').first().click();
}

/** From there to the days. */
export async function agreeOnWork(life: Life, settings: readonly string[] = []): Promise<void> {
  const { page, work, country, press, check } = life;
  await check(work === 'freelance' ? /suits a freelancer/ : /job sheet is still/);
  for (const name of settings) await page.getByRole('switch', { name }).click();
  await press('Continue');
  if (work === 'volunteer') return;
  if (work === 'temp') await press('Keep the minimum wage');
  if (work === 'temp' && country === 'FR') {
    await press('Reason for hiring');
    await page.getByRole('radio', { name: 'Busy period' }).click();
    await press('Continue');
  }
  await press('Continue');
}

export async function chooseDay({ work, press, check, sees }: Life, day: string): Promise<void> {
  if (work !== 'freelance') await check(/^Short job/);
  await press(day);
  await press('Continue');
  await press('Continue');
  if (work !== 'freelance') return;
  // What may be paid comes from the server: until then a press leads nowhere.
  await sees('Recommended for');
  await press('Continue');
}

/** To everybody, or to the candidate alone. */
export async function sendOut({ page, candidate, press, check, sees }: Life, isForPool = false): Promise<void> {
  await check(/I agree/);
  await press('Continue');
  if (isForPool) {
    await press('Choose from team');
    await page.getByRole('checkbox', { name: candidate }).check();
    await press(/^Invite/);
  } else await press('Invite all possible candidates');
  await sees('Your job is out there');
}

const interest = /I’m interested|I would like to come/;

/** Who has never done such work says first how good they are at it. */
export async function apply({ page, press, sees, asCandidate }: Life, isNew = true): Promise<void> {
  await asCandidate('vacancies');
  await press('See details');
  await press(interest);
  await answer(page, 'Show interest');
  if (isNew) {
    await sees('How good are you at this?');
    await press('3 out of 5 stars');
    await press(interest);
  }
  await sees(/They know you are interested|You are on the list/);
}

/** Some companies are asked more before they see what the offer means. */
export async function offer(life: Life, settle?: (life: Life) => Promise<void>): Promise<void> {
  const { press, sees, asCompany } = life;
  const send = /^(Make an offer|Send offer|Send the offer|Send an invitation)/;
  await asCompany();
  await press(/^1 new candidate/);
  await press(send);
  await settle?.(life);
  await sees(/The invoice follows later|costs you nothing|no wage to pay/);
  await tickAll(life);
  await press(send);
  await sees(/Your (offer|invitation) is on its way/);
}

export async function tickAll({ page }: Life): Promise<void> {
  for (const box of await page.locator('ion-router-outlet').getByRole('checkbox').all()) await box.check();
}

/** From clocking in to going home. */
export async function workADay({ page, press, sees, asCandidate, waitUntil }: Life, day = '2026-03-10'): Promise<void> {
  await waitUntil(`${day}T08:00+01:00`);
  await asCandidate();
  await press(/^Clock in/);
  await press('Start job');
  await sees('You are working');
  await waitUntil(`${day}T17:05+01:00`);
  await press(/^You are working/);
  await press('End job');
  await answer(page, 'Yes, clock out');
  await sees(/How was/);
}

/** Freelancers account for the day themselves. */
export async function handIn({ page, press, sees, asCandidate, asCompany, waitUntil }: Life, day = '2026-03-10') {
  await waitUntil(`${day}T17:05+01:00`);
  await asCandidate();
  await press(/^Confirm your hours/);
  await press('Confirm');
  await sees('Nothing right now');
  await asCompany();
  await press(/^Check the hours/);
  await press('Approve');
  await expect(page).toHaveURL('/customer/home');
}
