import { inject, InjectionToken } from '@angular/core';
import { GeneralRoutes } from '../common/general-routes';
import { BrxRouter } from '../navigation/brx-router';

/** Leads a company that the partner bank sends for the first time to an account. */
export type PartnerBankRegistration = (user: object, accessToken: string) => Promise<unknown>;

/** The registration may provide a shorter way: the bank knows some of the answers. */
export const PARTNER_BANK_REGISTRATION = new InjectionToken<PartnerBankRegistration>('PARTNER_BANK_REGISTRATION', {
  factory: () => {
    const brxRouter = inject(BrxRouter);
    return () => brxRouter.navigateTo([GeneralRoutes.registerdomainselect]);
  },
});
