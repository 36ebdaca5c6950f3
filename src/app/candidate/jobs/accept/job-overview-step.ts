import { Component, inject, input, signal } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { AppController } from '#core/pages/app-controller';
import { BasePage } from '#core/pages/base-page';
import { Button } from '#design-system/button/button';
import { Checkbox } from '#design-system/checkbox/checkbox';
import type { ShiftInfo } from '#domain/jobs/shift-info';
import { ScreenFrame } from '#shared/frame/screen-frame';
import { ShiftOverview } from './shift-overview';

/** Has the candidate check day, place and time before a first job for a company. */
@Component({
  selector: 'brx-job-overview',
  imports: [Button, Checkbox, ScreenFrame, ShiftOverview, TranslatePipe],
  template: `
    <brx-screen [page]="this" [heading]="'tk.acceptfirstoffer.joboverview.title' | translate">
      <brx-shift-overview [shiftInfo]="shiftInfo()" />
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
  readonly next = input.required<() => unknown>();
  protected readonly isAgreed = signal(false);
}
