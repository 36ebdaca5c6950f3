import { inject, Injectable } from '@angular/core';
import { AppEvent } from '../common/app/app-event';
import { EventService } from '../events/event-service';
import { LoadingController } from '../feedback/overlay-controllers';
import { Presses } from '../feedback/presses';
import { getTopDialog } from '../feedback/top-overlay';
import { AppTranslateService } from '../texts/app-translate-service';

type Timer = ReturnType<typeof setTimeout>;

const showDelay = 500;
const hideDelay = 100;

/** What stands there until the first page does, and a skeleton or a busy button of a page that people see. */
const shownElsewhere = '#start, .ion-page [aria-busy="true"]:not(.ion-page-hidden *)';

/** People needn't answer them. */
const silentOverlays = ['ion-loading', 'ion-toast'];

/**
 * Says that the app waits, where nothing else does. One overlay for all that goes on: late to come, so that quick
 * answers never flash it, and slow to leave.
 */
@Injectable({ providedIn: 'root' })
export class LoadingOverlay {
  private readonly events = inject(EventService);
  private readonly loadingController = inject(LoadingController);
  private readonly presses = inject(Presses);
  private readonly translateService = inject(AppTranslateService);

  private activeNetworkCalls = 0;
  private overlay?: HTMLIonLoadingElement;
  private isBeingCreated = false;
  private timeoutShow?: Timer;
  private timeoutHide?: Timer;

  start(): void {
    this.events.subscribe(AppEvent.loadingShow, () => this.requestStarted());
    this.events.subscribe(AppEvent.loadingHide, () => this.requestEnded());
    document.addEventListener('willPresent', ({ target }) => {
      if (!silentOverlays.includes((target as Element).localName)) this.hide();
    });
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
    // What waits for the end of a dialog may go on below it.
    if (!this.activeNetworkCalls || (this.overlay && this.isNeedless())) this.hideSoon();
  }

  private async show(): Promise<void> {
    this.timeoutShow = undefined;
    if (this.isNeedless()) return;
    this.isBeingCreated = true;
    const message = this.translateService.translate('general.loading');
    try {
      const overlay = await this.loadingController.create({ message });
      // A dialog may have opened while the overlay's file was loading.
      if (this.isNeedless()) return overlay.remove();
      this.overlay = overlay;
      await overlay.present();
    } finally {
      this.isBeingCreated = false;
    }
    if (this.isNeedless()) this.hideSoon();
  }

  private isNeedless(): boolean {
    if (!this.activeNetworkCalls) return true;
    const top = getTopDialog();
    // A busy button doesn't say that people have to stay, and a dialog that sends is no question.
    if (this.presses.areHeld) return top?.localName === 'ion-alert';
    // Where a question or a dialog lies on top, the app waits for the person.
    return !!top || !!document.querySelector(shownElsewhere);
  }

  private hideSoon(): void {
    if (!this.overlay || this.isBeingCreated) {
      clearTimeout(this.timeoutShow);
      this.timeoutShow = undefined;
      return;
    }
    this.timeoutHide = setTimeout(() => this.hide(), hideDelay);
  }

  private hide(): void {
    void this.overlay?.dismiss();
    this.overlay = undefined;
  }
}
