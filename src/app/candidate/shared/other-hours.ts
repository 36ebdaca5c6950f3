import { Component, inject, input } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { CandidateRoutes } from '#core/common/app/candidate-routes';
import type { ShiftPart } from '#core/common/dates/shift-timing';
import { NavigationManager } from '#core/navigation/navigation-manager';
import { Alert } from '#design-system/alert/alert';
import { Button } from '#design-system/button/button';
import { DateFormatPipe } from '#shared/formats/date-format-pipe';
import { ShiftHoursComponent } from '#shared/work/shift-times/shift-hours-component';

/** What the candidate clocked where the company has confirmed other hours, and whom to ask. */
@Component({
  selector: 'brx-other-hours',
  imports: [Alert, Button, DateFormatPipe, ShiftHoursComponent, TranslatePipe],
  template: `
    <bxs-alert type="warning" [title]="'feedback.otherhours' | translate">
      <p>
        {{ 'feedback.otherhours.clocked' | translate: { day: at() | df: 'short' } }}
        <brx-shifthours display="full" [shift]="{ at: at(), parts: [...clocked()], hasbreak: clocked().length > 1 }" />
      </p>
      <p>{{ 'feedback.otherhours.ask' | translate: { company: company() } }}</p>
      <bxs-button class="text-only no-padding" (click)="askSupport()">
        {{ 'jobdetail.markedabsent.ask' | translate }}
      </bxs-button>
    </bxs-alert>
  `,
})
export class OtherHours {
  private readonly candidate = inject(NavigationManager).candidate;

  readonly at = input.required<string | Date>();
  readonly clocked = input.required<readonly ShiftPart[]>();
  readonly company = input.required<string>();

  protected askSupport(): void {
    void this.candidate.goTo(CandidateRoutes.support);
  }
}
