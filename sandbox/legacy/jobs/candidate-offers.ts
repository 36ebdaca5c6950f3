import { InviteWhy } from '../../../src/app/core/common/invite-why';
import { JobTarget } from '../../../src/app/core/common/job-kinds';
import { NegoStatus } from '../../../src/app/core/common/nego-status';
import { toServerValue } from '../../../src/app/core/common/wire-flags';
import type { ChangedShift } from '../../../src/app/domain/jobs/cand-job-service';
import type { VacancyAcceptance } from '../../../src/app/domain/jobs/candidate-job-details';
import type { Call } from '../../call';
import { Refusal } from '../../refusal';
import type { JobShift, Negotiation } from '../../world/jobs';
import { netPay, netPerHour } from '../../world/pay';
import type { Area } from '../area';
import { toCandidateJob } from './candidate-job';
import { ownNegotiation, ownNegotiations } from './own';

type Ids = readonly number[];

/** What candidates are asked, and what they answer. */
export const candidateOffers: Area = {
  getjobdetails: ({ jobid, negotiationid }: { jobid?: number; negotiationid?: number }, call) => {
    const own = call.world.jobs.ofCandidate(call.candidate);
    const opened = own.find(({ id, job }) => (negotiationid ? id === Number(negotiationid) : job.id === Number(jobid)));
    if (!opened) throw new Refusal('This job is no longer there.');
    return { jobDetails: toCandidateJob(opened, call) };
  },
  vacancydetails: ({ inviteId }: { inviteId: number }, call) => ({
    result: toCandidateJob(ownNegotiation(inviteId, call), call),
  }),
  vacanciesbyid: ({ ids }: { ids: Ids }, call) => ({
    results: ownNegotiations(ids, call).map((nego) => toCandidateJob(nego, call)),
  }),

  findjobs: (_, call) => {
    const { jobs } = call.world;
    const open = jobs.list.filter((job) => job.isOpen && jobs.matching(job).includes(call.candidate));
    for (const job of open) jobs.invite(job, [call.candidate], InviteWhy.FindMoreJobs);
  },
  /** Somebody shared a job with the candidate. */
  requestjobvacancy: ({ jobid }: { jobid: number }, call) => {
    const { jobs } = call.world;
    const job = jobs.list.find((one) => one.id === Number(jobid) && one.isOpen);
    if (!job) throw new Refusal('This job is no longer there.');
    jobs.invite(job, [call.candidate], InviteWhy.Manual);
    return { negotiations: jobs.of(job, call.candidate).map(({ id }) => ({ id })) };
  },

  showinterest: ({ negotiations }: { negotiations: Ids }, call) => answer(negotiations, NegoStatus.Interested, call),
  notinterested: ({ negotiations }: { negotiations: Ids }, call) =>
    answer(negotiations, NegoStatus.NotInterested, call),
  notinterestedafterall: ({ negotiationIds }: { negotiationIds: Ids }, call) =>
    answer(negotiationIds, NegoStatus.NotInterested, call),
  declineoffer: ({ negotiations }: { negotiations: Ids }, call) => answer(negotiations, NegoStatus.Declined, call),

  acceptoffer: ({ negotiations, password }: { negotiations: Ids; password?: string }, call) => {
    if (password && password !== call.login.password) throw new Refusal('Password is incorrect');
    accept(ownNegotiations(negotiations, call), NegoStatus.Offered, call);
  },
  acceptvacancyananoffer: ({ vacancydetail }: { vacancydetail: VacancyAcceptance }, call) => take(vacancydetail, call),
  acceptinstantcontractvacancy: ({ vacancydetail }: { vacancydetail: VacancyAcceptance }, call) =>
    take(vacancydetail, call),

  cancelcontract: ({ cancelationdetails: reason, negotiationid }: Cancellation, call) => {
    for (const nego of ownNegotiations(negotiationid, call))
      call.world.jobs.cancel(nego, NegoStatus.CancelledByCandidate, reason);
  },

  pendingshift: ({ negotiation }: { negotiation: number }, call) => {
    const nego = ownNegotiation(negotiation, call);
    const { shift, change, cancellation } = nego;
    return {
      oldShift: toChangedShift(nego, shift, call),
      newShift: toChangedShift(nego, change ?? shift, call),
      reason: [{ reason: change?.reason ?? cancellation?.reason ?? '' }],
    };
  },
  respondeditnego: ({ negotiation, response }: Response, call) => {
    const nego = ownNegotiation(negotiation, call);
    if (response === 'A' && nego.change) Object.assign(nego.shift, { at: nego.change.at, parts: nego.change.parts });
    nego.change = undefined;
    call.world.jobs.move(nego, NegoStatus.Accepted);
  },
  respondcancelnego: ({ negotiation, response }: Response, call) => {
    const nego = ownNegotiation(negotiation, call);
    if (response === 'A') call.world.jobs.cancel(nego, NegoStatus.CancelledByCustomer, nego.cancellation?.reason ?? '');
    else call.world.jobs.move(nego, NegoStatus.Accepted);
  },

  todoreasons: (_, call) => ({
    reasons: [
      { en: 'I am ill', nl: 'Ik ben ziek', fr: 'Je suis malade', de: 'Ich bin krank' },
      {
        en: 'I have found other work',
        nl: 'Ik heb ander werk',
        fr: 'J’ai trouvé un autre travail',
        de: 'Ich habe andere Arbeit',
      },
      {
        en: 'Something came up',
        nl: 'Er kwam iets tussen',
        fr: 'J’ai un empêchement',
        de: 'Mir ist etwas dazwischengekommen',
      },
    ].map((name, index) => ({ id: index + 1, name: call.say(name) })),
  }),
};

interface Cancellation {
  readonly cancelationdetails: string;
  readonly negotiationid: number | Ids;
}
interface Response {
  readonly negotiation: number;
  readonly response: 'A' | 'D';
}

function answer(ids: Ids, status: NegoStatus, call: Call): void {
  for (const nego of ownNegotiations(ids, call)) call.world.jobs.move(nego, status);
}

function take({ negotiations }: VacancyAcceptance, call: Call): void {
  const ids = negotiations.map(({ id }) => id);
  accept(ownNegotiations(ids, call), undefined, call);
}

/** All or none: a refusal half-way must not leave a contract behind. */
function accept(negotiations: readonly Negotiation[], from: NegoStatus | undefined, { world }: Call): void {
  if (from && negotiations.some(({ status }) => status !== from)) throw new Refusal('This offer is no longer open.');
  for (const { shift } of negotiations) world.jobs.demandPlace(shift);
  for (const nego of negotiations) world.jobs.accept(nego);
}

function toChangedShift(nego: Negotiation, shift: Pick<JobShift, 'at' | 'parts'>, call: Call): ChangedShift {
  const { job } = nego;
  return {
    at: shift.at,
    parts: shift.parts,
    hasbreak: toServerValue(shift.parts.length > 1),
    jobtype: job.type,
    target: JobTarget.Normal,
    showhourlywage: 'N',
    nett: netPay(job, shift),
    nph: netPerHour(job),
    gph: job.wage,
    practical: '',
    isschoolday: false,
    subfunctionname: call.say(job.subfunction.name),
    commercialname: job.customer.company.name,
    customerstorypict1url: call.file(`companies/${job.customer.company.id}.svg`),
  };
}
