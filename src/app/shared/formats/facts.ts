import { Component, computed, input } from '@angular/core';
import { splitFacts } from './join-facts';

/** What `joinFacts` has joined. No line begins or ends with a dot. */
@Component({
  selector: 'brx-facts',
  template: `
    @for (fact of facts(); track $index) {
      <span>{{ fact }}</span>
    }
  `,
  host: { class: 'dotted' },
})
export class Facts {
  readonly text = input.required<string>();
  protected readonly facts = computed(() => splitFacts(this.text()));
}
