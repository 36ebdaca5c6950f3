import { inject, Injectable } from '@angular/core';
import { App } from '@capacitor/app';
import { AppEvent } from '../common/app/app-event';
import { UserDomain } from '../common/identity/user-domain';
import { quietly } from '../errors/quietly';
import { EventService } from '../events/event-service';
import { BrxRouter } from '../navigation/brx-router';
import { AuthenticationService } from '../session/authentication-service';
import { AppController } from '../pages/app-controller';

/** Reloads the logged-in person, and what there is to do, when the app comes back from the background. */
@Injectable({ providedIn: 'root' })
export class UserRefresh {
  private readonly authenticationService = inject(AuthenticationService);
  private readonly brxRouter = inject(BrxRouter);
  private readonly controller = inject(AppController);
  private readonly events = inject(EventService);

  start(): void {
    void App.addListener('resume', () => quietly(this.refresh()));
  }

  private async refresh(): Promise<void> {
    const route = this.brxRouter.getNavigationStack().at(-1)?.route ?? '';
    if (!/customer\/|candidate\//.test(route)) return;
    const user = this.authenticationService.userState;
    if (user === UserDomain.customer) {
      await this.controller.getCustomer();
      this.events.publish(AppEvent.cusTodoNewData);
    }
    if (user === UserDomain.candidate) {
      await this.controller.getCandidate();
      this.events.publish(AppEvent.canTodoNewData);
    }
    this.events.publish(AppEvent.chatNewMessage);
  }
}
