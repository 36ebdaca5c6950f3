import { Component, computed, inject, signal } from '@angular/core';
import { takeUntilDestroyed, toObservable, toSignal } from '@angular/core/rxjs-interop';
import { IonContent } from '@ionic/angular/ion-content';
import { TranslatePipe } from '@ngx-translate/core';
import { lookFor } from '#core/common/values/find-text';
import { debounceTime, timer } from 'rxjs';
import { AppController } from '#core/pages/app-controller';
import { Button } from '#design-system/button/button';
import { Checkbox } from '#design-system/checkbox/checkbox';
import { CountryFlag } from '#design-system/country-flag/country-flag';
import { Icon } from '#design-system/icon/icon';
import { TextInput } from '#design-system/text-input/text-input';
import { BaseModal } from '../base-modal';
import { PageHeader } from '#shared/frame/page-header/page-header';
import type { SelectorItem, SelectorOptions } from './selector-types';

interface ListedItem extends SelectorItem {
  /** The name as shown. */
  readonly label: string;
  readonly disabled: boolean;
  readonly disabledReason: string | null;
}

/** The list from which people choose one thing or several. Opened by `BrxSelectorService`. */
@Component({
  selector: 'brx-selector',
  imports: [Button, Checkbox, CountryFlag, Icon, IonContent, PageHeader, TextInput, TranslatePipe],
  templateUrl: './selector-modal.html',
  styleUrl: './selector-modal.scss',
})
export class SelectorModal extends BaseModal {
  private readonly ctrl = inject(AppController);
  readonly title = this.modalParams.data['title'] as string;
  readonly options: SelectorOptions = {
    closeOnClick: true,
    ...(this.modalParams.data['options'] as SelectorOptions | undefined),
  };
  private readonly choiceValue = this.modalParams.data['choiceValue'];
  private readonly listAsOpened = (this.modalParams.data['list'] as readonly SelectorItem[]).map(
    (item): ListedItem => ({
      ...item,
      label: this.options.translateName && item.name ? this.ctrl._(item.name) : (item.name ?? ''),
      disabled: this.isOptionDisabled(item),
      disabledReason: this.getDisabledReason(item),
    }),
  );

  private readonly list = signal(this.listAsOpened);
  readonly choice = signal<ListedItem | undefined>(undefined);
  readonly searchText = signal('');
  private readonly settledText = toSignal(toObservable(this.searchText).pipe(debounceTime(250)), { initialValue: '' });

  readonly items = computed(() => {
    const isFound = lookFor(this.settledText());
    return this.list().filter(({ header, label, note }) => header || [label, note].some(isFound));
  });
  readonly isEmpty = computed(() => this.items().every(({ header }) => header));
  readonly hasChanged = computed(() =>
    this.list().some(({ selected }, index) => !!selected !== !!this.listAsOpened[index].selected),
  );

  constructor() {
    super();
    this.ctrl.trackScreen('brx-selector-modal');
    // Once the modal has come to rest.
    if (this.options.showSearch)
      timer(1000)
        .pipe(takeUntilDestroyed())
        .subscribe(() => document.querySelector<HTMLElement>('#txtSearchBar input')?.focus());
  }

  isChosen(item: ListedItem): boolean {
    const chosen = this.choice();
    if (chosen) return chosen === item;
    return this.choiceValue !== '' && [item.value, item.id].includes(this.choiceValue);
  }

  choose(item: ListedItem): void {
    this.choice.set(item);
    if (this.options.closeOnClick) void this.close(item);
  }

  changeSelected(item: ListedItem): void {
    this.list.update((list) => list.map((one) => (one === item ? { ...one, selected: !one.selected } : one)));
  }

  save(): void {
    void this.close(this.items().filter(({ selected }) => selected));
  }

  chooseFooter(): void {
    void this.close(undefined, 'footer');
  }

  goBack(): void {
    void this.close(this.options.closeOnClick ? undefined : this.choice());
  }

  private close(choice?: ListedItem | readonly ListedItem[], role?: string): Promise<boolean> {
    return this.dismiss({ choice }, role);
  }

  private isOptionDisabled({ id }: SelectorItem): boolean {
    return !!id && !!this.options.disabledOptions?.some((option) => option.id === id);
  }

  private getDisabledReason({ id }: SelectorItem): string | null {
    return (id && this.options.disabledOptions?.find((option) => option.id === id)?.reason) || null;
  }
}
