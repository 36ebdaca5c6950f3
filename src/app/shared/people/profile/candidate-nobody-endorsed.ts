import { Component, input } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { Icon } from '#design-system/icon/icon';
import { CandidateAskMyFriendsEndorsement } from './candidate-ask-my-friends-endorsement';

/** Stands in for the endorsements of a candidate who has none. */
@Component({
  selector: 'brx-candidate-nobody-endorsed',
  imports: [CandidateAskMyFriendsEndorsement, Icon, TranslatePipe],
  template: `
    <section class="card empty">
      <h2><bxs-icon name="share-nodes" /> {{ 'tk.aboutMe.endorseInvite.title' | translate }}</h2>
      <p>{{ 'tk.aboutMe.endorseInvite.text' | translate }}</p>
      <brx-candidate-ask-my-friends-endorsement [withIcon]="false" [candidateId]="candidateId()" />
    </section>
  `,
  styleUrl: './profile-section.scss',
  styles: `
    section {
      display: grid;
      gap: var(--space-3);
      justify-items: center;
    }

    h2 {
      color: var(--ink);
    }
  `,
})
export class CandidateNobodyEndorsed {
  readonly candidateId = input.required<number>();
}
