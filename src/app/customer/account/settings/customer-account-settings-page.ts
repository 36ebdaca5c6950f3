import { Component, inject, signal } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { BX_ACTIVE_USER } from '../../../core/app-context/active-user';
import { CustomerRoutes } from '../../../core/common/customer-routes';
import { quietly } from '../../../core/errors/quietly';
import { BrxPlatformService } from '../../../core/platform/brx-platform-service';
import { SharedCustomerProfileService } from '../../../core/user/shared-customer-profile-service';
import { Icon } from '../../../design-system/icon/icon';
import { Row } from '../../../design-system/row/row';
import { CustomerAccountController } from '../../../shared/account/customer-account-controller';
import { CustomerSettingsBasePage } from '../../../shared/frame/pages/customer-settings-base-page';
import { ScreenFrame } from '../../../shared/frame/screen-frame';

/** Leads to all that customers decide about the app. */
@Component({
  selector: 'brx-customer-accountsettings',
  imports: [Icon, Row, ScreenFrame, TranslatePipe],
  template: `
    <brx-screen [page]="this" [heading]="'settings.title' | translate">
      <div class="rows">
        <bxs-row [name]="'settings.password' | translate" (open)="goToRoute(routes.password)">
          <bxs-icon start name="key" />
        </bxs-row>
        <bxs-row [name]="'settings.preferences.contact.title' | translate" (open)="goToRoute(routes.notifications)">
          <bxs-icon start name="bell" />
        </bxs-row>
        @if (interimIntention()) {
          <bxs-row
            [name]="'settings.preferences.timeregistrations.title' | translate"
            (open)="goToRoute(routes.timeRegistration)"
          >
            <bxs-icon start name="clock" />
          </bxs-row>
        }
        @if (canAccessLanguagePage) {
          <bxs-row [name]="'settings.appLanguage' | translate" (open)="goToRoute(routes.applanguage)">
            <bxs-icon start name="globe" />
          </bxs-row>
        }
        <bxs-row
          id="forgetaboutme"
          [name]="'settings.forgetaboutme' | translate"
          (open)="goToRoute(routes.deleteAccount)"
        >
          <bxs-icon start name="hand-wave" />
        </bxs-row>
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
export class CustomerAccountSettingsPage extends CustomerSettingsBasePage {
  readonly screenName = 'Account-settings';
  override readonly route = CustomerRoutes.settingsmain;
  override readonly ctrl = inject(CustomerAccountController);
  private readonly activeUser = inject(BX_ACTIVE_USER);
  private readonly profileService = inject(SharedCustomerProfileService);

  protected readonly routes = CustomerRoutes;
  /** The partner bank chooses the language of its apps. */
  readonly canAccessLanguagePage = !inject(BrxPlatformService).isRavola();
  readonly interimIntention = signal(false);

  /** Nothing here shows the customer: only the entry for whoever hires temp workers waits for an answer. */
  protected override async brxGetData(): Promise<void> {
    const status = await quietly(this.profileService.getCustomerProfileStatus(this.activeUser.id));
    this.interimIntention.set(!!status?.interim.hasIntention);
  }

  goToRoute(route: CustomerRoutes): void {
    void this.ctrl.navManager.customer.goTo(route);
  }
}
