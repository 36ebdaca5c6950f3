import { brandNames } from '#core/settings/build-settings';
import type { Sandbox } from '#sandbox/sandbox';
import { answer, expect, test as journey } from '../journey';
import { type Check, findBadNews, findBarriers, findCrowding, findLostTexts, findRawTexts, tryAgain } from './checks';
import type { Screen } from './screen';
import { Sheet } from './sheet';
import { ownRequests, Stage } from './stage';

export const test = journey.extend<object, { stage: Stage }>({
  stage: [
    async ({ browser }, use) => {
      const stage = await Stage.build(browser);
      await use(stage);
      await stage.page.context().close();
    },
    { scope: 'worker' },
  ],
});

const phone = { width: 390, height: 844 };
const desktop = { width: 1280, height: 800 };
/** So tall that all of a screen is in sight. */
const narrow = { width: 320, height: 2000 };
/** That of a laptop at 400 %, a small phone on its side, and a phone with its keyboard. */
const low = [
  { width: 320, height: 256 },
  { width: 667, height: 375 },
  { width: 390, height: 508 },
];

/** Has all screens of a feature checked, or photographed if PICTURES is set. */
export function catalogue(feature: string, screens: readonly Screen[]): void {
  if (process.env['PICTURES'])
    return test.describe(feature, () => {
      test.describe.configure({ mode: 'default' });
      photograph(feature, screens);
    });
  for (const screen of screens)
    test(`${feature}: ${screen.name}`, async ({ stage, sandbox }) => {
      const { owes = [] } = screen;
      const faults = await check(stage, sandbox, screen);
      const news = faults.filter(([name]) => !owes.includes(name)).map((fault) => fault.join(': '));
      expect(news, 'faults').toEqual([]);
      const mended = owes.filter((name) => !faults.some(([found]) => found === name));
      expect(mended, 'what the screen no longer owes').toEqual([]);
    });
}

async function check(stage: Stage, sandbox: Sandbox, screen: Screen): Promise<(readonly [Check, string])[]> {
  const { page } = stage;
  const content = page.getByText(screen.shows).locator('visible=true').first();
  await page.setViewportSize(narrow);
  await stage.open(sandbox, screen);
  await expect(content).toBeVisible();
  await stage.settle();
  await stage.lookForFocus('it has opened');
  // The words are German, whatever the person speaks: so they break as German words do.
  await page.evaluate(() => (document.documentElement.lang = 'de'));
  const own = ownRequests(sandbox);

  const faults: Partial<Record<Check, string[]>> = {
    console: [...stage.complaints],
    texts: await findRawTexts(page),
    narrow: await findLostTexts(page),
    access: [...(await findBarriers(page)), ...stage.lostFocus],
  };
  await page.setViewportSize(phone);
  faults.phone = await findLostTexts(page);
  await page.evaluate(() => (document.documentElement.style.fontSize = '200%'));
  await page.setViewportSize({ ...narrow, width: phone.width });
  faults['large text'] = await findLostTexts(page);

  await page.evaluate(() => (document.documentElement.style.fontSize = ''));
  faults['low window'] = [];
  for (const size of low) {
    await page.setViewportSize(size);
    for (const fault of await findCrowding(page)) faults['low window'].push(`${size.width} px wide, ${fault}`);
  }

  // What a screen was given as a whole record is gone after a reload.
  if (!screen.tap && (!screen.input || new URL(page.url()).search)) {
    const place = page.url();
    await stage.goOnAndBack();
    await page.reload();
    await content.waitFor({ timeout: 5000 }).catch(() => (faults.reload = [`${place} leads to ${page.url()}`]));
  }

  if (own.size) {
    await page.setViewportSize(phone);
    await stage.open(sandbox, screen, { failing: own });
    // A crowded machine shows nothing for a while.
    await content
      .or(tryAgain(page).first())
      .first()
      .waitFor({ timeout: 3000 })
      .catch(() => undefined);
    await stage.settle(300);
    const isComplete = await content.isVisible();
    const trouble = (faults.trouble = await findBadNews(page, isComplete));
    if (!isComplete && !trouble.length) {
      for (const request of own) sandbox.disturb(request, {});
      if (await tryAgain(page).count()) await tryAgain(page).first().click();
      else {
        await answer(page);
        await stage.press(screen.tap!.at(-1)!);
      }
      await content.waitFor().catch(() => trouble.push('trying again does not help'));
    }
  }
  return Object.entries(faults).flatMap(([name, found]) => found.map((fault) => [name as Check, fault] as const));
}

/** Both brands on a phone and a desktop, first as it should be, then with all its requests failing. */
function photograph(feature: string, screens: readonly Screen[]): void {
  const sheet = new Sheet(feature);
  test.afterAll(({ browser }) => sheet.print(browser));

  for (const screen of screens)
    test(`${feature}: ${screen.name}`, async ({ stage, sandbox }) => {
      const { page } = stage;
      for (const brand of screen.brand ? [screen.brand] : brandNames) {
        let failing: ReadonlySet<string> = new Set();
        for (const state of ['1 full', '2 failing']) {
          await page.setViewportSize(phone);
          await stage.open(sandbox, screen, { brand, failing });
          // A dialog may open a while after the last tap.
          if (!failing.size) await page.getByText(screen.shows).locator('visible=true').first().waitFor();
          await stage.settle(300);
          failing = ownRequests(sandbox);
          for (const [size, viewport] of Object.entries({ phone, desktop })) {
            await page.setViewportSize(viewport);
            await sheet.add(screen.name, `${size}, ${brand}, ${state}`, await page.screenshot());
          }
        }
      }
    });
}
