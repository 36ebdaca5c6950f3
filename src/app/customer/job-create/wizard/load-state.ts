import { Component, input, output } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { Button } from '#design-system/button/button';
import { SkeletonText } from '#design-system/skeleton/skeleton-text';

/** Stands where a part of the page is still missing, and lets people ask for it again. */
@Component({
  selector: 'brx-load-state',
  imports: [Button, SkeletonText, TranslatePipe],
  template: `
    @if (failed()) {
      <section class="card message" role="alert">
        <h2>{{ 'trouble.notLoaded' | translate }}</h2>
        <bxs-button class="outline" [loading]="loading()" (click)="retry.emit()">
          {{ 'tk.tryagain' | translate }}
        </bxs-button>
      </section>
    } @else if (loading()) {
      <div class="card" aria-busy="true"><bxs-skeleton-text [lines]="4" width="100%" lineGap="12px" /></div>
    }
  `,
  styles: `
    :host {
      display: contents;
    }
  `,
})
export class LoadState {
  readonly loading = input.required<boolean>();
  readonly failed = input.required<boolean>();
  readonly retry = output();
}
