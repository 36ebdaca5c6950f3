import { Component, inject, signal, viewChild } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { CustomerRoutes } from '#core/common/app/customer-routes';
import { action } from '#core/pages/action';
import { Refusal } from '#core/transport/refusal';
import { Button } from '#design-system/button/button';
import { CandidateCard } from '#design-system/candidate-card/candidate-card';
import type { CandidateReview } from '#domain/reviews/candidate-review';
import { SharedCandidateQualityService } from '#domain/reviews/shared-candidate-quality-service';
import { ScreenFrame } from '#shared/frame/screen-frame';
import { ReviewCandidateForm } from '#shared/people/reviews/review-candidate-form';
import { TimesheetFormPage } from '../review/timesheet-form-page';

/** Stars for the candidate who worked that day. They are stored at once, whatever becomes of the timesheet. */
@Component({
  selector: 'brx-customer-timesheet-candidate-review',
  imports: [Button, CandidateCard, ReviewCandidateForm, ScreenFrame, TranslatePipe],
  template: `
    <brx-screen [page]="this" [heading]="'nav.timesheet.review' | translate">
      @if (card) {
        <bxs-candidate-card [config]="card" />
        <brx-review-candidate-form
          [candidateName]="card.cardTitle"
          [candidateReview]="details?.review ?? null"
          (reviewChanged)="review.set($event)"
        />
      }
      <bxs-button footer [disabled]="!review()" [loading]="sending()" (click)="submit()">
        {{ 'tk.timesheets.candidate-review.rate-candidate.confirm-button' | translate }}
      </bxs-button>
    </brx-screen>
  `,
})
export class CustomerTimesheetCandidateReviewPage extends TimesheetFormPage {
  readonly screenName = 'customer-timesheet-candidate-review';
  override readonly route = CustomerRoutes.timesheetCandidateReview;
  private readonly quality = inject(SharedCandidateQualityService);
  private readonly form = viewChild(ReviewCandidateForm);

  protected readonly card = this.bucket.candidateBasicInfo();
  protected readonly details = this.bucket.candidateReviewDetails();
  protected readonly review = signal<CandidateReview | undefined>(undefined);
  protected readonly sending = action();

  /** A reload has lost who it is about. */
  protected override async brxGetData(): Promise<void> {
    this.bucket.turnTo(this.owner);
    if (!this.details?.candidateId || !this.details.functionId) await this.backToOpener();
  }

  protected hasInput(): boolean {
    return !!this.form()?.isTouched();
  }

  protected submit(): Promise<void> {
    // The comment comes a moment after it was typed.
    this.form()?.process();
    const { candidateId, functionId } = this.details!;
    const review = this.review()!;
    return this.sending.run(
      async () => {
        const { id } = await this.quality.postCandidateReview({
          candidateId: candidateId!,
          functionId: functionId!,
          review,
        });
        if (!id) throw new Refusal([{ message: this._('tk.timesheet.writeReviewError') }]);
      },
      () => {
        this.bucket.fill(this.owner, () => this.bucket.setCandidateReviewDetails({ review }));
        return this.stack.pop();
      },
    );
  }
}
