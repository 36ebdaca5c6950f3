import type { Browser } from '@playwright/test';
import { avatar } from '../sandbox/files/drawings';
import type { Person } from '../sandbox/world/people';
import type { World } from '../sandbox/world/world';

const different = 12;

/** Real people and companies send pictures. The sandbox draws its own, and a browser takes far longer over a drawing. */
export async function givePhotos(browser: Browser, world: World, people: readonly Person[]): Promise<void> {
  const page = await browser.newPage({ viewport: { width: 200, height: 200 } });
  const photos: Buffer[] = [];
  for (let id = 0; id < different; id++) {
    await page.setContent(`<style>body { margin: 0 }</style>${avatar(id)}`);
    photos.push(await page.screenshot({ type: 'jpeg', quality: 80 }));
  }
  await page.close();
  for (const [index, person] of people.entries()) {
    const id = world.newId();
    world.uploads.set(id, { fileName: 'me.jpg', type: 'image/jpeg', content: photos[index % different] });
    const address = `http://localhost:8888/files/uploads/${id}`;
    person.profile = { ...person.profile, aboutpicturl: address, aboutpicttinyurl: address, storypict1url: address };
  }
}
