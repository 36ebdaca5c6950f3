import type { ApiCandidateComponent } from '#api/core/models/contracts';
import { dateTimeToDateString } from '#core/common/dates/dates';
import { HireStatus } from '#core/common/work/hire-status';
import { JobTarget } from '#core/common/work/job-kinds';
import { NegoStatus } from '#core/common/work/nego-status';
import { wordOf } from '#domain/jobs/requirement-codes';
import type { Call } from '#sandbox/call';
import { isAccepted, sheetOf, targetOf, termsOf, workedHours, type Negotiation } from '#sandbox/world/jobs';
import { netPay, netPerHour } from '#sandbox/world/pay';
import { pastDaysOf } from '#sandbox/world/reputation';
import { hireStatusOf } from '#sandbox/world/work/days';
import { missingFor } from '#sandbox/world/work/needs';
import type { RestHandlers } from '../handlers';
import {
  byState,
  contractTypeOf,
  groupOf,
  groupsOf,
  isOffered,
  offerStatusOf,
  toContractDay,
  type Group,
  type Id,
} from './records';

/** The contracts of a candidate, and those on offer. */
export const candidateContracts: RestHandlers = {
  candidateContractsGetOffers: ({ candidateid }, call) =>
    components(candidateid, call, (nego) => isOffered(nego) || nego.status === NegoStatus.Frozen),
  candidateContractsGetContractComponents: ({ candidateid, from, to }, call) => {
    const [first, last] = [from, to].map((date) => dateTimeToDateString(date));
    const isThen = ({ at }: { readonly at: string }) => first <= at && at <= last;
    return components(candidateid, call, (nego) => isAccepted(nego) && isThen(termsOf(nego)));
  },
  candidateContractRequirementsGetMissingRequirements: ({ contractid }, call) => missing(contractid, call),
  candidateFixedFreelanceContractRequirementsGetMissingRequirements: ({ contractcomponentid }, call) =>
    missing(contractcomponentid, call),
  contractStatisticsGetNumberOfWorkedContracts: ({ candidateid, customerid }, { world }) =>
    pastDaysOf(world.candidate(candidateid), world).filter(({ job }) => job.customer.id === Number(customerid)).length,
};

function missing(contract: Id, call: Call) {
  const [first] = groupOf(contract, call);
  return missingFor(first.candidate, first.job, call.world, termsOf(first).at);
}

function components(id: Id, call: Call, test: (nego: Negotiation) => boolean): ApiCandidateComponent[] {
  return groupsOf(call.world.candidate(id), call, test).flatMap((group) => {
    if (group[0].job.contract === 'Freelance') return byState(group).map(toFreelanceComponent);
    return contractTypeOf(group[0]) === 'LegacyBlanketInterim' ? toRegularComponent(group) : group.map(toComponent);
  });
}

function toComponent(nego: Negotiation): ApiCandidateComponent {
  return { ...contractOf(nego), ...toShift(nego) };
}

/** One contract for all its days. */
function toRegularComponent(group: Group): ApiCandidateComponent {
  return { ...contractOf(group[0]), status: 'Accepted', hires: group.map(toShift) };
}

const contractOf = (nego: Negotiation) => ({
  id: nego.id,
  contractType: contractTypeOf(nego),
  customerId: nego.job.customer.id,
  customerSubfunctionId: sheetOf(nego.job)?.id,
});

function toShift(nego: Negotiation) {
  const { id, job, status, hire } = nego;
  const terms = termsOf(nego);
  return {
    jobId: job.id,
    negotiationId: id,
    negotiationStatus: wordOf(NegoStatus, status),
    status: (hire ? wordOf(HireStatus, hireStatusOf({ status, hire })) : wordOf(NegoStatus, status)) ?? 'Offered',
    at: terms.at,
    parts: terms.parts,
    plannedParts: terms.parts,
    confirmedParts: hire?.worked ?? [],
    hasBreak: terms.parts.length > 1,
    nett: netPay(workedHours(nego)),
    grossPerHour: terms.wage,
    feePerHour: netPerHour(terms),
    target: wordOf(JobTarget, targetOf(job)),
  };
}

function toFreelanceComponent(group: Group): ApiCandidateComponent {
  const [first] = group;
  const { id, job } = first;
  return {
    id,
    contractType: contractTypeOf(first),
    status: offerStatusOf(first),
    contract: { customerId: job.customer.id, subfunctionId: job.subfunction.id },
    contractDays: group.map(toContractDay),
  };
}
