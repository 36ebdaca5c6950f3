import { inject, Injectable } from '@angular/core';
import { firstValueFrom, map, type Observable } from 'rxjs';
import { BlanketContractsFRApi } from '#api/fr/blanket-contracts-fr-api';
import type { ApiBlanketWork } from '#api/fr/models/blanket-work';
import { BX_ACTIVE_USER } from '#core/app-context/active-user';
import { dateTimeToDateString, type DateValue, isPastDay } from '#core/common/dates/dates';
import { readByIds } from '../read-by-ids';
import type { BlanketRoster } from '../vacancies/blanket-job';
import { withDates, type WithDates } from '../with-dates';

interface StoredContract extends ApiBlanketWork {
  readonly candidateId: number;
  readonly customerId: number;
  readonly grossPerHour: number;
  readonly feePerHour?: number;
  readonly customerSubfunctionId: number;
  readonly roster: BlanketRoster & { readonly plannedHoursPerWeek: number };
}
export type BlanketContract = WithDates<StoredContract, 'from' | 'to'>;

/** An offer that went out may have been answered since. */
const isOut = (status = '') => ['Offered', 'Accepted', 'Declined'].includes(status);

/** The customer's contracts for regular work. */
@Injectable({ providedIn: 'root' })
export class SharedBlanketContractCustomerService {
  protected readonly activeUser = inject(BX_ACTIVE_USER);
  protected readonly api = inject(BlanketContractsFRApi);

  getBlanketContracts(): Observable<BlanketContract[]> {
    return this.api
      .customerBlanketContractsFRGetByCustomerId({ customerid: this.activeUser.id })
      .pipe(map((contracts) => contracts.map(toContract)));
  }

  /** Those that were offered without a vacancy: no job leads to them. */
  async getDirectContracts(): Promise<readonly BlanketContract[]> {
    const customer = { customerid: this.activeUser.id };
    const contracts = await Promise.all([
      firstValueFrom(this.api.customerBlanketContractsFindOpenDirectContractsByCustomer(customer)),
      firstValueFrom(this.api.customerBlanketContractsFindFilledDirectContractsByCustomer(customer)),
    ]);
    return contracts
      .flat()
      .map(toContract)
      .filter(({ to }) => !isPastDay(to));
  }

  /** Those that went out to these people for this period. */
  async findOffers(people: readonly number[], ...period: readonly DateValue[]) {
    const contracts = await firstValueFrom(this.getBlanketContracts());
    const toText = (dates: readonly DateValue[]) => dates.map(dateTimeToDateString).join();
    const offers = contracts.filter(
      (one) => people.includes(one.candidateId) && isOut(one.status) && toText([one.from, one.to]) === toText(period),
    );
    // They go out to all or to nobody: a colleague may have made one to some of them.
    const isOther = !people.every((id) => offers.some(({ candidateId }) => candidateId === id));
    return offers.map((offer) => ({ ...offer, isOther }));
  }

  getBlanketContractById(id: number): Observable<BlanketContract> {
    return this.api.customerBlanketContractsFRGetById({ customerid: this.activeUser.id, id }).pipe(map(toContract));
  }

  getBlanketContractsById(ids: readonly number[]): Observable<BlanketContract[]> {
    return readByIds(ids, (known) =>
      this.api
        .customerBlanketContractsFRGetByIds({ customerid: this.activeUser.id, requestBody: known })
        .pipe(map((contracts) => contracts.map(toContract))),
    );
  }
}

export function toContract(contract: ApiBlanketWork): BlanketContract {
  return withDates(contract as StoredContract, 'from', 'to');
}
