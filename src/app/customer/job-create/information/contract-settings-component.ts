import { Component, computed, inject, input, type OnInit, signal } from '@angular/core';
import { FormsModule } from '@angular/forms';
import { TranslatePipe } from '@ngx-translate/core';
import { share } from 'rxjs';
import type { ApiVacancySettings } from '#api/fr/models/contracts';
import { quietly } from '#core/errors/quietly';
import { Label } from '#design-system/label/label';
import { Textarea } from '#design-system/textarea/textarea';
import { JobCreateFlow } from '#domain/jobs/job-create-steps';
import { CustomerContractSettingsService } from '#domain/settings/customer-contract-settings-service';
import { BaseJobStateService } from '#domain/vacancies/job-states/base-job-state-service';
import { JobCreateController } from '../wizard/job-create-controller';
import { ContractTile } from './contract-tile';
import type { DisabledFields } from './job-locks';

/** Instant contract and auto backup, as the customer always has them until a job asks for something else. */
@Component({
  selector: 'brx-contract-settings',
  imports: [FormsModule, ContractTile, Label, Textarea, TranslatePipe],
  template: `
    @if (hasAutoBackup() || hasInstantContract()) {
      <h2>{{ 'tk.newVacancy.contractSettings.title' | translate }}</h2>
      @if (hasAutoBackup()) {
        <brx-contract-tile setting="autoBackup" [isReadOnly]="disabledFields().autoBackup" />
      }
      @if (hasInstantContract()) {
        <brx-contract-tile setting="instantContract" [isReadOnly]="disabledFields().instantContract" />
      }
    }
    @if (showCandidateCriteria()) {
      <bxs-textarea
        [label]="'tk.createJob.idealCandidateTextarea.title' | translate"
        [placeholder]="'tk.createJob.idealCandidateTextarea.placeholder' | translate"
        [rows]="3"
        [charLimit]="2048"
        [disabled]="disabledFields().candidateCriteria"
        [ngModel]="draft.job().candidatecriteria"
        (ngModelChange)="setCriteria($event)"
      />
      <bxs-label icon="circle-info">{{ 'tk.createJob.idealCandidateTextarea.helperText' | translate }}</bxs-label>
    }
  `,
  styles: `
    :host {
      display: grid;
      gap: var(--space-3);
    }
  `,
})
export class ContractSettingsComponent implements OnInit {
  private readonly baseJob = inject(BaseJobStateService);
  private readonly contractSettings = inject(CustomerContractSettingsService);
  private readonly ctrl = inject(JobCreateController);
  protected readonly draft = this.ctrl.draft;

  readonly isFreelance = input.required<boolean>();
  readonly disabledFields = input.required<DisabledFields>();

  private readonly vacancySettings = signal<ApiVacancySettings | undefined>(undefined);
  private readonly mayHaveAutoBackup = signal(false);
  protected readonly hasAutoBackup = computed(() => this.mayHaveAutoBackup() && !this.isFreelance());
  protected readonly hasInstantContract = computed(
    () =>
      !!this.vacancySettings()?.instantContract.isEligible &&
      this.draft.jobFlowType() !== JobCreateFlow.createDirectOffer,
  );
  protected readonly showCandidateCriteria = computed(
    () =>
      !!this.vacancySettings()?.requestCandidateCriteria &&
      !this.draft.didSelectFavorite() &&
      !!this.draft.job().isInstantContract &&
      !this.isFreelance(),
  );

  ngOnInit(): void {
    if (!this.draft.isJobDay()) void this.load();
  }

  private async load(): Promise<void> {
    const contractSettings$ = this.contractSettings.getCustomerContractSettings().pipe(share());
    const [vacancySettings, contractSettings, mayHaveAutoBackup] = await Promise.all([
      quietly(this.ctrl.getInstantContractSettings()),
      quietly(contractSettings$),
      quietly(this.ctrl.shouldShowAutoBackup(contractSettings$)),
    ]);
    this.baseJob.updateJobProperties({ vacancySettings });
    this.vacancySettings.set(vacancySettings);
    this.mayHaveAutoBackup.set(!!mayHaveAutoBackup);
    if (vacancySettings)
      this.applyDefaults(vacancySettings.instantContract.isEnabled, !!contractSettings?.autoBackup?.isEnabled);
  }

  /** Once for each new job: later the customer's own choice holds. */
  private applyDefaults(isInstantContract: boolean, autoBackupEnabled: boolean): void {
    const { jobinfo, ...others } = this.draft.stepConfigs();
    if (!jobinfo.hasSetAutoBackupSettings) {
      this.draft.change((job) => (job.autoBackupEnabled = autoBackupEnabled));
      this.draft.set({ autoBackupContractIsOnAsSelectedByUser: autoBackupEnabled });
    }
    if (!jobinfo.hasSetInstantContractSettings) {
      this.draft.change((job) => (job.isInstantContract = isInstantContract));
      // The customer may have gone on to the steps for freelancers meanwhile.
      this.baseJob.updateJobProperties({ isInstantContract });
      this.draft.set({ instantContractIsOnAsSelectedByUser: isInstantContract });
    }
    const isSet = { hasSetAutoBackupSettings: true, hasSetInstantContractSettings: true };
    this.draft.set({ stepConfigs: { ...others, jobinfo: isSet } });
  }

  protected setCriteria(criteria: string): void {
    this.draft.change((job) => (job.candidatecriteria = criteria));
  }
}
