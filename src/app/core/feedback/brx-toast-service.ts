import { inject, Injectable } from '@angular/core';
import type { ToastOptions } from '@ionic/angular';
import { escapeMarkup } from '../errors/escape-markup';
import { ToastController } from './overlay-controllers';

export type ToastKind = 'success' | 'warning' | 'error';
export type { ToastOptions };

/** Short notices at the top of the screen that close themselves. */
@Injectable({ providedIn: 'root' })
export class BrxToastService {
  private readonly toastController = inject(ToastController);

  /** Resolves as soon as the toast is on screen. The message is already translated, and never markup: it often names people. */
  async showToast(message: string, kind: ToastKind, options?: ToastOptions): Promise<void> {
    await this.open(message, kind, options);
  }

  /** Says what is done, with a button that takes it back. True if people press it before the toast is `over`. */
  async offer(message: string, button: string, over: Promise<unknown>): Promise<boolean> {
    let isPressed = false;
    const buttons = [{ text: button, handler: () => void (isPressed = true) }];
    // A screen reader says it first, and keys take longer than a finger.
    const duration = document.activeElement?.matches(':focus-visible') ? 20_000 : 6000;
    const opened = this.open(message, 'success', {
      duration,
      buttons,
      cssClass: ['brx-toast__success', 'brx-toast__offer'],
    });
    const end = opened.then((toast) => {
      // The pressed control has gone. Without a new focus, people who use keys would begin again at the top.
      toast.shadowRoot?.querySelector('button')?.focus();
      return toast.onWillDismiss();
    });
    await Promise.race([end, over]).catch(() => {});
    void opened.then((toast) => toast.dismiss()).catch(() => {});
    return isPressed;
  }

  private async open(message: string, kind: ToastKind, options?: ToastOptions): Promise<HTMLIonToastElement> {
    const toast = await this.toastController.create({
      message: escapeMarkup(message),
      duration: 3000,
      position: 'top',
      cssClass: `brx-toast__${kind}`,
      ...options,
    });
    await toast.present();
    return toast;
  }
}
