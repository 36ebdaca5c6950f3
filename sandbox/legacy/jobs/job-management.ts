import type { HiresCandHighlightStatus } from '#core/common/work/candidate-kinds';
import type { Call } from '#sandbox/call';
import { Refusal } from '#sandbox/refusal';
import { firstOfEachJob, isPromised, type Negotiation } from '#sandbox/world/jobs';
import { nameFor } from '#sandbox/world/names';
import { closeJob, deleteJob, dropShift, editJob, editPlan, isMoved } from '#sandbox/world/work/changes';
import { clash } from '#sandbox/world/work/needs';
import { invite } from '#sandbox/world/work/offers';
import type { Area } from '../area';
import { toPerson } from '../person-card';
import { toSeenCandidate } from '../seen-candidate';
import { toJobCandidate, toManagedJob } from './managed-job';
import { readShift, readWork, type SentJob, type SentShift } from './new-job';
import { ownJob, ownTempJob, ownNegotiation, ownNegotiations, ownShift, type Ids } from './own';

/** A customer's jobs, their shifts and the candidates for them. */
export const jobManagement: Area = {
  getjobandshifts: ({ id }: { id: number }, call) => ({ job: toManagedJob(ownTempJob(id, call), call) }),
  getfull: ({ id }: { id: number }, call) => ({ job: toManagedJob(ownTempJob(id, call), call) }),
  lastjobs: ({ nr }: { nr: number }, call) => ({
    jobs: call.world.jobs
      .madeBy(call.customer)
      .filter(({ contract }) => contract === 'Interim')
      .slice(-nr)
      .reverse()
      .map((job) => toManagedJob(job, call)),
  }),
  candjobs: ({ jobs }: { jobs: readonly number[] }, call) => ({
    jobs: jobs.map((id) => {
      const job = toManagedJob(ownJob(id, call), call);
      return { ...job, nrshifts: job.shifts.length, first: job.shifts[0]?.at, last: job.shifts.at(-1)?.at };
    }),
  }),

  editjob: ({ job: sent }: { job: SentJob }, call) => {
    // The one wage for all is our answer. What customers change is that of each work status.
    const { type: _, ...work } = readWork({ ...sent, rgph: 0 }, call);
    editJob(call.world, ownTempJob(sent.id!, call), work);
  },
  inviteall: ({ id }: { id: number }, call) => {
    invite(call.world, ownTempJob(id, call));
  },
  delete: ({ job }: { job: number }, call) => deleteJob(call.world, ownTempJob(job, call)),
  softdeletejob: ({ jobId }: { jobId: number }, call) => deleteJob(call.world, ownTempJob(jobId, call)),
  closejobs: ({ jobs }: { jobs: readonly number[] }, call) => {
    for (const job of jobs.map((id) => ownTempJob(id, call))) closeJob(call.world, job);
  },
  cancelshift: ({ shift: id }: { shift: number | { readonly id: number } }, call) => {
    const { job, shift } = ownShift(typeof id === 'object' ? id.id : id, call);
    dropShift(call.world, job, shift);
  },

  /**
   * Invites that nobody has answered are none of the customer's business. Somebody who is further with one shift than
   * with another stands there twice.
   */
  jobcandsv2: ({ id }: { id: number }, call) => {
    const job = ownTempJob(id, call);
    const answered = call.world.jobs.negotiations.filter((nego) => nego.job === job && nego.status);
    const states = [...new Set(answered.map(({ status }) => status))];
    const cards = states.flatMap((state) => firstOfEachJob(answered.filter(({ status }) => status === state)));
    return { results: cards.map((nego) => toJobCandidate(nego, call)) };
  },
  negocanddetail: ({ negotiation, getsimilarstatusshifts }: AskedCandidate, call) => ({
    candidate: seenFor(ownNegotiation(negotiation, call), call, !getsimilarstatusshifts),
  }),
  getcandidatefornego: ({ negoId }: { negoId: number }, call) => ({
    candidate: [toJobCandidate(ownNegotiation(negoId, call), call)],
  }),
  candidatesbynegoid: ({ negotationId }: { negotationId: number }, call) => ({
    data: [toJobCandidate(ownNegotiation(negotationId, call), call)],
  }),
  candbasic: ({ id }: { id: number }, call) => {
    const { statute, aboutpicturl } = toPerson(call.world.candidate(id), call.customer, call);
    return { result: { statute, profilePicture: aboutpicturl } };
  },
  setcandidatehighlightstatus: ({ negoIds, candHighlightStatus }: Highlight, call) => {
    for (const nego of ownNegotiations(negoIds, call)) nego.highlight = candHighlightStatus;
  },
  getcanddetailforinterview: ({ meetingdtlid }: { meetingdtlid: number }, call) => {
    const meeting = call.world.jobs.meetings.find(({ id }) => id === Number(meetingdtlid));
    const job = ownJob(meeting?.job.id ?? -1, call);
    const { id, status, candidate } = meeting!;
    const interview = { meetingdtlid: id, meetingstatus: status, caneditmeeting: ['I', 'A'].includes(status) };
    return {
      job: toManagedJob(job, call),
      candidate: { ...seenFor(call.world.jobs.of(job, candidate)[0], call), ...interview },
    };
  },
};

interface AskedCandidate {
  readonly negotiation: number;
  readonly getsimilarstatusshifts?: boolean;
}

/** Until when an applicant waits says only the list of a job's candidates. */
function seenFor(nego: Negotiation, call: Call, isAlone = false) {
  const { negotiationInfo: _, ...candidate } = toJobCandidate(nego, call, isAlone);
  return { ...toSeenCandidate(nego.candidate, call), ...candidate };
}

/** The plan of single shifts. */
export const shiftPlans: Area = {
  /** Warns of those who keep the hours that they have accepted. */
  validateshiftbeforeedit: ({ shift: sent }: { shift: SentShift }, call) => {
    const { shift } = ownShift(sent.id!, call);
    if (!isMoved(shift, readShift({ nr: shift.nr, ...sent }))) return;
    const reasons = call.world.jobs
      .ofShift(shift)
      .filter(isPromised)
      .map(({ candidate }) => ({
        candidate: nameFor(call.customer, candidate, call.world),
        messageText: call.say(keepsHours),
      }));
    if (reasons.length) throw new Refusal('editshift.areyousure', 418, { data: { reasons } });
  },
  editshift: ({ shift }: { shift: SentShift }, call) => edit([shift], call),
  editshifts: ({ shifts }: { shifts: readonly SentShift[] }, call) => edit(shifts, call),
  candidate: ({ id }: { id: number }, call) => ({
    candidate: toPerson(call.world.candidate(id), call.customer, call),
  }),
  checkofferforoverlappingshifts: ({ shifts }: { shifts: readonly CheckedShift[] }, call) => {
    const isMeant = ({ shift, candidate }: Negotiation) =>
      shifts.some((one) => one.id === shift.id && (one.candidate ?? one.candid) === candidate.id);
    const offered = call.world.jobs.ofCustomer(call.customer).filter(isMeant);
    return { overlap: clash(offered, call.world) };
  },
};

const keepsHours = {
  en: 'keeps the hours that were agreed',
  nl: 'houdt de afgesproken uren',
  fr: 'garde l’horaire convenu',
  de: 'behält die vereinbarten Zeiten',
};

/** The last page before an offer has another name for the person. */
interface CheckedShift {
  readonly id: number;
  readonly candidate?: number;
  readonly candid?: number;
}

interface Highlight {
  readonly negoIds: Ids;
  readonly candHighlightStatus: HiresCandHighlightStatus;
}

function edit(sent: readonly SentShift[], call: Call): void {
  const changes = sent.map((plan) => ({ plan, ...ownShift(plan.id!, call) }));
  for (const { plan, job, shift } of changes) editPlan(call.world, job, shift, readShift({ nr: shift.nr, ...plan }));
}
