import { inject, Injectable } from '@angular/core';
import type { CanActivate } from '@angular/router';
import { doubtOwnSession } from '#core/common/app/app-storage';
import { CustomerRoutes } from '#core/common/app/customer-routes';
import { GeneralRoutes } from '#core/common/app/general-routes';
import { HttpStatus } from '#core/common/wire/http-status';
import { NewActive } from '#core/common/app/navigation-kinds';
import { UserDomain } from '#core/common/identity/user-domain';
import { assertNever } from '#core/common/values/values';
import { BrxAlertService } from '#core/navigation/brx-alert-service';
import { BrxRouter } from '#core/navigation/brx-router';
import { AppController } from '#core/pages/app-controller';
import { LinkedAccount } from '#core/pages/linked-account';
import { RavolaSenderService } from '#core/partner-bank/ravola-sender-service';
import { BrxPlatformService } from '#core/platform/brx-platform-service';
import { AuthenticationService } from '#core/session/authentication-service';
import type { StartLoginResult } from '#domain/start/start-answers';
import { StartService } from '#domain/start/start-service';

/** Lets logged-in customers into the shell, and puts their home below whatever they open. */
@Injectable({ providedIn: 'root' })
export class CustomerRootGuard implements CanActivate {
  private readonly alertService = inject(BrxAlertService);
  private readonly authenticationService = inject(AuthenticationService);
  private readonly brxRouter = inject(BrxRouter);
  private readonly ctrl = inject(AppController);
  private readonly linkedAccount = inject(LinkedAccount);
  private readonly platform = inject(BrxPlatformService);
  private readonly ravolaSender = inject(RavolaSenderService);
  private readonly startService = inject(StartService);

  /** A token of the partner bank comes before a session: another person may have used the app since. */
  canActivate(): boolean | Promise<boolean> {
    const token = this.authenticationService.getRavolaOneTimeToken();
    if (token) return this.handleRavolaTokenLogin(token);
    if (this.authenticationService.userState === UserDomain.customer) return this.openShell();
    void this.brxRouter.setRoot([GeneralRoutes.login]);
    return false;
  }

  private openShell(): true {
    this.brxRouter.newRootwasTriggered([CustomerRoutes.home]);
    return true;
  }

  async handleRavolaTokenLogin(token: string): Promise<boolean> {
    // Without an answer, too, there is a page to show.
    const answer = await this.startService.loginWithRavolaToken(token).finally(() => this.callRavolaPageReady());
    if (answer.status === HttpStatus.OK && answer.user.userType?.toLowerCase() === 'ravola')
      return this.enter(answer.user);
    if (answer.message === 'unauthorized') {
      this.authenticationService.clearRavolaOneTimeToken();
      await this.showDeactivated();
    } else if (answer.message === 'forbidden') void this.ctrl.navManager.general.goTo(GeneralRoutes.userexists);
    // The page for failed starts says what to do: without it people would look at nothing.
    else throw new Error(`The partner bank's login ended with ${answer.status}, ${answer.user?.userType}`);
    return false;
  }

  callRavolaPageReady(): void {
    if (this.platform.isRavola()) this.ravolaSender.pageReady();
  }

  private async enter(user: StartLoginResult['user']): Promise<boolean> {
    const { accessToken = '', id, language, ravolaUserStatus } = user;
    this.ctrl.setTranslationLanguage(language);
    this.ctrl.brxApp.setDomain(UserDomain.customer);
    switch (ravolaUserStatus) {
      case NewActive.Active:
        this.authenticationService.setUserAccessToken(accessToken);
        this.authenticationService.setUserId(id);
        this.authenticationService.clearRavolaOneTimeToken();
        doubtOwnSession();
        return (await this.linkedAccount.confirm()) && this.openShell();
      case NewActive.New:
        void this.brxRouter.setRoot(['registerravolastep'], { state: { user } });
        return false;
      default:
        return assertNever(ravolaUserStatus as never);
    }
  }

  /** Inside the bank's app there is nothing else to show: it goes on until the bank closes the page. */
  private async showDeactivated(): Promise<void> {
    do {
      await this.alertService.alertOk({
        message: this.ctrl._('account.deactivated.message'),
        buttons: [`${this.ctrl._('tk.close')} ${this.ctrl._('tk.brellix')}`],
        backdropDismiss: false,
      });
      this.ravolaSender.closeOurApp();
    } while (this.platform.isRavola());
  }
}
