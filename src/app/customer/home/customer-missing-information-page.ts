import { Component, computed, inject } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { type Observable, switchMap, take, tap } from 'rxjs';
import { quietly } from '#core/errors/quietly';
import { BX_ACTIVE_USER } from '#core/app-context/active-user';
import { CustomerRoutes } from '#core/common/app/customer-routes';
import { Doors } from '#core/navigation/doors';
import { AppController } from '#core/pages/app-controller';
import { SharedCustomerProfileService } from '#core/user/shared-customer-profile-service';
import { missingPageReferrer } from '#domain/profile/profile-sections';
import { createJobSheet } from '#shared/doors/customer/account';
import { CustomerLocationService } from '#shared/places/geolocation/locations/customer-location-service';
import { CustomerMissingInformationService } from '#shared/account/missing-information/customer-missing-information-service';
import { MissingInformation } from '#shared/account/missing-information/missing-information';
import {
  MissingInformationBasePage,
  type MissingInformationState,
} from '#shared/account/missing-information/missing-information-base-page';

/** What a company still has to fill in before it can hire. */
@Component({
  selector: 'brx-customer-missing-information',
  imports: [MissingInformation],
  template: `<brx-missing-information [page]="this" />`,
})
export class CustomerMissingInformationPage extends MissingInformationBasePage {
  override readonly ctrl = inject(AppController);
  private readonly activeUser = inject(BX_ACTIVE_USER);
  private readonly doors = inject(Doors);
  private readonly locationService = inject(CustomerLocationService);
  private readonly profileService = inject(SharedCustomerProfileService);
  protected override readonly service = inject(CustomerMissingInformationService);

  readonly titleText = 'tk.misp.customer.profilecomplete.title';
  readonly subtitleText = 'tk.misp.customer.profilecomplete.subtitle';
  readonly pendingTitleText = 'tk.misp.customer.pending.title';
  readonly pendingSubtitleText = 'tk.misp.customer.pending.subtitle';
  readonly finalTitleText = 'tk.misp.customer.congratulations.title';
  readonly finalTitleSubtext = 'tk.misp.customer.congratulations.subtitle';
  override readonly finalActionButtonText = 'tk.misp.customer.finalActionButtonText';

  readonly missingItems = toSignal(this.service.missingItems$, { requireSync: true });
  private readonly workingStatute = toSignal(this.service.workingStatute$, { requireSync: true });
  readonly state = computed<MissingInformationState>(() => {
    const { interim, freelance } = this.workingStatute() ?? {};
    // Some companies hire freelancers only.
    const wanted = [interim, freelance].find((profile) => profile?.hasIntention);
    if (this.missingItems().length || !wanted) return 'todo';
    // Nothing is left to fill in, so the platform is checking the company.
    return wanted.contractReady ? 'done' : 'pending';
  });

  /** Reads the company's record, too: tabs and to-dos depend on it. */
  protected override readStatus(): Observable<unknown> {
    return this.profileService.getCustomerProfileStatus(this.activeUser.id).pipe(
      tap((status) => this.service.setWorkingStatute(status)),
      switchMap(() => quietly(this.ctrl.getCustomer())),
    );
  }

  navigateToPage(route: string): void {
    if (route === CustomerRoutes.companyinfoaddress) this.goToOfficalLocation();
    else if (route === 'worklocation') this.goToWorkLocation();
    else if (route === CustomerRoutes.createsfx) void this.makeJobSheet();
    else this.openScreen(route === 'subfunctionSigning' ? CustomerRoutes.createsfx : (route as CustomerRoutes));
  }

  private async makeJobSheet(): Promise<void> {
    await this.doors.open(createJobSheet);
    await this.load();
  }

  private openScreen(route: CustomerRoutes): void {
    void this.ctrl.navManager.customer.goToRouteWithReferrer(route, missingPageReferrer);
  }

  goToOfficalLocation(): void {
    const title = 'tk.customeraccount.address.addofficallocation.title';
    const location$ = this.locationService.openOfficialLocationWidget(title);
    this.saveLocation(CustomerRoutes.companyinfoaddress, location$, (location) =>
      this.locationService.saveOfficialLocation(location),
    );
  }

  goToWorkLocation(): void {
    const title = 'tk.customeraccount.address.updateworklocation.title';
    const location$ = this.locationService.getWorkLocations().pipe(
      take(1),
      switchMap(([first]) => this.locationService.openWorkLocationWidget(title, first)),
    );
    this.saveLocation('worklocation', location$, (location) => this.locationService.saveWorkLocation(location));
  }
}
