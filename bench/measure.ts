import type { Browser } from '@playwright/test';
import { chromium } from '@playwright/test';
import { storedSession } from '../sandbox/identity/session';
import { startSandbox } from '../sandbox/server';
import type { Person } from '../sandbox/world/people';
import { frameGoal } from './finger';
import { invitations, inviteToManyJobs, visitCarousel } from './long-carousel';
import { offerManyJobs, rows, visitLongList } from './long-list';
import { conversations, talkForYears, visitChat } from './long-chat';
import { fillPool, members, visitPool } from './long-pool';
import { slowdown, takePhone } from './phone';
import { givePhotos } from './photos';
import { measuredScreens } from './screens';
import { serve } from './serve';

const visits = 5;

interface Visit {
  /** Milliseconds until the largest thing on the screen stood there; nothing when the screen stayed empty. */
  readonly time: number;
  readonly kilobytes: number;
}

const app = await serve('dist/bench/app/browser');
const empty = await serve('dist/bench/empty/browser');
const sandbox = await startSandbox({ port: 8890 });
// The app looks for its backend at port 8888, and the backend sends people back to the app at port 4200.
const hosts = [`localhost:4200 localhost:${app.port}`, 'localhost:8888 localhost:8890'].map((host) => `MAP ${host}`);
// A browser that is watched reads a whole file once more for each error that is made while the file starts, even if
// nobody throws it. Those on phones don't, so this one notes the places of errors at the first reading.
const noteErrorPlacesAtOnce = '--js-flags=--no-enable-lazy-source-positions';
const browser = await chromium.launch({
  executablePath: process.env['CHROMIUM'],
  args: [`--host-resolver-rules=${hosts.join()}`, noteErrorPlacesAtOnce],
});

const base = await measure(browser, `https://localhost:${empty.port}/`);
console.log(
  `\nProcessor ${slowdown} times slower, 1.6 Mbit/s, 150 ms away; the middle one of ${visits} first visits\n`,
);
console.log(row('', 'first screen', 'goal', 'sent', 'goal'));
console.log(row('Empty app', seconds(base), '', kilobytes(base), ''));
for (const { name, path, person, storage, goal } of measuredScreens) {
  const visit = await measure(browser, `https://localhost:4200${path}`, person ? sessionOf(person) : storage);
  const times = visit.time / base.time;
  console.log(
    visit.time
      ? row(
          name,
          `${seconds(visit)}, × ${times.toFixed(1)}`,
          `× ${goal.times} ${times <= goal.times ? '✔' : '✘'}`,
          kilobytes(visit),
          `${goal.kilobytes} kB ${visit.kilobytes <= goal.kilobytes ? '✔' : '✘'}`,
        )
      : row(name, 'stays empty'),
  );
}

console.log(`\n${row('', 'whole list', '', 'longest frame', 'goal')}`);
offerManyJobs(sandbox.world, sandbox.world.candidate(1001));
await measureList(`${rows} to-dos`, visitLongList);
inviteToManyJobs(sandbox.world, sandbox.world.candidate(1001));
await givePhotos(browser, sandbox.world, sandbox.world.customers);
await measureList(`${invitations} invitations`, visitCarousel);
await givePhotos(browser, sandbox.world, fillPool(sandbox.world, sandbox.world.customer(2001)));
await measureList(`${members} in a pool`, visitPool, sandbox.world.customer(2001));
await givePhotos(browser, sandbox.world, talkForYears(sandbox.world, sandbox.world.customer(2001)));
await measureList(`${conversations} chats`, visitChat, sandbox.world.customer(2001));

await browser.close();
await sandbox.close();
app.close();
empty.close();

function sessionOf(person: string): Record<string, string> {
  const found = sandbox.world.people.find(({ firstName, lastName }) => `${firstName} ${lastName}` === person);
  if (!found) throw new Error(`There is no demo person called ${person}.`);
  return storedSession(found, sandbox);
}

async function measureList(
  name: string,
  visitList: typeof visitLongList,
  person: Person = sandbox.world.candidate(1001),
): Promise<void> {
  const session = () => storedSession(person, sandbox);
  const list = await middleOne(
    () => visitList(browser, session()),
    ({ longestFrame }) => longestFrame,
  );
  const frame = Math.round(list.longestFrame);
  console.log(row(name, seconds(list), '', `${frame} ms`, `${frameGoal} ms ${frame <= frameGoal ? '✔' : '✘'}`));
}

function measure(on: Browser, address: string, session = {}): Promise<Visit> {
  return middleOne(
    () => visit(on, address, session),
    ({ time }) => time,
  );
}

async function middleOne<T>(attempt: () => Promise<T>, by: (result: T) => number): Promise<T> {
  const all: T[] = [];
  for (let count = 0; count < visits; count++) all.push(await attempt());
  return all.sort((a, b) => by(a) - by(b))[Math.floor(visits / 2)];
}

async function visit(on: Browser, address: string, session: Record<string, string>): Promise<Visit> {
  const { page, devtools } = await takePhone(on, session);
  let bytes = 0;
  devtools.on('Network.loadingFinished', ({ encodedDataLength }) => (bytes += encodedDataLength));
  await page.goto(address);
  // A busy processor can keep the line quiet for long before a screen is drawn. The name that stands there from the
  // first second is none.
  const isDrawn = () => document.querySelector('ion-app > ion-router-outlet > :not(.ion-page-invisible)');
  await page.waitForFunction(isDrawn).catch(() => undefined);
  await page.waitForTimeout(2000);
  const time = await page.evaluate(
    () =>
      new Promise<number>((done) => {
        const type = 'largest-contentful-paint';
        new PerformanceObserver((list) => done(list.getEntries().at(-1)!.startTime)).observe({ type, buffered: true });
        setTimeout(done, 1000, 0);
      }),
  );
  await page.context().close();
  return { time, kilobytes: bytes / 1000 };
}

function row(name: string, ...cells: string[]): string {
  return [name.padEnd(18), ...cells.map((cell, index) => cell.padEnd(index % 2 ? 10 : 16))].join('').trimEnd();
}

function seconds({ time }: Pick<Visit, 'time'>): string {
  return `${(time / 1000).toFixed(2)} s`;
}

function kilobytes(visit: Visit): string {
  return `${Math.round(visit.kilobytes)} kB`;
}
