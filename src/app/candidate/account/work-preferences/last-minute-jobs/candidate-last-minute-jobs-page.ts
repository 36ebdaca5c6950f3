import { Component, computed, inject, signal } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { CandidateRoutes } from '#core/common/app/candidate-routes';
import { BrxAlertService } from '#core/navigation/brx-alert-service';
import { action } from '#core/pages/action';
import { BasePage } from '#core/pages/base-page';
import { answerOf } from '#core/transport/answer-of';
import { Button } from '#design-system/button/button';
import { CandidateContractSettingsService } from '#domain/settings/candidate-contract-settings-service';
import { AccountCandidateController } from '#shared/account/account-candidate-controller';
import { ScreenFrame } from '#shared/frame/screen-frame';
import { type InfoTileConfig, InfoTileComponent } from '#shared/work/promotions/info-tile';

/** Whether the candidate wants to hear of jobs for which somebody has just fallen out. */
@Component({
  selector: 'brx-candidate-last-minute-jobs',
  imports: [Button, InfoTileComponent, ScreenFrame, TranslatePipe],
  template: `
    <brx-screen [page]="this" [heading]="'lastminutejobs.title' | translate">
      @if (oldAutoBackupEnabled() !== undefined) {
        <brx-info-tile
          [config]="infoAutoBackupTileConfig"
          [toggleState]="autoBackupEnabled()"
          (toggleStateChange)="updateAutoBackup($event)"
        />
      } @else if (loaded()) {
        <p>{{ 'lastminutejobs.none' | translate }}</p>
      }
      @if (oldAutoBackupEnabled() !== undefined) {
        <bxs-button
          footer
          id="btnSave"
          expand="block"
          [hidden]="!hasChanged()"
          [loading]="saving()"
          (click)="toggleAutoBackup()"
        >
          {{ 'tk.save' | translate }}
        </bxs-button>
      }
    </brx-screen>
  `,
})
export class CandidateLastMinuteJobsPage extends BasePage {
  readonly screenName = 'Settings-last-minute-jobs';
  override readonly route = CandidateRoutes.lastminutejobs;
  override readonly ctrl = inject(AccountCandidateController);
  private readonly alertService = inject(BrxAlertService);
  private readonly contractSettings = inject(CandidateContractSettingsService);

  protected readonly infoAutoBackupTileConfig: InfoTileConfig = {
    title: 'settings.preferences.lastminutejobs.title',
    description: 'tk.autoBackup.candidate.settings.infotile.description',
    type: 'autoBackup',
    readonlyPromoPage: true,
    candidateAutoBackup: true,
  };
  readonly autoBackupEnabled = signal(false);
  /** Unknown until it has been read; some countries have no such jobs. */
  readonly oldAutoBackupEnabled = signal<boolean | undefined>(undefined);
  protected readonly hasChanged = computed(() => this.autoBackupEnabled() !== (this.oldAutoBackupEnabled() ?? false));
  protected readonly saving = action();

  protected override async brxGetData(): Promise<void> {
    if (this.loaded()) return;
    const settings = await answerOf(this.contractSettings.getCandidateContractSettings());
    this.autoBackupEnabled.set(!!settings?.autoBackup.isEnabled);
    this.oldAutoBackupEnabled.set(settings?.autoBackup.isEnabled);
  }

  /** Off only after a yes to what that means. */
  protected async updateAutoBackup(isEnabled: boolean): Promise<void> {
    this.autoBackupEnabled.set(isEnabled);
    if (isEnabled) return;
    const { value } = await this.alertService.alertP({
      header: this._('tk.autoBackup.candidate.settings.infotile.warning.title'),
      message: [1, 2]
        .map((part) => `• ${this._(`tk.autoBackup.candidate.settings.infotile.warning.description${part}`)}`)
        .join('<br>'),
      backdropDismiss: false,
      buttons: [
        { text: this._('tk.cancel'), value: 'Cancel', cssClass: 'alert-button-outline' },
        { text: this._('tk.autoBackup.candidate.settings.infotile.warning.confirm'), value: 'OK' },
      ],
    });
    if (value !== 'OK' && this.oldAutoBackupEnabled()) this.autoBackupEnabled.set(true);
  }

  protected toggleAutoBackup(): Promise<void> {
    const { candidateContractSettingsEnableAutoBackup, candidateContractSettingsDisableAutoBackup } =
      this.contractSettings;
    const send = this.autoBackupEnabled()
      ? candidateContractSettingsEnableAutoBackup
      : candidateContractSettingsDisableAutoBackup;
    return this.saving.run(
      () => send(this.ctrl.candidate.id),
      () => this.ctrl.saved(this),
    );
  }
}
