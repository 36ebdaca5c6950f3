import type { ApiCandidateComponent } from '../../../src/app/api/core/models/contracts';
import type { ApiAutoBackupContract } from '../../../src/app/api/fr/models/auto-backup';
import { dateTimeToDateString } from '../../../src/app/core/common/dates';
import { HireStatus } from '../../../src/app/core/common/hire-status';
import { StatuteTarget } from '../../../src/app/core/common/job-kinds';
import { NegoStatus } from '../../../src/app/core/common/nego-status';
import { wordOf } from '../../../src/app/domain/jobs/requirement-codes';
import type { Call } from '../../call';
import { Refusal } from '../../refusal';
import { find } from '../../world/find';
import { isAccepted, type AutoBackup, type Negotiation } from '../../world/jobs';
import { netPay, netPerHour } from '../../world/pay';
import { distance } from '../../world/places';
import type { RestHandlers } from '../handlers';
import { addressOf, contractTypeOf, groupsOf, offerStatusOf, toSlots, type Group } from './records';

/** The contracts of a candidate, those on offer, and the days on which somebody has to stand in. */
export const candidateContracts: RestHandlers = {
  candidateContractsGetOffers: ({ candidateid }, call) =>
    components(candidateid, call, ({ status }) => status === NegoStatus.Offered),
  candidateContractsGetContractComponents: ({ candidateid, from, to }, call) => {
    const [first, last] = [from, to].map((date) => dateTimeToDateString(date));
    return components(candidateid, call, (nego) => isAccepted(nego) && first <= nego.shift.at && nego.shift.at <= last);
  },
  candidateContractRequirementsGetMissingRequirements: () => [],
  candidateFixedFreelanceContractRequirementsGetMissingRequirements: () => [],
  contractStatisticsGetNumberOfWorkedContracts: ({ candidateid, customerid }, { world }) =>
    world.jobs
      .ofCandidate(world.candidate(candidateid))
      .filter(({ job, hire, shift }) => hire && job.customer.id === Number(customerid) && world.jobs.isOver(shift))
      .length,

  candidateAutoBackupContractsFRGetOpen: ({ candidateid }, call) => {
    const candidate = call.world.candidate(candidateid);
    const open = call.world.jobs.autoBackups.filter(
      (one) => one.status === 'Active' && one.invited.includes(candidate),
    );
    return open.map((one) => toAutoBackup(one, call));
  },
  candidateAutoBackupContractsFRGet: ({ autobackupdayid }, call) =>
    toAutoBackup(autoBackup(autobackupdayid, call), call),
  candidateAutoBackupContractsFRGetMissingRequirements: () => [],
  candidateAutoBackupContractsFRAccept: ({ autobackupdayid }, call) => {
    const found = autoBackup(autobackupdayid, call);
    if (found.status !== 'Active') throw new Refusal('Somebody else was faster: this job is taken.');
    const { job, shift } = found.cancelled;
    const replacement = call.world.jobs.offer(job, [call.candidate]).find((nego) => nego.shift === shift)!;
    call.world.jobs.accept(replacement);
    Object.assign(found, { status: 'Filled', replacement });
  },
  candidateAutoBackupContractsFRDecline: ({ autobackupdayid }, call) => {
    const found = autoBackup(autobackupdayid, call);
    found.invited = found.invited.filter((one) => one !== call.candidate);
  },
};

function components(id: number | string, call: Call, test: (nego: Negotiation) => boolean): ApiCandidateComponent[] {
  return groupsOf(call.world.candidate(id), call, test).flatMap((group) =>
    group[0].job.contract === 'Freelance' ? [toFreelanceComponent(group)] : group.map((nego) => toComponent(nego)),
  );
}

function toComponent({ id, job, shift, status, hire }: Negotiation): ApiCandidateComponent {
  const { customer, subfunction } = job;
  const statusWord = hire ? wordOf(HireStatus, hire.status) : wordOf(NegoStatus, status);
  return {
    id,
    contractType: contractTypeOf(job),
    status: statusWord ?? 'Offered',
    customerId: customer.id,
    customerSubfunctionId: customer.company.subfunctions.find((sheet) => sheet.subfunction === subfunction)?.id,
    jobId: job.id,
    negotiationId: id,
    negotiationStatus: wordOf(NegoStatus, status),
    at: shift.at,
    parts: shift.parts,
    plannedParts: shift.parts,
    confirmedParts: hire?.worked ?? [],
    hasBreak: shift.parts.length > 1,
    nett: netPay(job, shift),
    grossPerHour: job.wage,
    feePerHour: netPerHour(job),
    target: StatuteTarget.Normal,
  };
}

function toFreelanceComponent(group: Group): ApiCandidateComponent {
  const [first] = group;
  const { id, job } = first;
  return {
    id,
    contractType: contractTypeOf(job),
    status: offerStatusOf(first),
    contract: { customerId: job.customer.id, subfunctionId: job.subfunction.id },
    contractDays: group.map((nego) => toContractDay(nego)),
  };
}

export function toContractDay({ id, job, shift, hire }: Negotiation) {
  const status = !hire ? 'Open' : hire.status === HireStatus.GrossBlocked ? 'Planned' : 'Worked';
  return { id, at: shift.at, status, wage: netPay(job, shift), slots: toSlots(shift) } as const;
}

/** Only those who are invited learn of it. */
function autoBackup(id: number | string, { candidate, world }: Call): AutoBackup {
  const found = find(world.jobs.autoBackups, id);
  if (!found.invited.includes(candidate)) throw new Refusal('There is no such invite.', 404);
  return found;
}

function toAutoBackup({ id, status, cancelled, replacement }: AutoBackup, call: Call): ApiAutoBackupContract {
  const { job, shift } = cancelled;
  const isMine = replacement?.candidate === call.candidate;
  return {
    id,
    status,
    autoBackupDayInviteId: id,
    autoBackupDayInviteStatus: isMine ? 'Accepted' : 'Invited',
    customerId: job.customer.id,
    subfunctionId: job.subfunction.id,
    customerSubfunctionId: job.customer.company.subfunctions.find((one) => one.subfunction === job.subfunction)?.id,
    contractType: contractTypeOf(job),
    day: { at: shift.at, slots: toSlots(shift) },
    wage: netPay(job, shift),
    description: job.description,
    dressCode: job.dress,
    location: { ...addressOf(job), isCarpoolAddress: false },
    distanceToWork: Math.round(distance(job.address, call.candidate.address)),
    hasSchoolDayShift: false,
    infoDocNeedsSigning: false,
  };
}
