import type { Clock } from '../clock';

/** A customer asks a candidate when they could work. */
export interface AvailabilityRequest {
  readonly customer: number;
  readonly candidate: number;
  readonly slots: readonly AskedSlot[];
  isAnswered?: boolean;
}

interface AskedSlot {
  readonly id: number;
  /** yyyy-MM-dd */
  readonly at: string;
  /** Minutes from midnight. */
  readonly from: number;
  readonly to: number;
  accepted?: boolean;
}

export const availabilityRequests = (clock: Clock): AvailabilityRequest[] => [
  {
    customer: 2001,
    candidate: 1002,
    slots: [
      { id: 7101, at: clock.day(9), from: 480, to: 720 },
      { id: 7102, at: clock.day(9), from: 1020, to: 1380 },
      { id: 7103, at: clock.day(10), from: 600, to: 960 },
    ],
  },
];
