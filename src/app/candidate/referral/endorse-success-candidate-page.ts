import { Component, inject } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { CandidateRoutes } from '#core/common/app/candidate-routes';
import { inputOf } from '#core/navigation/door';
import { BasePage } from '#core/pages/base-page';
import { Button } from '#design-system/button/button';
import { Picture } from '#design-system/picture/picture';
import { AccountCandidateController } from '#shared/account/account-candidate-controller';
import { ScreenFrame } from '#shared/frame/screen-frame';
import { firstNameOf } from './endorse-candidate-page';

/** Thanks for the good word, and the way to get some as well. */
@Component({
  selector: 'brx-endorse-success-candidate',
  imports: [Button, Picture, ScreenFrame, TranslatePipe],
  template: `
    <brx-screen [page]="this" [heading]="'reviews.title' | translate">
      <section class="card message">
        <bxs-picture path="assets/images/icon-party-popper.svg" />
        <h2>{{ 'tk.rateYourFriend.thanksMessage' | translate: { candidate: firstName } }}</h2>
        <p>{{ 'tk.rateYourFriend.alsoNeedHelp' | translate }}</p>
      </section>
      <bxs-button footer expand="block" (click)="goToSoftSkills()">
        {{ 'tk.rateYourFriend.askFriendsButton.label' | translate }}
      </bxs-button>
    </brx-screen>
  `,
})
export class EndorseSuccessCandidatePage extends BasePage {
  readonly screenName = 'Endorse-success-candidate';
  override readonly route = CandidateRoutes.referralSuccess;
  override readonly ctrl = inject(AccountCandidateController);
  readonly endorsedCandidate = inputOf(CandidateRoutes.referralSuccess)?.candidate;
  protected readonly firstName = firstNameOf(this.endorsedCandidate);

  /** A reload has forgotten whom it was about. The screen below is the form, which has been sent. */
  protected override async brxGetData(): Promise<void> {
    if (!this.endorsedCandidate) await this.goRoot();
  }

  protected goToSoftSkills(): void {
    void this.ctrl.navManager.candidate.goTo(CandidateRoutes.educationAndSkillSoftSkills);
  }
}
