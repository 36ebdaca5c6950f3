import { Component, computed, effect, inject, signal } from '@angular/core';
import { FormControl, ReactiveFormsModule } from '@angular/forms';
import type { ViewWillLeave } from '@ionic/angular';
import { TranslatePipe } from '@ngx-translate/core';
import { firstValueFrom } from 'rxjs';
import { CustomerLinkTypes, PaymentMethod } from '#core/common/work/customer-kinds';
import { inputOf } from '#core/navigation/door';
import { BrxAlertService } from '#core/navigation/brx-alert-service';
import { action } from '#core/pages/action';
import { BasePage } from '#core/pages/base-page';
import { CustomerService } from '#core/user/customer-service';
import { Button } from '#design-system/button/button';
import { Icon } from '#design-system/icon/icon';
import { Row } from '#design-system/row/row';
import { Textarea } from '#design-system/textarea/textarea';
import { Toggle } from '#design-system/toggle/toggle';
import type { ShiftScore } from '#domain/jobs/hours-to-confirm';
import { CandidateEndorsementsService } from '#domain/reviews/candidate-endorsements-service';
import { ScreenFrame } from '#shared/frame/screen-frame';
import { CandidateQualitiesModal, type ChosenQualities } from '#customer/shared/qualities/candidate-qualities-modal';
import { FavoriteHeart } from '#customer/shared/favorite-heart';
import { averageStars, StarRows } from '#shared/people/reviews/star-rows';
import { ShiftPersonHeader } from '../shift-person-header';
import { feedbackRating } from '../shift-doors';
import { type EndedShift, isEnded, LessCredit, noScore, ShiftManageController } from '../shift-manage-controller';
import { candidateRows, type ScoreField } from '#shared/people/reviews/score-rows';

/** What the customer thinks of somebody who has worked. Open hours are confirmed with it. */
@Component({
  selector: 'brx-shift-rating',
  imports: [
    Button,
    FavoriteHeart,
    Icon,
    ReactiveFormsModule,
    Row,
    ScreenFrame,
    ShiftPersonHeader,
    StarRows,
    Textarea,
    Toggle,
    TranslatePipe,
  ],
  templateUrl: './shift-manage-rating.html',
})
export class ShiftManageRating extends BasePage implements ViewWillLeave {
  readonly screenName = 'Shift-manage-feedback-rating';
  override readonly route = 'customer/shift-manage/feedback-rating';
  override readonly ctrl = inject(ShiftManageController);
  private readonly alertService = inject(BrxAlertService);
  private readonly customerService = inject(CustomerService);
  private readonly endorsementsService = inject(CandidateEndorsementsService);

  private readonly given = inputOf(feedbackRating);
  protected readonly shift = this.given?.shift;
  protected readonly rows = candidateRows;
  private readonly opinion = this.ctrl.opinions.get(this.shift?.negotiation ?? 0);
  protected readonly scores = signal<ShiftScore>(this.opinion?.scores ?? noScore);
  protected readonly feedback = new FormControl(this.scores().feedback, { nonNullable: true });
  protected readonly istopper = signal(!!this.opinion?.istopper);
  protected readonly banlink = signal(!!this.opinion?.banlink);
  protected readonly isFavorite = signal(
    this.opinion?.isFavorite ?? this.shift?.favoritetype === CustomerLinkTypes.Favorite,
  );
  private readonly traitIds = signal(this.opinion?.traitIds ?? []);
  protected readonly traitNames = signal(this.opinion?.traitNames ?? '');
  protected readonly sending = action();
  protected readonly changingFavorite = action();

  private readonly stars = computed(() => this.rows.map(({ field }) => this.scores()[field]));
  protected readonly avgRating = computed(() => averageStars(this.stars()));
  protected readonly isRatingComplete = computed(() => this.stars().every(Boolean));

  private readonly isPayroll = this.shift?.favoritetype === CustomerLinkTypes.Payroll;
  /** Only the rating changes: the hours are confirmed already. */
  protected readonly isUpdate = !!this.shift && isEnded(this.shift);
  protected readonly canPrefer = !!this.shift && !this.isPayroll;
  protected readonly showTopperOption = computed(
    () =>
      !!this.features['topper'] &&
      this.shift?.paymentmethod === PaymentMethod.PostPaid &&
      (this.isFavorite() || this.isPayroll) &&
      !this.shift.istopper &&
      this.avgRating() >= 4,
  );
  protected readonly showBanLinkOption = computed(() => this.isRatingComplete() && this.avgRating() <= 2);

  constructor() {
    super();
    effect(() => {
      if (!this.showTopperOption()) this.istopper.set(false);
      if (!this.showBanLinkOption()) this.banlink.set(false);
    });
  }

  /** A reload has lost whom it was about. */
  protected override async brxGetData(): Promise<void> {
    if (!this.given) await this.backToOpener();
  }

  /** Customers may step back to the hours and come here again: what they filled in must not be lost. */
  ionViewWillLeave(): void {
    if (!this.shift) return;
    this.ctrl.opinions.set(this.shift.negotiation, {
      scores: { ...this.scores(), feedback: this.feedback.value },
      isFavorite: this.isFavorite(),
      istopper: this.istopper(),
      banlink: this.banlink(),
      traitIds: this.traitIds(),
      traitNames: this.traitNames(),
    });
  }

  protected rate({ field, stars }: { readonly field: ScoreField; readonly stars: number }): void {
    this.scores.update((scores) => ({ ...scores, [field]: stars }));
  }

  /** The heart turns once the server has agreed. */
  protected setFavorite(isFavorite: boolean): Promise<void> {
    return this.changingFavorite.run(
      () => this.customerService.setFavoriteUncaught(this.shift!.candid, isFavorite),
      () => {
        this.isFavorite.set(isFavorite);
        this.istopper.set(false);
      },
    );
  }

  protected async toggleModal(): Promise<void> {
    const chosen = await this.ctrl.brxModalService.modal<ChosenQualities>(CandidateQualitiesModal, {
      candidateId: this.shift!.candid,
      selectedTraits: this.traitIds(),
    });
    if (!chosen || !('selectedTraits' in chosen)) return;
    this.traitIds.set(chosen.selectedTraits);
    const names = await firstValueFrom(this.endorsementsService.getTraitNamesByIds(chosen.selectedTraits));
    this.traitNames.set(names.join(', '));
  }

  protected doAllOK(prolong = false): Promise<void> {
    return this.sending.run(
      () => this.checkAndSend(prolong),
      (leadOn) => leadOn?.(),
      async (refusal) => {
        await this.ctrl.sayWhyNotEnded(refusal);
        // The page below tells what is left.
        if (refusal instanceof LessCredit) await this.goBack();
      },
    );
  }

  /** Gives what comes next, or nothing when the screen stays. */
  private async checkAndSend(prolong: boolean): Promise<(() => unknown) | undefined> {
    const { hire, shift, discountIds = [], toPay, fromHome, idValidationNeeded = false } = this.given!;
    if (!(await this.validate())) return undefined;
    const score = { ...this.scores(), feedback: this.feedback.value };
    const wishes = { istopper: this.istopper(), banlink: this.banlink() };
    if (this.isUpdate || !hire) {
      const { negotiation, hirestatus: status } = shift;
      await this.ctrl.submitRatings({ negotiation, status, ...wishes }, score);
      await this.ctrl.updateTraitsOfReview(shift, this.traitIds());
      return () => this.leaveUpdated();
    }
    const ended: EndedShift = { hire: { ...hire, ...wishes }, shift, score, discountIds, toPay, fromHome };
    const price = await this.ctrl.endShift(ended, idValidationNeeded);
    if (price === undefined) return undefined;
    await this.ctrl.updateTraitsOfReview(shift, this.traitIds());
    return () => this.ctrl.showEnd(ended, price, prolong);
  }

  private async leaveUpdated(): Promise<void> {
    void this.ctrl.showToast('feedback.ratingupdated', true);
    await this.goRoot();
  }

  private async validate(): Promise<boolean> {
    const isMissing = this.shift?.isworkingfirsttime && !this.feedback.value.trim();
    const objection = !this.isRatingComplete()
      ? 'ShiftManage.CompleteRating'
      : isMissing && 'ShiftManage.RequiredCandfeedbackFirstTime';
    if (objection) await this.alertService.alertOk(this._(objection));
    return !objection;
  }
}
