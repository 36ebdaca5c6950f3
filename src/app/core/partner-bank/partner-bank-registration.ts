import { inject, InjectionToken } from '@angular/core';
import { BrxRouter } from '../navigation/brx-router';

/** Leads a company that the partner bank sends for the first time to an account. */
export type PartnerBankRegistration = (user: object, accessToken: string) => Promise<unknown>;

/** The bank knows some of the answers, so the first question takes over what it says. */
export const PARTNER_BANK_REGISTRATION = new InjectionToken<PartnerBankRegistration>('PARTNER_BANK_REGISTRATION', {
  factory: () => {
    const brxRouter = inject(BrxRouter);
    return (user) => brxRouter.setRoot(['registerravolastep'], { state: { user } });
  },
});
