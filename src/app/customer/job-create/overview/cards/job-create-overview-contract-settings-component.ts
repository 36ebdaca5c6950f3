import { Component, computed, input, output } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { instantContractTile, toChoice } from '#shared/work/promotions/contract-tiles';
import { InfoTileComponent } from '#shared/work/promotions/info-tile';
import { OverviewSection } from '../overview-section';
import type { JobCreateOverviewViewModel } from '../vacancy-overview';

/** Whether people who accept the job have a contract at once. */
@Component({
  selector: 'brx-job-create-overview-contract-settings',
  imports: [InfoTileComponent, OverviewSection, TranslatePipe],
  template: `
    <brx-overview-section
      [heading]="'tk.newVacancy.contractSettings.title' | translate"
      [link]="'CreateJob.Edit' | translate"
      (edit)="edit.emit()"
    >
      <brx-info-tile class="card" readonlyCard [config]="config()" />
    </brx-overview-section>
  `,
})
export class JobCreateOverviewContractSettingsComponent {
  readonly contractSettings = input.required<NonNullable<JobCreateOverviewViewModel['contractSettings']>>();
  readonly edit = output();

  protected readonly config = computed(() => {
    const isOn = !!this.contractSettings().isInstantContract;
    const [on, off] = ['tk.newVacancy4.instantContractEnabled.toggle', 'tk.newVacancy4.instantContractDisabled.toggle'];
    return toChoice(instantContractTile, isOn, isOn ? on : off);
  });
}
