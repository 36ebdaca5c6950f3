/*
 * Lets the user set a tip by typing or with two buttons, and shows it as plain text once the
 * bucket is read-only. The bucket holds the amount and the form control mirrors it: an effect
 * copies the bucket's value into the control, and each change of the control goes back through
 * setBonus.
 */
import { Component, effect } from '@angular/core';
import { FormControl, ReactiveFormsModule } from '@angular/forms';
import { TranslatePipe } from '@ngx-translate/core';
import { round } from '#core/common/values/values';
import { Button } from '#design-system/button/button';
import { Icon } from '#design-system/icon/icon';
import { NumberInput } from '#design-system/number-input/number-input';
import { AmountPipe } from '#shared/formats/amount-pipe';
import { TimesheetBucketStep } from './timesheet-bucket-step';

/** In euros. */
const step = 5;
const most = 100;

@Component({
  selector: 'brx-tip',
  imports: [AmountPipe, Button, Icon, NumberInput, ReactiveFormsModule, TranslatePipe],
  template: `
    <section class="card" role="group" aria-labelledby="tip">
      <h2 id="tip">{{ 'tk.timesheets.customer.tip' | translate }}</h2>
      @if (bucket.isReadonly()) {
        {{ bucket.tip() | amount }}
      } @else {
        <bxs-button
          secondary
          icon-only
          [aria-label]="'tk.timesheets.customer.tip.less' | translate"
          (click)="add(-step)"
        >
          <bxs-icon name="minus" />
        </bxs-button>
        <bxs-number-input
          inDecimalFormat
          prefixText="€"
          [aria-label]="'tk.timesheets.customer.tip' | translate"
          [max]="most"
          [formControl]="tip"
        />
        <bxs-button
          secondary
          icon-only
          [aria-label]="'tk.timesheets.customer.tip.more' | translate"
          (click)="add(step)"
        >
          <bxs-icon name="plus" />
        </bxs-button>
      }
    </section>
  `,
  styles: `
    section {
      display: flex;
      flex-wrap: wrap;
      gap: var(--space-2);
      align-items: center;
    }

    h2 {
      flex: 1;
      overflow-wrap: normal;
    }

    bxs-number-input {
      width: 6.5rem;
    }
  `,
})
export class Tip extends TimesheetBucketStep {
  protected readonly step = step;
  protected readonly most = most;
  protected readonly tip = new FormControl(0, { nonNullable: true });

  constructor() {
    super();
    // Without emitEvent: false, copying the bucket's value would trigger valueChanges and write
    // the same value straight back.
    effect(() => this.tip.setValue(this.bucket.tip(), { emitEvent: false }));
    // An emptied field can yield null despite the control's type, and counts as no tip.
    this.tip.valueChanges.subscribe((tip) => this.bucket.setBonus(tip ?? 0));
  }

  protected add(change: number): void {
    // Rounds to cents, then keeps the result from 0 to 100: 98 and a step up gives 103, so 100; 3
    // and a step down gives -2, so 0. This setValue does emit, which is how the buttons reach the
    // bucket.
    this.tip.setValue(Math.min(Math.max(round((this.tip.value ?? 0) + change, 2), 0), most));
  }
}
