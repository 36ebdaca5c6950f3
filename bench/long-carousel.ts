import type { Browser } from '@playwright/test';
import { bring } from '../sandbox/world/history';
import { subfunctions } from '../sandbox/world/functions';
import type { Candidate } from '../sandbox/world/people';
import type { World } from '../sandbox/world/world';
import { scrollTo } from './finger';
import type { LongListVisit } from './long-list';
import { takePhone } from './phone';
import { JobType } from '../src/app/core/common/work/job-kinds';

export const invitations = 300;
/** So many cards somebody leafs through, and back. */
const leafed = 20;

/** Like work at the same customer shares a card, so no two of these are alike. */
export function inviteToManyJobs(world: World, candidate: Candidate): void {
  const known = world.jobs.ofCandidate(candidate).find(({ shift }) => !world.jobs.hasBegun(shift))!.job;
  const customers = [...new Set(world.jobs.list.map(({ customer }) => customer))];
  const kinds = [JobType.Normal, JobType.Jobday].flatMap((type) =>
    subfunctions.flatMap((subfunction) => customers.map((customer) => ({ type, subfunction, customer }))),
  );
  for (const kind of kinds.slice(0, invitations)) bring(world, world.jobs.create({ ...known, ...kind }), candidate);
}

/** Opens the vacancies of somebody with many invitations and leafs through them. */
export async function visitCarousel(browser: Browser, session: Record<string, string>): Promise<LongListVisit> {
  const { page, devtools } = await takePhone(browser, session);
  await page.goto('https://localhost:4200/candidate/vacancies');
  const appeared = await page.waitForFunction(
    (count) =>
      document.querySelector('brx-vacancies-candidate-carousel nav')?.textContent.includes(count) && performance.now(),
    `/ ${invitations}`,
    { polling: 'raf' },
  );
  const time = Number(await appeared.jsonValue());
  await page.waitForLoadState('networkidle');

  const slides = await page.waitForSelector('brx-vacancies-candidate-carousel ul');
  const width = await slides.evaluate(({ children }) => children[1].getBoundingClientRect().x - children[0].getBoundingClientRect().x); // prettier-ignore
  const on = await scrollTo(devtools, slides, 'scrollLeft', leafed * width);
  const back = await scrollTo(devtools, slides, 'scrollLeft', 0);
  await page.context().close();
  return { time, longestFrame: Math.max(on, back) };
}
