import { Component, inject } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { CandidateRoutes } from '#core/common/app/candidate-routes';
import { ContractTypeNL } from '#core/common/work/dutch-contracts';
import { action } from '#core/pages/action';
import { BasePage } from '#core/pages/base-page';
import { CandidateService } from '#core/user/candidate-service';
import { Button } from '#design-system/button/button';
import { Picture } from '#design-system/picture/picture';
import { CandidateJobsController } from '#shared/work/candidate-jobs-controller';
import { ScreenFrame } from '#shared/frame/screen-frame';

/** Lets Dutch candidates choose between a flexible contract and their fixed one. */
@Component({
  selector: 'brx-todo-contractproposal',
  imports: [Button, Picture, ScreenFrame, TranslatePipe],
  template: `
    <brx-screen [page]="this" [heading]="'felxible.contract.header.title' | translate">
      <section class="card message">
        <bxs-picture path="assets/images/img-contract.svg" />
        <h2>{{ 'felxible.contract.title' | translate }}</h2>
        <p>{{ 'flexible.contract.content' | translate }}</p>
      </section>
      <p class="soft">{{ 'flexible.contract.note' | translate }}</p>
      <bxs-button footer class="outline" [loading]="choosing()" (click)="declineFlxContract()">
        {{ 'flexible.contract.decline' | translate }}
      </bxs-button>
      <bxs-button footer [loading]="choosing()" (click)="acceptFlxContract()">
        {{ 'flexible.contract.accept' | translate }}
      </bxs-button>
    </brx-screen>
  `,
})
export class ContractProposalTodoPage extends BasePage {
  readonly screenName = 'ContractProposalTodo';
  override readonly route = CandidateRoutes.todocontractproposal;
  override readonly ctrl = inject(CandidateJobsController);
  private readonly candidateService = inject(CandidateService);
  readonly choosing = action();

  acceptFlxContract(): Promise<void> {
    return this.choose(ContractTypeNL.Flexible, 'flexible.contract.confirm.msg');
  }

  declineFlxContract(): Promise<void> {
    return this.choose(ContractTypeNL.Fixed, 'flexible.contract.reject.msg');
  }

  private choose(contract: ContractTypeNL, confirmation: string): Promise<void> {
    return this.choosing.run(
      () => this.candidateService.doUpdateContractType(contract),
      async () => {
        await this.ctrl.showToast(confirmation, true);
        await this.ctrl.goRoot();
      },
    );
  }
}
