import { TestBed } from '@angular/core/testing';
import { of, throwError } from 'rxjs';
import { ContractsCoreApi } from '#api/core/contracts-core-api';
import { FixedFreelanceContractsFRApi } from '#api/fr/fixed-freelance-contracts-fr-api';
import { BX_ACTIVE_USER } from '#core/app-context/active-user';
import { Once } from '#core/transport/once';
import { CandidateCancelRequestService } from './candidate-cancel-request-service';
import { SharedCustomerFreelanceContractsService } from './shared-customer-freelance-contracts-service';

it('names the days to call off that can be read, when one of them is gone', async () => {
  vi.spyOn(console, 'warn').mockReturnValue();
  const requests = [{ id: 7, contractId: 4, contractDayIds: [1, 2, 3] }];
  const readDay = (_candidate: number, _contract: number, day: number) =>
    day === 2
      ? throwError(() => new Error('gone'))
      : of({ customerId: 5, subfunctionId: 6, day: { at: new Date('2026-03-10') } });
  TestBed.configureTestingModule({
    providers: [
      { provide: BX_ACTIVE_USER, useValue: { id: 1004, country: 'FR' } },
      {
        provide: ContractsCoreApi,
        useValue: { candidateContractCancelRequestsFindPendingContractCancelRequestsForCandidate: () => of(requests) },
      },
      { provide: FixedFreelanceContractsFRApi, useValue: {} },
      { provide: Once, useValue: {} },
      {
        provide: SharedCustomerFreelanceContractsService,
        useValue: { getFixedFreelanceContractDayAsCandidate: readDay },
      },
    ],
  });
  const days = await TestBed.inject(CandidateCancelRequestService).getDays();
  expect(days.map(({ contractDayId }) => contractDayId)).toEqual([1, 3]);
});
