import { JsonPipe } from '@angular/common';
import { Component, inject, Injector, signal, type Type } from '@angular/core';
import { delay, of, throwError } from 'rxjs';
import { BrxApp } from '#core/app-context/brx-app';
import { Customer } from '#core/models/customer';
import { RequestFailure } from '#core/transport/request-failure';
import { Button } from '#design-system/button/button';
import { emma } from '#design-system/gallery/demo-people';
import { Specimen } from '#design-system/gallery/specimen';
import { SharedCandidateWorkHistoryService } from '#domain/documents/shared-candidate-work-history-service';
import { BrxModalService } from '#shared/dialogs/brx-modal-service';
import { SimilarJobsModalComponent } from '../job-create/vacancy-steps/similar-jobs-modal-component';
import { ShiftFeesComponent } from '../shared/shift-fees/shift-fees-component';
import { ConfirmWorkHistoryPage } from '../shared/work-history/confirm-work-history-page';

const person = (candidateId: number, firstName: string, weeks: number) => ({
  candidateId,
  firstName,
  weeks,
  callingName: '',
  workHistoryId: weeks,
  hasWorkHistory: weeks > 0,
  subfunctionId: 7,
  subfunctionName: 'Küchenhilfe im Frühstücksservice',
  aboutPictUrl: emma,
});
const codes = (amount: number) => [
  { code: 101, type: 'V', amount, value: 14.5, coefficient: 1.9, description: '' },
  { code: 205, type: 'P', amount, value: 0.25, coefficient: 1, description: 'Sonntagszuschlag' },
];

/** What is new can't be stored at the first try. */
function makeHistoryService() {
  let tries = 0;
  return {
    getCandidateWorkHistoryBySubfunctionId: () => of(null),
    updateCandidateWorkHistory: () => of(undefined).pipe(delay(200)),
    addCandidateWorkHistory: () =>
      tries++ ? of(undefined).pipe(delay(200)) : throwError(() => new RequestFailure('unreachable', 'offline')),
  };
}

@Component({
  selector: 'brx-offers-section',
  imports: [Button, JsonPipe, Specimen],
  providers: [{ provide: SharedCandidateWorkHistoryService, useFactory: makeHistoryService }],
  template: `
    <bxs-specimen name="How a price adds up" stacked>
      <bxs-button (click)="open(fees, { candidate: { shifts } })">Three shifts</bxs-button>
      <bxs-button (click)="open(fees, { candidate: { shifts: shifts.slice(0, 1) }, codesArr })">One shift</bxs-button>
      <bxs-button (click)="open(fees, { candidate: { shifts: unpriced } })">No price yet</bxs-button>
    </bxs-specimen>
    <bxs-specimen name="Weeks worked before" stacked>
      <bxs-button (click)="open(history, { workhistory })">Two people, offline at first</bxs-button>
    </bxs-specimen>
    <bxs-specimen name="The same work under another contract" stacked>
      <bxs-button (click)="open(similarJobs, similar)">Similar job</bxs-button>
      <output>{{ result() | json }}</output>
    </bxs-specimen>
  `,
})
export class OffersSection {
  private readonly modalService = inject(BrxModalService);
  private readonly injector = inject(Injector);

  readonly fees = ShiftFeesComponent;
  readonly history = ConfirmWorkHistoryPage;
  readonly similarJobs = SimilarJobsModalComponent;
  readonly shifts = [9, 10, 15].map((day, index) => ({ at: new Date(2026, 2, day), codes: codes(8 - index) }));
  readonly unpriced = [{ at: new Date(2026, 2, 9), codes: [] }];
  readonly codesArr = [{ codes: codes(1) }];
  readonly workhistory = [person(1, 'Emma', 8), person(2, 'Noah', 0)];
  readonly similar = {
    imageUrl: emma,
    jobTitle: 'Küchenhilfe am Sonntag',
    jobTitleSimilarJobs: 'Küchenhilfe',
    clientName: 'Hotel Rheinblick',
    displayDate: 'Job vom 09/03/2026',
    location: 'Rheinufer 12, 50667 Köln',
    currentContractType: 'Freelance',
  };
  readonly result = signal<unknown>('…');

  constructor() {
    inject(BrxApp).customer = new Customer({ id: 7, country: 'NL' });
  }

  async open(modal: Type<unknown>, given: Record<string, unknown>): Promise<void> {
    this.result.set((await this.modalService.openModal(modal, given, { injector: this.injector })) ?? 'Nothing');
  }
}
