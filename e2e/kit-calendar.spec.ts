import { AxeBuilder } from '@axe-core/playwright';
import { expect, startAt, test } from './journey';

test.beforeEach(({ page, sandbox }) => startAt(page, sandbox, '2026-03-11T09:00:00+01:00'));

for (const brand of ['brellix', 'ferrowa'])
  test(`people of all abilities can use the calendar in ${brand}`, async ({ page }) => {
    await page.goto(`/gallery?section=dates&brand=${brand}&language=fr_FR`);
    await expect(page.locator('bxs-calendar').first()).toBeVisible();
    const { violations } = await new AxeBuilder({ page }).include('main').analyze();
    const serious = violations.filter(({ impact }) => impact === 'serious' || impact === 'critical');
    expect(serious.flatMap(({ id, nodes }) => nodes.map(({ html }) => `${id}: ${html}`))).toEqual([]);
  });

test.describe('by touch', () => {
  test.use({ hasTouch: true });

  test('a swipe turns the week, and chooses no day', async ({ page }) => {
    await page.goto('/gallery?section=dates');
    const strip = page.locator('bxs-calendar').first();
    const box = (await strip.getByRole('grid').boundingBox())!;
    const y = box.y + box.height / 2;
    const finger = await page.context().newCDPSession(page);
    const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', x?: number) =>
      finger.send('Input.dispatchTouchEvent', { type, touchPoints: x === undefined ? [] : [{ x, y }] });

    await touch('touchStart', 300);
    for (const x of [270, 230, 180, 120]) await touch('touchMove', x);
    await touch('touchEnd');
    await expect(page.getByText('Mon Mar 16 2026')).toBeVisible();
    await expect(strip.getByRole('gridcell', { selected: true })).toHaveCount(0);
    await strip.getByRole('button', { name: 'Friday 20 March' }).tap();
    await expect(strip.getByRole('button', { name: 'Friday 20 March, chosen' })).toBeVisible();
  });
});

test('days are chosen by keyboard, over the end of the month', async ({ page }) => {
  await page.goto('/gallery?section=dates');
  const month = page.locator('bxs-calendar').nth(2);
  await month.getByRole('button', { name: 'Thursday 12 March, chosen' }).focus();
  for (const key of ['PageDown', 'Home', 'ArrowUp', 'ArrowRight', 'Enter']) await page.keyboard.press(key);
  await expect(month.getByRole('button', { name: 'Tuesday 31 March, chosen' })).toBeFocused();
  await expect(month.getByText('3 / 5')).toBeVisible();
});
