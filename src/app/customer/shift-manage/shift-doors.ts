import type { ShiftPart } from '#core/common/dates/shift-timing';
import type { HireStatus } from '#core/common/work/hire-status';
import type { Candidate } from '#core/models/candidate';
import { Door } from '#core/navigation/door';
import type { ShiftManageShift } from '#domain/jobs/hours-to-confirm';
import type { Hire } from './confirm-hours/hire';

/** Whom to ask once more, or whose hours to confirm. */
export const shiftCandidates = new Door<{
  readonly candidates: readonly Candidate[];
  readonly jobId: number;
  readonly type: 'prolong' | 'feedback';
  readonly freelance?: { readonly subfunctionId: number };
}>('customer/shift-manage/candidates');

/** The page behind `confirmHours`. The door hands the hours over; a reload reads them anew. */
export const hoursToConfirm = new Door<{
  readonly negotiationId: number;
  readonly fromHome?: boolean;
  readonly detail?: { readonly shift: ShiftManageShift; readonly checkins: readonly object[] };
}>('customer/shift-manage/confirm-hours?negotiationId');

/** What both sides think of each other. */
export const feedbackOverview = new Door<{
  readonly negotiation: number;
  readonly candid: number;
  /** The shift. */
  readonly id: number;
  readonly parts?: readonly ShiftPart[];
  readonly hirestatus?: HireStatus;
}>('customer/shift-manage/feedback-overview?negotiation&candid&id&hirestatus');

/** Stars for somebody who has worked. If the hours are still open, they are sent with them. */
export const feedbackRating = new Door<{
  readonly shift: ShiftManageShift;
  readonly hire?: Hire;
  readonly idValidationNeeded?: boolean;
  readonly discountIds?: readonly number[];
  readonly toPay?: number;
  readonly fromHome?: boolean;
}>('customer/shift-manage/feedback-rating');
