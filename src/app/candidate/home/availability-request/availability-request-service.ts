import { inject, Injectable } from '@angular/core';
import { BrxService } from '#core/transport/brx-service';
import { Once } from '#core/transport/once';
import { done, Refusal, succeed } from '#core/transport/refusal';
import type { RpcAnswer } from '#core/transport/rpc-answer';

/** A time in which a customer may need somebody. */
interface RequestedSlot {
  readonly id: number;
  readonly at: string;
  /** Minutes from midnight. */
  readonly from: number;
  readonly to: number;
  readonly accepted?: boolean;
}

export interface AvailabilityRequest {
  readonly customerName: string;
  readonly customerPicture?: string | null;
  readonly requests: readonly RequestedSlot[];
}

export type SlotAnswer = Required<Pick<RequestedSlot, 'id' | 'accepted'>>;

/** What customers ask before they send offers: when a candidate could work. */
@Injectable({ providedIn: 'root' })
export class AvailabilityRequestService extends BrxService {
  static readonly url = 'AvailabilityRequests';
  private readonly once = inject(Once);

  async customerAvailabilityRequestById(customerId: number): Promise<AvailabilityRequest> {
    const answer = await this.post<{ availabilityRequests: AvailabilityRequest }>(
      AvailabilityRequestService.url,
      'getbycustomer',
      { customerId },
    );
    return succeed(answer).availabilityRequests;
  }

  submitCandidateAvailabilities(customerId: number, requests: readonly SlotAnswer[]): Promise<RpcAnswer> {
    return this.once.create({
      content: ['availability', customerId],
      details: requests,
      isUnique: true,
      send: () => this.post(AvailabilityRequestService.url, 'setcandidateresponse', { customerId, requests }),
      find: async () => ((await this.isOpen(customerId)) ? [] : [{ ...done, id: customerId }]),
    });
  }

  /** The backend refuses to show a request that has been answered. */
  async isOpen(customerId: number): Promise<boolean> {
    try {
      return !!(await this.customerAvailabilityRequestById(customerId));
    } catch (error) {
      if (error instanceof Refusal) return false;
      throw error;
    }
  }
}
