import { inject, Injectable } from '@angular/core';
import { filter, from, map, type Observable, type OperatorFunction, switchMap, take } from 'rxjs';
import { BrxModalService } from '../brx-modal-service';
import { SelectorModal } from './selector-modal';
import {
  type SelectorChoice,
  type SelectorFooterResult,
  type SelectorItem,
  type SelectorOptions,
  type SelectorResult,
  SelectorResultType,
} from './selector-types';

interface SelectorRequest<Item, Options> {
  readonly title: string;
  readonly list: readonly Item[];
  readonly currentValue?: unknown;
  readonly selectorOptions?: Options;
}

type StreamResult<Item, Options> = Options extends { footer: object }
  ? SelectorFooterResult<SelectorChoice<Item, Options>>
  : SelectorChoice<Item, Options>;

interface SelectorSetting<Options> {
  readonly title: string;
  readonly currentValue?: unknown;
  readonly options?: Options;
}

/** Lets people choose from a list on a screen of its own. */
@Injectable({ providedIn: 'root' })
export class BrxSelectorService {
  private readonly modalService = inject(BrxModalService);

  /** `currentValue` is the `value` or the `id` of the item that is marked. */
  async open<Item extends SelectorItem, Options extends SelectorOptions = SelectorOptions>(
    title: string,
    list: readonly Item[],
    currentValue?: unknown,
    options: Options = {} as Options,
  ): Promise<SelectorResult<SelectorChoice<Item, Options>>> {
    options.showSearch ??= false;
    options.translateName ??= false;
    options.closeOnClick ??= true;
    options.multiSelect ??= false;
    options.countries ??= false;
    const { data, role } = await this.modalService.modalOutcome<SelectorResult<SelectorChoice<Item, Options>>>(
      SelectorModal,
      { title, list, choiceValue: currentValue ?? '', options },
    );
    return { choice: data?.choice, role };
  }

  /** Opens at once and gives the choice, if there is one. */
  getBrxSelectorObservable<Item extends SelectorItem, Options extends SelectorOptions = SelectorOptions>({
    title,
    list,
    currentValue,
    selectorOptions,
  }: SelectorRequest<Item, Options>): Observable<StreamResult<Item, Options>> {
    return from(this.open(title, list, currentValue, selectorOptions)).pipe(
      filter(({ choice, role }) => role === 'footer' || !!choice),
      map(({ choice, role }) => {
        if (role === 'footer') return { type: SelectorResultType.FOOTER_ACTION };
        return selectorOptions?.footer ? { type: SelectorResultType.ITEM_SELECTION, data: choice } : choice;
      }),
      map((result) => result as StreamResult<Item, Options>),
    );
  }

  /** Asks for a choice from the first list that comes, and gives it as a list. */
  brxSelectorToObservable<Item extends SelectorItem>(
    setting: SelectorSetting<SelectorOptions>,
  ): OperatorFunction<readonly Item[], Item[]> {
    return (lists) =>
      lists.pipe(
        this.brxSelectorToBareBonesObservable<Item, SelectorOptions>(setting),
        filter(({ choice }) => !!choice),
        map(({ choice }) => [choice as Item | Item[]].flat() as Item[]),
      );
  }

  brxSelectorToBareBonesObservable<Item extends SelectorItem, Options extends SelectorOptions = SelectorOptions>({
    title,
    currentValue,
    options,
  }: SelectorSetting<Options>): OperatorFunction<readonly Item[], SelectorResult<SelectorChoice<Item, Options>>> {
    return (lists) =>
      lists.pipe(
        take(1),
        switchMap((list) => this.open(title, list, currentValue, options)),
      );
  }
}
