import type { Locator, Page, Route } from '@playwright/test';
import type { Sandbox } from '../sandbox/sandbox';
import { editJob, editPlan } from '../sandbox/world/work/changes';
import { handInCertificate } from './filled-profile';
import {
  answer,
  button,
  expect,
  goBack,
  goOn,
  isAt,
  loseAnswer,
  loseLine,
  next,
  openAs,
  press,
  question,
  test,
} from './journey';

async function start(page: Page, sandbox: Sandbox, name = 'Sofie Claes'): Promise<void> {
  await openAs(page, sandbox, name, '/customer/home');
}

/** From the description of the work to the choice of days, with no requirements. */
async function goOnToDates(page: Page): Promise<void> {
  await goOn(page);
  await answer(page, 'Minimumloon houden');
  await isAt(page, 'Vereisten');
  await goOn(page);
  await isAt(page, 'Wanneer is het werk?');
}

/** From home to the choice of days, as somebody does who has never made a job. */
async function describeWork(page: Page, sandbox: Sandbox): Promise<void> {
  await start(page, sandbox);
  await press(page, 'Maak een job');
  await press(page, 'Een nieuwe job');
  await press(page, 'Functie');
  await page.getByRole('radio', { name: 'Bediening' }).click();
  await page.getByLabel('De werkpostfiche klopt nog').check();
  await page.getByLabel('Omschrijving').fill('Je bedient onze gasten op het terras.');
  await goOnToDates(page);
}

async function chooseDays(page: Page, ...days: string[]): Promise<void> {
  await page.getByRole('radio', { name: 'Korte job' }).check();
  for (const day of days) await press(page, day);
  await goOn(page);
  await isAt(page, 'Uren en mensen');
}

async function agree(page: Page): Promise<void> {
  await isAt(page, 'Overzicht van de job');
  await page.getByLabel(/Ik ga akkoord/).check();
  await goOn(page);
}

/** The answer to the question that comes where people earn the minimum. */
async function payMore(page: Page, wage: string): Promise<void> {
  await press(page, 'Hoger loon kiezen');
  await isAt(page, 'Uurloon');
  await page.getByLabel('Het minimumloon betalen').click();
  await page.getByLabel('Gewenst uurloon').fill(wage);
  await press(page, 'Opslaan');
}

test('a café owner makes a job from home, and the phones of those who fit ring', async ({ page, sandbox }) => {
  await start(page, sandbox);
  await press(page, 'Maak een job');
  await press(page, 'Een nieuwe job');
  await isAt(page, 'Nieuwe job');
  await expect(next(page)).toBeDisabled();
  await expect(page.getByText('Kies wat voor werk het is.')).toBeVisible();
  await press(page, 'Functie');
  await page.getByRole('radio', { name: 'Bediening' }).click();
  await expect(page.getByRole('button', { name: 'Specialisatie' }).locator('..')).toContainText('Kelner');
  await expect(page.getByText('Vink dit aan om door te gaan.')).toBeVisible();
  await page.getByLabel('De werkpostfiche klopt nog').check();
  await expect(page.getByText('Vul een omschrijving in')).toBeVisible();
  await page.getByLabel('Omschrijving').fill('Je bedient onze gasten op het terras.');

  await press(page, 'Waar werken ze?');
  await page.getByRole('radio', { name: /Leuven/ }).click();
  await goOn(page);
  await expect(page.getByText(/3000 Leuven/)).toBeVisible();
  await expect(next(page)).toHaveCount(1);

  // A higher wage for all who may apply is a press away, and the advice comes once.
  await page.getByRole('checkbox', { name: 'Regulier' }).uncheck();
  await next(page).dblclick();
  await payMore(page, '16,5');
  await expect(page.getByText(/16,50/)).toHaveCount(2);
  await goOn(page);
  await isAt(page, 'Vereisten');
  await goOn(page);

  await isAt(page, 'Wanneer is het werk?');
  await page.getByRole('radio', { name: 'Korte job' }).check();
  await expect(next(page)).toBeDisabled();
  await chooseDays(page, 'zaterdag 14 maart', 'zondag 15 maart');
  await page.getByLabel('Aantal').fill('2');
  await goOn(page);
  await isAt(page, 'Overzicht van de job');
  await expect(page.getByText('2 mensen nodig')).toHaveCount(2);

  // The browser, the keyboard and the arrow lead back the same way, and all answers are still there.
  await goBack(page);
  await isAt(page, 'Uren en mensen');
  await expect(page.getByLabel('Aantal')).toHaveValue('2');
  await page.keyboard.press('Escape');
  await isAt(page, 'Wanneer is het werk?');
  await expect(page.getByText('2 / 31')).toBeVisible();
  await page.getByTestId('back-button').click();
  await isAt(page, 'Vereisten');
  await goBack(page);
  await isAt(page, 'Nieuwe job');
  await expect(page.getByLabel('Omschrijving')).toHaveValue(/terras/);
  await press(page, 'Annuleren');
  await answer(page, 'Blijven');
  for (const name of ['Vereisten', 'Wanneer is het werk?', 'Uren en mensen', 'Overzicht van de job']) {
    await goOn(page);
    await isAt(page, name);
  }

  const { jobs } = sandbox.world;
  const before = jobs.list.length;
  await expect(next(page)).toBeDisabled();
  await agree(page);
  await press(page, 'Alle geschikte kandidaten uitnodigen');
  await isAt(page, 'Job verstuurd');
  expect(jobs.list.slice(before)).toMatchObject([
    {
      details: { rgphnormal: 0, rgphflex: 16.5, rgphstudent: 16.5 },
      shifts: [
        { at: '2026-03-14', nr: 2 },
        { at: '2026-03-15', nr: 2 },
      ],
    },
  ]);
  await press(page, 'Job delen');
  await expect(question(page)).toContainText(/zaterdag 14.* – zondag 15 maart.*\/nl_BE\/appurl\/job-\d+-2001/s);
  await answer(page, 'OK');
  await goBack(page);
  await expect(page.locator('ion-modal')).toHaveCount(0);
  await expect(page).toHaveURL('/customer/home');

  await openAs(page, sandbox, 'Emma Peeters', '/candidate/home');
  const unseen = sandbox.world.notifications.filter(({ person, seen }) => person.id === 1001 && !seen);
  expect(unseen.filter(({ message }) => message.includes('Kelner'))).not.toHaveLength(0);
  await expect(page.getByRole('button', { name: `Meldingen, ${unseen.length} nieuw` })).toBeVisible();
});

test('nobody loses a job on the way back, and an answer that comes late calls nobody back', async ({
  page,
  sandbox,
}) => {
  await describeWork(page, sandbox);
  await chooseDays(page, 'zaterdag 14 maart');
  await goOn(page);
  await isAt(page, 'Overzicht van de job');
  await press(page, 'Gegevens wijzigen');
  await isAt(page, 'Nieuwe job');
  await page.getByLabel('Omschrijving').fill('Andere woorden');
  await goBack(page);
  await isAt(page, 'Overzicht van de job');
  await expect(page.getByText('Andere woorden')).toBeVisible();
  for (const name of ['Uren en mensen', 'Wanneer is het werk?', 'Vereisten', 'Nieuwe job']) {
    await goBack(page);
    await isAt(page, name);
  }
  await goBack(page);
  await answer(page, 'Blijven');
  await goOnToDates(page);
  await goOn(page);
  await isAt(page, 'Uren en mensen');

  let arrive = () => {};
  const isLate = new Promise<void>((done) => (arrive = done));
  await page.route('**/jobvalidation', async (route) => (await isLate, route.fallback()));
  const answered = page.waitForResponse('**/jobvalidation');
  await goOn(page);
  await press(page, 'Annuleren');
  await answer(page, 'Verlaten');
  await expect(page.locator('ion-modal')).toHaveCount(0);
  arrive();
  await answered;
  await page.clock.runFor(1000);
  await expect(page.locator('ion-modal, ion-alert')).toHaveCount(0);
});

test('one wrong hour makes no shift of 33, and who leaves after a lost answer hears that the job is out', async ({
  page,
  sandbox,
}) => {
  await describeWork(page, sandbox);
  await chooseDays(page, 'zaterdag 14 maart');
  await page.getByLabel('Aantal').fill('4');
  const afternoon = page.getByLabel('Begin').nth(1);
  await afternoon.fill('11:00');
  await afternoon.blur();
  await expect(page.getByText('Twee shiften overlappen.')).toBeVisible();
  await expect(next(page)).toBeDisabled();
  await page.getByRole('switch', { name: 'Ik ken de uren nog niet' }).click();
  await expect(page.getByLabel('Aantal')).toHaveValue('4');
  await page.getByRole('switch', { name: 'Misschien wordt het laat' }).click();
  await page.getByRole('radio', { name: 'Later dan 23:00' }).check();
  await goOn(page);
  await agree(page);
  const line = await loseLine(page, sandbox, 'createjobv2');
  await press(page, 'Alle geschikte kandidaten uitnodigen');
  await answer(page);
  line.isUp = true;
  await press(page, 'Annuleren');
  await expect(page.getByText('toch aangekomen')).toBeVisible();
  expect(sandbox.world.jobs.list.at(-1)).toMatchObject({
    type: 'A',
    shifts: [{ nr: 4 }],
    details: { workaftermin: 1380 },
  });
  await expect(page.getByText('Dit kan intussen veranderd zijn')).toHaveCount(0);
});

test('a job like an earlier one goes to chosen people, and a lost answer makes no second job', async ({
  page,
  sandbox,
}) => {
  await start(page, sandbox);
  await press(page, 'Maak een job');
  await press(page, 'Zoals een eerdere job');
  await isAt(page, 'Nieuwe job');
  await page.locator('ion-modal bxs-row button').first().click();
  await expect(page.getByLabel('Omschrijving')).not.toHaveValue('');
  await page.getByLabel('De werkpostfiche klopt nog').check();
  for (const others of ['Regulier', 'Flexi-job']) await page.getByRole('checkbox', { name: others }).uncheck();
  await goOnToDates(page);
  await chooseDays(page, 'zaterdag 14 maart');
  await goOn(page);
  await agree(page);
  const { jobs } = sandbox.world;
  const before = jobs.list.length;
  await press(page, 'Kiezen uit mijn favorieten');
  await isAt(page, 'Pool');
  const send = page.getByRole('button', { name: /^Uitnodigen/ });
  await expect(send).toBeDisabled();
  await page.getByLabel(/Emma Peeters/).check();

  // The job never arrives, and an offer of the same work to the same person isn't it.
  const offerInstead = async (route: Route) => {
    const url = route.request().url().replace('8888', new URL(sandbox.address).port);
    await route.fetch({ url: url.replace('createjobv2', 'createjobandoffer') });
    await route.abort();
  };
  await page.route('**/createjobv2', offerInstead, { times: 1 });
  await send.click();
  await answer(page);
  expect(jobs.list.slice(before)).toHaveLength(1);

  await loseAnswer(page, sandbox, 'createjobv2');
  await send.click();
  await isAt(page, 'Job verstuurd');
  expect(jobs.list.slice(before)).toHaveLength(2);
  // Students can ask to hear of these alone.
  expect(sandbox.world.notifications.at(-1)).toMatchObject({ person: { id: 1001 }, type: 'newvacancystudentjob' });
});

test('a customer who leaves an earlier job for another one begins without its days', async ({ page, sandbox }) => {
  await start(page, sandbox);
  await press(page, 'Maak een job');
  await press(page, 'Zoals een eerdere job');
  await isAt(page, 'Nieuwe job');
  const choose = async (nth: number) => {
    await page.locator('brx-create0 bxs-row button').nth(nth).click();
    await page.getByLabel('De werkpostfiche klopt nog').check();
    await goOnToDates(page);
  };
  await choose(0);
  await chooseDays(page, 'zaterdag 14 maart');
  for (const step of ['Wanneer is het werk?', 'Vereisten', 'Nieuwe job']) {
    await page.getByTestId('back-button').last().click();
    await isAt(page, step);
  }
  await page.getByTestId('back-button').last().click();
  await answer(page, 'Verlaten');
  await choose(1);
  await page.getByRole('radio', { name: 'Korte job' }).check();
  await expect(next(page)).toBeDisabled();
});

test('nobody is thanked for a job that none of the chosen people could be invited to', async ({ page, sandbox }) => {
  await start(page, sandbox);
  await press(page, 'Maak een job');
  await press(page, 'Zoals een eerdere job');
  await isAt(page, 'Nieuwe job');
  await page.locator('ion-modal bxs-row button').first().click();
  await page.getByLabel('De werkpostfiche klopt nog').check();
  await goOnToDates(page);
  await chooseDays(page, 'zaterdag 14 maart');
  await goOn(page);
  await agree(page);
  await press(page, 'Kiezen uit mijn favorieten');
  await page.getByLabel(/Emma Peeters/).check();
  await page.route('**/createjobv2', async (route) => {
    const url = route.request().url().replace('8888', new URL(sandbox.address).port);
    const response = await route.fetch({ url });
    await route.fulfill({ response, json: { ...(await response.json()), invited: 0 } });
  });
  await press(page, /^Uitnodigen/);
  await expect(question(page)).toContainText('Niemand van hen kon uitgenodigd worden');
  await answer(page);
  await expect(page.locator('ion-modal')).toHaveCount(0);
  await page.goto('/customer/job-create/thank-you');
  await expect(page).toHaveURL('/customer/home');
});

test('who goes on with somebody of 17 gets no Sunday to choose, from the calendar either', async ({
  page,
  sandbox,
}) => {
  Object.assign(sandbox.world.candidate(1001), { birthday: '2008-12-17' });
  await openAs(page, sandbox, 'Sofie Claes', '/customer/shift-manage?date=2026-03-10');
  await page.getByRole('button', { name: 'Verlengen' }).first().click();
  await page.getByRole('checkbox', { name: /Emma/ }).check();
  await page.getByRole('button', { name: 'Verlengen' }).last().click();
  await expect(page.getByRole('button', { name: 'zaterdag 14 maart' })).toBeEnabled();
  await expect(page.getByRole('button', { name: 'zondag 15 maart' })).toBeDisabled();
});

test('a customer who already looks for freelancers says that it is another job', async ({ page, sandbox }) => {
  await describeWork(page, sandbox);
  const { jobs } = sandbox.world;
  const { company } = sandbox.world.customer(2001);
  const { subfunction } = company.subfunctions.find((one) => one.subfunction.name.nl === 'Kelner')!;
  const [address] = company.locations.filter(({ street }) => street === 'Korenmarkt');
  const shifts = [{ at: '2026-03-14', nr: 1, parts: [{ start: 600, stop: 900 }] }];
  jobs.create({ ...jobs.list[0], subfunction, address, contract: 'Freelance', shifts });
  await chooseDays(page, 'zaterdag 14 maart');
  await goOn(page);
  await isAt(page, 'Is dit dezelfde job?');
  await page.locator('ion-modal').last().getByRole('checkbox').check();
  await goOn(page);
  await isAt(page, 'Overzicht van de job');
});

test('hours differ from day to day and from person to person, and a day that passes meanwhile goes', async ({
  page,
  sandbox,
}) => {
  await describeWork(page, sandbox);
  await chooseDays(page, 'zaterdag 14 maart', 'zaterdag 28 maart');
  const cards = page.locator('brx-edit-shift section');
  const same = page.getByRole('switch', { name: 'Elke dag dezelfde uren' });
  await page.getByLabel('Aantal').fill('2');
  await same.click();
  await expect(cards).toHaveCount(3);
  // The clocks go forward in the second night.
  const second = cards.nth(2);
  await second
    .getByRole('button', { name: /Verwijder/ })
    .last()
    .click();
  await expect(second.getByLabel('Begin')).toHaveCount(1);
  await second.getByLabel('Begin').fill('22:00');
  await second.getByLabel('Begin').blur();
  await second.getByLabel('Einde').fill('06:00');
  await second.getByLabel('Einde').blur();
  await expect(second).toContainText('volgende dag');
  await expect(second).toContainText('6u45 werk');
  await second.getByRole('switch', { name: 'Dezelfde uren voor iedereen' }).click();
  await expect(second.getByRole('heading', { name: 'Persoon 2' })).toBeVisible();
  await second.getByRole('switch', { name: 'Dezelfde uren voor iedereen' }).click();
  await answer(page, 'Ja');
  await expect(second.getByRole('heading', { name: 'Persoon 2' })).toHaveCount(0);
  await goOn(page);
  await isAt(page, 'Overzicht van de job');
  await expect(page.getByText('22:00 – 06:00 (6u45)')).toBeVisible();
  await expect(page.getByText('08:00 – 17:00')).toBeVisible();

  sandbox.clock.stopAt('2026-03-15T09:00');
  await page.clock.setSystemTime(sandbox.clock.now());
  await goBack(page);
  await isAt(page, 'Uren en mensen');
  await goOn(page);
  await expect(page.getByText('Dagen die voorbij zijn')).toBeVisible();
  await expect(page.getByText('1 / 31')).toBeVisible();
  await goOn(page);
  await isAt(page, 'Uren en mensen');
  await goOn(page);
  await isAt(page, 'Overzicht van de job');
});

test('a job for a day of the planning goes out with its hours, also where there are no job sheets', async ({
  page,
  sandbox,
}) => {
  sandbox.features['wpf'] = false;
  await openAs(page, sandbox, 'Sofie Claes', '/customer/shift-manage?date=2026-03-14');
  await page.getByRole('button', { name: 'Maak een job' }).first().click();
  await press(page, 'Zoals een eerdere job');
  await page.locator('ion-modal bxs-row button').first().click();
  await goOnToDates(page);
  await expect(page.getByRole('radio', { name: 'Lange job' })).toHaveCount(0);
  await expect(page.getByText('1 / 31')).toBeVisible();
  await goOn(page);

  await isAt(page, 'Uren en mensen');
  const add = page.getByRole('button', { name: 'Aan planning toevoegen' });
  await expect(add).toBeDisabled();
  await page.getByLabel(/controleer de identiteit/).check();
  const before = sandbox.world.jobs.list.length;
  await add.click();
  await press(page, 'Alle geschikte kandidaten uitnodigen');
  await isAt(page, 'Job verstuurd');
  expect(sandbox.world.jobs.list.slice(before)).toMatchObject([{ shifts: [{ at: '2026-03-14' }] }]);
});

test('a German hotel looks for somebody at a higher wage', async ({ page, sandbox }) => {
  await start(page, sandbox, 'Katrin Becker');
  await press(page, 'Job erstellen');
  await press(page, 'Ein neuer Job');
  await press(page, 'Tätigkeit');
  await page.getByRole('radio', { name: 'Service' }).click();
  await page.getByLabel('Das Tätigkeitsprofil stimmt noch').check();
  await page.getByLabel('Beschreibung').fill('Frühstück für unsere Gäste.');
  await goOn(page);
  await answer(page, 'Höheren Lohn wählen');
  await page.getByLabel('Den Mindestlohn zahlen').click();
  await page.getByLabel('Gewünschter Stundenlohn').fill('16,5');
  await press(page, 'Speichern');
  await expect(page.getByRole('button', { name: 'Gewünschter Stundenlohn' })).toBeVisible();
  await goOn(page);
  await isAt(page, 'Anforderungen');
  await goOn(page);
  await isAt(page, 'Wann ist die Arbeit?');
  await page.getByRole('radio', { name: 'Kurzer Job' }).check();
  await press(page, 'Samstag, 14. März');
  await goOn(page);
  await isAt(page, 'Zeiten und Leute');
  await goOn(page);
  await isAt(page, 'Job im Überblick');
  // It holds for students, too.
  await expect(page.getByText(/^\s*16,50/)).toBeVisible();
  await page.getByLabel(/Ich stimme/).check();
  await goOn(page);
  await press(page, 'Alle passenden Leute einladen');
  await isAt(page, 'Job verschickt');
  expect(sandbox.world.jobs.list.at(-1)).toMatchObject({ customer: { id: 2005 }, details: { rgphnormal: 16.5 } });
});

test('people of the pool need the certificates of the work before they get an offer, and days to come', async ({
  page,
  sandbox,
}) => {
  await start(page, sandbox);
  const { world } = sandbox;
  const [emma, karim] = ['Emma', 'Karim'].map((name) => world.candidates.find((one) => one.firstName === name)!);
  handInCertificate(sandbox, emma.id);
  world.dossiers.candidate(karim.id).certificates = [];
  world.dossiers.customer(2001).pool.push({ candidateId: karim.id, type: 'Favorite', origin: null, labelIds: [] });

  await press(page, 'Maak een job');
  await press(page, 'Een aanbod aan mensen uit je pool');
  for (const name of [/Emma/, /Karim/]) await page.getByLabel(name).check();
  await press(page, /^Maak een job voor hen/);
  await press(page, 'Een nieuwe job');
  await press(page, 'Functie');
  await page.getByRole('radio', { name: 'Keuken' }).click();
  await goOn(page);
  // Nobody approves a certificate without a look at it.
  await expect(page.getByText('Voedselveiligheid')).toBeVisible();
  await page.clock.runFor(6000);
  await page.getByRole('checkbox').last().check();
  await press(page, 'Goedkeuren');
  const removal = page.locator('brx-certificate-removal-modal');
  await expect(removal.locator('bxs-row', { hasText: 'Karim' }).locator('bxs-label')).toHaveText(/./);
  await removal.getByRole('button').last().click();
  await payMore(page, '18');
  await goOn(page);
  await isAt(page, 'Wanneer is het werk?');
  await page.getByRole('radio', { name: 'Korte job' }).check();
  await press(page, 'zaterdag 14 maart');
  await goOn(page);
  await isAt(page, 'Uren en mensen');
  await goOn(page);
  // Emma is a student: the wage is for whomever the customer has chosen.
  await expect(page.locator('brx-candidate-offer-shifts-card')).toContainText(/Emma.*280,80/s);
  expect(world.dossiers.candidate(emma.id).certificates).toMatchObject([{ status: 'Approved' }]);

  await goOn(page);
  await page.getByLabel(/controleer de identiteit/).check();
  sandbox.clock.stopAt('2026-03-15T09:00');
  await page.clock.setSystemTime(sandbox.clock.now());
  await press(page, /^Aanbod doen/);
  await expect(question(page)).toContainText('Een van deze dagen is voorbij');
});

test('a new place is kept for later jobs', async ({ page, sandbox }) => {
  await start(page, sandbox);
  await press(page, 'Maak een job');
  await press(page, 'Een nieuwe job');
  await press(page, 'Functie');
  await page.getByRole('radio', { name: 'Bediening' }).click();
  await press(page, 'Waar werken ze?');
  await isAt(page, 'Plaats');
  await press(page, /adres/i);
  const modal = page.locator('brx-geolocation-address-modal');
  await page.getByTestId('input-address-search').locator('input').fill('overpoort gent 12');
  await page.getByTestId('input-list').getByRole('button', { name: 'Overpoortstraat 12' }).click();
  await modal.getByRole('checkbox').or(modal.getByRole('switch')).click();
  await modal.getByLabel('Naam van deze plek').fill('Pop-up');
  await modal.locator('#button-next').getByRole('button').click();
  await modal.locator('#button-confirm').getByRole('button').click();
  await expect(page.getByText('Overpoortstraat 12, 9000 Gent')).toBeVisible();
  expect(sandbox.world.customer(2001).company.locations.at(-1)).toMatchObject({ street: 'Overpoortstraat' });
});

test('who has only hired temps so far may look for freelancers, too, or think better of it', async ({
  page,
  sandbox,
}) => {
  await start(page, sandbox, 'Nadia Fournier');
  await press(page, 'Créer un job');
  await press(page, 'Un nouveau job');
  const [temps, freelancers] = ['Intérim', 'Freelance'].map((name) => page.getByRole('radio', { name }));
  await expect(temps).toBeChecked();
  await freelancers.click();
  await press(page, 'Peut-être plus tard');
  await expect(temps).toBeChecked();
  await freelancers.click();
  await press(page, 'Oui, avec les deux');
  await expect(freelancers).toBeChecked();
  expect(sandbox.world.customer(2003).intentions).toContain('Freelance');
});

test('who looks for freelancers after all doesn’t go on with the work of temps, on a slow line either', async ({
  page,
  sandbox,
}) => {
  sandbox.world.customer(2004).profile['higherwagealert'] = 'N';
  await start(page, sandbox, 'Julien Mercier');
  await press(page, 'Créer un job');
  await press(page, 'Un nouveau job');
  await page.getByRole('radio', { name: 'Intérim' }).click();
  await press(page, 'Fonction');
  await page.getByRole('radio', { name: 'Bar' }).click();
  await page.getByLabel(/fiche de poste/).check();
  await page.getByLabel('Description').fill('Une soirée animée.');
  await expect(next(page)).toBeEnabled();
  sandbox.disturb('customersProfileGetProfileStatus', { delay: 3000 });
  await page.getByRole('radio', { name: 'Freelance' }).click();
  await next(page).click({ force: true });
  await expect(page.getByText('Choisissez le type de travail.')).toBeVisible();
  await isAt(page, 'Nouveau job');
});

/** Sofie's job of a weekend, which nobody has taken yet. */
async function openWeekend(page: Page, sandbox: Sandbox) {
  const job = sandbox.world.jobs.list.find(
    ({ customer, shifts }) => customer.firstName === 'Sofie' && shifts.length === 2,
  )!;
  await openAs(page, sandbox, 'Sofie Claes', `/customer/job-manage/shifts?jobId=${job.id}`);
  return job;
}

/** Opens its first shift. */
async function editShift(page: Page): Promise<Locator> {
  await page.getByRole('button', { name: 'Meer voor' }).first().click();
  await press(page, 'Shift wijzigen');
  return page.locator('brx-editshift');
}

test('a job that is out can be described anew, and a refusal keeps the words', async ({ page, sandbox }) => {
  const job = await openWeekend(page, sandbox);
  const { subfunction } = job;
  const sheets = sandbox.world.customer(2001).company.subfunctions;
  sheets.splice(
    sheets.findIndex((sheet) => sheet.subfunction === subfunction),
    1,
  );
  await press(page, 'Wijzigen');
  await expect(page.getByRole('button', { name: 'Specialisatie' }).locator('..')).toContainText(subfunction.name.nl);
  const save = page.getByRole('button', { name: 'Opslaan' });
  const description = page.getByLabel('Omschrijving');
  await expect(description).toHaveValue(job.description);
  await expect(save).toBeHidden();
  await description.fill('Nieuwe woorden');
  await expect(save).toBeEnabled();
  await description.fill(job.description);
  await expect(save).toBeHidden();
  await description.fill('Nieuwe woorden');
  sandbox.disturb('CustJob/editjob', { status: 418, message: 'Te laat.' });
  await save.click();
  await expect(question(page)).toContainText('Te laat.');
  await answer(page);
  await expect(description).toHaveValue('Nieuwe woorden');
  // Nobody waits for what the company is.
  sandbox.disturb('customer/getv2', { status: 503 });
  await save.click();
  await expect(page).toHaveURL(/job-manage\/shifts/);
  await expect(page.getByText('Nieuwe woorden')).toBeVisible();
  expect(job).toMatchObject({ description: 'Nieuwe woorden', subfunction });
});

test('what a colleague changes of a job that is out stays, also when somebody else saves theirs later', async ({
  page,
  sandbox,
}) => {
  const { world } = sandbox;
  const job = await openWeekend(page, sandbox);
  const [shift] = job.shifts;
  await press(page, 'Wijzigen');
  await page.getByLabel('Omschrijving').fill('Nieuwe woorden');
  editJob(world, job, { details: { ...job.details, rgphnormal: 25 }, isInstantContract: true });
  await press(page, 'Opslaan');
  await expect(page.getByText('Nieuwe woorden')).toBeVisible();
  expect(job).toMatchObject({ details: { rgphnormal: 25 }, isInstantContract: true });

  const modal = await editShift(page);
  await modal.getByRole('spinbutton').fill('4');
  const parts = [{ start: 600, stop: 900 }];
  editPlan(world, job, shift, { at: shift.at, parts, nr: 2 });
  await press(modal, 'Opslaan');
  await expect(question(page)).toContainText('intussen iets veranderd');
  await answer(page);
  await expect(modal).toHaveCount(0);
  await expect(page.getByText('10:00\u00a0–\u00a015:00')).toBeVisible();
  expect(shift).toMatchObject({ parts, nr: 2 });
});

test('who may do a job that is out is settled, also after a reload', async ({ page, sandbox }) => {
  await openWeekend(page, sandbox);
  await press(page, 'Wijzigen');
  const students = page.getByRole('checkbox', { name: 'Student' });
  await expect(students).toBeDisabled();
  await page.reload();
  await expect(students).toBeDisabled();
});

test('a shift that is out gets other hours', async ({ page, sandbox }) => {
  const job = await openWeekend(page, sandbox);
  const modal = await editShift(page);
  const save = modal.getByRole('button', { name: 'Opslaan' });
  await expect(save).toBeHidden();
  await modal.getByLabel('Einde').last().fill('20:00');
  await modal.getByLabel('Einde').last().blur();
  await expect(save).toBeEnabled();
  const sent = page.waitForRequest('**/editshift');
  await save.click();
  expect((await sent).postDataJSON().shift).toMatchObject({ editshiftblockhours: 2 });
  await expect(page.getByText('Shift gewijzigd')).toBeVisible();
  expect(job.shifts[0].parts.at(-1)!.stop).toBe(20 * 60);
});

test('a shift that moves to another day stays there when its hours change, too', async ({ page, sandbox }) => {
  await openWeekend(page, sandbox);
  const modal = await editShift(page);
  await press(modal, 'Wijzigen');
  await press(modal, 'zaterdag 28 maart');
  await expect(modal.getByRole('heading', { level: 2 })).toContainText('28');
  await modal.getByLabel('Einde').last().fill('20:00');
  await modal.getByLabel('Einde').last().blur();
  await expect(modal.getByRole('heading', { level: 2 })).toContainText('28');
});

test('a French customer looks for a freelancer, goes back to the job and on again', async ({ page, sandbox }) => {
  sandbox.features['wpf'] = false;
  await openAs(page, sandbox, 'Julien Mercier', '/customer/home');
  await press(page, 'Créer un job');
  await press(page, 'Un nouveau job');
  await expect(page.getByText('Choisissez qui vous cherchez.')).toBeVisible();
  await page.getByRole('radio', { name: 'Freelance' }).click();
  await press(page, 'Fonction');
  await page.getByRole('radio', { name: 'Service en salle' }).click();
  await page.getByLabel(/convient à un freelance/).check();
  await page.getByLabel('Description').fill('Deux journées animées.');
  await goOn(page);
  await isAt(page, 'Profil recherché');
  await goOn(page);
  await isAt(page, 'Dates');
  await expect(page.getByText('Choisissez au moins un jour.')).toBeVisible();
  await press(page, 'jeudi 12 mars');
  await goOn(page);
  await expect(page.getByText('jeu. 12 mars')).toBeVisible();
  await goOn(page);
  await isAt(page, 'Tarif horaire');
  const fee = page.locator('brx-fee-per-hour-picker input');
  await fee.fill('30');

  // Neither field has been left, nor has anybody waited, when its step goes.
  await goBack(page);
  await isAt(page, 'Heures et personnes');
  const end = page.getByLabel('À', { exact: true });
  await end.fill('18:00');
  for (const name of ['Dates', 'Profil recherché', 'Nouveau job']) {
    await goBack(page);
    await isAt(page, name);
  }
  for (const name of ['Profil recherché', 'Dates', 'Heures et personnes']) {
    await goOn(page);
    await isAt(page, name);
  }
  await expect(end).toHaveValue('18:00');
  await goOn(page);
  await isAt(page, 'Tarif horaire');
  await expect(fee).toHaveValue('30');
});

test('a link to a new job offers the earlier ones, wherever it is opened', async ({ page, sandbox }) => {
  await openAs(page, sandbox, 'Sofie Claes', '/gallery?section=links');
  await page.getByLabel('Another link').fill('createvacancy');
  await button(page, 'Open').click();
  await expect(page.getByText('Kies een eerdere job')).toBeVisible();
  await page.getByTestId('back-button').click();
  await expect(page.getByRole('button', { name: 'Maak een job' })).toBeVisible();
});
