import { inject, Injectable } from '@angular/core';
import { FlowService } from '#shared/flows/flow-service';
import { AccountBankCardScanPhotoPage } from './account-bank-card-scan-photo-page';
import { BankCardScanInstructionsPage } from './bank-card-scan-instructions-page';
import type { BankFlowResult } from './bank-flow-result';

/** Lets a candidate show a bank card, by the camera or by a picture. It stores nothing. */
@Injectable({ providedIn: 'root' })
export class BankInstructionsNavManager {
  private readonly flows = inject(FlowService);

  async startBankFlow(type: 'uploadandocr' | 'upload'): Promise<BankFlowResult> {
    const first = type === 'upload' ? AccountBankCardScanPhotoPage : BankCardScanInstructionsPage;
    const result = await this.flows.start<AccountBankCardScanPhotoPage | BankCardScanInstructionsPage>(first, {});
    return result.type === 'completed' ? result.value : 'cancel';
  }
}
