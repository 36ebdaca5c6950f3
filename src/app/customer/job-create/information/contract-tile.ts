import { booleanAttribute, Component, computed, inject, input } from '@angular/core';
import { BrxAlertService, type Question } from '#core/navigation/brx-alert-service';
import { JobDraft } from '#domain/jobs/job-draft';
import {
  autoBackupTile,
  autoBackupWarning,
  instantContractTile,
  toChoice,
} from '#shared/work/promotions/contract-tiles';
import { InfoTileComponent, type InfoTileConfig } from '#shared/work/promotions/info-tile';

interface ContractSetting {
  readonly tile: InfoTileConfig;
  readonly field: 'autoBackupEnabled' | 'isInstantContract';
  /** Says what the customer wants wherever the job can't have it for now. */
  readonly choice: 'autoBackupContractIsOnAsSelectedByUser' | 'instantContractIsOnAsSelectedByUser';
  readonly on: string;
  readonly off: string;
  readonly warning?: Question;
}

const settings: Readonly<Record<'autoBackup' | 'instantContract', ContractSetting>> = {
  autoBackup: {
    tile: autoBackupTile,
    field: 'autoBackupEnabled',
    choice: 'autoBackupContractIsOnAsSelectedByUser',
    on: 'tk.newVacancy4.autoBackupEnabled.toggle',
    off: 'tk.newVacancy4.autoBackupDisabled.toggle',
    warning: autoBackupWarning,
  },
  instantContract: {
    tile: instantContractTile,
    field: 'isInstantContract',
    choice: 'instantContractIsOnAsSelectedByUser',
    on: 'tk.newVacancy4.instantContractEnabled.toggle',
    off: 'tk.newVacancy4.instantContractDisabled.toggle',
  },
};

/** Whether the new job looks for a replacement when somebody cancels, or has contracts at once for those who accept. */
@Component({
  selector: 'brx-contract-tile',
  imports: [InfoTileComponent],
  template: `
    <brx-info-tile
      class="card"
      [config]="config()"
      [readonlyCard]="isReadOnly()"
      [toggleState]="isOn()"
      (toggleStateChange)="switch($event)"
    />
  `,
})
export class ContractTile {
  private readonly alerts = inject(BrxAlertService);
  private readonly draft = inject(JobDraft);
  readonly setting = input.required<keyof typeof settings>();
  readonly isReadOnly = input(false, { transform: booleanAttribute });

  private readonly its = computed(() => settings[this.setting()]);
  protected readonly isOn = computed(() => !!this.draft.job()[this.its().field]);
  protected readonly config = computed<InfoTileConfig>(() => {
    const { tile, on, off } = this.its();
    return this.isReadOnly() ? toChoice(tile, this.isOn(), this.isOn() ? on : off) : tile;
  });

  protected async switch(isOn: boolean): Promise<void> {
    const { warning } = this.its();
    this.store(isOn);
    if (!isOn && warning && !(await this.alerts.isSure(warning))) this.store(true);
  }

  private store(isOn: boolean): void {
    const { field, choice } = this.its();
    this.draft.change((job) => (job[field] = isOn));
    this.draft.set({ [choice]: isOn });
  }
}
