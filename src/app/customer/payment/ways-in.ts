import { inject, type Type } from '@angular/core';
import type { Door } from '#core/navigation/door';
import { Doors } from '#core/navigation/doors';
import * as doors from '#shared/doors/customer/payment';
import { FlowService } from '#shared/flows/flow-service';
import { Create4BlanketContractOverviewPage } from './blanket-overview/create-4-blanket-contract-overview-page';
import { CustomerPaymentFixedFreelanceModal } from './confirm/customer-payment-fixed-freelance-modal';
import { CustomerPaymentWithNegosComponent } from './confirm/customer-payment-with-negos-component';
import { CustomerPaymentWithoutNegosComponent } from './confirm/customer-payment-without-negos-component';
import { Create4FavoriteModal } from './favorite-overview/create-4-favorite-modal';

/** In a dialog of several steps the offer is the next of them, anywhere else a page. */
function offer<Input>(door: Door<Input, unknown>, page: Type<unknown>) {
  return async (input: Input): Promise<undefined> => {
    const flow = inject(FlowService).current;
    if (!flow) return inject(Doors).show(door, input);
    await flow.push(page, Object(input));
    return undefined;
  };
}

export const offerToFavorites = offer(doors.offerToFavorites, Create4FavoriteModal);
export const offerShifts = offer(doors.offerShifts, CustomerPaymentWithNegosComponent);
export const confirmOffer = offer(doors.confirmOffer, CustomerPaymentWithoutNegosComponent);
export const offerFreelance = offer(doors.offerFreelance, CustomerPaymentFixedFreelanceModal);
export const offerBlanketContract = offer(doors.offerBlanketContract, Create4BlanketContractOverviewPage);
