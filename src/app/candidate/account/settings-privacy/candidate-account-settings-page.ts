/*
 * Shows the settings menu under a heading of its own and inherits the rest, navigation included,
 * from the page with the terms.
 */
import { Component } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { MenuRows } from '#shared/account/menu-rows';
import { ScreenFrame } from '#shared/frame/screen-frame';
import { CandidateAccountSettingsPrivacyPage } from './candidate-account-settings-privacy-page';
import { candidateSettingsMenu } from './candidate-settings-menu';

/** The settings without the terms. No menu leads here, but links and notifications may. */
@Component({
  selector: 'brx-candidate-accountsettings',
  imports: [MenuRows, ScreenFrame, TranslatePipe],
  template: `
    <brx-screen keeps [page]="this" [heading]="'settings.title' | translate">
      <brx-menu-rows [entries]="entries" (choose)="goTo($event)" />
    </brx-screen>
  `,
})
export class CandidateAccountSettingsPage extends CandidateAccountSettingsPrivacyPage {
  /**
   * Initializers of the parent class run first, so this list replaces the longer one before the
   * template is rendered.
   */
  protected override readonly entries = [...candidateSettingsMenu];
}
