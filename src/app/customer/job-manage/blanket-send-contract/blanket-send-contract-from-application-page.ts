import { Component, inject } from '@angular/core';
import { BX_ACTIVE_USER } from '#core/app-context/active-user';
import { CustomerRoutes } from '#core/common/app/customer-routes';
import { inputOf } from '#core/navigation/door';
import { BlanketApplicationService } from '#domain/vacancies/blanket-application-service';
import { RateAppService } from '#shared/phone/rate-app-service';
import { BlanketContractOffer } from './blanket-contract-offer';
import { BlanketContractOfferScreen } from './blanket-contract-offer-screen';

/** Somebody who wants the long job gets an offer for it. */
@Component({
  selector: 'brx-blanket-send-contract-from-application',
  imports: [BlanketContractOfferScreen],
  template: '<brx-blanket-contract-offer-screen [page]="this" />',
})
export class BlanketSendContractFromApplicationPage extends BlanketContractOffer {
  // Visits have been counted under this name from the beginning.
  override readonly screenName = 'blanket-send-contract-from-applicatoon';
  override readonly route = CustomerRoutes.blanketsendcontractfromapplication;
  private readonly activeUser = inject(BX_ACTIVE_USER);
  private readonly blanketApplicationService = inject(BlanketApplicationService);
  private readonly rateApp = inject(RateAppService);
  protected override readonly info = inputOf(CustomerRoutes.blanketsendcontractfromapplication);

  protected override readFee() {
    return this.blanketApplicationService.getBlanketApplicationPricingById(this.info!.blanketApplicationId);
  }

  protected override send(start: Date, end: Date) {
    return this.blanketApplicationService.acceptBlanketApplication(this.info!.blanketApplicationId, start, end);
  }

  protected override showSuccess(): Promise<boolean> {
    this.rateApp.rateAfterOffer(this.activeUser.country);
    return super.showSuccess();
  }
}
