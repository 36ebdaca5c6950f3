import { NegoStatus } from '#core/common/work/nego-status';
import { bring } from '../sandbox/world/history';
import { answerHours, askForHours, askToCancel } from '../sandbox/world/work/changes';
import { tell } from '../sandbox/world/work/notices';
import { reject } from '../sandbox/world/work/offers';
import { answer, expect, openAs, press, test } from './journey';
import { asOnPhone, push, tapPush } from './phone';

test('a candidate reads what is new, opens a job from it, and hears that a search is over', async ({
  page,
  sandbox,
}) => {
  const { world, requests } = sandbox;
  const emma = world.candidate(1001);
  const search = world.jobs.autoBackups.find(({ invited }) => invited.includes(emma))!;
  tell(world, emma, 'AutoBackupNewContractCandidate', search);
  tell(world, emma, 'NewVacancy', world.jobs.ofCandidate(emma)[0]);
  search.status = 'Closed';
  await openAs(page, sandbox, 'Emma Peeters', '/candidate/home');
  await press(page, 'Meldingen, 2 nieuw');

  const fresh = page.getByRole('img', { name: 'Nieuw', exact: true });
  await expect(fresh).toHaveCount(2);
  await press(page, 'Kun je inspringen?');
  await expect(page.getByRole('alertdialog')).toContainText('Het bedrijf zoekt niemand meer die inspringt.');
  await answer(page);
  await page.getByRole('button', { name: 'Nieuwe job' }).first().click();
  await expect(page.getByRole('button', { name: 'Ik heb interesse' })).toBeVisible();
  await page.getByTestId('back-button').last().click();
  await expect(page.getByRole('button', { name: 'Kun je inspringen?' })).toBeVisible();
  await expect(fresh).toHaveCount(0);
  const asked = ['getNumberUnseen', 'getNotifications', 'setAllNotificationsSeen'].map(
    (name) => `notification/${name}`,
  );
  expect(requests.filter((name) => asked.includes(name)).slice(0, 3)).toEqual(asked);
});

test('what a company wants to change opens from the list, and says so once it is answered', async ({
  page,
  sandbox,
}) => {
  const { world } = sandbox;
  const hugo = world.candidate(1004);
  const [temp, freelance] = world.jobs
    .ofCandidate(hugo)
    .filter(({ status, shift }) => status === 'A' && shift.at > world.clock.day(0));
  const later = { at: world.clock.day(1), parts: [{ start: 600, stop: 900 }] };
  for (const nego of [temp, freelance]) askForHours(world, nego, later);
  await openAs(page, sandbox, 'Hugo Moreau', '/candidate/notifications');
  const opens = async (title: string, place: number, path: string) => {
    await page.getByRole('button', { name: title }).nth(place).click();
    await expect(page).toHaveURL(({ pathname }) => pathname === `/candidate/${path}`);
    await page.getByTestId('back-button').last().click();
    await expect(page).toHaveURL('/candidate/notifications');
  };
  const hours = 'Peux-tu travailler à d’autres heures ?';
  await opens(hours, 0, 'jobs/fixed-freelance-change-request');
  await opens(hours, 1, 'jobs/changed-shift');
  answerHours(world, temp, false);
  askToCancel(world, [temp], 'Il pleut');
  askToCancel(world, [freelance], 'Il pleut');

  await page.reload();
  await page.getByRole('button', { name: hours }).nth(1).click();
  await expect(page.getByRole('alertdialog')).toContainText('La demande de changer ce créneau n’est plus en cours.');
  await answer(page, 'OK');
  await opens('L’entreprise souhaite annuler', 1, 'jobs/changed-shift');
  await page.getByRole('button', { name: 'L’entreprise souhaite annuler' }).first().click();
  await expect(page.getByRole('heading', { name: 'Mardi 10 mars' })).toBeVisible();
});

test('a freelancer who was turned down reads so on the page of the job, too', async ({ page, sandbox }) => {
  const { world, clock } = sandbox;
  const model = world.jobs.list.find(({ contract }) => contract === 'Freelance')!;
  const shifts = [{ at: clock.day(12), parts: [{ start: 540, stop: 1020 }], nr: 1 }];
  reject(world, bring(world, world.jobs.create({ ...model, shifts }), world.candidate(1004), NegoStatus.Interested));
  await openAs(page, sandbox, 'Hugo Moreau', '/candidate/notifications');
  await press(page, 'Cette fois, c’est quelqu’un d’autre');
  await expect(page.locator('brx-job-state')).toHaveText('L’entreprise en a décidé autrement');
});

test('a candidate follows one suggested company and passes over another', async ({ page, sandbox }) => {
  const { world } = sandbox;
  const [first, second] = world.customers;
  const notification = tell(world, world.candidate(1001), 'NewVacancy', world.jobs.negotiations[0]);
  const extradata = { customerIds: [first.id, second.id] };
  Object.assign(notification, { title: 'Nieuw in je buurt', screen: 'followcustomer', extradata });
  await openAs(page, sandbox, 'Emma Peeters', '/candidate/notifications');
  await press(page, 'Nieuw in je buurt');
  sandbox.disturb('candidatelink/followcustomer', { status: 500 });
  const card = page.locator('section').filter({ hasText: first.company.name });
  await press(card, /^Volgen/);
  await answer(page);
  await press(card, /^Volgen/);
  await expect(page.getByText(`Je volgt nu ${first.company.name}`)).toBeVisible();
  await expect(card).toHaveCount(0);
  await press(page, 'Niet nu');
  await expect(page).toHaveURL('/candidate/home');
  expect(world.dossiers.candidate(1001).followedCustomers).toContain(first.id);
});

test('a customer whose company is still being checked hears so', async ({ page, sandbox }) => {
  sandbox.world.customer(2001).profile['isapproved'] = 'N';
  await openAs(page, sandbox, 'Sofie Claes', '/customer/home');
  await press(page, /^Meldingen/);
  await page.getByRole('button', { name: 'Uren te bevestigen' }).first().click();
  await expect(page.getByRole('alertdialog')).toContainText('Je profiel is nog niet compleet');
  await answer(page);
  await expect(page).toHaveURL('/customer/notifications');
});

test('a push starts the app on its screen, and a phone that is logged off gets no more', async ({ page, sandbox }) => {
  const { world } = sandbox;
  const devices = () => world.dossiers.candidate(1001).devices.map(({ notiToken }) => notiToken);
  const offer = world.jobs.ofCandidate(world.candidate(1001)).find(({ status }) => status === 'O')!;
  const about = push('offer', { offer: { contractType: 'FI', offerId: offer.id } });
  await asOnPhone(page, about);
  await openAs(page, sandbox, 'Emma Peeters', '/');
  await expect(page.getByRole('button', { name: 'Accepteren' })).toBeVisible();
  await expect.poll(devices).toEqual(['token-of-this-phone']);
  await page.getByTestId('back-button').last().click();

  await press(page, /Emma Peeters/);
  const logOut = page.getByRole('button', { name: 'Uitloggen' });
  await logOut.click();
  await expect(page.getByRole('alertdialog')).toBeVisible();
  await tapPush(page, about);
  await expect(page.getByRole('button', { name: 'Accepteren' })).toBeVisible();
  await expect(page.getByRole('alertdialog')).toHaveCount(0);
  await page.getByTestId('back-button').last().click();

  // So does a link.
  await logOut.click();
  await expect(page.getByRole('alertdialog')).toBeVisible();
  await page.evaluate(() => window.happen('appUrlOpen', { url: 'brellix://settings-phone' }));
  await expect(page).toHaveURL('/candidate/account/personal-info/mobile');
  await expect(page.getByRole('alertdialog')).toHaveCount(0);
  await page.getByTestId('back-button').last().click();

  await logOut.click();
  await answer(page, 'Uitloggen');
  await expect(page).toHaveURL(/login/);
  expect(devices()).toEqual([]);
});

test('a tapped notification asks before it closes what somebody is typing', async ({ page, sandbox }) => {
  await asOnPhone(page);
  await openAs(page, sandbox, 'Sofie Claes', '/');
  await page.locator('brx-tab-bar').getByRole('button', { name: 'Pool' }).click();
  await expect(page.getByRole('heading', { name: 'Pool', exact: true })).toBeVisible();
  await expect(page.locator('brx-home-customer')).toBeHidden();
  await press(page, 'Emma Peeters');
  await page.getByRole('tab', { name: 'Voorkeuren' }).click();
  await press(page, 'Wijzigen');
  const form = page.locator('ion-modal');
  await form.getByRole('radio', { name: 'Eigen uurloon' }).check();
  await form.getByRole('textbox').fill('14,55');
  await tapPush(page, push('invoices', {}));
  await answer(page, 'Blijven');
  await expect(form.getByRole('textbox')).toHaveValue('14,55');
  await tapPush(page, push('invoices', {}));
  await answer(page, 'Verlaten');
  await expect(page).toHaveURL('/customer/account/company-info/invoices');
});

test('a second notification opens its dialog in place of the first one’s', async ({ page, sandbox }) => {
  await page.emulateMedia({ reducedMotion: 'no-preference' });
  const { id } = sandbox.world.blanketContracts.find(
    ({ customer, status }) => customer.lastName === 'Renard' && status === 'Accepted',
  )!;
  await asOnPhone(page);
  await openAs(page, sandbox, 'Olivier Renard', '/');
  await expect(page).toHaveURL('/customer/home');
  const dialog = page.locator('ion-modal:not(.first)');
  await tapPush(page, push('blanketPlanning', { data: id }));
  await expect(dialog).toContainText('Pas de travail la semaine prochaine');
  await dialog.evaluate((first) => first.classList.add('first'));
  await tapPush(page, push('blanketPlanning', { data: id }));
  await expect(dialog).toContainText('Pas de travail la semaine prochaine');
});

test('a customer comes back from the calendar to the notifications', async ({ page, sandbox }) => {
  const { world } = sandbox;
  const olivier = world.customers.find(({ lastName }) => lastName === 'Renard')!;
  const agreed = world.jobs
    .ofCustomer(olivier)
    .find(({ job, status }) => job.contract === 'Freelance' && status === 'A')!;
  world.notifications.length = 0;
  tell(world, olivier, 'OfferAccepted', agreed);
  await openAs(page, sandbox, 'Olivier Renard', '/customer/notifications');
  await press(page, 'Offre acceptée');
  await expect(page).toHaveURL(`/customer/shift-manage?date=${agreed.shift.at}`);
  await expect(page.getByRole('heading', { name: 'Créneaux', level: 1 })).toBeVisible();
  await expect(page.locator('ion-loading')).toHaveCount(0);
  await page.goBack();
  await expect(page).toHaveURL('/customer/notifications');
});
