import { Component, inject } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { lastValueFrom } from 'rxjs';
import { Button } from '../../../design-system/button/button';
import { StepperService } from '../vacancy-steps/stepper-service';

/** What was chosen in the step before, and the way back to it. */
@Component({
  selector: 'brx-chosen-days',
  imports: [Button, TranslatePipe],
  template: `
    <div class="title">
      <h2>{{ 'CreateJob.Step3.data' | translate }}</h2>
      <bxs-button class="text-only" (click)="editDates()">{{ 'CreateJob.editSelection' | translate }}</bxs-button>
    </div>
    <div class="days"><ng-content /></div>
  `,
  styles: `
    :host {
      display: grid;
      gap: var(--space-3);
    }

    h2 {
      margin: 0;
    }

    .title {
      display: flex;
      gap: var(--space-4);
      align-items: center;
      justify-content: space-between;
    }

    .days {
      display: flex;
      flex-wrap: wrap;
      gap: var(--space-2);
    }
  `,
})
export class ChosenDays {
  private readonly stepper = inject(StepperService);

  async editDates(): Promise<void> {
    await lastValueFrom(this.stepper.goToPreviousStep());
  }
}
