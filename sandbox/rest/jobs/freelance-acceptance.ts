import { min } from 'date-fns';
import { NegoStatus } from '#core/common/work/nego-status';
import { Refusal } from '#sandbox/refusal';
import { find } from '#sandbox/world/find';
import { startOf, termsOf } from '#sandbox/world/jobs';
import { netPay } from '#sandbox/world/pay';
import { kilometresTo } from '#sandbox/world/wishes';
import { answerCancellation, answerHours, cancel } from '#sandbox/world/work/changes';
import { accept, acceptAtOnce, apply, decline, isInstantFor } from '#sandbox/world/work/offers';
import type { RestHandlers } from '../handlers';
import { toVacancy } from './customer-vacancies';
import {
  addressOf,
  cancelRequests,
  componentOf,
  dayOf,
  daysToCancel,
  groupOf,
  isApplied,
  isOffered,
  toCancelRequest,
  toComponent,
  toPendingEdit,
  toSlots,
  type Group,
} from './records';

/** Freelance work on certain days, as freelancers find, accept and change it. */
export const freelanceAcceptance: RestHandlers = {
  candidateFixedFreelanceVacancyFRGetFixedFreelanceVacancy: ({ vacancyid, candidateid }, call) => {
    const job = find(call.world.jobs.list, vacancyid);
    const candidate = call.world.candidate(candidateid);
    const all = call.world.jobs.of(job, candidate);
    if (!all.length) throw new Refusal('There is no such vacancy.', 404);
    const open = call.world.jobs.openDaysOf(job, candidate);
    const own = open.length ? open : all;
    return {
      ...toVacancy(job, call),
      isInstantContract: isInstantFor(own[0], call.world),
      customerId: job.customer.id,
      distance: Math.round(kilometresTo(call.candidate, job.address, call.world)),
      inviteId: open.find(({ status }) => !status)?.id ?? null,
      applicationId: own.find(isApplied)?.id ?? null,
      minimumDaysToSelectForInstantContract: 1,
      days: own.map((nego) => {
        const terms = termsOf(nego);
        const { id } = nego.shift;
        const status = nego.status ?? (open.length ? undefined : NegoStatus.AutoClosed);
        return { id, at: terms.at, status, wage: netPay(terms), slots: toSlots(terms) };
      }),
    };
  },
  candidateFixedFreelanceInvitesFRApply: ({ inviteid, fixedVacancyApplyOrAcceptRequest: given }, call) =>
    apply(call.world, chosen(groupOf(inviteid, call), given?.vacancyDayIds)),
  candidateFixedFreelanceInvitesFRAccept: ({ inviteid, fixedVacancyApplyOrAcceptRequest: given }, call) =>
    acceptAtOnce(call.world, chosen(groupOf(inviteid, call), given?.vacancyDayIds)),

  candidateFixedFreelanceContractComponentsFRGetFixedFreelanceOfferForContractComponent: ({ componentid }, call) => {
    const group = componentOf(componentid, call);
    const [first] = group;
    const { id, job } = first;
    const ends = group.map((nego) => nego.answerBy ?? startOf(termsOf(nego)));
    return {
      ...toComponent(group),
      offerExpiry: min(ends).toISOString(),
      contract: {
        id,
        customerId: job.customer.id,
        subfunctionId: job.subfunction.id,
        description: job.description,
        dressCode: job.dress,
        distanceToWork: Math.round(kilometresTo(first.candidate, job.address, call.world)),
        wagePerHour: termsOf(first).wage,
        address: addressOf(job),
      },
    };
  },
  candidateFixedFreelanceContractComponentsFRAcceptOfferForFixedFreelanceContractComponent: ({ componentid }, call) =>
    accept(call.world, groupOf(componentid, call).filter(isOffered)),
  candidateFixedFreelanceContractComponentsFRDeclineOfferForFixedFreelanceContractComponent: ({ componentid }, call) =>
    decline(call.world, groupOf(componentid, call).filter(isOffered)),

  candidateFixedFreelanceContractEditFRGetPendingEditRequest: ({ contractdayid }, call) =>
    toPendingEdit(dayOf(contractdayid, call)),
  candidateFixedFreelanceContractEditFRAcceptEditRequest: ({ contractdayid }, call) =>
    answerHours(call.world, dayOf(contractdayid, call), true),
  candidateFixedFreelanceContractEditFRDeclineEditRequest: ({ contractdayid }, call) =>
    answerHours(call.world, dayOf(contractdayid, call), false),

  candidateContractCancelRequestsFindPendingContractCancelRequestsForCandidate: (_, call) => cancelRequests(call),
  candidateContractCancelRequestsFindContractCancelRequest: ({ cancelrequestid }, call) =>
    toCancelRequest(daysToCancel(cancelrequestid, call)),
  candidateFixedFreelanceContractCancelRequestFRAcceptCancelRequest: ({ cancelrequestid }, call) =>
    daysToCancel(cancelrequestid, call).forEach((day) => answerCancellation(call.world, day, true)),
  candidateFixedFreelanceContractCancelRequestFRDeclineCancelRequest: ({ cancelrequestid }, call) =>
    daysToCancel(cancelrequestid, call).forEach((day) => answerCancellation(call.world, day, false)),
  candidateFixedFreelanceContractDaysFRCancelFixedFreelanceContractDays: ({ ...given }, call) => {
    const { contractDayIds = [], reason = '' } = given.cancelFixedFreelanceContractDaysRequest ?? {};
    const days = contractDayIds.map((id) => dayOf(id, call));
    cancel(call.world, days, reason);
  },
};

const chosen = (group: Group, days: readonly number[] | undefined) =>
  group.filter(({ shift, status }) => (days ? days.includes(shift.id) : !status));
