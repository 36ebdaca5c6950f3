import { Component, computed, inject, signal } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { firstValueFrom } from 'rxjs';
import { CandidateRoutes } from '#core/common/app/candidate-routes';
import { BasePage } from '#core/pages/base-page';
import { Row } from '#design-system/row/row';
import { CandidateEndorsementsService, type CandidateQuality } from '#domain/reviews/candidate-endorsements-service';
import type { NamedTrait } from '#domain/reviews/quality-traits';
import { AccountCandidateController } from '#shared/account/account-candidate-controller';
import { ScreenFrame } from '#shared/frame/screen-frame';
import { CandidateAskMyFriendsEndorsement } from '#shared/people/profile/candidate-ask-my-friends-endorsement';
import { CandidateNobodyEndorsed } from '#shared/people/profile/candidate-nobody-endorsed';
import { CandidateTopEndorsedTraits } from '#shared/people/profile/candidate-top-endorsed-traits';
import { QualityReview } from '#shared/people/profile/quality-review';

const topCount = 3;

/** What candidates say of themselves, and what their friends confirm. */
@Component({
  selector: 'brx-soft-skills',
  imports: [
    CandidateAskMyFriendsEndorsement,
    CandidateNobodyEndorsed,
    CandidateTopEndorsedTraits,
    QualityReview,
    Row,
    ScreenFrame,
    TranslatePipe,
  ],
  template: `
    <brx-screen [page]="this" [heading]="'settings.softSkills' | translate">
      <div class="rows">
        <bxs-row
          data-testid="soft-skills-item"
          [name]="'tk.account.educationandskills.chooseSoftSkills.title' | translate"
          (open)="goToChooseSoftSkills()"
        >
          {{ ownTraits() }}
        </bxs-row>
      </div>
      @if (last(); as review) {
        <brx-candidate-top-endorsed-traits
          [title]="'tk.aboutMe.topEndorsed.title' | translate"
          [topTraits]="topTraits()"
        />
        <brx-candidate-ask-my-friends-endorsement [candidateId]="ctrl.candidate.id" />
        <h2>{{ 'tk.account.educationandskills.softskills.friendsreviews' | translate }}</h2>
        <section class="card">
          <brx-quality-review lastReview [review]="review" [traitsName]="lastTraits()" />
        </section>
        <div class="rows">
          <bxs-row
            data-testid="reviews-item"
            [name]="'Candidate.reviews.friends' | translate"
            (open)="goToReviewsEditor()"
          />
        </div>
      } @else if (loaded()) {
        <brx-candidate-nobody-endorsed [candidateId]="ctrl.candidate.id" />
      }
    </brx-screen>
  `,
})
export class SoftSkillsPage extends BasePage {
  readonly screenName = 'Education-And-Skill-Soft-Skills';
  override readonly route = CandidateRoutes.educationAndSkillSoftSkills;
  override readonly ctrl = inject(AccountCandidateController);
  private readonly endorsements = inject(CandidateEndorsementsService);

  private readonly qualities = signal<readonly CandidateQuality[]>([]);
  private readonly own = computed(() => this.qualities().find(({ qualityType }) => qualityType === 'CandidateTraits'));
  private readonly byFriends = computed(() =>
    this.qualities().filter(({ qualityType }) => qualityType === 'CandidateEndorsements'),
  );
  protected readonly last = computed(() => this.endorsements.getLastCandidateReviewDetails(this.byFriends()));
  protected readonly ownTraits = signal('');
  protected readonly lastTraits = signal('');
  protected readonly topTraits = signal<readonly NamedTrait[]>([]);

  protected override async brxGetData(): Promise<void> {
    const { endorsements } = this;
    this.qualities.set(await firstValueFrom(endorsements.getCandidateEndorsements(this.ctrl.candidate.id)));
    const namesOf = async (quality?: CandidateQuality) =>
      quality ? firstValueFrom(endorsements.getPersonalQualityTraitsWithName(quality)) : '';
    const [own, last, top] = await Promise.all([
      namesOf(this.own()),
      namesOf(this.last()),
      firstValueFrom(endorsements.getTopTraitsWithName(this.byFriends(), topCount)),
    ]);
    this.ownTraits.set(own);
    this.lastTraits.set(last);
    this.topTraits.set(top);
  }

  protected goToChooseSoftSkills(): void {
    void this.ctrl.navigationManager.candidate.goToChooseSoftSkills({ traits: this.own()?.traits ?? [] });
  }

  protected goToReviewsEditor(): void {
    void this.ctrl.navigationManager.candidate.goTo(CandidateRoutes.reviewseditor);
  }
}
