import { JsonPipe } from '@angular/common';
import { Component, inject, Injector, signal } from '@angular/core';
import { defer, delay, of, throwError } from 'rxjs';
import { Button } from '#design-system/button/button';
import { Specimen } from '#design-system/gallery/specimen';
import { SharedCandidateService } from '#domain/candidates/shared-customer-related-candidates-service';
import { CandidateEndorsementsService } from '#domain/reviews/candidate-endorsements-service';
import { BrxModalService } from '#shared/dialogs/brx-modal-service';
import { CandidateQualitiesModal } from '../shared/qualities/candidate-qualities-modal';

const names = ['Pünktlich', 'Humor', 'Behält auch bei vielen Gästen die Übersicht', 'Hilfsbereit', 'Sorgfältig'];
const traits = names.map((name, index) => ({ id: index + 1, name }));

@Component({
  selector: 'brx-qualities-section',
  imports: [Button, JsonPipe, Specimen],
  providers: [
    { provide: CandidateEndorsementsService, useValue: { getAllTraitsWithName: () => of(traits).pipe(delay(300)) } },
    {
      provide: SharedCandidateService,
      /** Nobody can be read at the first try when the id is 2. */
      useFactory: () => {
        let tries = 0;
        const answer = (id: number) =>
          id === 2 && !tries++ ? throwError(() => new Error('offline')) : of({ name: 'Emma' });
        return { getCandidateBasicInformation: (id: number) => defer(() => answer(id)) };
      },
    },
  ],
  template: `
    <bxs-specimen name="Qualities of a candidate" stacked>
      <bxs-button (click)="choose(1, [])">None chosen</bxs-button>
      <bxs-button (click)="choose(1, [4, 1, 2])">Three chosen</bxs-button>
      <bxs-button (click)="choose(2, [1])">Not to be read at first</bxs-button>
      <output>{{ chosen() | json }}</output>
    </bxs-specimen>
  `,
})
export class QualitiesSection {
  private readonly injector = inject(Injector);
  private readonly modalService = inject(BrxModalService);
  readonly chosen = signal<unknown>(null);

  async choose(candidateId: number, selectedTraits: readonly number[]): Promise<void> {
    const given = { candidateId, selectedTraits };
    this.chosen.set(await this.modalService.openModal(CandidateQualitiesModal, given, { injector: this.injector }));
  }
}
