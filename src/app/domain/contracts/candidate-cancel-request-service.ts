import { inject, Injectable } from '@angular/core';
import { firstValueFrom, type Observable } from 'rxjs';
import { ContractsCoreApi } from '#api/core/contracts-core-api';
import type { ApiCancelRequest } from '#api/core/models/contracts';
import { FixedFreelanceContractsFRApi } from '#api/fr/fixed-freelance-contracts-fr-api';
import { BX_ACTIVE_USER } from '#core/app-context/active-user';
import { Country } from '#core/common/places/country';
import { isDefined } from '#core/common/values/values';
import { quietly } from '#core/errors/quietly';
import { Once } from '#core/transport/once';
import { SharedCandidateUnifiedContractsService } from './shared-candidate-unified-contracts-service';
import { SharedCustomerFreelanceContractsService } from './shared-customer-freelance-contracts-service';

/** A day of a freelancer that the customer would like to call off. */
export interface DayToCancel {
  readonly cancelRequestId: number;
  readonly contractId: number;
  readonly contractDayId: number;
  readonly customerId: number;
  readonly subfunctionId: number;
  readonly at: string;
}

/** Days that a customer wants to call off. */
@Injectable({ providedIn: 'root' })
export class CandidateCancelRequestService {
  private readonly activeUser = inject(BX_ACTIVE_USER);
  private readonly api = inject(ContractsCoreApi);
  private readonly contracts = inject(SharedCustomerFreelanceContractsService);
  private readonly freelanceApi = inject(FixedFreelanceContractsFRApi);
  private readonly once = inject(Once);
  private readonly planned = inject(SharedCandidateUnifiedContractsService);

  getCancelRequestById(cancelrequestid: number): Observable<ApiCancelRequest> {
    return this.api.candidateContractCancelRequestsFindContractCancelRequest({
      candidateid: this.activeUser.id,
      cancelrequestid,
    });
  }

  /** Those without an answer. Only France has freelancers. */
  async getPending(): Promise<readonly ApiCancelRequest[]> {
    const { id: candidateid, country } = this.activeUser;
    if (country !== Country.France) return [];
    return firstValueFrom(
      this.api.candidateContractCancelRequestsFindPendingContractCancelRequestsForCandidate({ candidateid }),
    );
  }

  /** A day that can't be read must not hide the others. */
  async getDays(): Promise<DayToCancel[]> {
    const requests = await this.getPending();
    const days = requests.flatMap((request) => request.contractDayIds.map((id) => quietly(this.readDay(request, id))));
    return (await Promise.all(days)).filter(isDefined);
  }

  private async readDay({ id, contractId }: ApiCancelRequest, contractDayId: number): Promise<DayToCancel> {
    const { customerId, subfunctionId, day } = await firstValueFrom(
      this.contracts.getFixedFreelanceContractDayAsCandidate(this.activeUser.id, contractId, contractDayId),
    );
    return { cancelRequestId: id, contractId, contractDayId, customerId, subfunctionId, at: day.at.toISOString() };
  }

  /** The day falls away, or stays as it was agreed. */
  answer(cancelrequestid: number, contractId: number, contractDayId: number, isAgreed: boolean): Promise<unknown> {
    const { id: candidateid } = this.activeUser;
    const request = { candidateid, cancelrequestid };
    return this.once.change(
      ['cancellation', cancelrequestid, isAgreed],
      () =>
        isAgreed
          ? this.freelanceApi.candidateFixedFreelanceContractCancelRequestFRAcceptCancelRequest(request)
          : this.freelanceApi.candidateFixedFreelanceContractCancelRequestFRDeclineCancelRequest(request),
      async () => {
        if ((await this.getPending()).some(({ id }) => id === cancelrequestid)) return false;
        const read$ = this.contracts.getFixedFreelanceContractDayAsCandidate(candidateid, contractId, contractDayId);
        const { at } = (await firstValueFrom(read$)).day;
        // The day itself doesn't tell whether it still holds.
        const planned = await firstValueFrom(this.planned.getUnifiedCandidateContracts(candidateid, at, at));
        const days = planned.flatMap(({ contractDays = [] }) => contractDays);
        return days.some(({ id, status }) => id === contractDayId && status !== 'NotWorked') !== isAgreed;
      },
    );
  }
}
