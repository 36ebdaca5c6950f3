import { Component, inject, signal } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { firstValueFrom, forkJoin } from 'rxjs';
import { CandidateRoutes } from '../../../core/common/candidate-routes';
import { inputOf } from '../../../core/navigation/door';
import { action } from '../../../core/pages/action';
import { BasePage } from '../../../core/pages/base-page';
import { Avatar } from '../../../design-system/avatar/avatar';
import { Button } from '../../../design-system/button/button';
import { Change } from '../../../design-system/change/change';
import { SharedCustomerFreelanceContractsService } from '../../../domain/contracts/shared-customer-freelance-contracts-service';
import { SharedCustomerService } from '../../../domain/customers/shared-customer-service';
import { SharedSubFunctionsFreelanceService } from '../../../domain/master-data/shared-sub-functions-freelance-service';
import { applySlotChanges } from '../../../domain/time-slots/slot-changes';
import { Formats } from '../../../shared/formats/formats';
import { ScreenFrame } from '../../../shared/frame/screen-frame';
import { CandidateJobsController } from '../../../shared/work/candidate-jobs-controller';
import { hoursOf } from './hours-of';

/** The customer wants other hours on a day of a freelance contract. */
@Component({
  selector: 'brx-handle-fixed-freelance-contract-day-edit-request',
  imports: [Avatar, Button, Change, ScreenFrame, TranslatePipe],
  template: `
    <brx-screen [page]="this" [heading]="'changedShift.title' | translate">
      @if (request(); as one) {
        <p>{{ 'changedShift.message' | translate: { company: one.customerName } }}</p>
        <section class="card">
          <header>
            <bxs-avatar [src]="one.customerPictureUrl" />
            <div>
              <h2>{{ one.subfunctionName }}</h2>
              <p class="soft">{{ one.customerName }}</p>
            </div>
          </header>
          <bxs-change [label]="'tk.date' | translate" [now]="one.date" />
          <bxs-change [label]="'tk.time' | translate" [before]="one.oldHours" [now]="one.newHours || '–'" />
        </section>
      }
      @if (request()) {
        <div footer class="answers">
          <bxs-button class="outline secondary" [loading]="answering()" (click)="handleChoice('decline')">
            {{ 'changedShift.decline' | translate }}
          </bxs-button>
          <bxs-button [loading]="answering()" (click)="handleChoice('accept')">
            {{ 'changedShift.accept' | translate }}
          </bxs-button>
        </div>
      }
    </brx-screen>
  `,
  styleUrls: ['../answers.scss', './changes.scss'],
})
export class HandleFixedFreelanceContractDayEditRequestPage extends BasePage {
  override readonly screenName = 'handle-fixed-freelance-contract-day-edit-request';
  override readonly route = CandidateRoutes.handleFixedFreelanceContractDayEditRequest;
  override readonly ctrl = inject(CandidateJobsController);
  private readonly contractsService = inject(SharedCustomerFreelanceContractsService);
  private readonly customerService = inject(SharedCustomerService);
  private readonly formats = inject(Formats);
  private readonly subfunctionService = inject(SharedSubFunctionsFreelanceService);

  private readonly input = inputOf(CandidateRoutes.handleFixedFreelanceContractDayEditRequest);
  protected readonly request = signal<DayChange | undefined>(undefined);
  protected readonly answering = action();

  protected override async brxGetData(): Promise<void> {
    if (!this.input?.contractDayId || !this.input.customerId) return this.goRoot();
    const { contractDayId, contractId, customerId, subfunctionId } = this.input;
    const { id } = this.ctrl.candidate;
    const [{ slots: changes }, customer, [subfunction], { day }] = await firstValueFrom(
      forkJoin([
        this.contractsService.getFixedFreelanceContractDayEditRequestAsCandidate(id, contractDayId),
        this.customerService.get(customerId),
        this.subfunctionService.getFreelanceSubfunctionsById([subfunctionId]),
        this.contractsService.getFixedFreelanceContractDayAsCandidate(id, contractId, contractDayId),
      ]),
    );
    this.request.set({
      date: this.formats.date(day.at, 'DD d Mx'),
      subfunctionName: subfunction?.name || '-',
      customerName: customer.commercialName ?? customer.cieName,
      customerPictureUrl: customer.logoUrl,
      oldHours: hoursOf(day.slots),
      newHours: hoursOf(applySlotChanges(day.slots, changes)),
    });
  }

  protected handleChoice(choice: 'accept' | 'decline'): Promise<void> {
    const { contractsService, input, ctrl } = this;
    return this.answering.run(
      () =>
        choice === 'accept'
          ? contractsService.acceptFixedFreelanceContractDayEditRequestAsCandidate(
              ctrl.candidate.id,
              input!.contractDayId,
            )
          : contractsService.declineFixedFreelanceContractDayEditRequestAsCandidate(
              ctrl.candidate.id,
              input!.contractDayId,
            ),
      () => this.goRoot(),
    );
  }
}

interface DayChange {
  readonly date: string;
  readonly subfunctionName: string;
  readonly customerName: string;
  readonly customerPictureUrl: string | null;
  readonly oldHours: string;
  readonly newHours: string;
}
