import { inject, Injectable } from '@angular/core';
import { catchError, firstValueFrom, of, type Observable } from 'rxjs';
import { AutoBackupContractsFRApi } from '../../api/fr/auto-backup-contracts-fr-api';
import { BX_ACTIVE_USER } from '../../core/app-context/active-user';
import { SharedCustomerService } from '../customers/shared-customer-service';
import { SharedSubFunctionsInterimService } from '../master-data/shared-sub-functions-interim-service';
import type { AutoBackupTodo } from './candidate-todos';

/** The jobs that a candidate may take over because somebody has fallen out. */
@Injectable({ providedIn: 'root' })
export class OpenAutoBackupsService {
  private readonly activeUser = inject(BX_ACTIVE_USER);
  private readonly autoBackupApi = inject(AutoBackupContractsFRApi);
  private readonly customerService = inject(SharedCustomerService);
  private readonly subfunctionService = inject(SharedSubFunctionsInterimService);

  async getTodos(candidateid = this.activeUser.id): Promise<AutoBackupTodo[]> {
    const contracts = await read(this.autoBackupApi.candidateAutoBackupContractsFRGetOpen({ candidateid }));
    const customerIds = contracts.map(({ customerId }) => customerId);
    const subfunctionIds = contracts.map(({ subfunctionId }) => subfunctionId);
    const [customers, subfunctions] = await Promise.all([
      read(this.customerService.getList(customerIds)),
      read(this.subfunctionService.getInterimSubFunctionsById(subfunctionIds)),
    ]);
    return contracts.map((autoBackupContract) => ({
      autoBackupContract,
      customerName: customers.find(({ id }) => id === autoBackupContract.customerId)?.commercialName ?? undefined,
      jobTitle: subfunctions.find(({ id }) => id === autoBackupContract.subfunctionId)?.name,
    }));
  }
}

/** What can't be read must not hide the other things to do. */
function read<T>(list$: Observable<T[]>): Promise<T[]> {
  return firstValueFrom(list$.pipe(catchError(() => of([]))));
}
