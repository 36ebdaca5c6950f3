import { Component, inject, signal } from '@angular/core';
import { firstValueFrom, forkJoin, map, of, switchMap } from 'rxjs';
import { CandidateRoutes } from '#core/common/app/candidate-routes';
import { dateSortCallback } from '#core/common/dates/dates';
import { sum } from '#core/common/values/values';
import { inputOf } from '#core/navigation/door';
import { action } from '#core/pages/action';
import { BasePage } from '#core/pages/base-page';
import { Once } from '#core/transport/once';
import { optionalReadResult } from '#core/transport/rest-results';
import { CandidateCancelRequestService } from '#domain/contracts/candidate-cancel-request-service';
import { SharedCustomerFreelanceContractsService } from '#domain/contracts/shared-customer-freelance-contracts-service';
import { SharedCustomerService } from '#domain/customers/shared-customer-service';
import { SharedSubFunctionsFreelanceService } from '#domain/master-data/shared-sub-functions-freelance-service';
import { applySlotChanges } from '#domain/time-slots/slot-changes';
import type { TimeSlot } from '#domain/time-slots/time-slot';
import { Formats } from '#shared/formats/formats';
import { joinFacts } from '#shared/formats/join-facts';
import { CandidateJobsController } from '#shared/work/candidate-jobs-controller';
import { changedMeanwhile } from '../as-read';
import { ChangeRequest, type RequestedChange } from './change-request';
import { hoursText } from './hours-text';

/** The freelancer's answer to a customer who wants other hours on a day, or to call it off. */
@Component({
  selector: 'brx-handle-fixed-freelance-contract-day-edit-request',
  imports: [ChangeRequest],
  template: `
    <brx-change-request
      [page]="this"
      [deleting]="deleting"
      [request]="request()"
      [answering]="answering()"
      (answered)="handleChoice($event ? 'accept' : 'decline')"
    />
  `,
})
export class HandleFixedFreelanceContractDayEditRequestPage extends BasePage {
  override readonly screenName = 'handle-fixed-freelance-contract-day-edit-request';
  override readonly route = CandidateRoutes.handleFixedFreelanceContractDayEditRequest;
  override readonly ctrl = inject(CandidateJobsController);
  private readonly cancelRequests = inject(CandidateCancelRequestService);
  private readonly contractsService = inject(SharedCustomerFreelanceContractsService);
  private readonly customerService = inject(SharedCustomerService);
  private readonly formats = inject(Formats);
  private readonly once = inject(Once);
  private readonly subfunctionService = inject(SharedSubFunctionsFreelanceService);

  private readonly input = inputOf(CandidateRoutes.handleFixedFreelanceContractDayEditRequest);
  protected readonly deleting = !!this.input?.cancelRequestId;
  protected readonly request = signal<RequestedChange | undefined>(undefined);
  protected readonly answering = action();
  private slots: readonly TimeSlot[] = [];
  /** What holds on that day after either answer. */
  private hours = { accept: '', decline: '' };

  protected override async brxGetData(): Promise<void> {
    if (!this.input?.contractDayId || !this.input.customerId) return this.backToOpener();
    const { cancelRequestId, contractDayId, contractId, customerId, subfunctionId } = this.input;
    const { id } = this.ctrl.candidate;
    const readDay = (dayId: number) =>
      this.contractsService.getFixedFreelanceContractDayAsCandidate(id, contractId, dayId).pipe(map(({ day }) => day));
    // A company can call off several days at once. The answer is for all of them.
    const days$ = cancelRequestId
      ? this.cancelRequests
          .getCancelRequestById(cancelRequestId)
          .pipe(switchMap(({ contractDayIds }) => forkJoin(contractDayIds.map(readDay))))
      : forkJoin([readDay(contractDayId)]);
    const changes$ = this.contractsService
      .getFixedFreelanceContractDayEditRequestAsCandidate(id, contractDayId)
      .pipe(map(({ slots }) => slots));
    const [changes, customer, [subfunction], days] = await firstValueFrom(
      forkJoin([
        this.deleting ? of([]) : changes$,
        this.customerService.get(customerId),
        this.subfunctionService.getFreelanceSubfunctionsById([subfunctionId]),
        days$,
      ]),
    );
    const dates = days.map(({ at }) => at).sort(dateSortCallback());
    const [{ slots }] = days;
    this.slots = slots;
    this.hours = { accept: this.tell(applySlotChanges(slots, changes)), decline: this.tell(slots) };
    const hoursOfDays = [...new Set(days.map((day) => this.tell(day.slots)))];
    this.request.set({
      company: customer.commercialName ?? customer.cieName,
      picture: customer.logoUrl,
      work: subfunction?.name || '-',
      facts: [
        { label: 'tk.date', now: this.formats.eachDay(dates, 'DD d Mx') },
        {
          label: 'tk.time',
          before: this.deleting ? undefined : this.hours.decline,
          now: this.deleting ? this.formats.names(hoursOfDays) : this.hours.accept || '–',
        },
      ],
    });
  }

  protected handleChoice(choice: 'accept' | 'decline'): Promise<void> {
    const { contractsService, hours } = this;
    const { contractDayId, contractId, cancelRequestId } = this.input!;
    if (cancelRequestId)
      return this.answering.run(
        () => this.cancelRequests.answer(cancelRequestId, contractId, contractDayId, choice === 'accept'),
        () => this.goRoot(),
      );
    const { id } = this.ctrl.candidate;
    const readRequest = () => {
      const request$ = contractsService.getFixedFreelanceContractDayEditRequestAsCandidate(id, contractDayId);
      return firstValueFrom(request$.pipe(optionalReadResult()));
    };
    return this.answering.run(
      async () => {
        // The company can take back what it asks, and ask for other hours.
        const asked = choice === 'accept' && (await readRequest());
        if (asked && this.tell(applySlotChanges(this.slots, asked.slots)) !== hours.accept) throw changedMeanwhile();
        return this.once.change(
          ['new hours', contractDayId, choice],
          () =>
            choice === 'accept'
              ? contractsService.acceptFixedFreelanceContractDayEditRequestAsCandidate(id, contractDayId)
              : contractsService.declineFixedFreelanceContractDayEditRequestAsCandidate(id, contractDayId),
          async () => {
            if (await readRequest()) return false;
            const day$ = contractsService.getFixedFreelanceContractDayAsCandidate(id, contractId, contractDayId);
            return this.tell((await firstValueFrom(day$)).day.slots) === hours[choice];
          },
        );
      },
      () => this.goRoot(),
    );
  }

  /** With the unpaid break, which may be all that changes. */
  private tell(slots: readonly TimeSlot[]): string {
    const pause = sum(slots, (slot) => slot.break ?? 0);
    return joinFacts(hoursText(slots), pause > 0 && `${this._('shiftHours.break')} ${this.formats.duration(pause)}`);
  }
}
