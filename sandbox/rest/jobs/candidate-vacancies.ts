import type { ApiApplication, ApiInviteDay } from '../../../src/app/api/core/models/vacancies';
import { dateTimeToDateString } from '../../../src/app/core/common/dates';
import { InviteWhy } from '../../../src/app/core/common/invite-why';
import { JobType, StatuteTarget } from '../../../src/app/core/common/job-kinds';
import { NegoStatus } from '../../../src/app/core/common/nego-status';
import type { CandidateInviteVacancyType } from '../../../src/app/core/common/rest-models/vacancy-models';
import type { Call } from '../../call';
import { find } from '../../world/find';
import { startOf, type Job, type Negotiation } from '../../world/jobs';
import { hoursOf, netPay, netPerHour } from '../../world/pay';
import { distance } from '../../world/places';
import type { RestHandlers } from '../handlers';
import { addressOf, contractTypeOf, groupOf, groupsOf, toSlots, type Group } from './records';

/** The vacancies that a candidate is invited to or has applied for. */
export const candidateVacancies: RestHandlers = {
  candidateInvitesBEGetGroupedInvites: ({ candidateid }, call) =>
    invites(candidateid, call).map((group) => {
      const [{ job, candidate }] = group;
      const days = group.map(toDay);
      return {
        hasMultipleInvites: false,
        vacancyType: inviteTypeOf(job),
        contractType: job.contract,
        distance: Math.round(distance(job.address, candidate.address)),
        city: job.address.city,
        wage: job.wage,
        nett: total(group, ({ shift }) => netPay(job, shift)),
        paidBreakType: 'None',
        customerId: job.customer.id,
        subfunctionId: job.subfunction.id,
        vacancyWeight: 1,
        nrOfDays: days.length,
        invites: [
          {
            id: group[0].id,
            vacancyId: job.id,
            isInstantContract: job.isInstantContract,
            wagePerHour: job.wage,
            nettPerHour: netPerHour(job),
            totalHours: total(group, ({ shift }) => hoursOf(shift)),
            vacancyWeight: 1,
            days,
          },
        ],
      };
    }),
  candidateInvitesBEGetInvites: ({ candidateid, from, to }, call) => {
    const isInRange = ({ shift: { at } }: Negotiation) =>
      (!from || dateTimeToDateString(from) <= at) && (!to || at <= dateTimeToDateString(to));
    return invites(candidateid, call, isInRange).map((group) => {
      const [{ id, job, candidate }] = group;
      return {
        id,
        vacancyId: job.id,
        customerId: job.customer.id,
        subfunctionId: job.subfunction.id,
        vacancyType: inviteTypeOf(job),
        address: addressOf(job),
        distance: Math.round(distance(job.address, candidate.address)),
        days: group.map(toDay),
        isInstantContract: job.isInstantContract,
        jobTarget: StatuteTarget.Normal,
        wagePerHour: job.wage,
        nettPerHour: netPerHour(job),
        totalNett: total(group, ({ shift }) => netPay(job, shift)),
        totalWage: total(group, ({ shift }) => job.wage * hoursOf(shift)),
      };
    });
  },
  candidateInvitesFind: ({ candidateid }, { world }) => {
    const candidate = world.candidate(candidateid);
    for (const job of world.jobs.list.filter(({ isOpen }) => isOpen))
      if (world.jobs.matching(job).includes(candidate)) world.jobs.invite(job, [candidate], InviteWhy.FindMoreJobs);
  },
  candidateInvitesSelf: ({ candidateid, vacancyid }, call) => inviteSelf(candidateid, vacancyid, call),
  candidateFixedFreelanceInvitesFRInviteSelf: ({ candidateid, vacancyid }, call) =>
    inviteSelf(candidateid, vacancyid, call),

  candidateApplicationsBEGetOpenApplications: ({ candidateid }, call) => {
    const isOpen = (nego: Negotiation) => nego.status === NegoStatus.Interested && startOf(nego.shift) > call.now;
    return groupsOf(call.world.candidate(candidateid), call, isOpen).flatMap(toApplications);
  },

  candidateFixedInterimInvitesReject: ({ inviteid }, call) => turnDown([inviteid], call),
  candidateFixedInterimInvitesRejectMultiple: ({ requestBody }, call) => turnDown(requestBody, call),
  candidateAvailabilityInterimInvitesReject: ({ inviteid }, call) => turnDown([inviteid], call),
  candidateFixedFreelanceInvitesFRReject: ({ inviteid }, call) => turnDown([inviteid], call),
  candidateFixedFreelanceInvitesFRRejectMultiple: ({ requestBody }, call) => turnDown(requestBody, call),
  candidateFixedInterimApplicationRevoke: ({ applicationid }, call) => turnDown([applicationid], call),
  candidateFixedFreelanceApplicationFRCandidateRevokeFixedFreelanceApplication: ({ applicationid }, call) =>
    turnDown([applicationid], call),

  candidateVacancyRequirementsGetMissingRequirementsForAccept: () => [],
  candidateVacancyRequirementsGetMissingRequirementsForInterest: () => [],
  candidateFixedFreelanceVacancyRequirementsGetMissingRequirementsForAccept: () => [],
  candidateFixedFreelanceVacancyRequirementsGetMissingRequirementsForInterest: () => [],
};

function invites(candidate: number | string, call: Call, test = (_: Negotiation) => true): Group[] {
  const isOpen = (nego: Negotiation) => !nego.status && nego.job.isOpen && startOf(nego.shift) > call.now && test(nego);
  return groupsOf(call.world.candidate(candidate), call, isOpen);
}

function inviteTypeOf({ contract, type }: Job): CandidateInviteVacancyType {
  if (contract === 'Freelance') return 'FixedFreelance';
  if (type === JobType.Jobday) return 'JobDay';
  return type === JobType.Normal ? 'FixedInterim' : 'AvailabilityInterim';
}

function toDay({ id, job, shift }: Negotiation): ApiInviteDay {
  return {
    id: shift.id,
    inviteId: id,
    at: shift.at,
    wage: job.wage,
    nett: netPay(job, shift),
    slots: toSlots(shift).map((slot, index) => ({ ...slot, id: shift.id * 10 + index })),
  };
}

function toApplications(group: Group): ApiApplication[] {
  const [{ id, job }] = group;
  const common = { vacancyType: contractTypeOf(job), customerId: job.customer.id, subfunctionId: job.subfunction.id };
  if (job.contract === 'Freelance') {
    const days = group.map(({ shift }) => ({ at: shift.at, wage: netPay(job, shift), slots: toSlots(shift) }));
    return [{ ...common, id, applicationId: id, days }];
  }
  return group.map((nego) => ({
    ...common,
    id: nego.id,
    jobId: job.id,
    at: nego.shift.at,
    parts: nego.shift.parts,
    hasBreak: nego.shift.parts.length > 1,
    nett: netPay(job, nego.shift),
    target: StatuteTarget.Normal,
  }));
}

const total = (group: Group, value: (nego: Negotiation) => number) => group.reduce((sum, nego) => sum + value(nego), 0);

function inviteSelf(candidateid: number | string, vacancyid: number | string, { world }: Call) {
  const [job, candidate] = [find(world.jobs.list, vacancyid), world.candidate(candidateid)];
  world.jobs.invite(job, [candidate], InviteWhy.Manual);
  return { id: world.jobs.of(job, candidate)[0].id };
}

function turnDown(ids: readonly (number | string)[] | null | undefined, call: Call): void {
  for (const id of ids ?? [])
    for (const nego of groupOf(id, call)) call.world.jobs.move(nego, NegoStatus.NotInterested);
}
