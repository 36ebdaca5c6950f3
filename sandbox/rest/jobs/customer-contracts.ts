import type { ApiDayEdit } from '#api/fr/models/freelance-contracts';
import { dateTimeToDateString } from '#core/common/dates/dates';
import type { ShiftPart } from '#core/common/dates/shift-timing';
import { NegoStatus } from '#core/common/work/nego-status';
import { sortSlotsByStart } from '#domain/time-slots/time-slot';
import { termsOf, type Negotiation } from '#sandbox/world/jobs';
import { kilometresTo } from '#sandbox/world/wishes';
import { askForHours, askToCancel, prolong, takeBack } from '#sandbox/world/work/changes';
import type { RestHandlers } from '../handlers';
import { ownVacancy } from './customer-vacancies';
import {
  cancelRequests,
  componentOf,
  componentsOf,
  dayOf,
  daysToCancel,
  ownFreelanceDays,
  toComponent,
  toParts,
  toPendingEdit,
  toSlots,
} from './records';

/** The customer's contracts with freelancers, and what the customer wants to change about them. */
export const customerContracts: RestHandlers = {
  customerContractsGetContractComponents: ({ customerid, from, to }, call) => {
    const [first, last] = [from, to].map((date) => dateTimeToDateString(date));
    const isThen = (nego: Negotiation) => first <= termsOf(nego).at && termsOf(nego).at <= last;
    return call.world.jobs.list
      .filter(({ customer, contract }) => customer.id === Number(customerid) && contract === 'Freelance')
      .flatMap((job) => componentsOf(job, call))
      .filter((group) => group.some(isThen))
      .map(toComponent);
  },
  customerFixedFreelanceVacancyContractComponentFRGetFixedFreelanceContractComponentFromVacancyIdForCustomer: (
    { vacancyid },
    call,
  ) =>
    componentsOf(ownVacancy(vacancyid, call), call).map((group) => {
      const { contractDays = [], contract, ...component } = toComponent(group);
      const [{ candidate, job }] = group;
      const distanceToWork = Math.round(kilometresTo(candidate, job.address, call.world));
      return {
        ...component,
        contract: { ...contract, distanceToWork },
        contractDays: contractDays.map(({ wage: fee, ...day }) => ({ ...day, fee })),
      };
    }),
  customerFixedFreelanceContractComponentsFRGetFixedFreelanceOfferForContractComponent: ({ componentid }, call) =>
    toComponent(componentOf(componentid, call)),

  fixedContractBEExtend: ({ hireid, fixedContractBEExtendRequest: given }, call) =>
    prolong(call.world, dayOf(hireid, call), given?.newEndHourInMinutes ?? 0),

  customerContractDayEditRequestsGetPendingEditRequestsForCustomer: (_, call) =>
    ownFreelanceDays(NegoStatus.ChangeRequest, call).map(({ id }) => ({ contractDayId: id, status: 'Pending' })),
  customerFixedFreelanceContractEditFRGetPendingEditRequest: ({ contractdayid }, call) =>
    toPendingEdit(dayOf(contractdayid, call)),
  customerFixedFreelanceContractEditFRRequestEdit: ({ contractdayid, contractDayEditRequestInput: edit }, call) => {
    const nego = dayOf(contractdayid, call);
    askForHours(call.world, nego, { at: termsOf(nego).at, parts: changeParts(nego, edit ?? {}) });
  },
  customerFixedFreelanceContractEditFRRevokeEditRequest: ({ contractdayid }, call) =>
    takeBack(call.world, dayOf(contractdayid, call)),

  customerContractCancelRequestsFindPendingContractCancelRequestsForCandidate: (_, call) => cancelRequests(call),
  customerFixedFreelanceContractDaysFRRequestCancelFixedFreelanceContractDays: ({ ...given }, call) => {
    const { contractDayIds = [], reason = '' } = given.cancelFixedFreelanceContractDaysRequest ?? {};
    const days = contractDayIds.map((id) => dayOf(id, call));
    askToCancel(call.world, days, reason);
  },
  customerFixedFreelanceContractCancelRequestFRRevokeCancelRequest: ({ cancelrequestid }, call) =>
    daysToCancel(cancelrequestid, call).forEach((day) => takeBack(call.world, day)),
  customerContractNotWorkedInfoGetContractNotWorkedInfoByContractDays: ({ contractdayids }, call) =>
    contractdayids.flatMap((id) => {
      const type = cancellations[dayOf(id, call).status!];
      return type ? [{ type }] : [];
    }),
};

const cancellations: Partial<Record<NegoStatus, string>> = {
  [NegoStatus.CancelledByCustomer]: 'CancelByCustomer',
  [NegoStatus.CancelledByCandidate]: 'CancelByCandidate',
};

function changeParts(nego: Negotiation, edit: ApiDayEdit): ShiftPart[] {
  const { deleteSlots = [], insertSlots = [], updateSlots = [] } = edit;
  const gone = [...deleteSlots, ...updateSlots].map(({ id }) => id);
  const kept = toSlots(termsOf(nego)).filter(({ id }) => !gone.includes(id));
  return toParts(sortSlotsByStart([...kept, ...insertSlots, ...updateSlots]));
}
