import { Component, inject, type OnDestroy } from '@angular/core';
import type { PluginListenerHandle } from '@capacitor/core';
import { Network } from '@capacitor/network';
import { TranslatePipe } from '@ngx-translate/core';
import { GeneralRoutes } from '#core/common/app/general-routes';
import { LoadingController } from '#core/feedback/overlay-controllers';
import { animationOptions } from '#design-system/animation/animation-options';
import { VectorAnimation } from '#design-system/animation/vector-animation';
import { Button } from '#design-system/button/button';
import { Icon } from '#design-system/icon/icon';
import { MessageScreen } from '#shared/frame/message-screen/message-screen';
import { ErrorPage } from './error-page';

/** Waits for the connection, and goes on by itself when it is back. */
@Component({
  selector: 'brx-no-network',
  imports: [Button, Icon, MessageScreen, TranslatePipe, VectorAnimation],
  template: `
    <brx-message-screen [heading]="'no-network.title' | translate" [text]="'no-network.message' | translate">
      <bxs-animation picture [options]="picture" />
      <ng-container ngProjectAs="[actions]">
        <bxs-button expand="block" (click)="retry()">{{ 'no-network.retry' | translate }}</bxs-button>
        <bxs-button class="text-only" expand="block" (click)="callSupport()">
          <bxs-icon name="phone" />
          {{ 'serverdown.call' | translate }}
        </bxs-button>
      </ng-container>
    </brx-message-screen>
  `,
})
export class NoNetworkPage extends ErrorPage implements OnDestroy {
  override readonly screenName = 'NoNetwork';
  override readonly route = GeneralRoutes.nonetwork;
  readonly loadingDuration = 1000;
  protected readonly picture = animationOptions('noConnection');
  private readonly loadings = inject(LoadingController);
  private readonly listener = this.addConnectivityListener();
  private leaving?: ReturnType<typeof setTimeout>;

  addConnectivityListener(): Promise<PluginListenerHandle> {
    return Network.addListener('networkStatusChange', ({ connected }) => {
      if (connected) void this.retry();
    });
  }

  async retry(): Promise<void> {
    if (this.leaving) return;
    const message = this._('no-network.testing-connection');
    void this.loadings.create({ message, duration: this.loadingDuration }).then((overlay) => overlay.present());
    const { connected } = await Network.getStatus();
    if (connected) this.leaving ??= setTimeout(() => void this.leave(), this.loadingDuration);
  }

  /** The connection can be too weak still: then people stay here, and try again. */
  private async leave(): Promise<void> {
    await this.goOn();
    this.leaving = undefined;
  }

  override ngOnDestroy(): void {
    super.ngOnDestroy();
    clearTimeout(this.leaving);
    void this.listener.then((listener) => listener.remove());
  }
}
