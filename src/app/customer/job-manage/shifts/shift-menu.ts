import { inject, Injectable } from '@angular/core';
import { closeOutline, createOutline, trashOutline } from 'ionicons/icons';
import { ActionSheetService } from '#core/feedback/action-sheet-service';
import { ShiftStatus } from '#core/common/work/shift-status';
import type { JobShift } from '#core/models/job-shift';
import { BrxAlertService } from '#core/navigation/brx-alert-service';
import { AppController } from '#core/pages/app-controller';
import { isOpen } from '#customer/shared/applicant/applicant';

/** What a customer can do with a shift that is still to come. */
@Injectable({ providedIn: 'root' })
export class ShiftMenu {
  private readonly actionSheets = inject(ActionSheetService);
  private readonly alertService = inject(BrxAlertService);
  private readonly app = inject(AppController);

  /** A deletion has been confirmed. */
  async choose({ canDelete = true } = {}): Promise<'edit' | 'delete' | undefined> {
    const { role } = await this.actionSheets.openActionSheet({
      header: this.app._('editshift.actionsheet.title'),
      buttons: [
        { role: 'edit', text: this.app._('editshift.actionsheet.edit'), icon: createOutline },
        ...(canDelete ? [{ role: 'destructive', text: this.app._('tk.delete'), icon: trashOutline }] : []),
        { role: 'cancel', text: this.app._('tk.close'), icon: closeOutline },
      ],
    });
    if (role === 'edit') return role;
    return role === 'destructive' && (await this.confirmDelete()) ? 'delete' : undefined;
  }

  /** Where several people share a day, each of them has hours of their own. */
  async chooseWhose<Day extends { readonly name: string }>(days: readonly Day[]): Promise<Day | undefined> {
    if (days.length < 2) return days[0];
    const { data } = await this.actionSheets.openActionSheet({
      header: this.app._('jobmanage.whoseHours'),
      buttons: [
        ...days.map((day) => ({ text: day.name, data: day })),
        { role: 'cancel', text: this.app._('tk.cancel'), icon: closeOutline },
      ],
    });
    return data as Day | undefined;
  }

  private confirmDelete(): Promise<boolean> {
    return this.alertService.isSureToDelete({
      header: 'jobdetails.deleteshift',
      message: 'Jobmanage.deleteshiftwarning',
    });
  }

  /** The server has refused the deletion. */
  readonly sayThatItStays = () => this.alertService.alertOk(this.app._('deleteshift.failedmessage'));
}

/** Whether it is still to come and not called off. */
export const isActive = (shift: JobShift): boolean =>
  isOpen(shift) && shift.status !== ShiftStatus.Deleted && String(shift.status) !== 'X';
/** Somebody can still come to it, and is wanted. */
export const isSought = ({ status, hastimetoshare }: JobShift): boolean =>
  status === ShiftStatus.Searching && !!hastimetoshare;
export const hasRoom = ({ accepted = 0, wanted = 0 }: JobShift): boolean => accepted < wanted;
