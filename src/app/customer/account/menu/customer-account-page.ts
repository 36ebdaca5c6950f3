import { Component, computed, inject, signal } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { CustomerRoutes } from '#core/common/app/customer-routes';
import { Customer, withKnown } from '#core/models/customer';
import { action } from '#core/pages/action';
import { BasePage } from '#core/pages/base-page';
import { BrxPlatformService } from '#core/platform/brx-platform-service';
import type { CustomerProfileStatus } from '#core/user/customer-profile-status';
import { CustomerService } from '#core/user/customer-service';
import { Icon } from '#design-system/icon/icon';
import { customerSectionFlags } from '#domain/profile/missing-flags';
import { CustomerAccountController } from '#shared/account/customer-account-controller';
import { LogOutButton } from '#shared/account/menu/log-out-button';
import { MenuRows } from '#shared/account/menu-rows';
import { CustomerMissingInformationService } from '#shared/account/missing-information/customer-missing-information-service';
import { MissingInfoButtonComponent } from '#shared/account/missing-information/missing-info-button';
import { type ChosenPicture, PictureChoice } from '#shared/account/picture/picture-choice';
import { LastShown } from '#shared/frame/home/last-shown';
import { ScreenFrame } from '#shared/frame/screen-frame';
import { CandidateAvatar } from '#shared/people/profile/candidate-avatar';
import { customerMenu } from './customer-menu';

/** The company as others see it, what it still lacks, and the way to all that it can change. */
@Component({
  selector: 'brx-customer-account',
  imports: [
    CandidateAvatar,
    Icon,
    LogOutButton,
    MenuRows,
    MissingInfoButtonComponent,
    PictureChoice,
    ScreenFrame,
    TranslatePipe,
  ],
  template: `
    <brx-screen [page]="this" [heading]="'account.title' | translate" [back]="showBackButton">
      @if (customer(); as company) {
        <section class="person">
          <div class="logo">
            <brx-candidate-avatar [img]="picture()" />
            @if (canChangeLogo) {
              <brx-picture-choice (chosen)="uploadpic($event)">
                <span class="change"><bxs-icon name="camera" /></span>
              </brx-picture-choice>
            }
          </div>
          <h2>{{ company.ciename }}</h2>
        </section>
        @if (missingInfoButtonConfig(); as config) {
          <brx-missing-info-button [missingInfoButtonConfig]="config" />
        }
        <brx-menu-rows [entries]="entries()" [missing]="missingItemGroups()" (choose)="goTo($event)" />
        @if (showLogoutButton) {
          <brx-log-out-button />
        }
      }
    </brx-screen>
  `,
  styleUrl: '../../../shared/account/menu/account-page.scss',
})
export class CustomerAccountPage extends BasePage {
  readonly screenName = 'Account-overview';
  override readonly route = CustomerRoutes.accountmain;
  override readonly ctrl = inject(CustomerAccountController);
  private readonly customerService = inject(CustomerService);
  private readonly missingInformation = inject(CustomerMissingInformationService);
  private readonly platform = inject(BrxPlatformService);

  readonly customer = computed(() => this.ctrl.brxApp.customer);
  /** The home knows it already. */
  private readonly status = inject(LastShown).of<CustomerProfileStatus>(
    'profile of customer',
    this.customer()?.id ?? 0,
  );
  readonly missingInfoButtonConfig = computed(() => this.missingInformation.cardFor(this.status()));
  readonly missingItemGroups = computed(() => {
    const status = this.status();
    return status ? customerSectionFlags(status) : {};
  });
  readonly pendingreviewCount = computed(() => this.customer()?.pendingreviewCount ?? 0);
  protected readonly entries = computed(() => {
    const count = this.pendingreviewCount();
    const fact = count ? this.ctrl.translateService.translate('account.reviews.waiting', { count }) : undefined;
    return customerMenu(this.features['showcustomeraccountreviews'] ? { fact } : undefined);
  });

  readonly showBackButton = !this.platform.isRestricted();
  readonly showLogoutButton = !this.platform.isRestricted() && !this.platform.isRavola();
  protected readonly canChangeLogo = !this.platform.isRavolaMobile();

  /** Shown while it is on its way. */
  private readonly newLogo = signal<string | undefined>(undefined);
  protected readonly picture = computed(() => this.newLogo() ?? this.customer()?.storypict1url);
  protected readonly uploading = action();

  constructor() {
    super();
    this.loaded.set(!!this.customer());
  }

  protected override async brxGetData(): Promise<void> {
    await this.ctrl.getCustomer();
    this.status.set(this.customer()?.customerProfile ?? this.status());
  }

  /** Whatever comes of it, the logo that the others see stands there again. */
  protected async uploadpic({ file, url }: ChosenPicture): Promise<void> {
    if (this.uploading()) return;
    this.newLogo.set(url);
    await this.uploading.run(
      () => this.customerService.updatePicture(file),
      async ({ customer }) => {
        if (customer) this.ctrl.customer = new Customer(withKnown(this.ctrl.customer, customer));
        else await this.load();
      },
    );
    this.newLogo.set(undefined);
  }

  protected goTo(route: CustomerRoutes): void {
    void this.ctrl.navManager.customer.goTo(route);
  }
}
