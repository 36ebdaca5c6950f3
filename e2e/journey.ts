import { setTimeout } from 'node:timers/promises';
import { test as base, type Locator, type Page } from '@playwright/test';
import { storedSession } from '../sandbox/identity/session';
import type { Sandbox } from '../sandbox/sandbox';
import { startSandbox } from '../sandbox/server';

/** Two checkouts can run their journeys side by side when each has ports of its own. */
const firstPort = Number(process.env['JOURNEY_PORT'] ?? 8900);

/**
 * Each worker has a sandbox of its own. The app always sees it at port 8888: the browser is told to
 * look elsewhere, so journeys run side by side. Port 4200 leads there too, as an address of another origin.
 */
export const test = base.extend<{ sandbox: Sandbox }, { workerSandbox: Sandbox }>({
  workerSandbox: [
    async ({}, use, { parallelIndex }) => {
      const sandbox = await startSandbox({ port: firstPort + parallelIndex });
      await use(sandbox);
      await sandbox.close();
    },
    { scope: 'worker' },
  ],
  launchOptions: [
    async ({ launchOptions }, use, { parallelIndex }) => {
      const port = firstPort + parallelIndex;
      const elsewhere = `--host-resolver-rules=MAP localhost:8888 localhost:${port},MAP localhost:4200 localhost:${port}`;
      await use({ ...launchOptions, executablePath: process.env['CHROMIUM'], args: [elsewhere] });
    },
    { scope: 'worker' },
  ],
  context: async ({ context }, use) => {
    await context.clock.install({ time: monday });
    await context.addInitScript(forgetNews);
    await context.addInitScript(leaveInSilence);
    await use(context);
  },
  page: async ({ page }, use) => {
    lookBeforePressing(page);
    const refused: string[] = [];
    page.context().on('console', (line) => {
      if (line.text().includes('Content Security Policy')) refused.push(line.text());
    });
    await use(page);
    expect(refused, 'what the policy of the page refuses').toEqual([]);
  },
  sandbox: [
    async ({ workerSandbox }, use) => {
      workerSandbox.reset(monday);
      await use(workerSandbox);
      expect(workerSandbox.unknownRequests, 'requests that the sandbox does not know').toEqual([]);
    },
    { auto: true },
  ],
});

export const expect = test.expect;

/**
 * Takes away what at least one of the oldest browsers in `.browserslistrc` lacks, as far as code is likely to use it.
 * A browser's workers keep it.
 */
export function forgetNews(): void {
  const news = {
    AbortSignal: 'any',
    Array: 'fromAsync',
    ArrayBuffer: 'transfer',
    Blob: 'bytes',
    CSS: 'highlights registerProperty',
    Document: 'startViewTransition',
    Element: 'getHTML moveBefore setHTML',
    Error: 'captureStackTrace',
    HTMLElement: 'hidePopover popover showPopover togglePopover',
    HTMLSelectElement: 'showPicker',
    Intl: 'DurationFormat Segmenter',
    Iterator: 'drop every filter find flatMap forEach map reduce some take toArray',
    Map: 'getOrInsert getOrInsertComputed',
    Math: 'sumPrecise',
    Navigator: 'clearAppBadge connection setAppBadge userAgentData vibrate wakeLock',
    PointerEvent: 'getCoalescedEvents',
    Promise: 'try',
    ReadableStream: 'values',
    RegExp: 'escape',
    Response: 'bytes',
    Set: 'difference intersection isDisjointFrom isSubsetOf isSupersetOf symmetricDifference union',
    URL: 'canParse parse',
    Uint8Array: 'fromBase64 fromHex toBase64 toHex',
    window:
      'cancelIdleCallback ClipboardItem CloseWatcher cookieStore Iterator navigation Notification ' +
      'requestIdleCallback scheduler showOpenFilePicker showSaveFilePicker Temporal trustedTypes URLPattern',
  };
  Reflect.deleteProperty(ReadableStream.prototype, Symbol.asyncIterator);
  for (const [name, members] of Object.entries(news)) {
    const owner = Reflect.get(window, name);
    for (const member of members.split(' '))
      for (const place of [owner, owner?.prototype]) if (place) Reflect.deleteProperty(place, member);
  }
}

/** Only Chromium tells that a field is left, and what was typed there, when it goes from the page. */
function leaveInSilence(): void {
  const { remove } = Element.prototype;
  let isGoing = false;
  Element.prototype.remove = function () {
    isGoing = true;
    remove.call(this);
    isGoing = false;
  };
  const hush = (event: Event) => isGoing && event.stopImmediatePropagation();
  for (const name of ['change', 'blur', 'focusout']) addEventListener(name, hush, { capture: true });
}

/**
 * A journey is quicker than any finger. What comes up where it has just pressed has to be seen first: the app takes a
 * second press for half of a double tap, which `page.mouse` can still do.
 */
export function lookBeforePressing(page: Page): void {
  const locators = Object.getPrototypeOf(page.locator('html')) as Locator & { looks?: boolean };
  if (locators.looks) return;
  locators.looks = true;
  let pressedAt = 0;
  for (const name of ['click', 'dblclick', 'check'] as const) {
    const press = locators[name];
    locators[name] = async function (this: Locator, options) {
      // Only what no longer moves has a place.
      // The button of a step that is leaving never settles: the next one has the same name.
      if (Date.now() < pressedAt + 500)
        await expect(() => press.call(this, { ...options, trial: true, timeout: 3000 })).toPass();
      while (await this.evaluate(isUnseen, undefined, options)) await setTimeout(30);
      await press.call(this, options);
      pressedAt = Date.now();
    };
  }
}

/** Whether somebody has just pressed there, and can't know yet what that has done. */
function isUnseen(element: Element): boolean {
  // While one step makes way for the next, the app takes no press.
  const steps = element.closest<HTMLElement & { isTransitioning?: boolean }>('ion-nav');
  if (steps?.isTransitioning) return true;
  const page = window as { presses?: Set<MouseEvent> };
  if (!page.presses) {
    const presses = new Set<MouseEvent>();
    page.presses = presses;
    const remember = (press: MouseEvent) => {
      // Keys and labels click, too.
      if (!press.detail) return;
      presses.add(press);
      const pressedAt = performance.now();
      // The slower the machine draws, the later the app itself has done with a press.
      const forget = () => window.setTimeout(() => presses.delete(press), 500 + performance.now() - pressedAt);
      requestAnimationFrame(() => requestAnimationFrame(forget));
    };
    addEventListener('click', remember, { capture: true });
  }
  const { x, y, width, height } = element.getBoundingClientRect();
  const isNear = (press: MouseEvent) => Math.hypot(x + width / 2 - press.clientX, y + height / 2 - press.clientY) < 40;
  return [...page.presses].some(isNear);
}

type Place = Pick<Page, 'getByRole'>;

export const button = (place: Place, name: string | RegExp): Locator =>
  place.getByRole('button', { name, exact: true });

export const press = (place: Place, name: string | RegExp): Promise<void> =>
  place.getByRole('button', { name }).click();

/** Where a page below has a button of the same name. */
export const pressShown = (page: Page, name: string | RegExp): Promise<void> =>
  button(page, name).locator('visible=true').click();

/** The way to the next step, which is called the same on every screen. */
export const next = (place: Place): Locator =>
  place.getByRole('button', { name: /^(Continue|Verder|Continuer|Weiter)$/ });

/** While one step makes way for the next, both have such a button. */
export const goOn = (page: Page): Promise<void> => next(page).last().click();

export const tabs = (page: Page): Locator => page.locator('brx-tab-bar').getByRole('button');

export const question = (page: Page): Locator => page.getByRole('alertdialog');

/** The step of that name is on screen. */
export const isAt = (page: Page, name: string): Promise<void> =>
  expect(page.getByRole('dialog', { name })).toBeVisible();

/** Signs a demo person in on the identity provider's page, which the app has opened. */
export async function signIn(page: Page, name: string): Promise<void> {
  await page.getByRole('button', { name }).click();
  await page.getByRole('button', { name: 'Sign in', exact: true }).click();
}

/** Opens a page of the app as a demo person who has signed in before. */
export async function openAs(page: Page, sandbox: Sandbox, name: string, path = '/'): Promise<void> {
  const person = sandbox.world.people.find(({ firstName, lastName }) => `${firstName} ${lastName}` === name);
  if (!person) throw new Error(`There is no demo person called ${name}.`);
  await page.goto('/sandbox/looks/pages.css');
  await page.evaluate((session) => Object.assign(localStorage, session), storedSession(person, sandbox));
  await page.goto(path);
}

/** Opens a screen with what another one would hand over. */
export async function openWith(page: Page, sandbox: Sandbox, name: string, screen: string, input: object) {
  await openAs(page, sandbox, name, `/open?${new URLSearchParams({ screen, input: JSON.stringify(input) })}`);
}

/** As the browser's button does. The page may be gone before it could answer. */
export const goBack = (page: Page): Promise<void> =>
  page.evaluate(() => void globalThis.setTimeout(() => history.back()));

/**
 * Presses a button of the open alert, its only one if none is named, and waits until that alert has gone:
 * while it fades, its buttons are still there beside those of the screen.
 */
export async function answer(page: Page, name?: string): Promise<void> {
  const button = page.locator('ion-alert').getByRole('button', { name });
  await button.waitFor();
  const id = await page.locator('ion-alert').getAttribute('id');
  await button.click();
  await expect(page.locator(`#${id}`)).toHaveCount(0);
}

/** When journeys begin that name no other moment: what they find doesn't hang on the day on which they run. */
export const monday = '2026-03-09T14:07+01:00';

/** A fresh world at another moment, at which the browser lives too, so that days and tokens fit together. */
export async function startAt(page: Page, sandbox: Sandbox, moment: string): Promise<void> {
  sandbox.reset(moment);
  await page.clock.setSystemTime(moment);
}

/** How often a request has arrived, by the name that the sandbox has for it. */
export const timesAsked = ({ requests }: Sandbox, wanted: string): number =>
  requests.filter((name) => name === wanted).length;

/** The next request of a kind arrives, but the app never hears so. */
export async function loseAnswer(page: Page, sandbox: Sandbox, request: string): Promise<void> {
  let isLost = false;
  await page.route(`**/${request}`, async (route) => {
    if (isLost || route.request().method() === 'GET') return route.fallback();
    isLost = true;
    // The browser's address of the sandbox is not its real one.
    await route.fetch({ url: route.request().url().replace('8888', new URL(sandbox.address).port) });
    await route.abort();
  });
}

/** The next request of a kind arrives. Then nothing gets through, neither its answer nor other requests. */
export async function loseLine(page: Page, sandbox: Sandbox, request: string) {
  const line = { isUp: true, carriedOut: 0 };
  const isMeant = new RegExp(`/${request}$`);
  await page.route('**/*', async (route) => {
    const sent = route.request();
    if (!['fetch', 'xhr'].includes(sent.resourceType())) return route.fallback();
    if (!line.isUp) return route.abort();
    if (sent.method() === 'GET' || !isMeant.test(sent.url())) return route.fallback();
    const response = await route.fetch({ url: sent.url().replace('8888', new URL(sandbox.address).port) });
    const isRefused = !response.ok() || (await response.text()).includes('"status":"NOK"');
    if (!isRefused && !line.carriedOut++) line.isUp = false;
    return line.isUp ? route.fulfill({ response }) : route.abort();
  });
  return line;
}

/** A finger over the middle of something, so many pixels to the right, or to the left. The page has to know touch. */
export async function swipe(page: Page, over: Locator, distance: number): Promise<void> {
  const box = (await over.boundingBox())!;
  const [middle, y] = [box.x + box.width / 2, box.y + box.height / 2];
  const finger = await page.context().newCDPSession(page);
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', x?: number) =>
    finger.send('Input.dispatchTouchEvent', { type, touchPoints: x === undefined ? [] : [{ x, y }] });
  await touch('touchStart', middle - distance / 2);
  for (const way of [0.2, 0.4, 0.7, 1]) await touch('touchMove', middle - distance / 2 + distance * way);
  await touch('touchEnd');
}

/** Turns a wheel to a value. On a busy machine it can stop before it is there: then people tap again. */
export async function turn(wheel: Locator, value: string): Promise<void> {
  const option = wheel.locator('ion-picker-column-option').filter({ hasText: value }).first();
  await expect(async () => {
    await option.click();
    await expect(wheel.locator('.option-active')).toHaveText(value, { timeout: 1000 });
    // It may still be on its way to another one.
    await option.page().waitForTimeout(300);
    await expect(wheel.locator('.option-active')).toHaveText(value, { timeout: 100 });
  }).toPass();
}

/** A file to upload. It is a real one, for some screens show it. */
export const picture = (name = 'picture.png') => ({
  name,
  mimeType: 'image/png',
  buffer: Buffer.from(
    'iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR4nGNgYGBgAAAABQABpfZFQAAAAABJRU5ErkJggg==',
    'base64',
  ),
});

/** Picks a day of the month that the field's calendar opens with. */
export async function pickDay(page: Page, field: RegExp, day: number, nth = 0): Promise<void> {
  await button(page, field).locator('visible=true').nth(nth).click();
  const calendar = page.getByRole('gridcell').locator('visible=true');
  await button(calendar, new RegExp(`^\\D*${day}\\D`))
    .first()
    .click();
  await pressShown(page, /^(OK|Fertig|Klaar|Terminé)$/);
  await expect(calendar).toHaveCount(0);
}
