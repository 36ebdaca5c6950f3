import { Component, input } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import { TranslatePipe } from '@ngx-translate/core';
import { BaseModal } from '#shared/dialogs/base-modal';
import { PageHeader } from '#shared/frame/page-header/page-header';
import { ReviewCard, type ReviewCardData } from '../reviews/review-card';

/** All that customers wrote about a candidate. */
@Component({
  selector: 'brx-all-reviews-modal',
  imports: [IonContent, PageHeader, ReviewCard, TranslatePipe],
  template: `
    <brx-page-header [heading]="'JobManage.jobhistorycand' | translate" (goBack)="dismiss()" />
    <ion-content>
      @for (review of reviews(); track review) {
        <brx-review-card [review]="review" [showShiftDate]="showDate()" />
      }
    </ion-content>
  `,
  styleUrl: '../../dialogs/padded-content.scss',
  styles: `
    brx-review-card {
      margin-bottom: var(--space-4);
    }
  `,
})
export class AllReviewsModal extends BaseModal {
  readonly reviews = input<readonly ReviewCardData[]>([]);
  readonly showDate = input(false);
}
