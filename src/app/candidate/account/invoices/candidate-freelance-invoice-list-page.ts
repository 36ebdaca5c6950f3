/*
 * Loads the freelancer's invoices and shows them as a tree of years and months that a search field
 * narrows. The loaded list and the typed text are signals, and the groups are worked out again
 * when either changes. The loaded list itself is not filtered, so clearing the search brings
 * everything back without a request. Whether there are invoices at all decides between the tree
 * and the empty screen; a search without a hit keeps the field and shows a line of its own.
 */
import { Component, computed, inject, signal } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { FormControl, ReactiveFormsModule } from '@angular/forms';
import { TranslatePipe } from '@ngx-translate/core';
import { firstValueFrom } from 'rxjs';
import { CandidateRoutes } from '#core/common/app/candidate-routes';
import { BasePage } from '#core/pages/base-page';
import { Button } from '#design-system/button/button';
import { Icon } from '#design-system/icon/icon';
import { TextInput } from '#design-system/text-input/text-input';
import { ScreenFrame } from '#shared/frame/screen-frame';
import { CandidateFreelanceInvoiceEmptyList } from './candidate-freelance-invoice-empty-list';
import {
  type CandidateFreelanceInvoice,
  CandidateFreelanceInvoiceService,
} from './candidate-freelance-invoice-service';
import { CandidateFreelanceInvoiceTree } from './candidate-freelance-invoice-tree';
import { filterInvoicesBySearch, groupInvoicesByYearAndMonth } from './invoice-groups';

/** What a freelancer has earned, to look through and to search. */
@Component({
  selector: 'brx-candidate-freelance-invoice-list',
  imports: [
    Button,
    CandidateFreelanceInvoiceEmptyList,
    CandidateFreelanceInvoiceTree,
    Icon,
    ReactiveFormsModule,
    ScreenFrame,
    TextInput,
    TranslatePipe,
  ],
  template: `
    <brx-screen refreshable [page]="this" [heading]="'account.invoices' | translate">
      @if (invoices().length) {
        <bxs-text-input
          iconLeft="fa-regular fa-magnifying-glass"
          [aria-label]="'tk.candidateinvoices.search.placeholder' | translate"
          [placeholder]="'tk.candidateinvoices.search.placeholder' | translate"
          [formControl]="search"
        />
        <brx-candidate-freelance-invoice-tree [invoicesByYear]="groups()" [expanded]="!!searchText()" />
        @if (!groups().length) {
          <p class="soft" role="status">{{ 'tk.candidateinvoices.search.nothing' | translate }}</p>
        }
      } @else {
        <brx-candidate-freelance-invoice-empty-list />
      }
      @if (invoices().length) {
        <bxs-button footer class="outline" (click)="navigate([exportRoute])">
          <bxs-icon name="arrow-down-to-line" /> {{ 'tk.candidateinvoices.export.button' | translate }}
        </bxs-button>
      }
    </brx-screen>
  `,
})
export class CandidateFreelanceInvoiceListPage extends BasePage {
  readonly screenName = 'candidate-freelance-invoice-list';
  override readonly route = CandidateRoutes.invoiceList;
  private readonly service = inject(CandidateFreelanceInvoiceService);

  /**
   * A field, because the template can't reach an imported constant.
   */
  protected readonly exportRoute = CandidateRoutes.invoiceExport;
  protected readonly invoices = signal<readonly CandidateFreelanceInvoice[]>([]);
  protected readonly search = new FormControl('', { nonNullable: true });
  /**
   * valueChanges says nothing until the first change, so the signal needs a starting value that
   * matches the control's.
   */
  protected readonly searchText = toSignal(this.search.valueChanges, { initialValue: '' });
  /**
   * Filters before it groups, so counts and sums cover just what was found: with three invoices in
   * May and one hit, May shows a count of 1 and the amount of that one.
   */
  protected readonly groups = computed(() =>
    groupInvoicesByYearAndMonth(filterInvoicesBySearch(this.invoices(), this.searchText())),
  );

  protected override async brxGetData(): Promise<void> {
    // Fetches on each call, without the check for loaded data that the export page has. The search
    // text stays and applies to the new list.
    const invoices$ = this.service.getCandidateFreelanceInvoices();
    this.invoices.set(await firstValueFrom(invoices$, { defaultValue: [] }));
  }
}
