import { dateTimeToDateString } from '#core/common/dates/dates';
import type { JobDraft } from './job-draft';

/** What a freelancer gets to see of a contract that goes on: its new days. */
export function toProlongation(draft: JobDraft, customerid: number) {
  const contractDays = draft.job().shifts.map(({ at, parts }) => ({
    at: dateTimeToDateString(at),
    slots: parts.map(({ start: from, stop: to }) => ({ from, to, break: null })),
  }));
  return {
    customerid,
    contractid: draft.contractId()!,
    createFixedFreelanceDirectOfferContractDaysRequestBody: { contractDays },
  };
}
