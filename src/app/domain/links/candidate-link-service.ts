import { inject, Injectable } from '@angular/core';
import { firstValueFrom } from 'rxjs';
import { CandidatesCoreApi } from '#api/core/candidates-core-api';
import { AnalyticsService } from '#core/analytics/analytics-service';
import { CandidateLinkRoutes } from '#core/common/wire/requests/candidate-requests';
import { BrxService } from '#core/transport/brx-service';
import type { RpcAnswer } from '#core/transport/rpc-answer';

/** Where a candidate began to follow a customer. */
export type FollowSource = 'noti' | 'jobdetail' | 'vacalist';

/** A company that a candidate follows. */
export interface FollowedCustomerItem {
  readonly id: number;
  readonly commercialName: string;
  readonly storyPict1Url?: string | null;
  readonly city?: string;
  /** In kilometres. */
  readonly distance?: number;
}

/** Candidates follow customers to hear of their jobs first. */
@Injectable({ providedIn: 'root' })
export class CandidateLinkService extends BrxService {
  private readonly analyticsService = inject(AnalyticsService);
  private readonly candidatesApi = inject(CandidatesCoreApi);

  getFollowedCustomers(): Promise<RpcAnswer<{ results: readonly FollowedCustomerItem[] }>> {
    return this.post('candidatelink', CandidateLinkRoutes.FollowedCustomers);
  }

  async getFollowedCustomersIds(): Promise<readonly number[]> {
    const id = this.brxApp.candidate?.id;
    return id ? firstValueFrom(this.candidatesApi.candidatesLinksGetFollowedCustomersById({ id })) : [];
  }

  async followCustomer(customerId: number, source: FollowSource): Promise<RpcAnswer> {
    const answer = await this.post('candidatelink', CandidateLinkRoutes.FollowCustomer, { customerId });
    if (answer.status === 'OK' && this.brxPlatformService.isNative())
      this.analyticsService.logEvent({
        name: `fc_source_${source}`,
        params: { customer_id: customerId, candidate_id: this.brxApp.candidate?.id },
      });
    return answer;
  }

  unfollowCustomer(customerId: number): Promise<RpcAnswer> {
    return this.post('candidatelink', CandidateLinkRoutes.UnfollowCustomer, { customerId });
  }

  makeFollowLink(followCode: string): Promise<RpcAnswer> {
    return this.post('candidatelink', CandidateLinkRoutes.MakeFollowLink, { followCode });
  }
}
