import { Component, inject, Injector } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { defer, timeout } from 'rxjs';
import { BrxApp } from '#core/app-context/brx-app';
import { AppEvent } from '#core/common/app/app-event';
import { GeneralRoutes } from '#core/common/app/general-routes';
import { quietly } from '#core/errors/quietly';
import { EventService } from '#core/events/event-service';
import { BrxAlertService } from '#core/navigation/brx-alert-service';
import { BrxRouter } from '#core/navigation/brx-router';
import { action } from '#core/pages/action';
import { BrxPlatformService } from '#core/platform/brx-platform-service';
import { Button } from '#design-system/button/button';
import { Icon } from '#design-system/icon/icon';

/** Nobody waits longer to be logged off. */
const patience = 3000;

/** Logs off, after a question. */
@Component({
  selector: 'brx-log-out-button',
  imports: [Button, Icon, TranslatePipe],
  template: `
    <bxs-button id="btnLogout" class="text-only danger" expand="block" [loading]="leaving()" (click)="onClickLogout()">
      <bxs-icon name="arrow-right-from-bracket" /> {{ 'settings.logout' | translate }}
    </bxs-button>
  `,
})
export class LogOutButton {
  private readonly alertService = inject(BrxAlertService);
  private readonly brxApp = inject(BrxApp);
  private readonly brxRouter = inject(BrxRouter);
  private readonly events = inject(EventService);
  private readonly injector = inject(Injector);
  private readonly platform = inject(BrxPlatformService);

  protected readonly leaving = action();

  protected onClickLogout(): Promise<void> {
    return this.leaving.run(() => this.logOut());
  }

  private async logOut(): Promise<void> {
    const question = { message: 'settings.logoutAlert', no: 'tk.flow.leave.stay', yes: 'settings.logout' };
    if (!(await this.alertService.isSure(question))) return;
    if (this.platform.isNative()) await quietly(defer(() => this.unregisterPhone()).pipe(timeout(patience)));
    // Before the login page opens: with a session it leads back in.
    this.brxApp.logOff();
    this.events.publish(AppEvent.logout);
    await this.brxRouter.setRoot([GeneralRoutes.login]);
  }

  /** Else it keeps ringing for somebody who has left. */
  private async unregisterPhone(): Promise<void> {
    const { NotiEvents } = await import('#shared/phone/push/noti-events');
    await this.injector.get(NotiEvents).unregister();
  }
}
