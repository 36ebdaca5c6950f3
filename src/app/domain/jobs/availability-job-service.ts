import { Injectable } from '@angular/core';
import { AvailabilityJobRequest, AvailabilityJobURL } from '#core/common/wire/requests/customer-requests';
import { BrxService } from '#core/transport/brx-service';
import type { RpcAnswer } from '#core/transport/rpc-answer';
import { jobFlags } from './job-flags';

interface CreatedJob {
  readonly result: { readonly job: { readonly id: number }; readonly invited: number };
}

/** An offer that was made, or in which way it is not possible. */
interface OfferAnswer {
  readonly result: { readonly negotiations: readonly { readonly id: number }[] };
  readonly validation?: unknown;
  readonly msg?: string;
  readonly minimum?: number;
  readonly notAvailable?: unknown;
  readonly candidates?: unknown;
  readonly data?: unknown;
  readonly errors?: unknown;
  readonly validationMessages?: unknown;
  readonly code?: string;
}

/** Jobs for which candidates say themselves when they can come. */
@Injectable({ providedIn: 'root' })
export class AvailabilityJobService extends BrxService {
  protected override readonly flags = jobFlags;

  createJobV2(job: object, inviteAll: boolean, candidates: readonly number[] = []): Promise<RpcAnswer<CreatedJob>> {
    return this.post(AvailabilityJobURL, AvailabilityJobRequest.CreateJobV2, { job, inviteAll, candidates });
  }

  createOffer(job: number, candidate: number, shifts: readonly object[]): Promise<RpcAnswer<OfferAnswer>> {
    return this.post(AvailabilityJobURL, AvailabilityJobRequest.CreateOffer, { job, candidate, shifts });
  }
}
