import { Component, computed, inject } from '@angular/core';
import { isNewPrice } from '#core/common/money/new-price';
import { AppEvent } from '#core/common/app/app-event';
import { dateTimeToDateString } from '#core/common/dates/dates';
import { isSameTiming } from '#core/common/dates/shift-timing';
import { copyWith } from '#core/common/values/values';
import { favoriteTypes } from '#core/common/work/candidate-type';
import { JobType } from '#core/common/work/job-kinds';
import { quietly } from '#core/errors/quietly';
import { EventService } from '#core/events/event-service';
import { BrxAlertService } from '#core/navigation/brx-alert-service';
import { inputOf } from '#core/navigation/door';
import { look } from '#core/transport/once';
import { Outdated, Refusal, succeed } from '#core/transport/refusal';
import type { RpcAnswer } from '#core/transport/rpc-answer';
import { AvailabilityJobService } from '#domain/jobs/availability-job-service';
import type { JobValidation } from '#domain/jobs/cust-job-service';
import type { Job } from '#domain/jobs/job';
import { contentOf, detailsOf } from '#domain/jobs/job-content';
import { JobDraft } from '#domain/jobs/job-draft';
import { PoolController } from '#domain/pool/pool-controller';
import { confirmOffer } from '#shared/doors/customer/payment';
import { RequiredCertificates } from '#customer/shared/certificates/required-certificates';
import { isOut } from '../offered-people';
import { CustomerPaymentPageBase, type SentOffer } from './customer-payment-page-base';
import { OfferRefusals } from './offer-refusals';
import { PaymentScreen } from './payment-screen';

interface FoundOffer extends SentOffer {
  readonly id: number;
}

/** An offer to people whom the customer has chosen for a job of their own. */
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
  private readonly certificates = inject(RequiredCertificates);
  private readonly draft = inject(JobDraft);
  private readonly events = inject(EventService);
  private readonly pool = inject(PoolController);
  private readonly refusals = inject(OfferRefusals);
  private readonly given = inputOf(confirmOffer);
  protected override readonly origin = this.given?.origin;
  private readonly favIds = computed(() => this.people().map(({ id }) => id));

  protected override async brxGetData(): Promise<void> {
    if (!this.given || !this.draft.job().shifts.length) return this.backToOpener();
    if (this.loaded()) return;
    this.shifts.set(this.given.shifts);
    const areFavorites = this.given.shifts.every(({ favoritetype }) => favoriteTypes.includes(favoritetype));
    this.getContracts.set(
      areFavorites && (await this.needNoAnswer()) && (await this.areFree()) && (await this.areQualified()),
    );
  }

  /** Others are asked first. */
  private async areFree(): Promise<boolean> {
    const match = await quietly(this.ctrl.jService.matchJobParams(this.draft.job()).then(succeed));
    const free = match?.favorites.filter(({ shifts }) => Object.values(shifts).every(({ reason }) => !reason));
    return this.favIds().every((id) => free?.some((one) => one.id === id));
  }

  /** A contract waits for the certificates that the work asks for. */
  private async areQualified(): Promise<boolean> {
    const { subfunction } = this.draft.job();
    const checks = this.favIds().map((id) => this.certificates.areApproved(id, subfunction));
    return !!(await quietly(Promise.all(checks)))?.every(Boolean);
  }

  /** As the customer has set for the whole pool, or for each of these favourites. */
  private async needNoAnswer(): Promise<boolean> {
    if (this.ctrl.customer.instantcontract) return true;
    const people = await quietly(Promise.all(this.favIds().map((id) => this.pool.readFavorite(id))));
    return !!people?.every(({ sendinstantcontract }) => sendinstantcontract);
  }

  /** It makes the job as well, unless people have only said on which days they can come. */
  protected override async send(): Promise<SentOffer> {
    const ids = this.favIds();
    const draft = this.draft.job();
    const isNew = draft.id < 0;
    const job = isNew ? withPlacesFor(ids.length, draft) : draft;
    const now = isNew ? quietly(look(() => this.ctrl.jService.jobValidation(job, ids).then(succeed))) : undefined;
    const sent = await this.once.create({
      content: isNew ? contentOf(job) : [job.id, contentOf(job)],
      people: ids,
      details: [isNew && detailsOf(job), ids],
      send: async () => {
        this.demandSamePrices((await now)?.candidates);
        const { result } = succeed(await this.createOffer(job, ids));
        return { negotiations: result?.negotiations.map(({ id }) => id) ?? [] };
      },
      find: () => (isNew ? this.findJobs(job, ids) : this.findOffers(job, ids)),
    });
    if (isNew) this.events.publish(AppEvent.customerJobCreate);
    return sent;
  }

  private createOffer(
    job: Readonly<Job>,
    ids: readonly number[],
  ): Promise<RpcAnswer<{ readonly result?: { readonly negotiations: readonly { id: number }[] } }>> {
    if (job.type === JobType.AvailabilityWithHours)
      return this.availabilityJobService.createOffer(job.id, ids[0], job.shifts);
    return job.id < 0 ? this.ctrl.jService.createJobAndOffer(job, ids) : this.ctrl.jService.createOffer(job, ids);
  }

  /** They go by what was agreed with each favourite, which a colleague may have changed since. */
  private demandSamePrices(candidates: JobValidation['candidates'] = []): void {
    const shifts = this.shifts().map((one) => {
      const now = candidates.find(({ id, shift }) => id === one.candid && isSameTiming(shift, one));
      return now && isNewPrice(now.gross, one.gross) ? { ...one, gross: now.gross, codes: now.shift.codes } : one;
    });
    if (shifts.every((one, index) => one === this.shifts()[index])) return;
    this.shifts.set(shifts);
    throw new Outdated('trouble.newPrice');
  }

  private async findJobs(job: Readonly<Job>, ids: readonly number[]): Promise<readonly FoundOffer[]> {
    const { jService, customer } = this.ctrl;
    const same = await jService.findSameOffers(job, customer, ids);
    return Promise.all(
      same.map(async ({ id }) => ({ id, negotiations: await this.findNegotiations({ id, shifts: job.shifts }, ids) })),
    );
  }

  private async findOffers(job: Readonly<Job>, ids: readonly number[]): Promise<readonly FoundOffer[]> {
    const negotiations = await this.findNegotiations(job, ids, JobType.Availability);
    return negotiations.length ? [{ id: Math.max(...negotiations), negotiations }] : [];
  }

  /** What went out to these people for these days. */
  private async findNegotiations(
    { id, shifts }: Pick<Readonly<Job>, 'id' | 'shifts'>,
    ids: readonly number[],
    type?: JobType,
  ): Promise<readonly number[]> {
    const candidates = await this.ctrl.jService.getJobCandsV2(id, type);
    if (!Array.isArray(candidates)) throw new Refusal([]);
    const days = shifts.map(({ at }) => dateTimeToDateString(at));
    return candidates
      .filter((one) => isOut(one.status) && ids.includes(one.id))
      .flatMap((one) => one.shifts.filter(({ at }) => days.includes(dateTimeToDateString(at))))
      .map(({ negotiation }) => negotiation);
  }

  /** One person who can't have the offer stops it for all: without them the next press reaches the others. */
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

/** Somebody who can't get the offer leaves no open place, for which others would be looked for. */
function withPlacesFor(people: number, job: Readonly<Job>): Readonly<Job> {
  const shifts = job.shifts.map((shift) => ({ ...shift, nr: Math.min(shift.nr ?? 1, people) }));
  return copyWith(job, { shifts });
}
