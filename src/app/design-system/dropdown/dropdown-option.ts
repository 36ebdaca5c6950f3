import { lookFor } from '#core/common/values/find-text';

/** An entry of a dropdown. Screens add what they need to know about it. */
export interface DropdownOption {
  readonly label: string;
  readonly tag?: string;
  readonly disabled?: boolean;
}

export function optionText(option: DropdownOption | null): string {
  return option ? `${option.label} ${option.tag ? `(${option.tag})` : ''}` : '';
}

/** The options found by their label, list by list, then those found by their tag. */
export function filterOptions<Option extends DropdownOption>(
  lists: readonly (readonly Option[])[],
  text: string,
): readonly (readonly Option[])[] {
  if (!text.trim()) return lists;
  const isFound = lookFor(text);
  return (['label', 'tag'] as const).flatMap((field) =>
    lists.map((list) => list.filter((option) => isFound(option[field]))),
  );
}
