import { Component, input, output } from '@angular/core';
import { Button } from '#design-system/button/button';
import { ColonPipe } from '#shared/formats/colon-pipe';

/** A part of the overview, and the way back to where it is filled in. */
@Component({
  selector: 'brx-overview-section',
  imports: [Button, ColonPipe],
  template: `
    <div class="title">
      <h2>{{ heading() }}</h2>
      @if (link()) {
        <bxs-button
          class="text-only"
          [aria-label]="linkName() || (link() ?? '' | colon: heading())"
          (click)="edit.emit()"
        >
          {{ link() }}
        </bxs-button>
      }
    </div>
    <ng-content />
  `,
  styles: `
    :host {
      display: grid;
      grid-template-columns: minmax(0, 1fr);
      gap: var(--space-3);
      margin-top: var(--space-2);
    }

    .title {
      display: flex;
      gap: var(--space-3);
      align-items: center;
      justify-content: space-between;
    }

    h2 {
      overflow-wrap: normal;
      margin: 0;
    }
  `,
})
export class OverviewSection {
  readonly heading = input.required<string>();
  /** Without it nothing can be changed. */
  readonly link = input<string>();
  /** The link for screen readers, which don't tell beside what it stands. */
  readonly linkName = input<string>();
  readonly edit = output();
}
