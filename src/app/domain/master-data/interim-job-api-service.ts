import { inject, Injectable } from '@angular/core';
import { defer } from 'rxjs';
import { MasterDataController } from './master-data-controller';

/** Why a company may hire temps. */
@Injectable({ providedIn: 'root' })
export class InterimJobApiService {
  private readonly masterData = inject(MasterDataController);

  getMotives() {
    return defer(() => this.masterData.getMotives());
  }
}
