import type { CDPSession, ElementHandle, Page } from '@playwright/test';

/** At most so many milliseconds between two frames while somebody scrolls. */
export const frameGoal = 50;

const mostFlicks = 200;
const flicks = {
  scrollTop: [
    { x: 195, y: 700 },
    { x: 195, y: 200 },
  ],
  scrollLeft: [
    { x: 320, y: 420 },
    { x: 70, y: 420 },
  ],
};

/** Flicks a thumb over the screen until the list has come so far. Gives the longest frame, in milliseconds. */
export async function scrollTo(
  devtools: CDPSession,
  scroller: ElementHandle<Element>,
  side: keyof typeof flicks,
  goal: number,
): Promise<number> {
  const page = (await scroller.ownerFrame())!.page();
  const isOnward = goal > (await scroller.evaluate((list, name) => list[name], side));
  // The end may come nearer meanwhile: how high rows are that nobody has seen is a guess.
  const findRest = () =>
    scroller.evaluate(
      (list, [name, wanted, isForward]) => {
        const end = name === 'scrollTop' ? list.scrollHeight - list.clientHeight : list.scrollWidth - list.clientWidth;
        return isForward ? Math.min(wanted, end) - list[name] : list[name] - wanted;
      },
      [side, goal, isOnward] as const,
    );
  const [from, to] = isOnward ? flicks[side] : flicks[side].toReversed();
  return longestFrame(page, async () => {
    for (let count = 0; (await findRest()) > 1; count++) {
      if (count === mostFlicks) throw new Error('The list does not scroll.');
      await flick(devtools, from, to);
    }
  });
}

type Point = Readonly<Record<'x' | 'y', number>>;

async function flick(devtools: CDPSession, from: Point, to: Point): Promise<void> {
  const steps = 10;
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', ...touchPoints: Point[]) =>
    devtools.send('Input.dispatchTouchEvent', { type, touchPoints });
  const between = (step: number, axis: 'x' | 'y') => from[axis] + ((to[axis] - from[axis]) * step) / steps;
  await touch('touchStart', from);
  for (let step = 1; step <= steps; step++) await touch('touchMove', { x: between(step, 'x'), y: between(step, 'y') });
  await touch('touchEnd');
  await new Promise((done) => setTimeout(done, 400));
}

/** The longest that the page stands still meanwhile, in milliseconds. */
export async function longestFrame(page: Page, act: () => Promise<void>): Promise<number> {
  const frames = await page.evaluateHandle(() => {
    const seen = { longest: 0, isOver: false };
    void (async () => {
      let last = await new Promise<number>(requestAnimationFrame);
      while (!seen.isOver) {
        const now = await new Promise<number>(requestAnimationFrame);
        seen.longest = Math.max(seen.longest, now - last);
        last = now;
      }
    })();
    return seen;
  });
  await act();
  return frames.evaluate((seen) => {
    seen.isOver = true;
    return seen.longest;
  });
}
