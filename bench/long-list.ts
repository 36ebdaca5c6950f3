import type { Browser, CDPSession, ElementHandle } from '@playwright/test';
import { bring } from '../sandbox/world/history';
import type { Candidate } from '../sandbox/world/people';
import type { World } from '../sandbox/world/world';
import { NegoStatus } from '../src/app/core/common/nego-status';
import { takePhone } from './phone';

export const rows = 300;
/** At most so many milliseconds between two frames while somebody scrolls. */
export const frameGoal = 50;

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
  const down = await scroll(devtools, scroller, { from: 700, to: 200 });
  const up = await scroll(devtools, scroller, { from: 200, to: 700 });
  const left = await unseen.evaluate(({ size }) => size);
  if (left) throw new Error(`${left} rows never came into view.`);
  await page.context().close();
  return { time, longestFrame: Math.max(down, up) };
}

/** Flicks a thumb over the screen until the list can't go further that way. Gives the longest frame. */
async function scroll(devtools: CDPSession, scroller: ElementHandle, { from, to }: { from: number; to: number }) {
  let isThere = false;
  const watching = scroller
    .evaluate(async (node, isDown) => {
      const list = node as Element;
      let longest = 0;
      let last = await new Promise<number>(requestAnimationFrame);
      while (isDown ? list.scrollHeight - list.clientHeight - list.scrollTop > 1 : list.scrollTop > 0) {
        const now = await new Promise<number>(requestAnimationFrame);
        longest = Math.max(longest, now - last);
        last = now;
      }
      return longest;
    }, from > to)
    .finally(() => (isThere = true));
  for (let count = 0; !isThere; count++) {
    if (count === 200) throw new Error('The list does not scroll.');
    await flick(devtools, from, to);
  }
  return watching;
}

async function flick(devtools: CDPSession, from: number, to: number): Promise<void> {
  const steps = 10;
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', ...touchPoints: { x: number; y: number }[]) =>
    devtools.send('Input.dispatchTouchEvent', { type, touchPoints });
  await touch('touchStart', { x: 195, y: from });
  for (let step = 1; step <= steps; step++)
    await touch('touchMove', { x: 195, y: from + ((to - from) * step) / steps });
  await touch('touchEnd');
  await new Promise((done) => setTimeout(done, 400));
}
