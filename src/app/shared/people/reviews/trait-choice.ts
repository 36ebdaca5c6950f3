import { Component, computed, input, model } from '@angular/core';
import type { ApiTrait } from '#api/core/models/references';
import { Checkbox } from '#design-system/checkbox/checkbox';

const mostTraits = 3;

/** What somebody is good at: up to three qualities, in the order of the list. */
@Component({
  selector: 'brx-trait-choice',
  imports: [Checkbox],
  template: `
    @for (trait of traits(); track trait.id) {
      <bxs-checkbox
        [text]="trait.name"
        [value]="chosen().includes(trait.id)"
        [disabled]="disableCheckboxes() && !chosen().includes(trait.id)"
        (valueChanged)="onChangeTrait(trait.id, !!$event)"
      />
    }
  `,
  styles: `
    :host {
      display: grid;
      gap: var(--space-2);
    }

    bxs-checkbox {
      min-height: var(--touch);
    }
  `,
  host: { class: 'card', role: 'group' },
})
export class TraitChoice {
  readonly traits = input.required<readonly ApiTrait[]>();
  readonly chosen = model<readonly number[]>([]);
  protected readonly disableCheckboxes = computed(() => this.chosen().length >= mostTraits);

  protected onChangeTrait(id: number, isChosen: boolean): void {
    const ids = this.traits().map((trait) => trait.id);
    this.chosen.update((chosen) => ids.filter((one) => (one === id ? isChosen : chosen.includes(one))));
  }
}
