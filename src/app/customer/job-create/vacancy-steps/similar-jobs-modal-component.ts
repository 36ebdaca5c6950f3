import { Component, computed, inject, signal } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { CustomerContractType } from '#core/common/work/customer-contract-type';
import { BasePage } from '#core/pages/base-page';
import { AppController } from '#core/pages/app-controller';
import { Alert } from '#design-system/alert/alert';
import { Button } from '#design-system/button/button';
import { Checkbox } from '#design-system/checkbox/checkbox';
import { BrxModalService } from '#shared/dialogs/brx-modal-service';
import { ModalParams } from '#shared/dialogs/modal-params';
import { ScreenFrame } from '#shared/frame/screen-frame';
import { type ContractCardConfig, SharedContractCard } from '#shared/work/contracts/shared-contract-card';

export interface SimilarJobs {
  readonly imageUrl?: string;
  readonly jobTitle: string;
  readonly jobTitleSimilarJobs: string;
  readonly clientName: string;
  readonly displayDate: string;
  readonly location: string;
  readonly currentContractType: CustomerContractType;
}

const pills = {
  Interim: { text: 'tk.vacancyType.interim', color: 'tropical-blue' },
  Freelance: { text: 'tk.vacancyType.freelance', color: 'mimi-pink' },
} as const;

/** The same work is out under the other kind of contract. Gives true if people say that it isn't the same. */
@Component({
  selector: 'brx-similar-jobs-modal',
  imports: [Alert, Button, Checkbox, ScreenFrame, SharedContractCard, TranslatePipe],
  template: `
    <brx-screen [page]="this" [heading]="'tk.CreateJob.similarJob.ModalTitle' | translate">
      <bxs-alert type="warning">
        <span [innerHTML]="'tk.CreateJob.similarJob.warning' | translate"></span>
      </bxs-alert>
      <h2>{{ 'tk.CreateJob.similarJob.title' | translate }}</h2>
      @for (card of cards(); track $index) {
        <brx-shared-contract-card [config]="card" />
      }
      <bxs-checkbox
        required
        [text]="'tk.CreateJob.similarJob.confirmNotSameVacancy' | translate"
        [value]="isConfirmed()"
        (valueChanged)="isConfirmed.set(!!$event)"
      />
      <bxs-button footer class="outline secondary" expand="block" (click)="close(false)">
        {{ 'tk.cancel' | translate }}
      </bxs-button>
      <bxs-button footer expand="block" [disabled]="!isConfirmed()" (click)="close(true)">
        {{ 'tk.continue' | translate }}
      </bxs-button>
    </brx-screen>
  `,
})
export class SimilarJobsModalComponent extends BasePage {
  override readonly screenName = 'similar-jobs';
  override readonly ctrl = inject(AppController);
  private readonly modalService = inject(BrxModalService);
  private readonly given = inject<ModalParams<SimilarJobs>>(ModalParams).data;

  protected readonly isConfirmed = signal(false);
  protected readonly cards = computed(() => {
    const { jobTitle, jobTitleSimilarJobs, currentContractType } = this.given;
    const isFreelance = currentContractType === CustomerContractType.Freelance;
    return [this.cardOf(jobTitle, isFreelance), this.cardOf(jobTitleSimilarJobs, !isFreelance)];
  });

  private cardOf(title: string, isFreelance: boolean): ContractCardConfig {
    const { imageUrl, clientName: company, displayDate, location } = this.given;
    const { text, color } = isFreelance ? pills.Freelance : pills.Interim;
    return { title, imageUrl, company, displayDate, location, pill: { text: this._(text), color } };
  }

  protected close(isAnother: boolean): Promise<boolean> {
    return this.modalService.dismiss(isAnother);
  }

  override goBack(): Promise<boolean> {
    return this.close(false);
  }
}
