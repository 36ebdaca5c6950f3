import { TestBed } from '@angular/core/testing';
import { EMPTY, of, throwError } from 'rxjs';
import { AppController } from '#core/pages/app-controller';
import { CustomerContractSettingsService } from '#domain/settings/customer-contract-settings-service';
import { CustomerVacancySettingsService } from '#domain/settings/customer-vacancy-settings-service';
import { Job } from '#domain/jobs/job';
import { BrxModalService } from '#shared/dialogs/brx-modal-service';
import { JobSteps } from '../wizard/job-steps';
import { CustomerPromoPageService } from './customer-promo-page-service';

const backup = of({ autoBackup: { shouldShowPromoPage: true } });
const instant = of({ instantContract: { shouldShowPromoPage: true, isEligible: true } });
/** Nobody can take two of them at once. */
const evening = { at: '2026-03-12', parts: [{ start: 1080, stop: 1320 }] };
const chosen = { type: 'success', enableAutoBackup: true, enableInstantContract: true };

it.each([
  { contracts: backup, vacancies: instant, becomes: { autoBackupEnabled: true }, stores: ['backup'] },
  { contracts: backup, vacancies: instant, selectingPool: true, becomes: { isInstantContract: true }, stores: ['instant'] }, // prettier-ignore
  { contracts: EMPTY, vacancies: instant, becomes: { isInstantContract: true }, stores: ['instant'] },
  { contracts: EMPTY, vacancies: instant, shifts: [evening, evening], becomes: {}, stores: [] },
  { contracts: backup, vacancies: instant, result: { type: 'cancel' }, becomes: undefined, stores: [] },
  { contracts: backup, vacancies: instant, result: { type: 'navigation' }, becomes: undefined, stores: [], leads: ['customer/account/company-info/functions'] }, // prettier-ignore
  { contracts: backup, vacancies: instant, jobType: 'blanket', becomes: {}, stores: [] },
  { contracts: throwError(() => new Error('offline')), vacancies: EMPTY, becomes: {}, stores: [] },
])('stores $stores and sends $becomes', async (given) => {
  const {
    contracts,
    vacancies,
    selectingPool,
    shifts = [],
    result = chosen,
    jobType = 'fixed',
    becomes,
    stores,
    leads = [],
  } = given;
  vi.spyOn(console, 'warn').mockReturnValue();
  const stored: string[] = [];
  const left: string[] = [];
  const store = (what: string) => () => (stored.push(what), of(undefined));
  const modal = () => Promise.resolve(result);
  TestBed.configureTestingModule({
    providers: [
      { provide: AppController, useValue: { customer: { id: 7, country: 'BE' } } },
      { provide: BrxModalService, useValue: { modal, openModal: modal } },
      { provide: JobSteps, useValue: { leaveFor: (route: string) => Promise.resolve(left.push(route)) } },
      {
        provide: CustomerContractSettingsService,
        useValue: { getCustomerContractSettings: () => contracts, setAutoBackup: store('backup') },
      },
      {
        provide: CustomerVacancySettingsService,
        useValue: { getCustomerVacancySettings: () => vacancies, setInstantContract: store('instant') },
      },
    ],
  });
  const job = Object.assign(Job.emptyJob(), { shifts });
  const sent = await TestBed.inject(CustomerPromoPageService).handlePromoPages(job, jobType, { selectingPool });
  expect(sent && { ...sent }).toEqual(becomes && { ...job, ...becomes });
  expect(sent instanceof Job).toBe(!!becomes);
  expect(stored).toEqual(stores);
  expect(left).toEqual(leads);
});
