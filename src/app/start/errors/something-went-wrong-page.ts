import { Component, signal } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { GeneralRoutes } from '#core/common/app/general-routes';
import { Refusal } from '#core/transport/refusal';
import { RequestFailure } from '#core/transport/request-failure';
import { Button } from '#design-system/button/button';
import { Icon } from '#design-system/icon/icon';
import { Picture } from '#design-system/picture/picture';
import { MessageScreen } from '#shared/frame/message-screen/message-screen';
import { ErrorPage } from './error-page';

/** In milliseconds. Many people who keep pressing would keep an overloaded server from recovering. */
const pauseBetweenTries = 5000;

@Component({
  selector: 'brx-something-went-wrong',
  imports: [Button, Icon, MessageScreen, Picture, TranslatePipe],
  template: `
    <brx-message-screen [heading]="'something-went-wrong.title' | translate" [text]="reason">
      <bxs-picture picture path="assets/images/img-somethingwentwrong.svg" />
      <ng-container ngProjectAs="[actions]">
        <bxs-button expand="block" [loading]="isTrying()" (click)="retry()">
          {{ 'something-went-wrong.retry' | translate }}
        </bxs-button>
        <bxs-button class="text-only" expand="block" (click)="callSupport()">
          <bxs-icon name="phone" />
          {{ 'serverdown.call' | translate }}
        </bxs-button>
      </ng-container>
    </brx-message-screen>
  `,
})
export class SomethingWentWrongPage extends ErrorPage {
  override readonly screenName = 'SomethingWentWrong';
  override readonly route = GeneralRoutes.somethingwentwrong;
  protected readonly isTrying = signal(false);
  protected readonly reason = hasOwnWords(this.start?.error)
    ? this.ctrl.getErrorMessage(this.start?.error)
    : this._('something-went-wrong.message');

  retry(): void {
    this.isTrying.set(true);
    setTimeout(() => this.isTrying.set(false), pauseBetweenTries);
    void this.goOn();
  }
}

/** A bad connection is no fault of ours: waiting for us wouldn't help. */
const hasOwnWords = (error: unknown) =>
  error instanceof Refusal || (error instanceof RequestFailure && error.reason === 'unreachable');
