import { Component, computed, inject, input, model } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { PaidBreakType, paidBreakFromCode } from '#core/common/money/paid-break';
import { AppController } from '#core/pages/app-controller';
import { Row } from '#design-system/row/row';
import { BrxSelectorService } from '#shared/dialogs/selector/brx-selector-service';
import { paidBreakOptions } from '#customer/shared/paid-break-options';

/** How much of the break is paid. Nobody gets less than was agreed. */
@Component({
  selector: 'brx-paid-break-row',
  imports: [Row, TranslatePipe],
  template: `
    <bxs-row [name]="'company.ispaidbreak' | translate" [still]="isFixed()" (open)="openSelectorPaidBreak()">
      {{ selected()?.name ?? '' | translate }}
    </bxs-row>
  `,
  styles: ':host { display: block; }',
})
export class PaidBreakRow {
  private readonly app = inject(AppController);
  private readonly selectorService = inject(BrxSelectorService);

  /** As the shift was made. */
  readonly agreed = input.required<string>();
  readonly paidbreak = model.required<string>();

  private readonly options = paidBreakOptions(this.app.customer.country);
  protected readonly selected = computed(() => this.options.find(({ value }) => value === this.read(this.paidbreak())));
  private readonly disabledOptions = computed(() => {
    const agreed = this.read(this.agreed());
    if (agreed === PaidBreakType.full) return this.options;
    return this.options.filter(({ value }) => agreed === PaidBreakType.legalMinimum && value === PaidBreakType.unpaid);
  });
  protected readonly isFixed = computed(() => this.disabledOptions().length === this.options.length);

  protected async openSelectorPaidBreak(): Promise<void> {
    const { choice } = await this.selectorService.open(
      this.app._('tk.paidbreakselector.title'),
      this.options,
      this.selected()?.id,
      { translateName: true, disabledOptions: this.disabledOptions().map(({ id }) => ({ id, reason: '' })) },
    );
    if (choice) this.paidbreak.set(choice.value);
  }

  private read(code: string): PaidBreakType | undefined {
    return code === 'Y' ? PaidBreakType.legalMinimum : paidBreakFromCode(code, this.app.customer.country);
  }
}
