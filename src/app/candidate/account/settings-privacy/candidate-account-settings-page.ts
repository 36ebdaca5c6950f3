import { Component } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { Row } from '../../../design-system/row/row';
import { ScreenFrame } from '../../../shared/frame/screen-frame';
import { CandidateAccountSettingsPrivacyPage } from './candidate-account-settings-privacy-page';
import { candidateSettingsMenu } from './candidate-settings-menu';

/** The settings alone, for whoever comes by their address. */
@Component({
  selector: 'brx-candidate-accountsettings',
  imports: [Row, ScreenFrame, TranslatePipe],
  template: `
    <brx-screen [page]="this" [heading]="'settings.title' | translate">
      <div class="rows">
        @for (entry of entries; track entry.key) {
          <bxs-row [name]="entry.label | translate" (open)="goTo(entry.key)" />
        }
      </div>
    </brx-screen>
  `,
})
export class CandidateAccountSettingsPage extends CandidateAccountSettingsPrivacyPage {
  protected override readonly entries = [...candidateSettingsMenu];
}
