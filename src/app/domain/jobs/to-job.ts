import { isPastDay } from '#core/common/dates/dates';
import type { Customer } from '#core/models/customer';
import { Job } from './job';
import type { ManagedJob } from './managed-job';

/** The job as its customer manages it. It keeps the address of its record: the customer may have several. */
export function toJob(record: ManagedJob, customer: Customer): Job {
  const job = new Job(record).fromYN();
  job.setCustomer(customer);
  job.languages = job.languages.filter(({ selected }) => selected);
  job.pastday = !!job.shifts.length && isPastDay(job.shifts[0].at);
  job.isProlongJob = !!job.possibletill && new Date(job.possibletill) > new Date();
  return job;
}
