import { NegoStatus } from '../src/app/core/common/work/nego-status';
import { answer, expect, loseAnswer, openAs, press, test } from './journey';
import { asOnPhone } from './phone';

test('a customer who sends an offer stays until it is out, and finds the list at its address', async ({
  page,
  sandbox,
}) => {
  const { negotiations } = sandbox.world.jobs;
  const sofies = negotiations.filter(({ job }) => job.customer.firstName === 'Sofie');
  const { job, candidate, ...nego } = sofies.find(({ status }) => status === NegoStatus.Interested)!;
  const list = `/customer/job-manage/candidates?jobId=${job.id}`;
  const offer = page.locator(`#btnmakeoffer${candidate.id}`).getByRole('button');
  const back = page.getByTestId('back-button').last();
  await openAs(page, sandbox, 'Sofie Claes', list);
  await offer.click();
  await expect(page).toHaveURL('/customer/payment/withnegos');
  await back.click();
  await expect(page).toHaveURL(list);
  await page.reload();

  await offer.click();
  await page.getByRole('checkbox', { name: 'identiteit' }).check();
  sandbox.disturb('payment/blockpayment', { delay: 1500 });
  await page.locator('#btnMakeOffer').getByRole('button').click();
  const { x, y } = (await back.boundingBox())!;
  await page.mouse.click(x + 10, y + 10);
  await expect(page.getByText('Even geduld')).toBeVisible();
  await page.goBack();
  await expect(page.locator('brx-success')).toContainText(candidate.firstName);
  expect(negotiations.find(({ id }) => id === nego.id)!.status).toBe(NegoStatus.Offered);
});

test('a change counts though its answer got lost, and a refusal shows how things stand now', async ({
  page,
  sandbox,
}) => {
  const [first, second] = sandbox.world.jobs.negotiations.filter(
    ({ job, status }) => job.customer.firstName === 'Sofie' && status === NegoStatus.Interested,
  );
  const turnDown = async ({ job, candidate }: typeof first) => {
    await openAs(page, sandbox, 'Sofie Claes', `/customer/job-manage/candidates?jobId=${job.id}`);
    const card = page.locator('brx-shift-cand').filter({ hasText: candidate.firstName });
    await press(card, 'Niet kiezen');
    return card;
  };
  await turnDown(first);
  await loseAnswer(page, sandbox, 'rejectcandidate');
  await page.locator('brx-ban-candidate-modal').getByRole('button', { name: 'Niet kiezen' }).click();
  await expect(page.getByRole('heading', { name: 'Niet gekozen' })).toBeVisible();

  const card = await turnDown(second);
  second.status = NegoStatus.NotInterested;
  await page.locator('brx-ban-candidate-modal').getByRole('button', { name: 'Niet kiezen' }).click();
  await answer(page);
  await expect(card.getByRole('button', { name: 'Niet kiezen' })).toHaveCount(0);
});

test('the second half of a double tap spares what has moved up', async ({ page, sandbox }) => {
  const dossier = sandbox.world.dossiers.customer(2001);
  dossier.labels = ['Bar', 'Keuken', 'Terras'].map((name, index) => ({ id: index + 1, name }));
  await openAs(page, sandbox, 'Sofie Claes', '/customer/account/labels');
  const { x, y } = (await page.getByRole('button', { name: 'Verwijderen: Bar' }).boundingBox())!;
  const tap = () => page.mouse.click(x + 10, y + 10);
  await tap();
  await page.waitForTimeout(250);
  await tap();
  await expect(page.getByText('Terras')).toBeVisible();
  await expect(page.getByText('Bar', { exact: true })).toHaveCount(0);
  await press(page, 'Terug');
  await expect.poll(() => dossier.labels.map(({ name }) => name)).toEqual(['Keuken', 'Terras']);
});

test('news reach the screen that is open, the tabs, the bell and the icon of the app', async ({ page, sandbox }) => {
  await asOnPhone(page);
  await openAs(page, sandbox, 'Emma Peeters', '/candidate/home');
  const home = page.locator('brx-tab-bar').getByRole('button', { name: 'Home' });
  const count = async () => Number((await home.innerText()).match(/\d+/)?.[0]);
  await expect.poll(count).toBeGreaterThan(0);
  const before = await count();
  const onIcon = () => page.evaluate(() => window.numberOnIcon);
  await expect.poll(onIcon).toBe(0);
  await page.locator('brx-tab-bar').getByRole('button', { name: 'Planning' }).click();
  await expect(page).toHaveURL('/candidate/planning');
  const [nego] = sandbox.world.jobs.negotiations.filter(
    ({ candidate, status }) => candidate.id === 1001 && status === NegoStatus.Interested,
  );
  nego.status = NegoStatus.Offered;
  nego.answerBy = new Date(sandbox.clock.now().getTime() + 1e8);
  const { notifications } = sandbox.world;
  notifications.push({ ...notifications.find(({ person }) => person.id === 1001)!, id: 999, seen: false });
  await page.evaluate(() => window.happen('pushNotificationReceived', { data: { screen: 'newoffer' } }));
  await expect.poll(count).toBe(before + 1);
  await expect.poll(onIcon).toBe(1);
  await home.click();
  await expect(page.getByRole('button', { name: 'Meldingen, 1 nieuw' })).toBeVisible();
});
