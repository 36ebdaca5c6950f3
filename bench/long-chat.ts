import type { Browser } from '@playwright/test';
import type { Candidate, Customer } from '../sandbox/world/people';
import type { World } from '../sandbox/world/world';
import { longestFrame, scrollTo } from './finger';
import type { LongListVisit } from './long-list';
import { takePhone } from './phone';

export const conversations = 500;
const messages = 2000;

/** Somebody who talks to many, and to one of them every day. */
export function talkForYears(world: World, customer: Customer): readonly Candidate[] {
  const residents = world.candidates.filter(({ isExtra, country }) => isExtra && country === customer.country);
  const people = Array.from({ length: conversations }, (_, index) => ({ ...residents[index % residents.length], id: 12000 + index })); // prettier-ignore
  world.people.push(...people);
  const now = world.clock.now().getTime();
  const say = (candidate: (typeof people)[number], index: number, hoursAgo: number) =>
    world.messages.push({
      id: world.newId(),
      customer,
      candidate,
      sender: index % 3 ? customer : candidate,
      content: `${index}. Kun je zaterdag een half uur vroeger beginnen? ${'Er komt een groep. '.repeat(index % 4)}`,
      sent: new Date(now - hoursAgo * 3_600_000),
      seen: true,
      hiddenFrom: new Set(),
    });
  for (const [index, candidate] of people.entries()) say(candidate, index, 10 + index);
  for (let index = 0; index < messages - 1; index++) say(people[0], index, (messages - index) * 5);
  return people;
}

/** Opens a long list of conversations, scrolls through it, opens one that is long itself, reads a part of it and writes. */
export async function visitChat(browser: Browser, session: Record<string, string>): Promise<LongListVisit> {
  const { page, devtools } = await takePhone(browser, session);
  await page.goto('https://localhost:4200/customer/chat');
  const rows = page.locator('brx-chat bxs-swipe-row');
  await rows.first().waitFor();
  const time = await page.evaluate(() => performance.now());
  await page.waitForLoadState('networkidle');

  const list = await page.waitForSelector('brx-chat .inner-scroll');
  const findEnd = () => list.evaluate(({ scrollHeight, clientHeight }) => scrollHeight - clientHeight);
  let down = 0;
  // The list grows while somebody comes to its end.
  for (let end = await findEnd(), before = -1; end !== before; before = end, end = await findEnd())
    down = Math.max(down, await scrollTo(devtools, list, 'scrollTop', end));
  const up = await scrollTo(devtools, list, 'scrollTop', 0);

  await rows.locator('bxs-row').getByRole('button').first().tap();
  const balloons = page.locator('brx-chat-messages .balloon');
  await balloons.last().waitFor();
  await page.waitForLoadState('networkidle');
  const talk = await page.waitForSelector('brx-chat-detail .inner-scroll');
  const back = await scrollTo(devtools, talk, 'scrollTop', -20_000);
  const writing = await longestFrame(page, () =>
    page.locator('brx-chat-footer textarea').pressSequentially('Tot straks', { delay: 150 }),
  );
  await page.context().close();
  return { time, longestFrame: Math.max(down, up, back, writing) };
}
