import type { CandHighlightType } from '../../../core/common/candidate-kinds';
import type { JobType } from '../../../core/common/job-kinds';
import type { CustomerPage } from '../../../core/common/navigation-kinds';
import type { Candidate } from '../../../core/models/candidate';
import { Door } from '../../../core/navigation/door';
import type { Shift } from '../../../domain/jobs/shift';

/** An offer on shifts for which people have shown interest. */
export const offerShifts = new Door<{
  /** Negotiations, and which of them are ticked. */
  readonly id: readonly number[];
  readonly chosen: readonly number[];
  readonly selectable: boolean;
  readonly jobType: JobType;
  readonly origin?: CustomerPage;
  readonly jobId?: number;
  readonly candHighlightStatus?: CandHighlightType;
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
}>('customer/job-create/favorite-overview-page');

export const offerFreelance = new Door<{
  readonly currentFlow: 'makeoffer' | 'resendoffer';
  readonly applicationId?: number;
  readonly componentId?: number;
  readonly selectedDaysId: readonly number[];
  readonly shifts: readonly Shift[];
  readonly origin?: CustomerPage;
}>('customer/payment/freelance');

/** A contract over a period for the people and the period in `JobDraft`. */
export const offerBlanketContract = new Door('customer/payment/blanket');
