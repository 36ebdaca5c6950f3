/*
 * Lets a freelancer tick months or whole years of invoices and hands the ids of the ticked ones to
 * a dialog. The invoices are loaded once and grouped by year and month. What is ticked is kept as
 * a set of those month groups, and the ids are worked out from the groups and the set, so nothing
 * has to be kept in step by hand. The set knows no years: a year counts as chosen when all its
 * months are.
 */
import { Component, computed, inject, signal } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { firstValueFrom } from 'rxjs';
import { CandidateRoutes } from '#core/common/app/candidate-routes';
import { BasePage } from '#core/pages/base-page';
import { Button } from '#design-system/button/button';
import { Checkbox } from '#design-system/checkbox/checkbox';
import { Icon } from '#design-system/icon/icon';
import { BrxModalService } from '#shared/dialogs/brx-modal-service';
import { AmountPipe } from '#shared/formats/amount-pipe';
import { CountPipe } from '#shared/formats/count-pipe';
import { DateFormatPipe } from '#shared/formats/date-format-pipe';
import { ScreenFrame } from '#shared/frame/screen-frame';
import { CandidateFreelanceInvoiceEmptyList } from './candidate-freelance-invoice-empty-list';
import { CandidateFreelanceInvoiceExportDialog } from './candidate-freelance-invoice-export-dialog';
import { CandidateFreelanceInvoiceService } from './candidate-freelance-invoice-service';
import { groupInvoicesByYearAndMonth, type InvoiceMonthGroup, type InvoiceYearGroup } from './invoice-groups';

/** Chooses whole months or years of invoices, to have them in one file. */
@Component({
  selector: 'brx-candidate-freelance-invoice-export',
  imports: [
    AmountPipe,
    Button,
    CandidateFreelanceInvoiceEmptyList,
    Checkbox,
    CountPipe,
    DateFormatPipe,
    Icon,
    ScreenFrame,
    TranslatePipe,
  ],
  templateUrl: './candidate-freelance-invoice-export-page.html',
  styles: `
    .rows > div {
      display: flex;
      flex-wrap: wrap;
      gap: 0 var(--space-3);
      align-items: center;
      justify-content: space-between;
      min-height: var(--touch);
      padding: var(--space-2) var(--space-4);
      font-variant-numeric: tabular-nums;
    }

    span {
      margin-left: auto;
      font-size: var(--text-s);
    }

    .year {
      font-weight: var(--weight-bold);
    }
  `,
})
export class CandidateFreelanceInvoiceExportPage extends BasePage {
  readonly screenName = 'candidate-freelance-invoice-export';
  override readonly route = CandidateRoutes.invoiceExport;
  private readonly service = inject(CandidateFreelanceInvoiceService);
  private readonly modals = inject(BrxModalService);

  protected readonly years = signal<readonly InvoiceYearGroup[]>([]);
  /**
   * Holds the group objects themselves, so a month is found again only while the years signal
   * keeps the same objects.
   */
  private readonly chosen = signal<ReadonlySet<InvoiceMonthGroup>>(new Set());
  /**
   * The ids follow the order of the years shown, not the order of ticking.
   */
  protected readonly invoiceIds = computed(() =>
    this.years()
      .flatMap(({ months }) => months)
      .filter((month) => this.chosen().has(month))
      .flatMap(({ invoices }) => invoices.map(({ invoiceId }) => invoiceId)),
  );

  /** Coming back to it keeps what was chosen. */
  protected override async brxGetData(): Promise<void> {
    // Grouping again would make new month objects, and none of them would be in the chosen set.
    if (this.loaded()) return;
    const invoices$ = this.service.getCandidateFreelanceInvoices();
    this.years.set(groupInvoicesByYearAndMonth(await firstValueFrom(invoices$, { defaultValue: [] })));
  }

  protected areChosen(months: readonly InvoiceMonthGroup[]): boolean {
    return months.every((month) => this.chosen().has(month));
  }

  protected choose(months: readonly InvoiceMonthGroup[], isChosen: boolean | null): void {
    // The given months come out first in either case and go back in only when ticked, so no other
    // month is touched. A null counts as unticked.
    const others = [...this.chosen()].filter((month) => !months.includes(month));
    this.chosen.set(new Set(isChosen ? [...others, ...months] : others));
  }

  protected async export(): Promise<void> {
    const invoiceIds = this.invoiceIds();
    // The page is left only when the dialog hands back a true answer. Otherwise it stays, with the
    // choice as it was.
    if (await this.modals.openBottomModal<boolean>(CandidateFreelanceInvoiceExportDialog, { invoiceIds }))
      await this.goBack();
  }
}
