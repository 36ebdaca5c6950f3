import type { HiresCandHighlightStatus } from '#core/common/work/candidate-kinds';
import type { JobType } from '#core/common/work/job-kinds';
import type { CustomerPage } from '#core/common/app/navigation-kinds';
import type { Candidate } from '#core/models/candidate';
import type { JobShift } from '#core/models/job-shift';
import type { Shift } from '#core/models/shift';
import { Door } from '#core/navigation/door';
import type { OfferShift } from '#domain/jobs/managed-job';
import type { FixedFreelanceJob } from '#domain/vacancies/freelance/fixed-freelance-job';

/** An offer on shifts for which people have shown interest. */
export const offerShifts = new Door<{
  /** Negotiations, and which of them are ticked. */
  readonly id: readonly number[];
  readonly chosen: readonly number[];
  readonly selectable: boolean;
  readonly jobType: JobType;
  readonly origin?: CustomerPage;
  readonly jobId?: number;
  readonly candHighlightStatus?: HiresCandHighlightStatus;
  readonly newShifts?: readonly Shift[];
  /** The offer expired and is made once more. */
  readonly resendTo?: Candidate;
}>('customer/payment/withnegos');

/** An offer to people of the pool. Without negotiations it is about the job in `JobDraft`. */
export const offerToFavorites = new Door<{
  readonly id: readonly number[];
  readonly favorites: readonly number[];
  readonly origin: CustomerPage;
  readonly jobId: number;
  /** A job for freelancers that exists only once one of them has an offer. */
  readonly freelanceJob?: FixedFreelanceJob;
}>('customer/job-create/favorite-overview-page');

/** The last page of an offer that makes its job. */
export const confirmOffer = new Door<{
  readonly shifts: readonly OfferShift[];
  readonly origin?: CustomerPage;
}>('customer/payment/withoutnegos');

export const offerFreelance = new Door<{
  readonly currentFlow: 'makeoffer' | 'resendoffer' | 'prolong' | 'directoffer';
  readonly applicationId?: number;
  readonly componentId?: number;
  readonly selectedDaysId?: readonly number[];
  /** Those of one applicant, or of everybody who was chosen. */
  readonly candidate?: Candidate;
  readonly shifts?: readonly JobShift[];
  readonly offered?: readonly OfferShift[];
  readonly freelanceJob?: FixedFreelanceJob;
  readonly jobId?: number;
  readonly origin?: CustomerPage;
}>('customer/payment/freelance');

/** A contract over a period for the people and the period in `JobDraft`. */
export const offerBlanketContract = new Door('customer/payment/blanket');
