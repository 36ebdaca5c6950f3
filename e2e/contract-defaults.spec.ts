import { answer, button, expect, loseAnswer, openAs, press, test } from './journey';

const defaults = '/customer/account/company-info/functions';

test('a restaurant takes on gardeners, with a week of 38 hours and their job sheets', async ({ page, sandbox }) => {
  const { world } = sandbox;
  const dossier = world.dossiers.customer(2001);
  world.jobs.list.splice(0);
  world.jobs.negotiations.splice(0);
  await openAs(page, sandbox, 'Sofie Claes', defaults);
  await button(page, /^Paritair comité voor arbeiders/).click();
  await page.getByRole('checkbox', { name: '145.04' }).check();
  await page.getByRole('checkbox', { name: '201' }).check();
  await page.locator('brx-selector').getByRole('button', { name: 'Opslaan' }).click();
  await page.getByRole('radio', { name: '38 uur' }).check();

  // A refusal loses nothing.
  sandbox.disturb('customer/updatefunctionsv2', { status: 500 });
  await button(page, 'Verder').click();
  await answer(page);
  await expect(page.getByRole('radio', { name: '38 uur' })).toBeChecked();
  expect(dossier.jointCommittees).toBeUndefined();

  await button(page, 'Verder').click();
  await expect(page.getByText('Je wijzigingen zijn opgeslagen')).toBeVisible();
  await expect(page.getByRole('heading', { name: 'Wat doen mensen bij jou?' })).toBeVisible();
  expect(dossier.jointCommittees?.map(({ code }) => code)).toEqual(['302', '201', '145.04']);
  expect(dossier.workHoursPerWeek['145.04']).toBe(38);

  const { subfunctions } = world.customer(2001).company;
  const before = subfunctions.length;
  await page.getByRole('checkbox', { name: 'Kassamedewerker' }).uncheck();
  await button(page, 'Opslaan').click();
  await button(page, 'Terug naar de instellingen').click();
  await expect(page.getByText('302 Horeca, 201 Winkel, 145.04 Tuinen en parken')).toBeVisible();
  expect(subfunctions.length).toBeGreaterThan(before);

  // Work that is missing in the list has a job sheet to be made, and a way back.
  await page.goto('/customer/account/company-info/functions/subfunction-defaults');
  await button(page, 'Staat je functie er niet bij?').click();
  await expect(page).toHaveURL(/create-sfx/);
  await page.getByTestId('back-button').locator('visible=true').click();
  await expect(page).toHaveURL('/customer/home');

  // New jobs can be for the new work.
  await page.goto('/customer/home');
  await button(page, 'Maak een job').click();
  await button(page, 'Een nieuwe job').click();
  await button(page, 'Functie').click();
  await expect(page.getByRole('radio', { name: 'Winkel' })).toBeVisible();
});

test('a theatre has a scale for each collar', async ({ page, sandbox }) => {
  const { world } = sandbox;
  world.jobs.list.splice(0);
  world.jobs.negotiations.splice(0);
  await openAs(page, sandbox, 'Sofie Claes', defaults);
  const list = page.locator('brx-selector');
  for (const collar of ['bedienden', 'arbeiders']) {
    await button(page, new RegExp(`^Paritair comité voor ${collar}`)).click();
    await list.getByRole('checkbox', { name: '304' }).check();
    await press(list, 'Opslaan');
    await expect(list).toHaveCount(0);
  }
  const scaleOf = (collar: string) => page.getByRole('group', { name: collar });
  await scaleOf('Bediende').getByRole('radio', { name: 'Muzikanten' }).check();
  await scaleOf('Arbeider').getByRole('radio', { name: 'Podium, Nederlandstalig' }).check();
  await button(page, 'Verder').click();
  await expect
    .poll(() => world.dossiers.customer(2001).jointCommittees)
    .toMatchObject([{ type: 'W', scale: '03' }, { code: '302' }, { type: 'B', scale: '02' }]);
});

test('nobody hires without any joint committee', async ({ page, sandbox }) => {
  const { world } = sandbox;
  world.jobs.list.splice(0);
  world.jobs.negotiations.splice(0);
  await openAs(page, sandbox, 'Sofie Claes', defaults);
  const blue = button(page, /^Paritair comité voor arbeiders/);
  await blue.click();
  await page.getByRole('checkbox', { name: '302' }).uncheck();
  await page.locator('brx-selector').getByRole('button', { name: 'Opslaan' }).click();
  await expect(page.locator('brx-selector')).toHaveCount(0);
  await expect(page.getByText('302 Horeca')).toBeVisible();
  await expect(button(page, 'Opslaan')).toBeHidden();
});

test('breaks of new jobs are paid as the company says', async ({ page, sandbox }) => {
  const { world } = sandbox;
  const [job] = world.jobs.madeBy(world.customer(2001));
  await openAs(page, sandbox, 'Sofie Claes', defaults);
  await button(page, /^Betaalde pauze/).click();
  await page.getByRole('radio', { name: 'De hele pauze' }).click();
  await button(page, 'Opslaan').click();
  await expect(page.getByText('Je wijzigingen zijn opgeslagen')).toBeVisible();
  expect(job.paidBreak).toBe('N');
  expect(world.jobs.create(job).paidBreak).toBe('F');
});

test('what a colleague has chosen for new contracts stays when somebody saves something else', async ({
  page,
  sandbox,
}) => {
  const { profile } = sandbox.world.customer(2005);
  const dossier = sandbox.world.dossiers.customer(2005);
  await openAs(page, sandbox, 'Katrin Becker', defaults);
  await button(page, /^Bezahlte Pause/).click();
  await page.getByRole('radio', { name: 'Die ganze Pause' }).click();
  // What went out before a refusal is stored, and can be taken back.
  const { hasInstantContract } = dossier;
  const instant = page.getByRole('switch', { name: 'Sofortvertrag' });
  await instant.click();
  sandbox.disturb('customer/updatefunctionsv2', { message: 'Das geht gerade nicht.' });
  await button(page, 'Speichern').click();
  await answer(page);
  expect(dossier.hasInstantContract).toBe(!hasInstantContract);
  await instant.click();
  // The same goes for what has arrived without an answer.
  await loseAnswer(page, sandbox, 'instantcontract/*');
  await button(page, 'Speichern').click();
  await answer(page);
  expect(dossier.hasInstantContract).toBe(hasInstantContract);
  await instant.click();
  const restaurant = { code: '004', customer: 2005, evtype: 'B', id: 1, pc: '004', scale: 'G', type: '*', wt: '004G' };
  dossier.jointCommittees = [restaurant];
  await button(page, 'Speichern').click();
  await expect(page.getByText('Änderungen gespeichert')).toBeVisible();
  expect(profile['paidbreak']).toBe('F');
  expect(dossier.hasInstantContract).toBe(!hasInstantContract);
  expect(dossier.jointCommittees).toMatchObject([{ wt: '004G' }]);
});

test('a hotel changes its sector, then thinks of another one', async ({ page, sandbox }) => {
  const dossier = sandbox.world.dossiers.customer(2005);
  sandbox.disturb('jointcommittees/getwagetables', { message: 'Keine Liste' });
  await openAs(page, sandbox, 'Katrin Becker', defaults);
  await expect(page.getByRole('switch', { name: 'Sofortvertrag' })).toBeVisible();
  await expect(page.getByRole('switch', { name: 'Automatischer Ersatz' })).toHaveCount(0);
  await button(page, /^Ihre Branche/).click();
  // Without a category the present sector leads on to one, too.
  await expect(button(page, 'Weiter')).toBeEnabled();
  await page.getByRole('radio', { name: 'Gebäudereinigung' }).check();
  await button(page, 'Weiter').click();
  await button(page, 'Gaststätten').click();
  await button(page, 'Weiter').click();
  await expect.poll(() => dossier.jointCommittees).toMatchObject([{ code: '010', wt: '010G', scale: 'G', type: '*' }]);

  await page.goto(defaults);
  await button(page, /^Ihre Branche/).click();
  await page.getByRole('radio', { name: 'Eine andere Branche' }).check();
  await button(page, 'Weiter').click();
  await button(page, 'Nicht jetzt').click();
  await expect(page.locator('brx-joint-comittee-step-modal')).toHaveCount(0);
  await expect(page.getByText('010 Gebäudereinigung')).toBeVisible();
  await expect(button(page, 'Speichern')).toBeHidden();
});

test('amounts of meal vouchers mean the same with a comma and a point', async ({ page, sandbox }) => {
  const { profile } = sandbox.world.customer(2001);
  await openAs(page, sandbox, 'Sofie Claes', defaults);
  await page.getByRole('switch', { name: 'Maaltijdcheques voor arbeiders' }).check();
  await page.getByRole('textbox', { name: 'Waarde van de cheque' }).fill('8,00');
  const part = page.getByRole('textbox', { name: 'Betaald door de werknemer' });
  await part.fill('1,05');
  await expect(page.getByText(/zoveel betalen arbeiders zelf/)).toBeVisible();
  await expect(button(page, 'Opslaan')).toBeDisabled();
  await part.fill('1.09');
  await button(page, 'Opslaan').click();
  await expect.poll(() => profile).toMatchObject({ mvbluevalueperday: '8.00', mvblueemployeespart: '1.09' });
  expect(profile['mealvoucherblue']).toBe('Y');
});

test('a garage says whether it washes cars, unless jobs are planned', async ({ page, sandbox }) => {
  const { world } = sandbox;
  const dossier = world.dossiers.customer(2001);
  await openAs(page, sandbox, 'Sofie Claes', `${defaults}/main/BE`);
  const chooseGarages = async () => {
    await button(page, /^Paritair comité voor arbeiders/).click();
    const list = page.locator('brx-selector');
    await list.getByRole('checkbox', { name: '112' }).check();
    await press(list, 'Opslaan');
    await expect(list).toHaveCount(0);
  };
  await chooseGarages();
  await expect(page.getByText('Er staan nog jobs gepland')).toBeVisible();
  await answer(page);
  await expect(button(page, 'Opslaan')).toBeHidden();

  world.jobs.list.splice(0);
  world.jobs.negotiations.splice(0);
  await chooseGarages();
  await button(page, 'Ja').click();
  await button(page, 'Verder').click();
  await expect(page.getByRole('heading', { name: 'Wat doen mensen bij jou?' })).toBeVisible();
  expect(dossier.isCarwash).toBe(true);
  expect(dossier.jointCommittees?.map(({ code }) => code)).toEqual(['302', '112']);
});

test('a French grocer counts vouchers, and can be reached by bus', async ({ page, sandbox }) => {
  const { profile } = sandbox.world.customer(2003);
  const dossier = sandbox.world.dossiers.customer(2003);
  dossier.isPublicTransportAvailable = false;
  await openAs(page, sandbox, 'Nadia Fournier', defaults);
  await page.getByRole('switch', { name: 'Nous donnons des titres-restaurant' }).check();
  await button(page, /^Titres-restaurant par jour/).click();
  await page.getByRole('radio', { name: '2', exact: true }).click();
  await page.getByRole('switch', { name: 'Nous sommes accessibles en transports en commun' }).check();
  await button(page, 'Enregistrer').click();
  await expect.poll(() => dossier.isPublicTransportAvailable).toBe(true);
  expect(profile).toMatchObject({ mealvouchermeals: 'Y', mealvoucheramount: 2 });
});

test('a grocer who opens a hotel says which wages apply there', async ({ page, sandbox }) => {
  const { world } = sandbox;
  world.jobs.list.splice(0);
  world.jobs.negotiations.splice(0);
  await openAs(page, sandbox, 'Nadia Fournier', defaults);
  await button(page, /^Votre secteur/).click();
  await page.getByText('1979').click();
  await expect(page.getByText('pour pouvoir enregistrer')).toBeVisible();
  await expect(button(page, 'Continuer')).toBeDisabled();
  await page.getByRole('radio', { name: 'Hôtels', exact: true }).check();
  await expect(page.getByText('pour pouvoir enregistrer')).toHaveCount(0);
  await button(page, 'Continuer').click();
  await expect
    .poll(() => world.dossiers.customer(2003).jointCommittees)
    .toMatchObject([{ code: '1979', wt: '1979H', type: '*' }]);

  // Without a list to choose from, the rest can be saved, and the choice stays.
  sandbox.disturb('jointcommittees/getwagetables', { message: 'Aucune', always: true });
  await page.goto(defaults);
  await button(page, /^Pause payée/).click();
  await page.getByRole('radio', { name: 'Toute la pause' }).click();
  await button(page, 'Enregistrer').click();
  await expect.poll(() => world.customer(2003).profile['paidbreak']).toBe('F');
  expect(world.dossiers.customer(2003).jointCommittees).toMatchObject([{ wt: '1979H' }]);
});
