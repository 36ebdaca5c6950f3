import { Directive, inject, signal } from '@angular/core';
import { BrxApp } from '#core/app-context/brx-app';
import { GeneralRoutes } from '#core/common/app/general-routes';
import { action } from '#core/pages/action';
import { BasePage } from '#core/pages/base-page';
import type { OAuthScope } from '#core/session/oauth-scope';
import { Outdated } from '#core/transport/refusal';

/** Deletes the account of somebody who has no work ahead. The person signs in once more for it. */
@Directive()
export abstract class ForgetMePage extends BasePage {
  private readonly brxApp = inject(BrxApp);

  readonly hasFutureJobs = signal(false);
  readonly isConfirmed = signal(false);
  readonly deleting = action();

  protected abstract readonly scope: OAuthScope;
  protected abstract checkFutureJobs(): Promise<boolean>;
  /** Rejects when the server refuses. */
  protected abstract deleteAccount(): Promise<unknown>;

  protected override async brxGetData(): Promise<void> {
    this.hasFutureJobs.set(await this.checkFutureJobs());
  }

  doForgetAboutMe(): Promise<void> {
    return this.deleting.run(async () => {
      // A company may have planned work since this page was read.
      const send = async () => {
        if (await this.checkFutureJobs()) throw new Outdated();
        return this.deleteAccount();
      };
      if (!(await this.authenticationService.withElevatedPermissions(this.scope, 'deleteAccount', send))) return;
      // Wherever the person is by now: the account is gone.
      this.brxApp.logOff();
      await this.setRoot([GeneralRoutes.login]);
    });
  }
}
