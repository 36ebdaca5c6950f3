import { Component, inject, input } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { AppController } from '#core/pages/app-controller';
import { BasePage } from '#core/pages/base-page';
import { Button } from '#design-system/button/button';
import type { ShiftInfo } from '#domain/jobs/shift-info';
import { Flow } from '#shared/flows/flow';
import { ScreenFrame } from '#shared/frame/screen-frame';
import { ShiftOverview } from '../accept/shift-overview';

/** Will the candidate come to the first job for a company? */
@Component({
  selector: 'brx-job-reminder',
  imports: [Button, ScreenFrame, ShiftOverview, TranslatePipe],
  template: `
    <brx-screen [page]="this" [heading]="'tk.firstjobforcustomer.title' | translate">
      <brx-shift-overview [shiftInfo]="shiftInfo()" />
      <div footer class="answers">
        <bxs-button class="outline secondary" (click)="flow.complete('cancel')">
          {{ 'tk.firstjobforcustomer.confirmation.cancel' | translate }}
        </bxs-button>
        <bxs-button (click)="flow.complete('come')">
          {{ 'tk.firstjobforcustomer.confirmation.come' | translate }}
        </bxs-button>
      </div>
    </brx-screen>
  `,
  styleUrl: '../answers.scss',
})
export class JobReminderStep extends BasePage {
  override readonly screenName = 'Job-reminder';
  override readonly ctrl = inject(AppController);
  readonly flow = inject<Flow<'come' | 'cancel'>>(Flow);
  readonly shiftInfo = input.required<ShiftInfo>();
}
