import { Component } from '@angular/core';
import { PaymentMethod } from '#core/common/work/customer-kinds';
import { JobType } from '#core/common/work/job-kinds';
import { NegoStatus } from '#core/common/work/nego-status';
import { quietly } from '#core/errors/quietly';
import { Candidate } from '#core/models/candidate';
import { inputOf } from '#core/navigation/door';
import { look } from '#core/transport/once';
import { Outdated, succeed } from '#core/transport/refusal';
import type { OfferShift } from '#domain/jobs/managed-job';
import { offerShifts } from '#shared/doors/customer/payment';
import { toPaymentRequest } from '../card/to-payment-request';
import { findChanged, isOut } from '../offered-people';
import { CustomerPaymentPageBase, type SentOffer } from './customer-payment-page-base';
import { PaymentScreen } from './payment-screen';

/** An offer to people who are known to the job already: they showed interest, or had an offer that expired. */
@Component({
  selector: 'brx-customer-payment-with-negos',
  imports: [PaymentScreen],
  template: '<brx-payment-screen [page]="this" />',
})
export class CustomerPaymentWithNegosComponent extends CustomerPaymentPageBase {
  override readonly screenName = 'Customer-payment-with-negos';
  override readonly route = 'customer/payment/withnegos';
  private readonly given = inputOf(offerShifts);
  protected override readonly origin = this.given?.origin;
  protected override readonly isResend = !!this.given?.resendTo;
  protected override readonly candHighlightStatus = this.given?.candHighlightStatus;

  protected override async brxGetData(): Promise<void> {
    if (!this.given?.id.length) return this.backToOpener();
    // A card that is being typed stays.
    if (this.loaded()) return;
    const { id, chosen } = this.given;
    const [{ paymentMethod, aliases, shift }, days] = await Promise.all([
      this.ctrl.getReservePaymentScreen(id),
      quietly(Promise.all(chosen.map((one) => this.ctrl.jService.getNegoCandDetail(one).then(succeed)))),
    ]);
    this.getContracts.set(!!days?.every(({ candidate }) => new Candidate(candidate).sendinstantcontract));
    const isChosen = (one: number | undefined) => id.length === 1 || this.isResend || chosen.includes(one!);
    this.shifts.set(
      shift.map((one) => ({ ...one, selected: false, chosen: isChosen(one.id) || isChosen(one.negotiation) })),
    );
    this.prepaid.set(paymentMethod === PaymentMethod.Credit && this.isPaid() && !this.isResend);
    this.aliases.set(aliases.map(({ alias }) => alias));
    this.alias.set(this.aliases().at(-1) ?? '');
  }

  protected override async send(): Promise<SentOffer> {
    const negotiations = this.selectedShifts().map(({ negotiation }) => negotiation);
    const now = quietly(look(() => this.ctrl.getShiftsDetail(negotiations)));
    await this.once.create({
      content: ['offer', negotiations[0]],
      details: negotiations,
      send: async () => {
        this.demandSameTerms(await now);
        if (this.isResend) succeed(await this.ctrl.jService.resendOffer(negotiations));
        else await this.ctrl.doBlockPayment(this.toRequest());
      },
      find: async () => {
        const details = await Promise.all(negotiations.map((id) => this.ctrl.jService.getNegoCandDetail(id)));
        const offered = negotiations.filter((_, index) => {
          const { status } = succeed(details[index]).candidate;
          // The answer may be no. Who gets another offer may have said so before.
          return isOut(status) || (status === NegoStatus.Declined && !this.isResend);
        });
        // A colleague may have made an offer for some of them.
        return offered.map((id) => ({ id, isOther: offered.length < negotiations.length }));
      },
    });
    return { negotiations, jobId: this.jobId };
  }

  /** A colleague may have changed the job since. The request names only whom it is for. */
  private demandSameTerms(now: readonly OfferShift[] = []): void {
    const changed = findChanged(this.shifts(), now);
    if (!changed) return;
    this.shifts.set(changed);
    throw new Outdated();
  }

  private get jobId(): number | undefined {
    return this.given?.jobId ?? this.shifts()[0].job;
  }

  private toRequest() {
    const { jobType, newShifts = [] } = this.given!;
    const payment = { customer: this.activeUser.id, alias: this.alias(), card: this.card() };
    return toPaymentRequest(
      this.shifts(),
      jobType === JobType.AvailabilityWithHours ? newShifts : [],
      this.prepaid() ? payment : undefined,
    );
  }
}
