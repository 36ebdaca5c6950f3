import { Component, computed, ElementRef, inject, signal, viewChild } from '@angular/core';
import { FormControl, ReactiveFormsModule } from '@angular/forms';
import { TranslatePipe } from '@ngx-translate/core';
import { CandidateType } from '#core/common/work/candidate-type';
import { UserDomain } from '#core/common/identity/user-domain';
import { BrxAlertService } from '#core/navigation/brx-alert-service';
import { inputOf } from '#core/navigation/door';
import { Doors } from '#core/navigation/doors';
import { action } from '#core/pages/action';
import { BasePage } from '#core/pages/base-page';
import { succeed } from '#core/transport/refusal';
import { CustomerService } from '#core/user/customer-service';
import { Avatar } from '#design-system/avatar/avatar';
import { Button } from '#design-system/button/button';
import { IconType } from '#design-system/icon/icon-types';
import { Textarea } from '#design-system/textarea/textarea';
import { shiftsHaveEmptyPart } from '#domain/jobs/shift-checks';
import type { MeetingDetail } from '#domain/meetings/meeting-records';
import { FlowService } from '#shared/flows/flow-service';
import { jobCandidates } from '#shared/doors/customer/job-manage';
import { interviewFeedback } from '#shared/doors/customer/meetings';
import { ScreenFrame } from '#shared/frame/screen-frame';
import { CustomerMeetingsController } from '#customer/shared/customer-meetings-controller';
import { FavoriteHeart } from '#customer/shared/favorite-heart';
import { type StarRow, StarRows } from '#shared/people/reviews/star-rows';
import { canSendOffer } from './can-send-offer';

const outcomes: Partial<Record<MeetingDetail['status'], string>> = {
  S: 'meeting.selected',
  R: 'meeting.rejected',
  P: 'meeting.plannedOtherInterview',
};

type RatingField = 'rating2' | 'rating3' | 'rating4' | 'rating5';

/** How an interview went, and whether the candidate gets the job. Later it shows what was said. */
@Component({
  selector: 'brx-meeting-feedback',
  imports: [Avatar, Button, FavoriteHeart, ReactiveFormsModule, ScreenFrame, StarRows, Textarea, TranslatePipe],
  templateUrl: './meeting-feedback-page.html',
  styleUrl: './meeting-feedback-page.scss',
})
export class MeetingFeedbackPage extends BasePage {
  readonly screenName = 'Meeting-feedback';
  override readonly route = 'customer/meetings/feedback';
  override readonly ctrl = inject(CustomerMeetingsController);
  private readonly alertService = inject(BrxAlertService);
  private readonly customerService = inject(CustomerService);
  private readonly doors = inject(Doors);
  private readonly flows = inject(FlowService);

  readonly meetingdetailid = inputOf(interviewFeedback)?.meetingdetailid;
  readonly detail = signal<MeetingDetail | undefined>(undefined);
  readonly remarks = new FormControl('', { nonNullable: true });
  readonly lacksReason = signal(false);
  readonly sending = action();
  readonly changingFavorite = action();

  private hasRated = false;
  private readonly remarksField = viewChild<Textarea, ElementRef<HTMLElement>>(Textarea, { read: ElementRef });

  readonly rows: readonly StarRow<RatingField>[] = [
    { field: 'rating2', label: 'ShiftManage.s2' },
    { field: 'rating3', label: 'ShiftManage.s3' },
    { field: 'rating4', label: 'ShiftManage.s4' },
    { field: 'rating5', label: 'ShiftManage.s5' },
  ];

  readonly isFeedbackAlreadyGiven = computed(() => !!this.detail() && this.detail()?.status !== 'A');
  readonly outcome = computed(() => outcomes[this.detail()?.status ?? 'A']);
  readonly isPayroll = computed(() => this.detail()?.favoritetype === CandidateType.Payroll);
  readonly isFavorite = computed(() => this.isPayroll() || this.detail()?.favoritetype === CandidateType.Favorite);
  readonly badge = computed(() =>
    this.isPayroll() ? IconType.euro : this.isFavorite() ? IconType.heart : IconType.none,
  );
  readonly shownName = computed(() => {
    const detail = this.detail();
    if (!detail) return '';
    const { hascontractwithcust, favoritetype: type, firstname, callingname, lastname } = detail;
    return this.ctrl.nameOf({ hascontractwithcust, type, firstname, callingname, lastname });
  });

  protected override async brxGetData(): Promise<void> {
    if (!this.meetingdetailid) return this.backToOpener();
    // Feedback that is being written is not read anew.
    if (this.loaded()) return;
    const detail = await this.ctrl.getMeetingDetail(this.meetingdetailid);
    this.detail.set(detail);
    this.remarks.setValue(detail?.feedback ?? '');
  }

  rate(field: RatingField, stars: number): void {
    if (this.isFeedbackAlreadyGiven()) return;
    this.hasRated = true;
    this.change({ [field]: stars });
  }

  /** "S" selects the candidate, with an offer at once or later; "R" does not. */
  async endMeeting(outcome: 'R' | 'S', withOffer = false): Promise<void> {
    const detail = this.detail();
    if (!detail || !this.validate(outcome)) return;
    const feedback = { ...detail, feedback: this.remarks.value, favorite: this.isFavorite() };
    await this.sending.run(
      () => this.ctrl.meetingService.doEndMeeting(feedback, outcome),
      async () => {
        if (outcome === 'R') return this.ctrl.success(UserDomain.customer, 'intwFeedback');
        if (withOffer) {
          // The feedback is sent by now: who goes back loses nothing.
          this.hasRated = false;
          this.change({ feedback: feedback.feedback });
          return this.makeOffer(detail);
        }
        await this.goRoot();
        return this.ctrl.showToast('interview.feedbacksaved', true);
      },
    );
  }

  /** The heart turns once the server has agreed. */
  setFavorite(candidate: number, isFavorite: boolean): Promise<void> {
    return this.changingFavorite.run(
      () => this.customerService.setFavoriteUncaught(candidate, isFavorite),
      () => this.change({ favoritetype: isFavorite ? CandidateType.Favorite : '' }),
    );
  }

  override async goBack(): Promise<void> {
    const hasInput = this.hasRated || this.remarks.value !== (this.detail()?.feedback ?? '');
    if (!hasInput || this.isFeedbackAlreadyGiven() || (await this.flows.mayLoseInput())) await super.goBack();
  }

  /** Turning somebody down needs a reason. */
  private validate(outcome: 'R' | 'S'): boolean {
    this.lacksReason.set(outcome === 'R' && !this.remarks.value.trim());
    if (this.lacksReason()) this.remarksField()?.nativeElement.querySelector('textarea')?.focus();
    return !this.lacksReason();
  }

  private async makeOffer({ id, job, candidate }: MeetingDetail): Promise<void> {
    const { shifts } = succeed(await this.ctrl.meetingService.getShiftsTooffer(id));
    // Until the days are known, the buttons stay for another try.
    this.change({ status: 'S' });
    const left = shifts.filter((shift) => canSendOffer(shift));
    if (!left.length) {
      await this.alertService.alertP(this._(shifts.length ? 'meeting.shiftinpast' : 'noshifts'));
      return;
    }
    await this.goBack();
    // Open hours come with the offer: customers set them from the list of applicants.
    if (shiftsHaveEmptyPart(left)) return this.doors.open(jobCandidates, { jobId: job, freelance: false });
    const negotiations = left.map(({ negotiation }) => negotiation);
    await this.ctrl.showReservePayment(negotiations, job, candidate);
  }

  private change(fields: Partial<MeetingDetail>): void {
    this.detail.update((detail) => detail && { ...detail, ...fields });
  }
}
