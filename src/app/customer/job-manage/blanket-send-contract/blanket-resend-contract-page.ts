import { Component, inject } from '@angular/core';
import { CustomerRoutes } from '#core/common/app/customer-routes';
import { toNoon } from '#core/common/dates/dates';
import { inputOf } from '#core/navigation/door';
import { BlanketContractService } from '#domain/contracts/blanket-contract-service';
import { BlanketContractOffer } from './blanket-contract-offer';
import { BlanketContractOfferScreen } from './blanket-contract-offer-screen';

/** An offer of regular work that nobody answered in time, or that was revoked, goes out once more. */
@Component({
  selector: 'brx-blanket-resend-contract',
  imports: [BlanketContractOfferScreen],
  template: '<brx-blanket-contract-offer-screen [page]="this" />',
})
export class BlanketResendContractPage extends BlanketContractOffer {
  override readonly screenName = 'blanket-resend-contract';
  override readonly route = CustomerRoutes.blanketresendcontract;
  private readonly blanketContractService = inject(BlanketContractService);
  protected override readonly info = inputOf(CustomerRoutes.blanketresendcontract);

  protected override send(start: Date, end: Date) {
    const period = { start: toNoon(start), end: toNoon(end) };
    return this.blanketContractService.resendBlanketContract(this.info!.blanketContractId, period);
  }
}
