import { Component, computed, inject, input, model } from '@angular/core';
import { FormsModule } from '@angular/forms';
import { TranslatePipe } from '@ngx-translate/core';
import { AppTranslateService } from '#core/texts/app-translate-service';
import { NumberInput } from '#design-system/number-input/number-input';
import { Row } from '#design-system/row/row';
import type { ClockOutShift } from '#domain/jobs/clock-records';
import { extrasFor, longestWay } from '#domain/jobs/shift-extras';
import { BrxSelectorService } from '#shared/dialogs/selector/brx-selector-service';
import { RoundNumberPipe } from '#shared/formats/number-pipes';

/** Kilometres and hours in the cold, which are paid on top. */
@Component({
  selector: 'brx-clock-out-extras',
  imports: [FormsModule, NumberInput, Row, RoundNumberPipe, TranslatePipe],
  template: `
    @if (shift().flags.mobility) {
      <div class="rows">
        <bxs-row [still]="still()" [name]="'ShiftManage.mobilitytype' | translate" (open)="openSelecterMobility()">
          @if (shift().extratype === 'N' || shift().extratype === 'D') {
            {{ 'mobilitytype.' + shift().extratype | translate }}
          }
        </bxs-row>
      </div>
    }
    @if (isCold()) {
      <h2>{{ 'ShiftManage.tempinfo' | translate }}</h2>
    }
    @if (still()) {
      <div class="rows">
        @for (extra of extras(); track extra.label) {
          <bxs-row still [name]="extra.label | translate">{{
            toNumber(shift()[extra.field]) | roundNumber: 2
          }}</bxs-row>
        }
      </div>
    } @else {
      @for (extra of extras(); track extra.label) {
        <bxs-number-input
          inDecimalFormat
          [label]="extra.label | translate"
          [max]="longestWay"
          [ngModel]="shift()[extra.field]"
          (ngModelChange)="set(extra.field, $event)"
        />
      }
    }
  `,
  styles: `
    :host {
      display: grid;
      grid-template-columns: minmax(0, 1fr);
      gap: var(--space-3);
    }
  `,
})
export class ClockOutExtras {
  private readonly selector = inject(BrxSelectorService);
  private readonly texts = inject(AppTranslateService);

  readonly shift = model.required<ClockOutShift>();
  protected readonly longestWay = longestWay;
  protected readonly toNumber = Number;
  /** They were sent with the hours: a confirmation by code has no place for others. */
  readonly still = input(false);
  protected readonly isCold = computed(() => {
    const { temp1, temp2, temp3 } = this.shift().flags;
    return temp1 || temp2 || temp3;
  });
  protected readonly extras = computed(() => extrasFor(this.shift().flags));

  async openSelecterMobility(): Promise<void> {
    const list = (['N', 'D'] as const).map((value) => ({ value, name: this.texts.translate(`mobilitytype.${value}`) }));
    const title = this.texts.translate('ShiftManage.mobilitytype');
    const { choice } = await this.selector.open(title, list, this.shift().extratype);
    this.shift.update((shift) => ({ ...shift, extratype: choice?.value ?? '' }));
  }

  protected set(field: 'extraone' | 'extratwo' | 'extrathree', value: number | null): void {
    this.shift.update((shift) => ({ ...shift, [field]: value ?? 0 }));
  }
}
