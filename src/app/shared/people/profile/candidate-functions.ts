import { Component, computed, inject, input } from '@angular/core';
import { rxResource } from '@angular/core/rxjs-interop';
import { TranslatePipe } from '@ngx-translate/core';
import { combineLatest, map } from 'rxjs';
import { Button } from '#design-system/button/button';
import { SkeletonText } from '#design-system/skeleton/skeleton-text';
import { ReferenceService } from '#domain/master-data/reference-service';
import { CandidateDetailsService, type NamedFunctionRating } from '#domain/profile/candidate-details-service';
import { BrxModalService } from '#shared/dialogs/brx-modal-service';
import { LoadFailure } from '#shared/frame/load-failure';
import { AllFunctionsModal } from './all-functions-modal';
import { FunctionRatings } from './function-ratings';
import { loadOf } from './load-of';

/** Those in place. The others are one tap away. */
const mostFunctions = 3;

/** How good somebody thinks to be at which work. */
@Component({
  selector: 'brx-candidate-functions',
  imports: [Button, FunctionRatings, LoadFailure, SkeletonText, TranslatePipe],
  template: `
    @if (functions.hasValue()) {
      <h2>
        {{ 'JobManage.functions' | translate }} <em>{{ functions.value().length }}</em>
      </h2>
      @if (functions.value().length) {
        <brx-function-ratings [ratings]="functions.value().slice(0, mostFunctions)" />
      } @else {
        <p>{{ 'candidatefunctions.none' | translate }}</p>
      }
      @if (showAllFunctions()) {
        <bxs-button class="outline" expand="block" (click)="toggleModal()">
          {{ 'candidatefunctions.all' | translate }}
        </bxs-button>
      }
    } @else if (functions.error()) {
      <brx-load-failure [page]="load" />
    } @else {
      <div class="card" aria-busy="true"><bxs-skeleton-text lines="4" width="100%" lineGap="12px" /></div>
    }
  `,
  styleUrl: './profile-section.scss',
})
export class CandidateFunctions {
  private readonly details = inject(CandidateDetailsService);
  private readonly modalService = inject(BrxModalService);
  private readonly references = inject(ReferenceService);

  readonly candidateId = input.required<number>();
  /** The work that they are looked at for. */
  readonly jobfunction = input<number>();

  protected readonly mostFunctions = mostFunctions;
  protected readonly functions = rxResource({
    params: () => ({ id: this.candidateId(), first: this.jobfunction() }),
    stream: ({ params: { id, first } }) =>
      combineLatest([this.details.getCandidateFunctionRatings(id), this.references.getFunctionsList()]).pipe(
        map(([ratings, functions]) => {
          const nameOf = (id: number) => functions.find((one) => one.id === id)?.name;
          const named = ratings.map((rating) => ({ ...rating, name: nameOf(rating.functionId) ?? rating.name }));
          return sortRatings(named, first);
        }),
      ),
  });
  protected readonly load = loadOf(this.functions);
  protected readonly showAllFunctions = computed(
    () => this.functions.hasValue() && this.functions.value().length > mostFunctions,
  );

  protected toggleModal(): Promise<unknown> {
    return this.modalService.openModal(AllFunctionsModal, { ratings: this.functions.value() });
  }
}

/** The work of the job in view comes first, then what somebody is best at. */
function sortRatings(ratings: readonly NamedFunctionRating[], first?: number): NamedFunctionRating[] {
  const weight = ({ functionId, score }: NamedFunctionRating) => (functionId === first ? Infinity : score);
  return [...ratings].sort((one, other) => (weight(one) === weight(other) ? 0 : weight(other) - weight(one)));
}
