import { Component, inject } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { CandidateRoutes } from '../../../core/common/candidate-routes';
import { Icon } from '../../../design-system/icon/icon';
import { Row } from '../../../design-system/row/row';
import { AccountCandidateController } from '../../../shared/account/account-candidate-controller';
import { CandidateBasePage } from '../../../shared/frame/pages/candidate-base-page';
import { ScreenFrame } from '../../../shared/frame/screen-frame';
import { candidateSettingsMenu, termsEntry } from './candidate-settings-menu';

/** Leads to the settings, the terms and the way out. */
@Component({
  selector: 'brx-candidate-accountsettings',
  imports: [Icon, Row, ScreenFrame, TranslatePipe],
  template: `
    <brx-screen keeps [page]="this" [heading]="'settingsandprivacy.title' | translate">
      <div class="rows">
        @for (entry of entries; track entry.key) {
          <bxs-row [name]="entry.label | translate" (open)="goTo(entry.key)">
            <bxs-icon start [name]="entry.icon" />
          </bxs-row>
        }
      </div>
    </brx-screen>
  `,
  styles: `
    bxs-icon {
      font-size: var(--text-xl);
      color: var(--ink-soft);
    }
  `,
})
export class CandidateAccountSettingsPrivacyPage extends CandidateBasePage {
  readonly screenName = 'Account-settings';
  override readonly route: string = CandidateRoutes.settings;
  override readonly ctrl = inject(AccountCandidateController);
  protected readonly entries = [...candidateSettingsMenu, termsEntry];

  goTo(key: string): void {
    const entry = this.entries.find((one) => one.key === key);
    if (entry) void this.ctrl.navManager.candidate.goTo(entry.route);
  }
}
