/*
 * Renders a list of menu entries and passes the chosen route on to the candidate's navigation. The
 * entries are a field of their own, so a subclass can offer another list and keep the rest.
 */
import { Component, inject } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { CandidateRoutes } from '#core/common/app/candidate-routes';
import { AccountCandidateController } from '#shared/account/account-candidate-controller';
import { MenuRows } from '#shared/account/menu-rows';
import { CandidateBasePage } from '#shared/frame/pages/candidate-base-page';
import { ScreenFrame } from '#shared/frame/screen-frame';
import { candidateSettingsMenu, termsEntry } from './candidate-settings-menu';

/** Leads to the settings, the terms and the way out. */
@Component({
  selector: 'brx-candidate-accountsettings',
  imports: [MenuRows, ScreenFrame, TranslatePipe],
  template: `
    <brx-screen keeps [page]="this" [heading]="'settingsandprivacy.title' | translate">
      <brx-menu-rows [entries]="entries" (choose)="goTo($event)" />
    </brx-screen>
  `,
})
export class CandidateAccountSettingsPrivacyPage extends CandidateBasePage {
  readonly screenName = 'Account-settings';
  /**
   * Typed as a plain string, so that a subclass may name another route.
   */
  override readonly route: string = CandidateRoutes.settings;
  override readonly ctrl = inject(AccountCandidateController);
  /**
   * A new array with the terms at the end; the shared menu stays unchanged.
   */
  protected readonly entries = [...candidateSettingsMenu, termsEntry];

  protected goTo(route: CandidateRoutes): void {
    // Nobody waits for the navigation, so its result is dropped explicitly.
    void this.ctrl.navManager.candidate.goTo(route);
  }
}
