import { dateTimeToDateString } from '#core/common/dates/dates';
import type { Candidate } from '#core/models/candidate';
import type { Job } from './job';

/** What a freelancer gets to see of their contract when it goes on: its new days. */
export function toProlongation({ contract }: Candidate, { shifts }: Readonly<Job>, customerid: number) {
  const contractDays = shifts.map(({ at, parts }) => ({
    at: dateTimeToDateString(at),
    slots: parts.map(({ start: from, stop: to, break: pause }) => ({ from, to, break: pause ?? null })),
  }));
  return {
    customerid,
    contractid: contract!.id,
    createFixedFreelanceDirectOfferContractDaysRequestBody: { contractDays },
  };
}
