import { Component, computed, inject, signal } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { joinName } from '#core/common/identity/join-name';
import { CandidateType } from '#core/common/work/candidate-type';
import { MissedHireStatus } from '#core/common/work/hire-status';
import { inputOf } from '#core/navigation/door';
import { action } from '#core/pages/action';
import { BasePage } from '#core/pages/base-page';
import { CustomerService } from '#core/user/customer-service';
import { Label } from '#design-system/label/label';
import type { RatedHire } from '#domain/jobs/hours-to-confirm';
import { DateFormatPipe } from '#shared/formats/date-format-pipe';
import { ScreenFrame } from '#shared/frame/screen-frame';
import { ShiftHoursComponent } from '#shared/work/shift-times/shift-hours-component';
import { FavoriteHeart } from '#customer/shared/favorite-heart';
import { StarRows } from '#shared/people/reviews/star-rows';
import { ShiftPersonHeader } from '../shift-person-header';
import { feedbackOverview } from '../shift-doors';
import { ShiftManageController } from '../shift-manage-controller';
import { candidateRows, customerRows } from '#shared/people/reviews/score-rows';

/** What customer and candidate have said of each other after a shift. */
@Component({
  selector: 'brx-shiftmanagefeedback',
  imports: [
    DateFormatPipe,
    FavoriteHeart,
    Label,
    ScreenFrame,
    ShiftHoursComponent,
    ShiftPersonHeader,
    StarRows,
    TranslatePipe,
  ],
  templateUrl: './cust-feedback-overview.html',
})
export class CustFeedBackOverview extends BasePage {
  readonly screenName = 'Shift-manage-feedback-overview';
  override readonly route = 'customer/shift-manage/feedback-overview';
  override readonly ctrl = inject(ShiftManageController);
  private readonly customerService = inject(CustomerService);

  private readonly given = inputOf(feedbackOverview);
  /** Then the hours are only those that were planned. */
  protected readonly isMissed = MissedHireStatus.some((status) => status === this.given?.hirestatus);
  protected readonly hire = signal<RatedHire | undefined>(undefined);
  protected readonly candidate = signal<
    Awaited<ReturnType<ShiftManageController['getFeedback']>>['candidate'] | undefined
  >(undefined);
  protected readonly changingFavorite = action();

  protected readonly name = computed(() => joinName(this.candidate()?.firstname, this.candidate()?.lastname));
  protected readonly isFavorite = computed(() => this.hire()?.candtype === CandidateType.Favorite);
  protected readonly canPrefer = computed(
    () => this.hire()?.candtype !== CandidateType.Payroll && this.hire()?.candtype !== CandidateType.Employee,
  );
  protected readonly ratings = computed(() => [
    {
      title: 'FeedbackReview.RatingCandidate',
      none: 'shiftManage.notRatedYet',
      rows: candidateRows,
      score: this.hire()?.candrating,
    },
    {
      title: 'FeedbackReview.RatingCustomer',
      none: 'shiftManage.notRatedByCandidate',
      rows: customerRows,
      score: this.hire()?.custrating,
    },
  ]);

  protected override async brxGetData(): Promise<void> {
    if (!this.given?.negotiation) return this.backToOpener();
    const { hire, candidate } = await this.ctrl.getFeedback(this.given);
    const parts = !hire.candrating?.score1 && this.given.parts;
    this.hire.set({ ...hire, ...(parts && { parts }) });
    this.candidate.set(candidate);
  }

  protected setFavorite(isFavorite: boolean): Promise<void> {
    return this.changingFavorite.run(
      () => this.customerService.setFavoriteUncaught(this.candidate()!.id, isFavorite),
      () => {
        const candtype = isFavorite ? CandidateType.Favorite : CandidateType.Deleted;
        this.hire.update((hire) => hire && { ...hire, candtype });
      },
    );
  }
}
