import { formatAddressOneLine } from '#core/common/places/address-lines';
import { forOnePerson } from '#core/common/dates/shift-timing';
import { NegoStatus } from '#core/common/work/nego-status';
import { Country } from '#core/common/places/country';
import { PaymentMethod } from '#core/common/work/customer-kinds';
import { Candidate } from '#core/models/candidate';
import type { Customer } from '#core/models/customer';
import type { JobShift } from '#core/models/job-shift';
import type { Job } from '#domain/jobs/job';
import type { JobCandidate } from '#domain/jobs/managed-job';
import { isOpen } from '#customer/shared/applicant/applicant';

/** The people of a job. Their shifts are ticked for the next offer where there is still room and time, and one person can come. */
export function toCandidates(records: readonly JobCandidate[], { paymentmethod }: Customer): Candidate[] {
  return records.map((record) => {
    const candidate = new Candidate(record);
    const shifts = candidate.shifts.map((shift) => {
      const saturated = paymentmethod === PaymentMethod.Credit && shift.selected === shift.wanted;
      return { ...shift, saturated };
    });
    const chosen = forOnePerson(shifts.filter((shift) => isOpen(shift) && !(shift.saturated && awaitsOffer(shift))));
    candidate.shifts = shifts.map((shift) => ({ ...shift, chosen: chosen.includes(shift) }));
    return candidate;
  });
}

const awaitsOffer = ({ negotiationstatus }: JobShift) =>
  negotiationstatus === NegoStatus.Interested || negotiationstatus === NegoStatus.TooLate;

export function addressOf({ street, nr, bus, zip: zipcode, city }: Job, country: string): string {
  return formatAddressOneLine({ street, number: nr, bus, zipcode, city }, country === Country.France);
}

/** Those that the work asks for, by name. */
export function languagesOf(job: Job, { languages }: Customer): string {
  return job.languages.flatMap(({ id }) => languages.find((one) => one.id === id)?.name ?? []).join(', ');
}
