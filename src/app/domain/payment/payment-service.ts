import { Injectable } from '@angular/core';
import type { PaymentMethod } from '#core/common/work/customer-kinds';
import { JobType } from '#core/common/work/job-kinds';
import { PaymentRequests, PaymentURL } from '#core/common/wire/requests/general-requests';
import { BrxService } from '#core/transport/brx-service';
import type { RpcAnswer } from '#core/transport/rpc-answer';
import type { PaymentRequest } from './payment-request';

interface Aliases {
  readonly error?: string;
  readonly paymentMethod: PaymentMethod;
  /** The cards that are known, the last one used last. */
  readonly aliases: readonly { readonly alias: string }[];
}

interface PaymentAnswer {
  readonly error?: string;
  readonly errorDetail?: readonly { readonly code: string; readonly message: string }[];
}

/** How customers pay for offers and for the hours that were worked. */
@Injectable({ providedIn: 'root' })
export class PaymentService extends BrxService {
  getAliases(): Promise<RpcAnswer<Aliases>> {
    return this.post<Aliases>(PaymentURL, PaymentRequests.Customeraliases);
  }

  doPayment(request: PaymentRequest): Promise<RpcAnswer<PaymentAnswer>> {
    const isForAvailability =
      request.jobtype === JobType.Availability || request.jobtype === JobType.AvailabilityWithHours;
    const word = isForAvailability ? PaymentRequests.Blockpaymentavailability : PaymentRequests.Blockpayment;
    return this.post<PaymentAnswer>(PaymentURL, word, request);
  }

  endShift(
    hire: object,
    score: object,
    discounts: readonly number[],
  ): Promise<RpcAnswer<{ readonly hire: { readonly newGross: number } }>> {
    return this.post(PaymentURL, PaymentRequests.Endshift, { hire, score, discounts });
  }
}
