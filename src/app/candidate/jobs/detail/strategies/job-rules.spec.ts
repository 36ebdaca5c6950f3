import { NegoStatus } from '#core/common/work/nego-status';
import type { CandidateJobDetails } from '#domain/jobs/candidate-job-details';
import { timeToAnswer } from '#domain/jobs/job-days';
import { emptyJob, shiftOf } from './empty-job';
import { mapFreelanceContractToJobDetails } from './freelance-job-details';
import { headerOf, shiftStatusText, stateLines } from './job-header';
import { isAhead } from './job-kind';
import { shiftsTabOf } from './job-tabs';

const day = (id: number, at: string, nett: number, from = 480) =>
  shiftOf({ id, at, nett, nph: 12, slots: [{ id: 1, from, to: from + 240, break: 0 }] });

const job = (changes: Partial<CandidateJobDetails> = {}): CandidateJobDetails => ({
  ...emptyJob,
  id: 1,
  jobid: 9,
  at: '2026-03-13',
  nett: 48,
  nph: 12,
  shifts: [day(1, '2026-03-13', 48), day(2, '2026-03-14', 52)],
  ...changes,
});

describe('what the head of a job tells', () => {
  it.each([
    ['the sum of all days', {}, { isShown: true, amountPerHour: false, amount: 100 }],
    ['what an hour brings', { showhourlywage: true }, { isShown: true, amountPerHour: true, amount: 12 }],
    ['nothing of volunteer work', { target: 'V' as const }, { isShown: false }],
    ['nothing of a job day', { type: 'D' as const }, { isShown: false }],
  ])('is %s', (_, changes, wage) => {
    expect(headerOf(job(changes)).wage).toMatchObject(wage);
  });

  it('names the hours only while they hold for every day', () => {
    expect(headerOf(job()).firstShift.isShown).toBe(true);
    expect(headerOf(job({ variablehours: true })).firstShift.isShown).toBe(false);
  });

  it.each(Object.values(NegoStatus))('says one thing at most in state %s', (status) => {
    const shown = Object.values(stateLines(status, false)).filter(({ isShown }) => isShown);
    expect(shown.length).toBeLessThanOrEqual(1);
  });
});

it.each([
  ['a day that is not over', 540, 1020, 'A', true],
  ['a day that is over', 540, 840, 'A', false],
  ['a night', 1320, 120, 'Planned', true],
  ['a day whose hours are known', 540, 1020, 'Worked', false],
])('%s is still to be worked or not', (_, from, to, status, isStill) => {
  vi.useFakeTimers({ now: new Date('2026-03-09T14:07+01:00') });
  const shift = shiftOf({ id: 1, at: '2026-03-09', nett: 0, slots: [{ id: 1, from, to, break: 0 }] });
  expect(isAhead({ ...shift, status: status as NegoStatus })).toBe(isStill);
  vi.useRealTimers();
});

describe('a job whose days have come to different ends', () => {
  const shifts = (['O', 'I', undefined, 'A', 'E', 'D'] as const).map((status, index) => ({
    ...day(index + 1, `2026-03-${11 + index}`, 10 * (index + 1)),
    status,
  }));
  const rowsOf = (id: number) => {
    const opened = job({ id, shifts, status: shifts[id - 1].status });
    const { dates, wage } = headerOf(opened);
    const { shifts: rows } = shiftsTabOf(opened, () => true);
    return [dates.map((at) => Number(String(at).slice(-2))), wage.amount, rows.findIndex((row) => row.canBeSelected)];
  };

  it.each([
    ['an offer', 1, [11], 10, -1],
    ['an application, which can be taken back', 2, [12], 20, 1],
    ['an invite, which can be chosen', 3, [13], 30, 2],
    ['a contract, also where a change is asked for', 4, [14, 15], 90, -1],
    ['a change', 5, [15], 50, -1],
  ])('speaks only of the days of %s', (_, id, ...told) => {
    expect(rowsOf(id)).toEqual(told);
  });
});

it('names the first deadline of the offered days, and of no others', () => {
  const shifts = (['O', 'O', 'I'] as const).map((status, index) => ({
    ...day(index + 1, `2026-03-${11 + index}`, 50),
    status,
    expiry: [300, 60, 5][index],
  }));
  expect(timeToAnswer(job({ status: 'O', expiry: 300, shifts }))).toBe(60);
});

describe('a job whose hours the company names with its offer', () => {
  const thursday = day(1, '2026-03-12', 0, 0);
  thursday.parts = [{ start: 0, stop: 0 }];
  const friday = { ...day(2, '2026-03-13', 96), status: NegoStatus.Offered };

  it.each([
    ['into the night', { start: 1080, stop: 1560 }],
    ['from midnight', { start: 0, stop: 480 }],
  ])('tells those of the offered day, %s, and leaves the others open', (_, part) => {
    const shifts = [thursday, { ...friday, parts: [part] }];
    const opened = job({ id: 2, type: 'A', status: 'O', shifts });
    expect(headerOf(opened)).toMatchObject({
      firstShift: { isShown: true },
      wage: { amountPerHour: false, amount: 96 },
    });
    expect(shiftsTabOf(opened, () => true).shifts).toMatchObject([
      { showHours: false, wage: { amountPerHour: true, amount: 12 } },
      { showHours: true, wage: { amountPerHour: false, amount: 96 } },
    ]);
  });

  it('adds up no hourly wages', () => {
    const shifts = [thursday, { ...thursday, id: 2, at: '2026-03-13' }];
    const opened = job({ type: 'A', shifts });
    expect(headerOf(opened).firstShift.isShown).toBe(false);
    expect(shiftsTabOf(opened, () => true).shiftTotals.selectedShiftsWage).toMatchObject({ amountPerHour: true });
  });
});

it('tells no pay for a day of absence, and leaves it out of the others', () => {
  const shifts = (['U', 'C'] as const).map((hirestatus, index) => ({
    ...day(index + 1, `2026-03-${11 + index}`, 50),
    status: NegoStatus.Accepted,
    hirestatus,
  }));
  const opened = job({ id: 2, status: 'A', hirestatus: 'C', shifts });
  expect(headerOf(opened)).toMatchObject({ dates: ['2026-03-12'], wage: { amount: 50 } });
  expect(shiftsTabOf(opened, () => true).shifts).toMatchObject([
    { statusText: 'tk.absent', wage: { isShown: false } },
    { statusText: 'jobdetail.acceptedjob', wage: { isShown: true } },
  ]);
});

describe('the shifts of a job', () => {
  const tab = (changes?: Partial<CandidateJobDetails>) => shiftsTabOf(job(changes), ({ id }) => id === 2).shiftTotals;

  it('add up to what is chosen, unless an hour is told', () => {
    expect(tab().selectedShiftsWage.amount).toBe(52);
    expect(tab({ showhourlywage: true }).selectedShiftsWage.amount).toBe(12);
  });

  it('are chosen together or one by one', () => {
    expect(tab().showSelectAllOptions).toBe(true);
    expect(tab({ mustAcceptAllDays: true }).showSelectAllOptions).toBe(false);
    expect(tab({ status: 'O' }).showSelectAllOptions).toBe(false);
  });

  it.each([
    ['I', true, 'jobdetail.applied'],
    ['I', false, 'jobdetail.notinterested'],
    ['C', true, 'jobdetail.contractcancelled'],
    ['Z', true, 'jobdetail.contractcancelled'],
  ] as const)('in state %s, chosen: %s', (status, isSelected, text) => {
    expect(shiftStatusText(status, false, isSelected)).toBe(text);
  });
});

it.each([
  ['refused', 'Declined', 'Open', 'jobdetail.declinedjob'],
  ['called off', 'Declined', 'NotWorked', 'jobdetail.contractcancelled'],
  ['accepted', 'Accepted', 'Planned', 'jobdetail.acceptedjob'],
  ['accepted before the company has seen a certificate', 'Accepted', 'Open', 'jobdetail.frozen'],
])('says of a freelance day that was %s just that', (_, answer, status, text) => {
  const contractDays = [
    { id: 1, at: '2026-03-13', status, wage: 224, slots: [{ id: 1, from: 540, to: 1020, break: null }] },
  ];
  const offer = { id: 1, status: answer, contractDays, contract: { address: {} } };
  const { status: letter } = mapFreelanceContractToJobDetails(offer as never, {
    customer: { representative: {} } as never,
  });
  expect(shiftStatusText(letter, false)).toBe(text);
});
