import type { WorkScheduleDay } from '#shared/work/schedule/work-schedule-days';

/** A day of a freelancer's contract. */
export interface FixedFreelancePlanningCard {
  readonly customerName: string;
  readonly contractComponentId: number;
  readonly day: WorkScheduleDay & { readonly wage: number };
  readonly subfunctionName: string;
  /** The customer has asked to call it off. */
  readonly isToCancel?: boolean;
  readonly customerPictureUrl?: string;
}
