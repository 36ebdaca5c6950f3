import { inject, Injectable } from '@angular/core';
import { firstValueFrom } from 'rxjs';
import type { ApiMandateRequest, ApiPaymentType } from '#api/fr/models/bank';
import { Once } from '#core/transport/once';
import { Outdated } from '#core/transport/refusal';
import { optionalReadResult } from '#core/transport/rest-results';
import { CustomersFFAService, FFAPaymentTypeStatus } from '#domain/finance/customers-ffa-service';

/** How long the provider may take to know of a new mandate, in milliseconds. */
const settlingTime = 5 * 60_000;

/** How a customer pays freelancers: one mandate at a time. */
@Injectable({ providedIn: 'root' })
export class Mandates {
  private readonly customersFFAService = inject(CustomersFFAService);
  private readonly once = inject(Once);
  /** By customer. */
  private readonly justMade = new Map<number, { readonly at: number; readonly mandate: ApiPaymentType['mandate'] }>();

  /** Nothing only when the provider says so: whatever else goes wrong rejects. */
  async read(customerId: number): Promise<ApiPaymentType | undefined> {
    const request = this.customersFFAService.getFFACustomerCurrentPaymentType(customerId).pipe(optionalReadResult());
    const paymentType = await firstValueFrom(request, { defaultValue: null });
    const made = this.justMade.get(customerId);
    if (made && !isLive(paymentType?.mandate?.status) && Date.now() < made.at + settlingTime)
      return { ownedBySelf: true, walletAlias: null, ...paymentType, mandate: made.mandate };
    this.justMade.delete(customerId);
    if (!paymentType) return undefined;
    // Without a live mandate money can still be wired.
    const mandate = isGivenUp(paymentType) ? null : paymentType.mandate;
    return mandate || paymentType.walletAlias ? { ...paymentType, mandate } : undefined;
  }

  /** There is only one at a time. A colleague may just have made one for another account. */
  async create(customerId: number, account: ApiMandateRequest): Promise<void> {
    const findIban = async () => {
      const mandate = (await this.read(customerId))?.mandate;
      return isLive(mandate?.status) ? mandate?.bankAccount.iban : undefined;
    };
    const known = await findIban();
    if (known === account.iban) return;
    if (known) throw new Outdated();
    await this.once.change(
      ['mandate', account.iban],
      () => this.customersFFAService.createFFACustomerMandate(customerId, account),
      async () => (await findIban()) === account.iban,
    );
    const bankAccount = { ...account, bic: account.bic ?? '' };
    this.justMade.set(customerId, { at: Date.now(), mandate: { status: FFAPaymentTypeStatus.Created, bankAccount } });
  }

  /** Only what people have read: a colleague may have put another account in its place. */
  async end(customerId: number, { id, mandate }: ApiPaymentType): Promise<void> {
    const now = (await this.read(customerId))?.mandate;
    if (isLive(now?.status) && now?.bankAccount.iban !== mandate?.bankAccount.iban) throw new Outdated();
    this.justMade.delete(customerId);
    await this.once.change(
      ['end of mandate', id],
      () => this.customersFFAService.cancelFFACustomerPaymentType(customerId, id!),
      async () => !isLive((await this.read(customerId))?.mandate?.status),
    );
  }
}

/** Ended by the customer, without a problem to tell of. */
const isGivenUp = ({ mandate }: ApiPaymentType) =>
  mandate?.status === FFAPaymentTypeStatus.Disabled && !mandate.disabledReasonCode;

export const isLive = (status?: FFAPaymentTypeStatus): boolean =>
  status === FFAPaymentTypeStatus.Created || status === FFAPaymentTypeStatus.Active;
