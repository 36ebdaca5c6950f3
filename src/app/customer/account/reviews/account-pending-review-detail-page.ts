import { Component, computed, inject, signal, viewChild } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { firstValueFrom } from 'rxjs';
import { CandidateType } from '#core/common/work/candidate-type';
import { Country } from '#core/common/places/country';
import { inputOf } from '#core/navigation/door';
import { action } from '#core/pages/action';
import { BasePage } from '#core/pages/base-page';
import { succeed } from '#core/transport/refusal';
import { CandidateService } from '#core/user/candidate-service';
import { Avatar } from '#design-system/avatar/avatar';
import { Button } from '#design-system/button/button';
import { IconType } from '#design-system/icon/icon-types';
import { Row } from '#design-system/row/row';
import { CandidateEndorsementsService } from '#domain/reviews/candidate-endorsements-service';
import { type CandidateReview, toCandidateReview } from '#domain/reviews/candidate-review';
import { CustomerAccountController } from '#shared/account/customer-account-controller';
import { BrxModalService } from '#shared/dialogs/brx-modal-service';
import { FlowService } from '#shared/flows/flow-service';
import { ScreenFrame } from '#shared/frame/screen-frame';
import { ReviewCandidateForm } from '#shared/people/reviews/review-candidate-form';
import { RateAppService } from '#shared/phone/rate-app-service';
import { CandidateQualitiesModal, type ChosenQualities } from '#customer/shared/qualities/candidate-qualities-modal';
import { givePendingReview, type PendingReview, type PendingReviews } from './pending-review';

const badges: Readonly<Record<string, IconType | undefined>> = {
  [CandidateType.Payroll]: IconType.euro,
  [CandidateType.Favorite]: IconType.heart,
};

/** How somebody worked, what they are good at, and a word about it. */
@Component({
  selector: 'brx-account-pending-review-detail',
  imports: [Avatar, Button, ReviewCandidateForm, Row, ScreenFrame, TranslatePipe],
  templateUrl: './account-pending-review-detail-page.html',
  styles: `
    header {
      display: flex;
      gap: var(--space-3);
      align-items: center;
    }

    header div {
      min-width: 0;
    }

    header strong {
      display: block;
    }
  `,
})
export class AccountPendingReviewDetailPage extends BasePage {
  readonly screenName = 'Account-pendingreview-detail';
  override readonly route = givePendingReview.path;
  override readonly ctrl = inject(CustomerAccountController);
  private readonly brxModalService = inject(BrxModalService);
  private readonly candidateEndorsementsService = inject(CandidateEndorsementsService);
  private readonly candidateService = inject(CandidateService);
  private readonly flows = inject(FlowService);
  private readonly rateAppService = inject(RateAppService);
  private readonly id = inputOf(givePendingReview)?.id;
  private readonly form = viewChild(ReviewCandidateForm);

  readonly pendingReview = signal<PendingReview | undefined>(undefined);
  protected readonly badge = computed(() => badges[this.pendingReview()?.type ?? ''] ?? IconType.none);
  /** Stars and words of an earlier time stay unless they are changed. */
  protected readonly begun = computed(() => {
    const { score1, score2, score3, score4, score5, feedback = '' } = this.pendingReview() ?? {};
    return toCandidateReview({
      scoreQuality: score1 || null,
      scorePunctuality: score2 || null,
      scoreCustomerFriendly: score3 || null,
      scoreProfessionalism: score4 || null,
      scoreMotivation: score5 || null,
      feedback,
    });
  });
  readonly review = signal<CandidateReview | undefined>(undefined);
  readonly selectedTraits = signal<readonly number[]>([]);
  protected readonly selectedTraitsName = signal('');
  protected readonly sending = action();
  /** The stars have arrived: trying again sends only the qualities. */
  private isRated = false;

  protected override async brxGetData(): Promise<void> {
    if (this.loaded()) return;
    const { pendingReviews = [] } = succeed((await this.ctrl.getPendingReviews()) as PendingReviews);
    this.pendingReview.set(pendingReviews.find(({ id }) => id === this.id));
    if (!this.pendingReview()) await this.goBack();
  }

  override async goBack(): Promise<void> {
    const isTouched = this.selectedTraits().length > 0 || this.form()?.isTouched();
    if (!isTouched || (await this.flows.mayLoseInput())) await this.stack.pop();
  }

  protected async toggleModal(candidateId: number): Promise<void> {
    const given = { candidateId, selectedTraits: this.selectedTraits() };
    const result = await this.brxModalService.modal<ChosenQualities>(CandidateQualitiesModal, given);
    if (!result || !('selectedTraits' in result)) return;
    const { selectedTraits } = result;
    const names = this.candidateEndorsementsService.getTraitNamesByIds(selectedTraits);
    this.selectedTraits.set(selectedTraits);
    this.selectedTraitsName.set((await firstValueFrom(names)).join(', '));
  }

  protected confirmReview(pending: PendingReview): Promise<void> {
    this.form()?.process();
    const { ratings = {}, comment } = this.review() ?? {};
    const score = {
      score1: ratings.quality ?? 0,
      score2: ratings.punctuality ?? 0,
      score3: ratings.customerFriendly ?? 0,
      score4: ratings.professionalism ?? 0,
      score5: ratings.motivation ?? 0,
      score: pending.score,
      feedback: comment ?? '',
    };
    return this.sending.run(
      async () => {
        if (!this.isRated) succeed(await this.ctrl.updatePendingReview(score, pending.negotiation));
        this.isRated = true;
        await this.candidateService.createCandidateReview(pending.candidate, this.selectedTraits(), pending.id);
      },
      async () => {
        void this.ctrl.showToast('account.reviews.given', true);
        if (this.ctrl.customer.country === Country.Belgium) this.rateAppService.checkRatingAndRate(score);
        await this.stack.pop();
      },
    );
  }
}
