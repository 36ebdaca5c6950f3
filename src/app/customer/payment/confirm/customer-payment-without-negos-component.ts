import { Component, computed, inject } from '@angular/core';
import { AppEvent } from '../../../core/common/app-event';
import { JobType } from '../../../core/common/job-kinds';
import { EventService } from '../../../core/events/event-service';
import { BrxAlertService } from '../../../core/navigation/brx-alert-service';
import { inputOf } from '../../../core/navigation/door';
import { type Refusal, succeed } from '../../../core/transport/refusal';
import type { RpcAnswer } from '../../../core/transport/rpc-answer';
import { AvailabilityJobService } from '../../../domain/jobs/availability-job-service';
import { contentOf } from '../../../domain/jobs/job-content';
import { JobDraft } from '../../../domain/jobs/job-draft';
import { confirmOffer } from '../../../shared/doors/customer/payment';
import { CustomerPaymentPageBase, type SentOffer } from './customer-payment-page-base';
import { OfferRefusals } from './offer-refusals';
import { PaymentScreen } from './payment-screen';

/** An offer to people whom the customer has chosen for a job of their own. It makes the job as well. */
@Component({
  selector: 'brx-customer-payment-without-negos',
  imports: [PaymentScreen],
  template: '<brx-payment-screen [page]="this" />',
})
export class CustomerPaymentWithoutNegosComponent extends CustomerPaymentPageBase {
  override readonly screenName = 'Customer-payment-without-negos';
  override readonly route = 'customer/payment/withoutnegos';
  private readonly alerts = inject(BrxAlertService);
  private readonly availabilityJobService = inject(AvailabilityJobService);
  private readonly draft = inject(JobDraft);
  private readonly events = inject(EventService);
  private readonly refusals = inject(OfferRefusals);
  private readonly given = inputOf(confirmOffer);
  protected override readonly origin = this.given?.origin;
  private readonly favIds = computed(() => this.people().map(({ id }) => id));

  protected override async brxGetData(): Promise<void> {
    if (!this.given || !this.draft.job().shifts.length) return this.goRoot();
    if (!this.loaded()) this.shifts.set(this.given.shifts);
  }

  protected override async send(): Promise<SentOffer> {
    const { result } = succeed(await this.createOffer());
    if (this.draft.job().id < 0) this.events.publish(AppEvent.customerJobCreate);
    return { negotiations: result?.negotiations.map(({ id }) => id) ?? [] };
  }

  private createOffer(): Promise<
    RpcAnswer<{ readonly result?: { readonly negotiations: readonly { id: number }[] } }>
  > {
    const job = this.draft.job();
    const ids = this.favIds();
    if (job.type === JobType.AvailabilityWithHours)
      return this.availabilityJobService.createOffer(job.id, ids[0], job.shifts);
    return job.id < 0 ? this.ctrl.jService.createJobAndOffer(job, ids) : this.ctrl.jService.createOffer(job, ids);
  }

  /** The answer to a new job got lost, but the job may be there. */
  protected override async findSent(): Promise<SentOffer | undefined> {
    const job = this.draft.job();
    if (job.id >= 0) return undefined;
    const [last] = (await this.ctrl.jService.getLastJobs(1, this.ctrl.customer)) ?? [];
    return last && contentOf(last) === contentOf(job) ? { negotiations: [] } : undefined;
  }

  /** Whoever can't have the offer leaves it, so that the next press reaches the others. */
  protected override async refused(refusal: Refusal): Promise<void> {
    const { alert, candidates } = this.refusals.explain(refusal, this.people());
    const others = this.shifts().filter(({ candid }) => !candidates.includes(candid));
    const isPartly = candidates.length > 0 && others.length > 0;
    await this.alerts.alertOk(
      isPartly ? { ...alert, message: `${alert.message}<br/><br/>${this._('payment.others')}` } : alert,
    );
    if (isPartly) this.shifts.set(others);
  }
}
