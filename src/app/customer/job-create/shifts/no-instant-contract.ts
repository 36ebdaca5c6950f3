import { Component, computed, inject } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { Alert } from '#design-system/alert/alert';
import { canBeInstant, JobDraft } from '#domain/jobs/job-draft';

/** Says why the job won't have the instant contract that the customer wants. */
@Component({
  selector: 'brx-no-instant-contract',
  imports: [Alert, TranslatePipe],
  template: `
    @if (isOff()) {
      <bxs-alert type="warning" [title]="'CreateJob.DCNotCompatibleWarning.title' | translate">
        {{
          (draft.isAvailabilityJob()
            ? 'CreateJob.DCNotCompatibleWarning.noHours'
            : 'CreateJob.DCNotCompatibleWarning.body'
          ) | translate
        }}
      </bxs-alert>
    }
  `,
})
export class NoInstantContract {
  protected readonly draft = inject(JobDraft);
  protected readonly isOff = computed(
    () => this.draft.instantContractIsOnAsSelectedByUser() && !canBeInstant(this.draft.job()),
  );
}
