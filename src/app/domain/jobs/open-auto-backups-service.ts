import { inject, Injectable } from '@angular/core';
import { catchError, firstValueFrom, forkJoin, map, of, type Observable } from 'rxjs';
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

  /** Without the names of jobs and companies: the list need not wait for them. */
  async getTodos(candidateid?: number): Promise<AutoBackupTodo[]> {
    const contracts = await firstValueFrom(
      read(this.autobackupContractService.getAllOpenAutoBackupContracts(candidateid)),
    );
    return contracts.map((autoBackupContract) => ({ autoBackupContract }));
  }

  withNames<Todo extends AutoBackupTodo>(todos: readonly Todo[]): Observable<Todo[]> {
    const contracts = todos.map(({ autoBackupContract }) => autoBackupContract);
    return forkJoin([
      read(this.customerService.getList(contracts.map(({ customerId }) => customerId))),
      read(this.subFunctionsService.getInterimSubFunctionsById(contracts.map(({ subfunctionId }) => subfunctionId))),
    ]).pipe(
      map(([customers, subfunctions]) =>
        todos.map((todo) => {
          const { customerId, subfunctionId } = todo.autoBackupContract;
          const customerName = customers.find(({ id }) => id === customerId)?.commercialName ?? undefined;
          return { ...todo, customerName, jobTitle: subfunctions.find(({ id }) => id === subfunctionId)?.name };
        }),
      ),
    );
  }
}

/** What can't be read must not hide the other things to do. */
function read<T>(list$: Observable<T[]>): Observable<T[]> {
  return list$.pipe(catchError(() => of([])));
}
