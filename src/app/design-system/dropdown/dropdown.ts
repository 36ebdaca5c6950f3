/*
 * Lets the user choose one option from several lists by mouse or keys, with an optional search.
 * Typing goes through search, which narrows filteredOptionLists, and entries puts the result in
 * one row for the arrow keys. A choice runs through choose, which updates the box first, then the
 * form, then the listeners of valueChanged. A value from the form comes in through writeValue
 * instead and isn't sent back.
 */
import type { AfterViewInit } from '@angular/core';
import {
  afterNextRender,
  booleanAttribute,
  Component,
  computed,
  ElementRef,
  inject,
  Injector,
  input,
  linkedSignal,
  model,
  output,
  signal,
} from '@angular/core';
import { BxsFormElement } from '../form-control/bxs-form-element';
import { NativeField } from '../form-control/native-field';
import { valueReceiver } from '../form-control/value-receiver';
import { Icon } from '../icon/icon';
import type { DropdownOption } from './dropdown-option';
import { filterOptions, optionText } from './dropdown-option';

/** A box that opens lists of options, which a search can narrow down. The chosen option is the value. */
@Component({
  selector: 'bxs-dropdown[options][noResultsKey]',
  imports: [Icon, NativeField],
  templateUrl: './dropdown.html',
  styleUrls: ['../form-control/field.scss', './dropdown.scss'],
  providers: [valueReceiver(() => Dropdown)],
  host: {
    class: 'bxs-dropdown',
    '[class.searchable]': 'isSearchable()',
    '[class.open]': 'isDropdownOpen()',
    '(click)': '$event.stopPropagation()',
    '(document:click)': 'close()',
  },
})
export class Dropdown<Option extends DropdownOption> extends BxsFormElement<Option> implements AfterViewInit {
  private readonly element = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;
  private readonly renderer = inject(Injector);
  /**
   * Tells the form's first value from later ones, see writeValue.
   */
  private isBuilt = false;

  readonly options = input<readonly (readonly Option[])[]>();
  readonly emptyOption = input(false, { transform: booleanAttribute });
  readonly noResultsKey = input<string>();
  readonly isSearchable = input(false, { transform: booleanAttribute });
  readonly disableFiltering = input(false, { transform: booleanAttribute });
  readonly searchPlaceholder = input('');
  readonly hasMultipleOptionLists = input(false, { transform: booleanAttribute });
  /**
   * A model in place of the base class's plain signal, so a screen can also bind the value without
   * a form.
   */
  override readonly value = model<Option | null>(null);
  readonly searchValueChanged = output<string>();

  /**
   * Holds what is typed until another value is set, then that option's text.
   */
  readonly searchValue = linkedSignal(() => optionText(this.value()));
  readonly isDropdownOpen = signal(false);
  /**
   * New options replace the search result with the full lists.
   */
  readonly filteredOptionLists = linkedSignal(() => this.options() ?? []);
  readonly noItemsAfterFiltering = computed(
    () =>
      !this.disableFiltering() &&
      !!this.searchValue().trim() &&
      this.filteredOptionLists().every((list) => list.length === 0),
  );

  protected readonly isListShown = computed(
    () => this.isDropdownOpen() && !!(this.options()?.[0]?.length || this.options()?.[1]?.length),
  );
  /**
   * Goes away with the first typed letter, and while the box shows a chosen option's text.
   */
  protected readonly hasEmptyEntry = computed(
    () => this.emptyOption() && !this.searchValue() && !this.noItemsAfterFiltering(),
  );
  /** What the arrow keys walk through, in the order on screen. */
  private readonly entries = computed(() => [
    ...(this.hasEmptyEntry() ? [null] : []),
    ...this.filteredOptionLists().flat(),
  ]);
  /**
   * Back to -1, no entry, whenever the entries change: an old place could point to another option.
   */
  protected readonly active = linkedSignal({ source: this.entries, computation: () => -1 });

  override ngAfterViewInit(): void {
    super.ngAfterViewInit();
    this.isBuilt = true;
  }

  /** A value that the screen sets later counts as chosen. */
  override writeValue(option: Option | null): void {
    // Before the view is built, a value is set silently. Later ones also go out through
    // valueChanged, unless the option is disabled or already the value.
    if (!this.isBuilt) this.value.set(option);
    else if (option !== this.value() && !option?.disabled) {
      this.take(option);
      this.valueChanged.emit(option);
    }
  }

  protected search(text: string): void {
    this.searchValue.set(text);
    this.searchValueChanged.emit(text);
    const options = this.options() ?? [];
    // Starts from the full options and not from the last result, so deleting letters brings
    // options back.
    this.filteredOptionLists.set(this.disableFiltering() ? options : filterOptions(options, text));
    this.isDropdownOpen.set(true);
  }

  protected choose(option: Option | null): void {
    if (option?.disabled) return;
    // The box and the form are up to date before valueChanged reports, so its listeners can read
    // either.
    this.take(option);
    this.onChange(option);
    this.onTouched(option);
    this.valueChanged.emit(option);
  }

  protected close(): void {
    this.isDropdownOpen.set(false);
  }

  protected toggle(): void {
    // A search box stays open when toggled, a plain one opens and closes in turn.
    this.isDropdownOpen.update((isOpen) => this.isSearchable() || !isOpen);
  }

  protected press(press: KeyboardEvent): void {
    const { key } = press;
    const isActive = this.isListShown() && this.active() >= 0;
    // In a search box the space bar has to type a blank.
    const isPress = key === 'Enter' || (key === ' ' && !this.isSearchable());
    if (key === 'ArrowDown') this.move(1);
    else if (key === 'ArrowUp') this.move(-1);
    else if (key === 'Escape' && this.isDropdownOpen()) this.close();
    else if (isPress && isActive) this.choose(this.entries()[this.active()]);
    else if (isPress && !this.isSearchable()) this.toggle();
    else return;
    // Keys not handled above have returned by now: letters still type, and Escape on a closed list
    // reaches the surroundings.
    press.preventDefault();
    // Escape closes the list, not the dialog around it.
    press.stopPropagation();
  }

  /** The place of an option among all entries. */
  protected place(list: number, option: number): number {
    // Must count in the same order as entries. With the empty entry and two options in the first
    // list, the second list starts at 1 + 2 + 0 = 3.
    const before = this.filteredOptionLists().slice(0, list).flat().length;
    return (this.hasEmptyEntry() ? 1 : 0) + before + option;
  }

  private take(option: Option | null): void {
    this.value.set(option);
    // Needed when the same option is chosen again: value doesn't change then, and the typed text
    // would stay.
    this.searchValue.set(optionText(option));
    this.close();
  }

  private move(step: number): void {
    if (this.isDropdownOpen()) {
      const count = this.entries().length;
      // Stops at both ends: of five entries, 4 stays 4 on ArrowDown. With no entries the result is
      // -1 again.
      this.active.update((active) => Math.min(Math.max(active + step, 0), count - 1));
    }
    this.isDropdownOpen.set(true);
    // The new active entry gets its class in the next render, so scrolling has to wait for it.
    afterNextRender(() => this.element.querySelector('.active')?.scrollIntoView({ block: 'nearest' }), {
      injector: this.renderer,
    });
  }
}
