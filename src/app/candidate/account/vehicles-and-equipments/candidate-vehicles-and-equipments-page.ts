/*
 * Shows a menu that leads to the driving licences, vehicles, public transport and equipment of a
 * candidate. The rows are put together once, when the page is created, and depend on the country
 * of the app. Choosing a row emits its route, which goes straight to the navigation of the
 * candidate.
 */
import { Component, inject } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { CandidateRoutes } from '#core/common/app/candidate-routes';
import { Country } from '#core/common/places/country';
import { BasePage } from '#core/pages/base-page';
import { AccountCandidateController } from '#shared/account/account-candidate-controller';
import { type MenuEntry, MenuRows } from '#shared/account/menu-rows';
import { ScreenFrame } from '#shared/frame/screen-frame';

/** Only the French are paid for it. */
const publicTransport: MenuEntry<CandidateRoutes> = {
  icon: 'train',
  label: 'settings.publictransporttitle',
  route: CandidateRoutes.publicTransportation,
};

/** Leads to all that brings candidates to work, and to what they bring along. */
@Component({
  selector: 'brx-candidate-vehicles-and-equipments',
  imports: [MenuRows, ScreenFrame, TranslatePipe],
  template: `
    <brx-screen [page]="this" [heading]="'account.vehiclesandequipments' | translate">
      <brx-menu-rows [entries]="entries" (choose)="goTo($event)" />
    </brx-screen>
  `,
})
export class CandidateVehiclesAndEquipmentsPage extends BasePage {
  readonly screenName = 'Candidate-vehicles-and-equipments';
  override readonly route = CandidateRoutes.vehiclesAndEquipments;
  override readonly ctrl = inject(AccountCandidateController);

  /**
   * Asks the app for its current country, not the candidate record. It has to stay between ctrl,
   * which it reads, and entries, which reads it, because fields are set from top to bottom.
   */
  protected readonly isFRCandidate = this.ctrl.brxApp.getCurrentCountry() === Country.France;
  /**
   * France gets four rows, with public transport third; other countries get three, since spreading
   * an empty array adds nothing.
   */
  protected readonly entries: readonly MenuEntry<CandidateRoutes>[] = [
    { icon: 'id-card', label: 'settings.driverslicensetitle', route: CandidateRoutes.driversLicenceV2 },
    { icon: 'car', label: 'settings.vehicles', route: CandidateRoutes.vehicles },
    ...(this.isFRCandidate ? [publicTransport] : []),
    { icon: 'laptop', label: 'settings.equipments', route: CandidateRoutes.equipments },
  ];

  /**
   * The entries carry CandidateRoutes values, so a new row needs no change here.
   */
  protected goTo(route: CandidateRoutes): void {
    void this.ctrl.navManager.candidate.goTo(route);
  }
}
