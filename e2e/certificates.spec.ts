import { bring } from '../sandbox/world/history';
import { NegoStatus } from '../src/app/core/common/work/nego-status';
import { handInCertificate } from './filled-profile';
import { answer, expect, openAs, press, startAt, test } from './journey';

test('an offer waits until the customer has seen the certificates that the work asks for', async ({
  page,
  sandbox,
}) => {
  await startAt(page, sandbox, '2026-03-09T10:00:00+01:00');
  const offer = { candidateId: 1001, subfunctionId: 121, isFreelance: false };
  const address = `/open?screen=customer/candidate-detail/check-certificates&input=${JSON.stringify(offer)}`;
  const dossier = sandbox.world.dossiers.candidate(1001);
  dossier.certificates = [];
  await openAs(page, sandbox, 'Sofie Claes', address);
  await expect(page.getByRole('dialog', { name: 'Er ontbreekt een certificaat' })).toBeVisible();

  handInCertificate(sandbox, 1001);
  // A backend may show companies the list alone.
  await page.route(/\/certificates\/\d+$/, (route) => route.fulfill({ status: 403, json: {} }));
  await page.goto(address);
  await expect(page.getByText('Voedselveiligheid')).toBeVisible();
  await page.clock.runFor(6000);
  await page.getByRole('checkbox').check();
  // Meanwhile the candidate has replaced it.
  const newer = { fileId: '8', fileUrl: '/assets/images/img-auto-backup.svg', expiresAt: '2027-08-31' };
  Object.assign(dossier.certificates[0], newer);
  await press(page, 'Goedkeuren');
  await expect(page.getByRole('alertdialog')).toContainText('Hier is intussen iets veranderd');
  await answer(page);
  await expect(page.locator('ion-modal')).toContainText('31/08/2027');
  expect(dossier.certificates).toMatchObject([{ status: 'Waiting' }]);
  await page.clock.runFor(6000);
  await page.getByRole('checkbox').check();
  await press(page, 'Goedkeuren');
  await expect(page.locator('ion-modal')).toHaveCount(0);
  expect(dossier.certificates).toMatchObject([{ status: 'Approved' }]);
});

test('an accepted offer that waits for a certificate becomes a contract once the customer has looked at it', async ({
  page,
  sandbox,
}) => {
  await startAt(page, sandbox, '2026-03-09T10:00:00+01:00');
  const { world } = sandbox;
  const customer = world.customer(2001);
  const { subfunction } = customer.company.subfunctions.find((one) => one.subfunction.id === 121)!;
  const [model] = world.jobs.madeBy(customer);
  const shifts = [{ at: sandbox.clock.day(5), parts: [{ start: 540, stop: 1020 }], nr: 1 }];
  const job = world.jobs.create({ ...model, subfunction, shifts });
  const [nego] = bring(world, job, world.candidate(1001), NegoStatus.Frozen);
  handInCertificate(sandbox, 1001);
  const [certificate] = world.dossiers.candidate(1001).certificates;
  Object.assign(certificate, { expiresAt: '2027-08-31' });
  await openAs(page, sandbox, 'Sofie Claes', `/customer/job-manage/candidates?jobId=${job.id}`);
  await page.getByRole('button', { name: /^Emma/ }).first().click();
  const check = page.locator('brx-candidate-detail').getByRole('button', { name: 'Certificaat controleren' });
  await expect(check).toBeVisible();
  await page.goBack();
  await page.locator('brx-shift-cand').getByRole('button', { name: 'Certificaat controleren' }).click();
  await expect(page.getByText('Voedselveiligheid')).toBeVisible();
  // The same day in another form is no other certificate.
  Object.assign(certificate, { expiresAt: '2027-08-31T12:00:00Z' });
  await page.clock.runFor(6000);
  await page.getByRole('checkbox').check();
  await press(page, 'Goedkeuren');
  await expect(page.getByRole('heading', { name: 'Geaccepteerd' })).toBeVisible();
  expect(nego.status).toBe(NegoStatus.Accepted);
});

test.describe('each dialog', () => {
  test.beforeEach(async ({ page }) => {
    await page.goto('/gallery?section=certificates&language=en_BE');
  });

  test('a customer looks at each certificate before saying that it is valid', async ({ page }) => {
    await press(page, 'Two to check');
    const declaration = page.getByRole('checkbox', { name: /I have checked/ });
    const approve = page.getByRole('button', { name: /^Approve/ });
    await expect(approve).toHaveText(/in \d\ss/);
    await expect(declaration).toBeDisabled();
    await expect(page.getByRole('button', { name: 'It isn’t valid' })).toBeDisabled();
    await page.clock.runFor(6000);
    await expect(approve).toBeDisabled();
    await declaration.check();
    await approve.click();
    await page.clock.runFor(1000);
    await expect(page.getByText('2 / 2')).toBeVisible();
    await expect(declaration).not.toBeChecked();

    await page.clock.runFor(6000);
    await press(page, 'It isn’t valid');
    const decline = page.getByRole('button', { name: 'Decline the certificate' });
    await page.clock.runFor(1000);
    await page.getByRole('textbox').fill('   ');
    await expect(decline).toBeDisabled();
    await page.getByRole('textbox').fill('It has expired');
    await decline.click();
    await page.clock.runFor(2000);
    await expect(page.locator('output')).toHaveText('false');
  });

  test('a document opens outside the app, and a failure leaves the certificate on screen', async ({ page }) => {
    await press(page, 'A document, offline');
    await page.clock.runFor(6000);
    await expect(page.getByRole('button', { name: 'Open' })).toBeVisible();
    await page.getByRole('checkbox').check();
    await press(page, 'Approve');
    await page.clock.runFor(1000);
    await page.getByRole('alertdialog').getByRole('button').first().click();
    await page.clock.runFor(1000);
    await expect(page.getByText('1 / 1')).toBeVisible();
  });

  test('a candidate who is banned has a right to a reason', async ({ page }) => {
    const result = page.locator('output');
    await press(page, 'With a ban');
    await page.clock.runFor(1000);
    const yes = page.getByRole('button', { name: 'Don’t choose' });
    await page.getByRole('switch').click();
    await expect(yes).toBeDisabled();
    await page.getByRole('textbox', { name: 'Reason for banning' }).fill('Never came');
    await page.getByRole('switch').click();
    await page.getByRole('switch').click();
    await expect(page.getByRole('textbox')).toHaveValue('');
    await page.getByRole('textbox').fill('Never came');
    await yes.click();
    await page.clock.runFor(1000);
    await expect(result).toContainText('"banremark": "Never came"');
    await press(page, 'Without');
    await expect(page.getByRole('button', { name: 'Not now' })).toBeVisible();
    await page.clock.runFor(1000);
    await page.keyboard.press('Escape');
    await page.clock.runFor(1000);
    await expect(result).toHaveText('"Nothing"');
  });
});
