import { Component, computed, inject, signal } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { BX_ACTIVE_USER } from '#core/app-context/active-user';
import { CustomerRoutes } from '#core/common/app/customer-routes';
import { quietly } from '#core/errors/quietly';
import { BrxPlatformService } from '#core/platform/brx-platform-service';
import { SharedCustomerProfileService } from '#core/user/shared-customer-profile-service';
import { CustomerAccountController } from '#shared/account/customer-account-controller';
import { type MenuEntry, MenuRows } from '#shared/account/menu-rows';
import { CustomerSettingsBasePage } from '#shared/frame/pages/customer-settings-base-page';
import { ScreenFrame } from '#shared/frame/screen-frame';

const timeRegistration: MenuEntry<CustomerRoutes> = {
  icon: 'clock',
  label: 'settings.preferences.timeregistrations.title',
  route: CustomerRoutes.timeRegistration,
};
const language: MenuEntry<CustomerRoutes> = {
  icon: 'globe',
  label: 'applanguages.mainsectiontitle',
  route: CustomerRoutes.applanguage,
};

/** Leads to all that customers decide about the app. */
@Component({
  selector: 'brx-customer-accountsettings',
  imports: [MenuRows, ScreenFrame, TranslatePipe],
  template: `
    <brx-screen [page]="this" [heading]="'settings.title' | translate">
      <brx-menu-rows [entries]="entries()" (choose)="goTo($event)" />
    </brx-screen>
  `,
})
export class CustomerAccountSettingsPage extends CustomerSettingsBasePage {
  readonly screenName = 'Account-settings';
  override readonly route = CustomerRoutes.settingsmain;
  override readonly ctrl = inject(CustomerAccountController);
  private readonly activeUser = inject(BX_ACTIVE_USER);
  private readonly profileService = inject(SharedCustomerProfileService);

  /** The partner bank chooses the language of its apps. */
  readonly canAccessLanguagePage = !inject(BrxPlatformService).isRavola();
  readonly interimIntention = signal(false);
  protected readonly entries = computed((): readonly MenuEntry<CustomerRoutes>[] => [
    { icon: 'key', label: 'settings.password', route: CustomerRoutes.password },
    { icon: 'bell', label: 'settings.preferences.contact.title', route: CustomerRoutes.notifications },
    ...(this.interimIntention() ? [timeRegistration] : []),
    ...(this.canAccessLanguagePage ? [language] : []),
    {
      id: 'forgetaboutme',
      icon: 'hand-wave',
      label: 'settings.forgetaboutme',
      route: CustomerRoutes.deleteAccount,
    },
  ]);

  /** The customer isn't read anew, since nothing here shows them. The entry for temp work joins the menu later. */
  protected override async brxGetData(): Promise<void> {
    const status = await quietly(this.profileService.getCustomerProfileStatus(this.activeUser.id));
    this.interimIntention.set(!!status?.interim.hasIntention);
  }

  protected goTo(route: CustomerRoutes): void {
    void this.ctrl.navManager.customer.goTo(route);
  }
}
