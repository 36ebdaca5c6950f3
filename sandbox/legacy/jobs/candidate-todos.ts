import { addDays, format, startOfISOWeek } from 'date-fns';
import { sum } from '#core/common/values/values';
import { HireStatus } from '#core/common/work/hire-status';
import { InviteWhy } from '#core/common/work/invite-why';
import { JobType } from '#core/common/work/job-kinds';
import { NegoStatus } from '#core/common/work/nego-status';
import type { CandidateTodos } from '#domain/jobs/candidate-todos';
import type { JobOnWire } from '#domain/jobs/job-flags';
import type { Call } from '#sandbox/call';
import { subfunctionOf, type BlanketContract } from '#sandbox/world/blanket-vacancies';
import { unreadBy } from '#sandbox/world/chats';
import { firstOfEachJob, termsOf, type Negotiation } from '#sandbox/world/jobs';
import { isConfirmed, isHired, isUnfinished, nextToClock, running } from '#sandbox/world/work/days';
import type { Area } from '../area';
import { possibilities } from './candidate-clock';

export const candidateTodos: Area = { todolist: (_, call) => todos(call) };

function todos(call: Call): JobOnWire<CandidateTodos> {
  const { candidate, sandbox, world } = call;
  const own = world.jobs.ofCandidate(candidate);
  const temp = own.filter(({ job }) => job.contract === 'Interim');
  const withStatus = (status: NegoStatus) => temp.filter((nego) => nego.status === status);
  const offers = firstOfEachJob(withStatus(NegoStatus.Offered));
  const freelanceOffers = own.filter(
    ({ job, status }) => job.contract === 'Freelance' && status === NegoStatus.Offered,
  );
  const isDirect = ({ why }: Negotiation) => why === InviteWhy.DirectOffer;
  const isJobDay = ({ job }: Negotiation) => job.type === JobType.Jobday;
  const toOffer = (nego: Negotiation) => ({
    negotiation: nego.id,
    customername: nego.job.customer.company.name,
    isMultishift: nego.job.shifts.length > 1,
  });
  const toChange = (nego: Negotiation) => ({
    negotiation: nego.id,
    jobtype: nego.job.type,
    function: call.say(nego.job.subfunction.name),
    at: termsOf(nego).at,
  });
  const regularOffers = world.blanketContracts.filter(
    (contract) => contract.candidate === candidate && contract.status === 'Offered',
  );
  const toRegularOffer = ({ id, customer, work, from, to }: BlanketContract) => ({
    blanketContractId: id,
    company: customer.company.name,
    subfunctionName: call.say(subfunctionOf(customer, work).name),
    fromDate: from,
    toDate: to,
  });
  const toRate = temp
    .filter(isHired)
    .filter((nego) => nego.hire.status === HireStatus.ClockedOut || isConfirmed(nego))
    .filter(({ hire }) => !hire.byCandidate);
  const current = running(candidate, world);
  const next = nextToClock(candidate, world);

  const lists = {
    nondirectjobdayoffers: offers.filter((nego) => isJobDay(nego)).map(toOffer),
    nondirectnonjobdayoffers: offers.filter((nego) => !isJobDay(nego) && !isDirect(nego)).map(toOffer),
    directoffers: offers.filter((nego) => !isJobDay(nego) && isDirect(nego)).map(toOffer),
    nondirectblanketoffers: regularOffers.filter(({ vacancy }) => vacancy).map(toRegularOffer),
    directblanketoffers: regularOffers.filter(({ vacancy }) => !vacancy).map(toRegularOffer),
    feedback: toRate.map((nego) => ({
      negotiation: nego.id,
      customername: nego.job.customer.company.name,
      function: call.say(nego.job.subfunction.name),
      date: termsOf(nego).at,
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
    clockin: (current ? [current] : []).map((nego) => ({
      negotiation: nego.id,
      at: termsOf(nego).at,
      newparts: termsOf(nego).parts,
      subfunctionname: call.say(nego.job.subfunction.name),
      commercialname: nego.job.customer.company.name,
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
    fixedOffers: firstOfEachJob(freelanceOffers).map(({ id, job }) => {
      const days = freelanceOffers.filter((nego) => nego.job === job).map((nego) => termsOf(nego).at);
      return {
        contractId: id,
        contractComponentId: id,
        customerId: job.customer.id,
        functionId: job.subfunction.function.id,
        startDate: days[0],
        endDate: days.at(-1)!,
      };
    }),
    contractDayEditRequests: own
      .filter(({ job, status }) => job.contract === 'Freelance' && status === NegoStatus.ChangeRequest)
      .map((nego) => ({
        contractDayId: nego.id,
        contractId: world.jobs.of(nego.job, candidate)[0].id,
        customerId: nego.job.customer.id,
        subfunctionId: nego.job.subfunction.id,
        commercialName: nego.job.customer.company.name,
        at: termsOf(nego).at,
      })),
    openTimeRegistrationDispute: own
      .filter((nego) => isHired(nego) && nego.hire.sheet?.dispute)
      .map((nego) => ({
        timeRegistrationId: nego.id,
        subfunctionName: call.say(nego.job.subfunction.name),
        customerName: nego.job.customer.company.name,
        at: termsOf(nego).at,
      })),
    confirmWorkedContractDay: own
      .filter(isHired)
      .filter((nego) => nego.job.contract === 'Freelance' && isUnfinished(nego) && world.jobs.isOver(termsOf(nego)))
      .map(({ id, job }) => ({
        contractId: world.jobs.of(job, candidate)[0].id,
        contractDayId: id,
        subfunctionName: call.say(job.subfunction.name),
        customerName: job.customer.company.name,
      })),
  };
  return {
    ...lists,
    badge: sum(Object.values(lists), (list) => list.length),
    chatBadge: unreadBy(candidate, world).length,
    clockinout: sandbox.features['clockinout'] && next ? possibilities(next, call) : null,
    reviewTypeCount: world.dossiers.candidate(candidate.id).qualities.length,
  };
}

function hasToldOfNextWeek({ candidate, now, world }: Call): boolean {
  const monday = format(addDays(startOfISOWeek(now), 7), 'yyyy-MM-dd');
  return world.availabilities.some((one) => one.candidate === candidate.id && one.at === monday);
}
