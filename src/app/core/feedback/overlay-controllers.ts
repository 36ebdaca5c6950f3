import { EnvironmentInjector, inject, Injectable, Injector } from '@angular/core';
import type { ActionSheetOptions, AlertOptions, LoadingOptions, ModalOptions, ToastOptions } from '@ionic/angular';
import { AngularDelegate } from '@ionic/angular/common';
import {
  actionSheetController,
  alertController,
  loadingController,
  modalController,
  toastController,
} from '@ionic/core/components';
import { firstScreenTime } from '../common/app/first-screen-time';
import { wantsNoMotion } from '../common/app/wants-no-motion';
import { ComingDialogs } from './coming-dialogs';
import { dialogsOnScreen } from './dialogs-on-screen';
import { getTopOverlay } from './top-overlay';

interface Controller<Options, Overlay> {
  create(options: Options): Promise<Overlay>;
  dismiss(data?: unknown, role?: string, id?: string): Promise<boolean>;
  getTop(): Promise<Overlay | undefined>;
}

/** Does what the UI kit's controller of the same name does, but its overlay is no part of the first download. */
abstract class OverlayController<
  Options extends { animated?: boolean },
  Overlay extends HTMLElement & { onDidDismiss(): Promise<unknown> },
> {
  /** People answer it or go back from it. */
  protected readonly isDialog: boolean = true;
  private readonly comingDialogs = inject(ComingDialogs);

  constructor(
    private readonly controller: Controller<Options, Overlay>,
    private readonly load: () => Promise<{ defineCustomElement(): void }>,
  ) {
    // Fetched early: without a connection the message that says so could not be shown.
    setTimeout(() => void load().catch(() => {}), firstScreenTime);
  }

  create(options: Options): Promise<Overlay> {
    const overlay = this.build(options);
    if (this.isDialog) this.comingDialogs.expect(overlay.then((one) => one.onDidDismiss()));
    return overlay;
  }

  private async build(options: Options): Promise<Overlay> {
    (await this.load()).defineCustomElement();
    const overlay = await this.controller.create({ animated: !wantsNoMotion(), ...options });
    void overlay.onDidDismiss().then(showScreenAgain);
    if (this.isDialog) followOnScreen(overlay);
    return overlay;
  }

  dismiss(data?: unknown, role?: string, id?: string): Promise<boolean> {
    return this.controller.dismiss(data, role, id);
  }

  getTop(): Promise<Overlay | undefined> {
    return this.controller.getTop();
  }
}

@Injectable({ providedIn: 'root' })
export class AlertController extends OverlayController<AlertOptions, HTMLIonAlertElement> {
  constructor() {
    super(alertController, () => import('@ionic/core/components/ion-alert.js'));
  }

  /** Screen readers call an alert by its heading, or else by what it says. */
  override async create(options: AlertOptions): Promise<HTMLIonAlertElement> {
    const alert = await super.create(options);
    // Once there is a box to tick, the kit takes Enter away from the buttons, too.
    alert.addEventListener('keydown', (event) => {
      if (event.key === 'Enter' && (event.target as Element).matches('.alert-button')) event.stopPropagation();
    });
    const message = !options.header && !options.subHeader && alert.querySelector('.alert-message');
    if (message)
      alert.htmlAttributes = {
        ...options.htmlAttributes,
        'aria-labelledby': message.id,
        'aria-describedby': undefined,
      };
    return alert;
  }
}

@Injectable({ providedIn: 'root' })
export class ActionSheetController extends OverlayController<ActionSheetOptions, HTMLIonActionSheetElement> {
  constructor() {
    super(actionSheetController, () => import('@ionic/core/components/ion-action-sheet.js'));
  }
}

@Injectable({ providedIn: 'root' })
export class LoadingController extends OverlayController<LoadingOptions, HTMLIonLoadingElement> {
  protected override readonly isDialog = false;

  constructor() {
    super(loadingController, () => import('@ionic/core/components/ion-loading.js'));
  }
}

@Injectable({ providedIn: 'root' })
export class ToastController extends OverlayController<ToastOptions, HTMLIonToastElement> {
  protected override readonly isDialog = false;

  constructor() {
    super(toastController, () => import('@ionic/core/components/ion-toast.js'));
  }
}

@Injectable({ providedIn: 'root' })
export class ModalController extends OverlayController<ModalOptions, HTMLIonModalElement> {
  private readonly delegate = inject(AngularDelegate);
  private readonly environment = inject(EnvironmentInjector);
  private readonly injector = inject(Injector);

  constructor() {
    super(modalController, () => import('@ionic/core/components/ion-modal.js'));
  }

  override create({ injector, ...options }: ModalOptions): Promise<HTMLIonModalElement> {
    const delegate = this.delegate.create(this.environment, this.injector, 'modal', injector);
    return super.create({ ...options, delegate });
  }
}

function followOnScreen(overlay: HTMLElement): void {
  const count = (change: number) => () => dialogsOnScreen.update((open) => open + change);
  overlay.addEventListener('willPresent', count(1), { once: true });
  overlay.addEventListener('willDismiss', count(-1), { once: true });
}

/** When two overlays leave at the same time, the kit leaves the screen below hidden from screen readers and fingers. */
function showScreenAgain(): void {
  if (getTopOverlay()) return;
  document.querySelector('ion-router-outlet')?.removeAttribute('aria-hidden');
  document.body.classList.remove('backdrop-no-scroll');
}
