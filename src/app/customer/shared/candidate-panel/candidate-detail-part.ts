import { Component, input, type ResourceRef } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { Button } from '#design-system/button/button';
import { SkeletonText } from '#design-system/skeleton/skeleton-text';

/** Around a part of the panel that loads by itself. What it shows stands in an `@if`. */
@Component({
  selector: 'brx-candidate-detail-part',
  imports: [Button, SkeletonText, TranslatePipe],
  template: `
    @if (of().error()) {
      <section class="card message" role="alert">
        <p>{{ 'trouble.notLoaded' | translate }}</p>
        <bxs-button class="outline" (click)="of().reload()">{{ 'tk.tryagain' | translate }}</bxs-button>
      </section>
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
}
