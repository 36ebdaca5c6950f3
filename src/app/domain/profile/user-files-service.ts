import { Injectable } from '@angular/core';
import { BrxService } from '#core/transport/brx-service';
import type { RpcAnswer } from '#core/transport/rpc-answer';

interface UploadedFiles {
  readonly results?: readonly { readonly urls: { readonly regular: string } }[];
}

/** Pictures that belong to somebody's profile. */
@Injectable({ providedIn: 'root' })
export class UserFilesService extends BrxService {
  /** The proof of rights in the Dutch pension scheme. */
  uploadStippProof(id: number, proof: File): Promise<RpcAnswer<UploadedFiles>> {
    const form = new FormData();
    form.set('id', String(id));
    form.set('stippproof', proof);
    return this.post('userfiles', 'upload', form);
  }

  uploadPublicTransportPass(pass: File): Promise<RpcAnswer> {
    const form = new FormData();
    form.set('publictransportfront', pass, 'publictransportfront');
    return this.post('userfiles', 'upload', form);
  }
}
