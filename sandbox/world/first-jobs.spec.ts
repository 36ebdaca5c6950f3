import { NegoStatus } from '#core/common/work/nego-status';
import { openSandbox } from '../testing/ask';
import { overlap, termsOf } from './jobs';
import { hoursOfMeeting } from './meetings';
import { isHired } from './work/days';
import { missingFor } from './work/needs';

const { sandbox } = await openSandbox('2026-03-09T14:07');

it('has nobody in two places at once whom one can sign in as', () => {
  const { candidates, jobs } = sandbox.world;
  for (const candidate of candidates.filter(({ isExtra }) => !isExtra)) {
    const shifts = jobs.ofCandidate(candidate).filter(isHired).map(termsOf);
    const interviews = jobs.meetings.filter((one) => one.candidate === candidate && one.status === 'A');
    const taken = [...shifts, ...interviews.map(hoursOfMeeting)];
    const clashes = taken.filter((hours) => taken.some((other) => other !== hours && overlap(other, hours)));
    expect(clashes, candidate.firstName).toEqual([]);
  }
});

it('has nobody wanting or doing work that they may not do', () => {
  const { world } = sandbox;
  const wanted = world.jobs.negotiations.filter(({ status }) => status && status !== NegoStatus.NotInterested);
  expect(wanted.flatMap(({ candidate, job }) => missingFor(candidate, job, world))).toEqual([]);
});
