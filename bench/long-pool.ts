import type { Browser } from '@playwright/test';
import type { Candidate, Customer } from '../sandbox/world/people';
import type { World } from '../sandbox/world/world';
import { longestFrame, scrollTo } from './finger';
import type { LongListVisit } from './long-list';
import { takePhone } from './phone';

export const members = 300;

/** Of all kinds, with and without papers, and a few who may not work. */
export function fillPool(world: World, customer: Customer): readonly Candidate[] {
  const residents = world.candidates.filter(({ isExtra, country }) => isExtra && country === customer.country);
  const people = Array.from({ length: members }, (_, index) => ({ ...residents[index % residents.length], id: 9000 + index })); // prettier-ignore
  world.people.push(...people);
  world.dossiers.customer(customer.id).pool = people.map(({ id }, index) => ({
    candidateId: id,
    type: (['Favorite', 'Favorite', 'Payroll', 'Potential'] as const)[index % 4],
    labelIds: [1 + (index % 2)],
  }));
  return people;
}

/** Opens a long pool, scrolls through all of it, finds somebody by three letters and changes between kinds of people. */
export async function visitPool(browser: Browser, session: Record<string, string>): Promise<LongListVisit> {
  const { page, devtools } = await takePhone(browser, session);
  await page.goto('https://localhost:4200/customer/pool');
  const rows = page.locator('brx-customer-pool-list bxs-swipe-row');
  await rows.first().waitFor();
  const time = await page.evaluate(() => performance.now());
  await page.waitForLoadState('networkidle');

  const search = page.getByRole('searchbox');
  const letters = await longestFrame(page, async () => {
    await search.pressSequentially('mae', { delay: 150 });
    await page.waitForFunction(() => {
      const names = [...document.querySelectorAll('brx-customer-pool-list .title')];
      return names.length > 0 && names.every(({ textContent }) => textContent.includes('Mae'));
    });
    await search.fill('');
    await rows.getByText('Anna').first().waitFor();
  });
  const kinds = await longestFrame(page, async () => {
    const pills = page.locator('brx-shared-pool-type-pill-filters bxs-pill');
    for (const place of [1, 2, 3, 0]) {
      await pills.nth(place).tap();
      await page.waitForTimeout(400);
    }
  });

  const scroller = await page.waitForSelector('brx-customer-pool .inner-scroll');
  // What nobody has seen yet is only reckoned, so the end moves until somebody is there.
  const findEnd = () => scroller.evaluate(({ scrollHeight, clientHeight }) => scrollHeight - clientHeight);
  let down = 0;
  for (let end = await findEnd(), before = -1; end !== before; before = end, end = await findEnd())
    down = Math.max(down, await scrollTo(devtools, scroller, 'scrollTop', end));
  const up = await scrollTo(devtools, scroller, 'scrollTop', 0);
  const afterwards = await longestFrame(page, async () => {
    await search.pressSequentially('mae', { delay: 150 });
    await page.waitForTimeout(1000);
  });
  await page.context().close();
  return { time, longestFrame: Math.max(letters, kinds, down, up, afterwards) };
}
