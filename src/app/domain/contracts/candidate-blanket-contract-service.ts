import { inject, Injectable } from '@angular/core';
import { firstValueFrom, map, type Observable } from 'rxjs';
import { BlanketContractsFRApi } from '#api/fr/blanket-contracts-fr-api';
import { BX_ACTIVE_USER } from '#core/app-context/active-user';
import { toContract, type BlanketContract } from './shared-blanket-contract-customer-service';

/** Regular work that was offered to the candidate. */
@Injectable({ providedIn: 'root' })
export class CandidateBlanketContractService {
  private readonly activeUser = inject(BX_ACTIVE_USER);
  private readonly api = inject(BlanketContractsFRApi);

  getBlanketContractById(id: number): Observable<BlanketContract> {
    return this.api.candidateBlanketContractsFRGetById({ candidateid: this.activeUser.id, id }).pipe(map(toContract));
  }

  getAllBlanketContractOffers(candidateid: number): Observable<BlanketContract[]> {
    return this.api
      .candidateBlanketContractsFRFindOffersByCandidate({ candidateid })
      .pipe(map((offers) => offers.map(toContract)));
  }

  acceptBlanketOffer(id: number): Promise<unknown> {
    return firstValueFrom(this.api.candidateBlanketContractsFRAcceptContract({ candidateid: this.activeUser.id, id }));
  }

  declineBlanketOffer(id: number): Promise<unknown> {
    return firstValueFrom(this.api.candidateBlanketContractsRejectContract({ candidateid: this.activeUser.id, id }));
  }
}
