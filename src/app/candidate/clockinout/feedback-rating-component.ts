import { Component, inject, signal, viewChild } from '@angular/core';
import { FormControl } from '@angular/forms';
import type { ViewWillLeave } from '@ionic/angular';
import { TranslatePipe } from '@ngx-translate/core';
import { inputOf } from '#core/navigation/door';
import { action } from '#core/pages/action';
import { BasePage } from '#core/pages/base-page';
import { Button } from '#design-system/button/button';
import type { ClockOutShift } from '#domain/jobs/clock-records';
import { ScreenFrame } from '#shared/frame/screen-frame';
import { CustomerRating, type CustomerScores } from '../shared/customer-rating';
import { JobHead } from '../shared/job-head';
import { ClockInOutController } from './clock-in-out-controller';
import { clockOutFeedback } from './clock-out-doors';

/** What the candidate thinks of the company. The hours go out with it. */
@Component({
  selector: 'brx-feedback-rating',
  imports: [Button, CustomerRating, JobHead, ScreenFrame, TranslatePipe],
  template: `
    <brx-screen [page]="this" [heading]="'ShiftManage.feedback' | translate">
      @if (shift; as one) {
        <brx-job-head [name]="one.subfunctionname" [company]="one.commercialname" [picture]="one.storypict1url" />
        <brx-customer-rating
          [customer]="one.customer"
          [comment]="comment"
          [(scores)]="scores"
          [(showReview)]="showReview"
          [(isfollowed)]="isfollowed"
        />
      }
      <bxs-button footer expand="block" [loading]="sending()" (click)="doConfirmHours()">
        {{ 'tk.save' | translate }}
      </bxs-button>
    </brx-screen>
  `,
})
export class FeedbackRatingComponent extends BasePage implements ViewWillLeave {
  readonly screenName = 'Feedback-rating';
  override readonly route = clockOutFeedback.path;
  override readonly ctrl = inject(ClockInOutController);

  private readonly given = inputOf(clockOutFeedback)?.shift;
  readonly shift = this.given && { ...this.given, ...this.ctrl.opinions.get(this.given.id) };
  protected readonly scores = signal<CustomerScores>({ ...this.shift });
  protected readonly comment = new FormControl(this.shift?.feedback ?? '', { nonNullable: true });
  readonly showReview = signal(!!this.shift?.showreview);
  protected readonly isfollowed = signal(this.shift?.isfollowed);
  protected readonly sending = action();
  private readonly rating = viewChild(CustomerRating);

  /** A reload has lost what the screen shows. */
  protected override async brxGetData(): Promise<void> {
    if (!this.shift) await this.backToOpener();
  }

  async doConfirmHours(): Promise<void> {
    if (!this.rating()?.validate()) return;
    await this.ctrl.doClockOut(this.sending, { ...this.shift!, ...this.opinion() }, true);
  }

  ionViewWillLeave(): void {
    if (this.shift) this.ctrl.opinions.set(this.shift.id, this.opinion());
  }

  private opinion(): Partial<ClockOutShift> {
    const { score1, score2, score3, score4, score5 } = this.scores();
    return {
      score1,
      score2,
      score3,
      score4,
      score5,
      feedback: this.comment.value,
      showreview: this.showReview(),
      isfollowed: this.isfollowed(),
    };
  }
}
