import { Component } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { defaultAvatar, defaultCustomerPicture } from '#core/common/app/default-pictures';
import { Avatar } from '#design-system/avatar/avatar';
import { Row } from '#design-system/row/row';
import type { TraitReviewer } from '#domain/reviews/quality-traits';
import { BaseModal } from '#shared/dialogs/base-modal';

/** Who vouches for a candidate. */
@Component({
  selector: 'brx-reviewers',
  imports: [Avatar, Row, TranslatePipe],
  template: `
    <h2>{{ 'tk.allEndorsments.reviewers' | translate }}</h2>
    <div class="rows">
      @for (reviewer of reviewers; track $index) {
        <bxs-row still [name]="reviewer.name ?? ''">
          <bxs-avatar start size="size40" [src]="reviewer.image || pictures[reviewer.type]" />
        </bxs-row>
      }
    </div>
  `,
  styles: `
    h2 {
      margin-top: 0;
    }

    .rows {
      max-height: 60vh;
      overflow: auto;
    }
  `,
})
export class ReviewersModal extends BaseModal {
  protected readonly reviewers = this.modalParams.get<readonly TraitReviewer[]>('reviewers');
  protected readonly pictures: Readonly<Record<string, string>> = {
    candidate: defaultAvatar,
    customer: defaultCustomerPicture,
  };
}
