import type { Browser, Page } from '@playwright/test';
import { storedSession } from '#sandbox/identity/session';
import type { Sandbox } from '#sandbox/sandbox';
import { forgetNews, lookBeforePressing, monday } from '../journey';
import type { Screen } from './screen';

/** Requests of the app's start, not of a screen. */
const ofTheStart =
  /^(candidate\/get|customer\/getv2|customer\/getcustomersubfunctionsextended|features\/get|oauth\/token)$/;

/** An address of the app's origin where no app runs. */
const nowhere = '/sandbox/looks/pages.css';

/**
 * The window in which a worker shows all its screens, one after the other. What the last one stored is
 * cleared, but the app's files stay in the cache: so each gets a fresh app, in a fraction of a second.
 */
export class Stage {
  /** What went wrong in the page since the last screen opened. */
  readonly complaints: string[] = [];
  /** After what nothing had the focus: screen readers begin again at the top then. */
  readonly lostFocus: string[] = [];
  private unanswered = 0;
  private lastNews = 0;

  static async build(browser: Browser): Promise<Stage> {
    const context = await browser.newContext({
      baseURL: 'http://localhost:8888',
      locale: 'de-DE',
      timezoneId: 'Europe/Brussels',
      reducedMotion: 'reduce',
    });
    await context.clock.install({ time: monday });
    // A line with a wrong word shall say so before the whole test has run out of time.
    context.setDefaultTimeout(20_000);
    await context.addInitScript(forgetNews);
    await context.addInitScript(speakGerman);
    const page = await context.newPage();
    lookBeforePressing(page);
    return new Stage(page);
  }

  private constructor(readonly page: Page) {
    const note = (change: number) => () => {
      this.unanswered += change;
      this.lastNews = performance.now();
    };
    page.on('request', note(1)).on('requestfinished', note(-1)).on('requestfailed', note(-1));
    page.on('pageerror', ({ message }) => this.complaints.push(message));
    page.on('console', (line) => line.type() === 'error' && this.complaints.push(line.text()));
  }

  /** Opens the screen in a fresh world and a fresh app, where requests may fail from the last step on. */
  async open(
    sandbox: Sandbox,
    screen: Screen,
    { brand = screen.brand ?? '', failing = new Set<string>() as ReadonlySet<string> } = {},
  ): Promise<void> {
    const { at, input, tap = [] } = screen;
    const arrive = () => {
      for (const request of failing) sandbox.disturb(request, { status: 500, always: true });
      sandbox.requests.length = 0;
    };
    await this.signIn(sandbox, screen);
    const query = new URLSearchParams({
      ...(input && { screen: at, input: JSON.stringify(input(sandbox)) }),
      ...(brand && { brand }),
    });
    if (!tap.length) arrive();
    const address = input ? 'open' : at;
    await this.page.goto(`/${address}${query.size ? (address.includes('?') ? '&' : '?') : ''}${query}`);
    for (const [index, name] of tap.entries()) await this.press(name, index === tap.length - 1 ? arrive : undefined);
  }

  /** Presses a button, ticks a choice or unfolds what has this name, once all that the screen asked for is there. */
  async press(name: string | RegExp, before?: () => void): Promise<void> {
    const { page } = this;
    const called = { name, exact: true };
    const choice = page
      .getByRole('radio', called)
      .or(page.getByRole('checkbox', called))
      .or(page.getByRole('tab', called))
      .or(page.getByRole('switch', called));
    const fold = page.locator('summary', { hasText: name });
    const control = page.getByRole('button', called).or(choice).or(fold).locator('visible=true').first();
    await control.waitFor();
    await this.settle();
    before?.();
    await control.click();
    await this.lookForFocus(`"${name}"`);
  }

  /** On something with a name, not on the whole screen. */
  async lookForFocus(event: string): Promise<void> {
    await this.page
      .waitForFunction(() => !document.activeElement?.matches('body, .ion-page'), undefined, { timeout: 5000 })
      .catch(() => this.lostFocus.push(`nothing has the focus after ${event}`));
  }

  private async signIn(sandbox: Sandbox, { as, moment = monday, given, stored }: Screen): Promise<void> {
    const { page } = this;
    sandbox.reset(moment);
    given?.(sandbox);
    const person = sandbox.world.people.find(({ firstName, lastName }) => `${firstName} ${lastName}` === as);
    if (as && !person) throw new Error(`There is no demo person called ${as}.`);
    await page.goto(nowhere);
    await page.clock.setSystemTime(moment);
    await page.context().clearCookies();
    await page.evaluate(
      (session) => {
        localStorage.clear();
        sessionStorage.clear();
        Object.assign(localStorage, session);
      },
      {
        ...(person ? storedSession(person, sandbox) : { USER_notFirstTime: 'true', language: 'de_DE' }),
        ...stored,
      },
    );
    this.complaints.length = 0;
    this.lostFocus.length = 0;
    this.unanswered = 0;
  }

  /** Leaves the screen on show for another one, and comes back. */
  async goOnAndBack(): Promise<void> {
    const { page } = this;
    const place = page.url();
    const [, role] = new URL(place).pathname.split('/');
    const next = { customer: 'customer/referral', candidate: 'candidate/account/support' }[role];
    // Before they sign in, people go step by step.
    if (!next || place.endsWith(next)) return;
    await page.evaluate((detail) => dispatchEvent(new CustomEvent('goOn', { detail })), next);
    await page.waitForURL(`**/${next}`);
    await page.evaluate(() => document.dispatchEvent(new Event('backbutton')));
    await page.waitForURL(place);
  }

  /** Waits until the page has got all that it asked for, and has drawn it. */
  async settle(calm = 120): Promise<void> {
    const latest = performance.now() + 5000;
    this.lastNews = performance.now();
    while ((this.unanswered > 0 || performance.now() - this.lastNews < calm) && performance.now() < latest)
      await new Promise((done) => setTimeout(done, 20));
  }
}

/** What the screen on show has asked for itself. */
export function ownRequests({ requests }: Sandbox): ReadonlySet<string> {
  return new Set(requests.filter((request) => !ofTheStart.test(request)));
}

/** German words are the longest, so everybody reads them here, in all countries. */
function speakGerman(): void {
  const { fetch } = window;
  window.fetch = (what, how) =>
    fetch(typeof what === 'string' ? what.replace(/(i18n\/(\w+\/)?)\w+\.json$/, '$1de_DE.json') : what, how);
  Object.defineProperty(HTMLHtmlElement.prototype, 'lang', {
    set(this: HTMLHtmlElement) {
      this.setAttribute('lang', 'de');
    },
  });
}
