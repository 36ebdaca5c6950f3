import type { ValueOf } from '#core/common/values/value-of';

/** One entry of a list to choose from. Callers may add fields of their own: they come back with the choice. */
export interface SelectorItem {
  readonly id?: number | string | null;
  /** What the caller reads from the chosen item. */
  readonly value?: unknown;
  /** A text, or with `translateName` the key of one. */
  readonly name?: string | null;
  /** Stands at the end of the row. */
  readonly note?: string | null;
  /** The address of a picture. */
  readonly icon?: string | null;
  /** The country whose flag stands before the name. */
  readonly code?: string | null;
  /** A heading between the rows. */
  readonly header?: boolean;
  readonly selected?: boolean;
}

interface SelectorFooter {
  readonly title: string;
  readonly descr: string;
  readonly buttonText: string;
}

interface DisabledOption {
  readonly id: number | string;
  readonly reason?: string | null;
}

export interface SelectorOptions {
  showSearch?: boolean;
  /** Names are keys of texts. */
  translateName?: boolean;
  /** Without it a person confirms the choice by leaving the screen. */
  closeOnClick?: boolean;
  multiSelect?: boolean;
  countries?: boolean;
  footer?: SelectorFooter;
  disabledOptions?: readonly DisabledOption[];
}

/** A list of items when several can be chosen, else one. */
export type SelectorChoice<Item, Options> = Options extends { multiSelect: true } ? Item[] : Item;

export interface SelectorResult<Choice = SelectorItem> {
  /** Nothing when the person left without choosing. */
  readonly choice?: Choice;
  /** "footer" when the button below the list was pressed. */
  readonly role?: string;
}

export const SelectorResultType = { ITEM_SELECTION: 'ITEM_SELECTION', FOOTER_ACTION: 'FOOTER_ACTION' } as const;
export type SelectorResultType = ValueOf<typeof SelectorResultType>;

/** What lists with a footer give: an item, or the wish for what the footer offers. */
export type SelectorFooterResult<Choice> =
  | { readonly type: typeof SelectorResultType.ITEM_SELECTION; readonly data: Choice }
  | { readonly type: typeof SelectorResultType.FOOTER_ACTION };
