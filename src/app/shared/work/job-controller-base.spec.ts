import { TestBed } from '@angular/core/testing';
import { provideTranslateService } from '@ngx-translate/core';
import { lastValueFrom, of } from 'rxjs';
import { BrxApp } from '#core/app-context/brx-app';
import { CandidateType } from '#core/common/work/candidate-type';
import { Customer } from '#core/models/customer';
import { SharedCustomerProfileService } from '#core/user/shared-customer-profile-service';
import { SharedCandidateWorkHistoryService } from '#domain/documents/shared-candidate-work-history-service';
import { CandJobService } from '#domain/jobs/cand-job-service';
import { CustJobService } from '#domain/jobs/cust-job-service';
import { BrxModalService } from '../dialogs/brx-modal-service';
import { JobControllerBase, type WorkHistoryCandidate } from './job-controller-base';

const profile = (profileComplete: boolean, contractReady: boolean, ...missing: string[]) => ({
  hasIntention: true,
  profileComplete,
  contractReady,
  missingSettings: { profileComplete: missing, contractReady: [] },
});
const getCustomerProfileStatus = vi.fn();
const getCandidateWorkHistoryBySubfunctionId = vi.fn();
const modals = { openBottomModal: vi.fn(), dismissAllModals: vi.fn() };
let ctrl: JobControllerBase;

beforeEach(() => {
  vi.clearAllMocks();
  TestBed.configureTestingModule({
    providers: [
      provideTranslateService(),
      JobControllerBase,
      { provide: BrxModalService, useValue: modals },
      { provide: CandJobService, useValue: {} },
      { provide: CustJobService, useValue: {} },
      { provide: SharedCandidateWorkHistoryService, useValue: { getCandidateWorkHistoryBySubfunctionId } },
      { provide: SharedCustomerProfileService, useValue: { getCustomerProfileStatus } },
    ],
  });
  ctrl = TestBed.inject(JobControllerBase);
  TestBed.inject(BrxApp).customer = new Customer({ id: 7 });
});

describe('whether a customer may create a job', () => {
  const ask = (type: string) =>
    lastValueFrom(ctrl.checkIfProfileIsReadyAndShowModal(type), { defaultValue: 'no answer' });

  it.each([
    ['a ready profile', 'Interim', profile(true, true), undefined, true],
    ['a profile under review', 'Interim', profile(true, false), { completed: false }, false],
    ['an incomplete profile, later', 'Interim', profile(false, false, 'CieName'), { completed: false }, false],
    ['no such contracts', 'Freelance', profile(true, true), undefined, false],
  ])('%s', async (_, type, interim, result, mayGoOn) => {
    getCustomerProfileStatus.mockReturnValue(of({ interim }));
    modals.openBottomModal.mockResolvedValue(result);
    expect(await ask(type)).toBe(mayGoOn);
  });

  it('closes all and says nothing when the customer goes to complete the profile', async () => {
    getCustomerProfileStatus.mockReturnValue(of({ interim: profile(false, false, 'CieName', 'Iban', 'OpeningHours') }));
    modals.openBottomModal.mockResolvedValue({ completed: true });
    expect(await ask('Interim')).toBe('no answer');
    expect(modals.openBottomModal.mock.lastCall?.[1]).toEqual({ contractType: 'Interim', amountOfSteps: 2 });
    expect(modals.dismissAllModals).toHaveBeenCalled();
  });
});

it.each([
  [8, true],
  [7.5, false],
  [undefined, false],
])('lets a student with %s hours left work a day of 8: %s', (studenthours, isEnough) => {
  const shift = {
    at: '2026-03-02',
    parts: [
      { start: 540, stop: 780 },
      { start: 810, stop: 1050 },
    ],
  };
  expect(ctrl.checkStudentAvailableHours({ studenthours }, [shift])).toBe(isEnough);
});

it('asks to confirm the weeks of people in phase A that nobody has confirmed', async () => {
  TestBed.inject(BrxApp).features = { workhistory: true };
  const histories: Record<number, object | null> = {
    1: null,
    2: null,
    3: { id: 9, weeks: 12, confirmedByCustomer: false },
    4: { id: 10, weeks: 30, confirmedByCustomer: true },
  };
  getCandidateWorkHistoryBySubfunctionId.mockImplementation((id: number) => of(histories[id]));
  const candidate = (id: number, type: CandidateType, contractphase = 'A') =>
    ({ id, type, contractphase, subfunction: 5 }) as WorkHistoryCandidate;
  const { None, Favorite } = CandidateType;
  const rows = await ctrl.getWorkHistoriesToCheck([
    candidate(1, Favorite),
    candidate(2, None),
    candidate(3, None),
    candidate(4, Favorite),
    candidate(5, Favorite, 'B'),
  ]);
  expect(rows).toMatchObject([
    { candidateId: 1, workHistoryId: 0, weeks: 0, hasWorkHistory: false },
    { candidateId: 3, workHistoryId: 9, weeks: 12, hasWorkHistory: true },
  ]);
});
