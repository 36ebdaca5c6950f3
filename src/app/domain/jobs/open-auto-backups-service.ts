import { inject, Injectable } from '@angular/core';
import { catchError, firstValueFrom, of, type Observable } from 'rxjs';
import { AutobackupContractService } from '../contracts/autobackup-contract-service';
import { SharedCustomerService } from '../customers/shared-customer-service';
import { SharedSubFunctionsInterimService } from '../master-data/shared-sub-functions-interim-service';
import type { AutoBackupTodo } from './candidate-todos';

/** The jobs that a candidate may take over because somebody has fallen out. */
@Injectable({ providedIn: 'root' })
export class OpenAutoBackupsService {
  private readonly autobackupContractService = inject(AutobackupContractService);
  private readonly customerService = inject(SharedCustomerService);
  private readonly subFunctionsService = inject(SharedSubFunctionsInterimService);

  async getTodos(candidateid?: number): Promise<AutoBackupTodo[]> {
    const contracts = await read(this.autobackupContractService.getAllOpenAutoBackupContracts(candidateid));
    const [customers, subfunctions] = await Promise.all([
      read(this.customerService.getList(contracts.map(({ customerId }) => customerId))),
      read(this.subFunctionsService.getInterimSubFunctionsById(contracts.map(({ subfunctionId }) => subfunctionId))),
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
