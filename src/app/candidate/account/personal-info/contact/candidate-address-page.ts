/*
 * Shows and edits the official address of a candidate and the other places they leave for work
 * from. brxGetData reads both into signals. Each update method hands the inherited change() one
 * function that opens a widget and one that saves its result, plus the location being edited if
 * there is one. What the widget doesn't return, the radius and the id, is added from the known
 * location when saving.
 */
import { Component, inject, signal } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { firstValueFrom } from 'rxjs';
import type { ApiLocation } from '#api/core/models/locations';
import { CandidateRoutes } from '#core/common/app/candidate-routes';
import { Button } from '#design-system/button/button';
import { Icon } from '#design-system/icon/icon';
import { AccountCandidateController } from '#shared/account/account-candidate-controller';
import { ScreenFrame } from '#shared/frame/screen-frame';
import { AddressButton } from '#shared/places/address-button';
import { AddressPage } from '#shared/places/address-page';
import { CandidateAccountAddressService } from '#shared/places/geolocation/locations/candidate-account-address-service';

/** Where a candidate lives, and from where else they go to work. */
@Component({
  selector: 'brx-account-address',
  imports: [AddressButton, Button, Icon, ScreenFrame, TranslatePipe],
  templateUrl: './candidate-address-page.html',
})
export class CandidateAddressPage extends AddressPage {
  readonly screenName = 'Settings-address';
  override readonly route = CandidateRoutes.address;
  override readonly ctrl = inject(AccountCandidateController);
  private readonly addressService = inject(CandidateAccountAddressService);

  /**
   * Null until the first load is done.
   */
  readonly officiallocation = signal<ApiLocation | null>(null);
  readonly worklocations = signal<readonly ApiLocation[]>([]);

  protected override async brxGetData(): Promise<void> {
    // Both are read side by side, and the signals are set only when both have answered: if one
    // read fails, neither changes.
    const [official, others] = await Promise.all([
      firstValueFrom(this.addressService.getOfficiallocation()),
      firstValueFrom(this.addressService.getWorkLocations()),
    ]);
    this.officiallocation.set(official);
    this.worklocations.set(others);
  }

  updateOfficiallocation(location?: ApiLocation): Promise<void> {
    const title = 'tk.candidateaccount.address.updateofficiallocation.title';
    // Without a location there is no radius or id to pass on, and both are undefined.
    return this.change(
      (edited) => this.addressService.openOfficiallocationWidget(title, edited),
      (result) => this.addressService.saveOfficiallocation(result, location?.radius, location?.id),
      location,
    );
  }

  /** People go as far from there as from home. */
  addWorklocation(): Promise<void> {
    const title = 'tk.candidateaccount.address.addresidentlocation.title';
    // No id is passed, as the place is new. The radius is read when the result is saved, and is
    // undefined if there is no official location.
    return this.change(
      (edited) => this.addressService.openWorklocationWidget(title, { location: edited }),
      (result) => this.addressService.saveWorklocation(result, this.officiallocation()?.radius),
    );
  }

  /** The last one can't be deleted. */
  updateWorklocation(location: ApiLocation): Promise<void> {
    const title = 'tk.customeraccount.address.updateworklocation.title';
    // Counted when the widget is opened: with one place it is false, with two it is true.
    const canDelete = this.worklocations().length > 1;
    // Radius and id come from the place that was there before, so an edit keeps its distance and
    // replaces that entry.
    return this.change(
      (edited) => this.addressService.openWorklocationWidget(title, { location: edited, canDelete }),
      (result) => this.addressService.saveWorklocation(result, location.radius, location.id),
      location,
    );
  }
}
