import { Component, inject, input, signal } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { AppController } from '#core/pages/app-controller';
import { BasePage } from '#core/pages/base-page';
import { Button } from '#design-system/button/button';
import { Checkbox } from '#design-system/checkbox/checkbox';
import type { ShiftInfo } from '#domain/jobs/shift-info';
import { ScreenFrame } from '#shared/frame/screen-frame';
import type { ShiftRow } from '../detail/strategies/job-view-models';
import { ShiftChoice } from '../shift-choice';
import { ShiftOverview } from './shift-overview';

/** Has the candidate check days, place and time before a first job for a company. */
@Component({
  selector: 'brx-job-overview',
  imports: [Button, Checkbox, ScreenFrame, ShiftChoice, ShiftOverview, TranslatePipe],
  template: `
    <brx-screen [page]="this" [heading]="'tk.acceptfirstoffer.joboverview.title' | translate">
      <brx-shift-overview [shiftInfo]="shiftInfo()" />
      @if (furtherDays().length) {
        <div class="rows">
          @for (day of furtherDays(); track day.id) {
            <brx-shift-choice [shift]="day" />
          }
        </div>
      }
      <bxs-checkbox
        footer
        [text]="'tk.acceptfirstoffer.joboverview.checkboxlabel' | translate"
        [value]="isAgreed()"
        (valueChanged)="isAgreed.set(!!$event)"
      />
      <bxs-button footer expand="block" [disabled]="!isAgreed()" (click)="next()()">
        {{ 'tk.next' | translate }}
      </bxs-button>
    </brx-screen>
  `,
})
export class JobOverviewStep extends BasePage {
  override readonly screenName = 'Job-overview';
  override readonly ctrl = inject(AppController);
  readonly shiftInfo = input.required<ShiftInfo>();
  readonly furtherDays = input.required<readonly ShiftRow[]>();
  readonly next = input.required<() => unknown>();
  protected readonly isAgreed = signal(false);
}
