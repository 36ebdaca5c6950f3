import { Component, inject } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { OAuthScope } from '#core/session/oauth-scope';
import { succeed } from '#core/transport/refusal';
import type { RpcAnswer } from '#core/transport/rpc-answer';
import { CustomerService } from '#core/user/customer-service';
import { CustomerAccountController } from '#shared/account/customer-account-controller';
import { ForgetMe } from '#shared/account/settings/forget-me';
import { ForgetMePage } from '#shared/account/settings/forget-me-page';

type WorkAnswer = RpcAnswer<{ result?: { hasContractInLastMonthOrFutureOrOpenJobs: boolean } }>;

@Component({
  selector: 'brx-forgetme',
  imports: [ForgetMe, TranslatePipe],
  template: `
    <brx-forget-me [page]="this">
      @if (hasFutureJobs()) {
        <p>{{ 'settings.forgetaboutme.openjobs' | translate }}</p>
      }
    </brx-forget-me>
  `,
})
export class CustomerForgetMePage extends ForgetMePage {
  readonly screenName = 'sub-setting-customer';
  override readonly ctrl = inject(CustomerAccountController);
  private readonly customerService = inject(CustomerService);
  protected readonly scope = OAuthScope.CustomerElevated;

  protected async checkFutureJobs(): Promise<boolean> {
    const answer = await this.customerService.hasContractInLastMonthOrFutureOrOpenJobs();
    return !!succeed(answer as WorkAnswer).result?.hasContractInLastMonthOrFutureOrOpenJobs;
  }

  protected async deleteAccount(): Promise<void> {
    succeed(await this.customerService.deleteAccount(''));
  }
}
