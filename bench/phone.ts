import type { Browser } from '@playwright/test';

/** A phone of a few years ago on a weak connection. */
export const slowdown = 4;
const network = { offline: false, latency: 150, downloadThroughput: 1_600_000 / 8, uploadThroughput: 750_000 / 8 };

/** Each phone has a browser profile of its own, so nothing comes from a cache. */
export async function takePhone(browser: Browser, storage: Readonly<Record<string, string>>) {
  const context = await browser.newContext({
    viewport: { width: 390, height: 844 },
    hasTouch: true,
    ignoreHTTPSErrors: true,
    locale: 'nl-BE',
  });
  await context.addInitScript((stored) => Object.assign(localStorage, stored), storage);
  const page = await context.newPage();
  const devtools = await context.newCDPSession(page);
  await devtools.send('Network.enable');
  await devtools.send('Network.emulateNetworkConditions', network);
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: slowdown });
  return { page, devtools };
}
