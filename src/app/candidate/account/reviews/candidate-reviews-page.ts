/*
 * Loads the reviews of the active user, turns them into cards and shows those with a score, or a
 * message when none are left. Where the feature is switched on, a button opens the share sheet
 * with a link to a form for outside reviewers. That part works from the candidate's record and
 * needs nothing from the loaded reviews.
 */
import { Component, inject, signal } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { firstValueFrom } from 'rxjs';
import { BX_ACTIVE_USER } from '#core/app-context/active-user';
import { CandidateRoutes } from '#core/common/app/candidate-routes';
import { joinName } from '#core/common/identity/join-name';
import { escapeMarkup } from '#core/errors/escape-markup';
import { VectorAnimation } from '#design-system/animation/vector-animation';
import { animationOptions } from '#design-system/animation/animation-options';
import { Button } from '#design-system/button/button';
import { AccountCandidateController } from '#shared/account/account-candidate-controller';
import { ColonPipe } from '#shared/formats/colon-pipe';
import { CandidateBasePage } from '#shared/frame/pages/candidate-base-page';
import { ScreenFrame } from '#shared/frame/screen-frame';
import { CandidateJobHistory, sortReviews } from '#shared/people/profile/candidate-job-history';
import { CandidateQualityService } from '#shared/people/reviews/candidate-quality-service';
import type { ReviewCardData } from '#shared/people/reviews/review-card';
import { ShareLinkService } from '#shared/phone/share-link-service';

/** What companies wrote about the candidate, and a way to ask others for a word. */
@Component({
  selector: 'brx-candidate-reviews',
  imports: [Button, CandidateJobHistory, ScreenFrame, TranslatePipe, VectorAnimation],
  providers: [CandidateQualityService],
  template: `
    <brx-screen [page]="this" [heading]="'reviews.title' | translate">
      @if (!loaded() || reviews().length) {
        <brx-candidate-jobhistory [reviews]="reviews()" [candidate]="candidate" />
      } @else {
        <section class="card message">
          <bxs-animation [options]="picture" />
          <h2>{{ 'NoReviews.title' | translate }}</h2>
          <p>{{ 'Candidate.noReviews.message' | translate }}</p>
        </section>
      }
      @if (canAsk) {
        <bxs-button footer expand="block" (click)="openShareSheetExternalReview()">
          {{ 'account.askforexternalreview' | translate }}
        </bxs-button>
      }
    </brx-screen>
  `,
  styles: `
    bxs-animation {
      width: 180px;
    }
  `,
})
export class CandidateReviewsPage extends CandidateBasePage {
  readonly screenName = 'Account-reviews';
  override readonly route = CandidateRoutes.reviews;
  override readonly ctrl = inject(AccountCandidateController);
  private readonly colon = inject(ColonPipe);
  private readonly activeUser = inject(BX_ACTIVE_USER);
  private readonly qualityService = inject(CandidateQualityService);
  private readonly shareLinkService = inject(ShareLinkService);

  /**
   * Empty until loading has ended. The template therefore also asks whether the page is loaded, or
   * the message about missing reviews would show while they are still on their way.
   */
  readonly reviews = signal<readonly ReviewCardData[]>([]);
  /**
   * Read once, when the page is created: a feature that changes later doesn't add or remove the
   * button.
   */
  protected readonly canAsk = this.features['todoexternalreview'];
  protected readonly picture = animationOptions('emptyView');

  protected override async brxGetData(): Promise<void> {
    const reviews = await firstValueFrom(this.qualityService.getCandidateReviews(this.activeUser.id));
    const cards = this.qualityService.mapCandidateReviewsToReviewCards(reviews);
    // Cards without a score above zero are left out before sorting: of the scores 4, 0 and 5, two
    // cards remain. If none do, the loaded page shows the message instead of an empty list.
    this.reviews.set(sortReviews(cards.filter(({ score }) => score > 0)));
  }

  /** Earlier employers write on a page of the platform, and need the candidate's code there. */
  openShareSheetExternalReview(): Promise<void> {
    // The default only steps in for undefined. It gives the link, the text and the intro below a
    // string to work with.
    const { referral: code = '', firstname, lastname } = this.candidate;
    const url = this.shareLinkService.linkFrom('reviews.inviteexternal.formurl', {
      candcode: code,
      firstname,
      lastname,
    });
    // Counted before the sheet opens, so a candidate who closes it without sharing is counted too.
    // Outside a device nothing is counted.
    if (this.isDevice()) this.ctrl.trackShareReviewLink();
    const name = joinName(firstname, lastname);
    const text = this.ctrl.translateService.translate('reviews.inviteexternal.message', { code, name });
    // iPhones leave out the text when there is a link beside it.
    const message = this.brxPlatformService.isIos() ? { text: `${text} ${url}` } : { text, url };
    // The link is passed on by itself on every platform, besides its place in the message: there
    // it is part of the text on iOS, after a space, and a field of its own elsewhere. The intro is
    // markup, so the code is escaped before it goes in, or a character such as "<" in it would be
    // read as a tag.
    return this.shareLinkService.share({
      url,
      message: {
        ...message,
        title: this._('reviews.inviteexternal.subject'),
        dialogTitle: this._('People.share.chooseAppToShare'),
      },
      intro: `<b>${this.colon.transform(this._('reviews.inviteexternal.referralcode'))}</b> ${escapeMarkup(code)}`,
    });
  }
}
