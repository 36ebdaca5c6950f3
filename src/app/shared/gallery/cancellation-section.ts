import { JsonPipe } from '@angular/common';
import { Component, inject, Injector, signal, type Type } from '@angular/core';
import { delay, of, throwError } from 'rxjs';
import { BX_ACTIVE_USER } from '#core/app-context/active-user';
import { RequestFailure } from '#core/transport/request-failure';
import { Button } from '#design-system/button/button';
import { Specimen } from '#design-system/gallery/specimen';
import { SharedCustomerFreelanceContractsService } from '#domain/contracts/shared-customer-freelance-contracts-service';
import { BrxModalService } from '../dialogs/brx-modal-service';
import { CancelFreelanceContractModal } from '../work/cancellation/cancel-freelance-contract-modal';
import type { CancellableDay } from '../work/cancellation/days-to-cancel';
import { SelectFreelanceDaysModal } from '../work/cancellation/select-freelance-days-modal';

const day = (id: number, fee: number): CancellableDay => ({
  id,
  at: new Date(2026, 2, 10 + id),
  fee,
  slots: [
    { from: 480, to: 720 },
    { from: 780, to: 1020, break: 15 },
  ],
});

@Component({
  selector: 'brx-cancellation-section',
  imports: [Button, JsonPipe, Specimen],
  providers: [
    { provide: BX_ACTIVE_USER, useValue: { id: 1, country: 'FR' } },
    {
      provide: SharedCustomerFreelanceContractsService,
      useValue: {
        cancelCustomerContractDays: () => of(undefined).pipe(delay(300)),
        cancelCandidateContractDays: () => throwError(() => new RequestFailure('unreachable', 'offline')),
      },
    },
  ],
  template: `
    <bxs-specimen name="Days of a freelance contract" stacked>
      <bxs-button (click)="open(selectDays, { days, subfunctionname })">Some days</bxs-button>
      <bxs-button (click)="open(selectDays, { days: [], subfunctionname })">No day</bxs-button>
    </bxs-specimen>
    <bxs-specimen name="Why they are cancelled" stacked>
      <bxs-button (click)="open(giveReason, { days: [1, 2], requestedBy: 'Customer', areCancelled })"
        >By the customer</bxs-button
      >
      <bxs-button (click)="open(giveReason, { days: [1, 2], requestedBy: 'Candidate', areCancelled })">
        By the candidate, offline
      </bxs-button>
      <output>{{ result() | json }}</output>
    </bxs-specimen>
  `,
})
export class CancellationSection {
  private readonly injector = inject(Injector);
  private readonly modalService = inject(BrxModalService);
  readonly selectDays = SelectFreelanceDaysModal;
  readonly giveReason = CancelFreelanceContractModal;
  readonly areCancelled = () => Promise.resolve(false);
  readonly subfunctionname = 'Küchenhilfe im Frühstücksservice';
  readonly days = [day(1, 168), day(2, 1240.5), { id: 3, at: '2026-03-13' }];
  readonly result = signal<unknown>('…');

  async open(modal: Type<unknown>, given: Record<string, unknown>): Promise<void> {
    this.result.set((await this.modalService.openModal(modal, given, { injector: this.injector })) ?? 'Nothing');
  }
}
