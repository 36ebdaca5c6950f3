import { Component, inject } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { CandidateRoutes } from '../../../core/common/candidate-routes';
import { Country } from '../../../core/common/country';
import { BasePage } from '../../../core/pages/base-page';
import { Icon } from '../../../design-system/icon/icon';
import { Row } from '../../../design-system/row/row';
import { AccountCandidateController } from '../../../shared/account/account-candidate-controller';
import { ScreenFrame } from '../../../shared/frame/screen-frame';

/** Leads to all that brings candidates to work, and to what they bring along. */
@Component({
  selector: 'brx-candidate-vehicles-and-equipments',
  imports: [Icon, Row, ScreenFrame, TranslatePipe],
  template: `
    <brx-screen [page]="this" [heading]="'account.vehiclesandequipments' | translate">
      <div class="rows">
        <bxs-row [name]="'settings.driverslicensetitle' | translate" (open)="goTo(routes.driversLicenceV2)">
          <bxs-icon start name="id-card" />
        </bxs-row>
        <bxs-row [name]="'settings.vehicles' | translate" (open)="goTo(routes.vehicles)">
          <bxs-icon start name="car" />
        </bxs-row>
        @if (isFRCandidate) {
          <bxs-row [name]="'settings.publictransporttitle' | translate" (open)="goTo(routes.publicTransportation)">
            <bxs-icon start name="train" />
          </bxs-row>
        }
        <bxs-row [name]="'settings.equipments' | translate" (open)="goTo(routes.equipments)">
          <bxs-icon start name="laptop" />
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
export class CandidateVehiclesAndEquipmentsPage extends BasePage {
  readonly screenName = 'Candidate-vehicles-and-equipments';
  override readonly route = CandidateRoutes.vehiclesAndEquipments;
  override readonly ctrl = inject(AccountCandidateController);

  protected readonly routes = CandidateRoutes;
  protected readonly isFRCandidate = this.ctrl.brxApp.getCurrentCountry() === Country.France;

  protected goTo(route: CandidateRoutes): void {
    void this.ctrl.navigationManager.candidate.goTo(route);
  }
}
