import { TestBed } from '@angular/core/testing';
import { provideTranslateService } from '@ngx-translate/core';
import { of } from 'rxjs';
import { BrxApp } from '#core/app-context/brx-app';
import { Country } from '#core/common/places/country';
import { Candidate } from '#core/models/candidate';
import { Customer } from '#core/models/customer';
import { BrxAlertService } from '#core/navigation/brx-alert-service';
import { Doors } from '#core/navigation/doors';
import { AppController } from '#core/pages/app-controller';
import { CustomerController } from '#domain/customers/customer-controller';
import { SharedCandidateWorkHistoryService } from '#domain/documents/shared-candidate-work-history-service';
import { CandJobService } from '#domain/jobs/cand-job-service';
import { CustJobService } from '#domain/jobs/cust-job-service';
import { Job } from '#domain/jobs/job';
import { SharedSubFunctionsFreelanceService } from '#domain/master-data/shared-sub-functions-freelance-service';
import { SharedVacancyFixedFreelanceService } from '#domain/vacancies/freelance/shared-vacancy-fixed-freelance-service';
import { BrxModalService } from '#shared/dialogs/brx-modal-service';
import { FlowService } from '#shared/flows/flow-service';
import { ContractTypeFilterService } from './contract-type-filter-service';
import { JobCreateController } from './job-create-controller';
import { JobFlowService } from './job-flow-service';
import { JobPage, JobSteps, type JobScreens } from './job-steps';

const { Belgium, France } = Country;
const emma = new Candidate({ id: 1001 });
const template = { id: 3, jobTitle: 'Barista', subfunctionId: 7, functionId: 2, address: {} } as never;
const seen: string[] = [];
const filter = {
  resetFilter: () => {},
  resetToPeople: () => {},
  setFilterForCandidate: () => {},
  getSnapshotFilter: () => undefined,
  setFilter: () => {},
};
let ctrl: JobCreateController;
let ways: JobFlowService;

beforeEach(() => {
  seen.length = 0;
  const show = (page: unknown) => void seen.push(String(page));
  const dialog = { setRoot: show, push: show, canPop: () => false, cancel: () => show('closed') };
  const flows = {
    current: undefined as unknown,
    mayLoseInput: async () => (show('lost?'), true),
    start: (page: unknown) => (show(page), (flows.current = dialog), new Promise(() => {})),
  };
  const nothing = [BrxModalService, CandJobService, CustomerController, SharedCandidateWorkHistoryService];
  TestBed.configureTestingModule({
    providers: [
      provideTranslateService(),
      ...nothing.map((provide) => ({ provide, useValue: {} })),
      { provide: BrxAlertService, useValue: { isSure: async () => (show('sure?'), true) } },
      { provide: SharedSubFunctionsFreelanceService, useValue: {} },
      { provide: SharedVacancyFixedFreelanceService, useValue: {} },
      { provide: ContractTypeFilterService, useValue: filter },
      { provide: CustJobService, useValue: { getVacanciesTemplates: () => of([]) } },
      { provide: Doors, useValue: { open: () => show('offer') } },
      { provide: FlowService, useValue: flows },
    ],
  });
  TestBed.inject(BrxApp).customer = new Customer({ id: 7 });
  ctrl = TestBed.inject(JobCreateController);
  ways = TestBed.inject(JobFlowService);
  TestBed.inject(AppController).getCustomer = async () => {};
  TestBed.inject(JobSteps).screens = {
    pages: Object.fromEntries(Object.values(JobPage).map((page) => [page, page])),
  } as unknown as JobScreens;
});

const settle = () => new Promise((done) => setTimeout(done));

it.each<[way: string, country: Country, enter: () => unknown, pages: string]>([
  [
    'a vacancy',
    Belgium,
    () => ways.createNewVacancy(),
    'job-info candidate-requirement select-dates create-shift overview',
  ],
  [
    'a vacancy',
    France,
    () => ways.createNewVacancy(),
    'job-info select-motive candidate-requirement select-dates create-shift overview',
  ],
  ['a job day', Belgium, () => ways.createNewJobday(), 'job-info select-dates create-shift overview'],
  ['an offer', Belgium, () => ways.createDirectOffer([emma]), 'job-info select-dates create-shift offer'],
  ['an offer', France, () => ways.createDirectOffer([emma]), 'job-info select-motive select-dates create-shift offer'],
  ['more days for somebody', France, () => ctrl.goProlongJob(3, emma), 'select-dates create-shift offer'],
  [
    'an available candidate',
    Belgium,
    () => ctrl.goEditAvailabilityShifts(Job.emptyJob(), [], emma),
    'select-dates create-shift offer',
  ],
])('%s in %s', async (_, country, enter, pages) => {
  ctrl.customer.country = country;
  void enter();
  await settle();
  // The place can lie across the border.
  ctrl.draft.change((job) => (job.country = country === France ? Belgium : France));
  for (const _page of pages.split(' ').slice(1)) await ctrl.navigateToNextStep();
  expect(seen.join(' ')).toBe(pages);

  // Back leads over the same pages, and out of the wizard from the first.
  const back = pages.split(' ').slice(0, -1).reverse();
  if (pages.endsWith('offer')) back.shift();
  seen.length = 0;
  for (const _page of [...back, 'closed']) await ctrl.navigateBack(ctrl.draft.prolongJobId() > 0);
  expect(seen).toEqual([...back, 'lost?', 'closed']);
});

it.each([
  ['other words are kept', { description: 'Bar' }, true, 'overview', 'Bar'],
  ['other work would miss its checks', { subfunction: 8, description: 'Bar' }, true, 'lost? overview', ''],
  ['half of it can not go out', { description: 'Bar' }, false, 'lost? overview', ''],
])('leads from a change back to the overview: %s', async (_, change, isComplete, pages, description) => {
  void ways.createNewVacancy();
  await settle();
  await ctrl.navigateToStep('overview');
  await ctrl.navigateToStep('job-info', false, true);
  ctrl.draft.change((job) => Object.assign(job, change));
  seen.length = 0;
  await ctrl.navigateBack(false, true, isComplete);
  expect(seen.join(' ')).toBe(pages);
  expect(ctrl.draft.job().description).toBe(description);
});

it('comes back from a new job to the choice among the earlier ones, and to the people before it', async () => {
  void ways.createDirectOffer();
  await settle();
  ctrl.setTemplateChoice({ templates: [template], needsToSelectVacancyTemplate: true });
  void ways.createDirectOffer([emma]);
  await settle();
  ctrl.setTemplateChoice({ needsToSelectVacancyTemplate: false });
  await ctrl.goCreateVacancy();
  for (const _page of [1, 2, 3]) await ctrl.navigateBack();
  expect(seen.join(' ')).toBe('select-favorite select-job job-info select-job select-favorite closed');
  expect(ctrl.draft.selectedFavorites()).toEqual([emma]);
});

it('leads from the choice of people at the end back to the overview', async () => {
  void ways.createNewJobday();
  await settle();
  await ctrl.navigateToStep('overview');
  await ctrl.goSelectFavorites();
  await ctrl.navigateBack();
  expect(seen.join(' ')).toBe('job-info overview choose-favorite overview');
});
