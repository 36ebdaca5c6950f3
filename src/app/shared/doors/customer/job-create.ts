import { CustomerRoutes } from '#core/common/app/customer-routes';
import type { DateValue } from '#core/common/dates/dates';
import type { NegoStatus } from '#core/common/work/nego-status';
import type { Candidate } from '#core/models/candidate';
import type { JobShift } from '#core/models/job-shift';
import { Door, doorTo } from '#core/navigation/door';
import type { Job } from '#domain/jobs/job';
import type { EditFixedFreelanceVacancyInfo } from '#domain/jobs/job-draft';
import type { TimeSlot } from '#domain/time-slots/time-slot';

/** Offers what a customer can create: a job, one like an earlier one, and unless `onlyJobs` an offer and a job day. */
export const createJob = new Door<{ readonly onlyJobs?: boolean; readonly days?: readonly Date[] }>(
  'customer/job-create/menu',
);
export const createJobFromTemplate = new Door('customer/job-create/select-job');
/** A job for people who are already chosen. */
export const createJobFor = new Door<{ readonly candidates: readonly Candidate[] }>('customer/job-create/for');
export const editJob = doorTo(CustomerRoutes.editJob);
export const editShift = new Door<
  {
    readonly jobId: number;
    readonly shiftId: number;
    /** The candidate whose shift it is. */
    readonly negotiation?: { readonly id: number; readonly status: NegoStatus };
    readonly isFromPlanning?: boolean;
  },
  { readonly changed: boolean }
>('customer/job-create/edit-shift');
/** A day of a freelance contract. */
export interface ContractDayHours {
  readonly id: number;
  readonly at: DateValue;
  readonly slots: readonly TimeSlot[];
}
/** Gives the day back once its new hours are sent to the freelancer. A new slot has the id -1. */
export const editContractDay = new Door<
  { readonly contractDay: ContractDayHours },
  { readonly contractDay: ContractDayHours }
>('customer/job-create/edit-contract-day');
export const editFreelanceVacancy = new Door<{
  readonly vacancyId: number;
  /** What the customer may still change. */
  readonly editable: EditFixedFreelanceVacancyInfo['editableFields'];
  /** Says that offers already made stay as they are. */
  readonly hasOffers: boolean;
}>('customer/job-create/edit-vacancy');
/** Freelancers bring the contract that goes on: each has one, with a fee of their own. */
export const prolongJob = new Door<{
  readonly jobId: number;
  readonly candidates: readonly Candidate[];
  readonly freelance?: { readonly subfunctionId: number };
}>('customer/job-create/prolong');
/** Gives hours to the days that a candidate is available, and offers them. */
export const offerAvailableDays = new Door<{
  readonly job: Job;
  readonly shifts: readonly JobShift[];
  readonly candidate: Candidate;
}>('customer/job-create/available-days');
