import { Component, inject, signal } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import { TranslatePipe } from '@ngx-translate/core';
import { CandidateRoutes } from '../../core/common/candidate-routes';
import { ContractTypeNL } from '../../core/common/dutch-contracts';
import { HttpStatus } from '../../core/common/http-status';
import { BrxAlertService } from '../../core/navigation/brx-alert-service';
import { BasePage } from '../../core/pages/base-page';
import { CandidateService } from '../../core/user/candidate-service';
import { Button } from '../../design-system/button/button';
import { Picture } from '../../design-system/picture/picture';
import { CandidateJobsController } from '../../shared/work/candidate-jobs-controller';
import { PageHeader } from '../../shared/frame/page-header/page-header';

/** Dutch candidates can get a flexible contract, or keep the fixed one. */
@Component({
  selector: 'brx-todo-contractproposal',
  imports: [Button, IonContent, PageHeader, Picture, TranslatePipe],
  template: `
    <brx-page-header [heading]="'felxible.contract.header.title' | translate" (goBack)="goBack()" />
    <ion-content>
      <main>
        <section class="card message">
          <bxs-picture path="assets/images/img-contract.svg" />
          <h2>{{ 'felxible.contract.title' | translate }}</h2>
          <p>{{ 'flexible.contract.content' | translate }}</p>
        </section>
        <bxs-button [disabled]="isSending()" (click)="acceptFlxContract()">
          {{ 'flexible.contract.accept' | translate }}
        </bxs-button>
        <bxs-button class="outline" [disabled]="isSending()" (click)="declineFlxContract()">
          {{ 'flexible.contract.decline' | translate }}
        </bxs-button>
        <p class="soft">{{ 'flexible.contract.note' | translate }}</p>
      </main>
    </ion-content>
  `,
  styleUrl: '../../shared/screen/_screen.scss',
})
export class ContractProposalTodoPage extends BasePage {
  readonly screenName = 'ContractProposalTodo';
  override readonly route = CandidateRoutes.todocontractproposal;
  override readonly ctrl = inject(CandidateJobsController);
  private readonly alertService = inject(BrxAlertService);
  private readonly candidateService = inject(CandidateService);
  readonly isSending = signal(false);

  acceptFlxContract(): Promise<void> {
    return this.choose(ContractTypeNL.Flexible, 'flexible.contract.confirm.msg');
  }

  declineFlxContract(): Promise<void> {
    return this.choose(ContractTypeNL.Fixed, 'flexible.contract.reject.msg');
  }

  private async choose(contract: ContractTypeNL, confirmation: string): Promise<void> {
    this.isSending.set(true);
    const answer = await this.candidateService.doUpdateContractType(contract);
    this.isSending.set(false);
    if (answer.status === HttpStatus.NOK) return this.alertService.alertOk(this.ctrl.getErrorMessage(answer));
    if (answer.status !== HttpStatus.OK) return;
    await this.ctrl.showToast(confirmation, true);
    await this.ctrl.goRoot();
  }
}
