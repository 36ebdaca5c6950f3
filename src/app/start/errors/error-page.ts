import { Directive, inject } from '@angular/core';
import { CandidateRoutes } from '#core/common/app/candidate-routes';
import { CustomerRoutes } from '#core/common/app/customer-routes';
import { UserDomain } from '#core/common/identity/user-domain';
import type { FailedStart } from '#core/navigation/brx-router';
import { AppController } from '#core/pages/app-controller';
import { BasePage } from '#core/pages/base-page';
import { CallNumberService } from '#shared/phone/call-number-service';

/** Base of the error pages: leads on to the screen that was wanted, or calls the support. */
@Directive()
export abstract class ErrorPage extends BasePage {
  override readonly ctrl = inject(AppController);
  private readonly callNumberService = inject(CallNumberService);
  protected readonly start = this.brxRouter.getCurrentState<FailedStart>();

  goOn(): Promise<void> {
    const isCustomer = this.authenticationService.getDomain() === UserDomain.customer;
    return this.setRoot([this.start?.wanted ?? (isCustomer ? CustomerRoutes.home : CandidateRoutes.home)]);
  }

  callSupport(): Promise<void> {
    return this.callNumberService.callNumberViaTranslationKey('supportPhone');
  }
}
