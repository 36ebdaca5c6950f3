import type { CandidateJobShift } from '#domain/jobs/candidate-job-details';
import { demandAsRead, demandSameDays } from './as-read';
import { emptyJob, shiftOf } from './detail/strategies/empty-job';

const offerOf = (changes: Partial<CandidateJobShift> = {}) => {
  const slots = [{ id: 1, from: 480, to: 720, break: 0 }];
  const shift = { ...shiftOf({ id: 1, at: '2026-03-13', nett: 48, slots }), status: 'O', ...changes } as const;
  return { ...emptyJob, id: 1, jobid: 9, at: shift.at, nett: 48, nph: 12, status: shift.status, shifts: [shift] };
};

it.each([
  ['the same offer', {}, false],
  ['other hours', { parts: [{ start: 540, stop: 720 }] }, true],
  ['an offer that has ended, which has nothing more to read', { status: 'R', nett: 0 }, false],
] as const)('asks to read once more or not: %s', (_, changes, isAsked) => {
  const agree = expect(() => demandAsRead(offerOf(), offerOf(changes as Partial<CandidateJobShift>)));
  if (isAsked) agree.toThrow('jobdetail.changedmeanwhile');
  else agree.not.toThrow();
});

it('asks to read once more what has another place or other days', () => {
  const read = offerOf();
  expect(() => demandAsRead(read, { ...read, city: 'Gent' })).toThrow('jobdetail.changedmeanwhile');
  const more = { ...read, shifts: [...read.shifts, { ...read.shifts[0], id: 2 }] };
  expect(() => demandSameDays(read, more)).toThrow('jobdetail.changedmeanwhile');
  expect(() => demandSameDays(more, read)).toThrow('jobdetail.changedmeanwhile');
  expect(() => demandSameDays(read, { ...more, status: 'A' })).not.toThrow();
});

it('says in the log what differs, but not how', () => {
  const log = vi.spyOn(console, 'error').mockReturnValue();
  expect(() => demandAsRead(offerOf(), { ...offerOf(), city: 'Gent' })).toThrow();
  expect(log).toHaveBeenCalledExactlyOnceWith('Not as read', 'city');
});
