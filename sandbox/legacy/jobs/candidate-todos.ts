import { addDays, format, startOfISOWeek } from 'date-fns';
import { HireStatus } from '../../../src/app/core/common/hire-status';
import { InviteWhy } from '../../../src/app/core/common/invite-why';
import { JobType } from '../../../src/app/core/common/job-kinds';
import { NegoStatus } from '../../../src/app/core/common/nego-status';
import type { CandidateTodos } from '../../../src/app/domain/jobs/candidate-todos';
import type { Call } from '../../call';
import { subfunctionOf } from '../../world/blanket-vacancies';
import { unreadBy } from '../../world/chats';
import type { Negotiation } from '../../world/jobs';
import type { Area } from '../area';
import { nextToClock, possibilities, running } from './candidate-clock';

export const candidateTodos: Area = { todolist: (_, call) => todos(call) };

function todos(call: Call): CandidateTodos {
  const { candidate, sandbox, world } = call;
  const own = world.jobs.ofCandidate(candidate);
  const temp = own.filter(({ job }) => job.contract === 'Interim');
  const withStatus = (status: NegoStatus) => temp.filter((nego) => nego.status === status);
  const offers = firstOfEachJob(withStatus(NegoStatus.Offered));
  const isDirect = ({ why }: Negotiation) => why === InviteWhy.DirectOffer;
  const isJobDay = ({ job }: Negotiation) => job.type === JobType.Jobday;
  const toOffer = (nego: Negotiation) => ({
    negotiation: nego.id,
    customername: nego.job.customer.company.name,
    isMultishift: nego.job.shifts.length > 1,
  });
  const toChange = ({ id, job, shift }: Negotiation) => ({
    negotiation: id,
    jobtype: job.type,
    function: call.say(job.subfunction.name),
    at: shift.at,
  });
  const toRate = temp.filter(
    ({ hire }) =>
      hire &&
      !hire.byCandidate &&
      [HireStatus.ClockedOut, HireStatus.ConfirmedByCustomer].some((one) => one === hire.status),
  );
  const current = running(call);
  const next = nextToClock(call);

  const lists = {
    nondirectjobdayoffers: offers.filter((nego) => isJobDay(nego)).map(toOffer),
    nondirectnonjobdayoffers: offers.filter((nego) => !isJobDay(nego) && !isDirect(nego)).map(toOffer),
    directoffers: offers.filter((nego) => !isJobDay(nego) && isDirect(nego)).map(toOffer),
    nondirectblanketoffers: world.blanketContracts
      .filter((contract) => contract.candidate === candidate && contract.status === 'Offered')
      .map(({ id, vacancy, from, to }) => ({
        blanketContractId: id,
        company: vacancy.customer.company.name,
        subfunctionName: call.say(subfunctionOf(vacancy).name),
        fromDate: from,
        toDate: to,
      })),
    directblanketoffers: [],
    feedback: toRate.map(({ id, job, shift }) => ({
      negotiation: id,
      customername: job.customer.company.name,
      function: call.say(job.subfunction.name),
      date: shift.at,
    })),
    editshift: withStatus(NegoStatus.ChangeRequest).map(toChange),
    cancelshift: withStatus(NegoStatus.CancelRequest).map(toChange),
    meetings: world.jobs.meetings
      .filter((meeting) => meeting.candidate === candidate && meeting.status === 'I')
      .map(({ id, job, at }) => ({
        meeting: id,
        type: 'I',
        subfunctionname: call.say(job.subfunction.name),
        customername: job.customer.company.name,
        date: at,
      })),
    clockin: (current ? [current] : []).map(({ id, job, shift }) => ({
      negotiation: id,
      at: shift.at,
      newparts: shift.parts,
      subfunctionname: call.say(job.subfunction.name),
      commercialname: job.customer.company.name,
    })),
    permit: [],
    availability: candidate.profile['asksForWeek'] && !hasToldOfNextWeek(call) ? [{}] : [],
    appearance: [],
    contractProposal: candidate.profile['contractProposedAt']
      ? [{ negotiation: 0, at: candidate.profile['contractProposedAt'] as string }]
      : [],
    availabilityRequest: world.availabilityRequests
      .filter((request) => request.candidate === candidate.id && !request.isAnswered)
      .map(({ customer }) => ({ customer, commercialname: world.customer(customer).company.name })),
    fixedOffers: firstOfEachJob(
      own.filter(({ job, status }) => job.contract === 'Freelance' && status === NegoStatus.Offered),
    ).map(({ id, job }) => ({
      contractId: id,
      contractComponentId: id,
      customerId: job.customer.id,
      functionId: job.subfunction.function.id,
      startDate: job.shifts[0].at,
      endDate: job.shifts.at(-1)!.at,
    })),
    confirmWorkedContractDay: own
      .filter(
        ({ job, shift, hire }) =>
          job.contract === 'Freelance' && hire?.status === HireStatus.GrossBlocked && world.jobs.isOver(shift),
      )
      .map(({ id, job }) => ({
        contractId: world.jobs.of(job, candidate)[0].id,
        contractDayId: id,
        subfunctionName: call.say(job.subfunction.name),
        customerName: job.customer.company.name,
      })),
  };
  return {
    ...lists,
    badge: Object.values(lists).reduce((sum, list) => sum + list.length, 0),
    chatBadge: unreadBy(candidate, world).length,
    clockinout: sandbox.features['clockinout'] && next ? possibilities(next, call) : null,
    reviewTypeCount: world.dossiers.candidate(candidate.id).qualities.length,
  };
}

function hasToldOfNextWeek({ candidate, now, world }: Call): boolean {
  const monday = format(addDays(startOfISOWeek(now), 7), 'yyyy-MM-dd');
  return world.availabilities.some((one) => one.candidate === candidate.id && one.at === monday);
}

/** One entry stands for all shifts of a job. */
function firstOfEachJob(negotiations: readonly Negotiation[]): Negotiation[] {
  return negotiations.filter((nego, index) => negotiations.findIndex(({ job }) => job === nego.job) === index);
}
