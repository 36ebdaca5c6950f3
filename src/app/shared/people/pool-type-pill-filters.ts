import { Component, inject, type OnInit } from '@angular/core';
import { outputFromObservable, toSignal } from '@angular/core/rxjs-interop';
import { CandidatePoolTypeFilter } from '#domain/pool/candidate-pool-type-filter';
import { Pill } from '#design-system/pill/pill';

/** Narrows a list of pool members to one kind. Nothing shows while all are of one kind. */
@Component({
  selector: 'brx-shared-pool-type-pill-filters',
  imports: [Pill],
  providers: [CandidatePoolTypeFilter],
  template: `
    @for (option of options(); track option.type) {
      <bxs-pill
        variant="round"
        platform="mobile"
        role="button"
        tabindex="0"
        [attr.aria-pressed]="option.selected"
        [color]="option.color"
        [icon]="option.selected ? 'fa-regular fa-check' : undefined"
        (click)="filter.selectCandidatePoolType(option.type)"
        >{{ option.label }}</bxs-pill
      >
    }
  `,
  styles: `
    :host {
      display: flex;
      flex-wrap: wrap;
      gap: var(--space-2);
    }
  `,
})
export class PoolTypePillFilters implements OnInit {
  protected readonly filter = inject(CandidatePoolTypeFilter);
  protected readonly options = toSignal(this.filter.candidatePoolTypeOptions$);

  /** The kind chosen at first, too. */
  readonly selectedType = outputFromObservable(this.filter.candidatePoolTypeOptionSelection$);

  ngOnInit(): void {
    this.filter.fallbackWhenSelectedTypeIsNotAvailable();
  }
}
