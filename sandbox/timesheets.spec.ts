import { TestBed } from '@angular/core/testing';
import { firstValueFrom } from 'rxjs';
import { workedDays } from '../e2e/worked-days';
import { answerOf } from '../src/app/core/transport/answer-of';
import { sumSlotDurations } from '../src/app/domain/time-slots/time-slot';
import { placeOverMidnight, toTimeSlot } from '../src/app/shared/forms/slots-form/slot-texts';
import { CustomerTimesheetService } from '../src/app/timesheets/review/customer-timesheet-service';
import { fillFromDispute } from '../src/app/timesheets/review/fill-from-dispute';
import { SharedPricingService } from '../src/app/timesheets/review/price/shared-pricing-service';
import { askPrice } from '../src/app/timesheets/review/price/timesheet-pricing-change';
import { CandidateTimesheetService } from '../src/app/timesheets/review/candidate-timesheet-service';
import { SharedCandidateTimesheetService } from '../src/app/timesheets/review/shared-candidate-timesheet-service';
import { SharedCustomerTimesheetService } from '../src/app/timesheets/review/shared-customer-timesheet-service';
import { setCustomerTimesheetBucketDetails } from '../src/app/timesheets/review/set-customer-timesheet-bucket-details';
import { SharedTimesheetBucketService } from '../src/app/timesheets/review/shared-timesheet-bucket-service';
import { toCustomerDispute } from '../src/app/timesheets/review/to-customer-dispute';
import { HireStatus } from '#core/common/work/hire-status';
import type { Sandbox } from './sandbox';
import { startSandbox } from './server';
import { openAppFor } from './testing/open-app';
import { termsOf } from './world/jobs';
import { agree, changeTip, confirmDay, disagree, dispute, sayNotWorked } from './world/work/timesheets';

const [hugo, julien] = [1004, 2004];

/** "22:00 02:00 0:15" is a slot with its break, as people type it. */
const typed = (...slots: string[]) =>
  placeOverMidnight(
    slots.map((slot) => {
      const [from, to, pause = '00:00'] = slot.split(' ');
      return toTimeSlot({ from, to, break: pause, id: null });
    }),
  );

describe('timesheets, from the hours to the invoice', () => {
  let sandbox: Sandbox;
  beforeAll(async () => (sandbox = await startSandbox({ port: 0 })));
  afterAll(() => sandbox.close());
  beforeEach(() => sandbox.reset('2026-03-09T14:07+01:00'));

  const as = async (person: number) => {
    expect(await openAppFor(sandbox, person)).toEqual([]);
    return TestBed.inject(SharedTimesheetBucketService);
  };

  function workedDay(wage: number) {
    const [day] = workedDays(sandbox);
    // On Sunday evening he works as a temp.
    day.terms = { ...termsOf(day), at: sandbox.clock.day(-2), wage };
    sandbox.world.dossiers.customer(julien).credit = 0;
    return day;
  }

  const priceOf = async (bucket: SharedTimesheetBucketService) => {
    const { feeBreakDown } = await firstValueFrom(
      askPrice(TestBed.inject(SharedPricingService), {
        timesheetId: bucket.timesheetId(),
        bonus: bucket.tip(),
        disputedHours: bucket.objects() ? bucket.dayOverview()?.worked : undefined,
        expenses: bucket.expenses().filter(({ dispute }) => dispute.isDisputed),
        discountIds: bucket.discountIds(),
      }),
    );
    return Object.values(feeBreakDown).reduce((sum, line) => sum + (line?.total ?? 0), 0);
  };
  const billed = () => {
    const { work, tip, expenses, credit } = sandbox.world.invoices.at(-1)!;
    return work + tip + expenses - credit;
  };

  // Euros an hour, minutes and euros were worked out by hand.
  it.each([
    { name: 'a break', slots: ['07:00 13:00 00:30'], wage: 28, minutes: 330, total: 154 },
    { name: 'a night', slots: ['22:00 02:00'], wage: 28, minutes: 240, total: 112 },
    { name: 'an end at midnight', slots: ['18:00 00:00 00:20'], wage: 30, minutes: 340, total: 170 },
    { name: 'two parts of a night', slots: ['21:00 00:30', '01:00 05:15 00:15'], wage: 28, minutes: 450, total: 210 },
    { name: 'minutes that make no round amount', slots: ['08:00 09:10'], wage: 28.15, minutes: 70, total: 32.84 },
    { name: 'expenses', slots: ['08:00 12:00'], wage: 20, minutes: 240, expenses: [38.5, 0.1, 0.2], total: 118.8 },
    { name: 'a tip', slots: ['08:00 12:00'], wage: 20, minutes: 240, tip: 7.5, total: 87.5 },
    { name: 'a discount of 25', slots: ['08:00 12:00'], wage: 20, minutes: 240, tip: 10, hasDiscount: true, total: 65 },
  ])('cost what the customer approves: $name', async ({ slots, wage, minutes, expenses = [], tip = 0, ...given }) => {
    const day = workedDay(wage);
    await as(hugo);
    const [{ contractId }] = await firstValueFrom(TestBed.inject(CandidateTimesheetService).getTimesheetList());
    await answerOf(
      TestBed.inject(SharedCandidateTimesheetService).changeCandidateTimeSheet(contractId, day.id, {
        slots: typed(...slots),
        expenses: expenses.map((amount) => ({ amount, description: 'Taxi', fileIds: [] })),
      }),
    );

    const bucket = await as(julien);
    const timesheets = TestBed.inject(CustomerTimesheetService);
    setCustomerTimesheetBucketDetails(bucket, await firstValueFrom(timesheets.getTimesheetDetails(day.id)));
    bucket.setBonus(tip);
    if (given.hasDiscount) bucket.setDiscounts([sandbox.world.discounts[0]]);
    expect(sumSlotDurations(bucket.dayOverview()!.worked!.slots)).toBe(minutes);
    expect(await priceOf(bucket)).toBeCloseTo(given.total, 6);

    const requests = TestBed.inject(SharedCustomerTimesheetService);
    await answerOf(requests.approveOpenCustomerTimeSheet(day.id, tip || undefined, bucket.discountIds()));
    expect(billed()).toBeCloseTo(given.total, 6);
  });

  // 20 euros an hour for 08:00 to 16:00, with a taxi of 38.50 and a meal of 12.
  it.each([
    { name: 'shorter hours', slots: ['08:00 14:30 00:30'], refused: [], minutes: 360, total: 170.5 },
    { name: 'a refused taxi', slots: ['08:00 16:00'], refused: ['Taxi'], minutes: 480, total: 172 },
    { name: 'both, and a tip', slots: ['08:00 15:45'], refused: ['Taxi', 'Meal'], minutes: 465, tip: 5, total: 160 },
  ])('cost what the candidate agrees to: $name', async ({ slots, refused, minutes, tip = 0, total }) => {
    const day = workedDay(20);
    await as(hugo);
    const own = TestBed.inject(SharedCandidateTimesheetService);
    const [{ contractId }] = await firstValueFrom(own.fetchOpenCandidateTimeSheetList());
    await answerOf(
      own.changeCandidateTimeSheet(contractId, day.id, {
        slots: typed('08:00 16:00'),
        expenses: [
          { amount: 38.5, description: 'Taxi', fileIds: [] },
          { amount: 12, description: 'Meal', fileIds: [] },
        ],
      }),
    );

    let bucket = await as(julien);
    const timesheets = TestBed.inject(CustomerTimesheetService);
    setCustomerTimesheetBucketDetails(bucket, await firstValueFrom(timesheets.getTimesheetDetails(day.id)));
    bucket.setBonus(tip);
    bucket.setWorkedHours({ slots: typed(...slots) });
    for (const { id, description } of bucket.expenses())
      if (refused.includes(description))
        bucket.updateExpense({ id, dispute: { isDisputed: true, disputeReason: 'No' } });
    expect(await priceOf(bucket)).toBeCloseTo(total, 6);
    const dispute = toCustomerDispute(bucket.expenses(), bucket.dayOverview()!);
    await answerOf(timesheets.addTipAndDisputeCandidateTimesheet(day.id, dispute, bucket.tip()));

    bucket = await as(hugo);
    const details = TestBed.inject(CandidateTimesheetService).getDisputedTimesheetDetails(day.id);
    const sheet = await firstValueFrom(details);
    fillFromDispute(bucket, { ...sheet, dispute: sheet.dispute! }, false);
    expect(sumSlotDurations(bucket.dayOverview()!.worked!.slots)).toBe(minutes);
    await answerOf(TestBed.inject(SharedCandidateTimesheetService).approveDisputedTimesheet(day.id, sheet.dispute!.id));
    expect(billed()).toBeCloseTo(total, 6);
  });

  it('are approved as they are, or read once more', async () => {
    const day = workedDay(20);
    const { world } = sandbox;
    confirmDay(world, day, { parts: [{ start: 480, stop: 780 }] });
    const bucket = await as(julien);
    const timesheets = TestBed.inject(CustomerTimesheetService);
    const read = await firstValueFrom(timesheets.getTimesheetDetails(day.id));
    expect(await timesheets.findNewer(read)).toBeUndefined();

    // A colleague objects and adds a tip, and the candidate insists on more.
    changeTip(day, 5);
    dispute(world, day, { hasWorked: true, parts: [{ start: 480, stop: 720 }], comment: '', expenses: [] });
    const expenses = [{ amount: 60, description: 'Taxi', receipts: [] }];
    disagree(world, day, { parts: [{ start: 480, stop: 1080 }], expenses });
    const newer = await timesheets.findNewer(read);
    expect(newer).toMatchObject({ slots: [{ from: 480, to: 1080 }], expenses: [{ amount: 60 }], bonus: 5 });

    // The tip is taken back.
    setCustomerTimesheetBucketDetails(bucket, newer!);
    bucket.setBonus(0);
    expect(await priceOf(bucket)).toBe(260);
    const requests = TestBed.inject(SharedCustomerTimesheetService);
    await answerOf(requests.approveOpenCustomerTimeSheet(day.id, bucket.tip()));
    expect(billed()).toBe(260);
  });

  it('are paid once, though the next shift got the hours that the company adds to this one', () => {
    const { world } = sandbox;
    const day = workedDay(20);
    const { terms: _, hire: __, ...same } = day;
    const hire = { status: HireStatus.GrossBlocked, checkIns: [] };
    const next = { ...same, id: world.newId(), terms: { ...termsOf(day), parts: [{ start: 720, stop: 960 }] }, hire };
    world.jobs.negotiations.push(next);
    confirmDay(world, day, { parts: [{ start: 480, stop: 720 }] });
    dispute(world, day, { hasWorked: true, parts: [{ start: 480, stop: 840 }], comment: '', expenses: [] });
    confirmDay(world, next);
    expect(() => agree(world, day)).toThrow('another shift');
  });

  it('cost nothing when the candidate insists on not having worked', async () => {
    const day = workedDay(20);
    sayNotWorked(sandbox.world, day);
    const invoices = sandbox.world.invoices.length;
    const bucket = await as(julien);
    const timesheets = TestBed.inject(CustomerTimesheetService);
    setCustomerTimesheetBucketDetails(bucket, await firstValueFrom(timesheets.getTimesheetDetails(day.id)));
    // As planned, from seven to twelve.
    bucket.setCandidateDidWork(true);
    expect(await priceOf(bucket)).toBe(100);
    const dispute = toCustomerDispute(bucket.expenses(), bucket.dayOverview()!);
    await answerOf(timesheets.addTipAndDisputeCandidateTimesheet(day.id, dispute, 0));

    await as(hugo);
    const requests = TestBed.inject(SharedCandidateTimesheetService);
    const sheet = await firstValueFrom(requests.fetchCandidateDisputedTimesheetDetail(day.id));
    const answer = { slots: [], answer: 'I was ill' };
    await answerOf(requests.disagreeWithDisputedTimesheet(day.id, sheet.dispute!.id, answer));
    await as(julien);
    await answerOf(TestBed.inject(SharedCustomerTimesheetService).approveOpenCustomerTimeSheet(day.id));
    expect(sandbox.world.invoices).toHaveLength(invoices);
  });
});
