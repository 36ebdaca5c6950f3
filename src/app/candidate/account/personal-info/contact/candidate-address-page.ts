import { Component, inject, signal } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { firstValueFrom, type Observable } from 'rxjs';
import type { ApiLocation } from '../../../../api/core/models/locations';
import { CandidateRoutes } from '../../../../core/common/candidate-routes';
import { action } from '../../../../core/pages/action';
import { BasePage } from '../../../../core/pages/base-page';
import { Button } from '../../../../design-system/button/button';
import { Icon } from '../../../../design-system/icon/icon';
import { AccountCandidateController } from '../../../../shared/account/account-candidate-controller';
import { ScreenFrame } from '../../../../shared/frame/screen-frame';
import { AddressButton } from '../../../../shared/places/address-button';
import type { GeolocationResult } from '../../../../shared/places/geolocation/creation/geolocation-records';
import { CandidateAccountAddressService } from '../../../../shared/places/geolocation/locations/candidate-account-address-service';

/** Where a candidate lives, and from where else they go to work. */
@Component({
  selector: 'brx-account-address',
  imports: [AddressButton, Button, Icon, ScreenFrame, TranslatePipe],
  templateUrl: './candidate-address-page.html',
})
export class CandidateAddressPage extends BasePage {
  readonly screenName = 'Settings-address';
  override readonly route = CandidateRoutes.address;
  override readonly ctrl = inject(AccountCandidateController);
  private readonly addressService = inject(CandidateAccountAddressService);

  readonly officiallocation = signal<ApiLocation | undefined>(undefined);
  readonly worklocations = signal<readonly ApiLocation[]>([]);
  readonly saving = action();

  protected override async brxGetData(): Promise<void> {
    const [official, others] = await Promise.all([
      firstValueFrom(this.addressService.getOfficiallocation()),
      firstValueFrom(this.addressService.getWorkLocations()),
    ]);
    this.officiallocation.set(official);
    this.worklocations.set(others);
  }

  updateOfficiallocation(location: ApiLocation): Promise<void> {
    const title = 'tk.candidateaccount.address.updateofficiallocation.title';
    return this.change(this.addressService.openOfficiallocationWidget(title, location), (result) =>
      this.addressService.saveOfficiallocation(result, location.radius, location.id),
    );
  }

  /** People go as far from there as from home. */
  addWorklocation(): Promise<void> {
    const title = 'tk.candidateaccount.address.addresidentlocation.title';
    return this.change(this.addressService.openWorklocationWidget(title), (result) =>
      this.addressService.saveWorklocation(result, this.officiallocation()?.radius ?? 0),
    );
  }

  /** The last one can't be deleted. */
  updateWorklocation(location: ApiLocation): Promise<void> {
    const title = 'tk.customeraccount.address.updateworklocation.title';
    const canDelete = this.worklocations().length > 1;
    return this.change(this.addressService.openWorklocationWidget(title, { location, canDelete }), (result) =>
      this.addressService.saveWorklocation(result, location.radius, location.id),
    );
  }

  private async change(
    edited: Observable<GeolocationResult>,
    save: (result: GeolocationResult) => Observable<unknown>,
  ): Promise<void> {
    const result = await firstValueFrom(edited, { defaultValue: undefined });
    if (result)
      await this.saving.run(
        () => save(result),
        () => void this.ctrl.showToast('settings.datasaved', true),
      );
    // Without a result the address may have been deleted.
    await this.load();
  }
}
