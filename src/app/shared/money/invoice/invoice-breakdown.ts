import { Component, computed, inject, input } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { sum } from '#core/common/values/values';
import { AmountPipe } from '#shared/formats/amount-pipe';
import { Formats } from '#shared/formats/formats';
import type { InvoiceFeeLine, TimesheetInvoice } from './timesheet-invoice';

/** The lines of a timesheet's invoice and their sum. */
@Component({
  selector: 'brx-dumb-invoice-breakdown',
  imports: [AmountPipe, TranslatePipe],
  template: `
    <table>
      <thead>
        <tr>
          <th scope="col">{{ 'tk.description' | translate }}</th>
          <th scope="col">{{ 'tk.timesheets.invoice.table.header.amount' | translate }}</th>
          <th scope="col">{{ 'tk.timesheets.invoice.table.header.cost' | translate }}</th>
        </tr>
      </thead>
      <tbody>
        @for (line of lines(); track line.text) {
          <tr [class.credit]="line.isCredit">
            <td>{{ line.text | translate }}</td>
            <td>{{ line.quantity }}</td>
            <td>{{ line.total | amount }}</td>
          </tr>
        }
      </tbody>
      <tfoot>
        <tr>
          <th scope="row" colspan="2">{{ 'tk.timesheets.invoice.table.candidateTotal' | translate }}</th>
          <td>{{ total() | amount }}</td>
        </tr>
      </tfoot>
    </table>
  `,
  styleUrls: ['../costs/candidate-cost-breakdown-component.scss', './invoice-breakdown.scss'],
})
export class InvoiceBreakdown {
  private readonly formats = inject(Formats);

  readonly invoice = input.required<TimesheetInvoice>();

  protected readonly lines = computed(() => {
    const { workedHours, bonus, expenses, credit } = this.invoice().feeBreakDown;
    const times = (amount: number) => `${this.formats.number(amount, 1)} x`;
    const inHours = (hours: number) => this.formats.duration(Math.round(hours * 60));
    const row = (
      name: string,
      line: InvoiceFeeLine | null | undefined,
      isShown: (total: number) => boolean,
      write = times,
    ) =>
      line && isShown(line.total)
        ? [
            {
              ...line,
              quantity: write(line.amount),
              text: `tk.timesheets.invoice.table.${name}`,
              isCredit: name === 'credit',
            },
          ]
        : [];
    return [
      ...row('workedHours', workedHours, () => true, inHours),
      ...row('bonus', bonus, (total) => total > 0),
      ...row('expense', expenses, (total) => total > 0),
      ...row('credit', credit, (total) => total < 0),
    ];
  });
  protected readonly total = computed(() =>
    sum(Object.values(this.invoice().feeBreakDown), (line) => line?.total ?? 0),
  );
}
