import type { ApiIntentionStatus } from '#api/core/models/profiles';
import { Candidate } from '#core/models/candidate';
import type { Formats } from '#shared/formats/formats';
import { experienceLine } from './experience-line';
import { interviewDeadline } from './interview-deadline';
import { toReviewCards } from './past-jobs';
import { readinessOf } from './readiness';

describe('how far somebody is', () => {
  const intention = (hasIntention: boolean, missing: string[] = [], contractReady = !missing.length) =>
    ({
      hasIntention,
      profileComplete: !missing.length,
      contractReady,
      missingSettings: { profileComplete: missing, contractReady: [] },
    }) satisfies ApiIntentionStatus;

  it.each([
    ['only what they want counts', intention(true, ['IbanNumber']), intention(false), ['IbanNumber'], false, false],
    ['the freelance profile speaks for both', intention(true, ['IdImages']), intention(true), [], false, true],
    ['a complete profile may await a check', intention(true, [], false), undefined, [], true, false],
    ['ready', intention(true), null, [], false, true],
  ])('%s', (_, interim, freelance, missing, awaitsCheck, canBeInvited) => {
    expect(readinessOf({ interim, freelance })).toMatchObject({ missing, awaitsCheck, canBeInvited });
  });
});

it.each([
  ['2026-03-10', 7 * 60, '2026-03-09T23:00+01:00'],
  ['2026-03-10', 8 * 60, '2026-03-10T08:00+01:00'],
  ['2026-03-10', 10 * 60, '2026-03-10T10:00+01:00'],
])('an interview makes sense until the last shift, here on %s at minute %i', (at, start, deadline) => {
  const shifts = [
    { at, parts: [{ start, stop: start + 60 }] },
    { at: '2026-03-08', parts: [{ start: 600, stop: 700 }] },
  ];
  expect(interviewDeadline(shifts)).toEqual(new Date(deadline));
});

describe('the line about experience', () => {
  const formats = {
    number: String,
    duration: (minutes: number) => `${minutes / 60}h`,
    count: (key: string, count: number) => `${key} ${count}`,
  } as unknown as Formats;
  const translate = (key: string, params?: object) => [key, ...Object.values(params ?? {})].join(' ');
  const waiter = { nrjobsperfx: 7, nrjobsperfxid: 11, nrjobsperfxname: 'Waiter', nrjobs: 9 };
  const cook = { nrhourspersubfx: 3000, nrhourspersubfxid: 121, nrhourspersubfxname: 'Cook', nrjobs: 2 };

  it.each([
    [waiter, { function: 11, subfunction: 111 }, 'canddetail.jobsworkedas.name 7 Waiter'],
    [waiter, { function: 12, subfunction: 121 }, 'canddetail.workedjobs 9'],
    [waiter, undefined, 'canddetail.jobsworkedas.name 7 Waiter'],
    [{ ...cook, ...waiter }, { function: 12, subfunction: 121 }, 'canddetail.workas.name 50h Cook'],
    [{ workedminutes: 120 }, undefined, 'canddetail.worked 2h'],
    [{}, undefined, 'canddetail.expstart'],
  ])('of %o for %o', (record, job, line) => {
    expect(experienceLine(new Candidate(record), job, formats, translate)).toBe(line);
  });
});

it('puts what was written first, then the work that is looked for and the customer’s own jobs', () => {
  const jobs = [
    { id: 5, companyname: 'Elsewhere' },
    { id: 11, sector: 1, feedback: '' },
    { id: 5, companyname: 'Zon' },
    { id: 11, sector: 1 },
    { id: 5, companyname: 'Words', feedback: 'Great' },
  ].map((job, index) => ({ ...job, functionname: String(index) }));
  const cards = toReviewCards(jobs, { job: { function: 11, sector: 1 }, companyName: 'Zon' });
  expect(cards.map(({ functionName }) => functionName)).toEqual(['4', '3', '1', '2', '0']);
});
