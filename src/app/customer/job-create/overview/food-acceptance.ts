import { Component, computed, inject, model } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { Checkbox } from '#design-system/checkbox/checkbox';
import { JobCreateController } from '../wizard/job-create-controller';
import { Missing } from '#shared/forms/missing';
import { needsFood } from './provide-food';

/** The committee of those who have none of their own. It has a rule about meals. */
const auxiliaryCommittee = '100';

/** The promise of a meal, where the job asks for one. */
@Component({
  selector: 'brx-food-acceptance',
  imports: [Checkbox, Missing, TranslatePipe],
  template: `
    @if (showProvideFood()) {
      <bxs-checkbox
        required
        [text]="'CreateJob.providefood' | translate"
        [value]="accepted()"
        (valueChanged)="accepted.set(!!$event)"
      />
      <p class="soft">{{ 'CreateJob.providefoodinfo' | translate }}</p>
      <brx-missing [when]="!accepted()">{{ 'CreateJob.missing.food' | translate }}</brx-missing>
    }
  `,
  styles: `
    :host {
      display: contents;
    }
  `,
})
export class FoodAcceptance {
  private readonly ctrl = inject(JobCreateController);
  readonly accepted = model.required<boolean>();

  protected readonly showProvideFood = computed(() => {
    const { customer, features, draft } = this.ctrl;
    const job = draft.job();
    const committee = customer.functions.find(({ id }) => id === job.function)?.pc;
    return !!features['providefood'] && committee === auxiliaryCommittee && job.shifts.some(needsFood);
  });
}
