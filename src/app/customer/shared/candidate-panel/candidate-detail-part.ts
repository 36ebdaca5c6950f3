/*
 * Shows a failure or a skeleton for a resource, and the projected content after it. The error is
 * asked for first, because a failed resource has no value either and would otherwise look as if it
 * were loading. The content isn't bound to any state, so whoever uses this has to guard it.
 */
import { Component, computed, input, type ResourceRef } from '@angular/core';
import { SkeletonText } from '#design-system/skeleton/skeleton-text';
import { LoadFailure } from '#shared/frame/load-failure';
import { loadOf } from '#shared/people/profile/load-of';

/** Around a part of the panel that loads by itself. What it shows stands in an `@if`. */
@Component({
  selector: 'brx-candidate-detail-part',
  imports: [LoadFailure, SkeletonText],
  template: `
    @if (of().error()) {
      <brx-load-failure [page]="part()" />
    } @else if (!of().hasValue()) {
      <div class="card" aria-busy="true"><bxs-skeleton-text lines="6" width="100%" lineGap="12px" /></div>
    }
    <ng-content />
  `,
  styles: `
    :host {
      display: grid;
      gap: var(--space-5);
    }
  `,
})
export class CandidateDetailPart {
  readonly of = input.required<ResourceRef<unknown>>();
  /**
   * Follows the input, so the failure message belongs to the resource that is set now.
   */
  protected readonly part = computed(() => loadOf(this.of()));
}
