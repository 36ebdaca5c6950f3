import { Component, inject } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { BX_ACTIVE_USER } from '#core/app-context/active-user';
import { CustomerContractType } from '#core/common/work/customer-contract-type';
import { action } from '#core/pages/action';
import { CustomerContractTypeService } from '#core/user/customer-contract-type-service';
import { animationOptions } from '#design-system/animation/animation-options';
import { VectorAnimation } from '#design-system/animation/vector-animation';
import { Button } from '#design-system/button/button';
import { BaseModal } from '#shared/dialogs/base-modal';

const titles: Partial<Record<string, string>> = {
  Interim: 'tk.editJob.switchIntent.interim.title',
  Freelance: 'tk.editJob.switchIntent.freelance.title',
};

/** For a customer who has only worked with temps or only with freelancers so far, and now looks for the others. */
@Component({
  selector: 'brx-job-switch-intent',
  imports: [Button, TranslatePipe, VectorAnimation],
  template: `
    <bxs-animation [options]="picture" />
    <h2>{{ title | translate }}</h2>
    <div class="answers">
      <bxs-button class="outline secondary" expand="block" data-testid="cancelBtn" (click)="cancel()">
        {{ 'tk.editJob.switchIntent.modal.maybeLater.button.label' | translate }}
      </bxs-button>
      <bxs-button expand="block" data-testid="switchIntentBtn" [loading]="switching()" (click)="switchIntent()">
        {{ 'tk.editJob.switchIntent.modal.switchIntent.button.label' | translate }}
      </bxs-button>
    </div>
  `,
  styleUrl: '../../../shared/work/job-profile/job-profile-modal.scss',
  styles: `
    bxs-animation {
      width: 8rem;
      margin: 0 auto;
    }
  `,
})
export class JobSwitchIntentComponent extends BaseModal {
  private readonly activeUser = inject(BX_ACTIVE_USER);
  private readonly contractTypes = inject(CustomerContractTypeService);
  protected readonly title = titles[this.modalParams.get<string>('contractType')] ?? '';
  protected readonly picture = animationOptions('rocket');
  protected readonly switching = action();

  protected switchIntent(): Promise<void> {
    return this.switching.run(
      () => this.contractTypes.setContractType(this.activeUser.id, CustomerContractType.InterimAndFreelance),
      () => this.dismiss({ completed: true }),
    );
  }

  protected cancel(): void {
    void this.dismiss({ completed: false });
  }
}
