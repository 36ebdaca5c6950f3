import { inject, Injectable } from '@angular/core';
import { BrxModalService } from '../brx-modal-service';
import { ConfirmModal, type ConfirmModalConfig } from './confirm-modal';

/** Asks before something that has consequences. */
@Injectable({ providedIn: 'root' })
export class Confirmation {
  private readonly modals = inject(BrxModalService);

  /** False if people change their mind. */
  async isSure(question: ConfirmModalConfig): Promise<boolean> {
    return !!(await this.modals.openBottomModal<boolean>(ConfirmModal, { ...question }));
  }
}
