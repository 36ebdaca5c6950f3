import { Component, inject, input } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { action } from '#core/pages/action';
import { AppController } from '#core/pages/app-controller';
import { BasePage } from '#core/pages/base-page';
import { Button } from '#design-system/button/button';
import type { CandidateJobDetails } from '#domain/jobs/candidate-job-details';
import type { ShiftInfo } from '#domain/jobs/shift-info';
import { Flow } from '#shared/flows/flow';
import { ScreenFrame } from '#shared/frame/screen-frame';
import { ShiftOverview } from '../accept/shift-overview';
import type { Next } from '../detail/next';
import { Withdrawals } from '../detail/withdrawals';

/** Asks whether the candidate will come to a first job for a company. */
@Component({
  selector: 'brx-job-reminder',
  imports: [Button, ScreenFrame, ShiftOverview, TranslatePipe],
  template: `
    <brx-screen [page]="this" [heading]="'tk.firstjobforcustomer.title' | translate">
      <brx-shift-overview [shiftInfo]="shiftInfo()" />
      <div footer class="answers">
        <bxs-button class="outline secondary" [loading]="asking()" (click)="cancel()">
          {{ 'tk.firstjobforcustomer.confirmation.cancel' | translate }}
        </bxs-button>
        <bxs-button [loading]="asking()" (click)="flow.complete('come')">
          {{ 'tk.firstjobforcustomer.confirmation.come' | translate }}
        </bxs-button>
      </div>
    </brx-screen>
  `,
})
export class JobReminderStep extends BasePage {
  override readonly screenName = 'Job-reminder';
  override readonly ctrl = inject(AppController);
  readonly flow = inject<Flow<'come' | Next>>(Flow);
  private readonly withdrawals = inject(Withdrawals);
  readonly job = input.required<CandidateJobDetails>();
  readonly shiftInfo = input.required<ShiftInfo>();
  protected readonly asking = action();

  /** The question stays open when the candidate decides to come after all. */
  protected cancel(): Promise<void> {
    return this.asking.run(
      () => this.withdrawals.cancelJob(this.job()),
      (next) => next && this.flow.complete(next),
    );
  }
}
