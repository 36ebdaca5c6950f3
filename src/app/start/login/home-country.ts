import { inject, Injectable } from '@angular/core';
import { BrxApp } from '#core/app-context/brx-app';
import { BrxAlertService } from '#core/navigation/brx-alert-service';
import { AuthenticationService } from '#core/session/authentication-service';
import { AppTranslateService } from '#core/texts/app-translate-service';

/** For people whom the brand doesn't serve. */
@Injectable({ providedIn: 'root' })
export class HomeCountry {
  private readonly alertService = inject(BrxAlertService);
  private readonly authenticationService = inject(AuthenticationService);
  private readonly brxApp = inject(BrxApp);
  private readonly translateService = inject(AppTranslateService);

  /** Ends the session, and says which app is theirs. */
  turnAway(): void {
    void this.authenticationService.clearAll();
    this.brxApp.setDomain();
    void this.alertService.alertOk({
      header: this.translateService.translate('login.elsewhere.title'),
      message: this.translateService.translate('login.elsewhere.message'),
    });
  }
}
