import { inject, Injectable } from '@angular/core';
import { AppEvent } from '../common/app-event';
import { EventService } from '../events/event-service';
import { LoadingController } from '../feedback/overlay-controllers';
import { AppTranslateService } from '../texts/app-translate-service';

type Timer = ReturnType<typeof setTimeout>;

const showDelay = 500;
const hideDelay = 100;

/** One overlay for any number of requests: late to come, so that quick answers never flash it, and slow to leave. */
@Injectable({ providedIn: 'root' })
export class LoadingOverlay {
  private readonly events = inject(EventService);
  private readonly loadingController = inject(LoadingController);
  private readonly translateService = inject(AppTranslateService);

  private activeNetworkCalls = 0;
  private overlay?: HTMLIonLoadingElement;
  private isBeingCreated = false;
  private timeoutShow?: Timer;
  private timeoutHide?: Timer;

  start(): void {
    this.events.subscribe(AppEvent.loadingShow, () => this.requestStarted());
    this.events.subscribe(AppEvent.loadingHide, () => this.requestEnded());
  }

  private requestStarted(): void {
    this.activeNetworkCalls++;
    clearTimeout(this.timeoutHide);
    this.timeoutHide = undefined;
    if (!this.overlay && !this.isBeingCreated && !this.timeoutShow)
      this.timeoutShow = setTimeout(() => this.show(), showDelay);
  }

  private requestEnded(): void {
    this.activeNetworkCalls = Math.max(0, this.activeNetworkCalls - 1);
    if (!this.activeNetworkCalls) this.hideSoon();
  }

  private async show(): Promise<void> {
    this.timeoutShow = undefined;
    if (!this.activeNetworkCalls) return;
    this.isBeingCreated = true;
    const message = this.translateService.translate('general.loading');
    this.overlay = await this.loadingController.create({ message });
    await this.overlay.present();
    this.isBeingCreated = false;
    if (!this.activeNetworkCalls) this.hideSoon();
  }

  private hideSoon(): void {
    if (!this.overlay || this.isBeingCreated) {
      clearTimeout(this.timeoutShow);
      this.timeoutShow = undefined;
      return;
    }
    this.timeoutHide = setTimeout(() => {
      void this.overlay?.dismiss();
      this.overlay = undefined;
    }, hideDelay);
  }
}
