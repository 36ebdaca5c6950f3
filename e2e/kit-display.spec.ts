import { findBrokenRules } from './barriers';
import { expect, press, test } from './journey';

const sections = [
  'icons',
  'tags',
  'rows',
  'people',
  'messages',
  'showcase',
  'waiting',
  'animations',
  'buttons',
  'fields',
  'choices',
  'upload',
  'form',
  'money',
  'lists',
  'widgets',
  'formats',
  'display',
  'profile',
  'promotions',
  'success',
  'shift-times',
  'function-rating',
  'qualities',
  'schedules',
  'days',
  'vacancy-forms',
  'rosters',
];

for (const section of sections)
  test(`people of all abilities can use what the gallery shows under ${section}`, async ({ page }) => {
    for (const brand of ['brellix', 'ferrowa']) {
      await page.goto(`/gallery?section=${section}&brand=${brand}&language=de_DE`);
      await expect(page.locator('bxs-specimen').first()).toBeVisible();
      expect(await findBrokenRules(page, '.body'), brand).toEqual([]);
    }
  });

test('promotions move with a dot and with a swipe', async ({ page }) => {
  await page.goto('/gallery?section=showcase');
  const carousel = page.locator('bxs-showcase-tile-carousel');
  await press(carousel, 'Show card 2');
  await expect(carousel.getByText('Invite a friend')).toBeInViewport({ ratio: 1 });
  await press(carousel, 'Invite');
  await expect(page.getByText('Pressed 1 times')).toBeVisible();

  const { x, y } = (await carousel.boundingBox())!;
  await page.mouse.move(x + 60, y + 20);
  await page.mouse.down();
  await page.mouse.move(x + 260, y + 30, { steps: 4 });
  await page.mouse.up();
  await expect(carousel.getByText('Work this weekend')).toBeInViewport({ ratio: 1 });
});

test('a score is given and a card opened by keyboard', async ({ page }) => {
  await page.goto('/gallery?section=people');
  await page.getByRole('button', { name: '5 out of 5 stars' }).press('Enter');
  await expect(page.locator('output', { hasText: /^5$/ })).toBeVisible();
  await page.getByRole('button', { name: 'Emma Peeters' }).press('Enter');
  await expect(page.getByText('Opened 1 times')).toBeVisible();
});

test('drawings move, but not for people who want no motion', async ({ page }) => {
  const drawing = page.locator('bxs-animation svg').first();
  const isMoving = async () => {
    await expect(drawing.locator('path').last()).toBeAttached();
    const before = await drawing.innerHTML();
    await page.waitForTimeout(300);
    return before !== (await drawing.innerHTML());
  };
  await page.emulateMedia({ reducedMotion: 'no-preference' });
  await page.goto('/gallery?section=animations');
  expect(await isMoving()).toBe(true);
  await page.emulateMedia({ reducedMotion: 'reduce' });
  await page.reload();
  expect(await isMoving()).toBe(false);
});
