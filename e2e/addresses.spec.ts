import type { Page } from '@playwright/test';
import { answer, expect, openAs, press, test } from './journey';

const gallery = '/gallery?section=addresses';

async function search(page: Page, text: string, place: string): Promise<void> {
  const field = page.getByTestId('input-address-search').locator('input');
  await field.fill(text);
  // The search key of a phone's keyboard.
  await field.press('Enter');
  await page.getByTestId('input-list').getByRole('button', { name: place }).click();
}

test('a candidate moves: searches, corrects the number, checks the map', async ({ page, sandbox }) => {
  await openAs(page, sandbox, 'Emma Peeters', gallery);
  await press(page, 'Change the official address');
  const modal = page.locator('brx-geolocation-address-modal');
  await expect(modal.locator('#streetName input')).toHaveValue('Naamsestraat');
  await expect(modal.getByRole('button', { name: 'Verwijder' })).toHaveCount(0);

  await modal.locator('bxs-button').first().getByRole('button').click();
  await search(page, 'overpoort gent 12b', 'Overpoortstraat 12b');
  const number = modal.getByTestId('street-number-input').locator('input');
  await expect(number).toHaveValue('12');
  await expect(modal.locator('#bus input')).toHaveValue('b');
  await number.fill('14');
  await modal.locator('#button-next').getByRole('button').click();
  await expect(modal.locator('.drawn-map-marker')).toBeVisible();
  await page.goBack();
  await expect(number).toHaveValue('14');
  await modal.locator('#button-next').getByRole('button').click();
  await modal.locator('#button-confirm').getByRole('button').click();

  await expect(modal).toHaveCount(0);
  await expect(page.getByText('Overpoortstraat 14 b')).toBeVisible();
  expect(sandbox.world.candidate(1001).address).toMatchObject({ street: 'Overpoortstraat', number: '14', bus: 'b' });
});

test('an address waits for its answers, whichever of them fails', async ({ page, sandbox }) => {
  await openAs(page, sandbox, 'Emma Peeters', gallery);
  await press(page, 'Change the official address');
  const modal = page.locator('brx-geolocation-address-modal');
  await modal.locator('bxs-button').first().getByRole('button').click();
  const failOnce = (path: string) => page.route(path, (route) => route.fulfill({ status: 500 }), { times: 1 });

  await failOnce('**/geolocation/suggestions');
  const field = page.getByTestId('input-address-search').locator('input');
  await field.fill('overpoort');
  await expect(modal.getByRole('alert')).toBeVisible();
  await expect(modal.getByText('Geen adres gevonden')).toHaveCount(0);

  await failOnce('**/geolocation/suggestiondetails/**');
  await search(page, 'overpoort gent 10 bus 3', 'Overpoortstraat 10');
  await expect(modal.getByRole('alert')).toBeVisible();
  await page.getByTestId('input-list').getByRole('button', { name: 'Overpoortstraat 10' }).click();

  await expect(modal.locator('#bus input')).toHaveValue('3');
  await modal.locator('#bus input').fill('4');
  await modal.locator('#button-next').getByRole('button').click();
  await failOnce('**/geolocation/validate');
  const confirm = modal.locator('#button-confirm').getByRole('button');
  await confirm.click();
  await answer(page);
  await confirm.click();
  await expect(modal).toHaveCount(0);
  expect(sandbox.world.candidate(1001).address).toMatchObject({ street: 'Overpoortstraat', number: '10', bus: '4' });
});

test('whoever has no official address adds one', async ({ page, sandbox }) => {
  const { locations } = sandbox.world.dossiers.candidate(1001);
  locations.length = 0;
  await openAs(page, sandbox, 'Emma Peeters', '/candidate/account/personal-info/address');
  await press(page, 'Je officiële adres toevoegen');
  const modal = page.locator('brx-geolocation-address-modal');
  await search(page, 'meir 12b', 'Meir 12b');
  await modal.locator('#button-next').getByRole('button').click();
  // The map shows the wrong street. The right one has no box.
  await expect(modal.locator('.drawn-map-marker')).toBeVisible();
  await page.goBack();
  await expect(modal.locator('#bus input')).toHaveValue('b');
  await page.goBack();
  await search(page, 'overpoort gent 12', 'Overpoortstraat 12');
  await expect(modal.locator('#bus input')).toHaveValue('');
  for (const step of ['next', 'confirm']) await modal.locator(`#button-${step}`).getByRole('button').click();
  await expect(page.getByRole('button', { name: /Overpoortstraat 12/ })).toBeVisible();
  expect(locations).toEqual([expect.objectContaining({ street: 'Overpoortstraat', radius: 25 })]);
});

test('a candidate adds an address to leave from, and deletes it after a question', async ({ page, sandbox }) => {
  await openAs(page, sandbox, 'Camille Laurent', gallery);
  await press(page, 'Add an address');
  await search(page, 'bethune 3', 'Rue de Béthune 3');
  const modal = page.locator('brx-geolocation-address-modal');
  const next = modal.locator('#button-next').getByRole('button');
  await expect(next).toBeDisabled();
  await modal.locator('tbx-form-rich-text-input').last().locator('input').fill('Chez Léa');
  await next.click();

  // The marker goes to the entrance by keyboard: three steps east, then it stays.
  const marker = modal.locator('.drawn-map-marker');
  const before = await marker.boundingBox();
  await modal.locator('#button-drag-marker').getByRole('button').press('Enter');
  await expect(modal.getByRole('application')).toBeFocused();
  for (const key of ['ArrowRight', 'ArrowRight', 'ArrowRight', 'Enter']) await page.keyboard.press(key);
  expect((await marker.boundingBox())!.x - before!.x).toBeCloseTo(30, 0);
  await modal.locator('#button-confirm').getByRole('button').click();

  const change = page.getByRole('button', { name: 'Change Chez Léa' });
  await change.click();
  await modal.locator('bxs-button.danger').getByRole('button').click();
  const question = page.getByRole('alertdialog');
  await question.getByRole('button').first().click();
  await expect(question).toHaveCount(0);
  await expect(modal).toBeVisible();
  await modal.locator('bxs-button.danger').getByRole('button').click();
  await question.getByRole('button').last().click();
  await expect(modal).toHaveCount(0);
  await expect(change).toHaveCount(0);
});

test('the marker follows a finger or the mouse, and what is shown is what is kept', async ({ page }) => {
  await page.setViewportSize({ width: 1280, height: 900 });
  await page.goto(`${gallery}&platform=web`);
  await page.getByRole('combobox').fill('meir 12');
  await page.getByRole('option', { name: 'Meir 12' }).click();
  await page.locator('#button-next').getByRole('button').click();
  const map = page.getByRole('application');
  const marker = map.locator('.drawn-map-marker');
  await map.scrollIntoViewIfNeeded();
  const { x, y, width, height } = (await map.boundingBox())!;
  const start = (await marker.boundingBox())!;

  await page.locator('#button-drag-marker').click();
  await page.mouse.move(x + width / 2 - 100, y + height / 2 + 50);
  await expect.poll(async () => Math.round((await marker.boundingBox())!.x - start.x)).toBe(-100);
  await page.mouse.move(x + width / 2, y - 20);
  await expect.poll(async () => Math.round((await marker.boundingBox())!.x - start.x)).toBe(0);
  await page.mouse.click(x + width / 2 + 80, y + height / 2);
  await page.mouse.move(x, y - 20);
  expect(Math.round((await marker.boundingBox())!.x - start.x)).toBe(80);

  const sent = page.waitForRequest('**/geolocation/validate');
  await page.locator('#button-confirm').getByRole('button').click();
  const { longitude } = (await sent).postDataJSON();
  // 80 pixels at this zoom are 0.001717 degrees.
  expect((longitude * 180) / Math.PI).toBeCloseTo(4.3995 + 0.001717, 5);
  await expect(page.getByText('Meir 12:')).toBeVisible();
});

test('a typed address is found, and the circle around it grows with the distance', async ({ page }) => {
  await page.goto('/gallery?section=radius');
  const editor = page.locator('brx-location');
  await editor.getByPlaceholder('Search for an address').fill('rue de fer');
  await editor.getByTestId('input-list').getByRole('button', { name: 'Rue de Fer 23' }).click();
  await expect(editor.getByLabel('Street')).toHaveValue('Rue de Fer');

  const circle = editor.locator('.drawn-map-reach');
  const metres = async () => {
    const [length, unit] = (await editor.locator('.drawn-map-scale').innerText()).split(' ');
    const scale = (await editor.locator('.drawn-map-scale').boundingBox())!.width;
    return ((await circle.boundingBox())!.width / scale) * Number(length) * (unit === 'km' ? 1000 : 1);
  };
  await expect.poll(metres).toBeCloseTo(30_000, -3);
  await editor.getByRole('slider').fill('40');
  await expect.poll(metres).toBeCloseTo(80_000, -4);

  await press(editor, 'City');
  const finder = page.locator('brx-city-finder-modal');
  await finder.locator('input').fill('brug');
  await finder.locator('input').press('Enter');
  await press(finder, 'Brugge');
  await expect(editor.getByRole('button', { name: 'City' })).toContainText('8000 Brugge');
});
