import { inject, Injectable } from '@angular/core';
import { closeOutline, createOutline, documentTextOutline, pencilOutline, trashOutline } from 'ionicons/icons';
import { ActionSheetService } from '#core/feedback/action-sheet-service';
import { isApprovedButNotSigned, type JobSheet } from '#core/models/job-sheet';
import { CustomerSubfunctionController } from './customer-subfunction-controller';

export type JobSheetAction = 'sign' | 'showdoc' | 'edit' | 'delete';

/** What a customer can do with a job sheet. */
@Injectable({ providedIn: 'root' })
export class JobSheetActions {
  private readonly actionSheets = inject(ActionSheetService);
  private readonly ctrl = inject(CustomerSubfunctionController);

  async choose(sheet: JobSheet): Promise<JobSheetAction | undefined> {
    const button = (data: JobSheetAction, text: string, icon: string, role?: string) => ({
      data,
      icon,
      role,
      text: this.ctrl._(text),
    });
    const { data } = await this.actionSheets.openActionSheet({
      header: sheet.subfunction.name,
      buttons: [
        ...(isApprovedButNotSigned(sheet) ? [button('sign', 'createsfx.start.sign', pencilOutline)] : []),
        button('showdoc', 'createsfx.start.showdoc', documentTextOutline),
        button('edit', 'createsfx.start.edit', createOutline),
        button('delete', 'tk.delete', trashOutline, 'destructive'),
        { role: 'cancel', text: this.ctrl._('tk.cancel'), icon: closeOutline },
      ],
    });
    return data as JobSheetAction | undefined;
  }
}
