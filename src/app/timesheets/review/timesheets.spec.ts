import { TestBed } from '@angular/core/testing';
import { firstValueFrom } from 'rxjs';
import { setUpRequestRoads } from '#core/transport/request-roads.testing';
import { SharedCandidateTimesheetService } from './shared-candidate-timesheet-service';
import { SharedCustomerTimesheetService } from './shared-customer-timesheet-service';
import type { TimesheetExpense } from './timesheet-records';

describe('timesheets', () => {
  let roads: ReturnType<typeof setUpRequestRoads>;
  const sent = (path: string) => roads.backend.expectOne(({ url }) => url === `http://host/v1/fr/${path}`);
  const bodyOf = (path: string) => JSON.parse((sent(path).request.body ?? 'null') as string) as unknown;
  const slot = { from: 540, to: 1020, break: 0 };
  const expense: TimesheetExpense = {
    id: 9,
    amount: 12.5,
    description: 'Parking',
    isNewExpense: false,
    dispute: { isDisputed: false },
    files: [{ id: '31', fileUrl: 'http://files/31', fileName: 'a.jpg' }],
    temporaryFiles: [{ id: 44, fileUrl: 'http://files/44' }],
  };

  beforeEach(() => {
    roads = setUpRequestRoads();
    Object.assign(roads.app, { candidate: { id: 12, country: 'FR' } });
  });
  afterEach(() => roads.backend.verify());

  it.each([
    { reason: 'Ill', customer: 'other', candidate: 'other' },
    { reason: 'Unknown', customer: 'noshow', candidate: 'noshow' },
    { reason: 'Abducted', customer: undefined, candidate: 'other' },
    { reason: null, customer: undefined, candidate: undefined },
  ])('say why nobody worked: $reason', async ({ reason, customer, candidate }) => {
    const answer = {
      id: 5,
      contract: { contractType: 'FixedFreelance', day: { id: 7, at: '2026-03-09', slots: [slot] } },
      dispute: { id: 3, worked: false, reason },
      expenses: null,
    };
    const read = firstValueFrom(
      TestBed.inject(SharedCandidateTimesheetService).fetchCandidateDisputedTimesheetDetail(5),
    );
    sent('candidates/12/timesheets/5').flush(answer);
    expect(await read).toMatchObject({
      slots: [slot],
      contract: { contractType: 'Freelance', day: { at: new Date(2026, 2, 9) } },
      dispute: { notWorkedReason: candidate, slots: [], expenses: [] },
      expenses: [],
    });

    const asCustomer = firstValueFrom(
      TestBed.inject(SharedCustomerTimesheetService).fetchOpenCustomerTimeSheetDetail(5),
    );
    sent('customers/12/timesheets/5').flush(answer);
    expect((await asCustomer).dispute?.notWorkedReason).toBe(customer);
  });

  it('are confirmed with the receipts that were just uploaded, and answered with the stored ones beside them', () => {
    const service = TestBed.inject(SharedCandidateTimesheetService);
    const day = 'candidates/12/contracts/3/days/7';
    const { amount, description } = expense;
    const confirmed = { expenses: [{ amount, description, fileIds: ['44'] }] };

    service.approveOpenCandidateTimeSheet(3, 7).subscribe();
    expect(bodyOf(`${day}/confirm`)).toEqual({});
    service.approveOpenCandidateTimeSheet(3, 7, [expense]).subscribe();
    expect(bodyOf(`${day}/confirm`)).toEqual(confirmed);
    service.changeCandidateTimeSheet(3, 7, { slots: [slot], remark: '' }).subscribe();
    expect(bodyOf(`${day}/confirmandchange`)).toEqual({ slots: [{ ...slot, break: null }] });

    const data = { slots: [], answer: 'I was there', expenses: [expense, { ...expense, isNewExpense: true }] };
    service.disagreeWithDisputedTimesheet(5, 3, data).subscribe();
    const answered = { amount, description, fileIds: ['31'], temporaryFileIds: ['44'] };
    expect(bodyOf('candidates/12/timesheets/5/disputes/3/disagree')).toMatchObject({
      expenses: [{ id: 9, ...answered }, answered],
    });
  });

  it('are approved or disputed by the customer', () => {
    const service = TestBed.inject(SharedCustomerTimesheetService);
    service.disputeCandidateWorked(5, { reason: 'noshow', comment: 'Nobody came' }).subscribe();
    expect(bodyOf('customers/12/timesheets/5/dispute/notworked')).toEqual({
      reason: 'Unknown',
      comment: 'Nobody came',
    });
    service.bulkApproveOpenCustomerTimeSheets(undefined, [5, 6]).subscribe();
    expect(bodyOf('customers/12/timesheets/approve')).toEqual({ ids: [5, 6] });
    service.bulkApproveOpenCustomerTimeSheets(99, [5]).subscribe();
    sent('customers/99/timesheets/approve');
  });
});
