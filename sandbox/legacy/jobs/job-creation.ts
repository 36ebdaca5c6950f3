import { CandidateType } from '#core/common/work/candidate-type';
import { LegalValidationError } from '#core/common/wire/legal-validation-error';
import { toServerValue } from '#core/common/wire/wire-flags';
import type { JobOnWire } from '#domain/jobs/job-flags';
import type { MatchingFavorite } from '#domain/jobs/managed-job';
import type { Call } from '#sandbox/call';
import { Refusal } from '#sandbox/refusal';
import type { Job } from '#sandbox/world/jobs';
import { isBlocked, type Candidate } from '#sandbox/world/people';
import { studentHoursOf } from '#sandbox/world/student-hours';
import { profileStatus } from '#sandbox/world/profile-status';
import { scoreOf } from '#sandbox/world/reputation';
import { obstacleFor } from '#sandbox/world/work/obstacles';
import { invite, offerJob } from '#sandbox/world/work/offers';
import { similarShifts } from '#sandbox/world/work/similar-work';
import type { Area } from '../area';
import { toPerson } from '../person-card';
import { chosenFrom, draftJob, readJob, type Creation, type SentJob } from './new-job';
import { offerOf, toOffers } from './offers';
import { ownTempJob } from './own';

/** How customers make jobs, and see beforehand who fits and what it costs. */
export const jobCreation: Area = {
  jobvalidation: ({ job, favs = [] }: { job: SentJob; favs?: readonly number[] }, call) => {
    const draft = draftJob(job, call);
    const similar = job.acknowledgedSimilarWork ? [] : similarShifts(call.world, draft);
    if (similar.length)
      throw new Refusal('job.shifterror', 418, {
        shifts: similar.map(({ at }) => ({ shift: { at }, message: LegalValidationError.SimilarWorkExists })),
      });
    const candidates = favs.map((id) => call.world.candidate(id));
    return {
      candidates: candidates.flatMap((candidate) =>
        draft.shifts.map((shift) => {
          const offer = offerOf({ job: draft, shift, candidate }, call);
          const { candfirstname: firstname, candlastname: lastname, candcallingname: callingname, gross } = offer;
          return { id: candidate.id, firstname, lastname, callingname, gross, shift: offer };
        }),
      ),
    };
  },
  matchjobparams: ({ job }: { job: SentJob }, call) => {
    const draft = draftJob(job, call);
    const pool = call.world.dossiers.customer(call.customer.id).pool;
    const favorites = pool.map(({ candidateId }) => toMatchingFavorite(call.world.candidate(candidateId), draft, call));
    return { favorites: favorites.filter(({ type }) => type !== CandidateType.Potential) };
  },
  /** A new job goes to the chosen candidates or to all who fit; one that exists is offered to the chosen. */
  createjobv2: ({ job: sent, candidates }: Creation, call) => {
    const chosen = chosenFrom(candidates, call);
    if (sent.id && sent.id > 0) return toOffers(offerJob(call.world, ownTempJob(sent.id, call), chosen));
    const job = call.world.jobs.create(readJob(sent, call), !chosen.length);
    const invited = invite(call.world, job, chosen.length ? chosen : undefined);
    return { job: { id: job.id }, invited: new Set(invited.map(({ candidate }) => candidate)).size };
  },
};

/** Jobs for which candidates say themselves when they can come. */
export const availabilityCreation: Area = {
  createjobv2: ({ job: sent, inviteAll, candidates }: Creation & { readonly inviteAll: boolean }, call) => {
    const job = call.world.jobs.create(readJob(sent, call), inviteAll);
    const invited = invite(call.world, job, inviteAll ? undefined : chosenFrom(candidates, call));
    return { result: { job: { id: job.id }, invited: invited.length } };
  },
};

function toMatchingFavorite(candidate: Candidate, job: Job, call: Call): JobOnWire<MatchingFavorite> {
  const { world } = call;
  const person = toPerson(candidate, job.customer, call);
  const member = world.dossiers.customer(job.customer.id).pool.find(({ candidateId }) => candidateId === candidate.id);
  const { interim } = profileStatus(candidate, world);
  const isDisallowed = isBlocked(candidate);
  const shifts = job.shifts.map((shift) => {
    const { status = 'A', reason } = obstacleFor(candidate, job, shift, world) ?? {};
    const text = reason && call.say(reason);
    return [shift.at, { status, allowed: !reason || status !== 'A', reason: text, reasonMessage: text }];
  });
  return {
    ...person,
    origin: member?.origin ?? null,
    labels: (member?.labelIds ?? []).map((label) => ({ label })),
    student: toServerValue(person.statute === 'S'),
    studenthours: studentHoursOf(candidate, call.world),
    score: scoreOf(candidate, world),
    payroll: 'N',
    employee: 'N',
    searchActivitiesDisallowed: isDisallowed,
    allActivitiesDisallowed: isDisallowed,
    profilecomplete: toServerValue(interim.profileComplete),
    ready: toServerValue(interim.contractReady),
    shifts: Object.fromEntries(shifts),
  };
}
