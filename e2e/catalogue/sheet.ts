import type { Browser } from '@playwright/test';
import { mkdir, readdir, writeFile } from 'node:fs/promises';
import { join, resolve } from 'node:path';
import { pathToFileURL } from 'node:url';

/** All pictures of a feature side by side: a page to click through, and one picture for a glance. */
export class Sheet {
  private readonly folder: string;

  constructor(private readonly feature: string) {
    this.folder = resolve('pictures', feature);
  }

  async add(screen: string, view: string, picture: Buffer): Promise<void> {
    const folder = join(this.folder, screen);
    await mkdir(folder, { recursive: true });
    await writeFile(join(folder, `${view}.png`), picture);
  }

  /** One sheet for phones, one for desktops. */
  async print(browser: Browser): Promise<void> {
    const page = await browser.newPage({ viewport: { width: 1560, height: 800 } });
    for (const size of ['phone', 'desktop']) {
      const file = `${this.folder}, ${size}`;
      await writeFile(`${file}.html`, `<meta charset="utf-8" /><style>${looks}</style>${await this.rows(size)}`);
      await page.goto(pathToFileURL(`${file}.html`).href);
      await page.screenshot({ path: `${file}.png`, fullPage: true });
    }
    await page.close();
  }

  private async rows(size: string): Promise<string> {
    const rows = (await readdir(this.folder)).map(async (screen) => {
      const views = (await readdir(join(this.folder, screen))).filter((view) => view.startsWith(size));
      const pictures = views.map((view) => {
        const address = [this.feature, screen, view].map(encodeURIComponent).join('/');
        return `<a href="${address}"><img class="${size}" src="${address}" title="${view}" /></a>`;
      });
      return `<figure><figcaption>${screen}</figcaption>${pictures.join('')}</figure>`;
    });
    return (await Promise.all(rows)).join('');
  }
}

const looks = `
  body { display: flex; flex-wrap: wrap; gap: 12px; margin: 12px; background: #ddd; font: 600 14px system-ui }
  figure { margin: 0 }
  figcaption { margin-bottom: 4px }
  img { margin-right: 4px; background: white }
  .phone { width: 180px }
  .desktop { width: 376px }`;
