import type { ShiftPart } from '#core/common/dates/shift-timing';
import type { HireStatus } from '#core/common/work/hire-status';

/** How the customer ends somebody's day. */
export interface Hire {
  readonly id: number;
  readonly negotiation: number;
  readonly status: HireStatus;
  readonly at: Date;
  readonly parts: readonly ShiftPart[];
  readonly newparts: readonly ShiftPart[];
  readonly hasbreak: boolean;
  /** Whether the customer has corrected the hours. */
  readonly overtime: boolean;
  readonly paidbreak: string;
  /** "U" did not come, "L" both sides knew of it. */
  readonly absentreason: string;
  /** "N" passenger, "D" driver, "T" hours in the cold. */
  readonly extratype: string;
  readonly extraone: number;
  readonly extratwo: number;
  readonly extrathree: number;
  readonly mealvouchermeals: boolean;
  readonly mealvoucheramount: number;
  readonly tip: number;
  readonly identityvalidated: string;
  readonly needreview: boolean;
  readonly minshift: number;
  readonly minbreak: number;
  readonly mincombinedshift: number;
  readonly maxhoursallowed: number;
  readonly headstart: number;
  readonly nocompliance?: unknown;
  /** Older apps had the customer type it. */
  readonly password: '';
  readonly istopper?: boolean;
  readonly banlink?: boolean;
}
