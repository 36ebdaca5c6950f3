import { Component, computed, effect, inject, type OnInit, output } from '@angular/core';
import { takeUntilDestroyed, toSignal } from '@angular/core/rxjs-interop';
import { FormControl, FormsModule, ReactiveFormsModule } from '@angular/forms';
import { TranslatePipe } from '@ngx-translate/core';
import type { CustomerContractType } from '#core/common/work/customer-contract-type';
import { Trouble } from '#core/errors/trouble';
import { Doors } from '#core/navigation/doors';
import { Alert } from '#design-system/alert/alert';
import { Button } from '#design-system/button/button';
import { Checkbox } from '#design-system/checkbox/checkbox';
import { Label } from '#design-system/label/label';
import { Row } from '#design-system/row/row';
import { TextInput } from '#design-system/text-input/text-input';
import { Textarea } from '#design-system/textarea/textarea';
import { Toggle } from '#design-system/toggle/toggle';
import type { Job } from '#domain/jobs/job';
import { JobCreateFlow } from '#domain/jobs/job-create-steps';
import { jobSheet } from '#shared/doors/customer/account';
import { ContractTypeFilter } from '#shared/forms/contract-type-filter';
import { OpenUrlService } from '#shared/phone/open-url-service';
import { JobCreateController } from '../wizard/job-create-controller';
import { Missing } from '#shared/forms/missing';
import { ContractSettingsComponent } from './contract-settings-component';
import { disabledFieldsFor } from './job-locks';
import { JobPlaceComponent } from './job-place-component';
import { JobWork } from './job-work';
import { selectableStatutes } from './selectable-statutes';
import { WhoCanApplyComponent } from './who-can-apply-component';

/** What the work is, where, and who may do it. Writes into the job that is made or changed. */
@Component({
  selector: 'brx-editjob',
  imports: [
    Alert,
    Button,
    Checkbox,
    ContractSettingsComponent,
    ContractTypeFilter,
    FormsModule,
    JobPlaceComponent,
    Label,
    Missing,
    ReactiveFormsModule,
    Row,
    TextInput,
    Textarea,
    Toggle,
    TranslatePipe,
    WhoCanApplyComponent,
  ],
  templateUrl: './edit-job-component.html',
  styleUrl: './edit-job-component.scss',
})
export class EditJobComponent implements OnInit {
  private readonly ctrl = inject(JobCreateController);
  private readonly doors = inject(Doors);
  private readonly openUrlService = inject(OpenUrlService);
  private readonly trouble = inject(Trouble);
  protected readonly draft = this.ctrl.draft;
  /** Loaded by the page, so that its frame can show how that goes. */
  protected readonly work = inject(JobWork);

  /** The customer has changed something. */
  readonly changedEmitter = output();

  protected readonly job = this.draft.job;
  private readonly editInfo = this.draft.editFixedFreelanceVacancyInfo();
  protected readonly showExistingOffersAreNotAffectedAlert = !!this.editInfo?.showExistingOffersAreNotAffectedAlert;
  protected readonly locks = disabledFieldsFor(this.draft.jobFlowType(), this.editInfo?.editableFields);

  private readonly isFilterAllowed = toSignal(this.ctrl.contractTypeFilterService.showFilter$, { initialValue: false });
  protected readonly showFilter = computed(() => this.work.isSupported() && this.isFilterAllowed());
  protected readonly contractType = new FormControl<CustomerContractType | null>(this.work.filter() ?? null);

  protected readonly hasBox = computed(
    () => !!this.job().subfunction && (this.work.isFreelance() || !!this.ctrl.features['wpf']),
  );
  protected readonly committeeFlags = computed(() => {
    const { functions, jcs } = this.ctrl.customer;
    const committee = functions.find(({ id }) => id === this.job().function)?.pc;
    return jcs.find(({ code }) => code === committee)?.flags ?? {};
  });

  constructor() {
    this.contractType.valueChanges.pipe(takeUntilDestroyed()).subscribe((type) => type && void this.chooseType(type));
    // The kind may be settled without a choice: by the job, or because the customer only hires one.
    effect(() => this.contractType.setValue(this.work.filter() ?? null));
  }

  ngOnInit(): void {
    const { jobFlowType, selectedTeam, prolongJobId } = this.draft.values();
    const { editInterimJob, editFixedFreelanceVacancy } = JobCreateFlow;
    if (jobFlowType === editInterimJob || jobFlowType === editFixedFreelanceVacancy)
      this.ctrl.contractTypeFilterService.setShowFilter(false);
    this.draft.set({ isFixedFreelanceProlong: false });

    const { customer, features } = this.ctrl;
    this.draft.change((job) => {
      if (selectedTeam) {
        job.team = selectedTeam;
        job.companyunit = customer.teams.find(({ id }) => id === selectedTeam)?.companyunit ?? job.companyunit;
      }
      if (job.id <= 0 && job.subfunction) {
        const { normal, flex, student } = selectableStatutes(job, customer, features);
        job.allownormal &&= normal;
        job.allowflex &&= flex;
        job.allowstudent &&= student;
      }
      // Freelancers have no job sheet: their work has a box of its own.
      if (!this.work.isFreelance())
        job.isJobsheetValid ||= job.id !== -1 || prolongJobId !== -1 || this.work.needsNoSheet();
    });
  }

  /** The choice goes back to the kind before if the customer may not hire the new one. */
  private async chooseType(type: CustomerContractType): Promise<void> {
    if (type === this.work.filter()) return;
    try {
      if (await this.work.chooseType(type)) this.changedEmitter.emit();
    } catch (error) {
      void this.trouble.tell(error, () => this.contractType.setValue(type));
    }
    this.contractType.setValue(this.work.filter() ?? null);
  }

  protected async chooseFunction(): Promise<void> {
    if (await this.work.openSelectorFunctions()) this.changedEmitter.emit();
  }

  protected async chooseSubfunction(): Promise<void> {
    if (await this.work.openSelectorSubFunctions()) this.changedEmitter.emit();
  }

  protected edit(fields: Partial<Job>): void {
    this.draft.change((job) => Object.assign(job, fields));
    this.changedEmitter.emit();
  }

  protected setDress(hasdress: boolean): void {
    this.edit(hasdress ? { hasdress } : { hasdress, dress: '' });
  }

  protected async openJobSheet(): Promise<void> {
    const sheet = this.ctrl.customer.subfunctions.find(({ id }) => id === this.job().subfunction);
    if (sheet) await this.doors.open(jobSheet, { customerSubfunctionId: sheet.customerSubfunctionId });
  }

  protected async openAgreement(): Promise<void> {
    await this.openUrlService.openUrl(this.ctrl._('tk.createjob.freelanceAgreement.link'));
  }
}
