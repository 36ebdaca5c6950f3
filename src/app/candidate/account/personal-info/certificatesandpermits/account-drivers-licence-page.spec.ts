import { TestBed } from '@angular/core/testing';
import { ActivatedRoute } from '@angular/router';
import { NEVER } from 'rxjs';
import { DriversLicenceSection } from '#core/common/identity/driver-licences';
import { Trouble } from '#core/errors/trouble';
import { BrxRouter } from '#core/navigation/brx-router';
import { AuthenticationService } from '#core/session/authentication-service';
import { LegacyPapersService } from '#domain/profile/legacy-papers-service';
import { UserFilesService } from '#domain/profile/user-files-service';
import { AccountCandidateController } from '#shared/account/account-candidate-controller';
import { LicenceDialogs } from '#candidate/account/vehicles-and-equipments/licences/licence-dialogs';
import { AccountDriversLicencePage } from './account-drivers-licence-page';

const { noncode95 } = DriversLicenceSection;
/**
 * The date has passed, but the values are loaded as stored and never edited, so the page must not
 * count them as a change.
 */
const endedPass = {
  publictransportsubscription: true,
  publictransportduration: '30',
  publictransportexpirationdate: '2020-01-31',
  publictransportprice: 80,
};
const dialogs = { sign: vi.fn(), choose: vi.fn() };
const papers = { updateLicences: vi.fn(), updatePublicTransport: vi.fn() };

async function openPage(candidate: object): Promise<AccountDriversLicencePage> {
  // Comes first, because it also wipes prepared results: a dialog that a test leaves alone answers
  // undefined.
  vi.resetAllMocks();
  papers.updateLicences.mockResolvedValue({ status: 'OK' });
  const ctrl = {
    candidate: { id: 7, fulllicences: [], ...candidate },
    features: { publictransport: true },
    // Resolves without a value, as the page reads the candidate from the controller and not from
    // this answer.
    getCandidate: () => Promise.resolve(),
    masterDataController: { getLicenses: () => Promise.resolve([{ id: 3, name: 'B', section: noncode95 }]) },
    saved: vi.fn(),
  };
  TestBed.configureTestingModule({
    providers: [
      { provide: AccountCandidateController, useValue: ctrl },
      { provide: ActivatedRoute, useValue: { queryParams: NEVER } },
      { provide: AuthenticationService, useValue: {} },
      { provide: BrxRouter, useValue: { getCurrentState: () => undefined, top: () => 0, pop: vi.fn() } },
      { provide: LegacyPapersService, useValue: papers },
      { provide: LicenceDialogs, useValue: dialogs },
      { provide: Trouble, useValue: { tell: vi.fn() } },
      { provide: UserFilesService, useValue: {} },
    ],
  });
  // With an empty template no child component is created, so none of their dependencies need a
  // provider.
  TestBed.overrideComponent(AccountDriversLicencePage, { set: { imports: [], template: '' } });
  const page = TestBed.createComponent(AccountDriversLicencePage).componentInstance;
  // Called by hand, since no change detection runs here that would start the page.
  await page.load();
  expect(page.failed()).toBe(false);
  return page;
}

it('saves licences beside a subscription that has run out and stays as it is', async () => {
  const page = await openPage({ ...endedPass, driverslicencedateofterms: '2020-01-01' });
  // Nothing has been touched yet. The brackets reach a protected member without a type error.
  expect(page['canSave']()).toBe(false);
  // The stored candidate has no hasowncar, which loads as false, so true is the change that makes
  // saving possible.
  dialogs.choose.mockResolvedValue({ entries: [], hasowncar: true });
  await page['toggleModal'](noncode95);
  expect(page['canSave']()).toBe(true);
  await page['updateData']();
  expect(papers.updateLicences).toHaveBeenCalledOnce();
  expect(papers.updatePublicTransport).not.toHaveBeenCalled();
});

it('keeps a signature after which no licence was chosen', async () => {
  const page = await openPage({});
  const signedDate = 'Mon Mar 09 2026 14:00:00 GMT+0100';
  dialogs.sign.mockResolvedValue(signedDate);
  // dialogs.choose has no result here, so the signature is all that comes out of this call.
  await page['toggleModal'](noncode95);
  expect(page['canSave']()).toBe(true);
  await page['updateData']();
  expect(papers.updateLicences).toHaveBeenCalledWith(expect.anything(), expect.objectContaining({ signedDate }));
});
