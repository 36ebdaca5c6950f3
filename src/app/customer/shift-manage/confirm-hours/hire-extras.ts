import { Component, computed, inject, input } from '@angular/core';
import { FormsModule } from '@angular/forms';
import { TranslatePipe } from '@ngx-translate/core';
import { AppController } from '#core/pages/app-controller';
import { NumberInput } from '#design-system/number-input/number-input';
import { Row } from '#design-system/row/row';
import type { ShiftManageShift } from '#domain/jobs/hours-to-confirm';
import { longestWay, type ShiftExtra, shiftExtras } from '#domain/jobs/shift-extras';
import { BrxSelectorService } from '#shared/dialogs/selector/brx-selector-service';
import type { HireDraft } from './hire-draft';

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
    @for (field of fields(); track field.field) {
      <bxs-number-input
        inDecimalFormat
        [label]="field.label | translate"
        [max]="shift().flags.mobility ? longestWay : mostHours"
        [ngModel]="draft().extras()[field.field]"
        (ngModelChange)="change(field.field, $event)"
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
  protected readonly fields = computed(() => {
    const { flags } = this.shift();
    const kind = (['mobility', 'temp1', 'temp2', 'temp3'] as const).find((name) => flags[name]);
    return kind ? shiftExtras[kind] : [];
  });

  protected change(extra: ShiftExtra['field'], value: number | null): void {
    this.draft().extras.update((extras) => ({ ...extras, [extra]: value ?? 0 }));
  }

  protected async openSelecterMobility(): Promise<void> {
    const options = ['N', 'D'].map((value) => ({ value, name: this.app._(`mobilitytype.${value}`) }));
    const title = this.app._('ShiftManage.mobilitytype');
    const { choice } = await this.selectorService.open(title, options, this.draft().extratype());
    if (choice) this.draft().extratype.set(choice.value);
  }
}
