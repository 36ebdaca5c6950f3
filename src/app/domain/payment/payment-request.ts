import type { JobType } from '#core/common/work/job-kinds';

/** A payment that secures offers. The card's details go out once, with a new card or a prepaid job. */
export interface PaymentRequest {
  readonly customer?: number;
  /** The job ("J12") or, without one, the first negotiation ("N34"). */
  readonly orderid: string;
  /** A card that is known under this name. */
  readonly alias?: string;
  readonly cardno?: string;
  readonly cvc?: string;
  readonly amount?: number;
  readonly custname?: string;
  readonly expiry?: string;
  readonly prepaid: boolean;
  readonly negotiations: readonly { readonly id: number; readonly gross: number }[];
  readonly jobtype: JobType;
  readonly availabilityshifts: readonly unknown[];
}
