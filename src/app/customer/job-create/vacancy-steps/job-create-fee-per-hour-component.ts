import { Component, computed, inject } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { TranslatePipe } from '@ngx-translate/core';
import { Label } from '#design-system/label/label';
import { FreelanceJobStateService } from '#domain/vacancies/job-states/freelance-job-state-service';
import { AmountPipe } from '#shared/formats/amount-pipe';
import { FeePerHourPicker } from '#shared/money/freelance-fee/fee-per-hour-picker';
import { isSubfunctionWithFeePerHour, SelectedSubfunctionService } from '../information/selected-subfunction-service';
import { Missing } from '#shared/forms/missing';
import { isFeeWithinBounds } from './step-validity';

/** What an hour of the freelancer costs. It begins with what is usual. */
@Component({
  selector: 'brx-job-create-fee-per-hour',
  imports: [AmountPipe, FeePerHourPicker, Label, Missing, TranslatePipe],
  template: `
    <h2>{{ 'tk.feeperhour.title' | translate }}</h2>
    @if (pricePickerConfig(); as config) {
      <section class="card">
        <brx-fee-per-hour-picker
          [feePerHourInformation]="config"
          [showStatusText]="false"
          [wagePerHour]="jobWage()"
          (wagePerHourChange)="updateWage($event)"
        />
        @if (isAllowed()) {
          <bxs-label icon="circle-info">
            {{ 'tk.feeperhour.error.minimum' | translate: { minimumWage: config.minimumFeePerHour | amount } }}
          </bxs-label>
        }
      </section>
      <brx-missing [when]="!isAllowed()">{{ 'tk.feeperhour.missing' | translate }}</brx-missing>
    }
  `,
  styles: `
    :host {
      display: contents;
    }

    section {
      display: grid;
      gap: var(--space-3);
    }
  `,
})
export class JobCreateFeePerHourComponent {
  private readonly freelanceJob = inject(FreelanceJobStateService);
  private readonly job = toSignal(this.freelanceJob.job$, { requireSync: true });
  private readonly subfunction = toSignal(inject(SelectedSubfunctionService).selectedSubFunction$$, {
    requireSync: true,
  });

  protected readonly pricePickerConfig = computed(() => {
    const work = this.subfunction();
    return isSubfunctionWithFeePerHour(work) ? work : undefined;
  });
  protected readonly jobWage = computed(() => this.job().wagePerHour ?? 0);
  protected readonly isAllowed = computed(() => isFeeWithinBounds(this.jobWage(), this.pricePickerConfig()));

  constructor() {
    // The picker only tells of changes: the usual fee has to be there without one.
    this.updateWage(this.jobWage() || this.pricePickerConfig()?.recommendedFeePerHour || 0);
  }

  updateWage(wagePerHour: number): void {
    this.freelanceJob.updateJobProperties({ wagePerHour });
  }
}
