import { Component, inject } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { BrxApp } from '../../../core/app-context/brx-app';
import { AppEvent } from '../../../core/common/app-event';
import { GeneralRoutes } from '../../../core/common/general-routes';
import { StorageKey } from '../../../core/common/storage-keys';
import { EventService } from '../../../core/events/event-service';
import { BrxAlertService } from '../../../core/navigation/brx-alert-service';
import { BrxRouter } from '../../../core/navigation/brx-router';
import { AppTranslateService } from '../../../core/texts/app-translate-service';
import { Button } from '../../../design-system/button/button';
import { Icon } from '../../../design-system/icon/icon';

/** Ends the session of whoever says so twice. */
@Component({
  selector: 'brx-log-out-button',
  imports: [Button, Icon, TranslatePipe],
  template: `
    <bxs-button id="btnLogout" class="text-only danger" expand="block" (click)="onClickLogout()">
      <bxs-icon name="arrow-right-from-bracket" /> {{ 'settings.logout' | translate }}
    </bxs-button>
  `,
})
export class LogOutButton {
  private readonly alertService = inject(BrxAlertService);
  private readonly brxApp = inject(BrxApp);
  private readonly brxRouter = inject(BrxRouter);
  private readonly events = inject(EventService);
  private readonly texts = inject(AppTranslateService);

  protected async onClickLogout(): Promise<void> {
    const { value } = await this.alertService.alertP({
      header: this.texts.translate('settings.logout'),
      message: this.texts.translate('settings.logoutAlert'),
      buttons: [
        { text: this.texts.translate('tk.cancel'), value: 'NOK', cssClass: 'alert-button-outline' },
        { text: this.texts.translate('tk.ok'), value: 'OK' },
      ],
    });
    if (value !== 'OK') return;
    // First of all: the login page leads whoever still has a session back in.
    this.brxApp.logOff();
    this.events.publish(AppEvent.logout);
    localStorage.removeItem(StorageKey.paymentAlert);
    localStorage.removeItem(StorageKey.interestedAlert);
    await this.brxRouter.setRoot([GeneralRoutes.login]);
  }
}
