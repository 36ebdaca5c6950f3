import { Component, computed, inject, signal } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { firstValueFrom } from 'rxjs';
import { CandidateRoutes } from '#core/common/app/candidate-routes';
import { UserDomain } from '#core/common/identity/user-domain';
import { inputOf } from '#core/navigation/door';
import { action } from '#core/pages/action';
import { BasePage } from '#core/pages/base-page';
import { GroupAvatar, type GroupAvatarPerson } from '#design-system/avatar/group-avatar';
import { Button } from '#design-system/button/button';
import { Checkbox } from '#design-system/checkbox/checkbox';
import { CandidateEndorsementsService } from '#domain/reviews/candidate-endorsements-service';
import { EndorsedQualityService } from '#domain/reviews/endorsed-quality-service';
import type { NamedTrait, TraitReviewer } from '#domain/reviews/quality-traits';
import { AccountCandidateController } from '#shared/account/account-candidate-controller';
import { BrxModalService } from '#shared/dialogs/brx-modal-service';
import { CountPipe } from '#shared/formats/count-pipe';
import { ScreenFrame } from '#shared/frame/screen-frame';
import { ReviewersModal } from './reviewers-modal';

const mostTraits = 3;
const mostPictures = 3;

/** Candidates choose up to three traits that describe them, and see who else thinks so. */
@Component({
  selector: 'brx-account-choose-soft-skills',
  imports: [Button, Checkbox, CountPipe, GroupAvatar, ScreenFrame, TranslatePipe],
  templateUrl: './account-choose-soft-skills-page.html',
  styleUrl: './account-choose-soft-skills-page.scss',
})
export class AccountChooseSoftSkillsPage extends BasePage {
  readonly screenName = 'Education-And-Skill-Soft-Skills-Choose';
  override readonly route = CandidateRoutes.educationAndSkillSoftSkillsChoose;
  override readonly ctrl = inject(AccountCandidateController);
  private readonly endorsements = inject(CandidateEndorsementsService);
  private readonly modalService = inject(BrxModalService);
  private readonly qualityService = inject(EndorsedQualityService);
  private readonly given = inputOf(CandidateRoutes.educationAndSkillSoftSkillsChoose);

  protected readonly saving = action();
  protected readonly traits = signal<readonly NamedTrait[]>([]);
  protected readonly reviewers = signal<readonly TraitReviewer[]>([]);
  protected readonly chosen = signal<ReadonlySet<number>>(new Set());
  protected readonly changed = signal(false);

  protected readonly selectedTraitsCount = computed(() => this.chosen().size);
  protected readonly disableCheckboxes = computed(() => this.selectedTraitsCount() >= mostTraits);
  protected readonly reviewerNumbers = computed(() => ({
    candidateReviewersNumber: this.reviewers().filter(({ type }) => type === UserDomain.candidate).length,
    customerReviewersNumber: this.reviewers().filter(({ type }) => type === UserDomain.customer).length,
  }));

  protected override async brxGetData(): Promise<void> {
    if (this.loaded()) return;
    const qualities = await firstValueFrom(this.endorsements.getCandidateEndorsements(this.ctrl.candidate.id));
    const [traits, reviewers] = await Promise.all([
      firstValueFrom(this.endorsements.getAllTraitsOfQualitiesWithName(qualities)),
      firstValueFrom(this.endorsements.getAllReviewers(qualities)),
    ]);
    // After a reload of the address nobody hands over what was chosen before.
    const own = qualities.find(({ qualityType }) => qualityType === 'CandidateTraits')?.traits;
    const before = this.given?.traits ?? own ?? [];
    this.traits.set(traits);
    this.reviewers.set(reviewers);
    this.chosen.set(new Set(traits.map(({ id }) => id).filter((id) => before.includes(id))));
  }

  protected onChangeTrait(id: number, isChosen: boolean): void {
    this.chosen.update((chosen) => new Set(isChosen ? [...chosen, id] : [...chosen].filter((one) => one !== id)));
    this.changed.set(true);
  }

  protected picturesOf(people: readonly TraitReviewer[]): readonly GroupAvatarPerson[] {
    return people.slice(0, mostPictures).map(({ id, type, image }) => ({ id, type, image: image ?? undefined }));
  }

  protected openReviewersModal(reviewers: readonly TraitReviewer[]): void {
    void this.modalService.modal(ReviewersModal, { reviewers }, { cssClass: 'bottom-modal' });
  }

  protected sendPersonalTraits(): Promise<void> {
    const traitIds = [...this.chosen()].sort((first, second) => first - second);
    return this.saving.run(
      () => this.qualityService.updateQualityCandidateTraits(this.ctrl.candidate.id, traitIds),
      () => this.ctrl.saved(this),
    );
  }
}
