import { booleanAttribute, Component, input } from '@angular/core';

/** A named group of examples in the gallery. */
@Component({
  selector: 'bxs-specimen',
  template: `
    <h2>{{ name() }}</h2>
    <div class="examples" [class.stacked]="stacked()"><ng-content /></div>
  `,
  styles: `
    :host {
      display: block;
      margin-bottom: var(--space-6);
    }

    h2 {
      margin: 0 0 var(--space-3);
      font-size: var(--text-s);
      font-weight: var(--weight-strong);
      color: var(--ink-soft);
    }

    .examples {
      display: flex;
      flex-wrap: wrap;
      gap: var(--space-3);
      align-items: center;
    }

    .stacked {
      flex-flow: column nowrap;
      align-items: stretch;
    }
  `,
})
export class Specimen {
  readonly name = input.required<string>();
  /** Examples stand under each other and take the full width. */
  readonly stacked = input(false, { transform: booleanAttribute });
}
