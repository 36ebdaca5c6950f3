import { Injectable } from '@angular/core';
import { BrxService } from '#core/transport/brx-service';
import type { RpcAnswer } from '#core/transport/rpc-answer';

interface GoodConduct {
  readonly expiresAt: string;
  readonly fileName: string;
  readonly url: string;
}

/** The certificate that says that a candidate has no criminal record. */
@Injectable({ providedIn: 'root' })
export class GoodConductService extends BrxService {
  /** Without a certificate there is no result. */
  get(candidateId: number): Promise<RpcAnswer<{ result?: GoodConduct }>> {
    return this.post('goodconduct', 'get', { candidateId });
  }

  /** The form has the `candidateId` and the file `goodConduct`. */
  save(form: FormData): Promise<RpcAnswer> {
    return this.post('goodconduct', 'save', form);
  }
}
