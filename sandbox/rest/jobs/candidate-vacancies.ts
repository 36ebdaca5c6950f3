import { differenceInHours } from 'date-fns';
import type { ApiApplication, ApiInviteDay } from '#api/core/models/vacancies';
import { dateTimeToDateString } from '#core/common/dates/dates';
import { PaidBreak, type PaidBreakType } from '#core/common/money/paid-break';
import { mostPay } from '#core/common/dates/shift-timing';
import { CandidateStatute } from '#core/common/work/candidate-kinds';
import { InviteWhy } from '#core/common/work/invite-why';
import { JobTarget, JobType } from '#core/common/work/job-kinds';
import { ApiContractType } from '#core/common/wire/rest-models/contract-models';
import type { CandidateInviteVacancyType } from '#core/common/wire/rest-models/vacancy-models';
import { wordOf } from '#domain/jobs/requirement-codes';
import type { Call } from '#sandbox/call';
import { subfunctionOf, type BlanketWork } from '#sandbox/world/blanket-vacancies';
import { find } from '#sandbox/world/find';
import { startOf, statuteIn, targetOf, termsOf, type Job, type Negotiation, type Terms } from '#sandbox/world/jobs';
import { hoursOf, netPay, netPerHour, paidHoursOf } from '#sandbox/world/pay';
import type { Candidate } from '#sandbox/world/people';
import { kilometresTo } from '#sandbox/world/wishes';
import { isWished } from '#sandbox/world/wishes';
import { showOpenJobs } from '#sandbox/world/work/job-search';
import { missingFor } from '#sandbox/world/work/needs';
import { isInstantFor, offeredTerms, show, turnDown } from '#sandbox/world/work/offers';
import type { RestHandlers } from '../handlers';
import { addressOf, contractTypeOf, groupOf, groupsOf, isApplied, toSlots, type Group, type Id } from './records';

/** The vacancies that a candidate is invited to or has applied for. */
export const candidateVacancies: RestHandlers = {
  candidateInvitesBEGetGroupedInvites: ({ candidateid }, call) =>
    alike(invites(candidateid, call)).map((groups) => {
      const [[{ job, candidate }]] = groups;
      const kilometres = Math.round(kilometresTo(candidate, job.address, call.world));
      const all = groups.flat();
      return {
        hasMultipleInvites: groups.length > 1,
        vacancyType: inviteTypeOf(job),
        contractType: job.contract,
        distance: kilometres,
        city: job.address.city,
        wage: total(all, grossPay, call),
        nett: total(all, netPay, call),
        paidBreakType: paidBreaks[job.paidBreak],
        customerId: job.customer.id,
        subfunctionId: job.subfunction.id,
        vacancyWeight: 100 - kilometres,
        nrOfDays: all.length,
        workStatute: workStatuteOf(job, candidate),
        invites: groups.map((group) => toGroupedInvite(group, call)),
      };
    }),
  candidateInvitesBEGetInvites: ({ candidateid, from, to }, call) => {
    const isInRange = ({ shift: { at } }: Negotiation) =>
      (!from || dateTimeToDateString(from) <= at) && (!to || at <= dateTimeToDateString(to));
    return invites(candidateid, call, isInRange).map((group) => {
      const [first] = group;
      const { id, job, candidate } = first;
      return {
        id,
        vacancyId: job.id,
        customerId: job.customer.id,
        subfunctionId: job.subfunction.id,
        vacancyType: inviteTypeOf(job),
        address: addressOf(job),
        distance: Math.round(kilometresTo(candidate, job.address, call.world)),
        days: group.map((nego) => toDay(nego, call)),
        isInstantContract: isInstantFor(first, call.world),
        jobTarget: wordOf(JobTarget, targetOf(job)),
        workStatute: workStatuteOf(job, candidate),
        ...perHour(first, call),
        totalNett: total(group, netPay, call),
        totalWage: total(group, grossPay, call),
      };
    });
  },
  candidateInvitesFind: ({ candidateid }, { world }) => showOpenJobs(world, world.candidate(candidateid)),
  candidateFixedFreelanceInvitesFRInviteSelf: ({ candidateid, vacancyid }, call) =>
    inviteSelf(candidateid, vacancyid, call),

  candidateApplicationsBEGetOpenApplications: ({ candidateid }, call) => {
    const isOpen = (nego: Negotiation) => isApplied(nego) && !call.world.jobs.hasBegun(termsOf(nego));
    const candidate = call.world.candidate(candidateid);
    return [
      ...groupsOf(candidate, call, isOpen).flatMap((group) => toApplications(group, call)),
      ...regularApplications(candidate, call),
    ];
  },

  candidateFixedInterimInvitesReject: ({ inviteid }, call) => rejectInvites([inviteid], call),
  candidateFixedInterimInvitesRejectMultiple: ({ requestBody }, call) => rejectInvites(requestBody ?? [], call),
  candidateAvailabilityInterimInvitesReject: ({ inviteid }, call) => rejectInvites([inviteid], call),
  candidateFixedFreelanceInvitesFRReject: ({ inviteid }, call) => rejectInvites([inviteid], call),
  candidateFixedFreelanceInvitesFRRejectMultiple: ({ requestBody }, call) => rejectInvites(requestBody ?? [], call),
  candidateFixedFreelanceApplicationFRCandidateRevokeFixedFreelanceApplication: ({ applicationid }, call) =>
    withdraw(applicationid, call),

  candidateVacancyRequirementsGetMissingRequirementsForAccept: ({ inviteid }, call) => missing(inviteid, call),
  candidateVacancyRequirementsGetMissingRequirementsForInterest: ({ inviteid }, call) => missing(inviteid, call),
  candidateFixedFreelanceVacancyRequirementsGetMissingRequirementsForAccept: ({ inviteid }, call) =>
    missing(inviteid, call),
  candidateFixedFreelanceVacancyRequirementsGetMissingRequirementsForInterest: ({ inviteid }, call) =>
    missing(inviteid, call),
};

function invites(candidate: Id, call: Call, test = (_: Negotiation) => true): Group[] {
  const { jobs } = call.world;
  const person = call.world.candidate(candidate);
  const isWanted = ({ status, job }: Negotiation) =>
    !status &&
    person.intentions.includes(job.contract) &&
    !jobs.isBanned(person, job.customer) &&
    isWished(person, job, call.world);
  return groupsOf(person, call, (nego) => isWanted(nego) && jobs.isSought(nego.job, nego.shift) && test(nego));
}

/** The same kind of work at the same company is one card. */
function alike(groups: readonly Group[]): (readonly [Group, ...Group[]])[] {
  const keyOf = ([{ job, candidate }]: Group) =>
    [job.customer.id, job.subfunction.id, inviteTypeOf(job), workStatuteOf(job, candidate), job.address.city].join();
  return [...Map.groupBy(groups, keyOf).values()] as [Group, ...Group[]][];
}

function toGroupedInvite(group: Group, call: Call) {
  const [first] = group;
  const { id, job } = first;
  return {
    id,
    vacancyId: job.id,
    isInstantContract: isInstantFor(first, call.world),
    ...perHour(first, call),
    totalHours: total(group, hoursOf, call),
    /** What begins first stands first. */
    vacancyWeight: differenceInHours(startOf(termsOf(first)), call.now),
    days: group.map((nego) => toDay(nego, call)),
  };
}

function perHour(nego: Negotiation, { world }: Call) {
  const terms = offeredTerms(world, nego);
  return { wagePerHour: terms.wage, nettPerHour: netPerHour(terms) };
}

function inviteTypeOf({ contract, type }: Job): CandidateInviteVacancyType {
  if (contract === 'Freelance') return 'FixedFreelance';
  if (type === JobType.Jobday) return 'JobDay';
  return type === JobType.Normal ? 'FixedInterim' : 'AvailabilityInterim';
}

/** Told only where it makes a difference. */
function workStatuteOf(job: Job, candidate: Candidate): string | undefined {
  if (targetOf(job) === JobTarget.Volunteer) return 'Volunteer';
  return job.contract === 'Interim' && statuteIn(job, candidate) === CandidateStatute.Flex ? 'Flexi' : undefined;
}

function toDay(nego: Negotiation, { world }: Call): ApiInviteDay {
  const { shift } = nego;
  const terms = offeredTerms(world, nego);
  return {
    id: shift.id,
    inviteId: nego.id,
    at: terms.at,
    wage: grossPay(terms),
    nett: netPay(terms),
    slots: toSlots(terms).map((slot, index) => ({ ...slot, id: shift.id * 10 + index })),
  };
}

function toApplications(group: Group, { world }: Call): ApiApplication[] {
  const [first] = group;
  const { id, job } = first;
  const common = { vacancyType: contractTypeOf(first), customerId: job.customer.id, subfunctionId: job.subfunction.id };
  if (job.contract === 'Freelance') {
    const days = group.map(termsOf).map((terms) => ({ at: terms.at, wage: netPay(terms), slots: toSlots(terms) }));
    return [{ ...common, id: job.id, applicationId: id, days }];
  }
  // Without hours, an hour's pay is all that can be told.
  const isOpen = job.type === JobType.Availability;
  return group.map((nego) => {
    const terms = offeredTerms(world, nego);
    const { at, parts } = terms;
    return {
      ...common,
      ...(isOpen && { vacancyType: ApiContractType.LegacyAvailabilityVacancy }),
      id: nego.id,
      jobId: job.id,
      at,
      parts,
      hasBreak: parts.length > 1,
      nett: isOpen ? netPerHour(terms) : netPay(terms),
      target: wordOf(JobTarget, targetOf(job)),
    };
  });
}

/** Regular work tells the rest when it is read by itself. */
function regularApplications(candidate: Candidate, { world }: Call): ApiApplication[] {
  return world.blanketVacancies
    .filter(({ kind, isOpen }) => kind === 'interim' && isOpen)
    .flatMap(({ applications }) => applications)
    .filter((one) => one.candidate === candidate && one.status === 'Interested')
    .map(({ id, vacancy: { customer, fields } }) => ({
      id,
      vacancyType: ApiContractType.LegacyBlanketInterim,
      customerId: customer.id,
      subfunctionId: subfunctionOf(customer, fields as unknown as BlanketWork).id,
    }));
}

const paidBreaks: Readonly<Record<PaidBreakType, PaidBreak>> = {
  N: PaidBreak.None,
  L: PaidBreak.LegalMinimum,
  F: PaidBreak.Full,
};

const grossPay = (terms: Terms) => terms.wage * paidHoursOf(terms);

const total = (group: readonly Negotiation[], value: (terms: Terms) => number, { world }: Call) =>
  mostPay(
    group.map((nego) => offeredTerms(world, nego)),
    value,
  );

function inviteSelf(candidateid: Id, vacancyid: Id, { world }: Call) {
  const [job, candidate] = [find(world.jobs.list, vacancyid), world.candidate(candidateid)];
  show(world, job, candidate, InviteWhy.Manual);
  return { id: world.jobs.of(job, candidate)[0].id };
}

function rejectInvites(ids: readonly Id[], call: Call): void {
  const invited = ids.flatMap((id) => groupOf(id, call).filter(({ status }) => !status));
  turnDown(call.world, invited);
}

function withdraw(id: Id, call: Call): void {
  turnDown(call.world, groupOf(id, call).filter(isApplied));
}

function missing(invite: Id, call: Call) {
  const [first] = groupOf(invite, call);
  return missingFor(first.candidate, first.job, call.world, termsOf(first).at);
}
