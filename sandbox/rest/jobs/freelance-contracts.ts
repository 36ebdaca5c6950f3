import type { ApiCandidateContractDay } from '../../../src/app/api/core/models/contracts';
import type { ApiSlot } from '../../../src/app/api/core/models/shared';
import type { ApiDayEdit } from '../../../src/app/api/fr/models/freelance-contracts';
import { dateTimeToDateString } from '../../../src/app/core/common/dates';
import { HireStatus } from '../../../src/app/core/common/hire-status';
import { NegoStatus } from '../../../src/app/core/common/nego-status';
import type { ShiftPart } from '../../../src/app/domain/jobs/shift';
import { isSameSlot, sortSlotsByStart } from '../../../src/app/domain/time-slots/time-slot';
import type { Call } from '../../call';
import { Refusal } from '../../refusal';
import type { Negotiation } from '../../world/jobs';
import type { RestHandlers } from '../handlers';
import { contractTypeOf, groupOf, toSlots } from './records';

type Id = number | string;

const valid = { isValid: true, validationMessages: [] };

/** The days of freelance contracts: changed, called off, prolonged and worked. */
export const freelanceContracts: RestHandlers = {
  customerFixedFreelanceContractComponentsFRRevokeFixedFreelanceOffer: ({ componentid }, call) => {
    for (const nego of groupOf(componentid, call)) call.world.jobs.move(nego, NegoStatus.Rejected);
  },
  customerFixedFreelanceContractComponentsFRResendFixedFreelanceOffer: (
    { componentid, resendFixedFreelanceOfferBody: given },
    call,
  ) => {
    const group = groupOf(componentid, call);
    const chosen = group.filter(({ id }) => !given || given.contractDays.includes(id));
    for (const nego of chosen) call.world.jobs.move(nego, NegoStatus.Offered);
    return { contractComponentId: group[0].id };
  },
  customerFixedFreelanceContractsCreatorFRValidateProlong: () => valid,
  customerFixedFreelanceContractsCreatorFRProlongFixedFreelanceContract: (
    { contractid, createFixedFreelanceDirectOfferContractDaysRequestBody: given },
    call,
  ) => {
    const [{ job, candidate }] = groupOf(contractid, call);
    const shifts = (given?.contractDays ?? []).map(({ at, slots }) => ({
      at: dateTimeToDateString(at),
      parts: toParts(slots),
      nr: 1,
    }));
    const [first] = call.world.jobs.offer(call.world.jobs.create({ ...job, shifts }), [candidate]);
    return { contractComponentId: first?.id };
  },

  customerContractDayEditRequestsGetPendingEditRequestsForCustomer: (_, call) =>
    own(call, NegoStatus.ChangeRequest).map(({ id }) => ({ contractDayId: id, status: 'Pending' })),
  customerFixedFreelanceContractEditFRRequestEdit: ({ contractdayid, contractDayEditRequestInput: edit }, call) => {
    const nego = day(contractdayid, call);
    nego.change = { at: nego.shift.at, parts: changeParts(nego, edit ?? {}), reason: '' };
    call.world.jobs.move(nego, NegoStatus.ChangeRequest);
  },
  customerFixedFreelanceContractEditFRRevokeEditRequest: ({ contractdayid }, call) =>
    settle(contractdayid, false, call),
  candidateFixedFreelanceContractEditFRAcceptEditRequest: ({ contractdayid }, call) =>
    settle(contractdayid, true, call),
  candidateFixedFreelanceContractEditFRDeclineEditRequest: ({ contractdayid }, call) =>
    settle(contractdayid, false, call),
  candidateFixedFreelanceContractEditFRGetPendingEditRequest: ({ contractdayid }, call) => {
    const nego = day(contractdayid, call);
    if (!nego.change) throw new Refusal('There is no change to answer.', 404);
    return {
      candidateId: nego.candidate.id,
      customerId: nego.job.customer.id,
      contractDayId: nego.id,
      requestedOn: nego.since.toISOString(),
      status: 'Pending',
      slots: changesOf(toSlots(nego.shift), toSlots(nego.change)),
    };
  },

  customerFixedFreelanceContractDaysFRRequestCancelFixedFreelanceContractDays: ({ ...given }, call) => {
    const { contractDayIds = [], reason = '' } = given.cancelFixedFreelanceContractDaysRequest ?? {};
    for (const nego of contractDayIds.map((id) => day(id, call))) {
      nego.cancellation = { reason, isSettled: true };
      call.world.jobs.move(nego, NegoStatus.CancelRequest);
    }
  },
  candidateFixedFreelanceContractDaysFRCancelFixedFreelanceContractDays: ({ ...given }, call) => {
    const { contractDayIds = [], reason = '' } = given.cancelFixedFreelanceContractDaysRequest ?? {};
    for (const id of contractDayIds) call.world.jobs.cancel(day(id, call), NegoStatus.CancelledByCandidate, reason);
  },
  customerContractCancelRequestsFindPendingContractCancelRequestsForCandidate: (_, call) =>
    own(call, NegoStatus.CancelRequest).map(toCancelRequest),
  candidateContractCancelRequestsFindPendingContractCancelRequestsForCandidate: (_, call) =>
    own(call, NegoStatus.CancelRequest).map(toCancelRequest),
  candidateContractCancelRequestsFindContractCancelRequest: ({ cancelrequestid }, call) =>
    toCancelRequest(day(cancelrequestid, call)),
  candidateFixedFreelanceContractCancelRequestFRAcceptCancelRequest: ({ cancelrequestid }, call) => {
    const nego = day(cancelrequestid, call);
    call.world.jobs.cancel(nego, NegoStatus.CancelledByCustomer, nego.cancellation?.reason ?? '');
  },
  candidateFixedFreelanceContractCancelRequestFRDeclineCancelRequest: ({ cancelrequestid }, call) =>
    call.world.jobs.move(day(cancelrequestid, call), NegoStatus.Accepted),
  customerFixedFreelanceContractCancelRequestFRRevokeCancelRequest: ({ cancelrequestid }, call) =>
    call.world.jobs.move(day(cancelrequestid, call), NegoStatus.Accepted),

  candidateContractDaysGetContractDays: (_, call) =>
    call.world.jobs
      .ofCandidate(call.candidate)
      .filter(
        ({ job, hire, shift }) => job.contract === 'Freelance' && isToConfirm(hire) && call.world.jobs.isOver(shift),
      )
      .map((nego) => toCandidateDay(nego, call)),
  candidateContractDaysGetContractDay: ({ contractdayid }, call) => toCandidateDay(day(contractdayid, call), call),
  candidateContractDaysConfirm: ({ contractdayid }, call) => confirm(contractdayid, undefined, call),
  candidateContractDaysConfirmAndChange: ({ contractdayid, contractDayConfirmAndChangeRequest: given }, call) =>
    confirm(contractdayid, given?.slots, call),
  candidateContractDaysNotWorked: ({ contractdayid }, call) => {
    hireOf(day(contractdayid, call)).status = HireStatus.Absent;
  },
  customerContractNotWorkedInfoGetContractNotWorkedInfoByContractDays: () => [],
};

const day = (id: Id, call: Call): Negotiation => groupOf(id, call).find((nego) => nego.id === Number(id))!;

const own = ({ person, world }: Call, status: NegoStatus) =>
  world.jobs.negotiations.filter(
    (nego) =>
      nego.status === status &&
      nego.job.contract === 'Freelance' &&
      (nego.candidate === person || nego.job.customer === person),
  );

const toParts = (slots: readonly ApiSlot[]): ShiftPart[] =>
  slots.map(({ from, to, break: pause }) => ({ start: from, stop: to, break: pause }));

function changeParts({ shift }: Negotiation, edit: ApiDayEdit): ShiftPart[] {
  const { deleteSlots = [], insertSlots = [], updateSlots = [] } = edit;
  const gone = [...deleteSlots, ...updateSlots].map(({ id }) => id);
  const kept = toSlots(shift).filter(({ id }) => !gone.includes(id));
  return toParts(sortSlotsByStart([...kept, ...insertSlots, ...updateSlots]));
}

/** What becomes of each slot of a day, and what comes in. */
function changesOf(before: readonly ApiSlot[], after: readonly ApiSlot[]) {
  const isIn = (slots: readonly ApiSlot[], slot: ApiSlot) => slots.some((other) => isSameSlot(slot, other));
  return [
    ...before.map(({ id, ...slot }) => ({ ...slot, slotId: id, type: isIn(after, slot) ? 'Unchanged' : 'Delete' })),
    ...after.filter((slot) => !isIn(before, slot)).map((slot) => ({ ...slot, slotId: null, type: 'Insert' })),
  ];
}

function settle(id: Id, isAgreed: boolean, call: Call): void {
  const nego = day(id, call);
  if (isAgreed && nego.change) nego.shift.parts = nego.change.parts;
  nego.change = undefined;
  call.world.jobs.move(nego, NegoStatus.Accepted);
}

function toCancelRequest({ id, job, candidate }: Negotiation) {
  return { id, candidateId: candidate.id, customerId: job.customer.id, contractId: id, contractDayIds: [id] };
}

const isToConfirm = (hire: Negotiation['hire']) => hire?.status === HireStatus.GrossBlocked;

function hireOf({ hire }: Negotiation) {
  if (!hire) throw new Refusal('There is no contract for this day.', 404);
  return hire;
}

function confirm(id: Id, slots: readonly ApiSlot[] | undefined, call: Call): void {
  const hire = hireOf(day(id, call));
  hire.status = HireStatus.ConfirmedByCandidate;
  if (slots) hire.worked = toParts(slots);
}

function toCandidateDay(nego: Negotiation, call: Call): ApiCandidateContractDay {
  const { id, job, shift, candidate } = nego;
  return {
    customerId: job.customer.id,
    contractId: call.world.jobs.of(job, candidate)[0].id,
    contractType: contractTypeOf(job),
    subfunctionId: job.subfunction.id,
    title: job.title,
    day: { id, at: shift.at, slots: toSlots(shift) },
  };
}
