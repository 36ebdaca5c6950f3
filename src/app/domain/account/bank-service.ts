import { inject, Injectable } from '@angular/core';
import type { Observable } from 'rxjs';
import { CandidatesBEApi } from '#api/be/candidates-be-api';
import { CandidatesFRApi } from '#api/fr/candidates-fr-api';
import type { ApiBankRequest, ApiFreelanceBank, ApiFreelanceBankRequest, ApiInterimBank } from '#api/fr/models/bank';
import { BX_ACTIVE_USER } from '#core/app-context/active-user';
import { Country } from '#core/common/places/country';
import { optionalReadResult } from '#core/transport/rest-results';
import { onlyIn } from '../country/only-in';

interface BankChange {
  readonly id: number;
  /** A picture of the bank card. */
  readonly front?: Blob | null;
  readonly info: ApiBankRequest;
}
type FreelanceBankChange = Omit<BankChange, 'info'> & { readonly request: ApiFreelanceBankRequest };

/** Where a candidate's pay goes. French freelancers have an account of its own for it. */
@Injectable({ providedIn: 'root' })
export class BankService {
  private readonly activeUser = inject(BX_ACTIVE_USER);
  private readonly belgianApi = inject(CandidatesBEApi);
  private readonly frenchApi = inject(CandidatesFRApi);

  getBankInfo(id: number): Observable<ApiInterimBank | null> {
    const request = this.isInFrance()
      ? this.frenchApi.candidatesBankFRGetInterimBankInfo({ id })
      : this.belgianApi.candidatesBankGetBankInfo({ id });
    return request.pipe(optionalReadResult());
  }

  updateBankInfo(change: BankChange): Observable<unknown> {
    return this.isInFrance()
      ? this.frenchApi.candidatesBankFRUpdateInterimBankInfo(change)
      : this.belgianApi.candidatesBankUpdateBankInfo(change);
  }

  getBankInfoFreelance(id: number): Observable<ApiFreelanceBank | null> {
    const request = this.frenchApi.candidatesBankFRGetFreelanceBankInfo({ id }).pipe(optionalReadResult());
    return onlyIn(Country.France, this.activeUser, request);
  }

  updateFreelanceBankInfo(change: FreelanceBankChange): Observable<unknown> {
    const request = this.frenchApi.candidatesBankFRUpdateFreelanceBankInfo(change);
    return onlyIn(Country.France, this.activeUser, request);
  }

  private isInFrance(): boolean {
    return this.activeUser.country === Country.France;
  }
}
