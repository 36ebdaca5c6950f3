import { inject, Injectable } from '@angular/core';
import { firstValueFrom } from 'rxjs';
import type { ApiMandateRequest, ApiPaymentType } from '../../../../api/fr/models/bank';
import { optionalReadResult } from '../../../../core/transport/rest-results';
import { CustomersFFAService, FFAPaymentTypeStatus } from '../../../../domain/finance/customers-ffa-service';

/** How a customer pays freelancers: one mandate at a time. */
@Injectable({ providedIn: 'root' })
export class Mandates {
  private readonly customersFFAService = inject(CustomersFFAService);

  /** Nothing only when the provider says so: whatever else goes wrong rejects. */
  async read(customerId: number): Promise<ApiPaymentType | undefined> {
    const request = this.customersFFAService.getFFACustomerCurrentPaymentType(customerId).pipe(optionalReadResult());
    const paymentType = await firstValueFrom(request, { defaultValue: null });
    const isKnown = paymentType?.mandate || paymentType?.walletAlias;
    return isKnown && !isGivenUp(paymentType) ? paymentType : undefined;
  }

  /** The answer to an earlier try may have got lost, so a mandate that is already there counts. */
  async create(customerId: number, mandate: ApiMandateRequest): Promise<void> {
    const existing = (await this.read(customerId))?.mandate;
    if (existing && isLive(existing.status)) return;
    const request = this.customersFFAService.createFFACustomerMandate(customerId, mandate);
    await firstValueFrom(request, { defaultValue: undefined });
  }
}

/** Ended by the customer, without a problem to tell of. */
const isGivenUp = ({ mandate }: ApiPaymentType) =>
  mandate?.status === FFAPaymentTypeStatus.Disabled && !mandate.disabledReasonCode;

export const isLive = (status: FFAPaymentTypeStatus): boolean =>
  status === FFAPaymentTypeStatus.Created || status === FFAPaymentTypeStatus.Active;
