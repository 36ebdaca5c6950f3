import { Component } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { Alert } from '#design-system/alert/alert';
import { Button } from '#design-system/button/button';
import { BaseModal } from '#shared/dialogs/base-modal';

const titles: Record<string, string> = {
  Interim: 'tk.editjob.notContractReady.interim.title',
  Freelance: 'tk.editjob.notContractReady.freelance.title',
};

/** Says that a profile is complete, but has yet to be looked at. */
@Component({
  selector: 'brx-job-not-contract-ready',
  imports: [Alert, Button, TranslatePipe],
  template: `
    @if (title) {
      <h2>{{ title | translate }}</h2>
    }
    <bxs-alert
      type="warning"
      customIcon="fa-hourglass-half"
      [title]="'tk.home.profilecompleteCard.underReviewTitle' | translate"
    >
      {{ 'tk.home.customer.profilecompleteCard.underReviewSubtitle' | translate }}
    </bxs-alert>
    <bxs-button class="secondary outline" expand="block" (click)="cancel()">{{ 'tk.cancel' | translate }}</bxs-button>
  `,
  styleUrl: './job-profile-modal.scss',
})
export class JobNotContractReadyModal extends BaseModal {
  readonly title = titles[this.modalParams.get<string>('contractType')];

  cancel(): void {
    void this.dismiss({ completed: false });
  }
}
