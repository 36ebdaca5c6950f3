import { Component, computed, inject, input } from '@angular/core';
import { FormsModule } from '@angular/forms';
import { TranslatePipe } from '@ngx-translate/core';
import { AppController } from '../../../core/pages/app-controller';
import { NumberInput } from '../../../design-system/number-input/number-input';
import { Row } from '../../../design-system/row/row';
import type { ShiftManageShift } from '../../../domain/jobs/hours-to-confirm';
import { BrxSelectorService } from '../../../shared/dialogs/selector/brx-selector-service';
import { type HireDraft, longestWay } from './hire-draft';

type Extra = keyof ReturnType<HireDraft['extras']>;

interface Field {
  readonly extra: Extra;
  readonly label: string;
}

const [below5, below8, below18] = ['ShiftManage.templower5', 'ShiftManage.templower8', 'ShiftManage.templower18'];
const coldHours = {
  temp1: [{ extra: 'extraone', label: below5 }],
  temp2: [
    { extra: 'extraone', label: below8 },
    { extra: 'extratwo', label: below18 },
  ],
  temp3: [
    { extra: 'extraone', label: below8 },
    { extra: 'extratwo', label: below5 },
    { extra: 'extrathree', label: below18 },
  ],
} as const satisfies Record<string, readonly Field[]>;

const ways: readonly Field[] = [
  { extra: 'extraone', label: 'ShiftManage.mobilityone' },
  { extra: 'extratwo', label: 'ShiftManage.mobilitytwo' },
];
/** Of a day's work. */
const mostHours = 24;

/** Kilometres on the way to work, or hours in the cold. */
@Component({
  selector: 'brx-hire-extras',
  imports: [FormsModule, NumberInput, Row, TranslatePipe],
  template: `
    @if (shift().flags.mobility) {
      <h2>{{ 'ShiftManage.mobility' | translate }}</h2>
      <div class="rows">
        <bxs-row [name]="'ShiftManage.mobilitytype' | translate" (open)="openSelecterMobility()">
          {{ 'mobilitytype.' + draft().extratype() | translate }}
        </bxs-row>
      </div>
    } @else {
      <h2>{{ 'ShiftManage.tempinfo' | translate }}</h2>
    }
    @for (field of fields(); track field.extra) {
      <bxs-number-input
        inDecimalFormat
        [label]="field.label | translate"
        [max]="shift().flags.mobility ? longestWay : mostHours"
        [ngModel]="draft().extras()[field.extra]"
        (ngModelChange)="change(field.extra, $event)"
      />
    }
  `,
  styles: `
    :host {
      display: grid;
      gap: var(--space-3);
    }

    h2 {
      margin: 0;
      font-size: var(--text-m);
    }
  `,
})
export class HireExtras {
  private readonly app = inject(AppController);
  private readonly selectorService = inject(BrxSelectorService);

  readonly shift = input.required<ShiftManageShift>();
  readonly draft = input.required<HireDraft>();

  protected readonly longestWay = longestWay;
  protected readonly mostHours = mostHours;
  protected readonly fields = computed<readonly Field[]>(() => {
    const { mobility, temp1, temp2, temp3 } = this.shift().flags;
    if (mobility) return ways;
    return (temp1 && coldHours.temp1) || (temp2 && coldHours.temp2) || (temp3 && coldHours.temp3) || [];
  });

  protected change(extra: Extra, value: number | null): void {
    this.draft().extras.update((extras) => ({ ...extras, [extra]: value ?? 0 }));
  }

  protected async openSelecterMobility(): Promise<void> {
    const options = ['N', 'D'].map((value) => ({ value, name: this.app._(`mobilitytype.${value}`) }));
    const title = this.app._('ShiftManage.mobilitytype');
    const { choice } = await this.selectorService.open(title, options, this.draft().extratype());
    if (choice) this.draft().extratype.set(choice.value);
  }
}
