import { booleanAttribute, Component, computed, inject, input } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { ComponentLoader } from '#core/view/component-loader';
import { Button } from '#design-system/button/button';
import { CandidateCard } from '#design-system/candidate-card/candidate-card';
import { Formats } from '#shared/formats/formats';
import { ScreenFrame } from '#shared/frame/screen-frame';
import { SharedTimesheetBucketService } from './shared-timesheet-bucket-service';
import type { TimesheetBucketAction, TimesheetFlow } from './steps/timesheet-bucket-step';
import type { TimesheetReviewPage } from './timesheet-review-page';

/** A screen that reviews a day: whose day it is, the steps under each other, and the answer. */
@Component({
  selector: 'brx-timesheet-bucket-container',
  imports: [Button, CandidateCard, ComponentLoader, ScreenFrame, TranslatePipe],
  template: `
    <brx-screen [page]="page()" [heading]="heading()">
      <bxs-button end class="text-only secondary" (click)="page().cancel()">{{ 'tk.cancel' | translate }}</bxs-button>
      @if (card(); as config) {
        <bxs-candidate-card [config]="config" />
        @for (step of timesheetFlow().steps; track step) {
          <ng-container componentLoader [component]="step" (componentEventEmitted)="pass($event)" />
        }
      }
      @if (card() && hasAnswer()) {
        <div footer class="answers">
          @if (leavesDisputed()) {
            <p role="status" class="soft">{{ 'tk.timesheets.expenses.answerDisputed' | translate }}</p>
          }
          @if (canDecline()) {
            <bxs-button
              class="outline secondary"
              [loading]="page().sending()"
              (click)="page().act({ type: 'decline' })"
            >
              {{ declineButtonText() | translate }}
            </bxs-button>
          }
          <bxs-button [disabled]="!isValid()" [loading]="page().sending()" (click)="page().act({ type: 'confirm' })">
            {{ confirmButtonText() | translate }}
          </bxs-button>
        </div>
      }
    </brx-screen>
  `,
  styles: `
    :host {
      display: contents;
    }
  `,
})
export class TimesheetBucketContainer {
  private readonly bucket = inject(SharedTimesheetBucketService);
  private readonly formats = inject(Formats);

  /** The screen itself. */
  readonly page = input.required<TimesheetReviewPage>();
  readonly heading = input.required<string>();
  readonly timesheetFlow = input.required<TimesheetFlow>();
  readonly confirmButtonText = input('tk.confirm');
  readonly declineButtonText = input('tk.shared.timesheet.didNotWorkButton');
  readonly canDecline = input(false, { transform: booleanAttribute });
  /** The candidate contradicts the customer, so nothing contested may stay as it is. */
  readonly editsDispute = input(false, { transform: booleanAttribute });

  protected readonly card = computed(() => {
    const [card, day] = [this.bucket.candidateBasicInfo(), this.bucket.dayOverview()];
    if (!card || !day) return undefined;
    return { ...card, cardSubtitles: [[...card.cardSubtitles.flat(), this.formats.date(day.planned.at, 'short')]] };
  });

  /** What a customer has answered before can only be read. */
  protected readonly hasAnswer = computed(() => this.canDecline() || this.editsDispute() || !this.bucket.isReadonly());

  protected readonly leavesDisputed = computed(
    () => this.editsDispute() && this.bucket.expenses().some(({ dispute }) => dispute.isDisputed),
  );

  protected readonly isValid = computed(() => {
    const { candidateDidWork, candidateDidNotWorkDetails, candidateSaysTheyDidNotWork } = this.bucket;
    if (this.editsDispute()) {
      const { slots = [], hasWorked = true } = this.bucket.dayOverview()?.worked ?? {};
      return (!hasWorked || slots.length > 0) && !this.leavesDisputed();
    }
    if (candidateDidWork() || candidateSaysTheyDidNotWork()) return true;
    const { reason, comment = '' } = candidateDidNotWorkDetails() ?? {};
    return reason !== 'other' || !!comment.trim();
  });

  protected pass(action: unknown): void {
    this.page().act(action as TimesheetBucketAction);
  }
}
