import { Directive, inject } from '@angular/core';
import { CandidateRoutes } from '../../core/common/candidate-routes';
import { CustomerRoutes } from '../../core/common/customer-routes';
import { UserDomain } from '../../core/common/user-domain';
import { AppController } from '../../core/pages/app-controller';
import { BasePage } from '../../core/pages/base-page';
import { CallNumberService } from '../../shared/phone/call-number-service';

/** The two ways out of a failure: home once more, or a person on the phone. */
@Directive()
export abstract class ErrorPage extends BasePage {
  override readonly ctrl = inject(AppController);
  private readonly callNumberService = inject(CallNumberService);

  navigateHome(): Promise<void> {
    const isCustomer = this.authenticationService.getDomain() === UserDomain.customer;
    return this.setRoot([isCustomer ? CustomerRoutes.home : CandidateRoutes.home]);
  }

  callSupport(): Promise<void> {
    return this.callNumberService.callNumberViaTranslationKey('supportPhone');
  }
}
