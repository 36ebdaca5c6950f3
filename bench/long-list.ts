import type { Browser } from '@playwright/test';
import { bring } from '../sandbox/world/history';
import type { Candidate } from '../sandbox/world/people';
import type { World } from '../sandbox/world/world';
import { NegoStatus } from '../src/app/core/common/work/nego-status';
import { scrollTo } from './finger';
import { takePhone } from './phone';

export const rows = 300;

export interface LongListVisit {
  /** Milliseconds until all rows stood there. */
  readonly time: number;
  /** The longest that the page stood still while it was scrolled, in milliseconds. */
  readonly longestFrame: number;
}

/** Offers of different jobs are never combined: each has a row of its own. */
export function offerManyJobs(world: World, candidate: Candidate): void {
  const known = world.jobs.ofCandidate(candidate).filter(({ shift }) => !world.jobs.hasBegun(shift));
  for (let count = 0; count < rows; count++)
    bring(world, world.jobs.create(known[count % known.length].job), candidate, NegoStatus.Offered);
}

/** Opens the home of somebody with many things to do and scrolls to the end of the list and back. */
export async function visitLongList(browser: Browser, session: Record<string, string>): Promise<LongListVisit> {
  const { page, devtools } = await takePhone(browser, session);
  await page.goto('https://localhost:4200/candidate/home');
  const appeared = await page.waitForFunction(
    (wanted) => document.querySelectorAll('brx-todo').length >= wanted && performance.now(),
    rows,
    { polling: 'raf' },
  );
  const time = Number(await appeared.jsonValue());
  await page.waitForLoadState('networkidle');

  const scroller = await page.waitForSelector('brx-home-candidate .inner-scroll');
  const unseen = await page.evaluateHandle(() => {
    const waiting = new Set(document.querySelectorAll('brx-todo'));
    const observer = new IntersectionObserver((changes) => {
      for (const { isIntersecting, target } of changes) if (isIntersecting) waiting.delete(target);
    });
    for (const row of waiting) observer.observe(row);
    return waiting;
  });
  const end = await scroller.evaluate(({ scrollHeight, clientHeight }) => scrollHeight - clientHeight);
  const down = await scrollTo(devtools, scroller, 'scrollTop', end);
  const up = await scrollTo(devtools, scroller, 'scrollTop', 0);
  const left = await unseen.evaluate(({ size }) => size);
  if (left) throw new Error(`${left} rows never came into view.`);
  await page.context().close();
  return { time, longestFrame: Math.max(down, up) };
}
