import { Component, computed, inject, type OnDestroy, signal } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { CustomerRoutes } from '#core/common/app/customer-routes';
import { inputOf } from '#core/navigation/door';
import { action } from '#core/pages/action';
import { BasePage } from '#core/pages/base-page';
import { Button } from '#design-system/button/button';
import type { Job } from '#domain/jobs/job';
import { JobCreateFlow } from '#domain/jobs/job-create-steps';
import { FlowService } from '#shared/flows/flow-service';
import { ScreenFrame } from '#shared/frame/screen-frame';
import { JobCreateController } from '../wizard/job-create-controller';
import { EditJobComponent } from './edit-job-component';
import { JobWork } from './job-work';

/** What the form fills in by itself is no change of the customer's. */
const ownFields: readonly string[] = ['locationId', 'isJobsheetValid', 'functionname'] satisfies (keyof Job)[];

/** Changes what a job for temps says, while people can already see it. */
@Component({
  selector: 'brx-editjob-page',
  imports: [Button, EditJobComponent, ScreenFrame, TranslatePipe],
  providers: [JobWork],
  template: `
    <brx-screen [page]="this" [heading]="'CreateJob.EditJob' | translate">
      @if (loaded()) {
        <brx-editjob />
      }
      <bxs-button
        footer
        expand="block"
        [hidden]="!hasChanged()"
        [disabled]="!canSave()"
        [loading]="saving()"
        (click)="doSave()"
      >
        {{ 'tk.save' | translate }}
      </bxs-button>
    </brx-screen>
  `,
})
export class EditJobPage extends BasePage implements OnDestroy {
  override readonly screenName = 'Job-edit';
  override readonly ctrl = inject(JobCreateController);
  private readonly jobId = inputOf(CustomerRoutes.editJob)?.jobId;
  private readonly work = inject(JobWork);
  private readonly draft = this.ctrl.draft;
  private readonly flows = inject(FlowService);
  private readonly original = signal<Readonly<Job> | undefined>(undefined);
  /** Before the form filled in anything. */
  private stored!: Readonly<Job>;
  protected readonly saving = action();

  protected readonly hasChanged = computed(() => {
    const before = this.original();
    return !!before && textOf(this.draft.job()) !== textOf(before);
  });
  protected readonly canSave = computed(() => this.hasChanged() && this.ctrl.isJobInfoOK());

  protected override async brxGetData(): Promise<void> {
    if (this.loaded()) return;
    if (!this.jobId) return this.backToOpener();
    this.stored = await this.ctrl.getDoEditJobData(this.jobId);
    // The defaults are for new jobs.
    const jobinfo = { hasSetAutoBackupSettings: true, hasSetInstantContractSettings: true };
    const stepConfigs = { ...this.draft.stepConfigs(), jobinfo };
    // After a reload only the page itself knows what it does.
    this.draft.set({ jobFlowType: JobCreateFlow.editInterimJob, stepConfigs });
    await this.work.load();
    this.original.set(this.draft.job());
  }

  protected doSave(): Promise<void> {
    return this.saving.run(
      () => this.ctrl.doSaveJobEdit(this.stored),
      () => super.goBack(),
    );
  }

  override async goBack(): Promise<void> {
    if (!this.hasChanged() || (await this.flows.mayLoseInput())) await super.goBack();
  }

  override ngOnDestroy(): void {
    super.ngOnDestroy();
    this.ctrl.cleanup();
  }
}

function textOf({ customer: _, ...job }: Readonly<Job>): string {
  return JSON.stringify(job, (name, value: unknown) => (ownFields.includes(name) ? undefined : value));
}
