import { Component, inject } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { CustomerRoutes } from '#core/common/app/customer-routes';
import { NavigationManager } from '#core/navigation/navigation-manager';
import { Button } from '#design-system/button/button';
import { Icon } from '#design-system/icon/icon';
import { BaseModal } from '#shared/dialogs/base-modal';

const titles: Record<string, string> = {
  Interim: 'tk.editJob.missingInfo.modal.interim.title',
  Freelance: 'tk.editJob.missingInfo.modal.freelance.title',
};

/** Says that a customer's profile lacks something for the kind of contract that they want. */
@Component({
  selector: 'brx-job-profile-incomplete-modal',
  imports: [Button, Icon, TranslatePipe],
  template: `
    <bxs-icon name="rocket-launch" />
    @if (title) {
      <h2>{{ title | translate }}</h2>
    }
    <p>{{ 'tk.editJob.missingInfo.modal.text' | translate: { amount } }}</p>
    <div class="answers">
      <bxs-button class="secondary outline" expand="block" (click)="cancel()">
        {{ 'tk.editJob.missingInfo.modal.maybeLater.button.label' | translate }}
      </bxs-button>
      <bxs-button expand="block" (click)="openProfileIncompletePage()">
        {{ 'tk.editJob.missingInfo.modal.completeProfile.button.label' | translate }}
      </bxs-button>
    </div>
  `,
  styleUrl: './job-profile-modal.scss',
})
export class JobProfileIncompleteModal extends BaseModal {
  private readonly navigationManager = inject(NavigationManager);
  readonly title = titles[this.modalParams.get<string>('contractType')];
  readonly amount = this.modalParams.get<number>('amountOfSteps');

  async openProfileIncompletePage(): Promise<void> {
    await this.dismiss({ completed: true });
    await this.navigationManager.customer.goTo(CustomerRoutes.missingInformation);
  }

  cancel(): void {
    void this.dismiss({ completed: false });
  }
}
