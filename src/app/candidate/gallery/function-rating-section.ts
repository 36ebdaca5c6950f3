import { JsonPipe } from '@angular/common';
import { Component, inject, signal } from '@angular/core';
import { BrxApp } from '#core/app-context/brx-app';
import { Candidate } from '#core/models/candidate';
import { Specimen } from '#design-system/gallery/specimen';
import { CandidateFunctionRating } from '../shared/function-rating/candidate-function-rating';
import type { FunctionRatingChange } from '../shared/function-rating/function-rating-controller';

const functions = [
  { id: 1, name: 'Barista' },
  { id: 37, name: 'Fachkraft für Haar- und Schönheitspflege' },
];

@Component({
  selector: 'brx-function-rating-section',
  imports: [CandidateFunctionRating, JsonPipe, Specimen],
  template: `
    <bxs-specimen name="Not rated yet" stacked>
      <brx-candidate-function-rating
        emitRatingChangeOnInit
        [initialRating]="{ functionId: 1, rating: 0 }"
        (ratingChange)="last.set($event)"
      />
      <output>{{ last() | json }}</output>
    </bxs-specimen>
    <bxs-specimen name="Rated, with years of experience" stacked>
      <brx-candidate-function-rating
        [initialRating]="{ functionId: 37, rating: 4, description: 'Zwei Jahre im Salon.', experience: 2 }"
      />
    </bxs-specimen>
  `,
})
export class FunctionRatingSection {
  readonly last = signal<FunctionRatingChange | undefined>(undefined);

  constructor() {
    inject(BrxApp).candidate = new Candidate({ id: 1, country: 'DE', functions, dateofbirth: '2000-05-01' });
  }
}
