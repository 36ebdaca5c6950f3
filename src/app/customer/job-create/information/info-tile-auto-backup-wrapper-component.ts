import { booleanAttribute, Component, computed, inject, input } from '@angular/core';
import { BrxAlertService } from '#core/navigation/brx-alert-service';
import { JobDraft } from '#domain/jobs/job-draft';
import { autoBackupTile, autoBackupWarning } from '#shared/work/promotions/contract-tiles';
import { InfoTileComponent, type InfoTileConfig } from '#shared/work/promotions/info-tile';

/** Whether a replacement is looked for when somebody cancels. */
@Component({
  selector: 'brx-info-tile-auto-backup-wrapper',
  imports: [InfoTileComponent],
  template: `
    <brx-info-tile
      class="card"
      [config]="config()"
      [readonlyCard]="isReadOnly()"
      [toggleState]="draft.job().autoBackupEnabled"
      (toggleStateChange)="switch($event)"
    />
  `,
})
export class InfoTileAutoBackupWrapperComponent {
  private readonly alerts = inject(BrxAlertService);
  protected readonly draft = inject(JobDraft);
  readonly isReadOnly = input(false, { transform: booleanAttribute });

  protected readonly config = computed<InfoTileConfig>(() => ({
    ...autoBackupTile,
    ...(this.isReadOnly() && { title: this.stateText() }),
  }));
  private readonly stateText = computed(() =>
    this.draft.job().autoBackupEnabled
      ? 'tk.newVacancy4.autoBackupEnabled.toggle'
      : 'tk.newVacancy4.autoBackupDisabled.toggle',
  );

  protected async switch(isOn: boolean): Promise<void> {
    this.store(isOn);
    if (!isOn && !(await this.alerts.isSure(autoBackupWarning))) this.store(true);
  }

  private store(autoBackupEnabled: boolean): void {
    this.draft.change((job) => (job.autoBackupEnabled = autoBackupEnabled));
    this.draft.set({ autoBackupContractIsOnAsSelectedByUser: autoBackupEnabled });
  }
}
