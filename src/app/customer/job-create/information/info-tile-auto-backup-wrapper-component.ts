import { booleanAttribute, Component, computed, inject, input } from '@angular/core';
import { BrxAlertService } from '#core/navigation/brx-alert-service';
import { AppController } from '#core/pages/app-controller';
import { JobDraft } from '#domain/jobs/job-draft';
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
  private readonly app = inject(AppController);
  protected readonly draft = inject(JobDraft);
  readonly isReadOnly = input(false, { transform: booleanAttribute });

  protected readonly config = computed<InfoTileConfig>(() => ({
    title: this.isReadOnly() ? this.stateText() : 'tk.createVaca.autoBackup.title',
    description: 'tk.createVaca.autoBackup.description',
    type: 'autoBackup',
    readonlyPromoPage: true,
    candidateAutoBackup: false,
  }));
  private readonly stateText = computed(() =>
    this.draft.job().autoBackupEnabled
      ? 'tk.newVacancy4.autoBackupEnabled.toggle'
      : 'tk.newVacancy4.autoBackupDisabled.toggle',
  );

  /** Whoever switches it off hears what that means, and may think better of it. */
  protected async switch(isOn: boolean): Promise<void> {
    this.store(isOn);
    if (isOn) return;
    const { value } = await this.alerts.alertP({
      backdropDismiss: false,
      header: this.app._('tk.createVaca.autoBackup.warningMessage.title'),
      message: this.app._('tk.createVaca.autoBackup.warningMessage.description'),
      buttons: [
        { text: this.app._('tk.cancel'), value: 'Cancel', cssClass: 'alert-button-outline' },
        { text: this.app._('tk.continue'), value: 'OK' },
      ],
    });
    if (value !== 'OK') this.store(true);
  }

  private store(autoBackupEnabled: boolean): void {
    this.draft.change((job) => (job.autoBackupEnabled = autoBackupEnabled));
    this.draft.set({ autoBackupContractIsOnAsSelectedByUser: autoBackupEnabled });
  }
}
