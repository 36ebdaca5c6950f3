import { Component, inject, signal } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { BX_ACTIVE_USER } from '#core/app-context/active-user';
import { Country } from '#core/common/places/country';
import { CustomerRoutes } from '#core/common/app/customer-routes';
import { quietly } from '#core/errors/quietly';
import { SharedCustomerProfileService } from '#core/user/shared-customer-profile-service';
import { customerPageFlags, CustomerProfileSection, type PageFlags } from '#domain/profile/missing-flags';
import { CustomerAccountController } from '#shared/account/customer-account-controller';
import { type MenuEntry, MenuRows } from '#shared/account/menu-rows';
import { PhoneFormatPipe } from '#shared/formats/phone-format-pipe';
import { CustomerSettingsBasePage } from '#shared/frame/pages/customer-settings-base-page';
import { ScreenFrame } from '#shared/frame/screen-frame';

/** How we know and reach the person who hires, and where something is missing. */
@Component({
  selector: 'brx-customer-personalinfo',
  imports: [MenuRows, ScreenFrame, TranslatePipe],
  template: `
    <brx-screen keeps [page]="this" [heading]="'personalinfo.title' | translate">
      <brx-menu-rows [entries]="entries()" [missing]="missing()" (choose)="goToRoute($event)" />
    </brx-screen>
  `,
})
export class CustomerPersonalInfoPage extends CustomerSettingsBasePage {
  readonly screenName = 'Account-personalinfo';
  override readonly route = CustomerRoutes.personalinfomain;
  override readonly ctrl = inject(CustomerAccountController);
  private readonly activeUser = inject(BX_ACTIVE_USER);
  private readonly profileService = inject(SharedCustomerProfileService);

  readonly missing = signal<PageFlags>({});
  protected readonly entries = signal(this.tell());

  /** What is known of the person is there already; the marks join it. */
  protected override async brxGetData(): Promise<void> {
    this.entries.set(this.tell());
    const status = await quietly(this.profileService.getCustomerProfileStatus(this.activeUser.id));
    if (status) this.missing.set(customerPageFlags(status, CustomerProfileSection.personalInfo));
  }

  goToRoute(route: CustomerRoutes): void {
    void this.ctrl.navManager.customer.goTo(route);
  }

  private tell(): readonly MenuEntry<CustomerRoutes>[] {
    const { firstname, lastname, companyposition, country, phone, countryphone, email } = this.customer;
    const position = country === Country.France && companyposition ? `(${companyposition})` : '';
    return [
      {
        group: 'name',
        icon: 'user',
        label: 'tk.name',
        fact: [firstname, lastname, position].filter(Boolean).join(' '),
        route: CustomerRoutes.personalinfoname,
      },
      {
        group: 'phone',
        icon: 'phone',
        label: 'settings.mobile number',
        fact: new PhoneFormatPipe().transform(phone, countryphone || country),
        route: CustomerRoutes.personalinfomobile,
      },
      {
        group: 'email',
        icon: 'envelope',
        label: 'settings.E-mail address',
        fact: email ?? '',
        route: CustomerRoutes.personalinfoemail,
      },
    ];
  }
}
