import { Component, computed, input, signal } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { Button } from '#design-system/button/button';

const shortest = 3;

/** Around a list that begins with three: `#list`, then `rows.slice(0, list.shown())`. */
@Component({
  selector: 'brx-short-list',
  imports: [Button, TranslatePipe],
  template: `
    <ng-content />
    @if (shown() < of()) {
      <bxs-button class="text-only no-padding" (click)="isWhole.set(true)">
        {{ 'tk.candidate-detail.all' | translate: { count: of() } }}
      </bxs-button>
    }
  `,
  styles: `
    :host {
      display: grid;
      gap: var(--space-2);
      justify-items: start;
    }
  `,
})
export class ShortList {
  readonly of = input.required<number>();
  protected readonly isWhole = signal(false);
  readonly shown = computed(() => (this.isWhole() ? this.of() : shortest));
}
