import { TestBed } from '@angular/core/testing';
import { BX_ACTIVE_USER } from '#core/app-context/active-user';
import { JobType } from '#core/common/work/job-kinds';
import { CustJobService } from '#domain/jobs/cust-job-service';
import { FreelanceCalendar } from './freelance-calendar';
import { ShiftCalendar } from './shift-calendar';

const [monday, tuesday] = [new Date(2026, 2, 9), new Date(2026, 2, 10)];

const shift = (shiftid: number, fields = {}) => ({
  shiftid,
  jobtype: JobType.Normal,
  status: 'S',
  at: '2026-03-09',
  candidates: [{}],
  ...fields,
});

const getShiftsForDate = vi.fn();
let calendar: ShiftCalendar;

beforeEach(() => {
  vi.useFakeTimers({ now: new Date(2026, 2, 12), toFake: ['Date'] });
  getShiftsForDate.mockReset();
  TestBed.configureTestingModule({
    providers: [
      ShiftCalendar,
      { provide: BX_ACTIVE_USER, useValue: { country: 'BE' } },
      { provide: CustJobService, useValue: { getShiftsForDate } },
      { provide: FreelanceCalendar, useValue: { getFreelanceInformation: () => Promise.resolve([]) } },
    ],
  });
  calendar = TestBed.inject(ShiftCalendar);
});
afterEach(() => vi.useRealTimers());

/** A server that gives so many at a time. */
function answerWith(shifts: readonly object[], size: number): void {
  getShiftsForDate.mockImplementation((_, offset: number) =>
    Promise.resolve({ shifts: shifts.slice(offset, offset + size), meetings: [] }),
  );
}

const ids = () => calendar.day()?.shifts.map(({ shiftid }) => shiftid);

it('leaves out what tells nothing, and still comes to the end of a long day', async () => {
  const deserted = [1, 2, 3, 4, 5].map((id) => shift(id, { candidates: [] }));
  answerWith([...deserted, shift(6), shift(7, { status: 'D' }), shift(8), shift(9, { jobtype: 'D' })], 2);
  await calendar.show(monday);
  expect(ids()).toEqual([6]);
  while (!calendar.day()!.isComplete) await calendar.showMore();
  expect([ids(), calendar.day()!.jobDays.length]).toEqual([[6, 8], 1]);

  // Shown again, the day is read as far as before.
  await calendar.show(monday);
  expect(ids()).toEqual([6, 8]);
});

it('shows the day that was asked for last, whatever comes late', async () => {
  let answerMonday = (_: object) => {};
  getShiftsForDate.mockReturnValueOnce(new Promise((done) => (answerMonday = done)));
  getShiftsForDate.mockResolvedValue({ shifts: [shift(2)], meetings: [] });
  const first = calendar.show(monday);
  await calendar.show(tuesday);
  answerMonday({ status: 'NOK' });
  await first;
  expect(ids()).toEqual([2]);
});

it('goes on in another day while the rest of the first is still on its way', async () => {
  answerWith([shift(1), shift(2)], 1);
  await calendar.show(monday);
  getShiftsForDate.mockReturnValueOnce(new Promise(() => {}));
  void calendar.showMore();
  await calendar.show(tuesday);
  await calendar.showMore();
  expect(ids()).toEqual([1, 2]);
});

it('offers the rest of a day again that could not be read', async () => {
  vi.spyOn(console, 'warn').mockReturnValue();
  answerWith([shift(1), shift(2)], 1);
  await calendar.show(monday);
  getShiftsForDate.mockRejectedValueOnce(new Error('offline'));
  await calendar.showMore();
  expect([ids(), calendar.isCut()]).toEqual([[1], true]);
  await calendar.showMore();
  expect([ids(), calendar.isCut()]).toEqual([[1, 2], false]);
});
