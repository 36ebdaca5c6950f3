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
    const toast = await this.toastController.create({
      message: escapeMarkup(message),
      duration: 3000,
      position: 'top',
      cssClass: `brx-toast__${kind}`,
      ...options,
    });
    await toast.present();
  }
}
