import { Component, computed, inject, signal } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { CandidateRoutes } from '#core/common/app/candidate-routes';
import { quietly } from '#core/errors/quietly';
import { BasePage } from '#core/pages/base-page';
import { CandidateContractSettingsService } from '#domain/settings/candidate-contract-settings-service';
import { AccountCandidateController } from '#shared/account/account-candidate-controller';
import { type MenuEntry, MenuRows } from '#shared/account/menu-rows';
import { ScreenFrame } from '#shared/frame/screen-frame';

const entries: readonly MenuEntry<CandidateRoutes>[] = [
  { id: 'itemAvailable', icon: 'calendar', label: 'settings.availableAndHoliday', route: CandidateRoutes.occupancies },
  { id: 'itemRadius', icon: 'radar', label: 'settings.preferences.radius.title', route: CandidateRoutes.radius },
  {
    id: 'itemEmployers',
    icon: 'buildings',
    label: 'settings.preferences.jobs.title',
    route: CandidateRoutes.employers,
  },
];
const lastMinuteJobs: MenuEntry<CandidateRoutes> = {
  id: 'itemLastMinuteJobs',
  icon: 'bolt',
  label: 'settings.preferences.lastminutejobs.title',
  route: CandidateRoutes.lastminutejobs,
};

/** When, where and for whom the candidate wants to work. */
@Component({
  selector: 'brx-candidate-workpreferences',
  imports: [MenuRows, ScreenFrame, TranslatePipe],
  template: `
    <brx-screen keeps [page]="this" [heading]="'workpreferences.title' | translate">
      <brx-menu-rows [entries]="entries()" (choose)="goTo($event)" />
    </brx-screen>
  `,
})
export class CandidateWorkPreferencesPage extends BasePage {
  readonly screenName = 'Account-workpreferences';
  override readonly route = CandidateRoutes.workpreferences;
  override readonly ctrl = inject(AccountCandidateController);
  private readonly contractSettings = inject(CandidateContractSettingsService);

  readonly isAutoBackupEligible = signal(false);
  protected readonly entries = computed(() =>
    this.features['autobackup'] && this.isAutoBackupEligible() ? [...entries, lastMinuteJobs] : entries,
  );

  /** The menu does without the last-minute jobs until it is known who may take them. */
  protected override async brxGetData(): Promise<void> {
    const settings = await quietly(this.contractSettings.getCandidateContractSettings());
    this.isAutoBackupEligible.set(!!settings?.autoBackup.isEligible);
  }

  protected goTo(route: CandidateRoutes): void {
    void this.ctrl.navManager.candidate.goTo(route);
  }
}
