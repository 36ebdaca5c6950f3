import { inject, Injectable } from '@angular/core';
import { defer, firstValueFrom, forkJoin, map, type Observable } from 'rxjs';
import type { Endpoints } from '#api/endpoints';
import type { ApiCandidateContractDay } from '#api/core/models/contracts';
import type { ApiSlot, ApiValidation } from '#api/core/models/shared';
import { ContractsFRApi } from '#api/fr/contracts-fr-api';
import { FixedFreelanceContractsFRApi } from '#api/fr/fixed-freelance-contracts-fr-api';
import type {
  ApiCancelledDays,
  ApiDayEdit,
  ApiDirectOffer,
  ApiNewComponent,
  ApiPendingEdit,
} from '#api/fr/models/freelance-contracts';
import type { ParametersOf } from '#api/runtime/endpoint';
import { quietly } from '#core/errors/quietly';
import { Once } from '#core/transport/once';
import { onlyInFrance } from '../country/only-in';
import type { TimeSlotChange } from '../time-slots/slot-changes';
import { isSameSlot } from '../time-slots/time-slot';
import { withDates, type WithDates } from '../with-dates';
import { toFreelanceComponent, type FreelanceComponent } from './freelance-component';
import { SharedCustomerUnifiedContractsService } from './shared-customer-unified-contracts-service';

type Creation = ParametersOf<Endpoints['customerFixedFreelanceContractsCreatorFRCreateFixedFreelanceDirectOffer']>;
type Prolongation = ParametersOf<Endpoints['customerFixedFreelanceContractsCreatorFRProlongFixedFreelanceContract']>;

const slotChanges = { Delete: 'delete', Insert: 'insert', Update: 'update' } as const;

export interface ContractDayEditRequest extends Omit<WithDates<ApiPendingEdit, 'requestedOn'>, 'slots'> {
  readonly slots: readonly TimeSlotChange[];
}

export interface FreelanceContractDay extends Omit<ApiCandidateContractDay, 'day'> {
  readonly day: WithDates<ApiCandidateContractDay['day'], 'at'>;
}

/** Contracts with freelancers for certain days. Only France has them: elsewhere each stream ends without a value. */
@Injectable({ providedIn: 'root' })
export class SharedCustomerFreelanceContractsService {
  private readonly contractsApi = inject(ContractsFRApi);
  private readonly fixedFreelanceContractsApi = inject(FixedFreelanceContractsFRApi);
  private readonly once = inject(Once);
  private readonly unifiedContracts = inject(SharedCustomerUnifiedContractsService);
  private readonly inFrance = onlyInFrance();

  // For customers

  getCustomerContractComponentById(customerid: number, componentid: number): Observable<FreelanceComponent> {
    return this.inFrance(
      this.fixedFreelanceContractsApi.customerFixedFreelanceContractComponentsFRGetFixedFreelanceOfferForContractComponent(
        { customerid, componentid },
      ),
    ).pipe(map(toFreelanceComponent));
  }

  /** The freelancer has to agree. */
  editCustomerContractDay(customerid: number, contractdayid: number, edit: ApiDayEdit): Promise<unknown> {
    const { deleteSlots, insertSlots, updateSlots } = edit;
    const lists = Object.entries({ deleteSlots, insertSlots, updateSlots }).filter(([, slots]) => slots?.length);
    const contractDayEditRequestInput = Object.fromEntries(lists);
    return this.once.create({
      content: ['hours of a contract', contractdayid],
      details: edit,
      isUnique: true,
      send: () =>
        this.inFrance(
          this.fixedFreelanceContractsApi.customerFixedFreelanceContractEditFRRequestEdit({
            customerid,
            contractdayid,
            contractDayEditRequestInput,
          }),
        ),
      find: async () => {
        const requests = await firstValueFrom(this.unifiedContracts.getCustomerEditRequests(customerid));
        if (!requests.some(({ contractDayId }) => contractDayId === contractdayid)) return [];
        const day = { customerid, contractdayid };
        // A colleague may have asked for other hours.
        const asked = await quietly(
          this.fixedFreelanceContractsApi.customerFixedFreelanceContractEditFRGetPendingEditRequest(day),
        );
        return [{ id: contractdayid, isOther: !!asked && !leadsTo(edit, asked) }];
      },
    });
  }

  revokeCustomerContractComponent(customerid: number, componentid: number): Observable<unknown> {
    const revoked = this.inFrance(
      this.fixedFreelanceContractsApi.customerFixedFreelanceContractComponentsFRRevokeFixedFreelanceOffer({
        customerid,
        componentid,
      }),
    );
    const read = this.getCustomerContractComponentById(customerid, componentid);
    return defer(() =>
      this.once.change(
        ['freelance offer', componentid],
        () => revoked,
        async () => (await firstValueFrom(read)).status === 'Revoked',
      ),
    );
  }

  resendCustomerContractComponent(
    customerid: number,
    componentid: number,
    contractDays: readonly number[],
  ): Observable<ApiNewComponent> {
    return this.inFrance(
      this.fixedFreelanceContractsApi.customerFixedFreelanceContractComponentsFRResendFixedFreelanceOffer({
        customerid,
        componentid,
        resendFixedFreelanceOfferBody: { contractDays },
      }),
    );
  }

  cancelCustomerContractDays(
    customerid: number,
    cancelFixedFreelanceContractDaysRequest: ApiCancelledDays,
  ): Observable<void> {
    return this.inFrance(
      this.fixedFreelanceContractsApi.customerFixedFreelanceContractDaysFRRequestCancelFixedFreelanceContractDays({
        customerid,
        cancelFixedFreelanceContractDaysRequest,
      }),
    ).pipe(done);
  }

  /**
   * Fails when one offer fails, though others may have gone out: read them anew before another try, or people get
   * theirs twice.
   */
  sendOfferToCandidates(
    customerid: number,
    candidateIds: readonly number[],
    contract: ApiDirectOffer['contract'],
  ): Observable<void> {
    const offers = candidateIds.map((candidateId) =>
      this.postCreateFreelanceDirectOffer({
        customerid,
        createFixedFreelanceDirectOfferRequestBody: { candidateId, contract },
      }),
    );
    return forkJoin(offers).pipe(done);
  }

  validateFixedFreelanceDirectOffer(
    customerid: number,
    createFixedFreelanceDirectOfferRequestBody: ApiDirectOffer,
  ): Observable<ApiValidation> {
    return this.inFrance(
      this.fixedFreelanceContractsApi.customerFixedFreelanceContractsCreatorFRValidateFixedFreelanceDirectOffer({
        customerid,
        createFixedFreelanceDirectOfferRequestBody,
      }),
    );
  }

  postCreateFreelanceDirectOffer(offer: Creation): Observable<ApiNewComponent> {
    return this.inFrance(
      this.fixedFreelanceContractsApi.customerFixedFreelanceContractsCreatorFRCreateFixedFreelanceDirectOffer(offer),
    );
  }

  postExtendFixedFreelanceContract(prolongation: Prolongation): Observable<ApiNewComponent> {
    return this.inFrance(
      this.fixedFreelanceContractsApi.customerFixedFreelanceContractsCreatorFRProlongFixedFreelanceContract(
        prolongation,
      ),
    );
  }

  validateProlongJob(prolongation: Prolongation): Observable<ApiValidation> {
    return this.inFrance(
      this.fixedFreelanceContractsApi.customerFixedFreelanceContractsCreatorFRValidateProlong(prolongation),
    );
  }

  // For candidates

  cancelCandidateContractDays(
    candidateid: number,
    cancelFixedFreelanceContractDaysRequest: ApiCancelledDays,
  ): Observable<unknown> {
    return this.inFrance(
      this.fixedFreelanceContractsApi.candidateFixedFreelanceContractDaysFRCancelFixedFreelanceContractDays({
        candidateid,
        cancelFixedFreelanceContractDaysRequest,
      }),
    );
  }

  getFixedFreelanceContractDayEditRequestAsCandidate(
    candidateid: number,
    contractdayid: number,
  ): Observable<ContractDayEditRequest> {
    return this.inFrance(
      this.fixedFreelanceContractsApi.candidateFixedFreelanceContractEditFRGetPendingEditRequest({
        contractdayid,
        candidateid,
      }),
    ).pipe(map(toEditRequest));
  }

  acceptFixedFreelanceContractDayEditRequestAsCandidate(candidateid: number, contractdayid: number): Observable<void> {
    return this.inFrance(
      this.fixedFreelanceContractsApi.candidateFixedFreelanceContractEditFRAcceptEditRequest({
        candidateid,
        contractdayid,
      }),
    ).pipe(done);
  }

  declineFixedFreelanceContractDayEditRequestAsCandidate(candidateid: number, contractdayid: number): Observable<void> {
    return this.inFrance(
      this.fixedFreelanceContractsApi.candidateFixedFreelanceContractEditFRDeclineEditRequest({
        candidateid,
        contractdayid,
      }),
    ).pipe(done);
  }

  getFixedFreelanceContractDayAsCandidate(
    candidateid: number,
    contractid: number,
    contractdayid: number,
  ): Observable<FreelanceContractDay> {
    return this.inFrance(
      this.contractsApi.candidateContractDaysGetContractDay({ candidateid, contractdayid, contractid }),
    ).pipe(map((found) => ({ ...found, day: withDates(found.day, 'at') })));
  }
}

const done = map((): void => undefined);

/** Whether the hours that are asked for come of this edit. */
function leadsTo({ deleteSlots = [], insertSlots = [], updateSlots = [] }: ApiDayEdit, { slots }: ApiPendingEdit) {
  const asked = slots.filter(({ type }) => slotChanges[type as keyof typeof slotChanges] !== 'delete');
  const isAsked = (slot: ApiSlot) => asked.some((one) => isSameSlot(one, slot));
  return [...insertSlots, ...updateSlots].every(isAsked) && !deleteSlots.some(isAsked);
}

function toEditRequest({ candidateId, customerId, contractDayId, status, requestedOn, slots }: ApiPendingEdit) {
  return {
    ...withDates({ candidateId, customerId, contractDayId, status, requestedOn }, 'requestedOn'),
    slots: slots.map(({ slotId, from, to, break: pause, type }) => ({
      id: slotId ?? undefined,
      from,
      to,
      break: pause,
      type: slotChanges[type as keyof typeof slotChanges] ?? 'unchanged',
    })),
  };
}
