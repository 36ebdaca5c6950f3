import { booleanAttribute, Component, inject, input } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { BrxApp } from '#core/app-context/brx-app';
import { action } from '#core/pages/action';
import { AppTranslateService } from '#core/texts/app-translate-service';
import { Button } from '#design-system/button/button';
import { Icon } from '#design-system/icon/icon';
import { CandidateEndorsementsService } from '#domain/reviews/candidate-endorsements-service';
import { SocialSharingService } from '#shared/phone/social-sharing-service';

/** Lets candidates ask friends to say what they are good at. */
@Component({
  selector: 'brx-candidate-ask-my-friends-endorsement',
  imports: [Button, Icon, TranslatePipe],
  template: `
    <bxs-button class="text-only no-padding" [loading]="asking()" (click)="generateLinks()">
      @if (withIcon()) {
        <bxs-icon name="share-nodes" />
      }
      {{ 'tk.aboutMe.topEndorsed.linkLabel' | translate }}
    </bxs-button>
  `,
})
export class CandidateAskMyFriendsEndorsement {
  private readonly brxApp = inject(BrxApp);
  private readonly endorsements = inject(CandidateEndorsementsService);
  private readonly sharingService = inject(SocialSharingService);
  private readonly translateService = inject(AppTranslateService);

  readonly withIcon = input(true, { transform: booleanAttribute });
  readonly candidateId = input.required<number>();
  protected readonly asking = action();

  generateLinks(): Promise<void> {
    return this.asking.run(
      () => this.endorsements.getAskFriendEndorsementLinks(this.candidateId()),
      ({ shortLink }) => this.shareLink(shortLink),
    );
  }

  shareLink(url: string): Promise<void> {
    const key = 'tk.aboutMe.askAfriendForEndorsements.socialMediaText';
    const candidateFirstName = this.brxApp.candidate?.firstname ?? '';
    return this.sharingService.share({ text: this.translateService.translate(key, { candidateFirstName }), url });
  }
}
