import { Component, computed, inject, input, signal } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import { TranslatePipe } from '@ngx-translate/core';
import type { DateValue } from '#core/common/dates/dates';
import { AppTranslateService } from '#core/texts/app-translate-service';
import { Row } from '#design-system/row/row';
import type { FeeCode } from '#domain/jobs/managed-job';
import { BaseModal } from '#shared/dialogs/base-modal';
import { BrxSelectorService } from '#shared/dialogs/selector/brx-selector-service';
import { DateFormatPipe } from '#shared/formats/date-format-pipe';
import { PageHeader } from '#shared/frame/page-header/page-header';
import { CandidateCostBreakdownComponent } from '#shared/money/costs/candidate-cost-breakdown-component';

interface PricedShift {
  readonly at: DateValue;
  readonly codes: readonly FeeCode[];
}

/** How the price of a candidate adds up, one shift at a time. */
@Component({
  selector: 'brx-shift-fees',
  imports: [CandidateCostBreakdownComponent, IonContent, PageHeader, Row, TranslatePipe],
  template: `
    <brx-page-header [heading]="'feebreakdown.title' | translate" (goBack)="goBack()" />
    <ion-content>
      <div class="rows">
        <bxs-row [name]="'JobManage.shift' | translate" [still]="!hasMultipleShifts()" (open)="openSelector()">
          {{ getShiftDate() }}
        </bxs-row>
      </div>
      @if (codesSelectedShift().length) {
        <brx-shared-candidate-cost-breakdown [codes]="codesSelectedShift()" />
      } @else {
        <p>{{ 'feebreakdown.unknown' | translate }}</p>
      }
    </ion-content>
  `,
  styleUrl: '../../../shared/dialogs/padded-content.scss',
  styles: `
    brx-shared-candidate-cost-breakdown,
    p {
      margin-top: var(--space-3);
    }

    brx-shared-candidate-cost-breakdown {
      padding: var(--space-2) var(--space-4);
      background: var(--card);
      border-radius: var(--radius-m);
      box-shadow: var(--shadow);
    }

    p {
      color: var(--ink-soft);
    }
  `,
})
export class ShiftFeesComponent extends BaseModal {
  private readonly selector = inject(BrxSelectorService);
  private readonly translateService = inject(AppTranslateService);
  private readonly dateFormat = inject(DateFormatPipe);

  readonly candidate = input.required<{ readonly shifts: readonly PricedShift[] }>();
  /** Prices that hold in place of the shifts' own, in the same order. */
  readonly codesArr = input<readonly Pick<PricedShift, 'codes'>[]>();

  readonly selectedShiftIndex = signal(0);
  readonly hasMultipleShifts = computed(() => this.candidate().shifts.length > 1);
  readonly codesSelectedShift = computed(
    () => (this.codesArr() ?? this.candidate().shifts)[this.selectedShiftIndex()]?.codes ?? [],
  );

  getShiftDate(at = this.candidate().shifts[this.selectedShiftIndex()]?.at): string {
    return this.dateFormat.transform(at, 'DD, d Mx');
  }

  async openSelector(): Promise<void> {
    if (!this.hasMultipleShifts()) return;
    const shifts = this.candidate().shifts.map(({ at }, index) => ({ name: this.getShiftDate(at), id: index + 1 }));
    const title = this.translateService.translate('JobManage.chooseShift');
    const { choice } = await this.selector.open(title, shifts, this.selectedShiftIndex() + 1);
    if (choice) this.selectedShiftIndex.set(Number(choice.id) - 1);
  }

  goBack(): void {
    void this.dismiss();
  }
}
