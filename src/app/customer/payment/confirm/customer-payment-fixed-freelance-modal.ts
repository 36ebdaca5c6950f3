import { Component, inject, signal } from '@angular/core';
import { max, min } from 'date-fns';
import { firstValueFrom, type Observable } from 'rxjs';
import type { ApiSlot } from '#api/core/models/shared';
import type { ApiNewComponent } from '#api/fr/models/freelance-contracts';
import { AppEvent } from '#core/common/app/app-event';
import { dateTimeToDateString, type DateValue, parseApiDate } from '#core/common/dates/dates';
import { timesOf } from '#core/common/dates/shift-timing';
import type { ApiFixedFreelanceOfferStatus } from '#core/common/wire/rest-models/offer-models';
import { escapeMarkup } from '#core/errors/escape-markup';
import { quietly } from '#core/errors/quietly';
import { EventService } from '#core/events/event-service';
import { inputOf } from '#core/navigation/door';
import { answerOf } from '#core/transport/answer-of';
import { look } from '#core/transport/once';
import { Outdated, Refusal } from '#core/transport/refusal';
import { SharedCustomerFreelanceContractsService } from '#domain/contracts/shared-customer-freelance-contracts-service';
import { SharedCustomerUnifiedContractsService } from '#domain/contracts/shared-customer-unified-contracts-service';
import { Job } from '#domain/jobs/job';
import { JobDraft } from '#domain/jobs/job-draft';
import { toProlongation } from '#domain/jobs/prolongation';
import { toShiftPart } from '#domain/time-slots/time-slot';
import { FixedFreelanceJobApiService } from '#domain/vacancies/freelance/fixed-freelance-job-api-service';
import { SharedVacancyFixedFreelanceService } from '#domain/vacancies/freelance/shared-vacancy-fixed-freelance-service';
import { offerFreelance } from '#shared/doors/customer/payment';
import { Formats } from '#shared/formats/formats';
import { findFailures, ReasonsByPerson } from '#customer/shared/applicant/reasons-by-person';
import { createShiftFromJob } from '../new-offer-shifts';
import { type FavoriteWithShifts, isSameOffer } from '../offered-people';
import { CustomerPaymentPageBase, type SentOffer } from './customer-payment-page-base';
import { PaymentScreen } from './payment-screen';

interface OfferedDay {
  readonly id: number | null;
  readonly at: DateValue;
  readonly slots: readonly ApiSlot[];
  readonly gross?: number;
}

const isOut = (status: ApiFixedFreelanceOfferStatus) => status === 'Offered' || status === 'Accepted';
const toText = (at: DateValue, ...hours: readonly number[][]) => [dateTimeToDateString(at), ...hours].join();

/** An offer to freelancers for certain days: on an application, once more, for further days, or out of the blue. */
@Component({
  selector: 'brx-customer-payment-fixed-freelance',
  imports: [PaymentScreen],
  template: '<brx-payment-screen [page]="this" />',
})
export class CustomerPaymentFixedFreelanceModal extends CustomerPaymentPageBase {
  override readonly screenName = 'Customer-payment-fixed-freelance';
  override readonly route = 'customer/payment/freelance';
  private readonly contracts = inject(SharedCustomerFreelanceContractsService);
  private readonly draft = inject(JobDraft);
  private readonly events = inject(EventService);
  private readonly formats = inject(Formats);
  private readonly jobs = inject(FixedFreelanceJobApiService);
  private readonly planned = inject(SharedCustomerUnifiedContractsService);
  private readonly reasons = inject(ReasonsByPerson);
  private readonly vacancies = inject(SharedVacancyFixedFreelanceService);
  private readonly given = inputOf(offerFreelance);
  /** The names of those who have got it. */
  private readonly reached: string[] = [];
  protected override readonly origin = this.given?.origin;
  protected override readonly isResend = this.given?.currentFlow === 'resendoffer';
  override readonly buttonText = signal(this.isResend ? 'JobManage.makenewoffer' : 'payment.MakeOffer').asReadonly();

  protected override async brxGetData(): Promise<void> {
    if (!this.given) return this.backToOpener();
    if (this.loaded()) return;
    const { offered, shifts = [], candidate } = this.given;
    const job = Job.emptyJob();
    this.shifts.set(offered ?? (candidate ? shifts.map((shift) => createShiftFromJob(shift, candidate, job)) : []));
  }

  /** Once some have the offer, the steps before would send it to them again. */
  override goBack(): unknown {
    return this.reached.length ? this.ctrl.goHome() : super.goBack();
  }

  protected override async send(): Promise<SentOffer> {
    const { jobId } = this.given!;
    await this.sendOffers();
    return { negotiations: [], jobId, isFreelance: true };
  }

  /** Somebody who has had an offer before gets it once more; for an applicant it is the first. */
  private createOffer({ id }: FavoriteWithShifts): Observable<ApiNewComponent | undefined> {
    const { currentFlow, freelanceJob, applicationId, componentId, selectedDaysId: vacancyDayIds = [] } = this.given!;
    const { id: customerid } = this.activeUser;
    if (currentFlow === 'directoffer') return this.jobs.createFixedFreelanceDirectOffer(freelanceJob!, id);
    if (currentFlow === 'prolong') {
      const { job, selectedFavorites } = this.draft.values();
      const candidate = selectedFavorites.find((one) => one.id === id)!;
      return this.contracts.postExtendFixedFreelanceContract(toProlongation(candidate, job, customerid));
    }
    if (componentId) return this.contracts.resendCustomerContractComponent(customerid, componentId, vacancyDayIds);
    if (!applicationId || currentFlow === 'resendoffer')
      throw new Refusal([{ message: this._('somethingwentwrong.message') }]);
    return this.vacancies.makeFixedFreelanceOffer({
      customerid,
      applicationid: applicationId,
      fixedVacancyApplyOrAcceptRequest: { vacancyDayIds },
    });
  }

  /** Each offer is a request of its own. Those that went out leave the list, or another press would repeat them. */
  private async sendOffers(): Promise<void> {
    const people = this.people();
    const answers = await Promise.allSettled(people.map((one) => this.sendOnce(one)));
    const failed = findFailures(people, answers);
    if (failed.length < people.length) this.events.publish(AppEvent.customerJobCreate);
    if (!failed.length) return;
    this.reached.push(...people.filter((_, index) => answers[index].status === 'fulfilled').map(({ name }) => name));
    if (!this.reached.length) throw this.reasons.toError(failed, people.length === 1);
    this.shifts.update((shifts) => shifts.filter(({ candid }) => failed.some(({ id }) => id === candid)));
    const names = escapeMarkup(this.formats.names(this.reached));
    const sent = this.ctrl.translateService.translate('payment.partly', { names });
    throw new Refusal([{ message: `${this.reasons.explain(failed)}<br/><br/>${sent}` }]);
  }

  private async sendOnce(person: FavoriteWithShifts): Promise<void> {
    const days = person.shifts.map(({ at, parts }) => toText(at, ...parts.map(({ start, stop }) => [start, stop])));
    const { applicationId, componentId, freelanceJob } = this.given!;
    const now = quietly(look(() => this.readDays()));
    await this.once.create({
      content: ['freelance', person.id, ...days],
      details: [
        applicationId,
        componentId,
        { ...freelanceJob, shifts: undefined },
        person.shifts.map(({ parts }) => timesOf(parts)),
      ],
      send: async () => {
        this.demandSameHours(await now);
        const answer = await answerOf(this.createOffer(person));
        if (!answer?.contractComponentId) throw new Refusal([{ message: this._('somethingwentwrong.message') }]);
        return answer;
      },
      find: () => this.findOffers(person, days),
    });
  }

  /** A colleague may have changed the days since. The answer to an application, or an offer sent again, names them only. */
  private demandSameHours(days: readonly OfferedDay[] = []): void {
    const { shifts = [] } = this.given!;
    const now = this.shifts().map((one, index) => {
      const day = days.find(({ id }) => id === shifts[index]?.id);
      if (!day) return one;
      const { at, slots, gross } = day;
      return { ...one, at: dateTimeToDateString(at), parts: slots.map(toShiftPart), gross: gross ?? one.gross };
    });
    if (now.every((one, index) => isSameOffer(one, this.shifts()[index]))) return;
    this.shifts.set(now);
    throw new Outdated();
  }

  /** What goes out, by the days of the vacancy. */
  private async readDays(): Promise<readonly OfferedDay[]> {
    const { applicationId, componentId, jobId } = this.given!;
    if (componentId) {
      const offer = await firstValueFrom(
        this.contracts.getCustomerContractComponentById(this.activeUser.id, componentId),
      );
      return offer.contractDays.map(({ vacancyDayId: id, at, slots, wage: gross }) => ({ id, at, slots, gross }));
    }
    if (!applicationId || !jobId) return [];
    const [{ days }, applications] = await Promise.all([
      firstValueFrom(this.vacancies.fetchFixedFreelanceVacancyInfoById(jobId)),
      firstValueFrom(this.vacancies.fetchFixedFreelanceVacancyApplications(jobId)),
    ]);
    const fees = applications.find(({ id }) => id === applicationId)?.days ?? [];
    return days.map(({ id, at, slots }) => ({
      id,
      at,
      slots,
      gross: fees.find(({ vacancyDay }) => vacancyDay === id)?.fee,
    }));
  }

  private async findOffers({ id, shifts }: FavoriteWithShifts, days: readonly string[]) {
    const dates = shifts.map(({ at }) => parseApiDate(at));
    const planned = this.planned.getUnifiedCustomerContracts(this.activeUser.id, min(dates), max(dates));
    return (await firstValueFrom(planned)).filter(({ status, contract, contractDays }) => {
      const offered = contractDays.map(({ at, slots }) => toText(at, ...slots.map(({ from, to }) => [from, to])));
      // The answer may be no. Who gets another offer may have said so before.
      const isSent = isOut(status) || (status === 'Declined' && !this.isResend);
      return contract.candidateId === id && isSent && days.every((day) => offered.includes(day));
    });
  }
}
