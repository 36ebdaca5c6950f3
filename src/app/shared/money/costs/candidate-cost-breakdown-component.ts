import { Component, computed, inject, input } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { round } from '#core/common/values/values';
import { CodeType } from '#core/common/money/wage-codes';
import { AppTranslateService } from '#core/texts/app-translate-service';
import type { FeeCode } from '#domain/jobs/managed-job';
import { AmountPipe } from '#shared/formats/amount-pipe';
import { Formats } from '#shared/formats/formats';
import { RoundNumberPipe } from '#shared/formats/number-pipes';
import { calculateFeeCodesTotal } from './fee-codes-total';

/** The lines of a price and their sum. */
@Component({
  selector: 'brx-shared-candidate-cost-breakdown',
  imports: [AmountPipe, RoundNumberPipe, TranslatePipe],
  templateUrl: './candidate-cost-breakdown-component.html',
  styleUrl: './candidate-cost-breakdown-component.scss',
})
export class CandidateCostBreakdownComponent {
  private readonly translateService = inject(AppTranslateService);
  private readonly formats = inject(Formats);

  readonly codes = input.required<readonly FeeCode[]>();
  readonly showTotal = input(true);

  protected readonly total = computed(() => calculateFeeCodesTotal(this.codes()));
  protected readonly rows = computed(() =>
    this.codes().map((code) => ({
      description: this.describe(code),
      amount: code.amount,
      value: round(code.type === CodeType.Value ? code.value * code.coefficient : code.value, 4),
    })),
  );

  private describe({ code, type, value, description }: FeeCode): string {
    const key = `feebreakdown.${code ?? ''}`;
    const text = this.translateService.translate(key);
    const name = text === key ? description : text;
    return type === CodeType.Percentage ? `${name} (${this.formats.number(value * 100, 2)}%)` : name;
  }
}
