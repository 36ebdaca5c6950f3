import { inject, Injectable } from '@angular/core';
import { defer } from 'rxjs';
import { MasterDataController } from './master-data-controller';

/** The levels of education that a job may ask for. */
@Injectable({ providedIn: 'root' })
export class BaseJobApiService {
  private readonly masterData = inject(MasterDataController);

  getEducations() {
    return defer(() => this.masterData.getEducations());
  }
}
