/*
 * Shows the controls above the table and reports what the user does with them; it filters and
 * loads nothing itself. The parent owns the chosen range and whether all groups are folded, hands
 * both in as inputs, and changes them in answer to the outputs. Only the text of the search and
 * the flag of the date picker live here. The search text goes out after a pause in typing, the
 * other events at once.
 */
import { Component, input, output, signal } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { FormControl, ReactiveFormsModule } from '@angular/forms';
import { TranslatePipe } from '@ngx-translate/core';
import { debounceTime, distinctUntilChanged } from 'rxjs';
import { Button } from '#design-system/button/button';
import { DateRangePicker } from '#design-system/date-range-picker/date-range-picker';
import type { DateRange } from '#design-system/date-range-picker/week-range';
import { Icon } from '#design-system/icon/icon';
import { TextInput } from '#design-system/text-input/text-input';
import type { TimesheetTableConfig } from './timesheet-table-config';

/**
 * In milliseconds, counted from the last keystroke.
 */
const typingTime = 300;

/** Whose timesheets the table shows, of which days, and how much of them. */
@Component({
  selector: 'brx-timesheet-table-header',
  imports: [Button, DateRangePicker, Icon, ReactiveFormsModule, TextInput, TranslatePipe],
  template: `
    @if (config().canSearch) {
      <bxs-text-input
        isDynamic
        iconLeft="fa-regular fa-magnifying-glass"
        data-testid="timesheet-table-header-search"
        [aria-label]="'tk.timesheets.table.search' | translate"
        [placeholder]="'tk.timesheets.table.search' | translate"
        [formControl]="name"
      />
    }
    @if (config().filter) {
      <bxs-button
        class="outline secondary icon-only"
        data-testid="timesheet-table-header-filter"
        [aria-label]="'tk.timesheets.table.filter' | translate"
      >
        <bxs-icon name="filter" />
      </bxs-button>
    }
    <bxs-button class="outline secondary" data-testid="current-week" (click)="showCurrentWeek()">
      <bxs-icon name="calendar" /> {{ 'tk.timesheet.table.header.currentWeek' | translate }}
    </bxs-button>
    <bxs-date-range-picker
      [(filterActive)]="isDateFilterActive"
      [selectedDates]="selectedDateRange()"
      (selectedRangeChange)="dateRangeChange.emit($event)"
    />
    <bxs-button class="text-only secondary" data-testid="collapse" (click)="collapseAll.emit()">
      <bxs-icon [name]="isAllCollapsed() ? 'chevron-down' : 'chevron-up'" />
      {{ 'tk.timesheet.table.header.' + (isAllCollapsed() ? 'expandAll' : 'collapseAl') | translate }}
    </bxs-button>
  `,
  styles: `
    :host {
      display: flex;
      flex-wrap: wrap;
      gap: var(--space-2);
      align-items: center;
    }
  `,
})
export class TimesheetTableHeader {
  /**
   * Decides whether the search field and the filter button appear; with an empty object, both are
   * absent.
   */
  readonly config = input.required<TimesheetTableConfig>();
  /**
   * Sets the icon and the wording of the fold button, while the click sends the same event either
   * way.
   */
  readonly isAllCollapsed = input(false);
  /**
   * Comes back from the parent after a change; choosing days in the picker only emits
   * dateRangeChange.
   */
  readonly selectedDateRange = input<DateRange>([]);
  readonly collapseAll = output();
  readonly currentWeek = output();
  // eslint-disable-next-line @angular-eslint/no-output-native -- a text, not the event of a search field
  readonly search = output<string>();
  readonly dateRangeChange = output<DateRange>();

  /**
   * Bound both ways to the picker, so the picker can switch it on and showCurrentWeek can switch
   * it off.
   */
  protected readonly isDateFilterActive = signal(false);
  protected readonly name = new FormControl('', { nonNullable: true });

  constructor() {
    // The order matters: distinctUntilChanged compares texts that survived the pause. Typing a
    // letter and deleting it within 300 ms therefore sends nothing new after an earlier search.
    // takeUntilDestroyed without an argument needs an injection context, which the constructor
    // provides.
    this.name.valueChanges
      .pipe(debounceTime(typingTime), distinctUntilChanged(), takeUntilDestroyed())
      .subscribe((name) => this.search.emit(name));
  }

  protected showCurrentWeek(): void {
    // Clears the flag of the picker as well, since the week is then no longer one picked there.
    // The range itself is for the parent to set.
    this.isDateFilterActive.set(false);
    this.currentWeek.emit();
  }
}
