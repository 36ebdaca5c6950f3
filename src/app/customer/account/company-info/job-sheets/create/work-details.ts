import { booleanAttribute, Component, computed, input } from '@angular/core';
import { FormsModule } from '@angular/forms';
import { TranslatePipe } from '@ngx-translate/core';
import { Checkbox } from '#design-system/checkbox/checkbox';
import { Textarea } from '#design-system/textarea/textarea';
import { otherId, type WorkDetailsStep } from './work-details-step';

/** The list of such a step. */
@Component({
  selector: 'brx-work-details',
  imports: [Checkbox, FormsModule, Textarea, TranslatePipe],
  template: `
    <p class="soft">{{ 'tk.pleaseSelectWhatIsApplicable' | translate }}</p>
    @for (entry of entries(); track entry.id) {
      <bxs-checkbox
        [text]="entry.name"
        [value]="step().chosen().includes(entry.id)"
        (valueChanged)="step().tick(entry.id, !!$event)"
      />
    }
    @if (step().hasOther()) {
      <bxs-textarea
        required
        [label]="'createsfx.other.describe' | translate"
        [charLimit]="1000"
        [rows]="3"
        [ngModel]="step().other()"
        (ngModelChange)="step().other.set($event ?? '')"
      />
    }
    @if (step().chosen().length < step().minimum()) {
      <p class="soft" role="status">{{ 'createsfx.minimum' | translate: { count: step().minimum() } }}</p>
    }
  `,
  styles: `
    :host {
      display: grid;
      gap: var(--space-3);
    }
  `,
  host: { class: 'card' },
})
export class WorkDetails {
  readonly step = input.required<WorkDetailsStep>();
  /** Whether customers may add what the list lacks. */
  readonly open = input(false, { transform: booleanAttribute });
  protected readonly entries = computed(() => {
    const other = { id: otherId, name: this.step()._('createsfx.workingresources.other') };
    return this.open() ? [...this.step().entries(), other] : this.step().entries();
  });
}
