import { inject, Injectable } from '@angular/core';
import { closeOutline, heartOutline, peopleOutline } from 'ionicons/icons';
import { ActionSheetService } from '#core/feedback/action-sheet-service';
import { AppController } from '#core/pages/app-controller';

/** Asks who shall hear of a new job. */
@Injectable({ providedIn: 'root' })
export class Receivers {
  private readonly actionSheetService = inject(ActionSheetService);
  private readonly app = inject(AppController);

  /** Nothing if people close the sheet. */
  async choose(hasPool: boolean): Promise<'all' | 'favorites' | undefined> {
    const { role } = await this.actionSheetService.openActionSheet({
      header: this.app._('CreateJob.action.sendTo'),
      buttons: [
        { role: 'all', text: this.app._('CreateJob.InviteAll'), icon: peopleOutline },
        ...(hasPool ? [{ role: 'favorites', text: this.app._('CreateJob.ChooseFavorites'), icon: heartOutline }] : []),
        { role: 'cancel', text: this.app._('tk.cancel'), icon: closeOutline },
      ],
    });
    return role === 'all' || role === 'favorites' ? role : undefined;
  }
}
