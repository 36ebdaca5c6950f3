import { Injectable } from '@angular/core';
import type { ChurchDE, MaritalStatuses } from '#core/common/work/candidate-kinds';
import { CandidateTaxRequest } from '#core/common/wire/requests/candidate-requests';
import { BrxService } from '#core/transport/brx-service';
import { sendOrFind } from '#core/transport/once';
import { done, succeed } from '#core/transport/refusal';
import type { RpcAnswer } from '#core/transport/rpc-answer';

export interface CandidateTaxInformation {
  readonly maritalStatus: MaritalStatuses;
  readonly children: number;
  /** Those that the tax office knows of. */
  readonly officialChildren: number;
  readonly church: ChurchDE;
  /** From 1 to 6. */
  readonly taxBracket: number;
  readonly taxId: string;
}

/** What German candidates tell for their taxes. */
@Injectable({ providedIn: 'root' })
export class CandidateTaxService extends BrxService {
  static readonly url = 'candidatetax';

  getTaxInformation(): Promise<RpcAnswer<{ result: CandidateTaxInformation }>> {
    return this.post(CandidateTaxService.url, CandidateTaxRequest.getTaxInformation);
  }

  saveTaxInformation(information: CandidateTaxInformation): Promise<RpcAnswer> {
    return this.post(CandidateTaxService.url, CandidateTaxRequest.saveTaxInformation, information);
  }

  saveTaxId(taxId: string): Promise<RpcAnswer> {
    return sendOrFind<RpcAnswer, RpcAnswer>(
      () => this.post(CandidateTaxService.url, CandidateTaxRequest.saveTaxId, { taxId }),
      async () => succeed(await this.getTaxInformation()).result.taxId === taxId && done,
    );
  }
}
