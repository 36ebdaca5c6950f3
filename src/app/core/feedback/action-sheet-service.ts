import { inject, Injectable } from '@angular/core';
import type { ActionSheetButton, ActionSheetOptions } from '@ionic/angular';
import { BrxPlatformService } from '../platform/brx-platform-service';
import { ActionSheetController } from './overlay-controllers';

type ActionSheetResult = Awaited<ReturnType<HTMLIonActionSheetElement['onDidDismiss']>>;

/** Choices that slide in from below. The phone's back button closes them. */
@Injectable({ providedIn: 'root' })
export class ActionSheetService {
  private readonly actionSheetController = inject(ActionSheetController);
  private readonly brxPlatformService = inject(BrxPlatformService);

  /**
   * Resolves when the sheet is gone, with the pressed button's role and data. Icons are pictures, as in
   * `import { add } from 'ionicons/icons'`: a name draws nothing.
   */
  async openActionSheet(options: ActionSheetOptions): Promise<ActionSheetResult> {
    const sheet = await this.actionSheetController.create({
      ...options,
      buttons: options.buttons.map((button) => this.withoutIconOnIos(button)),
    });
    const end = sheet.onDidDismiss();
    await sheet.present();
    return end;
  }

  private withoutIconOnIos(button: ActionSheetButton | string): ActionSheetButton | string {
    return typeof button !== 'string' && this.brxPlatformService.isIos() ? { ...button, icon: undefined } : button;
  }
}
