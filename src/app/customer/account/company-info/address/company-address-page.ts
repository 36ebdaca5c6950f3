import { Component, inject, signal } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { firstValueFrom } from 'rxjs';
import { CustomerRoutes } from '#core/common/app/customer-routes';
import { Button } from '#design-system/button/button';
import { Icon } from '#design-system/icon/icon';
import { CustomerAccountController } from '#shared/account/customer-account-controller';
import { CustomerMissingInformationService } from '#shared/account/missing-information/customer-missing-information-service';
import { ScreenFrame } from '#shared/frame/screen-frame';
import { AddressButton } from '#shared/places/address-button';
import { AddressPage } from '#shared/places/address-page';
import {
  type CustomerLocation,
  CustomerLocationService,
} from '#shared/places/geolocation/locations/customer-location-service';

/** Where the company is registered, and where people work. */
@Component({
  selector: 'brx-company-address',
  imports: [AddressButton, Button, Icon, ScreenFrame, TranslatePipe],
  template: `
    <brx-screen [page]="this" [heading]="'tk.address' | translate">
      <h2>{{ 'tk.customeraccount.address.officiallocation.header' | translate }}</h2>
      @if (officialLocation(); as location) {
        <brx-address-button [location]="location" (open)="updateOfficialLocation(location)" />
      } @else {
        <bxs-button [loading]="saving()" (click)="addOfficialAddress()">
          <bxs-icon name="plus" />
          {{ 'tk.customeraccount.address.addofficial.label' | translate }}
        </bxs-button>
      }
      <h2>{{ 'tk.customeraccount.address.worklocation.header' | translate }}</h2>
      @for (location of workLocations(); track location.id) {
        <brx-address-button [location]="location" (open)="updateWorkLocation(location)" />
      }
      <bxs-button class="add" [loading]="saving()" (click)="addWorkAddress()">
        <bxs-icon name="plus" />
        {{ 'tk.customeraccount.address.addaddress.label' | translate }}
      </bxs-button>
    </brx-screen>
  `,
})
export class CompanyAddressPage extends AddressPage {
  readonly screenName = 'account-customer-address';
  override readonly route = CustomerRoutes.companyinfoaddress;
  override readonly ctrl = inject(CustomerAccountController);
  private readonly customerLocationService = inject(CustomerLocationService);
  private readonly missingInformation = inject(CustomerMissingInformationService);

  readonly officialLocation = signal<CustomerLocation | undefined>(undefined);
  readonly workLocations = signal<readonly CustomerLocation[]>([]);

  protected override async brxGetData(): Promise<void> {
    const [official, work] = await Promise.all([
      this.customerLocationService.readOfficialLocation(),
      firstValueFrom(this.customerLocationService.getWorkLocations()),
    ]);
    this.officialLocation.set(official);
    this.workLocations.set(work);
  }

  addOfficialAddress(): Promise<void> {
    return this.editOfficialLocation('tk.customeraccount.address.addofficallocation.title');
  }

  updateOfficialLocation(location: CustomerLocation): Promise<void> {
    return this.editOfficialLocation('tk.customeraccount.address.updateofficiallocation.title', location);
  }

  addWorkAddress(): Promise<void> {
    return this.editWorkLocation('tk.customeraccount.address.addworklocation.title');
  }

  updateWorkLocation(location: CustomerLocation): Promise<void> {
    return this.editWorkLocation('tk.customeraccount.address.updateworklocation.title', location);
  }

  private editOfficialLocation(title: string, location?: CustomerLocation): Promise<void> {
    return this.change(
      (edited) => this.customerLocationService.openOfficialLocationWidget(title, edited),
      (result) => this.customerLocationService.saveOfficialLocation(result),
      location,
      () => this.missingInformation.setMissingItemDone(this.route),
    );
  }

  /** The last one can't be deleted. */
  private editWorkLocation(title: string, location?: CustomerLocation): Promise<void> {
    const canDelete = !!location && this.workLocations().length > 1;
    return this.change(
      (edited) => this.customerLocationService.openWorkLocationWidget(title, edited, canDelete),
      (result) => this.customerLocationService.saveWorkLocation(result, location?.id),
      location,
      () => this.missingInformation.setMissingItemDone('worklocation'),
    );
  }
}
