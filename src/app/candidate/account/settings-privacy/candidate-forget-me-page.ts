/*
 * Lets a candidate ask for their account to be forgotten, by filling in what the inherited
 * ForgetMePage leaves to its subclasses. The template hands the page itself to the shared
 * forget-me component and adds a note on restricted data with a link to the privacy policy. Both
 * server calls go through CandidateService, and both answers pass through succeed before this
 * class uses or drops them.
 */
import { Component, inject } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { OAuthScope } from '#core/session/oauth-scope';
import { type ServerError, succeed } from '#core/transport/refusal';
import type { RpcAnswer } from '#core/transport/rpc-answer';
import { CandidateService } from '#core/user/candidate-service';
import { Button } from '#design-system/button/button';
import { AccountCandidateController } from '#shared/account/account-candidate-controller';
import { ForgetMe } from '#shared/account/settings/forget-me';
import { ForgetMePage } from '#shared/account/settings/forget-me-page';
import { OpenUrlService } from '#shared/phone/open-url-service';

@Component({
  selector: 'brx-candidate-forgetme',
  imports: [Button, ForgetMe, TranslatePipe],
  template: `
    <brx-forget-me [page]="this">
      <div>
        <p>{{ 'settings.forgetaboutmemessage.restricteddata' | translate }}</p>
        <bxs-button class="text-only no-padding" (click)="onPrivacyPolicyLinkClick()">
          {{ 'settings.forgetaboutmemessage.privacypolicy.text' | translate }}
        </bxs-button>
      </div>
    </brx-forget-me>
  `,
})
export class CandidateForgetMePage extends ForgetMePage {
  readonly screenName = 'Settings-forgetaboutme';
  override readonly ctrl = inject(AccountCandidateController);
  private readonly candidateService = inject(CandidateService);
  private readonly openUrlService = inject(OpenUrlService);
  protected readonly scope = OAuthScope.CandidateElevated;

  /**
   * The cast only tells the compiler the shape of the answer. The flag is read from what succeed
   * returns, not from the raw answer.
   */
  protected async checkFutureJobs(): Promise<boolean> {
    const answer = await this.candidateService.hasCurrentMonthOrFutureJobs();
    return succeed(answer as RpcAnswer<{ data: { hasfuturejobs: boolean } }>).data.hasfuturejobs;
  }

  protected async deleteAccount(): Promise<void> {
    const answer = (await this.candidateService.forgetAboutMe({ password: '' })) as RpcAnswer & {
      /**
       * The basic answer type has no errors list, so it is added here as optional. A filled
       * message wins. With an empty message and a first error whose code is "x", succeed gets "x";
       * with no errors at all it gets undefined. The spread makes a copy, so the answer itself
       * stays as it came.
       */
      readonly errors?: readonly ServerError[];
    };
    // Why not comes in words, or as the key of a text.
    succeed({ ...answer, message: answer.message || answer.errors?.[0]?.code });
  }

  onPrivacyPolicyLinkClick(): void {
    void this.openUrlService.openUrl(this._('general.privacypolicy.url'));
  }
}
